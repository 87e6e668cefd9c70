import { StyleSheet, View } from 'react-native'

import { withAccount } from '@/account/shared/withAccount'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { Divider } from '@/components/Divider'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, type AppThunk } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { logOnPage } from '../page/pageEvents'

/** A sheet with the ways to contact the host. */
export function ContactHost({ onRequestViewing }: { onRequestViewing?: () => void }) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const choose = (act: () => void) => () => {
    RumoraSwipeModal.hide()
    act()
  }
  return (
    <View style={styles.sheet}>
      <RumoraText role="heading" size={16} bold>
        {t('propertyPage.whatToDo')}
      </RumoraText>
      {onRequestViewing && (
        <>
          <ContactWay
            icon="home-outline"
            text={t('accommodation.requestShowing')}
            onPress={choose(onRequestViewing)}
            label="contact-request-showing"
          />
          <View style={styles.line}>
            <Divider size="tiny" color={Colors.lightGray} />
          </View>
        </>
      )}
      <ContactWay
        icon="help-circle-outline"
        text={t('talkToUs.ask')}
        onPress={choose(() => dispatch(openQuestionForm()))}
        label="contact-ask-question"
      />
    </View>
  )
}

const openQuestionForm = (): AppThunk => dispatch =>
  dispatch(
    withAccount(() => {
      if (NavigationService.navigate('accommodationQnaList', { screen: 'accommodationAskQuestion' }))
        dispatch(logOnPage('click_ask_a_question', { screen_name: 'property_details_contact_host' }))
    }),
  )

interface ContactWayProps {
  icon: IconName
  text: string
  onPress: () => void
  label: string
}

const ContactWay = ({ icon, text, onPress, label }: ContactWayProps) => (
  <RumoraPressable style={styles.row} onPress={onPress} {...generateTestLabel(label)}>
    <View style={styles.iconBox}>
      <Icon name={icon} size={Layout.smallIconSize} color={Colors.white} />
    </View>
    <RumoraText size={16}>{text}</RumoraText>
  </RumoraPressable>
)

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: Layout.baseMargin, paddingBottom: Layout.smallMargin },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.baseMargin, height: 60 },
  // Extends the line to the edges of the sheet.
  line: { marginHorizontal: -Layout.baseMargin },
  iconBox: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 35,
    height: 35,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.rumoraRed,
  },
})
