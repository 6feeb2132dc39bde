/*
 * Searches foods by a typed term and lists what is found as cards, under a fixed warning. The term
 * goes to useFoundFoods, whose foods and search state are turned into rows of several kinds, and
 * renderRow draws a row by its kind. Reaching the end of the list asks for further foods, and the
 * last row tells how that search stands. What the baby reacts to and whether a food has meals
 * decide together if a card can be chosen; the press itself is left to the caller.
 */
import Info from 'lucide-react-native/icons/info'
import { useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FoodsAndSeries, Known, SkillFoodOption } from '@/core/rest'
import { selectHighRiskFoodsIds, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { type AllergenKnowledge, mayBeOffered, reactionTo } from '@/model/path'
import { AeroSearchBar, aeroTheme, Loading, LoadingFailed, Rows, Text } from '@/ui'
import { type FoodsRow, Placeholder, type PlaceholderRow, placeholders, rowsOfFoods } from '../foodRows'
import { FoodChoice } from './FoodChoice'
import { useFoundFoods } from './useFoundFoods'

/**
 * One union for the whole list, told apart by kind: the switch in renderRow narrows by it, so a
 * new kind needs a case there too.
 */
type Row = FoodsRow | PlaceholderRow | { id: string; kind: 'warning' | 'more' | 'failed' | 'banner' }

interface FoodsToExploreProps {
  offer: FoodsAndSeries | undefined
  knowledge: AllergenKnowledge | undefined
  needs: Known<unknown>
  triedIds: readonly string[]
  width: number
  onPress: (food: SkillFoodOption, hasMeals: boolean) => void
}

/** All foods of the database, to add some that the skill doesn't propose. */
export function FoodsToExplore({ offer, knowledge, needs, triedIds, width, onPress }: FoodsToExploreProps) {
  const [term, setTerm] = useState('')
  const highRisk = useAppSelector(selectHighRiskFoodsIds)
  // Foods from the search may lack meals, so withMeals holds the ids of those that have them and
  // is asked for each card.
  const { foods, withMeals, isSearching, hasFailed, searchAgain, searchFurther } = useFoundFoods(term, offer, knowledge)
  useLanguage()

  // Nobody can tell yet what the baby reacts to.
  const isEarly = (!knowledge && needs.state === 'loading') || (isSearching && foods.length === 0)
  const rows = useMemo((): Row[] => {
    // The order matters: a running search shows the spinner even if hasFailed is set, a failure
    // comes next, and the banner closes the list only when neither holds. With 4 foods and a
    // search under way, the rows are the warning, the foods and then 'more'.
    const end = isSearching ? 'more' : hasFailed ? 'failed' : 'banner'
    return [
      { id: 'warning', kind: 'warning' },
      ...(isEarly ? placeholders('found', 6) : [...rowsOfFoods('found', foods), { id: end, kind: end } as const]),
    ]
  }, [isEarly, isSearching, hasFailed, foods])

  const skillName = offer?.skillMetadata?.title ?? ''
  const renderRow = useCallback(
    (row: Row) => {
      switch (row.kind) {
        case 'warning':
          return (
            <Card
              title={translate('tastara.addFoodsExploreMore.warning.title', { skillName })}
              text={translate('tastara.addFoodsExploreMore.warning.description', { skillName })}
            />
          )
        case 'placeholder':
          return <Placeholder width={width} />
        case 'more':
          return <Loading />
        case 'failed':
          return <LoadingFailed onRetry={searchAgain} />
        case 'banner':
          return (
            <Card
              title={translate('tastara.addFoodsExploreMore.searchBanner.title')}
              text={translate('tastara.addFoodsExploreMore.searchBanner.description')}
            />
          )
        case 'foods':
          return (
            <View style={styles.foods}>
              {row.foods.map((food) => {
                const reaction = knowledge && reactionTo(food, knowledge)
                // A food without meals can't be chosen, whatever the knowledge says. The flag also
                // goes along with the press, so that the caller can tell this case from a food
                // that is barred by a reaction. Without knowledge, as after a failed load, the
                // meals alone decide.
                const hasMeals = withMeals.has(food.sys.id)
                return (
                  <FoodChoice
                    key={food.sys.id}
                    food={food}
                    width={width}
                    isTried={triedIds.includes(food.sys.id)}
                    isHighRisk={highRisk.includes(food.sys.id)}
                    reaction={reaction}
                    canBeChosen={hasMeals && (!knowledge || mayBeOffered(food, knowledge))}
                    onPress={() => onPress(food, hasMeals)}
                  />
                )
              })}
            </View>
          )
      }
    },
    [skillName, width, searchAgain, knowledge, withMeals, triedIds, highRisk, onPress],
  )

  // The search bar stands outside the rows, so it stays in place while they scroll and isn't drawn
  // again as one of them.
  return (
    <>
      <View style={styles.search}>
        <AeroSearchBar searchValue={term} onTextChange={setTerm} placeholder={translate('search.search')} />
      </View>
      <Rows rows={rows} renderRow={renderRow} onEndReached={searchFurther} contentContainerStyle={styles.content} />
    </>
  )
}

/**
 * The prop text is renamed to words, because text is also the name of the theme's type styles in
 * this module.
 */
const Card = ({ title, text: words }: { title: string; text: string }) => (
  <View style={styles.card}>
    <Info size={20} color={colors.brandPrimary} />
    <View style={styles.texts}>
      <Text numberOfLines={2} text={title} style={styles.title} />
      <Text text={words} style={styles.text} />
    </View>
  </View>
)

/**
 * Card may stand above this, since it reads colors only when it is drawn. The styles below read
 * both while the module loads, so this line has to come before them.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  search: { paddingHorizontal: 20, paddingTop: 8 },
  content: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  foods: { flexDirection: 'row', gap: 16, marginBottom: 16 },
  card: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 20,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.warningTertiary,
  },
  texts: { flex: 1, gap: 2 },
  title: { ...text.semibold.sm, color: colors.brandPrimary },
  text: { ...text.regular.sm, color: colors.textLighter },
})
