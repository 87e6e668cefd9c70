const base = {
  preset: 'jest-expo',
  setupFiles: ['<rootDir>/app/testing/setup.ts'],
  moduleNameMapper: { 'async-storage$': '@react-native-async-storage/async-storage/jest/async-storage-mock' },
  transformIgnorePatterns: [
    '/node_modules/(?!.*(expo|react|redux|immer|reselect|@noble|htmlparser2|entities|dom(-serializer|handler|utils|elementtype)))',
  ],
  testMatch: ['<rootDir>/(app|sandbox)/**/*.test.{ts,tsx}'],
}

/** Runs `phones.test.tsx` with the app's code for Android as well. All tests run with the code for iOS. */
const android = { ...base, preset: 'jest-expo/android', testMatch: ['<rootDir>/app/**/phones.test.tsx'] }

module.exports = { testTimeout: 60_000, projects: [base, android] }
