import { expect } from '@playwright/test'

import { ExplorePage } from '../pages/ExplorePage'
import { TabBar } from '../pages/TabBar'
import { signIn } from '../signIn'
import { test } from '../test'

test('the Talk to Us tab counts unread messages, also after a while in the background', async ({ page, sandbox }) => {
  await signIn(page, 'ayu')
  const tabBar = new TabBar(page)
  await new ExplorePage(page).open()
  await sandbox.expectCall({ service: 'live' })

  for (const count of [1, 2]) {
    const data = { sendbird: JSON.stringify({ unread_message_count: count }), message: `Halo ${count}` }
    await sandbox.run({ type: 'push', data })
  }
  await expect(tabBar.alert).toContainText('Halo 2')
  await expect(tabBar.tab('Talk to Us, 2')).toBeVisible()

  await tabBar.leaveAndReturn()
  await sandbox.expectCall({ service: 'rtdb', path: 'config.json', count: 2 })
  await expect(tabBar.tab('Talk to Us, 2')).toBeVisible()

  await sandbox.run({ type: 'push', data: { sendbird: '{}', message: 'Halo 3' } })
  await tabBar.alert.click()
  await expect(page).toHaveURL('/chat')
})
