import assert from 'node:assert/strict'

import { startPhone, type Phone, type PhoneOptions } from './phone'
import { signedIn } from './rumora'

const unread = { unread_message_count: 3 }

/** A silent push message from the support chat, as each system passes it to the app. */
const chatMessage = {
  ios: { data: { sendbird: unread, message: 'halo' }, notification: null, aps: { 'content-available': 1 } },
  android: {
    data: { dataString: null, sendbird: JSON.stringify(unread), message: 'halo' },
    notification: null,
    messageId: '0:17',
  },
}

/** The dialogs that appear at the first start in Bahasa, in this order. */
const firstDialogs = {
  ios: ['camera', 'tracking', 'notifications'],
  android: ['camera', 'post notifications', 'Izinkan "Rumora" melacak aktivitas Anda di app?'],
}

const journeys: Record<string, (options: PhoneOptions) => Promise<Phone>> = {
  async 'from the first start to a home, an account and out of it again'(options) {
    const phone = await startPhone(options)
    const press = async (name: string) => {
      await phone.press(name)
      await phone.settle()
    }
    // The start screen is white at the top, and all others are red.
    await phone.sees('Rumora')
    assert.equal(phone.clockColour(), 'black')
    await phone.settle()
    assert.equal(phone.clockColour(), 'white')
    for (const name of ['skip-button', 'destination-box-daily', 'jakarta', 'submit-search-button']) await press(name)
    assert(phone.texts().some(text => text.includes('Kenanga 12A')))

    for (const name of ['back-button', 'account-tab', 'google-login-button']) await press(name)
    assert(phone.isThere('edit-profile-button'))
    for (const name of ['log-out-row', 'login-button']) await press(name)
    await phone.type('Email', 'citra@example.com')
    await phone.type('Password', 'rahasia123')
    for (const name of ['login-button', 'edit-profile-button']) await press(name)
    await phone.type('Address', 'Jl. Kemang Timur 24')
    await phone.press('save-button')
    await phone.sees('Your data has been saved')
    await phone.settle()
    for (const name of ['account-tab', 'log-out-row']) await press(name)
    assert(phone.isThere('google-login-button'))
    return phone
  },

  async 'the first start asks in the language of the phone'(options) {
    const phone = await startPhone({ ...options, language: 'id-ID' })
    await phone.settle()
    assert.deepEqual(phone.dialogs, firstDialogs[options.system])
    return phone
  },

  async 'a closed app shows a chat message in the language of its user, and does nothing else'(options) {
    const kept = await signedIn(options.sandbox, 'ayu')
    const state = { ...kept.state, '@KWE:DEFAULT_LANGUAGE': 'id' }
    const phone = await startPhone({ ...options, ...kept, state, isInFront: false })
    await phone.settle()
    assert.deepEqual(phone.calls, [])
    await phone.wakeUp(chatMessage[options.system])
    assert.deepEqual(
      phone.notifications.map(({ subtitle, body }) => [subtitle, body]),
      [
        ['Pesan belum dibaca: 3', 'halo'],
        ['Belum dibaca', 'halo'],
      ],
    )
    assert.deepEqual(phone.dialogs, [])
    return phone
  },
}

/** Runs all journeys and prints their problems. Returns true if there were none. */
export async function playJourneys(options: PhoneOptions) {
  let isFine = true
  for (const [name, play] of Object.entries(journeys)) {
    const problems = await play(options).then(
      phone => {
        phone.stop()
        return phone.takeProblems()
      },
      (error: Error) => [error.stack],
    )
    console.log([`${options.system}: ${name}: ${problems.length > 0 ? 'failed' : 'ok'}`, ...problems].join('\n  '))
    isFine &&= problems.length === 0
  }
  return isFine
}
