import { expect } from '@playwright/test'

import { expectAccessible } from '../accessibility'
import { addresses } from '../addresses'
import { signIn } from '../signIn'
import { test } from '../test'

test.describe.configure({ mode: 'parallel' })
test.use({ locale: 'id-ID', viewport: { width: 320, height: 640 } })

for (const [user, paths] of Object.entries(addresses)) {
  test(`on a small phone ${user} reads every caption to its end, and hears it`, async ({ page }) => {
    test.setTimeout(240_000)
    await signIn(page, user)
    for (const path of paths) {
      await page.goto(path)
      await expect(
        page
          .getByTestId(/-screen$/)
          .filter({ visible: true })
          .last(),
      ).toBeVisible()
      await expect(page.getByRole('progressbar').filter({ visible: true }).first()).not.toBeInViewport()
      await expectAccessible(page)
      expect.soft(await page.evaluate(findCutCaptions), path).toEqual([])
    }
  })
}

/** Runs in the browser. Names of homes in a list may be cut, what a control or a heading says may not. */
function findCutCaptions() {
  const words = document.querySelectorAll<HTMLElement>(':is(button, [role=tab], [role=radio], [role=heading]) [dir]')
  const isCut = (text: HTMLElement) =>
    text.checkVisibility() && (text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 2)
  return [...words].filter(isCut).map(text => text.innerText)
}
