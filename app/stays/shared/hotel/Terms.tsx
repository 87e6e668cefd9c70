import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraText } from '@/components/RumoraText'
import { Layout } from '@/components/StyleConstants'
import { useLocale, useTexts } from '@/core/texts/i18n'

import { Bullet } from './Bullet'
import { HotelText } from './HotelText'
import { textIn } from './textIn'
import type { NetworkDetails } from './types'

/** Fees that the hotel charges in addition to the price. */
export function Fees({ fee = {} }: Pick<NetworkDetails, 'fee'>) {
  const t = useTexts()
  const locale = useLocale()
  const fees = Object.entries(fee).map(([name, text]) => ({ name, html: textIn(text, locale) }))
  return (
    <Part title={t('expedia.fees')}>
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
    </Part>
  )
}

/** The rules of the house. */
export function Policies({ policies }: Pick<NetworkDetails, 'policies'>) {
  const t = useTexts()
  const html = textIn(policies, useLocale())
  return <Part title={t('expedia.policies')}>{html !== '' && <HotelText html={html} />}</Part>
}

function Part({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.part}>
      <RumoraText role="heading" size={18} bold>
        {title}
      </RumoraText>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  part: { gap: Layout.smallMargin, padding: Layout.baseMargin },
  name: { textTransform: 'capitalize' },
})
