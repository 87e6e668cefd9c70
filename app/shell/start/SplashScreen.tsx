import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useLayoutEffect } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { Picture } from '@/platform/picture'
import { report } from '@/platform/reports'
import { hideSplash } from '@/platform/splash'

import picture from '../../../public/new-splash.svg'

const started = Date.now()

interface SplashScreenProps {
  /** Empty while no update is being installed. */
  codePushStatus: string
  receivedBytes?: number
  totalBytes?: number
}

/** Looks like the native splash screen, which it replaces. */
export function SplashScreen({ codePushStatus, receivedBytes, totalBytes }: SplashScreenProps) {
  const t = useTexts()
  const navigation = useContext(NavigationContext)
  // On iPhones, the `StatusBar` below has no effect inside a stack.
  useLayoutEffect(() => {
    navigation?.setOptions({ statusBarStyle: 'dark' })
    return () => navigation?.setOptions({ statusBarStyle: 'light' })
  }, [navigation])
  useEffect(
    () => () => {
      hideSplash()
      report('traces', 'start', { duration: Date.now() - started })
    },
    [],
  )

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <Picture source={picture} contentFit="contain" alt="Rumora" onLoad={hideSplash} style={styles.picture} />
      {codePushStatus !== '' && (
        <View style={styles.update}>
          <RumoraText size={14} style={styles.warning}>
            {t('scriptUpdate.warning')}
          </RumoraText>
          {receivedBytes && totalBytes ? <Progress percent={Math.round((receivedBytes / totalBytes) * 100)} /> : null}
        </View>
      )}
    </View>
  )
}

function Progress({ percent }: { percent: number }) {
  const t = useTexts()
  return (
    <>
      <View role="progressbar" aria-label={t('scriptUpdate.progress')} aria-valuenow={percent} style={styles.track}>
        <View style={[styles.bar, { width: `${percent}%` }]} />
      </View>
      <RumoraText size={14}>{percent}%</RumoraText>
    </>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  picture: { flex: 1, transform: [{ translateY: -40 }] },
  update: {
    position: 'absolute',
    bottom: 60,
    left: Layout.baseMargin,
    right: Layout.baseMargin,
    // Leaves room for the progress bar, so that the text does not move when the bar appears.
    minHeight: 90,
    alignItems: 'center',
    gap: Layout.smallMargin,
  },
  warning: { maxWidth: 260, textAlign: 'center' },
  track: {
    width: '60%',
    height: 5,
    marginTop: Layout.tinyMargin,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  bar: { height: '100%', backgroundColor: Colors.rumoraRed },
})
