import { EmptyState } from './EmptyState'

interface LoadingFailedProps {
  onRetry: () => void
  /** Where nothing else on the screen leads back. */
  onBack?: () => void
}

/** In the place of what could not be loaded: a way to ask for it again. */
export const LoadingFailed = ({ onRetry, onBack }: LoadingFailedProps) => (
  <EmptyState
    titleTx="library.errorTitle"
    subTitleTx="library.errorMessage"
    ctaTx="common.reload"
    onCtaPress={onRetry}
    secondaryCtaTx="spoken.back"
    onSecondaryCtaPress={onBack}
  />
)
