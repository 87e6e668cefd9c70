import { useEffect } from 'react'

import { updateCodePushLabelVersion } from '@/core/state/actions'
import { useAppDispatch } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'
import { scriptUpdates } from '@/platform/scriptUpdates'

/** Adds the label of the running script update to analytics events and crash reports. */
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
