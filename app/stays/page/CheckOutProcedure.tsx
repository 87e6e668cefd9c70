import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import type { StayDurationType } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import { LAST_CHECK_OUT } from '@/property/shared/lastCheckOut'

import { CardRule, CardTitle, StayCard } from '../components/StayCard'

/** What a guest has to do before leaving. */
export function CheckOutProcedure({ stayDurationType }: { stayDurationType?: StayDurationType }) {
  const t = useTexts()
  const time = stayDurationType && LAST_CHECK_OUT[stayDurationType]
  const steps = [
    t('myBookings.checkOutProcedureStep1'),
    t('myBookings.checkOutProcedureStep2'),
    t('myBookings.checkOutProcedureStep3'),
    t('myBookings.checkOutProcedureStep4'),
    t('myBookings.checkOutProcedureStep5'),
    t('myBookings.checkOutProcedureStep6'),
  ]
  return (
    <StayCard>
      <CardTitle icon="exit-outline" text={t('myBookings.checkOutProcedure')} />
      <CardRule />
      <View style={styles.steps}>
        {time && <RumoraText bold>{t('stay.latestCheckout', { time })}</RumoraText>}
        {steps.map((step, index) => (
          <View key={index} style={styles.step}>
            <RumoraText style={styles.number}>{`${index + 1}. `}</RumoraText>
            <RumoraText style={styles.text}>{step}</RumoraText>
          </View>
        ))}
      </View>
    </StayCard>
  )
}

const styles = StyleSheet.create({
  steps: { gap: Layout.smallMargin },
  step: { flexDirection: 'row' },
  number: { width: Layout.largeMargin, paddingLeft: Layout.tinyMargin },
  text: { flex: 1 },
})
