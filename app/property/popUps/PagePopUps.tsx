import { getUserData } from '@/account/selectors'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { PROPERTY_MANAGEMENT_TYPE } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { dateOf, monthName, yearOf } from '@/core/time/day'
import { DAY } from '@/core/time/durations'

import { getAreRoomsAsked } from '../page/pageSelectors'
import { showUnitList } from '../page/showUnitList'
import { getAccommodationData, getCheckinRange } from '../selectors'
import { InfoPopUpModal, type InfoPopUpContent } from './InfoPopUpModal'
import { RequestShowingPopUp } from './RequestShowingPopUp'
import type { usePopUps } from './usePopUps'

interface PagePopUpsProps {
  popUps: ReturnType<typeof usePopUps>
  info: PageInfo | undefined
  handleRequestViewing: () => void
}

/** The pop-ups that open by themselves over the page of a home. */
export function PagePopUps({ popUps, info, handleRequestViewing }: PagePopUpsProps) {
  const t = useTexts()
  const locale = useLocale()
  const { data } = useAppSelector(getAccommodationData)
  const end = data?.formattedContractEndDate && String(data.formattedContractEndDate)
  const date = end && `${String(dateOf(end)).padStart(2, '0')} ${monthName(end, locale)} ${yearOf(end)}`
  return (
    <>
      {info && (
        <InfoPopUpModal
          {...popUps.info}
          {...info}
          CTAButton={info.action && <ActionButton {...info.action} onPress={popUps.info.handleClose} />}
        />
      )}
      {date && (
        <InfoPopUpModal
          {...popUps.endOfContract}
          popUpInfo={t('propPage.passEndContract', { date })}
          CTAButton={
            <RumoraButton
              caption={t('common.OK')}
              onPress={popUps.endOfContract.handleClose}
              accessibilityLabel="close-end-contract-info-button"
            />
          }
        />
      )}
      <RequestShowingPopUp {...popUps.banner} handleSubmit={handleRequestViewing} />
    </>
  )
}

interface Action {
  caption: string
  label: string
  /** Called when the button is pressed. The pop-up closes at the same time. */
  go: () => void
}

type PageInfo = Omit<InfoPopUpContent, 'CTAButton'> & { action?: Action }

const ActionButton = ({ caption, label, go, onPress }: Action & { onPress: () => void }) => (
  <RumoraButton
    caption={caption}
    accessibilityLabel={label}
    onPress={() => {
      onPress()
      go()
    }}
  />
)

/** How long a user without a booking counts as new after signing up, in milliseconds. */
const NEW_USER_TIME = 6 * DAY

/**
 * Returns the content of the info pop-up for the current user and home, or undefined if there is none or while data is
 * loading.
 */
export function useInfoPopUp(): PageInfo | undefined {
  const t = useTexts()
  const locale = useLocale()
  const dispatch = useAppDispatch()
  const isReady = useAppSelector(getAreRoomsAsked)
  const { data } = useAppSelector(getAccommodationData)
  const stay = useAppSelector(state => state.searchReducer.search.stayDurationType)
  const checkinRange = useAppSelector(getCheckinRange)
  const user = useAppSelector(getUserData)
  if (!isReady || !data) return undefined

  if (!user.isLoggedIn) {
    const go = () => NavigationService.navigate('register')
    const action = { caption: t('propPage.registerNow'), label: 'register-now-popup-info-button', go }
    return { popUpInfo: t('propPage.oneMoreStep'), action }
  }
  const { haveBooked, dateCreated } = user
  if (!haveBooked && dateCreated && clock.now() - dateCreated < NEW_USER_TIME) {
    const go = () => dispatch(showUnitList())
    const action = { caption: t('propPage.bookNow'), label: 'book-now-popup-info-button', go }
    return { popUpInfo: t('propPage.discountWaiting'), action }
  }
  if (data.propertyManagementType === PROPERTY_MANAGEMENT_TYPE.REALTY)
    return { popUpInfo: `${t('requestViewing.realty.info1')}<br /><br />${t('requestViewing.realty.info2')}` }

  const { name, popUpInfo, popUpInfoEn, notAvailableForCheckInDay: closed = [] } = data.building ?? {}
  const notice = backendText({ en: popUpInfoEn, id: popUpInfo }, locale)
  const hasHours = checkinRange?.buildingCheckinStartTime && checkinRange.buildingCheckinEndTime
  if (stay === 'yearly' || !(hasHours || notice || closed.length > 0)) return undefined
  return {
    checkinRange,
    buildingName: name ?? data.name,
    popUpInfo: notice,
    notAvailableForCheckInDay: closed.length > 0 ? closed : undefined,
  }
}
