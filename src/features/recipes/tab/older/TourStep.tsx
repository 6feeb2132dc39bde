/*
 * Wraps a child in a tooltip that shows while the shared walkthrough stands on the child's step.
 * The walkthrough context holds the current step, and the tooltip's button sets the next one, or
 * ends the tour on step 3.
 */
import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { translate, useLanguage } from '@/i18n'
import { Tooltip, TooltipContent, useWalkthroughContext } from '@/ui'

const steps = {
  1: { text: 'walkthrough.meals.all', placement: 'bottom' },
  2: { text: 'walkthrough.meals.fav', placement: 'top', style: { alignSelf: 'flex-start' } },
  3: { text: 'walkthrough.meals.my', placement: 'bottom' },
} as const

/** Points at its child when the tour of the tab has come to its step. */
export function TourStep({ step, children }: { step: keyof typeof steps; children: ReactNode }) {
  const { activeTooltip, setActiveTooltip, handleClose, handleDone } = useWalkthroughContext()
  // A screen can stay mounted beneath another, so the step alone is not enough to show the
  // tooltip.
  const isFocused = useIsFocused()
  useLanguage()
  const { text, ...place } = steps[step]
  // This number and `total` below have to grow together with `steps`.
  const isLast = step === 3
  return (
    <Tooltip
      isVisible={activeTooltip === step && isFocused}
      {...place}
      onClose={handleClose}
      content={
        <TooltipContent
          text={translate(text)}
          position={step}
          total={3}
          buttonText={translate(isLast ? 'walkthrough.done' : 'walkthrough.next')}
          onButtonPress={isLast ? handleDone : () => setActiveTooltip(step + 1)}
          onClose={isLast ? handleDone : handleClose}
        />
      }
    >
      {children}
    </Tooltip>
  )
}
