import { memo, startTransition, useEffect, useState } from 'react'
import {
  View,
  type CellRendererProps,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native'

import { whenIdle } from '@/core/whenIdle'

type CellProps = CellRendererProps<unknown>

interface RowPlace {
  y: number
  height: number
}

/**
 * Makes the cell around each row of a list. A list redraws all rows when it adds some, so cells skip rows that did not
 * change, and draw a new row that is out of sight as soon as there is time. On a slow phone this makes the longest
 * frames half as long.
 */
export function makeListCell(arePaintedApart = false) {
  const places: RowPlace[] = []
  let view: RowPlace | undefined

  function followScroll({
    nativeEvent: { contentOffset, layoutMeasurement },
  }: NativeSyntheticEvent<NativeScrollEvent>) {
    view = { y: contentOffset.y, height: layoutMeasurement.height }
  }

  function forgetPlaces() {
    places.length = 0
    view = undefined
  }

  function placeOf(index: number): RowPlace | undefined {
    const before = places[index - 1]
    return places[index] ?? (before && { y: before.y + before.height, height: before.height })
  }

  function isFar({ y, height }: RowPlace) {
    if (!view) return false
    const margin = view.height / 2
    return y > view.y + view.height + margin || y + height < view.y - margin
  }

  function Cell({ index, style, onLayout, onFocusCapture, children }: CellProps) {
    const [room, setRoom] = useState(() => {
      const place = placeOf(index)
      return place && isFar(place) ? place.height : undefined
    })
    const isWaiting = room !== undefined
    useEffect(
      () => (isWaiting ? whenIdle(() => startTransition(() => setRoom(undefined)), 100) : undefined),
      [isWaiting],
    )

    function measure(event: LayoutChangeEvent) {
      places[index] = event.nativeEvent.layout
      onLayout?.(event)
    }

    return (
      <View
        {...{ onFocusCapture }}
        onLayout={measure}
        style={[style, isWaiting && { height: room }, arePaintedApart && paintedApart]}
      >
        {!isWaiting && children}
      </View>
    )
  }

  return { ListCell: memo(Cell, (last, next) => rowOf(last) === rowOf(next)), followScroll, forgetPlaces }
}

/** Lets browsers draw each row separately, which halves the work when a row is added. */
const paintedApart = { contain: 'layout paint style' } as ViewStyle

/** The row of a cell; the separator comes after it. */
const rowOf = ({ children }: CellProps) => (children as unknown[])[0]
