import Ionicons from '@expo/vector-icons/Ionicons'
import { StyleSheet, View } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { shadows } from '@/components/shadows'
import { Colors, Layout } from '@/components/StyleConstants'
import { wordColors } from '@/components/wordColors'
import { pageInApp } from '@/core/address'
import { clock } from '@/core/clock'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { useClock } from '@/core/useClock'

import { isCancellable, isOver } from '../isCancellable'
import type { WorkOrder } from '../types'

interface WorkOrderCardProps {
  order: WorkOrder
  onEnd: (order: WorkOrder, isDone: boolean) => void
  onChat: () => void
  /** The page that takes money for it has gone. */
  onPaid: () => void
}

/** One repair, with what can be done about it until it is over. */
export function WorkOrderCard({ order, onEnd, onChat, onPaid }: WorkOrderCardProps) {
  const t = useTexts()
  const today = useClock(clock.today)
  const { remark, wo_no, wo_status, action_date, engineerName = '-', miscPayment, isPaid } = order
  const isAssigned = engineerName !== '' && engineerName !== '-'

  const pay = () =>
    NavigationService.navigate('rumoraWebView', {
      title: t('maintenance.payment', { number: wo_no ?? '' }),
      webViewURL: pageInApp(miscPayment ?? ''),
      onClose: onPaid,
    })

  return (
    <View style={styles.card}>
      <RumoraText size={16} bold numberOfLines={2}>
        {remark}
      </RumoraText>
      <RumoraText numberOfLines={1} style={styles.quiet}>
        {wo_no}
      </RumoraText>
      <View style={styles.facts}>
        <Ionicons name="time-outline" size={16} color={Colors.dimgray} />
        <RumoraText size={12}>{action_date}</RumoraText>
        <Ionicons name="person-outline" size={16} color={Colors.dimgray} />
        <RumoraText size={12} numberOfLines={1} style={styles.grow}>
          {isAssigned ? engineerName : t('myBookings.maintenanceReq.notAssigned')}
        </RumoraText>
        {isOver(order) && (
          <RumoraText size={12} bold style={wo_status === 'Completed' ? styles.done : styles.quiet}>
            {wo_status}
          </RumoraText>
        )}
      </View>
      {!isOver(order) && (
        <View style={styles.buttons}>
          {isCancellable(order, today) && (
            <CardButton
              text={t('myBookings.maintenanceReq.cancel')}
              name="cancel-request"
              color={Colors.rumoraRed}
              onPress={() => onEnd(order, false)}
            />
          )}
          <CardButton
            text={t('myBookings.maintenanceReq.complete')}
            name="complete-request"
            color={wordColors.green}
            onPress={() => onEnd(order, true)}
          />
          <CardButton text={t('maintenance.chat')} name="chat-about-request" color={Colors.orange} onPress={onChat} />
        </View>
      )}
      {!isOver(order) && miscPayment && (
        <CardButton
          text={t(isPaid ? 'myBookings.maintenanceReq.paid' : 'myBookings.maintenanceReq.pay')}
          name="pay-request"
          color={isPaid ? wordColors.green : Colors.orange}
          disabled={isPaid}
          onPress={pay}
        />
      )}
    </View>
  )
}

interface CardButtonProps {
  text: string
  /** The automation label. */
  name: string
  color: string
  disabled?: boolean
  onPress: () => void
}

const CardButton = ({ text, name, color, disabled, onPress }: CardButtonProps) => (
  <RumoraPressable
    {...generateTestLabel(name)}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, { borderColor: color }]}
  >
    <RumoraText bold>{text}</RumoraText>
  </RumoraPressable>
)

const styles = StyleSheet.create({
  card: {
    gap: Layout.tinyMargin,
    margin: Layout.baseMargin,
    marginBottom: 0,
    padding: Layout.baseMargin,
    borderRadius: 10,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
  quiet: { color: Colors.dimgray },
  done: { color: wordColors.green },
  facts: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
  grow: { flex: 1 },
  buttons: { flexDirection: 'row', gap: Layout.smallMargin, marginTop: Layout.tinyMargin },
  button: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 5,
  },
})
