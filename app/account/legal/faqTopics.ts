import { Layout } from '@/components/looks/StyleConstants'
import type { PlainTextKey } from '@/core/texts/i18n'

import { faq } from './faq.en'

interface Question {
  question: PlainTextKey
  answers: PlainTextKey[]
}

/** The FAQ topics with their questions. In the text table, each question is followed by its answers. */
export const faqTopics = Object.entries(faq.faq).flatMap(([name, texts]) =>
  typeof texts === 'object' && 'q1' in texts ? { name, questions: readQuestions(name, Object.keys(texts)) } : [],
)

function readQuestions(topic: string, names: string[]): Question[] {
  // One answer has a second version for Apple devices, "a11Apple". Only the version for the current device is shown.
  const otherVersion = Layout.isIOS && names.includes('a11Apple') ? 'a11' : 'a11Apple'
  const questions: Question[] = []
  for (const name of names) {
    const key = `faq.${topic}.${name}` as PlainTextKey
    if (name.startsWith('q')) questions.push({ question: key, answers: [] })
    else if (name.startsWith('a') && name !== otherVersion) questions.at(-1)?.answers.push(key)
  }
  return questions
}
