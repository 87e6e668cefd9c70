import { useEffect, useState, type ReactElement } from 'react'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { RumoraScreen } from '@/components/RumoraScreen'
import { APP_STATE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'

type SignInTab = 'Profile' | 'My Bookings'

interface LayoutProps {
  /** Given by the navigator. */
  route?: { key: string }
  children: ReactElement
}

/**
 * The `layout` of screens with the user's own data. They wait for the user who was signed in before a reload and close
 * when the session ends, so that nothing of one user stays for the next. Whoever looks at one then, or opens one
 * without a session, comes to a tab that asks them to sign in.
 */
const forUserOr =
  (tab: SignInTab) =>
  ({ route, children }: LayoutProps) => (
    <UserScreen routeKey={route?.key} tab={tab}>
      {children}
    </UserScreen>
  )

export const forUser = forUserOr('Profile')
export const forBooker = forUserOr('My Bookings')

function UserScreen({ routeKey = '', tab, children }: { routeKey?: string; tab: SignInTab; children: ReactElement }) {
  const userId = useAppSelector(({ userReducer }) => (userReducer.isLoggedIn ? userReducer.userData?._id : undefined))
  const isStarting = useAppSelector(({ appReducer }) => appReducer.appState === APP_STATE.STARTED)
  const [owner, setOwner] = useState(userId)
  if (userId && !owner) setOwner(userId)

  const isWithoutUser = !owner && !userId && !isStarting
  const isOver = isWithoutUser || (owner !== undefined && userId !== owner)
  useEffect(() => {
    if (!isOver) return
    const isMissed = !userId && (isWithoutUser || NavigationService.isInFront(routeKey))
    NavigationService.close(routeKey)
    // Opens the tab through "app", because the tabs may not be open yet.
    if (isMissed) {
      void NavigationService.waitFor('navigate').then(() => NavigationService.navigate('app', { screen: tab }))
    }
  }, [isOver, isWithoutUser, userId, routeKey, tab])

  if (userId && !isOver) return children
  return (
    <RumoraScreen>
      <CustomActivityIndicator />
    </RumoraScreen>
  )
}
