import { expect } from '@playwright/test'

import { ExplorePage } from '../pages/ExplorePage'
import { test } from '../test'

test('unread chat messages are counted, also after a while in the background', async ({ page, sandbox }) => {
  const explore = new ExplorePage(page)
  await explore.open()
  await sandbox.expectCall({ service: 'live' })

  for (const count of [1, 2]) {
    const data = { sendbird: JSON.stringify({ unread_message_count: count }), message: `Halo ${count}` }
    await sandbox.run({ type: 'push', data })
  }
  await expect(explore.alert).toContainText('Halo 2')
  await expect(explore.chatTab).toContainText('2')

  await explore.leaveAndReturn()
  await sandbox.expectCall({ service: 'rtdb', path: 'config.json', count: 2 })
  await expect(explore.chatTab).toContainText('2')
})
