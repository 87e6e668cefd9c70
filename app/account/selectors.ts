import { weakMapMemoize } from '@reduxjs/toolkit'

import { envConfig } from '@/core/environment'
import { Money } from '@/core/money'
import { currentCurrency } from '@/core/state/currency'
import { createAppSelector } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { i18n } from '@/core/texts/i18n'
import { dayOf, formatDay, formatDayShort, type Day } from '@/core/time/day'
import { isHome, toHomeCard } from '@/homes/homeCard'
import type { PropertyRecord } from '@/homes/types'

import type { PointHistory, SessionUser, UserData } from './types'

/** Returns the number of points. The backend sends it as a number or as a list of earned points. */
const balanceOf = ({ point = 0 }: Partial<UserData>): number =>
  Array.isArray(point)
    ? point.reduce<number>((sum, entry) => sum + Number(typeof entry === 'object' ? entry.point : entry), 0)
    : point

export const getRumoraPoint = ({ userReducer }: RootState) => balanceOf(userReducer.userData ?? {})

/** Returns the signed-in user, or a guest. */
export const getUserData = createAppSelector(
  [
    ({ userReducer }) => userReducer.isLoggedIn && userReducer.userData,
    ({ userReducer }) => userReducer.sesId,
    getRumoraPoint,
  ],
  (userData, sesId, point): SessionUser =>
    userData ? { ...viewOf(userData), isLoggedIn: true, sesId, point } : { isLoggedIn: false, sesId },
)

function viewOf({ _id: id, country, city = {}, ccInfo, ...copied }: UserData) {
  return {
    ...copied,
    id,
    country: { id: country?._id ?? '', code: country?.code ?? '', name: country?.name ?? '' },
    city: Object.keys(city).length > 0 ? { id: city._id ?? '', name: city.name ?? '' } : null,
    isAgentPartner: Boolean(copied.agentCode),
    ...(ccInfo?.maskedCC ? { ccInfo } : {}),
  }
}

/** Returns a date such as "31/12/26", or "" for points that never expire. */
const pointsExpiryOf = ({ dateExpired }: PointHistory) =>
  dateExpired ? formatDayShort(dayOf(dateExpired)).replace(/\d\d(?=\d\d$)/, '') : ''

export const getRumoraPointHistory = createAppSelector([state => state.userReducer.rumoraPointHistory], history =>
  history
    .filter(({ point }) => point)
    .map(entry => ({ point: entry.point, type: entry.type?.toUpperCase() ?? '', expired: pointsExpiryOf(entry) })),
)

const idsOf = weakMapMemoize((wishlist: PropertyRecord[]) => wishlist.map(({ _id }) => _id))

/** Returns the ids of the homes in the wishlist. */
export const getWishlistById = ({ userReducer }: RootState) => idsOf(userReducer.wishlist)

/** Returns the number of guests, such as "2-4", or "" if it is unknown. */
function displayedCapacity({ displayCapacity = 0, displayMaxCapacity = displayCapacity }: PropertyRecord) {
  const isUnknown = [displayCapacity, displayMaxCapacity].every(capacity => capacity === 0 || capacity === 999)
  if (isUnknown) return ''
  return displayCapacity === displayMaxCapacity ? displayCapacity : `${displayCapacity}-${displayMaxCapacity}`
}

/** Returns the homes in the wishlist, with prices per night. */
export const getWishlist = createAppSelector(
  [state => state.userReducer.wishlist, currentCurrency],
  (wishlist, currency) =>
    wishlist.filter(isHome).map(record => ({
      ...toHomeCard(record, 'daily', currency, true),
      displayedCapacity: displayedCapacity(record),
    })),
)

/** Returns the user's commissions as an agent partner, with formatted amounts and dates. */
export const getAgentPartnerCommissions = createAppSelector(
  [state => state.userReducer.agentPartnerCommissions, i18n.currentLocale],
  (commissions, locale) => {
    const textOf = (day?: Day) => (day ? formatDay(day, locale) : '')
    return commissions.map(({ booking, ...commission }) => ({
      ...commission,
      formattedCommissionAmount: Money.format(commission.commissionAmount),
      booking: {
        formattedCheckin: textOf(booking?.formattedCheckinDate),
        formattedCheckout: textOf(booking?.formattedCheckoutDate),
      },
    }))
  },
)

/** Returns the key for requests that also work without an account. */
export const getCallerKey = ({ userReducer }: RootState) => userReducer.userData?.key ?? envConfig.API_KEY
