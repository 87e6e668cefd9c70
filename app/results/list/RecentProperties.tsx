import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { PropertyStrip } from '@/property/shared/PropertyStrip'
import { homeUrl } from '@/search/shared/homeUrl'
import { initialSearch } from '@/search/shared/initialSearch'
import { openProperty } from '@/search/shared/openProperty'
import { getRecentProperties } from '@/search/shared/recentHomes'

/** A row of recently viewed homes. They open for a stay of one month, not for the searched dates. */
export function RecentProperties() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { data } = useAppSelector(getRecentProperties)
  const isLoading = useAppSelector(state => state.accommodationReducer.isLoadingRecent)
  if (data.length === 0) return isLoading && <CustomActivityIndicator />
  return (
    <PropertyStrip
      title={t('searchPage.recentProps')}
      properties={data}
      label="recent"
      onPress={property => dispatch(openProperty(property, initialSearch()))}
      urlOf={property => homeUrl(property, initialSearch())}
    />
  )
}
