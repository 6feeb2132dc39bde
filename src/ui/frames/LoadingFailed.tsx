import { sendReadsAgain } from '@/core/rest/freshness/sendReadsAgain'
import { useBusy } from '../hooks/useBusy'
import { SpilledBowl } from '../pictures/SpilledBowl'
import { EmptyState } from './EmptyState'

interface LoadingFailedProps {
  /** The button waits for what it returns. */
  onRetry: () => unknown
  /** Where nothing else on the screen leads back. */
  onBack?: () => void
}

/** In the place of what could not be loaded: a way to ask for it again. */
export function LoadingFailed({ onRetry, onBack }: LoadingFailedProps) {
  const [isAsking, retry] = useBusy(() => {
    sendReadsAgain()
    return onRetry()
  })
  return (
    <EmptyState
      picture={<SpilledBowl />}
      titleTx="library.errorTitle"
      subTitleTx="library.errorMessage"
      ctaTx="common.reload"
      onCtaPress={retry}
      isCtaBusy={isAsking}
      secondaryCtaTx="spoken.back"
      onSecondaryCtaPress={onBack}
    />
  )
}
