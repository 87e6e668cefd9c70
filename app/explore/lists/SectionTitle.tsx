import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

export interface SectionTitleProps {
  title: string
  subtitle?: string
  /** Replaces the subtitle. */
  children?: ReactNode
  /** Opens the full list. */
  onSeeAll?: () => void
  /** The start of the automation label. */
  name?: string
}

export function SectionTitle({ title, subtitle, children, onSeeAll, name }: SectionTitleProps) {
  const t = useTexts()
  return (
    <View style={styles.titles}>
      <RumoraText size={18} bold role="heading">
        {keepEmoji(title)}
      </RumoraText>
      {(subtitle || children || onSeeAll) && (
        <View style={styles.line}>
          <View style={styles.words}>{children ?? <RumoraText style={styles.subtitle}>{subtitle}</RumoraText>}</View>
          {onSeeAll && (
            <RumoraButton
              type="text"
              noFormatting
              caption={t('common.seeAll')}
              aria-label={`${t('common.seeAll')}: ${title}`}
              onPress={onSeeAll}
              style={styles.seeAll}
              accessibilityLabel={`${name}-see-all`}
            />
          )}
        </View>
      )}
    </View>
  )
}

/** Keeps an emoji at the end of the title on the same line as the last word. */
const keepEmoji = (title: string) => title.trim().replace(/ (?=\S+$)/, '\u00a0')

const styles = StyleSheet.create({
  titles: {
    gap: Layout.tinyMargin,
    paddingTop: Layout.mediumMargin,
    paddingBottom: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
  },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: Layout.smallIconSize },
  words: { flex: 1 },
  subtitle: { color: Colors.dimgray },
  // Makes the touch area higher than the line of text.
  seeAll: { marginVertical: -Layout.smallMargin, marginRight: -Layout.baseMargin },
})
