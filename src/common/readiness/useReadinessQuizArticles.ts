import { useCallback, useEffect, useState } from 'react'
import { type Known, known, useAnswer, useGetReadyArticlesQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import { loadArticles, type ReadinessArticle } from './articles'
import { getTestDaysOffset } from './rotation'

const LOOK_EVERY = 2000

/** Follows the days that are tried out while articles show. */
function useTestDaysOffset(babyId: string): number {
  const [offset, setOffset] = useState(0)
  useEffect(() => {
    if (!babyId) return
    const look = () => void getTestDaysOffset(babyId).then(setOffset)
    look()
    const timer = setInterval(look, LOOK_EVERY)
    return () => clearInterval(timer)
  }, [babyId])
  return offset
}

const none: readonly string[] = []

/** What the active baby's parents may read until it is ready for solids, today's article first. */
export function useReadinessQuizArticles(): Known<readonly ReadinessArticle[]> {
  const babyId = useAppSelector(selectActiveBabyId)
  const language = useLanguage()
  const listed = known(useGetReadyArticlesQuery(babyId))
  const ids = listed.state === 'known' ? listed.data : none
  const offset = useTestDaysOffset(babyId)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day's articles are other articles
  const articles = useAnswer(useCallback(() => loadArticles(ids, babyId, language), [ids, babyId, language, offset]))
  return listed.state === 'known' ? articles : listed
}
