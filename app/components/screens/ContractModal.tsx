import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import { pageOf } from '@/core/link'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { PdfView } from '@/platform/pdf'

import { BottomBar } from '../BottomBar'
import { CustomActivityIndicator } from '../CustomActivityIndicator'
import { FailureView } from '../FailureView'
import { RumoraButton } from '../RumoraButton'
import { RumoraHeader } from '../RumoraHeader'
import { RumoraNavigationButton } from '../RumoraNavigationButton'
import { RumoraScreen } from '../RumoraScreen'
import { Layout } from '../StyleConstants'

/** A contract or other terms as a document. With a `callback` one can go on from here. */
export default function ContractModal({ route }: ScreenProps<'contractModal'>) {
  const { title, url, callback } = route.params
  const t = useTexts()
  const address = pageOf(url)?.href
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  const [opacity] = useState(() => new Animated.Value(0))

  function fadeIn() {
    setState('shown')
    Animated.timing(opacity, {
      toValue: 1,
      duration: 250,
      useNativeDriver: Layout.isAndroid || Layout.isIOS,
    }).start()
  }

  return (
    <RumoraScreen
      header={
        <RumoraHeader
          title={title}
          showLeftItem={false}
          renderRightItem={() => <RumoraNavigationButton type="close" callback={callback} />}
        />
      }
    >
      <View style={styles.room}>
        {address && state !== 'failed' && (
          <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
            <PdfView address={address} title={title} onLoad={fadeIn} onFail={() => setState('failed')} />
          </Animated.View>
        )}
        {address && state === 'loading' && <CustomActivityIndicator />}
        {state === 'failed' && <FailureView reason={DEFAULT_ERROR_MESSAGE} onRetry={() => setState('loading')} />}
      </View>
      {callback && (
        <BottomBar>
          <RumoraButton
            caption={t('common.Continue')}
            onPress={() => NavigationService.goBack() && callback()}
            accessibilityLabel="continue-button"
          />
        </BottomBar>
      )}
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  room: { flex: 1 },
})
