/*
 * Shows the meals from useMadeMeals as cards that all start out selected, lets the parent take
 * some out and puts the rest on the shopping list. State holds just the ids that were refused; the
 * chosen meals are derived from it, turned into shopping items and given to useAddToShoppingList.
 * That hook does the saving and calls back with the finished message, which goes along to the
 * shopping list tab.
 */
import { useLayoutEffect, useMemo, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { LeftOut } from '@/common/reactions/LeftOut'
import { useMadeMeals } from '@/common/skill-choice'
import { navigate, Routes, useNavigation, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { chosenMeal } from '@/model/allergens'
import { getImageUrl } from '@/model/records'
import { toggled } from '@/model/toggled'
import { AeroButton, AeroMealCard, aeroTheme, ErrorNote, Text } from '@/ui'
import { BottomPanel } from '../BottomPanel'
import { useAddToShoppingList } from './useAddToShoppingList'

/** The meals of a new skill, to be shopped for. */
export function ConfirmMealsForShoppingListScreen() {
  const { skillId } = useParams(Routes.confirmMealsForShoppingList)
  const { meals, leftOut } = useMadeMeals()
  // Refusals are kept instead of choices, so a meal that turns up in meals later is selected
  // without further work. With meals a, b and c and b refused, a and c are chosen.
  const [refused, setRefused] = useState<readonly string[]>([])
  // The filter keeps the same meal objects, which is why the cards below can ask
  // chosen.includes(meal) by identity.
  const chosen = useMemo(() => meals.filter(({ sys }) => !refused.includes(sys.id)), [meals, refused])
  const navigation = useNavigation()
  useLanguage()

  const title = translate('tastara.confirmMealsForShoppingList.title')
  // A layout effect sets the header's title before the screen is painted, and runs again when the
  // translated text changes.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  // The items are memoised because the hook splits them in a memo of its own, which a new array on
  // each render would defeat.
  const { isSaving, failure, add } = useAddToShoppingList({
    refusal: translate('tastara.mealPlanWeek.addToShoppingListError'),
    items: useMemo(() => chosen.map(chosenMeal), [chosen]),
    skillId,
    // The way back goes through the foodsSelection route with this screen named inside it, and
    // takes skillId along because the screen reads it from its params.
    comeBack: () =>
      navigate(Routes.foodsSelection, { screen: Routes.confirmMealsForShoppingList, params: { skillId } }),
    messageOf: (count) => translate('tastara.confirmMealsForShoppingList.addToShoppingListSuccess', { count }),
    onAdded: (toastMessage) =>
      navigate(Routes.shoppingMealPlan, { initialTab: 'shoppingList', toastMessage, toastType: 'success' }),
  })
  return (
    <View style={styles.page}>
      <ReactionsNotKnown />
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" tx="tastara.confirmMealsForShoppingList.heading" style={styles.title} />
        <Text tx="tastara.confirmMealsForShoppingList.description" style={styles.description} />
        {meals.map((meal) => {
          // The updater form works on the latest ids, so quick presses in a row don't overwrite
          // each other. Card and selection button share it, and a second press brings the meal
          // back.
          const toggle = () => setRefused((ids) => toggled(ids, meal.sys.id))
          return (
            <AeroMealCard
              key={meal.sys.id}
              src={getImageUrl(meal.featureImage)}
              title={meal.title}
              reaction={undefined}
              selectionMode
              isSelected={chosen.includes(meal)}
              selectionButtonOnPress={toggle}
              onPress={toggle}
            />
          )
        })}
      </ScrollView>
      <BottomPanel>
        <LeftOut things={leftOut} />
        {failure ? <ErrorNote text={failure} /> : null}
        <AeroButton
          text={translate('tastara.confirmMealsForShoppingList.addToShoppingList', { count: chosen.length })}
          disabled={chosen.length === 0}
          loading={isSaving}
          onPress={add}
        />
      </BottomPanel>
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  content: { gap: 20, paddingHorizontal: 20, paddingTop: 32, paddingBottom: 30 },
  title: { ...text.semibold['2xl'], textAlign: 'center', color: colors.brandPrimary },
  description: { ...text.regular.base, marginTop: -12, textAlign: 'center', color: colors.textLighter },
})
