/*
 * Opens a sheet in which the quantity and the unit of one item can be changed. Both are kept as
 * drafts in the sheet and reach the caller only through onSave, when the parent presses the
 * answer.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { parseQuantityForPlural } from '@/model/shopping'
import { AeroTextField, openSheet, QuestionSheet, useOpenSheet } from '@/ui'
import { UnitField } from './UnitField'

interface Amount {
  /** Of what is to be bought. */
  item: { id: string; title: string; amount: number | string; unit: string }
  /** Answers whether it is stored. */
  onSave: (quantity: string, unit: string) => boolean | Promise<boolean>
}

/** Asks how much of something is to be bought. */
export const askForAmount = (asked: Amount) =>
  openSheet(`amount of ${asked.item.id}`, <EditQuantityBottomSheet {...asked} />)

function EditQuantityBottomSheet({ item, onSave }: Amount) {
  // The draft stays text, so that something half typed such as "1/" isn't lost; a stored 2 starts
  // as "2". Only UnitField gets it as a number, to choose the plural.
  const [quantity, setQuantity] = useState(String(item.amount))
  const [unit, setUnit] = useState(item.unit)
  // The hook gets the message for a failed save. Below, onSave is wrapped in an async function, so
  // that a plain boolean and a promise both reach save as a promise.
  const { sheet, isSaving, save } = useOpenSheet(translate('tastara.shoppingListTab.editItem.saveError'))
  useLanguage()
  return (
    <QuestionSheet
      {...sheet}
      title={item.title}
      answer={translate('tastara.shoppingListQuantities.save')}
      onAnswer={() => save(async () => onSave(quantity, unit))}
    >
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
          />
        </View>
        <View style={styles.column}>
          <UnitField unit={unit} quantity={parseQuantityForPlural(quantity)} onChange={setUnit} />
        </View>
      </View>
    </QuestionSheet>
  )
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1 },
})
