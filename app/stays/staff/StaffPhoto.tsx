import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { Colors } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { useNetworkReturn } from '@/components/useNetworkReturn'
import housekeeper from '@/images/bookings/housekeeper.svg'

/** The photo of a staff member, or a drawing when there is no photo. */
export function StaffPhoto({ photo, size }: { photo?: string; size: number }) {
  const [hasFailed, setHasFailed] = useState(false)
  useNetworkReturn(() => setHasFailed(false))
  return (
    <RumoraImage
      source={(!hasFailed && photo) || housekeeper}
      resizeMode="cover"
      onError={() => setHasFailed(true)}
      style={[styles.photo, { width: size, height: size, borderRadius: size / 2 }]}
    />
  )
}

const styles = StyleSheet.create({ photo: { backgroundColor: Colors.bgGray } })
