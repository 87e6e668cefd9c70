import { findRecord } from './collection'

/** Reads a value that came from outside, or throws what is wrong with it. */
export type Form<Value> = (value: unknown, name: string) => Value

export type ValueOf<Some> = Some extends Form<infer Value> ? Value : never

type Forms = Record<string, Form<unknown>>
type Values<Members extends Forms> = { [Name in keyof Members]: ValueOf<Members[Name]> }

/** Answered with HTTP 400. */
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
export const members = form<Record<string, unknown>>('a record', isRecord)

export const oneOf = <const Value>(...values: Value[]) =>
  form<Value>(`one of ${JSON.stringify(values)}`, value => values.includes(value as Value))

export const listOf =
  <Item>(item: Form<Item>): Form<Item[]> =>
  (value, name) => {
    if (!Array.isArray(value)) throw new WrongForm(`${name} must be a list`)
    return value.map((entry, index) => item(entry, `${name}[${index}]`))
  }

/** A record whose member names are free. */
export const mapOf =
  <Value>(form: Form<Value>): Form<Record<string, Value>> =>
  (value, name) =>
    Object.fromEntries(Object.entries(members(value, name)).map(([member, inner]) => [member, form(inner, member)]))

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

/** A record with the needed members, perhaps with the optional ones, and without any other. */
export const record =
  <Needed extends Forms, Optional extends Forms = Record<never, never>>(
    needed: Needed,
    optional?: Optional,
  ): Form<Values<Needed> & Partial<Values<Optional>>> =>
  (value, name) => {
    const given = members(value, name)
    const forms: Forms = { ...needed, ...optional }
    const stranger = Object.keys(given).find(member => !Object.hasOwn(forms, member))
    if (stranger !== undefined) throw new WrongForm(`${name} has no member ${stranger}`)
    const read = Object.entries(forms)
      .filter(([member]) => member in given || member in needed)
      .map(([member, form]) => [member, form(given[member], member)])
    return Object.fromEntries(read) as Values<Needed> & Partial<Values<Optional>>
  }

/** The code of a stored record, read as the record itself. */
export const codeIn =
  <Item extends object>(collection: string): Form<Item> =>
  (code, name) => {
    const found = findRecord<Item>(collection, text(code, name))
    if (found) return found
    throw new WrongForm(`${name}: there is no ${String(code)} in ${collection}`)
  }
