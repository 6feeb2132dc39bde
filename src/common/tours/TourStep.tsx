import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { automaticOffer, useIsOfferOpen } from '@/common/migration/automaticOffer'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { Tooltip, TooltipContent, useWalkthroughContext } from '@/ui'

interface TourStepProps {
  step: number
  total: number
  text: TranslationKey
  placement?: 'top' | 'bottom'
  /** Of the place that the child stands in. */
  style?: StyleProp<ViewStyle>
  /** False as long as something else has to come first. */
  isDue?: boolean
  /** By the cross or a press outside. Who has come to the last step has finished the tour. */
  onLeave?: () => void
  children: ReactNode
}

/** Points at its child when the tour of the page has come to this step, and leads to the next one. */
export function TourStep({ step, total, text, placement, style, isDue = true, onLeave, children }: TourStepProps) {
  const { page, activeTooltip, setActiveTooltip, handleClose, handleDone } = useWalkthroughContext()
  const isOfferOpen = useIsOfferOpen()
  // A page is drawn while another one covers it.
  const isVisible = useIsFocused() && isDue && !isOfferOpen && activeTooltip === step
  useEffect(() => (isVisible ? automaticOffer.hold() : undefined), [isVisible])
  useLanguage()
  const isLast = step === total
  const leave = onLeave ?? (isLast ? handleDone : handleClose)
  return (
    <Tooltip
      isVisible={isVisible}
      within={page}
      placement={placement}
      style={style}
      onClose={leave}
      content={
        <TooltipContent
          text={translate(text)}
          position={step}
          total={total}
          buttonText={translate(isLast ? 'walkthrough.done' : 'walkthrough.next')}
          onButtonPress={isLast ? handleDone : () => setActiveTooltip(step + 1)}
          onClose={leave}
        />
      }
    >
      {children}
    </Tooltip>
  )
}
