/*
 * Lets the guest pick a day and one of its free times, then sends the request for a visit.
 * `VisitForm` owns the day and the sending state, while `useTimes` loads the times whenever the
 * day changes and preselects the first. The caller supplies both requests as thunks, so the form
 * itself knows no particular service. On success the sheet closes and `onRequested` runs; on
 * failure the sheet stays open with the guest's choices.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { SingleDatepicker } from '@/components/calendar/SingleDatepicker'
import { FailureView } from '@/components/FailureView'
import { RumoraFakeTextbox } from '@/components/fields/RumoraFakeTextbox'
import { ListRow } from '@/components/lists/ListRow'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { Sheet } from '@/components/overlays/Sheet'
import { RumoraText } from '@/components/RumoraText'
import type { Result } from '@/core/http/result'
import { useAppDispatch, type AppThunk } from '@/core/state/redux'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay, type Day } from '@/core/time/day'

import { showServiceError } from './buyService'

interface VisitSheetProps {
  /** The first day that can be chosen. `maxDate` is the last one. */
  minDate: Day
  maxDate: Day
  hotelGenId: string
  /** Called when the visit is booked, even if the sheet was closed meanwhile. */
  onRequested: () => void
  closeModal: () => void
}

interface VisitFormProps extends VisitSheetProps {
  /** Loads the free times of a day. */
  findTimes: (day: Day, hotelGenId: string) => AppThunk<Promise<Result<string[]>>>
  /**
   * The result has to report failure through its `status`; `send` does not catch a rejected
   * promise.
   */
  request: (visit: { day: Day; time: string }) => AppThunk<Promise<Result<unknown>>>
  /** Whether a required field in `children` is still empty. */
  isIncomplete?: boolean
  /** The number of remaining points. */
  points?: number
  /** More fields, shown below the day and the time. */
  children?: ReactNode
}

/** A form for requesting a visit on a day, at one of its free times. */
export function VisitForm({ findTimes, request, isIncomplete, points, children, ...sheet }: VisitFormProps) {
  const t = useTexts()
  const locale = useLocale()
  const dispatch = useAppDispatch()
  const { minDate, maxDate, hotelGenId, onRequested, closeModal } = sheet
  const [day, setDay] = useState(minDate)
  // Undefined means that neither picker is open. One state for both makes it impossible to have
  // them open together.
  const [isChoosing, setIsChoosing] = useState<'day' | 'time'>()
  const [isSending, setIsSending] = useState(false)
  // A ref and not state, because `send` must read the current value after its await, when the
  // values of its own render may be outdated.
  const isOpen = useRef(true)
  // Sets the ref to true again on each mount, since React's strict mode runs the cleanup once and
  // then the effect again in development. Without this line the ref would stay false there and the
  // sheet would not close after a request.
  useEffect(() => {
    isOpen.current = true
    return () => void (isOpen.current = false)
  }, [])

  const { times, time, setTime, reason, retry } = useTimes(day, () => findTimes(day, hotelGenId))

  // The sheet may be closed while the request runs, so the form's own state and `closeModal` are
  // touched only if it is still open. A failure is reported and `onRequested` is called in either
  // case, because the outcome matters to the guest and the page behind even without the sheet.
  async function send() {
    if (!time) return
    setIsSending(true)
    const result = await dispatch(request({ day, time }))
    if (isOpen.current) setIsSending(false)
    if (result.status === 'failed') return showServiceError()
    if (isOpen.current) closeModal()
    return onRequested()
  }

  // The date picker replaces the whole form instead of covering it. The day, the chosen time and
  // the loaded times survive because they live in this component, but state held inside `children`
  // is lost while they are unmounted.
  if (isChoosing === 'day') {
    return (
      <SingleDatepicker
        selectedDate={day}
        minDate={minDate}
        maxDate={maxDate}
        maxMonth={13}
        onSelect={setDay}
        onClose={() => setIsChoosing(undefined)}
      />
    )
  }
  // An empty list of times is truthy, so the time field still opens the sheet, which then says
  // that no time is available. During loading `times` is undefined and pressing does nothing.
  return (
    <>
      <ScrollView contentContainerStyle={styles.form}>
        <RumoraFakeTextbox
          icon="calendar"
          caption={t('common.dateLabel')}
          placeholder={t('common.selectDate')}
          value={formatDay(day, locale)}
          onPress={() => setIsChoosing('day')}
          accessibilityLabel="visit-day"
        />
        <RumoraFakeTextbox
          icon="clock-o"
          caption={t('common.timeLabel')}
          placeholder={t(times || reason ? 'common.selectTime' : 'common.pleaseWait')}
          value={times?.length === 0 ? t('addOn.scheduleNotAvailable') : time}
          // The list only opens once the times have loaded.
          onPress={() => times && setIsChoosing('time')}
          accessibilityLabel="visit-time"
        />
        {reason && <FailureView reason={reason} onRetry={retry} />}
        {children}
        <RumoraText size={12} style={styles.warning}>
          {t('addOn.scheduleWarning')}
        </RumoraText>
        {points !== undefined && <PointsLeft points={points} />}
      </ScrollView>
      <BottomBar>
        <RumoraButton
          caption={isSending ? t('common.pleaseWait') : t('addOn.request')}
          noFormatting
          disabled={isSending || !time || isIncomplete}
          onPress={send}
          accessibilityLabel="request-visit-button"
        />
      </BottomBar>
      <CleaningTimeModal
        isOpen={isChoosing === 'time'}
        availableTime={times ?? []}
        scheduleTime={time}
        handleOnSelectScheduleTime={setTime}
        onClose={() => setIsChoosing(undefined)}
      />
    </>
  )
}

/** Loads the free times of a day, and selects the first one until the guest chooses another. */
function useTimes(day: Day, find: () => AppThunk<Promise<Result<string[]>>>) {
  const dispatch = useAppDispatch()
  const [found, setFound] = useState<{ key: string; result: Result<string[]> }>()
  const [chosen, setChosen] = useState<{ key: string; time: string }>()
  const [tries, setTries] = useState(0)
  // Names one attempt to load one day. The count changes on a retry, so the key differs although
  // the day is the same, and the effect below runs again.
  const key = `${day} ${tries}`

  // `find` is a new function on every render. Calling it through an effect event keeps it out of
  // the dependencies, so loading starts on a new key and not on each render.
  const start = useEffectEvent(() => dispatch(find()))
  useEffect(() => {
    let isOver = false
    // Drops an answer that arrives after the key has changed or the form is gone, so a slow answer
    // for an earlier day cannot replace that of the current one.
    void start().then(result => !isOver && setFound({ key, result }))
    return () => {
      isOver = true
    }
  }, [key])

  // Results of another key count as not loaded. Right after a change of day, the old times thus
  // disappear at once, without a separate reset.
  const result = found?.key === key ? found.result : undefined
  const times = result?.status === 'success' ? result.data : undefined
  return {
    times,
    time: chosen?.key === key ? chosen.time : times?.[0],
    // Stores the time with its key. If the guest picks "10:00" and then changes the day, the keys
    // no longer match and the first free time of the new day is used.
    setTime: (time: string) => setChosen({ key, time }),
    reason: result?.status === 'failed' ? result.reason : undefined,
    retry: () => setTries(count => count + 1),
  }
}

function PointsLeft({ points }: { points: number }) {
  const t = useTexts()
  return (
    <View style={styles.points}>
      <RumoraText bold style={styles.grow}>
        {t('serviceAC.pointAvailable')}
      </RumoraText>
      <RumoraText size={28} bold>
        {points}
      </RumoraText>
      <RumoraText>{t('addOn.points')}</RumoraText>
    </View>
  )
}

interface CleaningTimeModalProps {
  isOpen: boolean
  /**
   * Each time is also the key of its row, so the list must not contain duplicates.
   */
  availableTime: string[]
  scheduleTime?: string
  handleOnSelectScheduleTime: (time: string) => void
  onClose: () => void
}

/** A sheet for choosing one of the free times. */
function CleaningTimeModal(props: CleaningTimeModalProps) {
  const t = useTexts()
  const { isOpen, availableTime, scheduleTime, handleOnSelectScheduleTime, onClose } = props
  return (
    <Sheet title={t('common.selectTime')} isOpen={isOpen} onClose={onClose}>
      {availableTime.length === 0 && <RumoraText style={styles.warning}>{t('common.noTimeAvail')}</RumoraText>}
      <ScrollView>
        {availableTime.map(time => (
          <ListRow
            key={time}
            text={time}
            isChosen={time === scheduleTime}
            onPress={() => {
              handleOnSelectScheduleTime(time)
              onClose()
            }}
            accessibilityLabel={`time-${time}`}
          />
        ))}
      </ScrollView>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  form: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  warning: { textAlign: 'center', color: Colors.dimgray },
  points: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    padding: Layout.baseMargin,
    borderRadius: 10,
    backgroundColor: Colors.lightergray,
  },
  grow: { flex: 1 },
})
