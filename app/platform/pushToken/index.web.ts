import { getSessionId } from '@/core/sessionId'

import type { GetPushToken } from './types'

export const getPushToken: GetPushToken = async () => `sandbox-${await getSessionId()}`
