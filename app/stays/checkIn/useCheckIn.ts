import { useEffect, useEffectEvent, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { LatestRun } from '@/core/http/latestRun'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'

import { setBookingDetail } from '../reducer'
import { requestOpsData } from '../staff/staffActions'
import type { CheckinDetail, OpsData } from '../types'
import { requestCheckIn, requestCheckinDetail, updateCheckinDetail } from './checkInActions'

type Change = Partial<Record<'rpmCheckinTime' | 'rpmCheckoutTime' | 'idPhoto', string>>

interface CheckInRecord {
  /** Undefined until it is loaded. After a failed reload, it may be outdated. */
  detail?: CheckinDetail
  /** Why the check-in could not be loaded. */
  failure?: string
  /** The staff member who hands over the key. */
  staff?: OpsData
  /** Why the staff member could not be loaded. */
  staffFailure?: string
}

/**
 * Loads the online check-in of a stay. The times and the photo are saved as soon as they are chosen. Messages are only
 * shown while `isInFront` returns true.
 */
export function useCheckIn(bookingGenId: string, isInFront: () => boolean) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const [runs] = useState(() => new LatestRun())
  const [record, setRecord] = useState<CheckInRecord>({})
  const [isBusy, setIsBusy] = useState(true)

  const say = (type: 'success' | 'warn', message: string) => {
    if (isInFront()) DropdownHolder.alert(type, '', message)
  }

  /** Loads the check-in. Returns undefined when a newer request has started or the screen was closed. */
  async function read(): Promise<CheckInRecord | undefined> {
    const signal = runs.start()
    const result = await dispatch(requestCheckinDetail(bookingGenId))
    if (signal.aborted) return undefined
    if (result.status === 'failed') return { failure: result.reason }
    const staffResult = await dispatch(requestOpsData(bookingGenId))
    if (signal.aborted) return undefined
    return staffResult.status === 'success'
      ? { detail: result.data, staff: staffResult.data }
      : { detail: result.data, staffFailure: staffResult.reason }
  }

  function show(next?: CheckInRecord) {
    if (!next) return
    setRecord(last => (next.detail ? next : { ...last, ...next }))
    setIsBusy(false)
  }

  /**
   * Shows the spinner. Removes the booking from the store, so that its page loads the booking again when the guest
   * returns.
   */
  function begin() {
    setIsBusy(true)
    dispatch(setBookingDetail({ bookingDetail: null }))
  }

  function load() {
    begin()
    return read().then(show)
  }

  const loadFirst = useEffectEvent(() => void read().then(show))
  useEffect(() => {
    loadFirst()
    return () => runs.cancel()
  }, [runs])

  async function save(change: Change) {
    begin()
    const previousPhoto = record.detail?.guest?.image?.c_largeUrl
    const result = await dispatch(updateCheckinDetail({ bookingGenId, ...change }, previousPhoto))
    if (result.status === 'failed') {
      setIsBusy(false)
      return say('warn', reasonText(result.reason, t, t('notif.errorTryAgain')))
    }
    await load()
    say('success', t('myBookings.checkInForm.notif.successUpdate'))
  }

  async function checkIn() {
    begin()
    const result = await dispatch(requestCheckIn(bookingGenId))
    if (result.status === 'failed') {
      setIsBusy(false)
      return say('warn', reasonText(result.reason, t, t('notif.errorTryAgain')))
    }
    await load()
    say('success', t('myBookings.checkInForm.notif.successCheckIn'))
  }

  return { ...record, isBusy, load, save, checkIn }
}
