import { ActivityIndicator } from 'react-native'
import { colors } from '../tokens'

export function Loading({ size = 'small' }: { size?: 'small' | 'large' }) {
  return <ActivityIndicator size={size} color={colors.textDim} />
}
