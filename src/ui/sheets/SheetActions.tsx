import { StyleSheet, type ViewProps } from 'react-native'
import { Standing } from '../toasts/Standing'
import { useSettling } from './useSettling'

interface SheetActionsProps extends ViewProps {
  /** The sheet comes up by itself. */
  isUnasked?: boolean
}

/**
 * The buttons at the end of a sheet. When it comes up by itself, or in the place of another, a parent may be pressing what
 * was there before: then they answer once it has stood still for a while.
 */
export function SheetActions({ isUnasked = false, style, ...props }: SheetActionsProps) {
  const isSettling = useSettling(isUnasked)
  return <Standing {...props} style={[style, isSettling && styles.settling]} />
}

const styles = StyleSheet.create({ settling: { pointerEvents: 'none' } })
