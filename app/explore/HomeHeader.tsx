import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraLogo } from '@/components/RumoraLogo'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { engagement } from '@/platform/engagement'
import { firebase } from '@/platform/firebase'
import { findAccommodation } from '@/search/shared/findAccommodation'

import { homeDraft } from './search/homeDraft'
import { SearchBox } from './search/SearchBox'

export const HomeHeader = () => (
  <>
    <View style={styles.top}>
      <RumoraLogo type="red" style={styles.logo} />
      <SearchPill />
    </View>
    <SearchBox />
  </>
)

/** A button that starts a search as soon as a destination is selected. All other settings have default values. */
function SearchPill() {
  const t = useTexts()
  const dispatch = useAppDispatch()

  function chooseDestination() {
    if (!NavigationService.canRun('navigate')) return
    firebase.analytics().logEvent('click_search_autocomplete', { screen_name: 'explore' })
    engagement.trackEvent('hp_searchbox')
    NavigationService.navigate('newAutocompleteModal', {
      keyword: '',
      stayDurationType: 'monthly',
      dontGoBack: true,
      onSelectLocation: location => dispatch(findAccommodation({ ...homeDraft(), location }, 'destination')),
    })
  }

  return (
    <RumoraPressable onPress={chooseDestination} style={styles.pill} {...generateTestLabel('search-pill')}>
      <Icon name="search-outline" size={Layout.tinyIconSize} color={Colors.dimgray} />
      <RumoraText numberOfLines={1} style={styles.pillText}>
        {t('explore.findAcc')}
      </RumoraText>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: 64,
    paddingHorizontal: Layout.baseMargin,
  },
  // Compensates for the empty margin inside the picture.
  logo: { flexShrink: 1, width: 140, marginLeft: -3 },
  // On a small phone the logo shrinks, so that the search text fits.
  pill: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: Layout.controlHeight,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.gray,
    borderRadius: Layout.largeMargin,
    backgroundColor: Colors.white,
  },
  pillText: { flexShrink: 1, color: Colors.dimgray },
})
