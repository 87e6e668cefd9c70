import { FlatList, StyleSheet } from 'react-native'

import { FailureBoundary } from '@/components/FailureBoundary'
import { Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { BuildingCard } from '@/homes/card/BuildingCard'
import type { BuildingSummary } from '@/homes/types'

import { PageSection, pageSectionEdges } from '../../shared/PageSection'

interface NearbyBuildingsProps {
  nearbyBuildings: BuildingSummary[]
  handleNearbyBuildingPress: (building: BuildingSummary) => void
}

/** A row of apartment buildings near the selected home. */
export function NearbyBuildings({ nearbyBuildings, handleNearbyBuildingPress }: NearbyBuildingsProps) {
  const t = useTexts()
  if (nearbyBuildings.length === 0) return null
  return (
    <PageSection title={t('propPage.nearbyBuildings')} isLast>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={nearbyBuildings}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item, index }) => (
          <FailureBoundary>
            <BuildingCard
              building={item}
              handleItemPressed={handleNearbyBuildingPress}
              accessibilityLabel={`nearby-building-${index}`}
            />
          </FailureBoundary>
        )}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        windowSize={3}
        style={pageSectionEdges}
        contentContainerStyle={styles.cards}
      />
    </PageSection>
  )
}

const styles = StyleSheet.create({
  // The padding leaves space for the shadows.
  cards: { gap: Layout.smallMargin, paddingBottom: Layout.smallMargin, paddingHorizontal: Layout.smallMargin },
})
