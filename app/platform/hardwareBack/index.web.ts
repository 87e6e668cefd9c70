import type { GoBackPastReload, LeaveApp, OnHardwareBack } from './types'

type Handler = Parameters<OnHardwareBack>[0]
type Entry = { id?: string; handlers?: number } | null

/**
 * How long the history entry of a closed sheet is kept, in milliseconds. A page that opens in this time replaces the
 * entry.
 */
const SETTLE_AFTER = 300
/** The longest time that a busy browser needs to go back, in milliseconds. */
const MOVE_WITHIN = 1000

const { history } = window
const originalGo = history.go.bind(history)
const browser = {
  /** Moves through the history, skipping entries that were added by iframes. */
  go(steps: number) {
    const { navigation } = window as Partial<Window>
    const current = navigation?.currentEntry?.index ?? 0
    const entry = navigation?.entries()[current + steps]
    if (entry) navigation?.traverseTo(entry.key)
    else originalGo(steps)
  },
  pushState: history.pushState.bind(history),
  replaceState: history.replaceState.bind(history),
}

const handlers: Handler[] = []
/**
 * What causes the next "popstate" event: the navigator goes back, or leftover entries are removed. Undefined if the
 * user presses the back button.
 */
let cause: 'navigator' | 'settling' | undefined
let timer: ReturnType<typeof setTimeout> | undefined
/** The arguments of `pushState` for pages that were opened while the browser was still going back. */
let openedOnTheWay: Parameters<History['pushState']>[] = []

/**
 * The latest URL of each page, by the `id` of its history entries. Only the current entry can be changed, so the other
 * entries of a page get the new URL when the user reaches them.
 */
const urls = new Map<string, string>()

function keepUrl(entry: Entry, url: string | undefined) {
  if (entry?.id && url) urls.set(entry.id, url)
}

function writeUrl() {
  const entry = history.state as Entry
  const url = entry?.id && urls.get(entry.id)
  if (url) browser.replaceState(entry, '', url)
}

/** The number of history entries that handlers have added on top of the current page's own entry. */
const countHandlerEntries = () => (history.state as Entry)?.handlers ?? 0
const hasLeftovers = () => countHandlerEntries() > handlers.length

/** Adds a history entry for the handler, so that the browser's back button does not leave the page. */
export const onHardwareBack: OnHardwareBack = handler => {
  handlers.push(handler)
  addMissingEntries()
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1)
    settleSoon()
  }
}

/** The index of the current page's own history entry, below the entries of the handlers. */
const pageIndex = () => {
  const { navigation } = window as Partial<Window>
  return (navigation?.currentEntry?.index ?? 0) - countHandlerEntries()
}

const pageLoad = (performance as Partial<Performance>).getEntriesByType?.('navigation')[0]
/** The history index of a page that was reloaded. The navigator does not know the pages below it. */
let reloadedPage = pageLoad && 'type' in pageLoad && pageLoad.type === 'reload' ? pageIndex() : undefined

/** Goes back from a reloaded page. Skips entries with the same URL, because their screens cannot be opened again. */
export const goBackPastReload: GoBackPastReload = () => {
  const { navigation } = window as Partial<Window>
  const page = pageIndex()
  if (page !== reloadedPage) return false
  const earlier = navigation?.entries().findLast(({ index, url }) => index < page && url !== location.href)
  if (!earlier) return false
  history.go(earlier.index - page)
  reloadedPage = earlier.index
  return true
}

function addMissingEntries() {
  while (countHandlerEntries() < handlers.length)
    browser.pushState({ ...(history.state as Entry), handlers: countHandlerEntries() + 1 }, '')
}

function settleSoon() {
  clearTimeout(timer)
  const settle = () => {
    openedOnTheWay = []
    cause = hasLeftovers() ? 'settling' : undefined
    if (hasLeftovers()) browser.go(handlers.length - countHandlerEntries())
    else addMissingEntries()
  }
  // Waits longer if the navigator is going back. Otherwise its step would be mistaken for a press by the user.
  timer = setTimeout(settle, cause === 'navigator' ? MOVE_WITHIN : SETTLE_AFTER)
}

addEventListener(
  'popstate',
  event => {
    writeUrl()
    const isPress = !cause && countHandlerEntries() < handlers.length
    if (isPress || cause === 'settling') event.stopImmediatePropagation()
    if (cause === 'settling') openedOnTheWay.forEach(page => browser.pushState(...page))
    openedOnTheWay = []
    cause = undefined
    settleSoon()
    if (isPress && ![...handlers].reverse().some(handler => handler())) history.back()
  },
  { capture: true },
)

/**
 * Replaces the history functions that React Navigation calls, so that it does not notice the entries for the handlers.
 * Going back skips these entries, and a new page replaces those whose handler is gone.
 */
Object.assign(history, {
  pushState(state: Entry, title: string, url?: string) {
    keepUrl(state, url)
    if (cause === 'settling') openedOnTheWay.push([state, title, url])
    if (hasLeftovers()) browser.replaceState(state, title, url)
    else browser.pushState(state, title, url)
    settleSoon()
  },
  replaceState(state: Entry, title: string, url?: string) {
    keepUrl(state, url)
    browser.replaceState({ ...state, handlers: countHandlerEntries() }, title, url)
  },
  go(steps = 0) {
    cause = 'navigator'
    settleSoon()
    browser.go(steps < 0 ? steps - countHandlerEntries() : steps)
  },
  back: () => history.go(-1),
} satisfies Partial<History>)

// After a reload, the history still contains the entry of an open sheet, but the sheet itself is gone.
if (hasLeftovers()) {
  keepUrl(history.state as Entry, location.href)
  settleSoon()
}

/** Goes back, because a web page cannot close itself. */
export const leaveApp: LeaveApp = () => history.back()
