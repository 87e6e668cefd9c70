import environment from '../../environment.json'
import { clock, HOUR } from './clock'
import { environmentAt } from './environment'
import { changeSettings, resetSettings, weeklyDealsEnd } from './settings'

beforeEach(() => {
  clock.set(0, false)
  resetSettings()
})

test('Nested settings are merged, and a reset restores the defaults', () => {
  changeSettings({ minVersion: { ios: 2 }, remoteConfig: { showChatCS: false } })
  expect(changeSettings({ pendingReads: { dana: 5 } })).toMatchObject({
    minVersion: { android: '1.0.0', ios: 2 },
    remoteConfig: { showChatCS: false, app_version: true },
    pendingReads: { dana: 5, kredivo: 2 },
  })
  resetSettings()
  expect(changeSettings({})).toMatchObject({ minVersion: { ios: '1.0.0' }, remoteConfig: { showChatCS: true } })
})

test('The weekly deals end at the time that was set, and then every week', () => {
  clock.set(10 * HOUR)
  changeSettings({ weeklyDealsEnd: HOUR })
  expect(weeklyDealsEnd()).toBe(11 * HOUR)
  clock.set(12 * HOUR)
  expect(weeklyDealsEnd()).toBe((11 + 7 * 24) * HOUR)
})

test('The environment has the addresses of the server that the app came from', () => {
  changeSettings({ currEnv: 'PRODUCTION' })
  const script = environmentAt('http://127.0.0.1:41005')
  expect(JSON.parse(script.replace(/^.* = /, ''))).toEqual({
    ...(JSON.parse(JSON.stringify(environment).replaceAll('localhost:4100', '127.0.0.1:41005')) as object),
    CURR_ENV: 'PRODUCTION',
    CURR_ENV_ALIAS: 'A',
  })
})
