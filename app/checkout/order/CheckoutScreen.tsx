import { useEffect, type ReactNode } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { closeCheckout } from './closeCheckout'
import { HeaderOrderDetailFunc } from './HeaderOrderDetailFunc'
import { useKeptChoices } from './keptChoices'
import { RumoraBreadcrumb } from './RumoraBreadcrumb'

interface CheckoutScreenProps {
  title: string
  /** The step to highlight. Without a step, the screen shows neither the steps nor the order. */
  step?: 'guestInfo' | 'payment'
  /** Whether the screen is the list of payment methods, where the guest can choose to pay the deposit now. */
  isMethodList?: boolean
  /** Replaces the action of the back button in the header. `useHardwareBack` needs the same function. */
  onBack?: () => unknown
  /** Covers the screen with a spinner. */
  isBusy?: boolean
  children?: ReactNode
}

/** The frame of every checkout screen. Stores the guest's choices, and closes the checkout without an order to pay. */
export function CheckoutScreen({ title, step, isMethodList = false, onBack, isBusy, children }: CheckoutScreenProps) {
  const isOver = useAppSelector(state => !state.paymentReducer.bid)
  useEffect(() => {
    if (isOver) void closeCheckout()
  }, [isOver])
  useKeptChoices()

  return (
    <RumoraScreen
      header={<RumoraHeader title={title} renderLeftItem={() => <RumoraNavigationButton onPress={onBack} />} />}
      extendsToBottom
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
