import { addDays, type Day } from '@/core/time/day'

import { findRecord } from './collection'

/** Checks a value of a request and returns it in its type, or throws a `WrongForm` with the reason. */
export type Form<Value> = (value: unknown, name: string) => Value

export type ValueOf<Some> = Some extends Form<infer Value> ? Value : never

export type Forms = Record<string, Form<unknown>>

/** The type of a record whose fields have these forms. */
export type Values<Fields> = {
  [Name in keyof Fields as Name extends `${string}?` | '...' ? never : Name]: ValueOf<Fields[Name]>
} & {
  [Name in keyof Fields as Name extends `${infer Bare}?` ? Bare : never]?: ValueOf<Fields[Name]>
} & ('...' extends keyof Fields ? Record<string, unknown> : unknown)

/** The error for an invalid value. The call gets HTTP 400. */
export class WrongForm extends Error {
  readonly statusCode = 400
}

const form =
  <Value>(description: string, fits: (value: unknown) => boolean): Form<Value> =>
  (value, name) => {
    if (fits(value)) return value as Value
    throw new WrongForm(`${name} must be ${description}`)
  }

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value)

export const anything: Form<unknown> = value => value
export const text = form<string>('a text', value => typeof value === 'string')
export const flag = form<boolean>('true or false', value => typeof value === 'boolean')
export const number = form<number>('a number', Number.isFinite)
export const count = form<number>('a whole number', value => Number.isInteger(value) && Number(value) >= 0)
export const fields = form<Record<string, unknown>>('a record', isRecord)

export const date = form<Day>(
  'a day such as 20270303',
  value => typeof value === 'string' && /^\d{8}$/.test(value) && addDays(value, 0) === value,
)

export const oneOf = <const Values extends unknown[]>(...values: Values) =>
  form<Values[number]>(`one of ${JSON.stringify(values)}`, value => values.includes(value))

export const listOf =
  <Item>(item: Form<Item>): Form<Item[]> =>
  (value, name) => {
    if (!Array.isArray(value)) throw new WrongForm(`${name} must be a list`)
    return value.map((entry, index) => item(entry, `${name}[${index}]`))
  }

/** Returns a form that also accepts the value as a string: "2", "true", or a list of such strings. */
export const inText =
  <Value>(form: Form<Value>): Form<Value> =>
  (value, name) => {
    try {
      return form(value, name)
    } catch {
      return form(heldBy(value), name)
    }
  }

function heldBy(value: unknown): unknown {
  if (Array.isArray(value)) return (value as unknown[]).map(heldBy)
  if (value === 'true' || value === 'false') return value === 'true'
  return typeof value === 'string' && value.trim() !== '' ? Number(value) : value
}

/** Accepts a record with any field names. All its values have the same form. */
export const mapOf =
  <Value>(form: Form<Value>): Form<Record<string, Value>> =>
  (value, name) =>
    Object.fromEntries(Object.entries(fields(value, name)).map(([field, inner]) => [field, form(inner, field)]))

export const either =
  <One, Other>(one: Form<One>, other: Form<Other>): Form<One | Other> =>
  (value, name) => {
    try {
      return one(value, name)
    } catch (first) {
      try {
        return other(value, name)
      } catch (second) {
        throw new WrongForm(`${(first as Error).message}, or ${(second as Error).message}`)
      }
    }
  }

/**
 * Accepts a record with these fields and no others: `record({ order: text, 'book?': flag })`.
 * A field whose name ends in "?" is optional, and `'...': anything` allows any other field.
 */
export const record =
  <Fields extends Forms>(forms: Fields): Form<Values<Fields>> =>
  (value, name) => {
    const { '...': others, ...named }: Forms = forms
    const given = fields(value, name)
    const isNamed = (field: string) => Object.hasOwn(named, field) || Object.hasOwn(named, `${field}?`)
    const stranger = Object.keys(given).find(field => !isNamed(field))
    if (stranger !== undefined && !others) throw new WrongForm(`${name} has no field ${stranger}`)
    const read = Object.entries(named)
      .map(([name, form]) => ({ name, field: name.replace(/\?$/, ''), form }))
      .filter(({ name, field }) => name === field || field in given)
      .map(({ field, form }) => [field, form(given[field], field)])
    return { ...(others && given), ...Object.fromEntries(read) } as Values<Fields>
  }

/** Accepts a record with any of these fields, and no others. */
export const someOf = <Fields extends Forms>(forms: Fields) =>
  record(Object.fromEntries(Object.entries(forms).map(([field, form]) => [`${field}?`, form]))) as Form<
    Partial<Values<Fields>>
  >

/** Accepts the code of a stored record, and returns that record. */
export const codeIn =
  <Item extends object>(collection: string): Form<Item> =>
  (code, name) => {
    const found = findRecord<Item>(collection, text(code, name))
    if (found) return found
    throw new WrongForm(`${name}: there is no ${String(code)} in ${collection}`)
  }
