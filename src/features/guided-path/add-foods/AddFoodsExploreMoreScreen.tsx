/*
 * Lets a parent choose from a longer list for a skill: foods, or allergens when the route asks for
 * them. The offer, the foods tried and the allergen knowledge are read here once and shared by
 * whichever list is shown. A press goes to useChoosing, and the question it returns is handed to
 * Questions, which calls closeQuestion at its end. The title in the header follows the same switch
 * between foods and allergens.
 */
import { useEffect, useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { getHighRiskFoodsIds } from '@/content/keptInSettings'
import { Routes, useNavigation, useParams } from '@/core/navigation'
import { useGetFoodsAndSeriesQuery, useGetFoodsTriedQuery } from '@/core/rest'
import { areHighRiskFoodsKnown, selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { FIRST_SKILL } from '@/model/path'
import { aeroTheme } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { AllergensToExplore } from './AllergensToExplore'
import { FoodsToExplore } from './FoodsToExplore'
import { Questions } from './Questions'
import { SelectionBar } from './SelectionBar'
import { useAllergenKnowledge } from './useAllergenKnowledge'
import { useChoosing } from './useChoosing'

/**
 * One shared array, so that triedIds stays the same value from render to render while nothing is
 * loaded.
 */
const NONE: string[] = []

/** Without the dangerous foods nothing could be warned of. */
function useHighRiskFoods() {
  const dispatch = useAppDispatch()
  const isMissing = !useAppSelector(areHighRiskFoodsKnown)
  // The ids are requested only if the store lacks them when the page opens. Once they arrive
  // isMissing turns false, and the effect runs again without a request.
  useEffect(() => {
    if (isMissing) dispatch(getHighRiskFoodsIds())
  }, [dispatch, isMissing])
}

/** More foods for a skill than it proposes, or more allergens. What is chosen here shows on the page before. */
export function AddFoodsExploreMoreScreen() {
  const { skillId, exploreMoreAllergens = false } = useParams(Routes.addFoodsExploreMore)
  const navigation = useNavigation()
  const babyId = useAppSelector(selectActiveBabyId)
  const skill = { babyId, skillId }
  // currentData is undefined while another baby or skill loads, whereas data would still hold the
  // previous answer. So no foods of the former skill show up in between.
  const { currentData: offer } = useGetFoodsAndSeriesQuery(skill)
  const triedIds = useGetFoodsTriedQuery({ babyId }).currentData?.foods.foodsTriedIds ?? NONE
  const { knowledge, needs } = useAllergenKnowledge(babyId)
  const { pressFood, pressAllergen, question, closeQuestion } = useChoosing({
    knowledge,
    hasSerie: Boolean(offer?.seriesId),
    isSearch: true,
  })
  // The same sum as in AddFoodsScreen, so the cards of both pages have equal width.
  const width = (useFrameWidth() - 56) / 2
  useHighRiskFoods()
  useLanguage()

  const title = translate(`tastara.addFoods.${exploreMoreAllergens ? 'exploreMoreAllergens' : 'exploreMore'}`)
  // A layout effect runs before the screen is painted, so the header does not show another title
  // first. The title is a dependency, which also covers a change of language.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  const shared = { offer, knowledge, needs, triedIds, width }
  // For foods the notice on reactions is mounted at once; for allergens it waits until the
  // knowledge is there.
  return (
    <View style={styles.page}>
      {(!exploreMoreAllergens || knowledge) && <ReactionsNotKnown needs={needs} />}
      <View style={styles.foods}>
        {exploreMoreAllergens ? (
          <AllergensToExplore {...shared} onPress={pressAllergen} />
        ) : (
          <FoodsToExplore {...shared} onPress={pressFood} />
        )}
      </View>
      <SelectionBar />
      <Questions
        question={question}
        skill={skill}
        isFirstStage={skillId === FIRST_SKILL}
        allergenOfSerie={(id) => knowledge?.allergenOfSerie(id)}
        onClose={closeQuestion}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: aeroTheme.colors.backgroundPrimary },
  foods: { flex: 1 },
})
