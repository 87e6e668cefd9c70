import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { i18n } from '@/core/texts/i18n'

import type { CardStatus } from '../../cardGateway'

/** Shows why a card payment was refused. */
export function showRefusal({ channel_response_code: code = '' }: CardStatus) {
  const reasons: Partial<Record<string, string>> = {
    '05': i18n.t('notif.cardDeclined'),
    '503': i18n.t('notif.tempIssue'),
    '900': i18n.t('notif.intermittIssue'),
  }
  const reason = reasons[code]
  DropdownHolder.alert(
    'error',
    reason ? i18n.t('creditCard.errorCode', { code }) : '',
    reason ?? i18n.t('creditCard.notAuthenticated'),
  )
}
