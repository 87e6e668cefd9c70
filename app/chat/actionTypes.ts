/** The names are in lower case, so that they cannot clash with the actions of other features. */
export const chatActionTypes = {
  INIT_CHAT_SCREEN: 'init_chat_screen',
  CHANNEL_TITLE_CHANGED: 'channel_title_changed',
  MESSAGE_LIST_SUCCESS: 'message_list_success',
  MESSAGE_LIST_FAIL: 'message_list_fail',
  SEND_MESSAGE_TEMPORARY: 'send_message_temporary',
  SEND_MESSAGE_SUCCESS: 'send_message_success',
  SEND_MESSAGE_FAIL: 'send_message_fail',
  MESSAGE_RECEIVED: 'message_received',
  MESSAGE_UPDATED: 'message_updated',
  MESSAGE_DELETED: 'message_deleted',
} as const
