import type { GoBackPastReload, LeaveApp, OnHardwareBack } from './types'

type Handler = Parameters<OnHardwareBack>[0]
type Entry = { id?: string; handlers?: number } | null

/** Milliseconds to wait for the navigator, because a closing sheet may open another page. */
const SETTLE_AFTER = 300
/** Milliseconds that a busy browser can take for a step of the navigator. */
const MOVE_WITHIN = 1000

const { history } = window
const goStraight = history.go.bind(history)
const browser = {
  /** Moves through the history, past the entries that pages in frames have left. */
  go(steps: number) {
    const { navigation } = window as Partial<Window>
    const current = navigation?.currentEntry?.index ?? 0
    const entry = navigation?.entries()[current + steps]
    if (entry) navigation?.traverseTo(entry.key)
    else goStraight(steps)
  },
  pushState: history.pushState.bind(history),
  replaceState: history.replaceState.bind(history),
}

const handlers: Handler[] = []
/** What causes the next step through the history. Undefined when it is the user. */
let mover: 'navigator' | 'settling' | undefined
let timer: ReturnType<typeof setTimeout> | undefined
/** Pages that were opened while the browser was still going back. */
let openedOnTheWay: Parameters<History['pushState']>[] = []

/**
 * The address that each page was given last, by the id of its entries. Only the current entry can be written, so the
 * others of the page get it when they are reached.
 */
const addresses = new Map<string, string>()

function keepAddress(entry: Entry, address: string | undefined) {
  if (entry?.id && address) addresses.set(entry.id, address)
}

function writeAddress() {
  const entry = history.state as Entry
  const address = entry?.id && addresses.get(entry.id)
  if (address) browser.replaceState(entry, '', address)
}

/** The number of handler entries above the entry of the page. */
const laid = () => (history.state as Entry)?.handlers ?? 0
const isLeft = () => laid() > handlers.length

/**
 * Adds an entry to the history for each handler, with the address of its page. Otherwise the browser's back button
 * would leave the page.
 */
export const onHardwareBack: OnHardwareBack = handler => {
  handlers.push(handler)
  layEntries()
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1)
    settleSoon()
  }
}

/** The position of the page's own history entry, below those of the handlers. */
const findPage = () => {
  const { navigation } = window as Partial<Window>
  return (navigation?.currentEntry?.index ?? 0) - laid()
}

const load = (performance as Partial<Performance>).getEntriesByType?.('navigation')[0]
/** The page that was opened by its address, so that the navigator knows none below. */
let reloadedPage = load && 'type' in load && load.type === 'reload' ? findPage() : undefined

/** Skips entries with the same address, because a reload cannot open their screens again. */
export const goBackPastReload: GoBackPastReload = () => {
  const { navigation } = window as Partial<Window>
  const page = findPage()
  if (page !== reloadedPage) return false
  const earlier = navigation?.entries().findLast(({ index, url }) => index < page && url !== location.href)
  if (!earlier) return false
  history.go(earlier.index - page)
  reloadedPage = earlier.index
  return true
}

function layEntries() {
  while (laid() < handlers.length) browser.pushState({ ...(history.state as Entry), handlers: laid() + 1 }, '')
}

function settleSoon() {
  clearTimeout(timer)
  const settle = () => {
    openedOnTheWay = []
    mover = isLeft() ? 'settling' : undefined
    if (isLeft()) browser.go(handlers.length - laid())
    else layEntries()
  }
  // Waits for the navigator, because its step would otherwise count as the user's.
  timer = setTimeout(settle, mover === 'navigator' ? MOVE_WITHIN : SETTLE_AFTER)
}

addEventListener(
  'popstate',
  event => {
    writeAddress()
    const isPress = !mover && laid() < handlers.length
    if (isPress || mover === 'settling') event.stopImmediatePropagation()
    if (mover === 'settling') openedOnTheWay.forEach(page => browser.pushState(...page))
    openedOnTheWay = []
    mover = undefined
    settleSoon()
    if (isPress && ![...handlers].reverse().some(handler => handler())) history.back()
  },
  { capture: true },
)

/**
 * Hides the entries of the handlers from the navigator: its steps back skip them, and its new pages replace those that
 * are left over.
 */
Object.assign(history, {
  pushState(state: Entry, title: string, address?: string) {
    keepAddress(state, address)
    if (mover === 'settling') openedOnTheWay.push([state, title, address])
    if (isLeft()) browser.replaceState(state, title, address)
    else browser.pushState(state, title, address)
    settleSoon()
  },
  replaceState(state: Entry, title: string, address?: string) {
    keepAddress(state, address)
    browser.replaceState({ ...state, handlers: laid() }, title, address)
  },
  go(steps = 0) {
    mover = 'navigator'
    settleSoon()
    browser.go(steps < 0 ? steps - laid() : steps)
  },
  back: () => history.go(-1),
} satisfies Partial<History>)

// After a reload the entry of a sheet is still there, but the sheet is not.
if (isLeft()) {
  keepAddress(history.state as Entry, location.href)
  settleSoon()
}

/** Goes back, because a page cannot close itself. */
export const leaveApp: LeaveApp = () => history.back()
