import { StyleSheet, View } from 'react-native'

import { RumoraTab, TabPage } from '@/components/buttons/RumoraTab'
import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { PageTab } from '../page/sections/PageTab'
import { SectionPane } from '../page/sections/SectionPane'
import { getAccommodationData } from '../selectors'
import { PageSection, pageSectionEdges } from '../shared/PageSection'

/** Tabs with details about the building, the deposit and the monthly fee. */
export function AdditionalInfoSection() {
  const t = useTexts()
  const { additionalInfos } = useAppSelector(getAccommodationData)
  if (additionalInfos.length === 0) return null
  return (
    <PageSection title={t('propPage.adtInfo')}>
      <View style={pageSectionEdges}>
        <RumoraTab withoutOuterMargin customTab={PageTab} customTabContainerStyle={styles.tabs}>
          {additionalInfos.map(({ id, title, infos }) => (
            <TabPage key={id} id={id} title={title}>
              <SectionPane title={title}>
                {infos.map(({ label, description }, index) => (
                  <View key={index} style={styles.info}>
                    <RumoraText>{label}</RumoraText>
                    <RumoraRenderHtml source={{ html: description }} baseFontStyle={styles.value} />
                  </View>
                ))}
              </SectionPane>
            </TabPage>
          ))}
        </RumoraTab>
      </View>
    </PageSection>
  )
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  info: { marginBottom: Layout.baseMargin },
  value: { fontWeight: 'bold' },
})
