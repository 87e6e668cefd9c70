import { useState } from 'react'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { smallPhoto } from '@/homes/photoSizes'
import bed from '@/images/icon/bed.svg'
import fridge from '@/images/icon/fridge.svg'
import snow from '@/images/icon/snow.svg'
import television from '@/images/icon/television.svg'
import wardrobe from '@/images/icon/wardrobe.svg'
import { PageSection } from '@/property/shared/PageSection'
import { PlaceMap } from '@/property/shared/PlaceMap'

import type { BuySellProperty, PicturedName } from '../types'
import { IconRow } from './IconRow'
import type { LogSaleEvent } from './saleEvents'

interface SeeAllLinkProps {
  onPress: () => void
  accessibilityLabel: string
}

function SeeAllLink(props: SeeAllLinkProps) {
  const t = useTexts()
  return (
    <RumoraButton
      type="text"
      noFormatting
      caption={`${t('common.seeAll')} >`}
      style={{ marginVertical: -10, paddingHorizontal: 0 }}
      {...props}
    />
  )
}

interface SectionProps {
  property: BuySellProperty & { building?: { shownFacilities?: PicturedName[] } }
  log: LogSaleEvent
}

export function SaleFacilitiesSection({ property: { building, facilities = [] }, log }: SectionProps) {
  const t = useTexts()
  const inBuilding = building?.facilities ?? []
  const pictured = (building?.shownFacilities ?? []).map(({ name, image }) => ({
    name,
    picture: smallPhoto(image) ?? '',
  }))

  function showAll() {
    const all = inBuilding.length > 0 ? inBuilding : facilities
    if (NavigationService.navigate('accommodationBuildingFacilities', { facilities: all })) log('click_facilities_bs')
  }

  return (
    <PageSection
      title={t('buySell.buildingFacilities')}
      more={<SeeAllLink onPress={showAll} accessibilityLabel="facilities-see-all" />}
    >
      {pictured.length > 0 && <IconRow items={pictured} onPress={showAll} />}
    </PageSection>
  )
}

/** The furniture that every furnished home has. */
const usualFurniture = [
  { text: 'buySell.furniture.bed', picture: bed },
  { text: 'buySell.furniture.wardrobe', picture: wardrobe },
  { text: 'buySell.furniture.airConditioner', picture: snow },
  { text: 'buySell.furniture.fridge', picture: fridge },
  { text: 'buySell.furniture.television', picture: television },
] as const

export function FurnitureSection({ property: { furnished, furnitures = [] } }: Pick<SectionProps, 'property'>) {
  const t = useTexts()
  const showAll = () => NavigationService.navigate('accommodationFurnitures', { facilities: furnitures })
  if (furnitures.length === 0)
    return (
      <PageSection title={t('buySell.detailNav3')}>
        <RumoraText>{t('buySell.noFurniture')}</RumoraText>
      </PageSection>
    )
  return (
    <PageSection
      title={t('buySell.detailNav3')}
      more={<SeeAllLink onPress={showAll} accessibilityLabel="furniture-see-all" />}
    >
      {furnished === 'furnished' && (
        <IconRow items={usualFurniture.map(({ text, picture }) => ({ name: t(text), picture }))} onPress={showAll} />
      )}
    </PageSection>
  )
}

export function PlaceSection({ property: { name, latitude, longitude }, log }: SectionProps) {
  const t = useTexts()
  const [isOpen, setIsOpen] = useState(false)

  function openMap() {
    log('click_view_map_bs')
    setIsOpen(true)
  }

  return (
    <PageSection title={t('buySell.location')}>
      {latitude && longitude ? (
        <>
          <RumoraButton
            type="bordered"
            icon="map"
            caption={t('propPage.viewMap')}
            onPress={openMap}
            accessibilityLabel="view-map"
          />
          <PlaceMap location={{ latitude, longitude }} name={name} isOpen={isOpen} onClose={() => setIsOpen(false)} />
        </>
      ) : (
        <RumoraText>{t('buySell.noMap')}</RumoraText>
      )}
    </PageSection>
  )
}
