import { getUserData } from '@/account/selectors'
import { RumoraButton } from '@/components/RumoraButton'
import { clock } from '@/core/clock'
import { PROPERTY_MANAGEMENT_TYPE } from '@/core/constants'
import { dateOf, dayOf, daysBetween, monthName, yearOf } from '@/core/day'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'

import { showUnitList } from '../bookUnit'
import { getAreRoomsAsked } from '../pageSelectors'
import { getAccommodationData, getCheckinRange } from '../selectors'
import type { usePopUps } from '../usePopUps'
import { InfoPopUpModal, type InfoPopUpContent } from './InfoPopUpModal'
import { RequestShowingPopUp } from './RequestShowingPopUp'

interface PagePopUpsProps {
  popUps: ReturnType<typeof usePopUps>
  info: InfoPopUpContent | undefined
  handleRequestViewing: () => void
}

/** What comes over the page of a property by itself. */
export function PagePopUps({ popUps, info, handleRequestViewing }: PagePopUpsProps) {
  const t = useTexts()
  const locale = useLocale()
  const { data } = useAppSelector(getAccommodationData)
  const end = data?.formattedContractEndDate && String(data.formattedContractEndDate)
  const date = end && `${String(dateOf(end)).padStart(2, '0')} ${monthName(end, locale)} ${yearOf(end)}`
  return (
    <>
      {info && <InfoPopUpModal {...popUps.info} {...info} />}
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

/** In days; for so long a user who has not booked counts as new. */
const NEW_USER = 5

/** What the info pop-up has to tell this user about this property; nothing before all is asked for. */
export function useInfo(close: () => void): InfoPopUpContent | undefined {
  const t = useTexts()
  const locale = useLocale()
  const dispatch = useAppDispatch()
  const isReady = useAppSelector(getAreRoomsAsked)
  const { data } = useAppSelector(getAccommodationData)
  const stay = useAppSelector(state => state.searchReducer.search.stayDurationType)
  const checkinRange = useAppSelector(getCheckinRange)
  const user = useAppSelector(getUserData)
  if (!isReady || !data) return undefined

  const button = (caption: string, label: string, go: () => void) => (
    <RumoraButton
      caption={caption}
      accessibilityLabel={label}
      onPress={() => {
        close()
        go()
      }}
    />
  )

  if (!user.isLoggedIn) {
    const CTAButton = button(t('propPage.registerNow'), 'register-now-popup-info-button', () =>
      NavigationService.navigate('register'),
    )
    return { popUpInfo: t('propPage.oneMoreStep'), CTAButton }
  }
  const { haveBooked, dateCreated } = user
  if (!haveBooked && dateCreated && daysBetween(dayOf(dateCreated), clock.today()) <= NEW_USER) {
    const CTAButton = button(t('propPage.bookNow'), 'book-now-popup-info-button', () => dispatch(showUnitList()))
    return { popUpInfo: t('propPage.discountWaiting'), CTAButton }
  }
  if (data.propertyManagementType === PROPERTY_MANAGEMENT_TYPE.REALTY)
    return { popUpInfo: `${t('requestViewing.realty.info1')}<br /><br />${t('requestViewing.realty.info2')}` }

  const { name = data.name, popUpInfo, popUpInfoEn, notAvailableForCheckInDay: closed = [] } = data.building ?? {}
  const notice = backendText({ en: popUpInfoEn, id: popUpInfo }, locale)
  const hasHours = checkinRange?.buildingCheckinStartTime && checkinRange.buildingCheckinEndTime
  if (stay === 'yearly' || !(hasHours || notice || closed.length > 0)) return undefined
  return {
    checkinRange,
    buildingName: name,
    popUpInfo: notice,
    notAvailableForCheckInDay: closed.length > 0 ? closed : undefined,
  }
}
