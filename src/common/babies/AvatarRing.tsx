import { StyleSheet, View } from 'react-native'
import { isAvatarIcon } from '@/model/babies'
import { colors } from '@/ui'
import { AVATAR_COMPONENTS } from './avatarDrawings'

interface AvatarRingProps {
  icon: string | undefined
  color: string
  size: number
  borderWidth: number
  /** Of the avatar within the ring. */
  avatarSize?: number
  avatarColor?: string
}

/** An avatar in a ring. One that the app doesn't know leaves the ring empty. */
export function AvatarRing(props: AvatarRingProps) {
  const { icon, color, size, borderWidth, avatarSize = 32, avatarColor = colors.palette.primary100 } = props
  const Avatar = isAvatarIcon(icon) ? AVATAR_COMPONENTS[icon] : null
  return (
    <View style={[styles.ring, { width: size, height: size, borderWidth, borderColor: color }]}>
      {Avatar && <Avatar width={avatarSize} height={avatarSize} color={avatarColor} />}
    </View>
  )
}

const styles = StyleSheet.create({ ring: { borderRadius: 999, alignItems: 'center', justifyContent: 'center' } })
