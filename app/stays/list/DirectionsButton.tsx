import { useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { openDirections } from '@/core/links/link'
import { useTexts } from '@/core/texts/i18n'
import { getPosition } from '@/platform/position'

import { MapIcon } from './BookingCard'

/**
 * A button that opens driving directions from the guest's position. `coordinates` are the longitude and latitude of the
 * home.
 */
export function DirectionsButton({ coordinates: [longitude, latitude] = [] }: { coordinates?: number[] }) {
  const t = useTexts()
  const [isLocating, setIsLocating] = useState(false)
  if (latitude === undefined || longitude === undefined) return null

  async function showWay(to: { latitude: number; longitude: number }) {
    if (isLocating) return
    setIsLocating(true)
    const from = await getPosition()
    setIsLocating(false)
    if (!from) DropdownHolder.alert('error', t('notif.errorGetLocation'))
    else if (!(await openDirections(from, to))) DropdownHolder.alert('error', '', t('notif.errorTryAgain'))
  }

  return (
    <RumoraPressable
      {...generateTestLabel('directions-button')}
      aria-label={t('bookingCard.directions')}
      aria-busy={isLocating}
      onPress={() => showWay({ latitude, longitude })}
      hitSlop={12}
      style={styles.button}
    >
      {isLocating ? <ActivityIndicator aria-hidden size="small" color={Colors.skyBlue} /> : <MapIcon />}
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  button: { width: Layout.tinyIconSize, height: Layout.tinyIconSize },
})
