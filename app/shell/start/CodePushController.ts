import { useEffect } from 'react'

import { updateCodePushLabelVersion } from '@/core/state/actions'
import { useAppDispatch } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'
import { scriptUpdates } from '@/platform/scriptUpdates'

/** Says which scripts run, in the app's reports and after a crash. */
export function CodePushController() {
  const dispatch = useAppDispatch()

  useEffect(() => {
    scriptUpdates.getLabel().then(
      label => {
        if (!label) return
        dispatch(updateCodePushLabelVersion(label))
        firebase.crashlytics().setAttribute('cpVer', label)
      },
      () => undefined,
    )
  }, [dispatch])

  return null
}
