import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { readAs } from '@/components/readAs'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import bathroom from '@/images/icon/bathroom.svg'
import sizeIcon from '@/images/icon/size.svg'
import { Picture } from '@/platform/picture'

import { bedroomText, bedroomWords } from '../bedrooms'
import { roomSize } from '../roomSize'
import { shortTypeText, typeText } from './typeText'

export const Facts = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>

interface FactProps {
  /** The name of an icon, or an imported image. */
  icon?: IconName | number
  text: string
  /** What screen readers read if the text is only a number. */
  words?: string
}

export function Fact({ icon, text, words }: FactProps) {
  if (!text) return null
  return (
    <View style={styles.fact} {...(words && readAs(words))}>
      {typeof icon === 'string' ? (
        <Icon name={icon} size={15} color={Colors.rumoraDarkgray} />
      ) : (
        icon && <Picture source={icon} tintColor={Colors.rumoraDarkgray} style={styles.icon} />
      )}
      <RumoraText size={12} numberOfLines={1} style={styles.text}>
        {text}
      </RumoraText>
    </View>
  )
}

const typeIcons: Partial<Record<string, IconName>> = {
  apartment: 'business-outline',
  hotel: 'business-outline',
  house: 'home-outline',
  villa: 'home-outline',
  guesthouse: 'home-outline',
  room: 'key-outline',
}

interface TypeFactProps {
  propertyType: string
  /** Shows "Apt" instead of "Apartment". */
  isShort?: boolean
}

export function TypeFact({ propertyType, isShort }: TypeFactProps) {
  const t = useTexts()
  const text = isShort ? shortTypeText(propertyType, t) : typeText(propertyType, t)
  return <Fact icon={typeIcons[propertyType.toLowerCase()]} text={text} />
}

interface BedroomFactProps {
  unitType?: string | number
  propertyType?: string
}

export function BedroomFact({ unitType, propertyType }: BedroomFactProps) {
  const t = useTexts()
  const text = bedroomText(unitType, propertyType, t)
  return <Fact icon="bed-outline" text={text} words={bedroomWords(text, t)} />
}

export function BathroomFact({ count }: { count?: number }) {
  const t = useTexts()
  return <Fact icon={bathroom} text={String(count ?? '')} words={t('common.bathrooms', { count: count ?? 0 })} />
}

export function SizeFact({ size = '' }: { size?: string | number }) {
  const t = useTexts()
  const area = roomSize(size)
  return <Fact icon={sizeIcon} text={area && t('homeCard.size', { size: area })} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Layout.smallMargin, rowGap: Layout.tinyMargin },
  fact: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: Layout.tinyMargin },
  icon: { width: 15, height: 15 },
  text: { flexShrink: 1, color: Colors.rumoraDarkgray },
})
