/*
 * Lists the icon registry and the drawn icons as captioned grids, taking names from the objects'
 * keys so that new entries appear by themselves.
 */
import { Image, StyleSheet, View } from 'react-native'
import { allergenDrawings } from '@/common/path'
import {
  AllergenFrame,
  Divider,
  foodDrawings,
  Icon,
  type IconKey,
  type IconPictureKey,
  InProgress,
  iconRegistry,
  Logo,
  NotStarted,
  Present,
  TryLater,
  TryLaterAdded,
} from '@/ui/pictures'
import { Text } from '@/ui/text'
import { colors } from '@/ui/tokens'
import { Sample } from '../Sample'

/**
 * `Object.keys` returns plain strings; the cast restores the key types.
 */
const keys = Object.keys(iconRegistry) as (IconKey | IconPictureKey)[]
/**
 * Type guard that sends image sources to `Image` and the rest to `Icon`. The three names are kept
 * by hand: a further picture key must be added here or it would go to `Icon`.
 */
const isPicture = (key: IconKey | IconPictureKey): key is IconPictureKey => ['check', 'hidden', 'view'].includes(key)

/**
 * On equal names the later entry replaces the earlier one.
 */
const drawings = {
  ...foodDrawings,
  ...allergenDrawings,
  AllergenFrame,
  InProgress,
  NotStarted,
  TryLater,
  TryLaterAdded,
}

/**
 * `Drawing` needs its capital letter, or JSX would take it for a host element.
 */
export const IconsPage = () => (
  <>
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
    <Sample name="foodDrawings">
      <View style={styles.icons}>
        {Object.entries(drawings).map(([name, Drawing]) => (
          <View key={name} style={styles.icon}>
            <Drawing color={colors.text} width={28} height={28} />
            <Text size="xs" text={name} numberOfLines={1} />
          </View>
        ))}
      </View>
    </Sample>
    <Sample name="Logo, Present, Divider">
      <Logo />
      <Present />
      <Divider />
    </Sample>
  </>
)

/**
 * Three columns of 33.3% stay just under the full width.
 */
const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24 },
  icon: { width: '33.3%', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  picture: { width: 28, height: 28 },
})
