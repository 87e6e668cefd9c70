import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { BrandName } from '@/components/BrandName'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService, type ScreenProps } from '@/core/navigation'

import { PayNowPage } from '../PayNowPage'
import { transactionOf, usePayNow } from '../usePayNow'
import { useGuideTexts } from './documents/paymentGuides'

/** Lets the guest choose the bank for a virtual account. */
export default function VirtualAccountScreen({ route }: ScreenProps<'virtualAccount'>) {
  const t = useGuideTexts()
  const { type, providers } = route.params.data
  const [chosen, setChosen] = useState(providers?.[0])
  const { pay, isPaying } = usePayNow(({ genId = '' }) =>
    NavigationService.navigate('virtualAccountDetail', { bidGenId: genId, from: 'checkout' }),
  )
  const payNow = () =>
    pay(offer => ({
      transData: { ...transactionOf(offer, type), bank_transfer: { bank: chosen?.name } },
      paymentType: type,
      bank: chosen?._id,
    }))

  return (
    <PayNowPage title={t('virtualAcc.title')} onPayNow={payNow} caption={t('common.Confirm')} isBusy={isPaying}>
      <RumoraText>{t(providers?.length === 0 ? 'alert.dataNotFound' : 'virtualAcc.choose')}</RumoraText>
      {providers?.map(provider => {
        const isChosen = provider._id === chosen?._id
        return (
          <RumoraPressable
            key={provider._id}
            {...generateTestLabel(`bank-${provider.name}`)}
            role="radio"
            aria-checked={isChosen}
            onPress={() => setChosen(provider)}
            style={[styles.bank, isChosen && styles.chosen]}
          >
            <BrandName name={provider.name} size={18} />
          </RumoraPressable>
        )
      })}
    </PayNowPage>
  )
}

const styles = StyleSheet.create({
  bank: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 60,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.gray,
  },
  chosen: { borderWidth: 3, borderColor: Colors.rumoraRed },
})
