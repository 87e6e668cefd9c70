import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { engagement } from '@/platform/engagement'
import { firebase } from '@/platform/firebase'

import { searchByOneTap } from '../lists/oneTapSearch'
import { SectionTitle } from '../lists/SectionTitle'
import { handpickedCityList, type HandpickedCity } from './handpickedCities'

export default function HandpickedCitiesSection() {
  const t = useTexts()
  const dispatch = useAppDispatch()

  function search({ _id: id, name, urlName }: HandpickedCity) {
    if (!NavigationService.canRun('navigate')) return
    engagement.trackEvent(`hp_apt_by_cities_section_${name}`)
    firebase.analytics().logEvent('click_need_place_to_stay', { city: name })
    dispatch(searchByOneTap({ id, name, category: 'City', urlName }))
  }

  return (
    <>
      <SectionTitle title={t('explore.cityListTitle')} subtitle={t('explore.cityListDesc')} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {handpickedCityList.map(city => (
          <RumoraPressable
            key={city._id}
            onPress={() => search(city)}
            pressedOpacity={0.9}
            {...generateTestLabel(`Handpicked-card-${city._id}`)}
          >
            <RumoraImage source={city.image} resizeMode="cover" style={styles.picture}>
              <View style={styles.shade}>
                <RumoraText bold numberOfLines={1} style={styles.name}>
                  {city.name}
                </RumoraText>
              </View>
            </RumoraImage>
          </RumoraPressable>
        ))}
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  row: { gap: Layout.baseMargin, paddingHorizontal: Layout.baseMargin, paddingBottom: Layout.baseMargin },
  picture: { width: 150, height: 150, borderRadius: Layout.baseMargin, backgroundColor: Colors.bgGray },
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.overlayDarkerblack },
  name: { color: Colors.white },
})
