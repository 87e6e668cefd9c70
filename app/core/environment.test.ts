import type { envConfig } from './environment'

test('a missing setting is empty, also when its whole group is missing', () => {
  globalThis.rumoraEnvironment = { API_KEY: 'own', CONTACT: undefined }
  jest.isolateModules(() => {
    const environment = jest.requireActual<{ envConfig: typeof envConfig }>('./environment')
    expect(environment.envConfig).toMatchObject({ API_KEY: 'own', API_URL: '', CONTACT: { PHONE: '' } })
  })
  globalThis.rumoraEnvironment = undefined
})
