import Ionicons from '@expo/vector-icons/Ionicons'
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import sizeSign from '@/images/icon/size.svg'
import { Picture } from '@/platform/picture'

import { roomSize } from '../roomSize'

export const Facts = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>

interface FactProps {
  /** The name of an icon, or a picture of the app. */
  icon?: ComponentProps<typeof Ionicons>['name'] | number
  text: string
}

export function Fact({ icon, text }: FactProps) {
  if (!text) return null
  return (
    <View style={styles.fact}>
      {typeof icon === 'string' ? (
        <Ionicons name={icon} size={15} color={Colors.rumoraDarkgray} />
      ) : (
        icon && <Picture source={icon} tintColor={Colors.rumoraDarkgray} style={styles.icon} />
      )}
      <RumoraText size={12} numberOfLines={1} style={styles.text}>
        {text}
      </RumoraText>
    </View>
  )
}

const types = {
  apartment: { icon: 'business-outline', name: 'common.apartment' },
  hotel: { icon: 'business-outline', name: 'common.hotel' },
  house: { icon: 'home-outline', name: 'common.house' },
  villa: { icon: 'home-outline', name: 'common.villa' },
  guesthouse: { icon: 'home-outline', name: 'common.guesthouse' },
  room: { icon: 'key-outline', name: 'common.room' },
  hostel: { icon: undefined, name: 'common.hostel' },
} as const

interface TypeFactProps {
  propertyType: string
  /** "Apt" */
  isShort?: boolean
}

/** Shows the type of a home. An unknown type is shown as it was sent. */
export function TypeFact({ propertyType, isShort }: TypeFactProps) {
  const t = useTexts()
  const type = propertyType.toLowerCase()
  if (!(type in types)) return <Fact text={propertyType} />
  const { icon, name } = types[type as keyof typeof types]
  return <Fact icon={icon} text={isShort && type === 'apartment' ? t('homeCard.apartment') : t(name)} />
}

export function SizeFact({ size = '' }: { size?: string | number }) {
  const t = useTexts()
  const area = roomSize(size)
  return <Fact icon={sizeSign} text={area && t('homeCard.size', { size: area })} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Layout.smallMargin, rowGap: Layout.tinyMargin },
  fact: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: Layout.tinyMargin },
  icon: { width: 15, height: 15 },
  text: { flexShrink: 1, color: Colors.rumoraDarkgray },
})
