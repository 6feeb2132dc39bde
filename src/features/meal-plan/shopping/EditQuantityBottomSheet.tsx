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
  SheetGrip,
  Text,
  useBusy,
  useSheetOf,
} from '@/ui'
import { UnitField } from './UnitField'

type Item = { id: string; title: string; amount: number | string; unit: string }

interface EditQuantityBottomSheetProps {
  /** The sheet is open while there is one. */
  item?: Item
  /** After every close. */
  onClose: () => void
  /** Resolves to whether the sheet can close; until then it waits, and afterwards it keeps what was typed. */
  onSave: (id: string, quantity: string, unit: string) => boolean | Promise<boolean>
}

const HEIGHTS = ['50%', '85%'] as const

/** How much of something is to be bought. */
export function EditQuantityBottomSheet({ item, onClose, onSave }: EditQuantityBottomSheetProps) {
  const { sheet, shown } = useSheetOf(item)
  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel={shown?.title}
      snapPoints={HEIGHTS}
      enableDynamicSizing={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      handleComponent={SheetGrip}
      backdropComponent={AeroBottomSheetBackdrop}
      onDismiss={onClose}
    >
      <BottomSheetView style={styles.content}>
        {shown && (
          <Amount
            key={shown.id}
            item={shown}
            onTyping={() => sheet.current?.snapToIndex(1)}
            onSave={async (quantity, unit) => {
              if (await onSave(shown.id, quantity, unit)) sheet.current?.dismiss()
            }}
          />
        )}
      </BottomSheetView>
    </BottomSheetModal>
  )
}

interface AmountProps {
  item: Item
  /** The keyboard comes or goes. */
  onTyping: () => void
  onSave: (quantity: string, unit: string) => Promise<void>
}

function Amount({ item, onTyping, onSave }: AmountProps) {
  const [quantity, setQuantity] = useState(String(item.amount))
  const [unit, setUnit] = useState(item.unit)
  const [isSaving, save] = useBusy(() => onSave(quantity, unit))
  useLanguage()
  return (
    <>
      <Text accessibilityRole="header" text={item.title} style={styles.title} />
      <View style={styles.columns}>
        <View style={styles.column}>
          <AeroTextField
            label={translate('tastara.shoppingListQuantities.quantity')}
            placeholder="1"
            // Fractions need the slash, which a keyboard of digits lacks.
            keyboardType="numbers-and-punctuation"
            selectTextOnFocus
            value={quantity}
            onChangeText={setQuantity}
            onFocus={onTyping}
            onBlur={onTyping}
          />
        </View>
        <View style={styles.column}>
          <UnitField unit={unit} quantity={parseQuantityForPlural(quantity)} onChange={setUnit} />
        </View>
      </View>
      <AeroButton text={translate('tastara.shoppingListQuantities.save')} loading={isSaving} onPress={save} />
    </>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 12, paddingHorizontal: 20, paddingBottom: 40 },
  title: { ...text.bold['2xl'], textAlign: 'center', color: colors.brandPrimary },
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1 },
})
