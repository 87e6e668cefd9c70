import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraRenderHtml } from '@/components/RumoraRenderHtml'
import { RumoraTab, TabPage } from '@/components/RumoraTab'
import { RumoraText } from '@/components/RumoraText'
import { Layout } from '@/components/StyleConstants'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { PAGE_GROUND, PageTab } from '../components/PageTab'
import { getAccommodationData } from '../selectors'

/** What else one should know, in tabs. */
export function AdditionalInfoSection() {
  const t = useTexts()
  const { additionalInfos } = useAppSelector(getAccommodationData)
  if (additionalInfos.length === 0) return null
  return (
    <View style={styles.section}>
      <RumoraText role="heading" size={18} bold style={styles.heading}>
        {t('propPage.adtInfo')}
      </RumoraText>
      <RumoraTab withoutOuterMargin customTab={PageTab} customTabContainerStyle={styles.tabs}>
        {additionalInfos.map(({ id, title, infos }) => (
          <TabPage key={id} id={id} title={title}>
            <ScrollView nestedScrollEnabled tabIndex={0} style={styles.page} contentContainerStyle={styles.infos}>
              {infos.map(({ label, description }) => (
                <View key={label}>
                  <RumoraText>{label}</RumoraText>
                  <RumoraRenderHtml source={{ html: description }} baseFontStyle={styles.value} />
                </View>
              ))}
            </ScrollView>
          </TabPage>
        ))}
      </RumoraTab>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: Layout.baseMargin, paddingTop: Layout.baseMargin },
  heading: { paddingHorizontal: Layout.baseMargin },
  tabs: { flexDirection: 'row' },
  page: { height: 250, backgroundColor: PAGE_GROUND },
  infos: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  value: { fontWeight: 'bold' },
})
