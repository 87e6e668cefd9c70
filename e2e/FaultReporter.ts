import type { FullConfig, Reporter, Suite, TestCase, TestResult } from '@playwright/test/reporter'

/** Prints a dot for each fault after which the guest can continue, and details for all others. */
export default class FaultReporter implements Reporter {
  private passed = 0
  private failed = 0

  onBegin(_: FullConfig, suite: Suite) {
    console.log(`\nPlaying ${suite.allTests().length} faults`)
  }

  onTestEnd({ title, retries }: TestCase, { status, retry, errors }: TestResult) {
    if (status === 'passed') {
      this.passed++
      process.stdout.write('.')
    } else if (status !== 'interrupted' && retry === retries) {
      this.failed++
      const reasons = errors.map(({ message }) => `\n  ${message?.split('\n')[0]}`)
      console.log(`\n${title}${reasons.join('')}`)
    }
  }

  onEnd() {
    console.log(`\n\n${this.passed} passed, ${this.failed} failed`)
  }
}
