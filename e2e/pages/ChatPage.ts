import { expect } from '@playwright/test'

import { AppPage } from './AppPage'

export class ChatPage extends AppPage {
  readonly input = this.control('message-input')
  readonly sendAgain = this.control('send-again-button')
  readonly picture = this.control('chat-image')
  /** Opens earlier chats from the Talk to Us tab. */
  readonly history = this.control('chat-history-button')
  /** Starts a chat about the question whose answer is shown. */
  readonly startButton = this.control('start-chat-button')
  readonly completed = this.control('completed-chat')

  async open() {
    await this.page.goto('/chat')
  }

  /** Reports an issue from the Talk to Us tab. */
  async reportIssue(name: string) {
    const issue = this.issue(name)
    await this.press(this.control('report-issue-button'), issue)
    await this.press(issue, this.input)
  }

  issue(name: string) {
    return this.page.getByRole('button', { name }).filter({ visible: true })
  }

  message(text: string) {
    return this.page.getByText(text, { exact: true }).filter({ visible: true })
  }

  /** A link whose URL ends with this path. */
  link(path: string) {
    return this.page.getByRole('link', { name: new RegExp(`${path}$`) }).filter({ visible: true })
  }

  async write(text: string) {
    await this.input.fill(text)
    await this.control('send-button').click()
  }

  async sendPhoto(file: { name: string; mimeType: string; buffer: Buffer }) {
    await this.control('photo-button').click()
    const choosing = this.page.waitForEvent('filechooser')
    await this.control('choose-photo-button').click()
    await (await choosing).setFiles(file)
  }

  /** Opens the picture in full screen, and closes it by swiping down. */
  async lookAtPicture() {
    const viewer = this.page.getByRole('dialog', { name: 'Chat Media' })
    await this.picture.click()
    await expect(viewer.getByRole('img', { name: 'Photo' })).toBeVisible()
    await this.moveFingers([400, 430, 470, 520].map(y => [{ x: 200, y }]))
    await expect(viewer).toBeHidden()
  }

  async scrollUpTo(text: string) {
    await this.scrollTo(this.message(text), -500)
  }

  async rate(stars: number) {
    await this.control('resolved-button').click()
    await this.control(`star-${stars}`).click()
    await this.control('submit-rating-button').click()
  }

  /** Starts a new chat about a topic after the last chat has ended. */
  async chooseTopic(name: string) {
    await this.completed.click()
    await this.control('choose-topic-button').click()
    await this.issue(name).click()
  }

  async close() {
    await this.control('close-button').click()
  }
}
