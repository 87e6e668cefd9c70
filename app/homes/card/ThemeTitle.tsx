import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import logo from '@/images/rumora-logo-white.svg'
import { Picture } from '@/platform/picture'

import type { AccommodationListItem } from '../types'
import { useThemeFont } from './useThemeFont'

interface ThemeTitleProps {
  theme: NonNullable<AccommodationListItem['propertyTheme']>
  /** The position on the photo. */
  style?: StyleProp<ViewStyle>
  nameStyle?: StyleProp<TextStyle>
  /** The maximum number of lines for the name. */
  lines?: number
}

/** The theme of a home, written over its photo in the font of the theme. */
export function ThemeTitle({ theme, style, nameStyle, lines = 1 }: ThemeTitleProps) {
  const t = useTexts()
  const fontFamily = useThemeFont(theme.font)
  return (
    <View style={[styles.title, style]}>
      <View style={styles.row}>
        <Picture source={logo} contentFit="cover" contentPosition="left" style={styles.logo} />
        <RumoraText size={16} style={styles.words}>
          DidIvaz
        </RumoraText>
      </View>
      <RumoraText
        bold={Layout.isIOS}
        numberOfLines={lines}
        style={[styles.words, styles.name, nameStyle, { fontFamily }]}
      >
        {t('homeCard.theme', { name: theme.name })}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { position: 'absolute', left: Layout.baseMargin, right: Layout.baseMargin, bottom: 60, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
  logo: { width: 20, height: 20 },
  words: {
    color: Colors.white,
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
  name: { fontSize: 32, lineHeight: 40 },
})
