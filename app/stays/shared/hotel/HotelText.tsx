import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'

/** Shows a hotel's HTML text. `isSpaced` keeps the space around its paragraphs and lists. */
export const HotelText = ({ html, isSpaced = false }: { html: string; isSpaced?: boolean }) => (
  <RumoraRenderHtml source={{ html }} baseFontStyle={styles.text} renderers={isSpaced ? undefined : unspacedBlocks} />
)

const Unspaced = ({ children }: { children: ReactNode }) => <View>{children}</View>
const unspacedBlocks = { p: Unspaced, ul: Unspaced }

const styles = StyleSheet.create({ text: { fontSize: 12, lineHeight: 20 } })
