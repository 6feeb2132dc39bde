/*
 * On Android the tray lists the babies in rows, and one becomes active by a tap only, so
 * `activeIndex` goes unused.
 */
import { View } from 'react-native'
import { BabyItem } from './BabyItem'
import type { TrayBabiesProps } from './trayBabiesProps'

export const TrayBabies = ({ babies, onItemPress }: TrayBabiesProps) => (
  <View>
    {babies.map((babyId) => (
      <BabyItem key={babyId} babyId={babyId} isVerticalList onPress={onItemPress} />
    ))}
  </View>
)
