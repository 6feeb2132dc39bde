/*
 * Shows every entry of `iconRegistry` with its key below it, so a new entry appears without a
 * change to the list here.
 */
import { Image, StyleSheet, View } from 'react-native'
import { Icon, type IconKey, type IconPictureKey, iconRegistry } from '../../pictures'
import { Text } from '../../text'
import { colors } from '../../tokens'
import { Sample } from '../Sample'

const keys = Object.keys(iconRegistry) as (IconKey | IconPictureKey)[]
/**
 * Tells the entries drawn with `Image` from those drawn with `Icon`, for the compiler too. The
 * keys are written out by hand: another picture in the registry has to be added here, or it would
 * go to `Icon`.
 */
const isPicture = (key: IconKey | IconPictureKey): key is IconPictureKey => ['check', 'hidden', 'view'].includes(key)

export const IconsPage = () => (
  <Sample name="iconRegistry">
    <View style={styles.icons}>
      {keys.map((key) => (
        <View key={key} style={styles.icon}>
          {isPicture(key) ? (
            <Image source={iconRegistry[key]} tintColor={colors.text} style={styles.picture} />
          ) : (
            <Icon icon={key} color={colors.text} size={28} />
          )}
          <Text size="xs" text={key} numberOfLines={1} />
        </View>
      ))}
    </View>
  </Sample>
)

/**
 * A third of the width each puts three icons in a row.
 */
const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24 },
  icon: { width: '33.3%', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  picture: { width: 28, height: 28 },
})
