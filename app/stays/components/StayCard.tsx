import type { ComponentProps, ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon, type IconName } from '@/components/Icon'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

/** A white card for one section of a booking's screen. */
export const StayCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.card, style]}>{children}</View>
)

interface CardTitleProps {
  icon: IconName
  text: string
  /** A smaller line below the title. */
  note?: string
  /** Whether to show an arrow after the title, for cards that open a screen. */
  hasArrow?: boolean
}

export function CardTitle({ icon, text, note, hasArrow }: CardTitleProps) {
  return (
    <View style={styles.title}>
      <Icon name={icon} size={Layout.smallIconSize} color={Colors.rumoraRed} />
      <View style={styles.words}>
        <RumoraText role={hasArrow ? undefined : 'heading'} size={16} bold>
          {text}
        </RumoraText>
        {note && (
          <RumoraText size={12} style={styles.note}>
            {note}
          </RumoraText>
        )}
      </View>
      {hasArrow && <Icon name="chevron-forward" size={Layout.tinyIconSize} color={Colors.rumoraRed} />}
    </View>
  )
}

interface CardLinkProps extends Omit<CardTitleProps, 'hasArrow'> {
  onPress: () => unknown
  /** Shows a spinner and ignores presses. */
  isBusy?: boolean
  accessibilityLabel: string
}

/** The title of a card that opens a screen. */
export const CardLink = ({ onPress, isBusy, accessibilityLabel, ...title }: CardLinkProps) => (
  <RumoraPressable
    {...generateTestLabel(accessibilityLabel)}
    aria-busy={isBusy}
    aria-disabled={isBusy}
    onPress={isBusy ? undefined : onPress}
    style={styles.link}
  >
    <CardTitle {...title} hasArrow />
    {isBusy && <ActivityIndicator aria-hidden color={Colors.rumoraRed} style={{ height: Layout.mediumMargin }} />}
  </RumoraPressable>
)

/** A line between the title and the content of a card. */
export const CardRule = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.rule, style]} />

interface CardFactProps {
  label: string
  value?: string
  valueStyle?: ComponentProps<typeof RumoraText>['style']
}

export function CardFact({ label, value, valueStyle }: CardFactProps) {
  return (
    <View style={styles.fact}>
      <RumoraText style={styles.note}>{label}</RumoraText>
      <RumoraText bold selectable style={[styles.value, valueStyle]}>
        {value}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    padding: Layout.baseMargin,
    borderRadius: Layout.mediumRadius,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  // Enlarges the touch area without changing the layout.
  link: { margin: -Layout.smallMargin, padding: Layout.smallMargin },
  title: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  words: { flex: 1, gap: Layout.tinyMargin },
  note: { color: Colors.dimgray },
  rule: { height: 1, marginVertical: Layout.baseMargin, backgroundColor: Colors.lightGray },
  fact: { flexDirection: 'row', gap: Layout.baseMargin, marginTop: Layout.smallMargin },
  value: { flex: 1, textAlign: 'right' },
})
