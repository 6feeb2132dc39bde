/*
 * Shows the chosen unit in a field and, on a press, a list of common units in a layer above the
 * page. The press measures the field in the window, and that box both opens the list and places
 * it. A choice goes to the caller through onChange, and the field shows it once the caller passes
 * the new unit back in.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { COMMON_UNITS, getUnitDisplayText, textOfUnit } from '@/model/shopping'
import { AnchoredLayer, aeroTheme, type Box, growth, Overlay, Text } from '@/ui'

interface UnitFieldProps {
  /**
   * This is the unit as textOfUnit writes it, not the wording on the screen. One that isn't among
   * the common units still shows in the field, but no row of the list is then marked.
   */
  unit: string
  /** Decides between "cup" and "cups". */
  quantity: number
  onChange: (unit: string) => void
}

/** What something is bought by, out of a list that opens over the field. */
export function UnitField({ unit, quantity, onChange }: UnitFieldProps) {
  // Needed to measure the field at each press, since scrolling or the keyboard may have moved it
  // since the last time.
  const field = useRef<View>(null)
  // Where the field was when it was pressed, and at the same time the sign that the list is open.
  // A box is truthy even at x 0 and y 0, so only undefined means closed.
  const [place, setPlace] = useState<Box>()
  useLanguage()
  const close = () => setPlace(undefined)
  const label = translate('tastara.shoppingListQuantities.unit')
  // Only the wording follows the quantity; the unit held by the caller stays as it is.
  const shown = getUnitDisplayText(unit, quantity)
  return (
    <View style={styles.group}>
      <Text text={label} style={styles.label} />
      <Pressable
        ref={field}
        accessibilityRole="button"
        aria-label={`${label}: ${shown}`}
        aria-expanded={Boolean(place)}
        onPress={() => field.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }))}
        style={[styles.field, place && styles.openField]}
      >
        <Text maxFontSizeMultiplier={growth.mark} numberOfLines={1} text={shown} style={styles.unit} />
        <View style={place && styles.turned}>
          <ChevronDown size={20} color={colors.brandPrimary} />
        </View>
      </Pressable>
      {place && (
        <Overlay name="shopping-unit-list" isModal>
          <View style={styles.dim}>
            <AnchoredLayer anchor={place} onPress={close}>
              {({ x, y, width }) => (
                <View style={[styles.list, { left: x, top: Math.max(8, y - HEIGHT), width }]}>
                  <ScrollView>
                    {COMMON_UNITS.map(textOfUnit).map((each, index) => (
                      <Pressable
                        key={each}
                        accessibilityRole="radio"
                        aria-checked={each === unit}
                        onPress={() => {
                          // Hands over the plain unit, not the singular or plural text of the row,
                          // so that the comparison with unit finds it again when the list is next
                          // opened.
                          onChange(each)
                          close()
                        }}
                        style={[styles.row, index > 0 && styles.further, each === unit && styles.chosen]}
                      >
                        <Text
                          maxFontSizeMultiplier={growth.mark}
                          text={getUnitDisplayText(each, quantity)}
                          style={styles.unit}
                        />
                      </Pressable>
                    ))}
                  </ScrollView>
                </View>
              )}
            </AnchoredLayer>
          </View>
        </Overlay>
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * The greatest height of the list and also how far above the top of the field it starts, so both
 * uses have to share one number. A field at y 520 puts the list at 320, and a full one ends at 520
 * where the field begins. At y 150 the result would be -50, so the list starts at 8 instead and
 * covers the field.
 */
const HEIGHT = 200

const styles = StyleSheet.create({
  group: { gap: 4 },
  label: { ...text.regular.sm, color: colors.brandPrimary },
  field: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
  },
  openField: { borderColor: colors.brandPrimary },
  turned: { transform: [{ rotate: '180deg' }] },
  unit: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  list: {
    position: 'absolute',
    maxHeight: HEIGHT,
    borderRadius: 16,
    backgroundColor: colors.backgroundPrimary,
    overflow: 'hidden',
  },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  further: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.borderPrimary },
  chosen: { backgroundColor: colors.backgroundSecondary },
})
