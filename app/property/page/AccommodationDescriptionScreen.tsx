import { ScrollView, StyleSheet } from 'react-native'

import { Deferred } from '@/components/Deferred'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { ListScreen } from '../equipment/ListScreen'
import { HtmlView } from './sections/HtmlView'

export default function AccommodationDescriptionScreen({ route }: ScreenProps<'accommodationDescription'>) {
  const t = useTexts()
  return (
    <ListScreen title={t('propPage.propDetail')}>
      <Deferred>
        <ScrollView contentContainerStyle={styles.content}>
          <HtmlView
            html={route.params.descriptionContent}
            linkStyle={styles.link}
            itemStyle={styles.item}
            textAlign="center"
          />
        </ScrollView>
      </Deferred>
    </ListScreen>
  )
}

const styles = StyleSheet.create({
  content: { padding: Layout.baseMargin },
  link: { color: Colors.rumoraDarkgray },
  item: { fontWeight: 'bold' },
})
