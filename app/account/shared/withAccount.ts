import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'

/** Takes a step that only users can take. Guests sign in first, and it goes on by itself. */
export const withAccount =
  (step: () => void): AppThunk =>
  (_, getState) => {
    if (getState().userReducer.isLoggedIn) return step()
    NavigationService.navigate('login', { callback: step })
  }
