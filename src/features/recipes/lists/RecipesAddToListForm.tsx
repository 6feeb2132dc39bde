/*
 * Lets the parent put one recipe into an existing list or into a new one named on the spot. The
 * lists come from a query whose loading, failed and known states each have their own view, while
 * the form for a new list can be used in any of them. Both ways go back first and then pass a
 * write to orOfferAgain, so a failure is told in a toast over whatever page is open by then.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LONGEST_NAME } from '@/common/recipes'
import { goBack } from '@/core/navigation'
import { isListSaved, known, type RecipeList, recipesApi, useGetListsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { AeroButton, AeroTextField, aeroTheme, Loading, LoadingFailed, Text } from '@/ui'
import { orOfferAgain } from './orOfferAgain'
import { RecipesListsListItem } from './RecipesListsListItem'

const { createList, editList } = recipesApi.endpoints

/** Files a recipe in one of the parent's lists, or in a new one. It closes before the service has answered. */
export function RecipesAddToListForm({ recipeId }: { recipeId: string }) {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const [listTitle, setListTitle] = useState('')
  // Another parent may have filled the lists since.
  const lists = known(useGetListsQuery(babyId, { refetchOnMountOrArgChange: true }))
  useLanguage()

  // Sends only the recipe to add, not the list's whole contents, so recipes that another parent
  // has added meanwhile aren't overwritten by an older copy. For recipe '9' the change is { add:
  // ['9'] }. A press on a list that isn't saved yet doesn't get here.
  function addTo({ listId }: RecipeList) {
    goBack()
    void orOfferAgain(() => dispatch(editList.initiate({ babyId, listId, add: [recipeId] })))
  }

  // The new list is created with the recipe already in it. One request does both, so a failure
  // can't leave an empty list behind, and a retry repeats the whole step.
  function addToNew() {
    goBack()
    // The arrow function matters: orOfferAgain calls it again for a retry, and a promise that had
    // already been started could not be sent twice.
    void orOfferAgain(() => dispatch(createList.initiate({ babyId, listTitle, recipeIds: [recipeId] })))
  }

  return (
    <View style={styles.form}>
      <Heading title="recipes.addToList" instructions="recipes.addToListInstructions" />
      <View style={styles.lists}>
        {lists.state === 'loading' && <Loading />}
        {lists.state === 'failed' && <LoadingFailed onRetry={lists.retry} />}
        {lists.state === 'known' &&
          lists.data.map((list) => (
            <RecipesListsListItem
              key={list.listId}
              label={list.listTitle}
              recipes={list.recipeIds}
              onClick={() => isListSaved(list) && addTo(list)}
            />
          ))}
      </View>
      <Heading title="recipes.addToNewList" instructions="recipes.addToNewListInstructions" />
      <View style={styles.newList}>
        <AeroTextField
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={LONGEST_NAME}
          placeholder={translate('recipes.listName')}
          value={listTitle}
          onChangeText={setListTitle}
        />
        {/* A list without a name could not be told from the others. */}
        <AeroButton text={translate('common.add')} disabled={!listTitle.trim()} onPress={addToNew} />
      </View>
    </View>
  )
}

/**
 * A centred title over a coloured strip with instructions, used for both halves of the form. Its
 * props are translation keys, not finished texts.
 */
const Heading = ({ title, instructions }: { title: TranslationKey; instructions: TranslationKey }) => (
  <>
    <Text accessibilityRole="header" tx={title} style={styles.title} />
    <View style={styles.strip}>
      <Text tx={instructions} style={styles.instructions} />
    </View>
  </>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  form: { paddingTop: 8, paddingBottom: 24 },
  title: { ...text.bold.base, paddingBottom: 24, textAlign: 'center', color: colors.brandPrimary },
  strip: {
    minHeight: 30,
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 16,
    backgroundColor: colors.backgroundAlternativeTertiary,
  },
  instructions: { ...text.bold.sm, textAlign: 'center', color: colors.backgroundPrimary },
  lists: { minHeight: 120, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 40 },
  newList: { paddingHorizontal: 24, paddingTop: 24, gap: 16 },
})
