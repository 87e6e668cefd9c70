import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { TextLink } from '@/components/buttons/TextLink'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { envConfig } from '@/core/environment'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

const asModal = { isModal: true }

export function CheckInTerms() {
  const t = useTexts()
  const agree = t('checkIn.terms.agree')
  return (
    <View style={styles.terms}>
      <Term>
        {agree}{' '}
        <TextLink onPress={() => NavigationService.navigate('termsConditions', asModal)}>
          {t('checkIn.terms.conditions')}
        </TextLink>{' '}
        {t('checkIn.terms.and')}{' '}
        <TextLink onPress={() => NavigationService.navigate('privacyPolicy', asModal)}>{t('common.pp')}</TextLink>{' '}
        {envConfig.SITE_NAME}
      </Term>
      <Term>
        {agree}{' '}
        <TextLink onPress={() => NavigationService.navigate('propertyRules', asModal)}>
          {t('checkIn.terms.rules')}
        </TextLink>
      </Term>
      <Term>{t('checkIn.terms.accurate')}</Term>
      <Term>{t('checkIn.terms.age')}</Term>
      <RumoraText bold style={styles.last}>
        {t('myBookings.checkInForm.agreeAll')}
      </RumoraText>
    </View>
  )
}

const Term = ({ children }: { children: ReactNode }) => (
  <View style={styles.term}>
    <RumoraText>•</RumoraText>
    <RumoraText style={styles.text}>{children}</RumoraText>
  </View>
)

const styles = StyleSheet.create({
  terms: { gap: Layout.tinyMargin },
  term: { flexDirection: 'row', gap: Layout.smallMargin },
  text: { flex: 1 },
  last: { marginTop: Layout.smallMargin },
})
