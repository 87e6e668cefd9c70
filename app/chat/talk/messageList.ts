import { weakMapMemoize } from '@reduxjs/toolkit'

import { clock } from '@/core/time/clock'

import type { ChatEntry } from '../shared/chatService'
import { secure } from './messageText'

/** A message as its row shows it. */
export interface ShownMessage extends ChatEntry {
  time: string
  /** Whether the user has written the message. */
  isUser: boolean
  /** Whether it is the first of several messages by the same sender. */
  isShow: boolean
}

export interface ChatImage {
  /** The id of its message. */
  id: string
  uri: string
}

/** The key of a message, which stays the same when the service confirms it. */
export const messageIdOf = ({ reqId, messageId }: ChatEntry) => reqId ?? String(messageId)

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** The time of a message: "09:05" today, and "3/7 09:05" on other days. */
export function sbUnixTimestampToDate(time: number, now = clock.now()): string {
  const date = new Date(time)
  const clockTime = `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`
  const isToday = date.toDateString() === new Date(now).toDateString()
  return isToday ? clockTime : `${date.getMonth() + 1}/${date.getDate()} ${clockTime}`
}

export const sbIsImageMessage = ({ type = '' }: Pick<ChatEntry, 'type'>) => /^image\/./.test(type)

/** Returns the same object until the message changes, so that its row is not drawn again. */
const show = weakMapMemoize((message: ChatEntry, isUser: boolean, isShow: boolean, time: string): ShownMessage => ({
  ...message,
  isUser,
  isShow,
  time,
}))

/** The messages, the newest first, as they are shown, and the pictures among them, the oldest first. */
export function sbAdjustMessageList(list: ChatEntry[], userId: string | undefined) {
  const messages = list.map((message, index) => {
    const sender = message.sender?.userId
    const isUser = sender !== undefined && sender === userId
    return show(message, isUser, sender !== list[index + 1]?.sender?.userId, sbUnixTimestampToDate(message.createdAt))
  })
  const images = list
    .flatMap((message): ChatImage[] =>
      message.url && sbIsImageMessage(message) ? [{ id: messageIdOf(message), uri: secure(message.url) }] : [],
    )
    .reverse()
  return { messages, images }
}
