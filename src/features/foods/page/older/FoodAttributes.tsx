/*
 * Draws the facts of a food as rows of label and value, with a button in the corner that opens a
 * sheet explaining them. The outer component draws the box alone while `facts` is undefined and
 * mounts the rows once they are there. A ref joins the button to the sheet, which is mounted
 * beside it.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { getColor, Icon, Text, tw, useBottomSheetModalRef } from '@/ui'
import { type FoodFacts, useFactRows } from '../facts'
import { FoodInfoSheet } from './FoodInfoSheet'

/** What parents ask first about a food, in a box. It keeps its place until the facts have come. */
export const FoodAttributes = ({ facts }: { facts?: FoodFacts }) => (
  <View style={styles.box}>{facts && <Facts {...facts} />}</View>
)

/**
 * A component of its own, so that `useFactRows` runs with facts at hand and no hook sits behind a
 * condition.
 */
function Facts(facts: FoodFacts) {
  const sheet = useBottomSheetModalRef()
  const rows = useFactRows(facts)
  return (
    <>
      {rows.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <Text tx={label} style={[tw('font-sofia-bold text-sm text-primary'), styles.label]} />
          <Text text={value} style={[tw('font-sofia text-sm text-primary'), styles.value]} />
        </View>
      ))}
      <Pressable
        accessibilityRole="button"
        aria-label={translate('spoken.help')}
        onPress={() => sheet.current?.present()}
        style={styles.info}
      >
        <Icon icon="Info" size={18} color={getColor('primary')} />
      </Pressable>
      <FoodInfoSheet ref={sheet} />
    </>
  )
}

/**
 * `minHeight` holds the place of an empty box. The button is positioned absolutely and takes no
 * height from the rows.
 */
const styles = StyleSheet.create({
  box: { minHeight: 100, gap: 4, padding: 16, borderRadius: 12, backgroundColor: getColor('gray-100') },
  row: { flexDirection: 'row', gap: 16 },
  label: { flex: 1 },
  value: { flex: 1 },
  info: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
