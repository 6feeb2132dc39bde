/*
 * Lays the items out in a plain sideways scrolling row on Android, from the first one on;
 * firstItem is not read here.
 */
import { View } from 'react-native'
import { SheetScrollArea } from '@/ui'
import type { SwitcherListProps } from './SwitcherList'

export const SwitcherList = ({ items, renderItem }: SwitcherListProps) => (
  <SheetScrollArea horizontal showsHorizontalScrollIndicator={false}>
    {items.map((id) => (
      <View key={id} style={{ paddingHorizontal: 16 }}>
        {renderItem(id)}
      </View>
    ))}
  </SheetScrollArea>
)
