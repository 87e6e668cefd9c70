import { envConfig } from '@/core/environment'

export const CHAT = {
  SHOW_NICKNAME: false,
  DEFAULT_NICKNAME: 'Rumora',
  SHOW_PROFILE_IMAGE: false,
  DEFAULT_PROFILE_URL: envConfig.CHAT_AVATAR_URL,
  SHOW_ADMIN_MESSAGE: true,
  SHOW_READ_COUNT: true,
}
