import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import type { PlainTextKey } from '@/core/texts/i18n'

import type { PointRoutes } from '../routes'
import { PointPage } from './PointPage'
import { usePointTexts } from './rumoraPoint'

interface PointText {
  title: PlainTextKey
  paragraphs: PlainTextKey[]
  /** Whether the paragraphs are numbered steps. */
  isNumbered?: boolean
  hasExample?: boolean
}

const pointTexts = {
  rumoraPointFAQDescription: {
    title: 'rumoraPoint.whatIs.label',
    paragraphs: ['rumoraPoint.whatIs.desc1', 'rumoraPoint.whatIs.desc2'],
  },
  rumoraPointFAQGet: {
    title: 'rumoraPoint.howToGet.label',
    paragraphs: ['rumoraPoint.howToGet.desc1', 'rumoraPoint.howToGet.desc2'],
  },
  rumoraPointFAQUse: { title: 'rumoraPoint.use.label', paragraphs: ['rumoraPoint.use.desc1'], hasExample: true },
  rumoraPointFAQTerms: {
    title: 'common.tnc',
    paragraphs: [
      'rumoraPoint.whatIs.desc1',
      'rumoraPoint.whatIs.desc2',
      'rumoraPoint.use.desc1',
      'rumoraPoint.tnc.desc1',
      'rumoraPoint.tnc.desc2',
    ],
  },
  rumoraPointHowTo: {
    title: 'rumoraPoint.howToUse.label',
    paragraphs: ['rumoraPoint.howToUse.desc1', 'rumoraPoint.howToUse.desc2', 'rumoraPoint.howToUse.desc3'],
    isNumbered: true,
  },
} satisfies Partial<Record<keyof PointRoutes, PointText>>

/** A page with texts about points. Several routes share this screen. */
export default function RumoraPointTextScreen({ route }: { route: { name: keyof typeof pointTexts } }) {
  const t = usePointTexts()
  const { title, paragraphs, isNumbered, hasExample }: PointText = pointTexts[route.name]
  return (
    <PointPage title={t(title)}>
      <View style={styles.page}>
        {paragraphs.map((paragraph, index) => (
          <View key={paragraph} style={styles.paragraph}>
            {isNumbered && <RumoraText>{`${index + 1}.`}</RumoraText>}
            <RumoraText style={styles.text}>{t(paragraph)}</RumoraText>
          </View>
        ))}
        {hasExample && <Example />}
      </View>
    </PointPage>
  )
}

function Example() {
  const t = usePointTexts()
  const points = (count: number) => t('common.points', { count })
  const lines = [
    `${points(200)} = ${t('common.discount')} IDR 50,000`,
    `${points(400)} = IDR 100,000`,
    `${points(600)} = IDR 150,000`,
    '.',
    '.',
    t('rumoraPoint.use.andSoOn'),
  ]
  return (
    <View>
      <RumoraText bold style={styles.heading}>{`${t('common.Example')}:`}</RumoraText>
      <RumoraText>{lines.join('\n')}</RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  paragraph: { flexDirection: 'row', gap: Layout.smallMargin },
  text: { flex: 1 },
  heading: { color: Colors.rumoraDarkred },
})
