/*
 * Turns the state of the chapter query into a loading view, a failure with a retry, or the chapter
 * with its meals. Recipes are first filled with their contents and then sifted by the allergens to
 * avoid, before the list gets them. A running series takes the place of that list unless its own
 * allergen is avoided. What a parent taps in either goes into one shared state, from which the
 * sheets are opened and by which they are closed.
 */
import { useCallback, useMemo, useState } from 'react'
import { AeroMigrationBanner } from '@/common/migration/AeroMigrationBanner'
import { useReactions } from '@/common/reactions/answer'
import { MealsNotKnown, useMealContents } from '@/common/recipes'
import type { Known, OrvantaItem } from '@/core/rest'
import { calculateIsBabyAllergic, mealHolds } from '@/model/allergens'
import { LoadingFailed, useHasRest } from '@/ui'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import { OrvantaLoading } from '../../OrvantaLoading'
import { LegacyRecipesDisplay } from '../meals/LegacyRecipesDisplay'
import { AllergenIntroduccion, runningSerieOf } from '../serie/AllergenIntroduccion'
import { ChapterFinished } from './ChapterFinished'
import { ChapterHeader } from './ChapterHeader'
import type { Opened } from './ChapterSheets'
import { isFinished } from './useCompletionCheck'

// What a parent doesn't see first comes once the meals are drawn.
const ChapterSheets = whenNeeded(async () => (await import('./ChapterSheets')).ChapterSheets)
const IntroductoryContent = whenNeeded(async () => (await import('./IntroductoryContent')).IntroductoryContent)

interface OrvantaChapterCardProps {
  babyId: string
  chapter: Known<OrvantaItem | null>
  /** The chapter as the service has last told of it. The one on show may lack a meal that was cooked since. */
  answered: OrvantaItem | undefined
}

/** Where the baby is on the path, with the meals to cook next. */
export function OrvantaChapterCard({ babyId, chapter, answered }: OrvantaChapterCardProps) {
  if (chapter.state === 'loading') return <OrvantaLoading />
  if (chapter.state === 'failed') return <LoadingFailed onRetry={chapter.retry} />
  // This compares identity, not content: only the very object that the service answered with
  // counts as answered. A copy from which a cooked meal was taken out doesn't, so its empty list
  // alone can't declare the chapter done. A null chapter draws nothing.
  return chapter.data && <Chapter babyId={babyId} chapter={chapter.data} isAnswered={chapter.data === answered} />
}

function Chapter({ babyId, chapter, isAnswered }: { babyId: string; chapter: OrvantaItem; isAnswered: boolean }) {
  const { title, shortDescription, recipes = [], introductoryContent, introductionRead } = chapter
  // The meals of the series are asked for along with the chapter's own, as fill serves both below.
  // The memo hands over the same array until the chapter changes, instead of a new one at each
  // render.
  const { fill, contents } = useMealContents(
    useMemo(() => [...(chapter.recipes ?? []), ...(chapter.currentSerie?.recipes ?? [])], [chapter]),
  )
  const serie = runningSerieOf(chapter)
  const hasRest = useHasRest()
  const [opened, setOpened] = useState<Opened>()
  // A sheet may close only itself. If "offer" has replaced "meal" by the time the meal's sheet
  // reports its end, the names differ and the offer stays open.
  const close = useCallback(
    (sheet: Opened['sheet']) => setOpened((now) => (now?.sheet === sheet ? undefined : now)),
    [],
  )
  // Nothing invites to what may have caused a reaction.
  const { avoided } = useReactions()
  // Filling comes before sifting, so that the check sees the filled meal. A meal from a series is
  // judged by the allergen of its series alone: one that introduces egg and also contains milk
  // stays when milk is avoided, and goes when egg is.
  const proposed = recipes
    .map(fill)
    .filter(
      (meal) =>
        !mealHolds(meal.isFromSerie && meal.serieAllergen ? { allergens: [meal.serieAllergen] } : meal, avoided),
    )
  // A paused series isn't dropped from the chapter: serie stays set, so hasNothingToCook stays
  // false, and the sifted list is drawn in its place.
  const isPaused = serie && calculateIsBabyAllergic([serie.allergen], avoided)
  // The way on leads past this chapter for good: a list that is missing is no empty one.
  const hasNothingToCook = !serie && chapter.recipes?.length === 0
  // Only an explicit false counts as unread; a missing flag goes on to the full view. This return
  // has to stay below the hooks, which must run in the same order at each render.
  if (isFinished(chapter) && hasNothingToCook && introductoryContent && introductionRead === false) {
    return <ChapterFinished babyId={babyId} chapter={chapter} noMoreRecipes />
  }
  // With 3 of 5 meals cooked and an empty list, an answered chapter shows that nothing is left,
  // while one not yet answered keeps the header with its bar at 60 percent.
  return (
    <>
      {chapter.isCompleted || (hasNothingToCook && isAnswered) ? (
        <ChapterFinished babyId={babyId} chapter={chapter} noMoreRecipes={!chapter.isCompleted} />
      ) : (
        <ChapterHeader
          title={title}
          description={shortDescription}
          progress={chapter.completed ?? 0}
          maxProgress={chapter.completionQuantity ?? 0}
        />
      )}
      {hasRest && (
        <>
          <AeroMigrationBanner />
          <MealsNotKnown contents={contents} />
          {serie && !isPaused ? (
            <AllergenIntroduccion serie={{ ...serie, recipes: serie.recipes.map(fill) }} onOpen={setOpened} />
          ) : (
            <LegacyRecipesDisplay babyId={babyId} recipes={proposed} onOpen={setOpened} />
          )}
          {introductoryContent && <IntroductoryContent articleId={introductoryContent.sys.id} />}
          <ChapterSheets babyId={babyId} opened={opened} onClose={close} />
        </>
      )}
    </>
  )
}
