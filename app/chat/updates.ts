import { createAction } from '@reduxjs/toolkit'

import type { ChatMessage } from '@/platform/chat'

import { chatActionTypes } from './actionTypes'
import type { ChatEntry } from './shared/chatService'

export const chatLeft = createAction(chatActionTypes.INIT_CHAT_SCREEN)
export const memberCountChanged = createAction<{ memberCount: number }>(chatActionTypes.CHANNEL_TITLE_CHANGED)
/** A page of messages, newest first. */
export const messageListSuccess = createAction<{ list: ChatMessage[] }>(chatActionTypes.MESSAGE_LIST_SUCCESS)
/** No error means that there are no more messages to load. */
export const messageListFail = createAction<{ error?: string }>(chatActionTypes.MESSAGE_LIST_FAIL)
export const sendMessageTemporary = createAction<{ message: ChatEntry }>(chatActionTypes.SEND_MESSAGE_TEMPORARY)
export const sendMessageSuccess = createAction<{ message: ChatMessage }>(chatActionTypes.SEND_MESSAGE_SUCCESS)
export const sendMessageFail = createAction<{ reqId?: string }>(chatActionTypes.SEND_MESSAGE_FAIL)
export const messageReceived = createAction<ChatMessage>(chatActionTypes.MESSAGE_RECEIVED)
export const messageUpdated = createAction<ChatMessage>(chatActionTypes.MESSAGE_UPDATED)
export const messageDeleted = createAction<number>(chatActionTypes.MESSAGE_DELETED)
