import { StyleSheet } from 'react-native'

import { RumoraText } from '@/components/RumoraText'
import { useLocale, useTexts } from '@/core/texts/i18n'

import { Bullet } from './Bullet'
import { HotelSection } from './HotelSection'
import { HotelText } from './HotelText'
import { textIn } from './textIn'
import type { NetworkDetails } from './types'

/** Fees that the hotel charges in addition to the price. */
export function Fees({ fee = {} }: Pick<NetworkDetails, 'fee'>) {
  const t = useTexts()
  const locale = useLocale()
  const fees = Object.entries(fee).map(([name, text]) => ({ name, html: textIn(text, locale) }))
  return (
    <HotelSection title={t('expedia.fees')}>
      {fees.map(
        ({ name, html }) =>
          html !== '' && (
            <Bullet key={name}>
              <RumoraText bold style={styles.name}>
                {name === 'mandatory' || name === 'optional' ? t(`expedia.feeKinds.${name}`) : name}
              </RumoraText>
              <HotelText html={html} />
            </Bullet>
          ),
      )}
    </HotelSection>
  )
}

/** The house rules. */
export function Policies({ policies }: Pick<NetworkDetails, 'policies'>) {
  const t = useTexts()
  const html = textIn(policies, useLocale())
  return <HotelSection title={t('expedia.policies')}>{html !== '' && <HotelText html={html} />}</HotelSection>
}

const styles = StyleSheet.create({
  name: { textTransform: 'capitalize' },
})
