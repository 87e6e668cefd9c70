/**
 * Plays the system's questions, such as whether the app may use the camera. The guest always answers "yes", and the app
 * is not in front until then. An app that asks while it is not in front is reported, because iPhones refuse such
 * questions.
 */
export function createQuestions({ system, appState, isAnswered, asked, emit, report }) {
  const known = new Set()
  const setState = state => {
    appState.current = state
    emit('appStateDidChange', { app_state: state })
  }

  /** Asks what has not been asked before. The system shows several names one after the other. */
  return async function askFor(...names) {
    const open = names.filter(name => !known.has(name))
    if (isAnswered || open.length === 0) return
    if (appState.current !== 'active') {
      report('question', `The app asks for ${open.join(' and ')} while it is not in front`)
      return
    }
    open.forEach(name => known.add(name))
    asked.push(...open)
    setState(system.name === 'ios' ? 'inactive' : 'background')
    await new Promise(answer => setTimeout(answer, 300))
    // The app gets the answer shortly before it is back in front.
    setTimeout(setState, 50, 'active')
  }
}
