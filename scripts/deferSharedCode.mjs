import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { runInNewContext } from 'node:vm'

const PAGE = 'dist/index.html'
const FOLDER = '/_expo/static/js/web/'

/** When the browser has time to fetch what was not needed yet, in milliseconds. */
const PREFETCH_AFTER = 5000

/**
 * Expo gathers what several screens share in one file and lets the page wait for it at the start, although only those
 * screens need it. Here it comes with the first of them.
 */
export function deferSharedCode() {
  const page = readFileSync(PAGE, 'utf8')
  const [tag, shared] = /<script src="([^"]+\/__common-[^"]+)" defer><\/script>/.exec(page) ?? []
  if (!shared) return

  const sharedModules = modulesIn(shared)
  const isAlone = address =>
    modulesIn(address).every(({ needs }) => !sharedModules.some(({ id }) => needs.includes(id)))
  const alone = readdirSync(`dist${FOLDER}`)
    .filter(name => name.endsWith('.js') && !/^(_|index-)/.test(name))
    .map(name => FOLDER + name)
    .filter(isAlone)

  const script = `<script>
      {
        const shared = ${JSON.stringify(shared)}
        const alone = ${JSON.stringify(alone)}
        let load
        Object.defineProperty(globalThis, '__loadBundleAsync', {
          set: loader => (load = loader),
          get: () => address => Promise.all([alone.includes(address) || load(shared), load(address)]),
        })
        const link = Object.assign(document.createElement('link'), { rel: 'prefetch', as: 'script', href: shared })
        setTimeout(() => document.head.append(link), ${PREFETCH_AFTER})
      }
    </script>`
  writeFileSync(
    PAGE,
    page.replace(tag, () => script),
  )
}

/** The modules that a file defines, with the ids of those that they import. */
function modulesIn(address) {
  const modules = []
  const define = (_, id, needs) => modules.push({ id, needs: Object.values(needs ?? {}) })
  runInNewContext(readFileSync(`dist${address}`, 'utf8'), { __d: define })
  return modules
}
