import { EmptyState } from './EmptyState'

/** In the place of what could not be loaded: a way to ask for it again. */
export const LoadingFailed = ({ onRetry }: { onRetry: () => void }) => (
  <EmptyState
    titleTx="library.errorTitle"
    subTitleTx="library.errorMessage"
    ctaTx="common.reload"
    onCtaPress={onRetry}
  />
)
