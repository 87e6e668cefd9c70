import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

import { CardTitle, StayCard } from '../components/StayCard'
import type { BookingRecord } from '../types'
import { RumoraStepIndicator } from './RumoraStepIndicator'

interface PrivyStepProps {
  data: { booking?: BookingRecord }
  depositCompleted: boolean
  handleCheckin: () => unknown
  /** Whether the contract can be signed in the app. */
  isPrivyAvailable: boolean
  /** The number of completed steps for signing the contract: 0, 1 or 2. */
  completedStep: number
  signContract: () => unknown
}

/** The progress of a check-in: the deposit and the signature of the contract. Not used by any screen yet. */
export function PrivyStep(props: PrivyStepProps) {
  const { data, depositCompleted, handleCheckin, isPrivyAvailable, completedStep, signContract } = props
  const t = useTexts()
  const isCheckedIn = data.booking?.rpmCheckinStatus === 2 || Boolean(data.booking?.parentBooking)
  const isSigned = completedStep === 2
  return (
    <StayCard style={styles.card}>
      <CardTitle icon="log-in-outline" text={t('myBookings.checkInProgress')} />
      <View style={styles.row}>
        <View style={styles.steps}>
          <RumoraStepIndicator labels={[t('signature.deposit')]} completedStep={depositCompleted ? 1 : 0} />
        </View>
        <RumoraButton
          caption={isCheckedIn ? t('myBookings.checkedIn') : t('myBookings.checkIn')}
          disabled={isCheckedIn}
          onPress={handleCheckin}
          accessibilityLabel="privy-check-in"
        />
      </View>
      {isPrivyAvailable && (
        <View style={styles.contract}>
          <RumoraText bold>{t('myBookings.rentContract')}</RumoraText>
          {!isSigned && <RumoraText>{t('myBookings.signRentContract')}</RumoraText>}
          <RumoraStepIndicator
            labels={[t('signature.verification'), t('signature.signature')]}
            completedStep={completedStep}
          />
          <RumoraButton
            caption={isSigned ? t('stay.done') : t('common.continue')}
            disabled={isSigned}
            onPress={signContract}
            accessibilityLabel="privy-sign"
          />
        </View>
      )}
    </StayCard>
  )
}

const styles = StyleSheet.create({
  card: { gap: Layout.baseMargin },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.baseMargin },
  steps: { flex: 1 },
  contract: {
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.lightergray,
  },
})
