import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { CustomToast, openSheet, RetryStrip } from '@/ui'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import { selectLeftBehind } from './forms'

const Keeper = whenNeeded(async () => (await import('./UnsavedKeeper')).UnsavedKeeper)
const UnsavedLogs = whenNeeded(async () => (await import('./UnsavedLogs')).UnsavedLogs)

const ABOUT = 'unsaved logs'

const openUnsaved = () => {
  CustomToast.hide(ABOUT)
  openSheet(ABOUT, <UnsavedLogs />)
}

/** Stands beside the tabs. Its code loads only for a parent who has something left to save. */
export const UnsavedKeeper = () =>
  useAppSelector((state) => selectLeftBehind(state).length > 0) ? <Keeper about={ABOUT} onOpen={openUnsaved} /> : null

/** Above the logs: the way back to those that aren't stored. */
export function UnsavedStrip() {
  const count = useAppSelector((state) => selectLeftBehind(state).filter(({ found }) => found).length)
  useLanguage()
  if (count === 0) return null
  return (
    <RetryStrip
      text={`${translate('unsaved.title')}: ${count}`}
      label={translate('unsaved.open')}
      onRetry={openUnsaved}
    />
  )
}
