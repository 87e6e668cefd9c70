import { AppState } from 'react-native'

let lastAnswer: Promise<unknown> = Promise.resolve()

/**
 * Asks a question of the system after earlier ones, and only while the app is in front. Otherwise an iPhone counts it
 * as refused without showing it.
 */
export function askInTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = lastAnswer.then(waitForFront).then(ask)
  lastAnswer = answer.catch(() => undefined)
  return answer
}

const waitForFront = () =>
  new Promise<void>(resolve => {
    if (AppState.currentState === 'active') return resolve()
    const listener = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      listener.remove()
      resolve()
    })
  })
