import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import type { Qna } from '../types'
import { GuestLine } from './GuestLine'

interface QuestionRowProps {
  question: Qna
  showReportMenu: () => void
}

export function QuestionRow({ question: { user, date, text, answer }, showReportMenu }: QuestionRowProps) {
  const t = useTexts()
  return (
    <View style={styles.row}>
      <GuestLine name={user.name} onMenu={showReportMenu}>
        <DateText text={date} />
      </GuestLine>
      <RumoraText>{text}</RumoraText>
      {answer && (
        <View style={styles.answer}>
          <GuestLine name={t('qnaPage.answeredBy')}>
            <DateText text={answer.date} />
          </GuestLine>
          <RumoraText>{answer.text}</RumoraText>
        </View>
      )}
    </View>
  )
}

const DateText = ({ text }: { text: string }) => (
  <RumoraText size={12} style={styles.date}>
    {text}
  </RumoraText>
)

const styles = StyleSheet.create({
  row: { gap: Layout.tinyMargin, padding: Layout.baseMargin, borderTopWidth: 1, borderColor: Colors.lightGray },
  date: { color: Colors.dimgray },
  answer: {
    gap: Layout.tinyMargin,
    marginTop: Layout.tinyMargin,
    marginLeft: Layout.baseMargin,
    paddingLeft: Layout.baseMargin,
    borderLeftWidth: 2,
    borderColor: Colors.rumoraLightRed,
  },
})
