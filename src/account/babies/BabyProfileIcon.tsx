/*
 * Draws a baby's icon centred in a coloured circle. A missing item, an unknown icon name or an
 * empty colour falls back to the default icon or the default colour, so there is something to draw
 * in each case.
 */
import { StyleSheet, View } from 'react-native'
import { getColor } from '@/ui'
import { AVATAR_COMPONENTS } from './avatarDrawings'
import { defaultBabyColor, defaultBabyIcon, isAvatarIcon } from './avatars'

interface BabyProfileIconProps {
  item?: { icon?: string; colour?: string }
  size?: number
  borderWidth?: number
}

/** A baby's avatar in a ring of its colour. */
export function BabyProfileIcon({ item, size = 48, borderWidth = 2 }: BabyProfileIconProps) {
  const Avatar = AVATAR_COMPONENTS[isAvatarIcon(item?.icon) ? item.icon : defaultBabyIcon]
  // The drawing takes 55% of the outer size, which leaves room for the ring: the default 48 gives
  // 26.4.
  const drawn = size * 0.55
  return (
    <View
      style={[styles.ring, { width: size, height: size, borderWidth, borderColor: item?.colour || defaultBabyColor }]}
    >
      <Avatar color={getColor('primary')} width={drawn} height={drawn} />
    </View>
  )
}

const styles = StyleSheet.create({ ring: { borderRadius: 999, alignItems: 'center', justifyContent: 'center' } })
