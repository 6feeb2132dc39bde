import { StyleSheet, View } from 'react-native'
import { colors } from '@/ui'
import { AVATAR_COMPONENTS } from '../avatarDrawings'
import { defaultBabyColor, defaultBabyIcon, isAvatarIcon } from '../avatars'

interface BabyItemIconProps {
  icon?: string
  colour?: string
  size: number
  borderWidth: number
}

export const BabyItemIcon = ({ icon, colour, size, borderWidth }: BabyItemIconProps) => {
  const Avatar = AVATAR_COMPONENTS[isAvatarIcon(icon) ? icon : defaultBabyIcon]
  return (
    <View style={[styles.circle, { width: size, height: size, borderWidth, borderColor: colour || defaultBabyColor }]}>
      <Avatar width={32} height={32} color={colors.palette.primary100} />
    </View>
  )
}

const styles = StyleSheet.create({ circle: { borderRadius: 999, alignItems: 'center', justifyContent: 'center' } })
