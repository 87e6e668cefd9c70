import { clock, HOUR } from '../core/clock'
import { collection } from '../core/collection'

interface Notice {
  campaignId: string
  title: string
  link?: string
  isClicked: boolean
  receivedTime: number
}

/** The latest comes first. */
export const notices = collection<Notice>(
  'inbox',
  () => [
    {
      campaignId: 'hemat-harian',
      title: 'Save 10% on your next stay in Bali',
      link: 'rumoraapp://special/hemat-harian',
      isClicked: false,
      receivedTime: clock.now() - 2 * HOUR,
    },
    {
      campaignId: 'new-homes',
      title: 'New homes in Kuningan and Senopati are waiting for you',
      isClicked: false,
      receivedTime: clock.now() - 26 * HOUR,
    },
    {
      campaignId: 'welcome',
      title: 'Welcome to Rumora',
      isClicked: true,
      receivedTime: clock.now() - 200 * HOUR,
    },
  ],
  'campaignId',
)
