import { readdirSync } from 'node:fs'
import { join } from 'node:path'

const app = join(__dirname, '../..')

/** The exported text tables of one language, including the long documents. */
const tablesIn = (language: string) =>
  readdirSync(app, { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith(`.${language}.ts`))
    .flatMap(file => Object.values(jest.requireActual<Record<string, object>>(join(app, file))))

const entriesOf = (group: object, path = ''): [key: string, text: string | undefined][] =>
  Object.entries(group).flatMap(([name, member]: [string, object | string | undefined]) =>
    typeof member === 'object' ? entriesOf(member, `${path}${name}.`) : [[path + name, member]],
  )

const textsIn = (language: string) => Object.fromEntries(tablesIn(language).flatMap(table => entriesOf(table)))

const english = textsIn('en')
const indonesian = textsIn('id')
const keys = Object.keys(english)

test('no two tables contain a group of the same name', () => {
  const groups = tablesIn('en').flatMap(table => Object.keys(table))
  expect(groups.filter((group, index) => groups.indexOf(group) < index)).toEqual([])
})

test('every English text has a translation', () => {
  expect(keys.filter(key => indonesian[key] === undefined)).toEqual([])
})

test('both languages have the same placeholders in the same order', () => {
  const placeholders = (text = '') => text.match(/%\{.*?\}/g)?.join()
  expect(keys.filter(key => placeholders(english[key]) !== placeholders(indonesian[key]))).toEqual([])
})

test('a text with the form "one" or "zero" also has the form "other"', () => {
  const families = keys.filter(key => /[.](one|zero)$/.test(key)).map(key => key.replace(/\w+$/, 'other'))
  expect(families.filter(other => english[other] === undefined)).toEqual([])
})
