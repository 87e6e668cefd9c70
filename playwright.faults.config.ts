import { defineConfig } from '@playwright/test'

import journeys from './playwright.config'

/** Settings for `npm run faults`. */
export default defineConfig(journeys, {
  fullyParallel: true,
  // A busy machine can make a journey fail, so a failure only counts if it happens twice.
  retries: 1,
  reporter: [['./e2e/FaultReporter.ts'], ['json', { outputFile: 'test-results/faults.json' }]],
  use: { trace: 'off' },
})
