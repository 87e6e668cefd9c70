import { useEffect, useEffectEvent, useState } from 'react'

import { STORAGE_KEY } from '@/core/constants'
import { useAppSelector } from '@/core/state/redux'
import { secureStorage } from '@/core/storage'

/** How long after the last change the draft is stored, in milliseconds. */
const STORE_AFTER = 500

/** The text that the user is writing. It is stored, so that it is still there after the chat or the app was closed. */
export function useDraft() {
  const userId = useAppSelector(state => state.userReducer.userData?._id)
  const [text, setText] = useState('')
  /** The stored draft; undefined until it has been read. */
  const [kept, setKept] = useState<string>()

  useEffect(() => {
    if (!userId) return
    const reading = secureStorage.getString(STORAGE_KEY.CHAT_DRAFT + userId).catch(() => null)
    void reading.then(draft => {
      setKept(draft ?? '')
      setText(typed => typed || (draft ?? ''))
    })
  }, [userId])

  const keep = useEffectEvent(() => {
    if (!userId || kept === undefined || text === kept) return
    setKept(text)
    const key = STORAGE_KEY.CHAT_DRAFT + userId
    const written = text ? secureStorage.setString(key, text) : secureStorage.removeItem(key)
    written.catch(() => undefined)
  })
  const isRead = kept !== undefined
  useEffect(() => {
    const timer = setTimeout(() => keep(), STORE_AFTER)
    return () => clearTimeout(timer)
  }, [text, isRead])
  useEffect(() => () => keep(), [])

  return [text, setText] as const
}
