import { Component, type PropsWithChildren } from 'react'
import { UnsavedKeeper } from '@/common/logging/outbox/besideTabs'
import { AnswerSender } from '@/common/questionnaire/besideTabs'
import { ReactionKeeper } from '@/common/reactions/open/besideTabs'
import { captureException } from '@/core/reports'
import { PageReads, readBesidePages } from '@/core/rest'
import { MigrationOffer } from '@/features/guided-path/besideTabs'

/** What fails beside the tabs is gone until the next start; the tabs and the rest stay. */
class Boundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })
  override componentDidCatch(error: unknown) {
    captureException(error)
  }
  override render() {
    return !this.state.hasFailed && this.props.children
  }
}

/** What these read is no reason to renew it: the page in front may read none of it. */
export const BesideTabs = () => (
  <PageReads value={readBesidePages}>
    <Boundary>
      <MigrationOffer />
    </Boundary>
    <Boundary>
      <ReactionKeeper />
    </Boundary>
    <Boundary>
      <UnsavedKeeper />
    </Boundary>
    <Boundary>
      <AnswerSender />
    </Boundary>
  </PageReads>
)
