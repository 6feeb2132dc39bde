/*
 * Draws a baby's ring, putting the default colour in place of a missing or empty one; size and
 * border pass through.
 */
import { defaultBabyColor, knownIcon } from '@/model/babies'
import { AvatarRing } from '../AvatarRing'

interface BabyItemIconProps {
  icon?: string
  colour?: string
  size: number
  borderWidth: number
}

export const BabyItemIcon = ({ icon, colour, ...ring }: BabyItemIconProps) => (
  <AvatarRing icon={knownIcon(icon)} color={colour || defaultBabyColor} {...ring} />
)
