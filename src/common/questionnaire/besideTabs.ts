import { useEffect } from 'react'
import { untilAnswered } from '@/core/rest'
import { store } from '@/core/store'
import { selectKeptAnswers } from './keptAnswers'

/** Stands beside the tabs: answers that were left on the device go out by themselves. */
export function AnswerSender() {
  useEffect(() => {
    if (selectKeptAnswers(store.getState()).length === 0) return undefined
    return untilAnswered(async () => (await import('./sendAnswers')).sendAnswers())
  }, [])
  return null
}
