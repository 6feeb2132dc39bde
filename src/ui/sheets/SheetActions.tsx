import { use, useEffect, useState } from 'react'
import { StyleSheet, type ViewProps } from 'react-native'
import { AfterAnother } from '../quiet/InUse'
import { Standing } from '../toasts/Standing'

/** A sheet slides up for less than half a second, and then stands still for one. */
const SETTLED_MS = 1400

interface SheetActionsProps extends ViewProps {
  /** The sheet comes up by itself. */
  isUnasked?: boolean
}

/**
 * The buttons at the end of a sheet. When it comes up by itself, or in the place of another, a parent may be pressing what
 * was there before: then they answer once it has stood still for a second.
 */
export function SheetActions({ isUnasked = false, style, ...props }: SheetActionsProps) {
  const [isSettling, setSettling] = useState(use(AfterAnother) || isUnasked)
  useEffect(() => {
    if (!isSettling) return
    const timer = setTimeout(() => setSettling(false), SETTLED_MS)
    return () => clearTimeout(timer)
  }, [isSettling])
  return <Standing {...props} style={[style, isSettling && styles.settling]} />
}

const styles = StyleSheet.create({ settling: { pointerEvents: 'none' } })
