/**
 * Questions of the system, which takes the app out of the front until the guest has answered. All are answered by "yes".
 * iPhones show one at a time: whatever is asked meanwhile, or while the app is not in front, counts as refused.
 */
export function createQuestions({ system, appState, isAnswered, asked, emit, report }) {
  const known = new Set()
  const setState = state => {
    appState.current = state
    emit('appStateDidChange', { app_state: state })
  }

  /** Several at once are asked by the system itself, one after the other. */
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
    // The app hears the answer before it is back in front.
    setTimeout(setState, 50, 'active')
  }
}
