/*
 * Opens a sheet that asks for a list's name, for a new list as well as for a rename. The caller's
 * onSave does the writing; the sheet only hands it the trimmed text and shows the busy state and
 * the failure that useOpenSheet keeps. The text lives in ListNameSheet, while ListNameForm is
 * given everything through props, so it can be drawn elsewhere with another owner of the text.
 */
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { LONGEST_NAME } from '@/common/recipes'
import { translate, useLanguage } from '@/i18n'
import { AeroBottomSheet, AeroButton, AeroTextField, aeroTheme, ErrorNote, openSheet, Text, useOpenSheet } from '@/ui'

interface ListName {
  /** Whose list it is. */
  babyId: string
  /** The list that gets another name; without one a list is made. */
  renamed?: { listId: string; listTitle: string }
  /** Answers whether the service took it, or why it never will. */
  onSave: (name: string) => Promise<boolean | string>
}

/** Of a sheet that asks for the name of a list. */
export const nameTitle = { ...aeroTheme.text.semibold['3xl'], fontSize: 25 }

/** Asks for the name of a list. */
export const askForListName = (asked: ListName) =>
  openSheet(`name of ${asked.renamed?.listId ?? `a new list of ${asked.babyId}`}`, <ListNameSheet {...asked} />)

/**
 * A rename starts from the present title, a new list from an empty field. Spaces around the name
 * are cut on saving, so ' Soups ' is handed on as 'Soups'.
 */
function ListNameSheet({ renamed, onSave }: ListName) {
  const [text, setText] = useState(renamed?.listTitle ?? '')
  const { sheet, save } = useOpenSheet()
  useLanguage()
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet.sheet}
      title={translate(renamed ? 'recipes.editList' : 'tastara.recipesTab.listsTab.createListBottomSheet.title')}
      titleStyle={nameTitle}
      onDismiss={sheet.onDismiss}
    >
      <ListNameForm
        text={text}
        onText={setText}
        button={translate(renamed ? 'recipes.saveList' : 'recipes.addNewList')}
        isSaving={sheet.isBusy}
        failure={sheet.failure}
        onSave={() => save(() => onSave(text.trim()))}
      />
    </AeroBottomSheet>
  )
}

interface ListNameFormProps {
  text: string
  onText: (text: string) => void
  button: string
  isSaving: boolean
  /**
   * False or an empty text shows no note.
   */
  failure: string | false
  onSave: () => void
}

/**
 * The button stays disabled while the text is blank, so a name of spaces alone never reaches
 * onSave. The field is locked during a save, so what is shown remains what was sent.
 */
export function ListNameForm({ text, onText, button, isSaving, failure, onSave }: ListNameFormProps) {
  const save = () => {
    // The keyboard goes first, so that it doesn't cover a failure note under the field.
    Keyboard.dismiss()
    onSave()
  }
  return (
    <View style={styles.form}>
      <Text tx="tastara.recipesTab.listsTab.createListBottomSheet.description" style={styles.description} />
      <AeroTextField
        autoFocus
        label={translate('tastara.recipesTab.listsTab.createListBottomSheet.inputLabel')}
        placeholder={translate('tastara.recipesTab.listsTab.createListBottomSheet.inputPlaceholder')}
        maxLength={LONGEST_NAME}
        autoCorrect={false}
        returnKeyType="done"
        editable={!isSaving}
        value={text}
        onChangeText={onText}
      />
      {failure ? <ErrorNote text={failure} /> : null}
      <AeroButton text={button} disabled={!text.trim()} loading={isSaving} onPress={save} />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  description: { ...aeroTheme.text.regular.base, textAlign: 'center', color: aeroTheme.colors.textLighter },
})
