import type { ComponentType, Ref } from 'react'
import type { StyleProp, ViewProps, ViewStyle } from 'react-native'

export interface MapPosition {
  latitude: number
  longitude: number
}

/** The centre of a map, and how many degrees of latitude and longitude are visible. */
export interface MapRegion extends MapPosition {
  latitudeDelta: number
  longitudeDelta: number
}

interface MapMarker {
  coordinate: MapPosition
  /** Shown in a bubble over the marker. */
  title: string
  identifier?: string
}

/** Opens and closes the bubbles of markers by their `identifier`: `map.current?.[id]?.showCallout()`. */
export type MarkerHandles = Partial<Record<string, { showCallout: () => void; hideCallout: () => void }>>

interface MapViewProps extends Pick<ViewProps, 'onLayout'> {
  region: MapRegion
  markers?: MapMarker[]
  onMarkerPress?: (marker: MapMarker, position: number) => void
  zoomEnabled?: boolean
  scrollEnabled?: boolean
  /** Called while the user moves the map. In browsers, the map cannot be moved. */
  onRegionChange?: (region: MapRegion) => void
  /** Only called on Android. */
  onRegionChangeComplete?: (region: MapRegion) => void
  containerStyle?: StyleProp<ViewStyle>
  ref?: Ref<MarkerHandles>
}

export type MapView = ComponentType<MapViewProps>
