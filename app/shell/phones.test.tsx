import { phone, wakeUp } from '@/platform/phones'

import { act, configure, fireEvent, renderAsync, screen } from '@testing-library/react-native'
import { Suspense } from 'react'

import { requestLogout } from '@/account/actions'
import { STORAGE_KEY } from '@/core/constants'
import { kweApi } from '@/core/httpClient'
import { secureStorage, storage } from '@/core/storage'
import { ayu } from '@/testing'

import * as sandbox from '../../sandbox/core/testing'

import '../index'
import { HeadlessCheck } from './start/Bootstrap'
import { store } from './store/store'

// A busy machine takes its time.
configure({ asyncUtilTimeout: 15_000 })
sandbox.useSandbox()

/** The sandbox answers as in the browser, only without a network between. */
globalThis.fetch = async (input, { method = 'GET', body, headers } = {}) => {
  const { pathname, search } = new URL(input as string)
  const reply = await sandbox.ask(
    method,
    pathname.slice(1) + search,
    body ? (JSON.parse(body as string) as object) : undefined,
    headers as Record<string, string>,
  )
  return new Response(JSON.stringify(reply.body), { status: reply.status })
}

/** Only one screen opens in a second. */
const pause = () => act(() => new Promise(resolve => setTimeout(resolve, 1000)))

async function press(testID: string) {
  await screen.findAllByTestId(testID)
  await pause()
  // Earlier screens are still there, below.
  const place = screen.getAllByTestId(testID).length - 1
  await act(() => Promise.resolve(fireEvent.press(screen.getAllByTestId(testID)[place])))
}

const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text)

test('a closed app shows a chat message itself, in the language of its user', async () => {
  const { ExpoNotificationPresenter, ExpoNotificationScheduler } = phone.natives
  const own = { date: 0, request: { identifier: 'own', content: { title: 'sari' }, trigger: phone.chatPush } }
  ExpoNotificationPresenter.getPresentedNotificationsAsync.mockResolvedValueOnce([own])
  await storage.setString(STORAGE_KEY.DEFAULT_LANGUAGE, 'id')
  await secureStorage.setMap(STORAGE_KEY.USER_DATA, ayu)
  await wakeUp(phone.background.chatPush)
  await storage.removeItem(STORAGE_KEY.DEFAULT_LANGUAGE)

  const shown = ExpoNotificationScheduler.scheduleNotificationAsync.mock.calls
  expect(shown.map(([, { subtitle, body }]) => [subtitle, body])).toEqual([
    ['Pesan belum dibaca: 3', 'halo'],
    ['Belum dibaca', 'halo'],
  ])
  expect(ExpoNotificationPresenter.dismissNotificationAsync).toHaveBeenCalledWith('own')
  expect(await storage.getInt(STORAGE_KEY.CHAT_BADGE)).toBe(1)
  await store.dispatch(requestLogout())
})

test('a guest goes from the first start to a home, signs in, changes the profile and signs out', async () => {
  await renderAsync(
    <Suspense fallback={null}>
      <HeadlessCheck />
    </Suspense>,
  )
  await press('skip-button')
  await press('destination-box-daily')
  await press('jakarta')
  await press('submit-search-button')
  expect(await screen.findByTestId('property-listing-card-0')).toHaveTextContent(/Kenanga 12A/)

  expect(kweApi.headers).toMatchObject({ 'bundle-id': 'id.rumora.app', 'ip-address': '127.0.0.1' })

  await press('back-button')
  await press('account-tab')
  await press('login-button')
  await type('Email', 'citra@example.com')
  await type('Password', 'rahasia123')
  await press('login-button')
  await press('edit-profile-button')
  await type('Address', 'Jl. Kemang Timur 24')
  await press('save-button')
  await screen.findByText('Your data has been saved')

  await press('talktous-tab')
  await press('report-issue-button')
  expect(await screen.findByText('Broken item')).toBeOnTheScreen()
  await press('close-button')
  await press('account-tab')

  await press('log-out-row')
  expect(await screen.findByTestId('google-login-button')).toBeOnTheScreen()
})
