import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraText } from '@/components/RumoraText'
import { Layout } from '@/components/StyleConstants'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'

import type { NetworkDetails } from '../types'
import { Bullet } from './Bullet'
import { HotelText } from './HotelText'

/** What the hotel charges beside the price. */
export function Fees({ fee = {} }: Pick<NetworkDetails, 'fee'>) {
  const t = useTexts()
  const locale = useLocale()
  // The hotel words each language for the guests that it charges, so none stands in for another.
  const fees = Object.entries(fee).map(([name, text]) => ({
    name,
    html: typeof text === 'object' ? text[locale] : text,
  }))
  return (
    <Part title={t('expedia.fees')}>
      {fees.map(
        ({ name, html }) =>
          html && (
            <Bullet key={name}>
              <RumoraText bold style={styles.name}>
                {name}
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
  const html = backendText(policies, useLocale())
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
