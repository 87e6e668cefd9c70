import { lazyScreen } from '@/components/lazyScreen'
import { fromRight, type Screens } from '@/core/navigation'
import type { ChatMenu } from '@/core/types'

export type ChatRoutes = {
  /** `chatTemplateId` is the id of the question or issue that the chat is about. */
  chat: { chatTemplateId?: string; defaultTextMessage?: string } | undefined
  question: undefined
  detailQuestion: { title: string; data: ChatMenu['items'] }
  issue: { onPressIssue?: (topic: { chatTemplateId: string }) => void } | undefined
  dialer: { callId: string } | undefined
  incomingCall: undefined
}

export const chatRoutes: Screens<keyof ChatRoutes> = {
  chat: {
    screen: lazyScreen(() => import('./messages/ChatScreen')),
    initialParams: { defaultTextMessage: '' },
    urlParams: ['chatTemplateId', 'defaultTextMessage'],
  },
  question: { screen: lazyScreen(() => import('./topics/AskAQuestionScreen')), urlParams: [] },
  detailQuestion: { screen: lazyScreen(() => import('./topics/DetailQuestionScreen')), options: fromRight },
  issue: { screen: lazyScreen(() => import('./topics/ReportIssueScreen')), urlParams: [] },
  dialer: { screen: lazyScreen(() => import('./calls/DialerScreen')) },
  incomingCall: { screen: lazyScreen(() => import('./calls/IncomingCallScreen')), urlParams: undefined },
}

export const chatTab = {
  screen: lazyScreen(() => import('./topics/TalkToUsScreen')),
  label: 'tab.talkToUs',
  icon: 'chatbubble-ellipses',
  testLabel: 'talktous-tab',
  urlParams: ['tab'],
} as const

declare module '@/core/navigation' {
  interface AllRoutes extends ChatRoutes {}
}
