import { type ReactNode, Suspense } from 'react'
import { HtmlGroup } from './lazy'
import type { HtmlLook } from './look'

/** Put around several texts of one look, it saves their preparation. */
export const SharedHtml = (props: { look: HtmlLook; children: ReactNode }) => (
  <Suspense fallback={null}>
    <HtmlGroup {...props} />
  </Suspense>
)
