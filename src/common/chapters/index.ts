export { setCongratsShown, setDismissDiscardAlert, setHasDoneInstructive, setMigratedFromGuide } from './flags'
export { goToNextChapter } from './goToNextChapter'
export {
  congratsShownSelector,
  dismissDiscardAlertSelector,
  hasDoneInstructiveSelector,
  migratedFromGuideSelector,
} from './selectors'
export { useCookMeal } from './useCookMeal'
