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
  /** Null when it could not be loaded. */
  detail?: CheckinDetail | null
  /** The staff member with the key. Missing when that could not be loaded. */
  staff?: OpsData
}

/**
 * The online check-in of a stay. Each time and the photo are saved as soon as they are chosen, and then loaded again.
 * `isInFront` tells whether the check-in is still on the screen, because only then messages are shown.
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

  /** Returns nothing when a newer request has started. */
  async function read(): Promise<CheckInRecord | undefined> {
    const signal = runs.start()
    const result = await dispatch(requestCheckinDetail(bookingGenId))
    const answer =
      result.status === 'success' && !signal.aborted ? await dispatch(requestOpsData(bookingGenId)) : undefined
    if (signal.aborted) return undefined
    return {
      detail: result.status === 'success' ? result.data : null,
      staff: answer?.status === 'success' ? answer.data : undefined,
    }
  }

  function show(record?: CheckInRecord) {
    if (!record) return
    setRecord(record)
    setIsBusy(false)
  }

  /** Removes the stored booking, so that its page below this screen loads it again when the guest comes back. */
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
    const shownPhoto = detail?.guest?.image?.c_largeUrl
    const result = await dispatch(updateCheckinDetail({ bookingGenId, ...change }, shownPhoto))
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
