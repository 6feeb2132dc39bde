import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/ui'

interface OptionBoxProps {
  children: ReactNode
  /** Further utility classes, such as other insets. */
  twStyles?: string
}

/** The ground on which one group of a filter form lies. */
export const OptionBox = ({ children, twStyles = '' }: OptionBoxProps) => (
  <View style={[tw(`rounded-2xl p-4 mb-2 ${twStyles}`), { backgroundColor: '#F9F9F9' }]}>{children}</View>
)
