import { text, InvalidValue, type Schema } from './schema'

const events = new Map<string, (fields: unknown) => void>()

/**
 * Adds an event that tests can trigger:
 * `event('payment.pay', record({ order: codeIn<Order>('orders') }), ({ order }) => …)`
 */
export function event<Fields>(type: string, schema: Schema<Fields>, act: (fields: Fields) => void) {
  events.set(type, fields => act(schema(fields, type)))
}

export function runEvent({ type, ...fields }: Record<string, unknown>) {
  const run = events.get(text(type, 'type'))
  if (!run) throw new InvalidValue(`There is no event ${String(type)}, only ${[...events.keys()].join(', ')}`)
  run(fields)
}
