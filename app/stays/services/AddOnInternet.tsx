import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { MessageView } from '@/components/MessageView'
import { RumoraText } from '@/components/RumoraText'
import { withData, type Result } from '@/core/http/result'
import { Money } from '@/core/money'
import { useAppDispatch, type AppThunk } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import picture from '@/images/add-on/add-on-internet.svg'

import type { BookingView } from '../bookingView'
import { useRequest } from '../useRequest'
import { buyService, toPurchase } from './buyService'
import { inStayServices } from './inStayServices'
import { requestAdditionalServices } from './serviceActions'
import { ServiceFrame } from './ServiceFrame'
import type { InternetPackage } from './types'
import { useServiceStay, type ServiceTabProps } from './useServiceStay'

/** The tab for ordering an internet package with a modem. */
export function AddOnInternet(props: ServiceTabProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { rpmReservationId, blockWhile } = useServiceStay(props)
  const { result, reload } = useRequest(() => dispatch(findPackages(props.stay)))
  const packages = result?.status === 'success' ? result.data : []
  const [name, setName] = useState<string>()
  const chosen = packages.find(entry => entry.item?.name === name)

  const buy = (entry: InternetPackage) =>
    blockWhile(() =>
      dispatch(
        buyService({
          body: {
            totalQuantity: entry.generalTaskCleaningQuantity,
            selectedAddOn: toPurchase(entry),
            rpmReservationId,
          },
          title: t('addOn.internet.purchase'),
          thanks: [t('addOn.success'), t('addOn.modemDelivery')],
          onClose: reload,
          onPaid: () => setName(undefined),
        }),
      ),
    )

  if (result?.status === 'success' && packages.length === 0) {
    return <MessageView icon="wifi-outline" message={t('addOn.notAvailable')} />
  }
  if (packages.length === 1 && packages[0]?.is_rent_modem === 1) {
    return <MessageView icon="wifi-outline" message={t('addOn.haveSubscribeInternet')} />
  }
  return (
    <ServiceFrame
      picture={picture}
      pictureHeight={100}
      title={t('addOn.internet.title')}
      subtitle={t('addOn.internet.subtitle')}
      isLoading={!result}
      error={result?.status === 'failed' ? result.reason : undefined}
      onReload={reload}
    >
      <View style={styles.content}>
        <RumoraText>{t('addOn.chooseInternet')}</RumoraText>
        <View style={styles.packages}>
          {packages.map(({ item: { name: label = '' } = {} }) => {
            const isChosen = label === name
            return (
              <RumoraPressable
                key={label}
                {...generateTestLabel(label)}
                role="radio"
                aria-checked={isChosen}
                onPress={() => setName(isChosen ? undefined : label)}
                style={[styles.package, isChosen && styles.chosen]}
              >
                <RumoraText size={16} bold style={[styles.label, isChosen && styles.chosenLabel]}>
                  {label}
                </RumoraText>
              </RumoraPressable>
            )
          })}
        </View>
        {chosen && <PackagePrice entry={chosen} onBuy={() => buy(chosen)} />}
      </View>
    </ServiceFrame>
  )
}

/** Loads the packages that are offered for the rest of the stay. */
const findPackages =
  ({
    hotel,
    booking,
    bookingGenId: genId,
    stayDurationType,
  }: BookingView): AppThunk<Promise<Result<InternetPackage[]>>> =>
  async dispatch => {
    const { genId: hotelGenId, hotelId } = hotel
    const { rpmReservationId } = booking ?? {}
    const services = await dispatch(
      requestAdditionalServices({ rpmReservationId, hotelGenId, hotelId, genId, stayDurationType }),
    )
    return withData(
      services,
      list => list.find(({ item }) => item?.generalTaskType === inStayServices.internet.taskType)?.subItem ?? [],
    )
  }

function PackagePrice({ entry, onBuy }: { entry: InternetPackage; onBuy: () => unknown }) {
  const t = useTexts()
  const { price = 0, monthlyDetail, dailyDetail } = entry
  const parts = [
    { ...monthlyDetail, length: t('common.months', { count: monthlyDetail?.count ?? 0 }) },
    { ...dailyDetail, length: t('common.days', { count: dailyDetail?.count ?? 0 }) },
  ].filter(({ count }) => count)
  const isWrong = (!monthlyDetail && !dailyDetail) || parts.some(({ count = 0 }) => count < 0)
  return (
    <>
      <View style={styles.price}>
        {parts.map(part => (
          <View key={part.length} style={styles.row}>
            <RumoraText style={styles.grow}>
              {t('addOn.internet.part', { price: Money.format(part.price), length: part.length })}
            </RumoraText>
            <RumoraText>{Money.format(part.total)}</RumoraText>
          </View>
        ))}
      </View>
      <View style={styles.row}>
        <RumoraText size={16} bold style={styles.grow}>
          {t('addOn.total')}
        </RumoraText>
        <RumoraText size={16} bold>
          {Money.format(price)}
        </RumoraText>
      </View>
      <RumoraButton
        type="bordered"
        caption={t('common.Purchase')}
        disabled={isWrong}
        onPress={onBuy}
        accessibilityLabel="purchase-button"
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  packages: { flexDirection: 'row', gap: Layout.smallMargin },
  package: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 60,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.gray,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.rumoraRed },
  label: { textAlign: 'center', color: Colors.dimgray },
  chosenLabel: { color: Colors.rumoraDarkred },
  price: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGray,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row' },
  grow: { flex: 1 },
})
