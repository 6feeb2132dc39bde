import { useState } from 'react'
import { AeroMigrationBanner } from '@/common/migration/AeroMigrationBanner'
import { useSuspects } from '@/common/reactions/open/useOpenReactions'
import type { Known, OfferedSerie, OrvantaItem } from '@/core/rest'
import { allergiesOf, calculateIsBabyAllergic } from '@/model/allergens'
import { LoadingFailed } from '@/ui'
import { OrvantaLoading } from '../../OrvantaLoading'
import { LegacyRecipesDisplay } from '../meals/LegacyRecipesDisplay'
import { AllergenIntroduccion, runningSerieOf } from '../serie/AllergenIntroduccion'
import { ReportAllergenDisclaimerSheet } from '../serie/ReportAllergenDisclaimerSheet'
import { SerieOffer } from '../serie/SerieOffer'
import { ChapterFinished } from './ChapterFinished'
import { ChapterHeader } from './ChapterHeader'
import { IntroductoryContent } from './IntroductoryContent'
import { isFinished } from './useCompletionCheck'

/** Where the baby is on the path, with the meals to cook next. */
export function OrvantaChapterCard({ babyId, chapter }: { babyId: string; chapter: Known<OrvantaItem | null> }) {
  if (chapter.state === 'loading') return <OrvantaLoading />
  if (chapter.state === 'failed') return <LoadingFailed onRetry={chapter.retry} />
  return chapter.data && <Chapter babyId={babyId} chapter={chapter.data} />
}

function Chapter({ babyId, chapter }: { babyId: string; chapter: OrvantaItem }) {
  const { title, shortDescription, recipes = [], introductoryContent, introductionRead } = chapter
  const serie = runningSerieOf(chapter)
  // Their sheets outlast the card that opens them: what they save puts another in its place.
  const [offered, setOffered] = useState<OfferedSerie>()
  const [reported, setReported] = useState<string>()
  // Nothing invites to what may have caused a reaction.
  const avoided = allergiesOf(useSuspects() ?? [])
  const proposed = recipes.filter(
    (meal) => !calculateIsBabyAllergic((meal.isFromSerie ? [meal.serieAllergen ?? ''] : meal.allergens) ?? [], avoided),
  )
  const isPaused = serie && calculateIsBabyAllergic([serie.allergen], avoided)
  const hasNothingToCook = !serie && recipes.length === 0
  if (isFinished(chapter) && hasNothingToCook && introductoryContent && introductionRead === false) {
    return <ChapterFinished babyId={babyId} chapter={chapter} noMoreRecipes />
  }
  return (
    <>
      {chapter.isCompleted || hasNothingToCook ? (
        <ChapterFinished babyId={babyId} chapter={chapter} noMoreRecipes={!chapter.isCompleted} />
      ) : (
        <ChapterHeader
          title={title}
          description={shortDescription}
          progress={chapter.completed ?? 0}
          maxProgress={chapter.completionQuantity ?? 0}
        />
      )}
      <AeroMigrationBanner />
      {serie && !isPaused ? (
        <AllergenIntroduccion serie={serie} onReport={setReported} />
      ) : (
        <LegacyRecipesDisplay babyId={babyId} recipes={proposed} onOpenSerie={setOffered} />
      )}
      {introductoryContent && <IntroductoryContent articleId={introductoryContent.sys.id} />}
      <SerieOffer babyId={babyId} item={offered} onClose={() => setOffered(undefined)} />
      <ReportAllergenDisclaimerSheet babyId={babyId} allergen={reported} onDismiss={() => setReported(undefined)} />
    </>
  )
}
