import { PROPERTY_MANAGEMENT_TYPE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { smallPhoto } from '@/homes/photoSizes'
import ac from '@/images/furniture/ac.svg'
import bed from '@/images/furniture/bed.svg'
import fridge from '@/images/furniture/fridge.svg'
import tv from '@/images/furniture/tv.svg'
import wardrobe from '@/images/furniture/wardrobe.svg'

import type { AccommodationPage } from '../selectors'
import { PageSection } from '../shared/PageSection'
import type { PropertyFacility } from '../types'
import { EquipmentBox } from './EquipmentBox'

const furniture = { bed, wardrobe, ac, fridge, tv }

/** Shows the facilities of the unit and its building, and the furniture. */
export function FacilitiesSection({ accommodationData }: { accommodationData: AccommodationPage }) {
  const { data, favoriteFacilities, favoriteBuildingFacilities } = accommodationData
  const t = useTexts()
  const locale = useLocale()
  if (!data) return null

  const { allFacilities, building, inventories, shareAc, shareAcNotes, shareAcNotesEng } = data
  const buildingFacilities = building?.facilities ?? []
  const isListed = data.isLegacy || data.propertyManagementType === PROPERTY_MANAGEMENT_TYPE.RTR
  const isFurnished =
    !data.isLegacy &&
    (data.unitRooms ?? []).length > 0 &&
    inventories.some(({ roomFurnitures = [] }) => roomFurnitures.length > 0)
  const itemsOf = (favourites: PropertyFacility[]) =>
    favourites.map(({ name, image }) => ({ name: backendText(name, locale), picture: smallPhoto(image) ?? '' }))
  const seeAll = (hidden: number, { length }: PropertyFacility[]) =>
    hidden > 0 ? `${t('common.seeAll')} (${length})` : undefined

  return (
    <PageSection title={t('propPage.facilities')}>
      {isListed && allFacilities.length > 0 && (
        <EquipmentBox
          title={t('propPage.unitFacilities.list')}
          link={seeAll(data.hiddenFacilities, allFacilities)}
          items={itemsOf(favoriteFacilities)}
          onPress={() => NavigationService.navigate('accommodationFacilities', { facilities: allFacilities })}
          accessibilityLabel="unit-facilities"
        />
      )}
      {buildingFacilities.length > 0 && (
        <EquipmentBox
          title={t('propPage.buildingFacilities.list')}
          link={seeAll(data.hiddenBuildingFacilities, buildingFacilities)}
          items={itemsOf(favoriteBuildingFacilities)}
          onPress={() =>
            NavigationService.navigate('accommodationBuildingFacilities', { facilities: buildingFacilities })
          }
          accessibilityLabel="building-facilities"
        />
      )}
      {isFurnished && (
        <EquipmentBox
          title={t('propPage.roomFurnitures.list')}
          link={t('common.seeAll')}
          items={(['bed', 'wardrobe', 'ac', 'fridge', 'tv'] as const).map(key => ({
            name: t(`propPage.roomFurnitures.${key}`),
            picture: furniture[key],
          }))}
          onPress={() =>
            NavigationService.navigate('accommodationRoomFurnitures', {
              unitRooms: inventories,
              shareAc,
              shareAcNotes: backendText({ en: shareAcNotesEng, id: shareAcNotes }, locale),
            })
          }
          accessibilityLabel="room-furniture"
        />
      )}
    </PageSection>
  )
}
