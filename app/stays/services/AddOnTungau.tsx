/*
 * Shows the mite treatment offers of a stay and lets the guest buy one or request a visit for it.
 * Offers and scheduled visits come from the Redux store, which `requestTungauAddOnData` is
 * dispatched to fill on mount, when the purchase closes and after a visit is requested. Local
 * state holds just the picked room type, and the matching offer is looked up again on every
 * render. Buying goes through a confirmation and `buyService`, while requesting opens the
 * 'RequestTungau' sheet; both first ask `findVisitDays` whether there are days to visit.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Dropdown } from '@/components/fields/Dropdown'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { Money } from '@/core/money'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { formatDayDashed } from '@/core/time/day'
import picture from '@/images/add-on/add-on-tungau.svg'
import { askUser } from '@/platform/systemQuestion'

import { buyService, toPurchase } from './buyService'
import { NoVisits, visitCard } from './PointsPage'
import { requestTungauAddOnData } from './serviceActions'
import { ServiceFrame } from './ServiceFrame'
import type { MiteOffer, ServiceVisit } from './types'
import { useServiceStay, type ServiceTabProps } from './useServiceStay'
import { VisitPhotosButton } from './VisitPhotosButton'

/** The tab for mite treatments, whose price depends on the number of bedrooms. */
export function AddOnTungau(props: ServiceTabProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { rpmReservationId, blockWhile, warn, isLastDay, findVisitDays, thankForRequest } = useServiceStay(props)
  const { hotel, stayDurationType } = props.stay
  const { hotelId } = hotel
  const data = useAppSelector(state => state.bookingReducer.sedotTungauData)
  const isLoading = useAppSelector(state => state.bookingReducer.isLoadingSedotTungau)
  const error = useAppSelector(state => state.bookingReducer.sedotTungauError)
  // Keeps the room type instead of the offer object, so that after a reload the price and the
  // request count come from the newly loaded offer and not from an old copy.
  const [roomType, setRoomType] = useState<string>()
  const offers = data?.items ?? []
  // Falls back to the first offer while nothing is picked, and also when the picked room type is
  // missing from reloaded data. With no offers at all this is undefined, and the card is left out.
  const chosen = offers.find(offer => offer.roomType === roomType) ?? offers[0]

  const reload = () => void dispatch(requestTungauAddOnData({ rpmReservationId, hotelId }))
  // As an effect event, `start` can read the current `rpmReservationId` and `hotelId` without
  // being a dependency, so the effect below loads on mount and not again on every render.
  const start = useEffectEvent(reload)
  useEffect(() => start(), [])

  // Turns "2BR" into the translated bedroom text with a count of 2. For other types, such as
  // "Studio" or "4BR", the pattern finds no match, `Number(undefined)` gives NaN, and the raw type
  // is shown. The dropdown, the purchase question and the sheet title all use this, so they name a
  // room type the same way.
  const nameOf = (type: string) => {
    const count = Number(/^([123])BR$/.exec(type)?.[1])
    return count ? t('common.Bedrooms', { count }) : type
  }

  // Sends a purchase of exactly one treatment. `price` comes last in the object given to
  // `toPurchase`, so the total confirmed by the guest wins over a price inside the item. The
  // `reload` on closing fetches the offers again, because the purchase can change the number of
  // available requests.
  const buy = ({ item, roomType: type }: MiteOffer, totalPrice: number) =>
    blockWhile(() =>
      dispatch(
        buyService({
          body: {
            totalQuantity: 1,
            selectedAddOn: toPurchase({ ...item, item, price: totalPrice }, 1),
            roomType: type,
            rpmReservationId,
          },
          title: t('addOn.mites.purchase'),
          thanks: [t('addOn.thankyou')],
          onClose: reload,
        }),
      ),
    )

  // Checks the last day first, since that case has its own warning. `findVisitDays` serves here as
  // a mere test: its days are dropped, and a falsy result ends the purchase before the guest is
  // asked anything.
  function purchase(offer: MiteOffer) {
    if (isLastDay()) return warn(t('addOn.alert.cantPurchaseOnCheckout'))
    if (!findVisitDays()) return undefined
    // Any duration other than 'yearly' takes the monthly rate. The same number goes into the
    // question and into `buy`, so the guest confirms the amount that is sent.
    const rate = (stayDurationType === 'yearly' ? offer.yearlyRate : offer.monthlyRate) ?? 0
    return askUser({
      title: t('common.Purchase'),
      message: t('addOn.mites.price', { rooms: nameOf(offer.roomType), price: Money.format(rate) }),
      buttons: [{ text: t('common.Cancel') }, { text: t('common.Purchase'), onPress: () => buy(offer, rate) }],
    })
  }

  // Unlike `purchase`, this passes the found days on, spread into the sheet's data. The button
  // that calls it is disabled while the offer has fewer than 1 available request, so that count is
  // not tested again here.
  function request({ roomType: type }: MiteOffer) {
    const days = findVisitDays()
    if (!days) return
    RumoraSwipeModal.show({
      name: 'RequestTungau',
      title: t('addOn.mites.request', { rooms: nameOf(type) }),
      useNewCustomHeader: true,
      data: { rpmReservationId, ...days, hotelGenId: hotel.genId ?? '', hotelId, roomType: type },
      style: { height: '70%' },
      // The reload renews both the remaining count on the card and the schedule below it, since
      // both are read from the same store data.
      onRequested: () => {
        thankForRequest()
        reload()
      },
    })
  }

  return (
    <ServiceFrame
      picture={picture}
      pictureHeight={350}
      title={t('addOn.mites.title')}
      subtitle={t('addOn.mites.subtitle')}
      isLoading={isLoading}
      error={error}
      onReload={reload}
      card={
        chosen && (
          <View style={styles.card}>
            <RumoraText size={12}>{t('addOn.mites.type')}</RumoraText>
            <Dropdown
              title={t('addOn.mites.type')}
              value={nameOf(chosen.roomType)}
              options={offers.map(offer => nameOf(offer.roomType))}
              selectedIndex={offers.indexOf(chosen)}
              onSelect={index => setRoomType(offers[index]?.roomType)}
              accessibilityLabel="room-type-picker"
            />
            <RumoraText size={12}>{t('addOn.mites.available')}</RumoraText>
            <View style={styles.row}>
              <RumoraText size={12} style={styles.grow}>
                <RumoraText {...generateTestLabel('points')} size={28} bold>
                  {chosen.availableRequestCount ?? 0}
                </RumoraText>{' '}
                {t('addOn.points')}
              </RumoraText>
              <RumoraButton
                type="bordered"
                caption={t('common.Purchase')}
                noFormatting
                onPress={() => purchase(chosen)}
                accessibilityLabel="purchase-button"
              />
            </View>
            <RumoraButton
              caption={t('addOn.request')}
              noFormatting
              disabled={(chosen.availableRequestCount ?? 0) < 1}
              onPress={() => request(chosen)}
              accessibilityLabel="add-request-button"
            />
          </View>
        )
      }
    >
      <RumoraText role="heading" size={16} bold style={styles.heading}>
        {t('addOn.onSchedule')}
      </RumoraText>
      <TungauSchedule sedotTungauSchedule={data?.schedule ?? []} />
    </ServiceFrame>
  )
}

/**
 * Lists the visits in the order given. A visit with the status 'Done' shows that word in place of
 * its time, and a photo button if it has photos. The wrapper around that button is rendered even
 * when empty, because its fixed width keeps the last column in place.
 */
function TungauSchedule({ sedotTungauSchedule: visits }: { sedotTungauSchedule: ServiceVisit[] }) {
  const t = useTexts()
  if (visits.length === 0) return <NoVisits text={t('addOn.notFound')} />
  return visits.map(({ roomType, scheduleDate, scheduleTime, status, photos = [] }, index) => (
    <View key={index} style={[visitCard, styles.visit]}>
      <RumoraText size={12} style={styles.name}>
        {t('addOn.mites.title')}
      </RumoraText>
      <RumoraText size={12}>{roomType}</RumoraText>
      <RumoraText size={12}>{formatDayDashed(scheduleDate)}</RumoraText>
      <View style={styles.photos}>
        {status === 'Done' && photos.length > 0 && <VisitPhotosButton photos={photos} />}
      </View>
      <RumoraText size={12} bold={status === 'Done'} style={[styles.state, status === 'Done' && styles.done]}>
        {status === 'Done' ? t('addOn.done') : scheduleTime}
      </RumoraText>
    </View>
  ))
}

/**
 * `name` starts from a basis of 80 and grows, so it takes the free space of its line and pushes
 * the other cells to the right.
 */
const styles = StyleSheet.create({
  card: { gap: Layout.smallMargin },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  grow: { flex: 1 },
  heading: { marginTop: Layout.mediumMargin, paddingHorizontal: Layout.baseMargin },
  // On a small phone a visit wraps to a second line.
  visit: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Layout.tinyMargin },
  name: { flexGrow: 1, flexBasis: 80 },
  photos: { width: 62 },
  state: { minWidth: 50, textAlign: 'right' },
  done: { color: textColors.green },
})
