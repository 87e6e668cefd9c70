import type { KnipConfig } from 'knip'

/** Finished components that no screen shows yet. */
const unusedComponents = [
  'app/chat/calls/AudioDeviceSelectModal.tsx',
  'app/stays/contract/Privy{Step,SignDialogModal}.tsx',
]

/** Helpers for tests, which only tests may use. */
const testHelpers = ['app/testing/**', 'app/platform/fakePhone.ts', 'sandbox/core/testing.ts']

/**
 * `knip` finds code that nothing uses. `knip --production` also finds code that only tests use: it ignores all tests,
 * and only reads the patterns that end with "!".
 */
const config: KnipConfig = ({ production }) => ({
  entry: [
    ...unusedComponents.map(path => `${path}!`),
    'app/platform/*/index{,.web}.{ts,tsx}!',
    'sandbox/start.ts!',
    'sandbox/**/routes.ts!',
    'sandbox/pictures/{sheet,app-pictures}.ts!',
    'scripts/checkPictures.ts',
  ],
  project: ['{app,sandbox}/**/*.{ts,tsx}!', ...testHelpers.map(path => `!${path}!`), '{phones,e2e,scripts}/**/*.ts'],
  playwright: { config: 'playwright*.config.ts' },
  // A function that its own file uses may be exported for tests only.
  ignoreExportsUsedInFile: production ? true : { type: true },
  ignoreDependencies: [
    '@fontsource/inter',
    '@fontsource/roboto',
    'babel-preset-expo',
    'dependency-cruiser',
    'expo-modules-core',
    'metro-minify-terser',
    'prettier',
  ],
})

export default config
