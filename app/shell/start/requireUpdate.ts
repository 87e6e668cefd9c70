import { APP_STATE } from '@/core/constants'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { openAppStore } from '@/platform/appStore'
import { askUser } from '@/platform/systemQuestion'

let isAsking = false

/** Blocks an outdated app with a dialog that appears again after each press of its button. */
export const requireUpdate = (): AppThunk => (dispatch, getState) => {
  if (isAsking || getState().appReducer.appState !== APP_STATE.NEED_UPDATE) return
  isAsking = true
  askUser({
    title: i18n.t('alert.updateReq'),
    message: i18n.t('alert.updateVer'),
    isDismissible: false,
    buttons: [
      {
        text: i18n.t('common.Update'),
        onPress: async () => {
          await openAppStore().catch(() => undefined)
          isAsking = false
          dispatch(requireUpdate())
        },
      },
    ],
  })
}
