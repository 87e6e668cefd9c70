import { addDays, type Day } from '@/core/time/day'

import { findRecord } from './collection'

/**
 * Returns the value if it is valid, and throws an `InvalidValue` otherwise. The error message contains `name`, the name
 * of the field.
 */
export type Schema<Value> = (value: unknown, name: string) => Value

export type ValueOf<Some> = Some extends Schema<infer Value> ? Value : never

export type Schemas = Record<string, Schema<unknown>>

/** The type of a record whose fields have these schemas. */
export type Values<Fields> = {
  [Name in keyof Fields as Name extends `${string}?` | '...' ? never : Name]: ValueOf<Fields[Name]>
} & {
  [Name in keyof Fields as Name extends `${infer Bare}?` ? Bare : never]?: ValueOf<Fields[Name]>
} & ('...' extends keyof Fields ? Record<string, unknown> : unknown)

/** Thrown for an invalid value. The response is HTTP 400. */
export class InvalidValue extends Error {
  readonly statusCode = 400
}

const schema =
  <Value>(description: string, fits: (value: unknown) => boolean): Schema<Value> =>
  (value, name) => {
    if (fits(value)) return value as Value
    throw new InvalidValue(`${name} must be ${description}`)
  }

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value)

export const anything: Schema<unknown> = value => value
export const text = schema<string>('a text', value => typeof value === 'string')
export const flag = schema<boolean>('true or false', value => typeof value === 'boolean')
export const number = schema<number>('a number', Number.isFinite)
export const count = schema<number>('a whole number', value => Number.isInteger(value) && Number(value) >= 0)
export const fields = schema<Record<string, unknown>>('a record', isRecord)

export const date = schema<Day>(
  'a day such as 20270303',
  value => typeof value === 'string' && /^\d{8}$/.test(value) && addDays(value, 0) === value,
)

export const oneOf = <const Values extends unknown[]>(...values: Values) =>
  schema<Values[number]>(`one of ${JSON.stringify(values)}`, value => values.includes(value))

export const listOf =
  <Item>(item: Schema<Item>): Schema<Item[]> =>
  (value, name) => {
    if (!Array.isArray(value)) throw new InvalidValue(`${name} must be a list`)
    return value.map((entry, index) => item(entry, `${name}[${index}]`))
  }

/** Makes a schema accept values in strings, too, such as "2" or "true". Lists can contain such strings. */
export const inText =
  <Value>(schema: Schema<Value>): Schema<Value> =>
  (value, name) => {
    try {
      return schema(value, name)
    } catch {
      return schema(parseText(value), name)
    }
  }

function parseText(value: unknown): unknown {
  if (Array.isArray(value)) return (value as unknown[]).map(parseText)
  if (value === 'true' || value === 'false') return value === 'true'
  return typeof value === 'string' && value.trim() !== '' ? Number(value) : value
}

/** Accepts a record with any field names. All its values must fit the same schema. */
export const mapOf =
  <Value>(schema: Schema<Value>): Schema<Record<string, Value>> =>
  (value, name) =>
    Object.fromEntries(Object.entries(fields(value, name)).map(([field, inner]) => [field, schema(inner, field)]))

export const either =
  <One, Other>(one: Schema<One>, other: Schema<Other>): Schema<One | Other> =>
  (value, name) => {
    try {
      return one(value, name)
    } catch (first) {
      try {
        return other(value, name)
      } catch (second) {
        throw new InvalidValue(`${(first as Error).message}, or ${(second as Error).message}`)
      }
    }
  }

/**
 * Accepts a record with these fields and no others: `record({ order: text, 'book?': flag })`.
 * A field whose name ends in "?" is optional, and `'...': anything` allows any other field.
 */
export const record =
  <Fields extends Schemas>(schemas: Fields): Schema<Values<Fields>> =>
  (value, name) => {
    const { '...': others, ...named }: Schemas = schemas
    const given = fields(value, name)
    const isNamed = (field: string) => Object.hasOwn(named, field) || Object.hasOwn(named, `${field}?`)
    const unknownField = Object.keys(given).find(field => !isNamed(field))
    if (unknownField !== undefined && !others) throw new InvalidValue(`${name} has no field ${unknownField}`)
    const read = Object.entries(named)
      .map(([name, schema]) => ({ name, field: name.replace(/\?$/, ''), schema }))
      .filter(({ name, field }) => name === field || field in given)
      .map(({ field, schema }) => [field, schema(given[field], field)])
    return { ...(others && given), ...Object.fromEntries(read) } as Values<Fields>
  }

/** Accepts a record in which all of these fields are optional, and no others are allowed. */
export const someOf = <Fields extends Schemas>(schemas: Fields) =>
  record(Object.fromEntries(Object.entries(schemas).map(([field, schema]) => [`${field}?`, schema]))) as Schema<
    Partial<Values<Fields>>
  >

/** Accepts the code of a record in a collection, and returns that record. */
export const codeIn =
  <Item extends object>(collection: string): Schema<Item> =>
  (code, name) => {
    const found = findRecord<Item>(collection, text(code, name))
    if (found) return found
    throw new InvalidValue(`${name}: there is no ${String(code)} in ${collection}`)
  }
