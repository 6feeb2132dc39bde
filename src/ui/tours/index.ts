export { HelperTooltip } from './HelperTooltip'
export { Tooltip } from './Tooltip'
export { TooltipContent } from './TooltipContent'
export { useWalkthroughContext, WalkthroughProvider, type WalkthroughSection } from './WalkthroughProvider'
