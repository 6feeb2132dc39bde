/*
 * A spinner in the dim text colour, small unless asked otherwise.
 */
import { ActivityIndicator } from 'react-native'
import { colors } from '../tokens/colors'

export function Loading({ size = 'small' }: { size?: 'small' | 'large' }) {
  return <ActivityIndicator size={size} color={colors.textDim} />
}
