import { StyleSheet, View } from 'react-native'

import { RumoraTextboxPicker } from '@/components/fields/RumoraTextboxPicker'
import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'

import { FormSection } from './FormSection'
import type { GuestFormFields } from './useGuestForm'

/** The fields for the check-in time, the parking access and large goods that need a permit. */
export function ArrivalFields({ guestForm }: { guestForm: GuestFormFields }) {
  const t = useTexts()
  const { form, questions, fields, chosen } = guestForm
  const hasGoods = form.permitLoading === 'Yes'
  return (
    <>
      {questions.checkInTime && (
        <FormSection>
          <View {...fields.place('guestCITime')}>
            <RumoraTextboxPicker
              label={t('guestInfoPage.checkinTime.label')}
              accessibilityLabel="checkin-time-picker-box"
              {...chosen('guestCITime')}
            />
            <Help html={t('guestInfoPage.checkinTime.desc')} />
            <Help html={t('guestInfoPage.checkinTime.desc2')} />
          </View>
        </FormSection>
      )}
      {questions.permits && (
        <FormSection>
          <View {...fields.place('parkingAccess')}>
            <RumoraTextboxPicker
              label={t('guestInfoPage.parkingAccess.label')}
              accessibilityLabel="parking-access-picker-box"
              {...chosen('parkingAccess')}
            />
            <Help html={t('guestInfoPage.parkingAccess.desc')} />
          </View>
          <View {...fields.place('permitLoading')}>
            <RumoraTextboxPicker
              label={t('guestInfoPage.loadingGoods.label')}
              accessibilityLabel="loading-permit-picker-box"
              {...chosen('permitLoading')}
            />
            {!hasGoods && <Help html={t('guestInfoPage.loadingGoods.desc')} />}
          </View>
          {hasGoods && (
            <View {...fields.place('loadingAmount')}>
              <RumoraTextboxPicker
                label={t('guestInfoPage.loadingGoods.luggages.label')}
                accessibilityLabel="loading-amount-picker-box"
                {...chosen('loadingAmount')}
              />
              <Help html={t('guestInfoPage.loadingGoods.desc')} />
            </View>
          )}
        </FormSection>
      )}
    </>
  )
}

/** The help text under a field. */
export const Help = ({ html }: { html: string }) => (
  <RumoraRenderHtml source={{ html }} baseFontStyle={styles.help} containerStyle={styles.helpBox} />
)

const styles = StyleSheet.create({
  help: { fontSize: 12, color: Colors.dimgray },
  helpBox: { marginTop: Layout.tinyMargin },
})
