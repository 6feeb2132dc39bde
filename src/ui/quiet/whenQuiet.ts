import { isFormInFront } from '@/core/navigation/forms'
import { selectIsBusy, store } from '@/core/store'
import { isPressing } from '@/platform/pressing'
import { isInUse } from './InUse'
import { isTyping } from './isTyping'

const PAUSE = 300

/** What has been let through takes this long to come up; the next waits for that. */
const ARRIVAL = 1000
let letThroughAt = 0

const isQuiet = () => !isPressing() && !isTyping() && !isInUse() && !isFormInFront() && !selectIsBusy(store.getState())

const always = () => true

const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE))

/** How many wait that aren't `last`. */
let ahead = 0

/**
 * For what comes up by itself: waits until nobody is typing or pressing, and no form, sheet or pop-up is open; `isFree` is
 * for what else has to be out of the way. What comes `last`, such as a badge, lets all go first that wait as well. False as
 * soon as it isn't wanted any more.
 */
export async function whenQuiet(isStillWanted = always, isFree = always, last = false): Promise<boolean> {
  if (last) await pause()
  else ahead += 1
  try {
    while (isStillWanted()) {
      if (Date.now() - letThroughAt > ARRIVAL && isQuiet() && isFree() && !(last && ahead > 0)) {
        letThroughAt = Date.now()
        return true
      }
      await pause()
    }
    return false
  } finally {
    if (!last) ahead -= 1
  }
}
