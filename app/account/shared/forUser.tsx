import { useEffect, useState, type ReactElement } from 'react'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { RumoraScreen } from '@/components/RumoraScreen'
import { APP_STATE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'

interface LayoutProps {
  /** Given by the navigator. */
  route?: { key: string }
  children: ReactElement
}

/**
 * The `layout` of screens with the user's own data. They wait for the user who was signed in before a reload, lead to the
 * Profile tab when there is none, and close when the session ends, so that nothing of one user stays for the next.
 */
export const forUser = ({ route, children }: LayoutProps) => <UserScreen routeKey={route?.key}>{children}</UserScreen>

function UserScreen({ routeKey = '', children }: { routeKey?: string; children: ReactElement }) {
  const userId = useAppSelector(({ userReducer }) => (userReducer.isLoggedIn ? userReducer.userData?._id : undefined))
  const isStarting = useAppSelector(({ appReducer }) => appReducer.appState === APP_STATE.STARTED)
  const [owner, setOwner] = useState(userId)
  if (userId && !owner) setOwner(userId)

  const isWithoutUser = !owner && !userId && !isStarting
  const isOver = isWithoutUser || (owner !== undefined && userId !== owner)
  useEffect(() => {
    if (isOver) NavigationService.close(routeKey)
    // By way of the tabs, which may not be there yet.
    if (isWithoutUser) {
      void NavigationService.waitFor('navigate').then(() => NavigationService.navigate('app', { screen: 'Profile' }))
    }
  }, [isOver, isWithoutUser, routeKey])

  if (userId && !isOver) return children
  return (
    <RumoraScreen>
      <CustomActivityIndicator />
    </RumoraScreen>
  )
}
