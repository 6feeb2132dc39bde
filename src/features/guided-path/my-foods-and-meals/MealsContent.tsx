/*
 * Lists the baby's meals under a heading for each skill, narrowed by the search words, and handles
 * the two ways a meal can go: plain removal, or the end of the allergen series it belongs to. A
 * card's close button puts its meal in `chosen`, and `isFromSerie` then picks which of two sheets
 * opens. The answer runs through `useRemoval`, which waits for the renewed list before the sheet
 * closes and a toast is shown. From the series sheet a reaction can be reported instead, in a
 * third sheet that `reaction` opens.
 */
import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import {
  DeleteAllergenBottomSheet,
  openMeal,
  RemovalSheet,
  ReportAllergenBottomSheet,
  removeItem,
  reportSerie,
  stopSerie,
} from '@/common/path'
import { useSilenced } from '@/common/useSilenced'
import { type SkillRecipe, useGetProgressQuery } from '@/core/rest'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { toAllergenId } from '@/model/allergens'
import { mealsOfSkill, type SeriesMark } from '@/model/path'
import { getImageUrl } from '@/model/records'
import {
  AeroBottomSheetBackdrop,
  AeroMealCard,
  aeroTheme,
  BottomSheetModal,
  BottomSheetView,
  CustomToast,
  Rows,
  SheetGrip,
  Text,
  useSheetOf,
} from '@/ui'
import type { ContentProps } from './FoodsContent'
import { matching } from './matching'
import { useRemoval } from './useRemoval'

/**
 * The skill's id travels with the meal, because removing, stopping and reporting each need it
 * beside the meal's or the series' own id.
 */
type Meal = SkillRecipe & SeriesMark & { skillId: string }
type Row = { id: string; kind: 'skill'; title: string } | { id: string; kind: 'meal'; meal: Meal }

/**
 * Kept as a literal rather than a widened string, so that keys built from it are still checked
 * against `TranslationKey`.
 */
const messages = 'tastara.homeScreen.myFoodsAndMealsScreen.toastMessages'
const tell = (text: TranslationKey) => CustomToast.show({ type: 'success', text1: translate(text) })

/** The meals of each skill, those of a series among them. */
export function MealsContent({ babyId, skills, words }: ContentProps) {
  // `currentData` is undefined while another baby's progress is being fetched, so one baby's tried
  // marks are not shown on the meals of another.
  const triedIds = useGetProgressQuery({ babyId }).currentData?.triedRecipeIds
  const { markOfMeal } = useReactionMarks()
  const [chosen, setChosen] = useState<Meal>()
  // With no meal chosen the refusal speaks of a plain meal. That fits a removal without a
  // question, since a series' meal is always asked about first.
  const { removing, failure, remove, forget } = useRemoval({
    babyId,
    refusal: translate(`${messages}.${chosen?.isFromSerie ? 'errorDiscardingAllergenMeal' : 'errorDeletingMeal'}`),
    isAsked: chosen !== undefined,
  })
  // Held apart from `chosen`, so that cancelling the report leaves the series sheet with its meal.
  const [reaction, setReaction] = useState<Meal>()
  const [isSilenced, silence] = useSilenced('removeMeal')
  useLanguage()
  // Runs after a success and again when a sheet is dismissed, so it has to stay harmless when
  // nothing is chosen.
  const close = () => {
    setChosen(undefined)
    forget()
  }

  // A refused removal returns before `close`, so an open sheet stays and can show `failure`. The
  // meal's id is what `removing` gives back, and it marks the card whose button is loading.
  const removeMeal = async ({ sys: { id }, skillId, isFromSkill }: Meal) => {
    if (!(await remove(id, () => removeItem({ babyId, skillId }, 'recipe', { id, isFromSkill })))) return
    close()
    tell('tastara.homeScreen.deleteMealBottomSheet.successMessage')
  }
  // Silencing covers plain meals only: a series' meal still opens its sheet, because the answer
  // there stops the whole series.
  const askOrRemove = (meal: Meal) => {
    if (isSilenced && !meal.isFromSerie) void removeMeal(meal)
    else setChosen(meal)
  }
  // Two ids are at work: the meal's goes to `remove` to mark the card, the series' goes to
  // `stopSerie`.
  const discardSerie = async () => {
    if (!chosen?.serieId) return
    const { sys, serieId: id, serieAllergen: allergen = '', skillId, isFromSkill } = chosen
    if (!(await remove(sys.id, () => stopSerie(babyId, { id, allergen, skillId, isFromSkill })))) return
    close()
    tell(`${messages}.allergenMealDiscardedSuccessfully`)
  }
  // Headings and meals become one flat list. A skill with three meals of which two match gives
  // three rows; with none matching it gives no heading either. The skill's id is part of a meal's
  // row id, so the same recipe under two skills keeps distinct ids.
  const rows = useMemo(
    () =>
      skills.flatMap((skill): Row[] => {
        const meals = matching(mealsOfSkill(skill), words)
        if (meals.length === 0) return []
        const { skillId, title } = skill
        return [
          { id: skillId, kind: 'skill', title },
          ...meals.map((meal) => ({ id: `${skillId} ${meal.sys.id}`, kind: 'meal' as const, meal })),
        ]
      }),
    [skills, words],
  )
  const renderRow = (row: Row) =>
    row.kind === 'skill' ? (
      <Text accessibilityRole="header" text={row.title} style={styles.skill} />
    ) : (
      <AeroMealCard
        src={getImageUrl(row.meal.featureImage, '?w=800&h=580')}
        title={row.meal.title}
        isTried={triedIds?.includes(row.meal.sys.id)}
        reaction={markOfMeal(row.meal)}
        badgeText={row.meal.isFromSerie ? translate('tastara.homeScreen.allergenIntroduction') : undefined}
        closeButton
        closeButtonLoading={removing === row.meal.sys.id}
        closeButtonOnPress={() => askOrRemove(row.meal)}
        onPress={() => openMeal(row.meal)}
        style={styles.meal}
      />
    )

  // At most one of the two calls gets a meal, so a single choice never asks for both sheets.
  const plain = useSheetOf(chosen?.isFromSerie ? undefined : chosen)
  const ofSerie = useSheetOf(chosen?.isFromSerie ? chosen : undefined)
  return (
    <>
      {rows.length > 0 ? (
        <Rows rows={rows} renderRow={renderRow} contentContainerStyle={styles.content} />
      ) : (
        <Text tx="tastara.homeScreen.emptyMealsTabText" style={styles.empty} />
      )}
      <RemovalSheet
        sheet={plain.sheet}
        name={plain.shown?.title ?? ''}
        picture={getImageUrl(plain.shown?.featureImage, '?w=120&h=120')}
        title={translate('tastara.homeScreen.deleteMealBottomSheet.title')}
        text={translate('tastara.homeScreen.deleteMealBottomSheet.description')}
        answer={translate('tastara.homeScreen.deleteMealBottomSheet.acceptCta')}
        cancel={translate('tastara.homeScreen.deleteMealBottomSheet.cancelCta')}
        isBusy={removing !== undefined}
        failure={failure}
        onAnswer={(isToBeSilenced) => {
          // The wish is stored before the removal is tried, and so holds even if the removal is
          // refused.
          if (isToBeSilenced) void silence()
          if (chosen) void removeMeal(chosen)
        }}
        onDismiss={close}
      />
      <BottomSheetModal
        ref={ofSerie.sheet}
        accessibilityLabel={ofSerie.shown?.title}
        handleComponent={SheetGrip}
        backdropComponent={AeroBottomSheetBackdrop}
        isHeld={removing !== undefined}
        onDismiss={close}
      >
        <BottomSheetView>
          {ofSerie.shown && (
            <DeleteAllergenBottomSheet
              recipe={ofSerie.shown}
              isBusy={removing !== undefined}
              failure={failure}
              onDiscard={discardSerie}
              onReportAllergen={() => setReaction(chosen)}
            />
          )}
        </BottomSheetView>
      </BottomSheetModal>
      <ReportAllergenBottomSheet
        babyId={babyId}
        allergens={reaction?.serieAllergen ? [toAllergenId(reaction.serieAllergen)] : undefined}
        picture={getImageUrl(reaction?.featureImage, '?w=120&h=120')}
        cancel={translate('tastara.recipesDisplayAllergenSeriesActions.bottomsheet.cancel')}
        onReport={async () => (reaction?.serieId ? reportSerie(babyId, reaction.skillId, reaction.serieId) : false)}
        onSuccess={() => {
          // Success clears the report and the series question behind it; cancelling clears the
          // report alone.
          setReaction(undefined)
          close()
          tell(`${messages}.allergenReportedSuccessfully`)
        }}
        onCancel={() => setReaction(undefined)}
      />
    </>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 16, paddingBottom: 40 },
  skill: { ...text.semibold.lg, marginBottom: 16, color: colors.brandPrimary },
  meal: { marginBottom: 16 },
  empty: { ...text.regular.base, marginTop: 24, textAlign: 'center', color: colors.textLighter },
})
