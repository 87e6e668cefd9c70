import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraList } from '@/components/lists/RumoraList'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { MessageView } from '@/components/MessageView'
import { RumoraText } from '@/components/RumoraText'
import { useTexts, type PlainTextKey } from '@/core/texts/i18n'
import type { HomeCard } from '@/homes/types'

import { CategoryIcon } from '../destinations/CategoryIcon'
import { toLocation } from '../destinations/destination'
import { RecentItem } from '../destinations/RecentItem'
import type { SearchLocation } from '../types'

/** A section title, a destination or a recently viewed home. */
export type DestinationEntry = string | SearchLocation | HomeCard

interface DestinationListProps {
  picker: {
    keyword: string
    isWaiting: boolean
    error: string | null
    retry: () => unknown
    select: (location: SearchLocation) => void
    /** The id of the place whose coordinates are being looked up. */
    lookedUp?: string
  }
  entries: DestinationEntry[]
  /** Whether the list is on a card, where titles are red and have no background. */
  isOnCard?: boolean
  /** Whether the destinations are for a search of homes to buy. */
  isForSale?: boolean
}

export function DestinationList({ picker, entries, isOnCard = false, isForSale = false }: DestinationListProps) {
  const t = useTexts()
  const { keyword, isWaiting, error, retry, select, lookedUp } = picker
  return (
    <RumoraList
      data={entries}
      isLoading={isWaiting}
      error={error}
      onRetry={retry}
      renderEmptyList={() => (
        <MessageView
          icon="search-outline"
          message={`${t('searchBox.noResult', { query: keyword })}\n${t('searchBox.tryAnother')}`}
        />
      )}
      initialListSize={10}
      renderRow={({ item }) => {
        if (typeof item === 'string') return <CategoryTitle category={item} isOnCard={isOnCard} />
        if ('record' in item) return <RecentItem property={item} onPress={() => select(toLocation(item))} />
        const isLoading = lookedUp !== undefined && item.id === lookedUp
        return <DestinationRow {...{ location: item, isOnCard, isForSale, isLoading }} onPress={() => select(item)} />
      }}
    />
  )
}

const titles: Record<string, PlainTextKey> = {
  Recent: 'searchBox.Recent',
  City: 'searchBox.City',
  Area: 'searchBox.Area',
  Building: 'searchBox.Building',
  Kompleks: 'searchBox.Kompleks',
  Landmark: 'searchBox.Landmark',
  Region: 'searchBox.Region',
  Property: 'searchBox.Property',
  Apartment: 'searchBox.Apartment',
  google: 'searchBox.Google',
}

function CategoryTitle({ category, isOnCard }: { category: string; isOnCard: boolean }) {
  const t = useTexts()
  const title = titles[category]
  const text = title ? t(title) : category
  return (
    <View style={[styles.title, isOnCard ? styles.onCard : styles.band]}>
      <CategoryIcon category={category} isOnCard={isOnCard} />
      <RumoraText role="heading" size={isOnCard ? 14 : 16} bold style={isOnCard && styles.red}>
        {text}
      </RumoraText>
    </View>
  )
}

interface DestinationRowProps {
  location: SearchLocation
  isOnCard: boolean
  isForSale: boolean
  isLoading: boolean
  onPress: () => void
}

function DestinationRow({ location, isOnCard, isForSale, isLoading, onPress }: DestinationRowProps) {
  const t = useTexts()
  const { name, propertiesNearby = 0, hl_name, subName } = location
  const [place = '', ...surroundings] = name.split(', ')
  const below = subName ?? surroundings.join(', ')
  return (
    <RumoraPressable
      {...generateTestLabel(name.split(',')[0]?.toLowerCase())}
      onPress={onPress}
      style={[styles.row, !isOnCard && styles.lined]}
    >
      <View style={styles.names}>
        <HighlightedText
          text={hl_name ?? place}
          isBold={hl_name === undefined}
          size={isOnCard ? 14 : 16}
          color={isOnCard ? Colors.rumoraDarkgray : Colors.black}
        />
        {below !== '' && <HighlightedText text={below} size={12} color={Colors.dimgray} />}
      </View>
      {propertiesNearby > 0 && !(isForSale && location.category === 'Area') && (
        <RumoraText size={12} style={styles.count}>
          {propertiesNearby} {t('searchBox.accommodations')}
          {isForSale && `\n${t('searchBox.nearby')}`}
        </RumoraText>
      )}
      {isLoading && <ActivityIndicator color={Colors.rumoraRed} />}
    </RumoraPressable>
  )
}

interface HighlightedTextProps {
  text: string
  size: 12 | 14 | 16
  color: string
  /** Whether the whole text is bold, not only the marked-up part. */
  isBold?: boolean
}

const HighlightedText = ({ text, size, color, isBold = false }: HighlightedTextProps) => (
  <RumoraText size={size} numberOfLines={1} style={{ color }}>
    {text.split(/<[^>]*>/).map((part, index) => (
      <RumoraText key={index} size={size} bold={isBold || index % 2 === 1} style={{ color }}>
        {part}
      </RumoraText>
    ))}
  </RumoraText>
)

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin, height: Layout.controlHeight },
  band: { paddingHorizontal: Layout.baseMargin, backgroundColor: Colors.lightergray },
  onCard: { paddingHorizontal: Layout.baseMargin },
  red: { color: Colors.rumoraDarkred },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: 60,
    paddingHorizontal: Layout.baseMargin,
  },
  lined: { borderBottomWidth: 1, borderColor: Colors.lightGray },
  names: { flex: 1 },
  count: { color: Colors.dimgray, textAlign: 'right' },
})
