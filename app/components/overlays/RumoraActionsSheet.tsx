import type { ReactNode } from 'react'
import { ScrollView, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { createOverlay } from './overlay'
import { Sheet } from './Sheet'

interface ActionsSheetConfig {
  'aria-label'?: string
  content?: ReactNode
  /**
   * The heights at which the sheet can stop, the lowest first. A number is in points, and a text such as "50%" is a
   * share of the window.
   */
  snapPoints?: (number | string)[]
  onClose?: () => void
}

const overlay = createOverlay<ActionsSheetConfig & { index?: number }>()

/**
 * A sheet that can stop at several heights. `RumoraActionsSheet.show({ content, snapPoints })` opens it from anywhere.
 */
export function RumoraActionsSheet() {
  const { bottom } = useSafeAreaInsets()
  const { height: windowHeight } = useWindowDimensions()
  const shown = overlay.useShown()
  if (!shown) return null

  const { content, snapPoints = ['50%'], index = 0 } = shown.config
  const heights = snapPoints.map(point =>
    typeof point === 'number' ? point : (windowHeight * parseFloat(point)) / 100,
  )
  const highest = Math.max(...heights)
  return (
    <Sheet
      aria-label={shown.config['aria-label']}
      isOpen={shown.isOpen}
      onClose={() => shown.close()}
      stops={heights.map(height => height / highest)}
      stop={index}
      onStop={RumoraActionsSheet.snapToIndex}
      style={{ height: highest, maxHeight: '100%', paddingBottom: 0 }}
    >
      <ScrollView
        key={shown.id}
        style={{ flexGrow: 0, height: (heights[index] ?? highest) - Sheet.handleHeight }}
        contentContainerStyle={{ paddingBottom: bottom }}
        keyboardShouldPersistTaps="handled"
      >
        {content}
      </ScrollView>
    </Sheet>
  )
}

/**
 * Opens the sheet at its lowest height. If the sheet is already open, settings that are missing in `config` stay the
 * same.
 */
RumoraActionsSheet.show = (config: ActionsSheetConfig) => {
  if (!overlay.update({ index: 0, ...config })) overlay.show(config)
}
RumoraActionsSheet.hide = overlay.hide
RumoraActionsSheet.snapToIndex = (index: number) => overlay.update({ index })
