import { useEffect, useEffectEvent, useState } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { LatestRun } from '@/core/http/latestRun'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { setBookingDetail } from '../reducer'
import { requestOpsData } from '../staff/staffActions'
import type { CheckinDetail, OpsData } from '../types'
import { requestCheckIn, requestCheckinDetail, updateCheckinDetail } from './checkInActions'

type Change = Partial<Record<'rpmCheckinTime' | 'rpmCheckoutTime' | 'idPhoto', string>>

interface CheckInRecord {
  /** Undefined until the first response, and null if loading failed. */
  detail?: CheckinDetail | null
  /** The staff member who hands over the key. Missing if loading failed. */
  staff?: OpsData
}

/**
 * Loads the online check-in of a stay. The times and the photo are saved as soon as they are chosen. Messages are only
 * shown while `isInFront` returns true.
 */
export function useCheckIn(bookingGenId: string, isInFront: () => boolean) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const [runs] = useState(() => new LatestRun())
  const [{ detail, staff }, setRecord] = useState<CheckInRecord>({})
  const [isBusy, setIsBusy] = useState(true)

  const say = (type: 'success' | 'warn', message: string) => {
    if (isInFront()) DropdownHolder.alert(type, '', message)
  }

  /** Loads the check-in. Returns undefined when a newer request has started or the screen was closed. */
  async function read(): Promise<CheckInRecord | undefined> {
    const signal = runs.start()
    const result = await dispatch(requestCheckinDetail(bookingGenId))
    const staffResult =
      result.status === 'success' && !signal.aborted ? await dispatch(requestOpsData(bookingGenId)) : undefined
    if (signal.aborted) return undefined
    return {
      detail: result.status === 'success' ? result.data : null,
      staff: staffResult?.status === 'success' ? staffResult.data : undefined,
    }
  }

  function show(record?: CheckInRecord) {
    if (!record) return
    setRecord(record)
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
    const previousPhoto = detail?.guest?.image?.c_largeUrl
    const result = await dispatch(updateCheckinDetail({ bookingGenId, ...change }, previousPhoto))
    if (result.status === 'failed') {
      setIsBusy(false)
      return say('warn', t('notif.errorTryAgain'))
    }
    await load()
    say('success', t('myBookings.checkInForm.notif.successUpdate'))
  }

  async function checkIn() {
    begin()
    const result = await dispatch(requestCheckIn(bookingGenId))
    if (result.status === 'failed') {
      setIsBusy(false)
      return say('warn', result.reason === DEFAULT_ERROR_MESSAGE ? t('notif.errorTryAgain') : result.reason)
    }
    await load()
    say('success', t('myBookings.checkInForm.notif.successCheckIn'))
  }

  return { detail, staff, isBusy, load, save, checkIn }
}
