import environment from '../../environment.json'
import { settings } from './settings'

const supplied = new URL(environment.API_URL)
const addresses = new RegExp(`(${supplied.protocol}//)?${supplied.host}`, 'g')

const aliases = { PRODUCTION: 'A', STAGING: 'B', DEV: 'C' }

/** Returns the script that sets the app's environment. All backend addresses in it are at `origin`. */
export function environmentAt(origin: string) {
  const { currEnv } = settings
  const record = JSON.stringify({ ...environment, CURR_ENV: currEnv, CURR_ENV_ALIAS: aliases[currEnv] })
  const { host } = new URL(origin)
  return `globalThis.rumoraEnvironment = ${record.replace(addresses, (_, protocol) => (protocol ? origin : host))}`
}
