import { useEffect, useState, type ReactElement } from 'react'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { RumoraScreen } from '@/components/RumoraScreen'
import { APP_STATE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'

type SignInTab = 'Profile' | 'My Bookings'

interface LayoutProps {
  /** Set by the navigator. */
  route?: { key: string }
  children: ReactElement
}

/**
 * Creates the `layout` of screens with personal data. After a reload, such a screen waits until the session is
 * restored. It closes when the session ends. Guests see a tab that asks them to sign in.
 */
const createUserLayout =
  (tab: SignInTab) =>
  ({ route, children }: LayoutProps) => (
    <UserScreen routeKey={route?.key} tab={tab}>
      {children}
    </UserScreen>
  )

export const forUser = createUserLayout('Profile')
export const forBooker = createUserLayout('My Bookings')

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
    const close = () => NavigationService.close(routeKey)
    // Opens the tab through its parent route "app", because the tabs may not be rendered yet. The tab closes all screens
    // above it.
    const openTab = () => NavigationService.navigate('app', { screen: tab }) || close()
    if (isMissed) void NavigationService.waitFor('navigate').then(openTab)
    else close()
  }, [isOver, isWithoutUser, userId, routeKey, tab])

  if (userId && !isOver) return children
  return (
    <RumoraScreen>
      <CustomActivityIndicator />
    </RumoraScreen>
  )
}
