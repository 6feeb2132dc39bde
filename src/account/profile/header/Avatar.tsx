import { StyleSheet, View } from 'react-native'
import { colors } from '@/ui'
import { AVATAR_COMPONENTS } from '../../babies/avatarDrawings'
import { getRingColor, isAvatarIcon } from '../../babies/avatars'

/** A baby on the profile: an icon that the app doesn't know leaves the ring empty. */
export const Avatar = ({ baby }: { baby: { icon?: string; colour?: string } }) => {
  const Drawing = isAvatarIcon(baby.icon) ? AVATAR_COMPONENTS[baby.icon] : null
  return (
    <View style={[styles.ring, { borderColor: getRingColor(baby) }]}>
      {Drawing && <Drawing width={32} height={32} color={colors.palette.primary100} />}
    </View>
  )
}

const styles = StyleSheet.create({
  ring: { width: 60, height: 60, borderRadius: 30, borderWidth: 3, alignItems: 'center', justifyContent: 'center' },
})
