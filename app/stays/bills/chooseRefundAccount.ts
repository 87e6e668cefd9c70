import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { i18n } from '@/core/texts/i18n'

import type { BookingsSheets } from '../sheets'

/** Opens the sheet for choosing the bank account to which the deposit is refunded. */
export const chooseRefundAccount = (data: BookingsSheets['SelectBankAccountDeposit']['data']) =>
  RumoraSwipeModal.show({
    name: 'SelectBankAccountDeposit',
    title: i18n.t('stay.selectAccount'),
    useNewCustomHeader: true,
    style: { height: '90%' },
    data,
  })
