import { useSyncExternalStore } from 'react'
import { watched } from '@/platform/watched'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import type { MilestonePopupContent } from './popupContent'

const shown = watched<MilestonePopupContent | undefined>(undefined)

/** Raises the pop-up from anywhere. Of several calls the last one stays. */
const show = (content: MilestonePopupContent) => shown.set(content)
const hide = () => shown.set(undefined)

const Layer = whenNeeded(async () => (await import('./MilestoneLayer')).MilestoneLayer)

/** Announces a badge over every screen. Its one place is in the app's root. */
function MilestonePopupHost() {
  const content = useSyncExternalStore(shown.subscribe, shown.get)
  return content ? <Layer content={content} onClose={hide} /> : null
}

export const MilestonePopup = Object.assign(MilestonePopupHost, { show, hide })
