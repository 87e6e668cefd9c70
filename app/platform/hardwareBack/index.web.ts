import { wait } from '@/core/time/wait'
import { withinTime } from '@/core/time/withinTime'

import type { GoBackPastReload, GoBackPastReloadTo, GoToFirstPage, LeaveApp, OnHardwareBack } from './types'

type Handler = Parameters<OnHardwareBack>[0]

/** The state of a history entry. Entries that the app has not written yet have none. */
interface Entry {
  /** Identifies the page for the navigator. */
  id?: string
  /** The number of entries that handlers have added on top of the page's own entry, up to this one. */
  handlers?: number
  /** The place of the entry in the browser tab, which also has entries of iframes and of other sites. */
  place: number
  /** The pages below, starting with the first one. They are part of the state, so that a reload keeps them. */
  below: { id?: string; url: string; place: number }[]
}

/** The part of an entry's state that the navigator sets. */
type PageState = Pick<Entry, 'id'>

/**
 * How long the history entry of a closed sheet is kept, in milliseconds. A page that opens in this time replaces the
 * entry.
 */
const SETTLE_AFTER = 300
/** The longest time that a busy browser needs to go back, in milliseconds. */
const MOVE_WITHIN = 1000

const { history } = window
const browser = {
  go: history.go.bind(history),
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
let openedOnTheWay: [state: PageState, url?: string][] = []

/**
 * The latest URL of each page, by the `id` of its history entries. Only the current entry can be changed, so the other
 * entries of a page get the new URL when the user reaches them.
 */
const urls = new Map<string, string>()

/** The ids of the pages that the navigator knows. After a reload, it only knows the current one. */
let knownPages = new Set<string | undefined>()

const readEntry = (): Entry => ({ place: history.length - 1, below: [], ...(history.state as Partial<Entry> | null) })

/** The number of history entries that handlers have added on top of the current page's own entry. */
const countHandlerEntries = () => readEntry().handlers ?? 0
const hasLeftovers = () => countHandlerEntries() > handlers.length

/** Adds a history entry, which removes all later ones. */
function addEntry(entry: Omit<Entry, 'place'>, url?: string) {
  const next = readEntry().place + 1
  browser.pushState(null, '', url)
  // Iframes may have added entries. If there are too many entries, the browser removes the first ones.
  browser.replaceState({ ...entry, place: Math.max(next, history.length - 1) }, '')
}

function addPage(page: PageState, url?: string) {
  const { id, place, below } = readEntry()
  const pages = [...below, { id, url: location.href, place: place - countHandlerEntries() }]
  if (hasLeftovers()) browser.replaceState({ ...page, place, below: pages }, '', url)
  else addEntry({ ...page, below: pages }, url)
}

function goTo(place: number) {
  // There may be later entries of iframes, and the current one may be any of them. A new entry is always the last.
  if (history.length - 1 > readEntry().place) addEntry(readEntry())
  browser.go(place - readEntry().place)
}

function keepUrl({ id }: PageState, url: string | undefined) {
  if (id && url) urls.set(id, url)
}

/** Updates the entry that the browser has reached. In Safari, `history.state` may still be that of the entry before. */
function writeEntry(state: PageState | null) {
  browser.replaceState(state, '', state?.id && urls.get(state.id))
}

/** Adds a history entry for the handler, so that the browser's back button does not leave the page. */
export const onHardwareBack: OnHardwareBack = handler => {
  handlers.push(handler)
  addMissingEntries()
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1)
    settleSoon()
  }
}

/** Goes back from a page that was reloaded. Skips pages with the same URL, because they cannot be opened again. */
export const goBackPastReload: GoBackPastReload = () => {
  const { below } = readEntry()
  const earlier = below.findLastIndex(({ url }) => url !== location.href)
  if (earlier < 0 || knownPages.has(below.at(-1)?.id)) return false
  history.go(earlier - below.length)
  return true
}

export const goBackPastReloadTo: GoBackPastReloadTo = isWanted => {
  const { below } = readEntry()
  let index = below.findLastIndex(({ url }) => isWanted(url.replace(location.origin, '')))
  if (index < 0 || knownPages.has(below[index]?.id)) return undefined
  // Of several pages with the same URL, only the first one can be opened again.
  while (below[index - 1]?.url === below[index]?.url) index--
  return goToPage(below[index]?.id)
}

export const goToFirstPage: GoToFirstPage = () => goToPage(readEntry().below[0]?.id)

/** Goes back to a page, and waits until the navigator has noticed. */
async function goToPage(wanted?: string) {
  while (cause) await wait(10)
  const { below } = readEntry()
  const index = below.findIndex(({ id }) => id === wanted)
  if (index < 0) return
  const moved = new Promise(resolve => addEventListener('popstate', resolve, { once: true }))
  history.go(index - below.length)
  await withinTime(moved, MOVE_WITHIN)
}

function addMissingEntries() {
  while (countHandlerEntries() < handlers.length) addEntry({ ...readEntry(), handlers: countHandlerEntries() + 1 })
}

function settleSoon() {
  clearTimeout(timer)
  const settle = () => {
    openedOnTheWay = []
    cause = hasLeftovers() ? 'settling' : undefined
    if (hasLeftovers()) goTo(readEntry().place + handlers.length - countHandlerEntries())
    else addMissingEntries()
  }
  // Waits longer if the navigator is going back. Otherwise its step would be mistaken for a press by the user.
  timer = setTimeout(settle, cause === 'navigator' ? MOVE_WITHIN : SETTLE_AFTER)
}

addEventListener(
  'popstate',
  event => {
    writeEntry(event.state as Entry | null)
    const isPress = !cause && countHandlerEntries() < handlers.length
    if (isPress || cause === 'settling') event.stopImmediatePropagation()
    if (cause === 'settling') openedOnTheWay.forEach(page => addPage(...page))
    openedOnTheWay = []
    cause = undefined
    settleSoon()
    if (isPress && ![...handlers].reverse().some(handler => handler())) history.back()
  },
  { capture: true },
)

/**
 * Replaces the history functions that React Navigation calls, so that it does not notice the entries of handlers and
 * iframes. Going back skips these entries, and a new page replaces those whose handler is gone.
 */
Object.assign(history, {
  pushState(page: PageState, _: string, url?: string) {
    keepUrl(page, url)
    knownPages.add(page.id)
    if (cause === 'settling') openedOnTheWay.push([page, url])
    addPage(page, url)
    settleSoon()
  },
  replaceState(page: PageState, _: string, url?: string) {
    keepUrl(page, url)
    // The navigator forgets all other pages when it comes to one that it does not know.
    if (!knownPages.has(page.id)) knownPages = new Set([page.id])
    browser.replaceState({ ...readEntry(), ...page }, '', url)
  },
  go(steps = 0) {
    cause = 'navigator'
    settleSoon()
    const { place, below } = readEntry()
    if (steps < 0) goTo(below.at(steps)?.place ?? place - countHandlerEntries() + steps)
    else browser.go(steps)
  },
  back: () => history.go(-1),
} satisfies Partial<History>)

// After a reload, the history still contains the entry of an open sheet, but the sheet itself is gone.
if (hasLeftovers()) {
  keepUrl(readEntry(), location.href)
  settleSoon()
}

/** Goes back, because a web page cannot close itself. */
export const leaveApp: LeaveApp = () => history.back()
