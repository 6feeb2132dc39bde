import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useMemo } from 'react'
import { keepRetrying } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { searchLanguage } from '../language'
import type { SearchedList } from './createSearchList'

type Read<Answer, Filters> = Pick<SearchedList<Answer, Filters>, 'selectList' | 'askAgain'>

/**
 * A list for a screen: known, loading or failed. What has no answer is asked for while the parent looks at the screen;
 * `retry` is for one who doesn't want to wait.
 */
export function useSearchList<Answer, Filters>({ selectList, askAgain }: Read<Answer, Filters>) {
  const dispatch = useAppDispatch()
  const list = useAppSelector(selectList)
  const language = useAppSelector(searchLanguage)
  const hasFailed = list.state === 'failed' || (list.state === 'known' && [list.newer, list.more].includes('failed'))
  const retry = useCallback(() => dispatch(askAgain()), [dispatch, askAgain])

  // biome-ignore lint/correctness/useExhaustiveDependencies: in another language there is no answer yet
  useFocusEffect(useCallback(() => void retry(), [retry, language]))
  useFocusEffect(useCallback(() => (hasFailed ? keepRetrying(retry) : undefined), [hasFailed, retry]))

  return useMemo(() => ({ ...list, retry }), [list, retry])
}
