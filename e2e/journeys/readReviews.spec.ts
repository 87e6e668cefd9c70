import { expect } from '@playwright/test'

import { AccountPage } from '../pages/AccountPage'
import { PropertyPage } from '../pages/PropertyPage'
import { ReviewsPage } from '../pages/ReviewsPage'
import { test } from '../test'

test('a guest reads reviews, reports one, and asks a question', async ({ page, sandbox }) => {
  await sandbox.addFault({ path: 'qnasProperty', refuse: 'Too many guests today', times: 1 })
  await page.goto('/property/jakarta/kenanga-12a')
  await new PropertyPage(page).closeInfoButton.click()

  const reviews = new ReviewsPage(page)
  await reviews.reviewsButton.click()
  await expect(page.getByText('Reviews (6)')).toBeVisible()
  await reviews.menuOf('Sarah Lim').click()
  await reviews.reportButton.click()
  await new AccountPage(page).logIn('budi@example.com', 'rahasia123')
  await reviews.reason('This is spam').click()
  await sandbox.addFault({ service: 'chat', method: 'POST', path: 'channels/*/messages', status: 403, times: 1 })
  await reviews.submitReport.click()
  await expect(reviews.alert).toContainText('went wrong')
  await reviews.submitReport.click()
  await expect(reviews.alert).toContainText('We have received your report')
  const [report] = await sandbox.findCalls({ service: 'chat', path: 'channels/*/messages' })
  expect(report?.body.message).toMatch(/Kenanga 12A\nSarah Lim: Lovely flat.*\nThis is spam$/)
  await reviews.closeButton.click()

  await expect(reviews.questionsButton).toHaveText('Discussions')
  await reviews.questionsButton.click()
  await expect(page.getByText('Too many guests today')).toBeVisible()
  await reviews.tryAgainButton.click()
  await expect(page.getByText('Can I bring my cat?')).toBeVisible()
  await reviews.askButton.click()
  await reviews.question.fill('Is there a bath?')
  await sandbox.addFault({ method: 'POST', path: 'qnas', refuse: 'One question a minute', times: 1 })
  await reviews.submitQuestion.click()
  await expect(reviews.alert).toContainText('One question a minute')
  // The request fails, but the backend has saved the question.
  await sandbox.addFault({ method: 'POST', path: 'qnas', status: 500, apply: true, times: 1 })
  await reviews.submitQuestion.click()
  await expect(reviews.alert).toContainText('your question has been submitted')
  await expect(page.getByText('Is there a bath?')).toBeVisible()
  await reviews.closeButton.click()
  await expect(reviews.questionsButton).toHaveText('Discussions (3)')
})
