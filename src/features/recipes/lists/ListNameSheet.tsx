import type { RefObject } from 'react'
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { ErrorNote } from '@/common/path'
import { LONGEST_NAME } from '@/common/recipes'
import { translate, useLanguage } from '@/i18n'
import { AeroBottomSheet, AeroButton, AeroTextField, aeroTheme, type SheetHandle, Text, useBusy } from '@/ui'

interface ListNameSheetProps {
  sheet: RefObject<SheetHandle | null>
  /** The list that gets another name; without one a list is made. */
  renamed?: { listTitle: string }
  /** Answers whether the service took it: the sheet stays with what was typed if not. */
  onSave: (name: string) => Promise<boolean>
  onDismiss?: () => void
}

/** Asks for the name of a list. */
export function ListNameSheet({ sheet, renamed, onSave, onDismiss }: ListNameSheetProps) {
  useLanguage()
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet}
      title={translate(renamed ? 'recipes.editList' : 'tastara.recipesTab.listsTab.createListBottomSheet.title')}
      onDismiss={onDismiss}
    >
      {/* Drawn anew whenever the sheet opens, so nothing is left of what was typed before. */}
      <NameForm
        name={renamed?.listTitle ?? ''}
        button={translate(renamed ? 'recipes.saveList' : 'recipes.addNewList')}
        onSave={async (name) => {
          const isSaved = await onSave(name)
          if (isSaved) sheet.current?.dismiss()
          return isSaved
        }}
      />
    </AeroBottomSheet>
  )
}

type NameFormProps = { name: string; button: string; onSave: (name: string) => Promise<boolean> }

function NameForm({ name, button, onSave }: NameFormProps) {
  const [text, setText] = useState(name)
  const [hasFailed, setHasFailed] = useState(false)
  const [isSaving, save] = useBusy(async () => {
    Keyboard.dismiss()
    setHasFailed(false)
    setHasFailed(!(await onSave(text.trim())))
  })
  return (
    <View style={styles.form}>
      <Text tx="tastara.recipesTab.listsTab.createListBottomSheet.description" style={styles.description} />
      <AeroTextField
        label={translate('tastara.recipesTab.listsTab.createListBottomSheet.inputLabel')}
        placeholder={translate('tastara.recipesTab.listsTab.createListBottomSheet.inputPlaceholder')}
        maxLength={LONGEST_NAME}
        autoCorrect={false}
        returnKeyType="done"
        editable={!isSaving}
        value={text}
        onChangeText={setText}
      />
      {hasFailed && <ErrorNote text={translate('library.errorTitle')} />}
      <AeroButton text={button} disabled={!text.trim()} loading={isSaving} onPress={save} />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  description: { ...aeroTheme.text.regular.base, textAlign: 'center', color: aeroTheme.colors.textLighter },
})
