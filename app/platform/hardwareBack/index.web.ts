import type { GoBackPastReload, LeaveApp, OnHardwareBack } from './types'

type Handler = Parameters<OnHardwareBack>[0]
type Entry = { id?: string; handlers?: number } | null

/** Milliseconds until the navigator has moved, if a closing sheet has opened another page. */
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
/** Who causes the next step through the history, when it is not the user. */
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
 * The browser's back button needs something to take back, so each handler lays an entry with the address of its page on
 * the history.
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

/** An entry with the same address was a screen that a reload cannot open again, so it is left out. */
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

/** The navigator knows nothing of these entries: its pages take the place of those that are left, and it goes back past them. */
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

/** A page can't close itself. */
export const leaveApp: LeaveApp = () => history.back()
