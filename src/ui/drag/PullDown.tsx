import { Pressable } from 'react-native'
import type { PullDownProps } from './types'

/** A finger that lets go anywhere below still counts. */
const BELOW = { bottom: 2000, left: 200, right: 200 }

/** What a press or a pull closes. Where the phone itself follows the pull, it takes the finger away first. */
export const PullDown = ({ label, onPull, children }: PullDownProps) => (
  <Pressable accessibilityRole="button" aria-label={label} pressRetentionOffset={BELOW} onPress={onPull}>
    {children}
  </Pressable>
)
