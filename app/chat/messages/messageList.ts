import { weakMapMemoize } from '@reduxjs/toolkit'

import { clock } from '@/core/time/clock'

import type { ChatEntry } from '../shared/chatService'
import { secure } from './messageText'

/** A message with the additional data that its row shows. */
export interface ShownMessage extends ChatEntry {
  time: string
  /** Whether the user has written the message. */
  isUser: boolean
  /** Whether the sender is shown. Of several messages in a row by one sender, only the first shows the sender. */
  isShow: boolean
}

export interface ChatImage {
  /** The key of the message that contains the image. */
  id: string
  uri: string
}

/** Returns the key of a message. It stays the same when the service confirms the message. */
export const messageIdOf = ({ reqId, messageId }: ChatEntry) => reqId ?? String(messageId)

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Formats the time of a message: "09:05" today, and "3/7 09:05" (month and day) on other days. */
export function sbUnixTimestampToDate(time: number, now = clock.now()): string {
  const date = new Date(time)
  const clockTime = `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`
  const isToday = date.toDateString() === new Date(now).toDateString()
  return isToday ? clockTime : `${date.getMonth() + 1}/${date.getDate()} ${clockTime}`
}

export const sbIsImageMessage = ({ type = '' }: Pick<ChatEntry, 'type'>) => /^image\/./.test(type)

/** Memoized, so that the row of an unchanged message is not rendered again. */
const toShownMessage = weakMapMemoize(
  (message: ChatEntry, isUser: boolean, isShow: boolean, time: string): ShownMessage => ({
    ...message,
    isUser,
    isShow,
    time,
  }),
)

/** Prepares the messages for their rows, and collects the images among them, oldest first. */
export function sbAdjustMessageList(list: ChatEntry[], userId: string | undefined) {
  const messages = list.map((message, index) => {
    const sender = message.sender?.userId
    const isUser = sender !== undefined && sender === userId
    return toShownMessage(
      message,
      isUser,
      sender !== list[index + 1]?.sender?.userId,
      sbUnixTimestampToDate(message.createdAt),
    )
  })
  const images = list
    .flatMap((message): ChatImage[] =>
      message.url && sbIsImageMessage(message) ? [{ id: messageIdOf(message), uri: secure(message.url) }] : [],
    )
    .reverse()
  return { messages, images }
}
