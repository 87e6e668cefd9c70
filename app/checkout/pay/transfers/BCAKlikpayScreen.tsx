import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'

import { AccountNote } from '../Attention'
import { PayNowPage } from '../PayNowPage'
import { useGuideTexts } from './documents/paymentGuides'

/** Explains BCA KlikPay, which takes no payments of this app. */
export default function BCAKlikpayScreen() {
  const t = useGuideTexts()
  function refuse() {
    DropdownHolder.alert('error', '', t('notif.errPayment'))
    NavigationService.goBack()
  }
  return (
    <PayNowPage title={t('bcaKlikPay.title')} onPayNow={refuse} isBusy={false} isUntitled hasOwnTerms>
      {[t('bcaKlikPay.step1'), t('bcaKlikPay.step2'), t('bcaKlikPay.step3')].map((step, index) => (
        <RumoraText key={step}>
          {index + 1}. {step}
        </RumoraText>
      ))}
      <AccountNote />
    </PayNowPage>
  )
}
