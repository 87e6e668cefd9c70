import { useRoute } from '@react-navigation/native'
import { Fragment, useEffect, useRef, type ReactElement } from 'react'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { APP_STATE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'

/**
 * The screen is there as long as its user is signed in, and nothing of it is left for the next one. Opened by its address
 * it waits until the app knows who that is.
 */
function UserOnly({ children }: { children: ReactElement }) {
  const { key } = useRoute()
  const userId = useAppSelector(({ userReducer }) => userReducer.userData?._id)
  const isStarting = useAppSelector(({ appReducer }) => appReducer.appState === APP_STATE.STARTED)
  const hadUser = useRef(false)

  useEffect(() => {
    if (userId) hadUser.current = true
    else if (hadUser.current) NavigationService.close(key)
    else if (!isStarting) NavigationService.navigate('Profile')
  }, [userId, isStarting, key])

  return userId ? <Fragment key={userId}>{children}</Fragment> : <CustomActivityIndicator />
}

/** The `layout` of a screen about the user. */
export const forUser = ({ children }: { children: ReactElement }) => <UserOnly>{children}</UserOnly>
