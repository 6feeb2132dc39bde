import { useEffect } from 'react'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { openSheet, renewSheet } from '@/ui'
import { LogRecipeBottomSheet } from './LogRecipeBottomSheet'
import { MealLogsBottomSheet } from './MealLogsBottomSheet'
import type { LoggedSubject } from './subject'

/** What the page of a food or a meal does with its logs. The sheets outlive the page. */
export function useLogging(subject: LoggedSubject) {
  const babyId = useAppSelector(selectActiveBabyId)
  const of = [babyId, subject.id, subject.customTitle].join('/')
  const names = { log: `log ${of}`, logs: `logs ${of}` }

  const form = <LogRecipeBottomSheet babyId={babyId} subject={subject} />
  const logs = <MealLogsBottomSheet babyId={babyId} subject={subject} reopen={showLogs} />
  function showLogs() {
    openSheet(names.logs, logs)
  }
  // A page may still be loading when one of them opens.
  useEffect(() => {
    renewSheet(names.log, form)
    renewSheet(names.logs, logs)
  })
  return { log: () => openSheet(names.log, form), showLogs }
}
