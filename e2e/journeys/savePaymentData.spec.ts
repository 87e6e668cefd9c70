import { expect } from '@playwright/test'

import { SavedPaymentPage } from '../pages/SavedPaymentPage'
import { signIn } from '../signIn'
import { test } from '../test'

test.beforeEach(({ page }) => signIn(page, 'ayu'))

test("a guest saves a bank account, with the owner's name from the bank, and removes it", async ({ page }) => {
  const saved = new SavedPaymentPage(page)
  await saved.open('myBankAccount')
  await saved.add()
  await saved.fillAccount('BCA', '1230004568')
  await saved.press(saved.submitAccount, saved.words('1230004568'))

  await saved.editAccount.click()
  await saved.accountNumber.fill('1230004569')
  await saved.submitAccount.click()
  await expect(saved.words('Account Name is required')).toBeVisible()
  await saved.backButton.click()
  await saved.remove(saved.removeAccount)
  await expect(saved.addButton).toBeVisible()
})

test('a guest saves a card, without its full number, and removes it', async ({ page, sandbox }) => {
  const saved = new SavedPaymentPage(page)
  await saved.open('myCard')
  await saved.add()
  await saved.fillCard('4000 0000 0000 0002')
  await saved.submitCard.click()
  await expect(saved.words('This card does not exist')).toBeVisible()
  await saved.answer('OK').click()
  await saved.fillCard()
  await saved.submitCard.click()
  await expect(saved.words('4811 11●● ●●●● 1114')).toBeVisible()
  const [update] = await sandbox.findCalls({ path: 'users/updateSavedPayment/*' })
  expect(JSON.stringify(update)).not.toContain('11111111')
  await saved.remove(saved.removeCard)
  await expect(saved.addButton).toBeVisible()
})
