import { clock, HOUR } from '../core/clock'
import { collection } from '../core/collection'
import type { BilingualText } from '../core/language'

interface Notice {
  campaignId: string
  title: BilingualText
  link?: string
  isClicked: boolean
  receivedTime: number
}

/** The latest notice comes first. */
export const notices = collection<Notice>(
  'inbox',
  () => [
    {
      campaignId: 'hemat-harian',
      title: { en: 'Save 10% on your next stay in Bali', id: 'Hemat 10% untuk liburan Anda berikutnya di Bali' },
      link: 'rumoraapp://special/hemat-harian',
      isClicked: false,
      receivedTime: clock.now() - 2 * HOUR,
    },
    {
      campaignId: 'new-homes',
      title: {
        en: 'New homes in Kuningan and Senopati are waiting for you',
        id: 'Hunian baru di Kuningan dan Senopati menanti Anda',
      },
      isClicked: false,
      receivedTime: clock.now() - 26 * HOUR,
    },
    {
      campaignId: 'welcome',
      title: { en: 'Welcome to Rumora', id: 'Selamat datang di Rumora' },
      isClicked: true,
      receivedTime: clock.now() - 200 * HOUR,
    },
  ],
  'campaignId',
)
