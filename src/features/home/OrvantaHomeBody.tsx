/*
 * Lays out the home of a baby whose skills are known. The skills and planned meals go through
 * useProposed, and what comes out feeds the recipes, the running series, the banner and the foods,
 * while the next skill and the allergen slider are read from current itself. Progress may still be
 * undefined, and the parts that use it are drawn regardless. The upper blocks come at once, and
 * the lower ones wait for hasRest.
 */
import { memo, useMemo } from 'react'
import { AeroQuickNavigationActions } from '@/common/AeroQuickNavigationActions'
import { useProposed } from '@/common/path/useProposed'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { MealsNotKnown } from '@/common/recipes/MealsNotKnown'
import { navigate, Routes } from '@/core/navigation'
import type { BabyProgress, CurrentSkills, HomeMealPlan } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { useHasRest } from '@/ui'
import { AeroHomeAllergensSlider } from './AeroHomeAllergensSlider'
import { AeroTastaraBanner } from './AeroTastaraBanner'
import { AeroHomeBannerDisplay } from './alert/AeroHomeBannerDisplay'
import { HomeScreenHeading } from './HomeScreenHeading'
import { MyFoods } from './MyFoods'
import { homeMeals, runningSerie } from './meals/homeMeals'
import { RecipesDisplay } from './meals/RecipesDisplay'
import { NextSkillCard, skillToBegin } from './next-skill/NextSkillCard'
import { MyProgressOrvantav3Component } from './progress/MyProgressOrvantav3Component'
import { skillProgress } from './progress/skillProgress'

interface OrvantaHomeBodyProps {
  babyId: string
  current: CurrentSkills
  /** Undefined as long as they aren't known. */
  progress: BabyProgress | undefined
  /**
   * Undefined until the meals for the home have been fetched; the body is drawn without them.
   */
  plannedMeals: HomeMealPlan | undefined
  /**
   * Has three states: undefined while the plan isn't known, so the banner compares with false and
   * doesn't flash up before the answer is there.
   */
  hasMealPlan: boolean | undefined
  /**
   * Must keep its identity between renders, or the memo around the body has no effect.
   */
  onShowAllergenInfo: () => void
}

/** What comes next, from top to bottom. */
export const OrvantaHomeBody = memo(function OrvantaHomeBody(props: OrvantaHomeBodyProps) {
  const { babyId, current, progress, plannedMeals, hasMealPlan, onShowAllergenInfo } = props
  // Serves as a dependency of progressItems below, so that a change of language computes them
  // again.
  const language = useLanguage()
  const { told, proposed, planned, contents, avoided } = useProposed(current, plannedMeals)
  // Depends on avoided as well, so a newly reported reaction also renews the recipes, even when
  // skills and plan stay the same.
  const recipes = useMemo(() => homeMeals(proposed, planned, avoided), [proposed, planned, avoided])
  const serie = useMemo(() => runningSerie(proposed), [proposed])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the items name allergens in the language in force
  const progressItems = useMemo(
    () => skillProgress(current.activeSkills, progress, avoided),
    [current, progress, avoided, language],
  )
  // Taken from current, not from proposed, the same way the page picks the skill for its sheet, so
  // card and sheet speak of the same skill. When there is none, the card is left out.
  const next = skillToBegin(current)
  // What a parent sees first doesn't wait for what lies below.
  const hasRest = useHasRest()

  return (
    <>
      <HomeScreenHeading foodsTriedCount={progress?.foodsTried} />
      <AeroQuickNavigationActions />
      {next && <NextSkillCard skill={next} onShowAllergenInfo={onShowAllergenInfo} />}
      <ReactionsNotKnown />
      <MealsNotKnown contents={contents} />
      <AeroHomeBannerDisplay skills={told.activeSkills} />
      <RecipesDisplay babyId={babyId} recipes={recipes} triedRecipesIds={progress?.triedRecipeIds} serie={serie} />
      {hasRest && (
        <>
          <MyProgressOrvantav3Component data={progressItems} />
          <MyFoods current={proposed} triedIds={progress?.triedFoodIds} />
          {current.babyAllergens && <AeroHomeAllergensSlider statuses={current.babyAllergens} />}
          {hasMealPlan === false && (
            <AeroTastaraBanner
              title={translate('tastara.homeScreen.mealPlanBanner.title')}
              description={translate('tastara.homeScreen.mealPlanBanner.description')}
              ctaLabel={translate('tastara.homeScreen.mealPlanBanner.ctaLabel')}
              onCtaPress={() => navigate(Routes.shoppingMealPlan)}
            />
          )}
        </>
      )}
    </>
  )
})
