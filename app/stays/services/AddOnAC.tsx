import { useEffect, useEffectEvent } from 'react'

import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import picture from '@/images/add-on/add-on-ac.svg'

import { buyService, toPurchase } from './buyService'
import { PointsPage } from './PointsPage'
import { requestServiceACData } from './serviceActions'
import type { InStayService } from './types'
import { useServiceStay, type ServiceTabProps } from './useServiceStay'
import { acWindow } from './visitWindow'

/** The tab for having air conditioners cleaned, at one point for each air conditioner. */
export function AddOnAC(props: ServiceTabProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { rpmReservationId, blockWhile, warn, isLastDay, findVisitDays, findService } = useServiceStay(props)
  const { checkin, hotel } = props.stay
  const { genId: hotelGenId } = hotel
  const data = useAppSelector(state => state.bookingReducer.serviceACData)
  const isLoading = useAppSelector(state => state.bookingReducer.isLoadingServiceAC)
  const error = useAppSelector(state => state.bookingReducer.serviceACError)
  const points = data?.serviceACCount ?? 0

  const reload = () => void dispatch(requestServiceACData(rpmReservationId, hotelGenId))
  const start = useEffectEvent(reload)
  useEffect(() => start(), [])

  const buy = (service: InStayService, quantity: number) =>
    blockWhile(() =>
      dispatch(
        buyService({
          body: { totalQuantity: quantity, selectedAddOn: toPurchase(service, quantity), rpmReservationId },
          title: t('serviceAC.purchase.label'),
          thanks: [t('serviceAC.purchase.success1'), t('serviceAC.purchase.success2')],
          onClose: reload,
        }),
      ),
    )

  function purchase() {
    if (!data) return warn(t('serviceAC.alert.cantProcess'))
    if (isLastDay()) return warn(t('serviceAC.alert.purchaseAfterCheckout'))
    if (clock.today() < checkin) return warn(t('serviceAC.alert.purchaseAfterCheckin'))
    if (!findVisitDays(acWindow)) return undefined
    if (points >= data.totalAC) return warn(t('serviceAC.alert.usePointBeforeBuying'))
    return blockWhile(async () => {
      const service = await findService('ac')
      if (!service) return
      const totalAC = Math.max(1, service.totalAC ?? data.totalAC)
      if (totalAC - points < 1) {
        warn(t('serviceAC.alert.usePointBeforeBuying'))
        return
      }
      RumoraSwipeModal.show({
        name: 'PurchaseServiceAC',
        title: t('serviceAC.purchase.label'),
        useNewCustomHeader: true,
        data: { totalAC, serviceACCount: points, price: service.price ?? 0 },
        onPurchase: quantity => {
          RumoraSwipeModal.hide()
          void buy(service, quantity)
        },
      })
    })
  }

  function request() {
    if (clock.today() < checkin) return warn(t('serviceAC.alert.requestAfterCheckin'))
    const days = findVisitDays(acWindow)
    if (!days) return undefined
    return RumoraSwipeModal.show({
      name: 'RequestServiceAC',
      title: t('serviceAC.request.label'),
      useNewCustomHeader: true,
      data: {
        rpmReservationId,
        ...days,
        hotelGenId: hotelGenId ?? '',
        serviceACCount: points,
        serviceACRoomList: data?.serviceACRoomList,
      },
      style: { height: '90%', maxHeight: '90%' },
      onRequested: () => {
        DropdownHolder.alert('success', t('serviceAC.request.success1'), t('serviceAC.request.success2'))
        reload()
      },
      onPurchaseServiceACPoint: () => {
        RumoraSwipeModal.hide()
        void purchase()
      },
    })
  }

  return (
    <PointsPage
      picture={picture}
      title={t('serviceAC.title')}
      subtitle={t('serviceAC.purchasePoint')}
      isLoading={isLoading}
      error={error}
      onReload={reload}
      points={points}
      pointsLabel={t('serviceAC.points')}
      onPurchase={purchase}
      onRequest={request}
      name={t('serviceAC.name')}
      visits={data?.serviceACSchedule ?? []}
    />
  )
}
