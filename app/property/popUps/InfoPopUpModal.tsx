import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Layout } from '@/components/looks/StyleConstants'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { WEEKDAY_NAMES } from '@/core/time/day'

import type { CheckinRange } from '../types'
import { PopUp, type PopUpProps } from './PopUp'

export interface InfoPopUpContent {
  checkinRange?: CheckinRange | null
  buildingName?: string
  /** Can contain HTML. */
  popUpInfo?: string
  /** The weekdays on which guests cannot check in; 0 is Sunday. */
  notAvailableForCheckInDay?: number[]
  /** Replaces the close button at the bottom. */
  CTAButton?: ReactNode
}

/** A pop-up with information before a booking, such as the check-in hours of the building. */
export function InfoPopUpModal({
  checkinRange,
  buildingName = '',
  popUpInfo,
  notAvailableForCheckInDay,
  CTAButton,
  ...popUp
}: PopUpProps & InfoPopUpContent) {
  const t = useTexts()
  const locale = useLocale()
  const { buildingCheckinStartTime: checkinStart, buildingCheckinEndTime: checkinEnd } = checkinRange ?? {}
  const days = notAvailableForCheckInDay?.map(day => WEEKDAY_NAMES[locale][day]).join(', ')
  const texts = [
    checkinStart && checkinEnd && t('propPage.pandemicInfo', { buildingName, checkinStart, checkinEnd }),
    checkinStart && checkinEnd && t('propPage.checkinInfo'),
    popUpInfo,
    days && t('propPage.popUp.checkInNotAllowedOn', { days }),
  ]
  return (
    <PopUp {...popUp} title={t('propertyPage.info')} label={t('propertyPage.info')}>
      <ScrollView style={styles.texts} contentContainerStyle={styles.content}>
        {texts.map(
          (html, index) => html && <RumoraRenderHtml key={index} source={{ html }} baseFontStyle={styles.text} />,
        )}
      </ScrollView>
      <View style={styles.foot}>
        {CTAButton ?? (
          <RumoraButton
            caption={t('common.close')}
            onPress={popUp.handleClose}
            accessibilityLabel="close-popup-info-button"
          />
        )}
      </View>
    </PopUp>
  )
}

const styles = StyleSheet.create({
  texts: { flexGrow: 0, flexShrink: 1 },
  content: { gap: Layout.smallMargin, paddingHorizontal: Layout.baseMargin },
  text: { textAlign: 'center' },
  foot: { padding: Layout.baseMargin },
})
