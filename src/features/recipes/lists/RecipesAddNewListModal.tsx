/*
 * A modal form that creates a list, or renames the one passed as `item`. Saving goes back at once
 * and leaves the request to orOfferAgain, which tells of a failure in a toast. The request is
 * dispatched on the store through `initiate`, so it doesn't need this component to stay mounted.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LONGEST_NAME } from '@/common/recipes'
import { goBack, useParams } from '@/core/navigation'
import { recipesApi } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, AeroTextField, aeroTheme, ModalPage, Text } from '@/ui'
import { orOfferAgain } from './orOfferAgain'

const { createList, editList } = recipesApi.endpoints

/** Makes a list, or gives one another name. It closes before the service has answered. */
export function RecipesAddNewListModal() {
  const { item } = useParams('RecipesAddNewListModal')
  const babyId = useAppSelector(selectActiveBabyId)
  const [listTitle, setListTitle] = useState(item?.listTitle ?? '')
  useLanguage()

  // Each call starts a new request, so it can serve as the retry too. It closes over the title and
  // the baby of the render in which save was pressed, and a retry sends those same values. A new
  // list starts without recipes.
  function write() {
    return item
      ? store.dispatch(editList.initiate({ babyId, listId: item.listId, listTitle }))
      : store.dispatch(createList.initiate({ babyId, listTitle, recipeIds: [] }))
  }
  function save() {
    goBack()
    // Nobody waits for the promise, since the page is already closing; the toast is the only sign
    // of a failure.
    void orOfferAgain(write)
  }

  return (
    <ModalPage>
      <View style={styles.form}>
        <Text accessibilityRole="header" tx={item ? 'recipes.editList' : 'recipes.newList'} style={styles.title} />
        <AeroTextField
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={LONGEST_NAME}
          placeholder={translate('recipes.listName')}
          value={listTitle}
          onChangeText={setListTitle}
        />
        <Text tx="recipes.createNewListDescription" style={styles.description} />
        <AeroButton
          text={translate(item ? 'recipes.saveList' : 'recipes.addNewList')}
          disabled={!listTitle.trim()}
          onPress={save}
        />
      </View>
    </ModalPage>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  form: { gap: 24, paddingTop: 8, paddingHorizontal: 24, paddingBottom: 24 },
  title: { ...text.bold.base, textAlign: 'center', color: colors.brandPrimary },
  description: { ...text.regular.sm, color: colors.brandPrimary },
})
