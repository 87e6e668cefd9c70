import { useEffect, useEffectEvent } from 'react'

import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { Money } from '@/core/money'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import picture from '@/images/add-on/add-on-cleaning.svg'
import { askUser } from '@/platform/systemQuestion'

import { buyService, toPurchase } from './buyService'
import { PointsPage } from './PointsPage'
import { requestCleaningData } from './serviceActions'
import type { InStayService } from './types'
import { useServiceStay, type ServiceTabProps } from './useServiceStay'

/** The tab for having the home cleaned, at one point for each visit. */
export function AddOnCleaning(props: ServiceTabProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { rpmReservationId, blockWhile, warn, isLastDay, findVisitDays, findService, thankForRequest } =
    useServiceStay(props)
  const data = useAppSelector(state => state.bookingReducer.cleaningAddOnData)
  const isLoading = useAppSelector(state => state.bookingReducer.isRequestingCleaningCount)
  const error = useAppSelector(state => state.bookingReducer.cleaningAddOnError)

  const reload = () => void dispatch(requestCleaningData(rpmReservationId))
  const start = useEffectEvent(reload)
  useEffect(() => start(), [])

  function request() {
    const days = findVisitDays()
    if (!days) return
    RumoraSwipeModal.show({
      name: 'RequestCleaning',
      title: t('addOn.requestCleaning'),
      useNewCustomHeader: true,
      data: {
        rpmReservationId,
        ...days,
        hotelGenId: props.stay.hotel.genId ?? '',
        cleaningCountAvailable: data?.cleaningCount ?? 0,
      },
      style: { height: '70%' },
      onRequested: () => {
        thankForRequest()
        reload()
      },
    })
  }

  const buy = (service: InStayService) =>
    blockWhile(() =>
      dispatch(
        buyService({
          body: {
            totalQuantity: service.generalTaskCleaningQuantity,
            selectedAddOn: { ...toPurchase(service), generalTaskType: undefined },
            rpmReservationId,
          },
          title: t('addOn.purchaseCleaning'),
          thanks: [t('addOn.thankyou')],
          onClose: reload,
        }),
      ),
    )

  function purchase() {
    if (isLastDay()) return warn(t('addOn.alert.cantPurchaseOnCheckout'))
    if (!findVisitDays()) return undefined
    return blockWhile(async () => {
      const service = await findService('cleaning')
      if (!service) return
      const { generalTaskCleaningQuantity: count = 1, price } = service
      askUser({
        title: t('common.Purchase'),
        message: t('addOn.pointsFor', { count, price: Money.format(price) }),
        buttons: [{ text: t('common.Cancel') }, { text: t('common.Purchase'), onPress: () => buy(service) }],
      })
    })
  }

  return (
    <PointsPage
      picture={picture}
      title={t('addOn.cleaning.title')}
      subtitle={t('addOn.cleaning.subtitle')}
      isLoading={isLoading}
      error={error}
      onReload={reload}
      points={data?.cleaningCount}
      pointsLabel={t('addOn.cleaning.points')}
      onPurchase={purchase}
      onRequest={request}
      name={t('addOn.cleaning.name')}
      visits={data?.cleaningSchedule ?? []}
    />
  )
}
