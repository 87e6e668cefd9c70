import { useEffect, useRef, useState } from 'react'

import type { CarouselHandle } from '@/components/carousel/RumoraCarousel'
import { NavigationService } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import type { MapPosition, MapRegion, MarkerHandles } from '@/platform/map/types'
import { doApplyFilter, fetchAccommodationList } from '@/search/actions'
import { getPriceFilter } from '@/search/selectors'
import type { SearchLocation } from '@/search/types'

import { applyPanel } from '../filter/filterActions'
import { metresBetween, nearestHomes } from '../list/nearestHomes'
import { useResults } from '../list/useResults'

const JAKARTA: MapPosition = { latitude: -6.2088, longitude: 106.8456 }

/** The size of the visible area when the map opens, in degrees. It covers a few streets. */
const ZOOM = { latitudeDelta: 0.0025, longitudeDelta: 0.0025 }

/** How far the map has to move before other homes are marked, in metres. */
const MIN_MAP_MOVE = 500

interface MapState {
  /** The homes nearest to this point are marked. By default, it is the position of the first result. */
  markedAround?: MapPosition
  /** The current centre of the map. */
  centre?: MapPosition
  /** The index of the selected home among the markers and the cards. */
  active: number
}

/** The state of the results map. It keeps the selected marker and the visible card on the same home. */
export function useResultMap() {
  const dispatch = useAppDispatch()
  const { rows, hasNextPage, error, retry } = useResults()
  const homes = rows.flatMap(row => (row.kind === 'result' ? row.property : []))
  const { min, max } = useAppSelector(getPriceFilter)
  const { searchList, listedSearch } = useAppSelector(state => state.searchReducer)

  const first = homes.find(({ position }) => position)?.position?.coordinate
  const [start, setStart] = useState(first ?? pointOf(searchList.location) ?? JAKARTA)
  // After a new search or filter, the map moves to the new first result.
  if (first && metresBetween(first, start) > 0) setStart(first)

  const [{ markedAround = start, centre = start, active }, setMapState] = useState<MapState>({ active: 0 })
  const [zoom, setZoom] = useState(ZOOM)
  const markers = nearestHomes(homes, markedAround)
  const region: MapRegion = { ...centre, ...zoom }

  const map = useRef<MarkerHandles>(null)
  const [isDrawn, setIsDrawn] = useState(false)
  const activeId = markers[active]?.id ?? ''
  useEffect(() => {
    const marker = map.current?.[activeId]
    marker?.showCallout()
    return () => marker?.hideCallout()
  }, [activeId, markers, isDrawn])

  const carousel = useRef<CarouselHandle>(null)
  /** Whether the carousel is moving to the card of a pressed marker. */
  const isTurning = useRef(false)

  // After a browser reload, the map has to load the results itself, because the list screen is not open.
  const isUnlisted = listedSearch === null
  useEffect(() => {
    if (isUnlisted) void dispatch(fetchAccommodationList())
  }, [dispatch, isUnlisted])

  function showCard(index: number) {
    isTurning.current = false
    const home = markers[index]
    if (home) setMapState({ markedAround, centre: home.position.coordinate, active: index })
  }

  function followMap({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
    if (isTurning.current) return
    const moved = { latitude, longitude }
    setZoom({ latitudeDelta, longitudeDelta })
    if (metresBetween(centre, moved) < MIN_MAP_MOVE) return setMapState({ markedAround, centre: moved, active })
    const [nearest] = nearestHomes(homes, moved)
    setMapState({ markedAround: moved, centre: nearest?.position.coordinate ?? moved, active: 0 })
  }

  function pressMarker(index: number) {
    if (index === active) return
    showCard(index)
    isTurning.current = true
    carousel.current?.turnTo(index)
  }

  const showFirst = () => setMapState({ active: 0 })

  const resetFilter = () => {
    dispatch(doApplyFilter({ selectedPrice: [min, max] }))
    showFirst()
  }

  return {
    region,
    markers,
    /** Changes whenever other homes are marked, so that the carousel restarts with its first card. */
    carouselKey: `${markedAround.latitude},${markedAround.longitude}`,
    isSearching: markers.length === 0 && hasNextPage && error === null,
    error,
    retry,
    map,
    carousel,
    showCard,
    followMap,
    pressMarker,
    onLayout: () => setIsDrawn(true),
    openFilter: () =>
      NavigationService.navigate('sortFilterModal', {
        onApplyFilter(filter) {
          dispatch(applyPanel(filter))
          showFirst()
        },
      }),
    resetFilter,
  }
}

function pointOf(location: SearchLocation | null): MapPosition | undefined {
  const { latitude, longitude } = location ?? {}
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude }
}
