/*
 * Fills the gaps in a baby's data before AvatarRing draws it: an empty colour counts as none, and
 * a size of 48 gives an avatar of 26.4.
 */
import { defaultBabyColor, knownIcon } from '@/model/babies'
import { AvatarRing } from './AvatarRing'

interface BabyProfileIconProps {
  item?: { icon?: string; colour?: string }
  size?: number
  borderWidth?: number
}

/** A baby's avatar in a ring of its colour. */
export const BabyProfileIcon = ({ item, size = 48, borderWidth = 2 }: BabyProfileIconProps) => (
  <AvatarRing
    icon={knownIcon(item?.icon)}
    color={item?.colour || defaultBabyColor}
    size={size}
    borderWidth={borderWidth}
    avatarSize={size * 0.55}
  />
)
