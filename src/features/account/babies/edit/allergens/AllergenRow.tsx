/*
 * Draws one allergen as a line with picture, name, status and at most one link. The data comes
 * ready from `rowsOf`, and presses go back to the list through the two callbacks.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { allergenDrawings } from '@/common/path'
import type { TranslationKey } from '@/i18n'
import { mapOfAllergens, type OpenReaction } from '@/model/allergens'
import { colors, Image, imageRegistry, StatusBadge, Text, tw } from '@/ui'
import type { rowsOf } from './rows'

/**
 * Derived from what `rowsOf` returns, so a field that changes there changes here too.
 */
type AllergenRowProps = ReturnType<typeof rowsOf>[number] & {
  onDecide: (open: readonly OpenReaction[]) => void
  onRetry: () => void
}

/**
 * Open reactions come before a retry: a row with one open reaction offers the decision even if
 * `canRetry` is true. The retry link appears once none is open.
 */
export const AllergenRow = ({ id, name, picture, status, open, canRetry, onDecide, onRetry }: AllergenRowProps) => (
  <View style={styles.row}>
    {picture ? (
      <Image source={imageRegistry[picture]} resizeMode="contain" style={styles.picture} />
    ) : (
      <Drawn id={id} />
    )}
    <Text text={name} style={[tw('font-sofia-medium text-sm text-primary'), styles.name]} />
    <View>
      <StatusBadge status={status} showIcon={false} />
    </View>
    {open.length > 0 ? (
      <Link tx="tastara.allergensScreen.status.decide" onPress={() => onDecide(open)} />
    ) : (
      canRetry && <Link tx="common.tryAgain" onPress={onRetry} />
    )}
  </View>
)

/**
 * Stands in where a row has no picture. An id that isn't in the map gets the almond drawing.
 */
const Drawn = ({ id }: { id: string }) => {
  const Drawing = allergenDrawings[mapOfAllergens.find((allergen) => allergen.id === id)?.icon ?? 'almond']
  return (
    <View aria-hidden style={[styles.picture, styles.drawn]}>
      <Drawing width={28} height={28} color={colors.palette.primary100} />
    </View>
  )
}

const Link = ({ tx, onPress }: { tx: TranslationKey; onPress: () => void }) => (
  <Pressable accessibilityRole="button" hitSlop={12} onPress={onPress} style={styles.retry}>
    <Text tx={tx} style={[tw('font-sofia-medium text-sm text-primary'), styles.link]} />
  </Pressable>
)

/**
 * The fixed name width lines up the badges from row to row, and the link takes the room that is
 * left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  picture: { width: 48, height: 48, borderRadius: 8, backgroundColor: '#F5F5F5' },
  drawn: { alignItems: 'center', justifyContent: 'center' },
  name: { width: 81 },
  retry: { flex: 1 },
  link: { textDecorationLine: 'underline', textAlign: 'right' },
})
