import { useEffect, type ReactNode } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { closeCheckout } from './closeCheckout'
import { HeaderOrderDetailFunc } from './HeaderOrderDetailFunc'
import { RumoraBreadcrumb } from './RumoraBreadcrumb'

interface CheckoutScreenProps {
  title: string
  /** The step to highlight above the order. Without it a screen places its own `HeaderOrderDetailFunc`. */
  step?: 'guestInfo' | 'payment'
  /** The screen is the list of ways to pay, whose order also asks about the deposit. */
  isMethodList?: boolean
  /** Replaces the header's way back. Give it to `useHardwareBack` too. */
  onBack?: () => unknown
  /** Covers the screen while something runs. */
  isBusy?: boolean
  children?: ReactNode
}

/** The frame of all screens of the checkout. It closes the checkout when there is no bid to pay. */
export function CheckoutScreen({ title, step, isMethodList = false, onBack, isBusy, children }: CheckoutScreenProps) {
  const isOver = useAppSelector(state => !state.paymentReducer.offerData)
  useEffect(() => {
    if (isOver) closeCheckout()
  }, [isOver])

  return (
    <RumoraScreen
      header={<RumoraHeader title={title} renderLeftItem={() => <RumoraNavigationButton onPress={onBack} />} />}
      isBusy={isBusy}
    >
      {step && <CheckoutSteps step={step} />}
      {step && <HeaderOrderDetailFunc fromScreen={isMethodList || step === 'guestInfo' ? step : undefined} />}
      {children}
    </RumoraScreen>
  )
}

function CheckoutSteps({ step }: { step: 'guestInfo' | 'payment' }) {
  const t = useTexts()
  const isPaying = step === 'payment'
  const steps = [
    { text: t('breadcrumb.Review'), active: true },
    { text: t('breadcrumb.GuestInfo'), active: true, current: !isPaying },
    { text: t('breadcrumb.Payment'), active: isPaying, current: isPaying },
    { text: t('breadcrumb.Voucher') },
  ]
  return <RumoraBreadcrumb breadcrumbs={steps} />
}
