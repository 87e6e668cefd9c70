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

/** The part of the map that is shown first, in degrees: a few streets. */
const ZOOM = { latitudeDelta: 0.0025, longitudeDelta: 0.0025 }

/** Metres that the map has to move before it shows other homes. */
const MIN_MOVE = 500

interface Sight {
  /** The point whose nearest homes are marked. Missing until the map has been moved; then it is the first result. */
  centre?: MapPosition
  /** The present middle of the map. */
  middle?: MapPosition
  /** The index of the marker and of the card in front, which follow each other. */
  active: number
}

/** The results around a point. The active marker and the card in front always belong to the same home. */
export function useResultMap() {
  const dispatch = useAppDispatch()
  const { rows, hasNextPage, error, retry } = useResults()
  const homes = rows.flatMap(row => (row.kind === 'result' ? row.property : []))
  const { min, max } = useAppSelector(getPriceFilter)
  const { searchList, listedSearch } = useAppSelector(state => state.searchReducer)

  const first = homes.find(({ position }) => position)?.position?.coordinate
  const [start, setStart] = useState(first ?? pointOf(searchList.location) ?? JAKARTA)
  // The map only moves when the first result has changed.
  if (first && metresBetween(first, start) > 0) setStart(first)

  const [{ centre = start, middle = start, active }, setSight] = useState<Sight>({ active: 0 })
  const [zoom, setZoom] = useState(ZOOM)
  const markers = nearestHomes(homes, centre)
  const region: MapRegion = { ...middle, ...zoom }

  const map = useRef<MarkerHandles>(null)
  const [isDrawn, setIsDrawn] = useState(false)
  const activeId = markers[active]?.id ?? ''
  useEffect(() => {
    const marker = map.current?.[activeId]
    marker?.showCallout()
    return () => marker?.hideCallout()
  }, [activeId, markers, isDrawn])

  const carousel = useRef<CarouselHandle>(null)
  /** Whether the cards are turning to the one of a pressed marker. */
  const isTurning = useRef(false)

  // After a browser reload there is no list below the map, so the results have to be loaded.
  const isUnlisted = listedSearch === null
  useEffect(() => {
    if (isUnlisted) void dispatch(fetchAccommodationList())
  }, [dispatch, isUnlisted])

  function showCard(index: number) {
    isTurning.current = false
    const home = markers[index]
    if (home) setSight({ centre, middle: home.position.coordinate, active: index })
  }

  function followMap({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
    if (isTurning.current) return
    const moved = { latitude, longitude }
    setZoom({ latitudeDelta, longitudeDelta })
    if (metresBetween(middle, moved) < MIN_MOVE) return setSight({ centre, middle: moved, active })
    const [nearest] = nearestHomes(homes, moved)
    setSight({ centre: moved, middle: nearest?.position.coordinate ?? moved, active: 0 })
  }

  function pressMarker(index: number) {
    if (index === active) return
    showCard(index)
    isTurning.current = true
    carousel.current?.turnTo(index)
  }

  const showFirst = () => setSight({ active: 0 })

  const resetFilter = () => {
    dispatch(doApplyFilter({ selectedPrice: [min, max] }))
    showFirst()
  }

  return {
    region,
    markers,
    /** A key that changes with the shown homes, so that the cards start with the first one. */
    deck: `${centre.latitude},${centre.longitude}`,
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
        onApplyFilter(answer) {
          dispatch(applyPanel(answer))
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
