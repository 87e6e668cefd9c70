import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'

import { AccountNote } from '../Attention'
import { PayNowPage } from '../PayNowPage'
import { useGuideTexts } from './documents/paymentGuides'

/** Explains how BCA KlikPay works. The app cannot pay with it, so the button only shows an error. */
export default function BCAKlikpayScreen() {
  const t = useGuideTexts()
  function showError() {
    DropdownHolder.alert('error', '', t('notif.errPayment'))
    NavigationService.goBack()
  }
  return (
    <PayNowPage title={t('bcaKlikPay.title')} onPayNow={showError} isBusy={false} isUntitled hasOwnTerms>
      {[t('bcaKlikPay.step1'), t('bcaKlikPay.step2'), t('bcaKlikPay.step3')].map((step, index) => (
        <RumoraText key={step}>
          {index + 1}. {step}
        </RumoraText>
      ))}
      <AccountNote />
    </PayNowPage>
  )
}
