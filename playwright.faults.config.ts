import { defineConfig } from '@playwright/test'

import journeys from './playwright.config'

/** For `npm run faults`. */
export default defineConfig(journeys, {
  fullyParallel: true,
  // What is found on a busy machine has to show itself twice.
  retries: 1,
  reporter: [['./e2e/FaultReporter.ts'], ['json', { outputFile: 'test-results/faults.json' }]],
  use: { trace: 'off' },
})
