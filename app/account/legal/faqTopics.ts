import { Layout } from '@/components/looks/StyleConstants'
import type { PlainTextKey } from '@/core/texts/i18n'

import { faq } from './faq.en'

interface Question {
  question: PlainTextKey
  answers: PlainTextKey[]
}

/** The groups of the text table that hold questions. In each the answers follow their question. */
export const faqTopics = Object.entries(faq.faq).flatMap(([name, texts]) =>
  typeof texts === 'object' && 'q1' in texts ? { name, questions: readQuestions(name, Object.keys(texts)) } : [],
)

function readQuestions(topic: string, names: string[]): Question[] {
  // The steps to a booking begin with the stores of the device.
  const otherStore = Layout.isIOS && names.includes('a11Apple') ? 'a11' : 'a11Apple'
  const questions: Question[] = []
  for (const name of names) {
    const key = `faq.${topic}.${name}` as PlainTextKey
    if (name.startsWith('q')) questions.push({ question: key, answers: [] })
    else if (name.startsWith('a') && name !== otherStore) questions.at(-1)?.answers.push(key)
  }
  return questions
}
