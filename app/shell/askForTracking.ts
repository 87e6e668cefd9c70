import { updateAppTrackingTransparancy } from '@/core/state/actions'
import type { AppThunk } from '@/core/state/redux'
import { engagement } from '@/platform/engagement'
import { askUser } from '@/platform/systemQuestion'
import { requestTracking } from '@/platform/tracking'

/** Until it is answered the question comes again at every start. */
export const askForTracking = (): AppThunk => (dispatch, getState) => {
  const setAppTracking = (allowed: boolean) => {
    dispatch(updateAppTrackingTransparancy(allowed))
    engagement.setAdvertisingId(allowed)
  }
  requestTracking(() => {
    if (getState().persistedReducer.appTrackingTransparancy !== null) return
    askUser({
      title: 'Izinkan "Rumora" melacak aktivitas Anda di app?',
      message:
        'Pelacakan aktivitas ini bertujuan agar Rumora dapat menyesuaikan konten yang relevan dengan preferensi Anda',
      buttons: [
        { text: 'Jangan lacak', onPress: () => setAppTracking(false) },
        { text: 'Izinkan', onPress: () => setAppTracking(true) },
      ],
    })
  })
}
