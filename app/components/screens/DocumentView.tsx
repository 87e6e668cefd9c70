import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { pageOf } from '@/core/links/link'
import { PdfView } from '@/platform/pdf'

import { CustomActivityIndicator } from '../CustomActivityIndicator'
import { FailureView } from '../FailureView'
import { Layout } from '../looks/StyleConstants'

interface DocumentViewProps {
  title: string
  url: string
}

/** A PDF document, which fades in after loading. Unsafe URLs are not opened. */
export function DocumentView({ title, url }: DocumentViewProps) {
  const safeUrl = pageOf(url)?.href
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
    <View style={styles.frame}>
      {safeUrl && state !== 'failed' ? (
        <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
          <PdfView url={safeUrl} title={title} onLoad={fadeIn} onFail={() => setState('failed')} />
        </Animated.View>
      ) : (
        <FailureView reason={DEFAULT_ERROR_MESSAGE} onRetry={() => setState('loading')} />
      )}
      {safeUrl && state === 'loading' && <CustomActivityIndicator />}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
})
