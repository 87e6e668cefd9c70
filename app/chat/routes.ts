import { lazyScreen } from '@/components/lazyScreen'
import { UnbuiltScreen } from '@/components/UnbuiltScreen'
import { fromRight, type Screens } from '@/core/navigation'
import type { ChatMenu } from '@/core/types'

export type ChatRoutes = {
  /** The template is the question or topic that the talk is about. */
  chat: { chatTemplateId?: string; defaultTextMessage?: string } | undefined
  question: undefined
  detailQuestion: { title: string; data: ChatMenu['items'] }
  issue: { onPressIssue?: (topic: { chatTemplateId: string }) => void } | undefined
  dialer: { callId: string } | undefined
  incomingCall: undefined
}

export const chatRoutes: Screens<keyof ChatRoutes> = {
  chat: {
    screen: lazyScreen(() => import('./screens/ChatScreen')),
    initialParams: { defaultTextMessage: '' },
    address: ['chatTemplateId', 'defaultTextMessage'],
  },
  question: { screen: UnbuiltScreen, address: [] },
  detailQuestion: { screen: UnbuiltScreen, options: fromRight },
  issue: { screen: UnbuiltScreen, address: [] },
  dialer: { screen: UnbuiltScreen },
  incomingCall: { screen: UnbuiltScreen },
}

export const chatTab = {
  screen: UnbuiltScreen,
  label: 'tab.talkToUs',
  icon: 'chatbubble-ellipses',
  testLabel: 'talktous-tab',
} as const
