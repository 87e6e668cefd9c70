/*
 * Lays out a service page with the point balance and a purchase button on the card, and the
 * scheduled visits below it. It holds no state of its own: the balance, the visits and both
 * handlers come from the caller, and the remaining props go straight to `ServiceFrame`, which
 * handles loading and failure. `NoVisits` and `visitCard` are exported so that the mite treatment
 * tab shows its schedule in the same look.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay } from '@/core/time/day'

import { ServiceFrame } from './ServiceFrame'
import type { Visit } from './types'

/**
 * Takes over the props of `ServiceFrame` except `card` and `children`, which `PointsPage` fills
 * itself.
 */
interface PointsPageProps extends Omit<ComponentProps<typeof ServiceFrame>, 'card' | 'children'> {
  /**
   * May be undefined, in which case the balance stays blank and requesting is disabled.
   */
  points?: number
  /** The name of the points, such as "Cleaning Points". */
  pointsLabel: string
  /**
   * Stays available at a balance of 0, as this is how the guest gets new points. The return type
   * `unknown` lets callers pass async handlers too.
   */
  onPurchase: () => unknown
  onRequest: () => unknown
  /** The name of the service, shown with each scheduled visit. */
  name: string
  visits: Visit[]
}

/** The page of a service for which the guest pays with points. */
export function PointsPage({ points, pointsLabel, onPurchase, onRequest, name, visits, ...page }: PointsPageProps) {
  const t = useTexts()
  // Both undefined and 0 become false, so the request button is disabled and grey until there is a
  // balance to spend.
  const canRequest = Boolean(points)
  return (
    <ServiceFrame
      {...page}
      card={
        <View style={styles.row}>
          <View style={styles.grow}>
            <RumoraText {...generateTestLabel('points')} size={28} bold>
              {points}
            </RumoraText>
            <RumoraText style={styles.quiet}>{pointsLabel}</RumoraText>
          </View>
          <RumoraButton
            type="bordered"
            caption={t('common.Purchase')}
            onPress={onPurchase}
            accessibilityLabel="purchase-button"
          />
        </View>
      }
    >
      <View style={[styles.row, styles.heading]}>
        <RumoraText role="heading" size={16} bold style={styles.grow}>
          {t('addOn.onSchedule')}
        </RumoraText>
        <RumoraPressable
          {...generateTestLabel('add-request-button')}
          disabled={!canRequest}
          onPress={onRequest}
          style={[styles.pill, !canRequest && styles.disabled]}
        >
          <Icon name="add" size={Layout.tinyIconSize} color={Colors.white} />
          <RumoraText bold style={styles.white}>
            {t('addOn.addRequest')}
          </RumoraText>
        </RumoraPressable>
      </View>
      <AddOnSchedule addOnName={name} addOnSchedule={visits} />
    </ServiceFrame>
  )
}

/**
 * The visits carry no id that is used here, so the index serves as key. That suits rows without
 * state of their own; a row that gains state would need a stable key.
 */
function AddOnSchedule({ addOnName, addOnSchedule }: { addOnName: string; addOnSchedule: Visit[] }) {
  const t = useTexts()
  const locale = useLocale()
  if (addOnSchedule.length === 0) return <NoVisits text={t('services.notFound')} />
  return addOnSchedule.map(({ scheduleDate, scheduleTime }, index) => (
    <View key={index} style={visitCard}>
      <RumoraText bold>{addOnName}</RumoraText>
      <RumoraText style={styles.quiet}>
        {formatDay(scheduleDate, locale)} · {scheduleTime}
      </RumoraText>
    </View>
  ))
}

/**
 * Replaces the list when it is empty. The text is a prop because the callers use different
 * translations for it.
 */
export const NoVisits = ({ text }: { text: string }) => (
  <RumoraText bold style={styles.nothing}>
    {text}
  </RumoraText>
)

/**
 * A plain object outside `StyleSheet.create`, so other schedules can import it and combine it with
 * their own styles in an array. `as const` keeps literal types for the values.
 */
export const visitCard = {
  marginTop: Layout.smallMargin,
  marginHorizontal: Layout.baseMargin,
  padding: Layout.baseMargin,
  borderRadius: 10,
  backgroundColor: Colors.white,
  boxShadow: shadows.raised,
} as const

/**
 * `disabled` overrides just the background of `pill`, so it has to come after `pill` in the style
 * array.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
  quiet: { color: Colors.dimgray },
  heading: { marginTop: Layout.mediumMargin, paddingHorizontal: Layout.baseMargin },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    minHeight: 44,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: 22,
    backgroundColor: Colors.rumoraRed,
  },
  disabled: { backgroundColor: Colors.dimgray },
  white: { color: Colors.white },
  nothing: { padding: Layout.hugeMargin, textAlign: 'center', color: Colors.dimgray },
})
