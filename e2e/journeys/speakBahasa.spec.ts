import { expect, type Page } from '@playwright/test'

import { expectAccessible } from '../accessibility'
import { GuestInfoPage } from '../pages/GuestInfoPage'
import { PaymentListPage } from '../pages/PaymentListPage'
import { screenUrls, checkoutSteps } from '../screenUrls'
import { signIn } from '../signIn'
import { test } from '../test'

test.describe.configure({ mode: 'parallel' })
test.use({ locale: 'id-ID', viewport: { width: 360, height: 640 } })

for (const [user, paths] of Object.entries(screenUrls)) {
  test(`screens of ${user} are readable and accessible on a small phone`, async ({ page }) => {
    test.setTimeout(240_000)
    await signIn(page, user)
    await lookAt(page, paths)
  })
}

test('the checkout is readable and accessible on a small phone', async ({ page }) => {
  test.setTimeout(120_000)
  await signIn(page, 'citra')
  await page.goto(checkoutSteps[0] ?? '')
  await new GuestInfoPage(page).accountName.fill('Citra Anggraini')
  const list = new PaymentListPage(page)
  await list.openFromGuestInfo()
  await expect(list.method('credit-card')).toBeVisible()
  for (const step of checkoutSteps) {
    await lookAt(page, [step])
    await expect(page).toHaveURL(step)
  }
})

/** Opens each URL, and checks that captions are complete and buttons are large enough. */
async function lookAt(page: Page, paths: string[]) {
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
    expect.soft(await page.evaluate(findSmallTargets), path).toEqual([])
  }
}

/** Finds controls whose caption is cut off, except for the placeholder of the search field. Runs in the browser. */
function findCutCaptions() {
  const words = document.querySelectorAll<HTMLElement>(
    ':is(button:not([data-testid^=destination-box]), [role=tab], [role=radio]) [dir]',
  )
  const isCut = (text: HTMLElement) =>
    text.checkVisibility() && (text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 2)
  return [...words].filter(isCut).map(text => text.innerText)
}

/** Finds controls that are less than 44 points high, except for links inside a text. Runs in the browser. */
function findSmallTargets() {
  const controls = document.querySelectorAll(
    'button, a[href], [role=button], [role=tab], [role=checkbox], [role=radio]',
  )
  const isSmall = (control: Element) => {
    const boxes = [control, ...control.children].map(part => part.getBoundingClientRect())
    const height = Math.max(...boxes.map(({ bottom }) => bottom)) - Math.min(...boxes.map(({ top }) => top))
    const isPressable = control.checkVisibility() && !control.closest('[inert], [aria-hidden=true], :disabled')
    return isPressable && height < 43.9 && !control.parentElement?.matches('[dir]')
  }
  return [...controls].filter(isSmall).map(control => control.outerHTML.slice(0, 300))
}
