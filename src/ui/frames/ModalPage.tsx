import type { ReactNode } from 'react'
import { KeyboardAwareScroll } from './KeyboardAwareScroll'
import { ModalHandle } from './ModalHandle'
import { Screen } from './Screen'

/** A modal that lets the page below it show: its card is the platform's own. */
export const ModalPage = ({ children }: { children: ReactNode }) => (
  <Screen safeAreaEdges={['right', 'bottom', 'left']}>
    <ModalHandle style={{ backgroundColor: '#FFFFFF' }} />
    <KeyboardAwareScroll>{children}</KeyboardAwareScroll>
  </Screen>
)
