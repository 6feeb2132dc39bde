import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useMilestonesTracker } from '@/common/milestones'
import { openTracker, Routes, resetRoot } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { type OrvantaItem, orvantaApi, recipesApi, useGetCurrentOrvantaItemQuery } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'
import { MarkButton } from './MarkButton'

type Serie = NonNullable<OrvantaItem['currentSerie']>

/** The series that this meal ends. */
const finishedBy = (recipeId: string, serie?: Serie) =>
  serie?.recipes?.every(({ sys, isDone }) => isDone || sys.id === recipeId) ? serie : undefined

const celebrate = ({ allergen, allergenImage = '' }: Serie) =>
  resetRoot({
    index: 1,
    routes: [
      { name: Routes.tabs, state: { routes: [{ name: Routes.home }] } },
      { name: Routes.orvantaIntroducedCompleted, params: { allergen, allergenImageUrl: allergenImage } },
    ],
  })

/** For a meal of the older path: it is logged, and may end the series of an allergen. */
export function MarkAsDoneButton({ recipeId }: { recipeId: string }) {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const navigation = useNavigation()
  const { top } = useSafeAreaInsets()
  const { currentData: chapter } = useGetCurrentOrvantaItemQuery({ babyId })
  const { captureCurrentState, checkForNewMilestones } = useMilestonesTracker()
  const earlierLogIds = useRef<readonly string[]>(undefined)
  const [isDone, setIsDone] = useState(false)

  async function log() {
    if (!earlierLogIds.current) {
      const ask = recipesApi.endpoints.getAllRecipeLogs.initiate(babyId, { forceRefetch: true, subscribe: false })
      const { data } = await dispatch(ask)
      if (!data) return undefined
      const meal = data.recipes.find((other) => other.recipeId === recipeId)
      earlierLogIds.current = meal?.logs.map(({ id }) => id) ?? []
    }
    const meal = { babyId, recipeId, logRecipe: true as const, earlierLogIds: earlierLogIds.current }
    return (await dispatch(orvantaApi.endpoints.markRecipeAsDone.initiate(meal))).data
  }

  async function mark() {
    const serie = finishedBy(recipeId, chapter?.currentSerie)
    captureCurrentState(babyId)
    trackMixpanel(MIXPANEL_EVENTS.OrvantaMarkRecipeAsDone, {
      recipe: chapter?.recipes?.find(({ sys }) => sys.id === recipeId)?.title ?? '',
    })
    const foods = await whileBusy(log)
    if (!foods) {
      const text2 = 'Failed to mark recipe as done. Please try again later.'
      return CustomToast.show({ type: 'error', text1: 'Error', text2 })
    }
    void checkForNewMilestones(babyId)
    setIsDone(true)
    CustomToast.show({
      type: 'logRecipe',
      position: 'top',
      topOffset: top + 10,
      text1: translate('common.ingredientsTracked.title', { ingredients: foods.length }),
      text2: translate('common.ingredientsTracked.description'),
      props: {
        ctaTitle: translate('common.ingredientsTracked.cta'),
        ctaAction() {
          openTracker()
          CustomToast.hide()
        },
      },
    })
    if (serie) celebrate(serie)
    else if (navigation.isFocused()) navigation.goBack()
  }

  return <MarkButton label="guide.markAsCooked" isDone={isDone} onPress={mark} />
}
