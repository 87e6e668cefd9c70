import type { envConfig } from './environment'

test('a record without a key, or without a whole group of them, still answers for each', () => {
  globalThis.rumoraEnvironment = { API_KEY: 'own', CONTACT: undefined }
  jest.isolateModules(() => {
    const environment = jest.requireActual<{ envConfig: typeof envConfig }>('./environment')
    expect(environment.envConfig).toMatchObject({ API_KEY: 'own', API_URL: '', CONTACT: { PHONE: '' } })
  })
  globalThis.rumoraEnvironment = undefined
})
