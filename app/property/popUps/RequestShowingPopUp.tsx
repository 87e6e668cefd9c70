import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import picture from '@/images/request-showing.svg'
import { Picture } from '@/platform/picture'

import { trackProperty } from '../page/pageEvents'
import { PopUp, type PopUpProps } from './PopUp'

/** Invites the user to view the home before booking it. */
export function RequestShowingPopUp({ handleSubmit, ...popUp }: PopUpProps & { handleSubmit: () => void }) {
  const t = useTexts()
  const dispatch = useAppDispatch()

  function submit() {
    handleSubmit()
    dispatch(trackProperty('request_showing_pop_up'))
    popUp.handleClose()
  }

  return (
    <PopUp {...popUp} label={t('accommodation.requestShowing')}>
      <Picture source={picture} contentFit="contain" style={styles.picture} />
      <View style={styles.foot}>
        <RumoraButton
          caption={t('accommodation.requestShowing')}
          onPress={submit}
          accessibilityLabel="request-showing-popup-button"
        />
      </View>
    </PopUp>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 250 },
  foot: { padding: Layout.baseMargin },
})
