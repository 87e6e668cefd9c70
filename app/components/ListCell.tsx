import { memo } from 'react'
import { View, type CellRendererProps } from 'react-native'

type ListCellProps = CellRendererProps<unknown>

/**
 * Around a row of a list, which draws all of them again whenever it adds some. Measured on a slow phone: leaving alone
 * those with the same row shortens the longest frames to less than half.
 */
export const ListCell = memo(
  ({ style, onLayout, onFocusCapture, children }: ListCellProps) => (
    <View {...{ style, onLayout, onFocusCapture }}>{children}</View>
  ),
  (last, next) => rowOf(last) === rowOf(next),
)

/** Behind it comes a separator. */
const rowOf = ({ children }: ListCellProps) => (children as unknown[])[0]
