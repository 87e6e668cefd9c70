import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const app = join(__dirname, '../..')
const files = readdirSync(app, { recursive: true, encoding: 'utf8' }).filter(file => /(?<![.]test)[.]tsx?$/.test(file))

const tablesOf = (file: string) => Object.values(jest.requireActual<Record<string, object>>(join(app, file)))

/** The exported text tables of one language, including the long documents. */
const tablesIn = (language: string) => files.filter(file => file.endsWith(`.${language}.ts`)).flatMap(tablesOf)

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

/**
 * Finds the files that can run before the first screen or sheet has loaded all texts, and returns the code of each. It
 * follows the imports from `file`, for phones and for browsers.
 */
function findEarlyCode(file = 'index.ts', found = new Map<string, string>()) {
  const code = readFileSync(join(app, file), 'utf8')
  found.set(file, code)
  const imports = [...code.matchAll(/^(?:import|export) (?!type )(?:[^']* from )?'([^']+)'/gm)]
  const waitsForTexts = /\b(lazyScreen|lazySheet|offerLaterTexts)\(/.test(code)
  if (!waitsForTexts) imports.push(...code.matchAll(/\bimport\('([^']+)'\)/g))
  const modules = imports.map(([, path = '']) => (path.startsWith('@/') ? path.slice(2) : join(file, '..', path)))
  for (const next of files)
    if (!found.has(next) && modules.includes(next.replace(/([/]index)?([.]web)?[.]tsx?$/, '')))
      findEarlyCode(next, found)
  return found
}

test('code that can run before all texts are loaded only uses the texts of the first script', () => {
  const earlyCode = findEarlyCode()
  expect([...earlyCode.keys()]).toContain('shell/links/linkHandlers.ts')
  const laterTables = files.filter(file => file.endsWith('.en.ts') && !earlyCode.has(file)).flatMap(tablesOf)
  const laterKey = new RegExp(`['"\`](${laterTables.flatMap(Object.keys).join('|')})[.][^'"\`]+`, 'g')
  const uses = [...earlyCode].flatMap(([file, code]) => (code.match(laterKey) ?? []).map(key => `${file}: ${key}`))
  expect(uses).toEqual([])
})
