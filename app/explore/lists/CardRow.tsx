import type { ReactElement } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import { FailureBoundary } from '@/components/FailureBoundary'
import { Layout } from '@/components/looks/StyleConstants'

interface CardRowProps<Item> {
  items: Item[]
  /** `place` is the position of the card, starting at 1. */
  renderCard: (item: Item, place: number) => ReactElement
  /** Content before the cards. */
  header?: ReactElement
  /** Content after the cards. */
  footer?: ReactElement
}

/** A horizontal row of cards. A card that fails to render is left out. */
export const CardRow = <Item extends { _id: string }>({ items, renderCard, header, footer }: CardRowProps<Item>) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    data={items}
    keyExtractor={({ _id }) => _id}
    renderItem={({ item, index }) => <FailureBoundary>{renderCard(item, index + 1)}</FailureBoundary>}
    ListHeaderComponent={header}
    ListFooterComponent={footer}
    initialNumToRender={2}
    maxToRenderPerBatch={1}
    windowSize={5}
    contentContainerStyle={styles.cards}
  />
)

const styles = StyleSheet.create({
  // The vertical padding leaves space for the shadows of the cards.
  cards: {
    gap: Layout.baseMargin,
    paddingTop: Layout.tinyMargin,
    paddingBottom: Layout.mediumMargin,
    paddingHorizontal: Layout.baseMargin,
  },
})
