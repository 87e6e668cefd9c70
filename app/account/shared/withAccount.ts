import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'

/** Runs a step that needs an account. Guests sign in first, and then the step runs automatically. */
export const withAccount =
  (step: () => void): AppThunk =>
  (_, getState) => {
    if (getState().userReducer.isLoggedIn) return step()
    NavigationService.navigate('login', { callback: step })
  }
