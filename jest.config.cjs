const base = {
  preset: 'jest-expo',
  setupFiles: ['<rootDir>/app/testing/setup.ts'],
  moduleNameMapper: { 'async-storage$': '@react-native-async-storage/async-storage/jest/async-storage-mock' },
  transformIgnorePatterns: [
    '/node_modules/(?!.*(expo|react|redux|immer|reselect|@noble|htmlparser2|entities|dom(-serializer|handler|utils|elementtype)))',
  ],
  testMatch: ['<rootDir>/(app|sandbox)/**/*.test.{ts,tsx}'],
}

/** `base` runs the tests with the app's code for iOS. `phones.test.tsx` also runs with the code for Android. */
const android = { ...base, preset: 'jest-expo/android', testMatch: ['<rootDir>/app/**/phones.test.tsx'] }

module.exports = { testTimeout: 60_000, projects: [base, android] }
