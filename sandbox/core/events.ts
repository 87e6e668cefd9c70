import { text, WrongForm, type Form } from './form'

const events = new Map<string, (members: unknown) => void>()

/**
 * Adds an event, which happens when a test says so:
 * `event('payment.pay', record({ order: codeIn<Order>('orders') }), ({ order }) => …)`
 */
export function event<Members>(type: string, form: Form<Members>, act: (members: Members) => void) {
  events.set(type, members => act(form(members, type)))
}

export function runEvent({ type, ...members }: Record<string, unknown>) {
  const run = events.get(text(type, 'type'))
  if (!run) throw new WrongForm(`There is no event ${String(type)}, only ${[...events.keys()].join(', ')}`)
  run(members)
}
