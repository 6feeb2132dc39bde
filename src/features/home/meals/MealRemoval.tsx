/*
 * Asks for confirmation before a meal is removed, in one of two sheets: a plain question, or one
 * about the whole series when the meal belongs to one. Both answers run through the same save,
 * which picks the removal by the kind of meal and closes the question only on success. The two
 * sheets share the busy state and the failure text, as at most one of them has a meal at a time.
 */
import { DeleteAllergenBottomSheet, RemovalSheet, removeItem, stopSerie } from '@/common/path'
import { useSilenced } from '@/common/useSilenced'
import { translate, useLanguage } from '@/i18n'
import { getImageUrl } from '@/model/records'
import {
  AeroBottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetView,
  CustomToast,
  SheetGrip,
  useSave,
  useSheetOf,
} from '@/ui'
import type { HomeRecipeItem, PathMeal, RunningSerie } from './homeMeals'
import { removeFromPlan } from './plannedMeals'

const FAILED = 'Failed to discard recipe. Please try again later.'

/**
 * The intersection makes the series id and allergen required, which are optional on a meal of the
 * path.
 */
type SerieMeal = PathMeal & RunningSerie

/**
 * Goes by the id, not by isFromSerie: a meal left over of a finished skill can carry that flag
 * without an id, and is then removed alone like a plain one.
 */
const isOfSerie = (meal: HomeRecipeItem): meal is SerieMeal => !meal.isFromMealPlan && meal.serieId !== undefined

/** Takes the meal from its skill, and with a meal of a series all that introduces its allergen. */
async function removeFromPath(babyId: string, meal: PathMeal): Promise<boolean> {
  const { sys, skillId, isFromSkill } = meal
  const isGone = isOfSerie(meal)
    ? await stopSerie(babyId, { id: meal.serieId, allergen: meal.serieAllergen, skillId, isFromSkill })
    : await removeItem({ babyId, skillId }, 'recipe', { id: sys.id, isFromSkill })
  // Stopping a series takes more than one meal away, so its message speaks of the allergen
  // instead.
  const text1 = isOfSerie(meal)
    ? 'You have stopped introducing this allergen.'
    : translate('tastara.homeScreen.deleteMealBottomSheet.successMessage')
  if (isGone) CustomToast.show({ type: 'success', text1 })
  // False tells the caller to leave the question open; the toast above appears on success only.
  return isGone
}

interface MealRemovalProps {
  babyId: string
  /** The question is open while there is one. */
  meal: HomeRecipeItem | undefined
  onReportAllergen: (serie: RunningSerie) => void
  onClose: () => void
}

/** Asks before a meal goes. What is refused leaves the question open, to try again. */
export function MealRemoval({ babyId, meal, onReportAllergen, onClose }: MealRemovalProps) {
  // The two conditions exclude each other, so one meal can't open both sheets.
  const plain = useSheetOf(meal && !isOfSerie(meal) ? meal : undefined)
  const ofSerie = useSheetOf(meal && isOfSerie(meal) ? meal : undefined)
  const [, silence] = useSilenced('removeMeal')
  const { isSaving, failure, save, forget } = useSave(
    meal?.isFromMealPlan ? translate('tastara.mealPlanWeek.deleteMealError') : FAILED,
  )
  // Serves success and dismissal alike. The failure is forgotten first, or the next meal's
  // question would open with the old message.
  const close = () => {
    forget()
    onClose()
  }
  const discard = async () => {
    if (!meal) return
    // A planned meal leaves the plan, any other its skill or series.
    const remove = () => (meal.isFromMealPlan ? removeFromPlan(babyId, meal) : removeFromPath(babyId, meal))
    if (await save(remove)) close()
  }
  useLanguage()

  // Goes by the meal shown in the sheet, not by the prop, so that the wording matches the title
  // and picture beside it. The const assertion keeps the two possible keys as literal types.
  const texts = `tastara.homeScreen.delete${plain.shown?.isFromMealPlan ? 'MealPlanMeal' : 'Meal'}BottomSheet` as const
  return (
    <>
      <RemovalSheet
        sheet={plain.sheet}
        name={plain.shown?.title ?? ''}
        picture={getImageUrl(plain.shown?.featureImage, '?w=120&h=120')}
        title={translate(`${texts}.title`)}
        text={translate(`${texts}.description`)}
        answer={translate(`${texts}.acceptCta`)}
        cancel={translate(`${texts}.cancelCta`)}
        isBusy={isSaving}
        failure={failure}
        onAnswer={(isSilenced) => {
          // Not awaited, so the removal starts at once and doesn't depend on whether the choice to
          // stop asking was stored.
          if (isSilenced) void silence()
          void discard()
        }}
        onDismiss={close}
      />
      <BottomSheetModal
        ref={ofSerie.sheet}
        accessibilityLabel={ofSerie.shown?.title}
        handleComponent={SheetGrip}
        backdropComponent={AeroBottomSheetBackdrop}
        isHeld={isSaving}
        onDismiss={close}
      >
        <BottomSheetView>
          {ofSerie.shown && (
            <DeleteAllergenBottomSheet
              recipe={ofSerie.shown}
              isBusy={isSaving}
              failure={failure}
              onDiscard={discard}
              onReportAllergen={() => ofSerie.shown && onReportAllergen(ofSerie.shown)}
            />
          )}
        </BottomSheetView>
      </BottomSheetModal>
    </>
  )
}
