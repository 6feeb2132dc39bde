/*
 * Checks the icon's name and fills in the colour before `AvatarRing` draws them.
 */
import { AvatarRing } from '../AvatarRing'
import { defaultBabyColor, knownIcon } from '../avatars'

interface BabyItemIconProps {
  icon?: string
  colour?: string
  size: number
  borderWidth: number
}

/**
 * `||` also catches the empty string, which `getBaby` returns for a baby without a colour.
 */
export const BabyItemIcon = ({ icon, colour, ...ring }: BabyItemIconProps) => (
  <AvatarRing icon={knownIcon(icon)} color={colour || defaultBabyColor} {...ring} />
)
