/*
 * Lets the parent pick recommended meals, search hits and foods typed in by hand, and then sends
 * the choice on. The choice lives in the route's selectedItems, which ticks and own foods rewrite
 * through pick; the search text is local state. A blank search shows own foods and recommended
 * meals, any other text shows the hits, and picked things missing from either follow at the end.
 * Confirming either saves at once or leads to the page for amounts.
 */
import { useCallback, useMemo, useState } from 'react'
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native'
import { OwnFoodRow, TickButton, useOwnItem } from '@/common/picking'
import { ReactionsNotKnown, useReactions } from '@/common/reactions/answer'
import { LeftOut } from '@/common/reactions/LeftOut'
import { MealsNotKnown } from '@/common/recipes'
import { navigate, Routes, useNavigation, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { afterPress, partChoice } from '@/model/allergens'
import type { ShoppingListSelectedItem } from '@/model/shopping'
import { AeroButton, AeroSearchBar, aeroTheme, ErrorNote, LoadingFailed, Screen, Text } from '@/ui'
import { BottomPanel } from '../BottomPanel'
import { ItemPicture } from '../ItemPicture'
import { PageTitle } from '../PageTitle'
import { PickedRow } from './PickedRow'
import { useAddPicked } from './useAddPicked'
import { useFoundToBuy } from './useFoundToBuy'
import { useRecommendedMeals } from './useRecommendedMeals'

/**
 * One constant serves as the default choice, because a new empty array on each render would make
 * the memos and callbacks that depend on picked run anew.
 */
const NOTHING: readonly ShoppingListSelectedItem[] = []

/** The service tells what is on the list by its id: the same can be bought again next week. */
const ownItem = (title: string): ShoppingListSelectedItem => ({
  id: `custom-${Date.now()}`,
  title,
  type: 'food',
  isCustom: true,
})

/** Picks meals, foods and what the parent types in. Meals alone go on the list at once, foods get an amount first. */
export function ShoppingListSearchScreen() {
  const { skillId, selectedItems: picked = NOTHING } = useParams(Routes.shoppingListSearch)
  const { setParams } = useNavigation()
  const [text, setText] = useState('')
  // Spaces alone count as blank, in step with useFoundToBuy, which doesn't search for them either.
  const isBlank = !text.trim()
  const { found, contents: foundContents } = useFoundToBuy(text)
  const reactions = useReactions()
  const { meals: recommended, contents } = useRecommendedMeals()
  const own = useOwnItem(picked, ownItem)
  // Takes own.all instead of picked, the same array that the add button stores, so the count and
  // the saving go by it too.
  const { left, leftOut, isAdding, failure, addPicked } = useAddPicked(own.all, skillId)
  useLanguage()

  const pick = useCallback(
    (items: readonly ShoppingListSelectedItem[]) => setParams({ selectedItems: items }),
    [setParams],
  )

  const items = useMemo(() => {
    // The filter makes a new array, so reversing it leaves the params untouched. Own foods later
    // in the choice come first in the list.
    const own = picked.filter(({ isCustom }) => isCustom).reverse()
    // While a search is loading or has failed there are no hits, and the page shows a spinner or a
    // retry in place of the list.
    const first = isBlank ? [...own, ...recommended] : found.state === 'known' ? found.data : NOTHING
    // Picked things that aren't among the first stay reachable for unticking, and the id check
    // keeps a row from appearing twice. With a and b picked and hits b and d, the list reads b, d,
    // a. Own foods are skipped here, so during a search they stay picked but out of view.
    const others = picked.filter(({ id, isCustom }) => !isCustom && first.every((item) => item.id !== id))
    return [...first, ...others]
  }, [picked, isBlank, recommended, found])

  // Only what partChoice leaves gets a tick. Something picked that it sorts out shows as unticked,
  // though it is still in the params.
  const chosen = useMemo(() => new Set(partChoice(picked, reactions).left.map(({ id }) => id)), [picked, reactions])
  // Depends on picked because each press computes the next choice from it; an older callback would
  // undo the ticks made since.
  const renderRow = useCallback(
    ({ item }: { item: ShoppingListSelectedItem }) => (
      <PickedRow item={item} drawing="custom">
        <TickButton
          title={item.title}
          isChosen={chosen.has(item.id)}
          onPress={() => pick(afterPress(picked, item, reactions))}
        />
      </PickedRow>
    ),
    [picked, pick, chosen, reactions],
  )

  // Stores the choice first, then clears the text for an own food. The steps after that use left
  // and own.all from this render, so clearing the field doesn't change what is sent.
  const goOn = () => {
    pick(own.all)
    own.row.onText(undefined)
    // A single food among what is left is enough to ask for amounts. An empty left would pass this
    // test too, but the button is disabled then. The next page gets the whole choice and splits it
    // again itself.
    if (left.every(({ type }) => type === 'recipe')) addPicked()
    else navigate(Routes.shoppingListQuantities, { selectedItems: own.all, skillId })
  }
  return (
    <Screen statusBarStyle="light" contentContainerStyle={styles.page}>
      <PageTitle isCentred title={translate('tastara.shoppingListSearch.title')} />
      <View style={styles.top}>
        <AeroSearchBar
          searchValue={text}
          onTextChange={setText}
          placeholder={translate('tastara.shoppingListSearch.searchPlaceholder')}
        />
        {(isBlank || own.hasText) && (
          <OwnFoodRow
            picture={<ItemPicture kind="custom" isRound={false} />}
            placeholder={translate('tastara.shoppingListSearch.customFood.placeholder')}
            {...own.row}
            onAdd={() => pick(own.all)}
          />
        )}
      </View>
      <ReactionsNotKnown />
      <MealsNotKnown contents={isBlank ? contents : foundContents} />
      <View style={styles.top}>
        {isBlank && recommended.length > 0 && (
          <Text accessibilityRole="header" tx="tastara.shoppingListSearch.recommendedForYou" style={styles.heading} />
        )}
      </View>
      {!isBlank && found.state === 'failed' ? (
        <View style={styles.fill}>
          <LoadingFailed onRetry={found.retry} />
        </View>
      ) : !isBlank && found.state === 'loading' ? (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color={colors.brandPrimary} />
        </View>
      ) : (
        <FlatList
          data={items}
          keyExtractor={({ id }) => id}
          renderItem={renderRow}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={
            isBlank ? null : <Text accessibilityRole="alert" tx="tastara.tracker.noResults" style={styles.nothing} />
          }
          contentContainerStyle={styles.list}
          style={styles.fill}
        />
      )}
      <BottomPanel>
        <LeftOut things={leftOut} />
        {failure ? <ErrorNote text={failure} /> : null}
        <AeroButton
          text={translate('common.confirmSelection', { count: left.length })}
          disabled={left.length === 0}
          loading={isAdding}
          onPress={goOn}
        />
      </BottomPanel>
    </Screen>
  )
}

const { colors, text: type } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { paddingHorizontal: 20 },
  heading: { ...type.semibold.lg, marginTop: 16, color: colors.brandPrimary },
  fill: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { paddingHorizontal: 20, paddingBottom: 24 },
  nothing: { ...type.regular.base, paddingVertical: 48, textAlign: 'center', color: colors.textLighter },
})
