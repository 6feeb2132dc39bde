import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { parseQuantityForPlural } from '@/model/shopping'
import {
  AeroBottomSheetBackdrop,
  AeroButton,
  AeroTextField,
  aeroTheme,
  BottomSheetModal,
  BottomSheetView,
  ErrorNote,
  openSheet,
  SheetGrip,
  Standing,
  Text,
  useOpenSheet,
} from '@/ui'
import { UnitField } from './UnitField'

interface Amount {
  /** Of what is to be bought. */
  item: { id: string; title: string; amount: number | string; unit: string }
  /** Answers whether it is stored. */
  onSave: (quantity: string, unit: string) => boolean | Promise<boolean>
}

const HEIGHTS = ['50%', '85%'] as const

/** Asks how much of something is to be bought. */
export const askForAmount = (asked: Amount) =>
  openSheet(`amount of ${asked.item.id}`, <EditQuantityBottomSheet {...asked} />)

function EditQuantityBottomSheet({ item, onSave }: Amount) {
  const [quantity, setQuantity] = useState(String(item.amount))
  const [unit, setUnit] = useState(item.unit)
  const { sheet, isSaving, save } = useOpenSheet(translate('tastara.shoppingListTab.editItem.saveError'))
  useLanguage()
  /** The keyboard comes or goes. */
  const makeRoom = () => sheet.sheet.current?.snapToIndex(1)
  return (
    <BottomSheetModal
      ref={sheet.sheet}
      accessibilityLabel={item.title}
      snapPoints={HEIGHTS}
      enableDynamicSizing={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      handleComponent={SheetGrip}
      backdropComponent={AeroBottomSheetBackdrop}
      onDismiss={sheet.onDismiss}
    >
      <BottomSheetView style={styles.content}>
        <Text accessibilityRole="header" text={item.title} style={styles.title} />
        <View style={styles.columns}>
          <View style={styles.column}>
            <AeroTextField
              label={translate('tastara.shoppingListQuantities.quantity')}
              placeholder="1"
              // Fractions need the slash, which a keyboard of digits lacks.
              keyboardType="numbers-and-punctuation"
              selectTextOnFocus
              editable={!isSaving}
              value={quantity}
              onChangeText={setQuantity}
              onFocus={makeRoom}
              onBlur={makeRoom}
            />
          </View>
          <View style={styles.column}>
            <UnitField unit={unit} quantity={parseQuantityForPlural(quantity)} onChange={setUnit} />
          </View>
        </View>
        {sheet.failure ? <ErrorNote text={sheet.failure} /> : null}
        <Standing>
          <AeroButton
            text={translate('tastara.shoppingListQuantities.save')}
            loading={isSaving}
            onPress={() => save(async () => onSave(quantity, unit))}
          />
        </Standing>
      </BottomSheetView>
    </BottomSheetModal>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 12, paddingHorizontal: 20, paddingBottom: 40 },
  title: { ...text.bold['2xl'], textAlign: 'center', color: colors.brandPrimary },
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1 },
})
