/*
 * Answers in one read where the baby stands on the guided path. All the reasoning about which
 * skills are active, completed or next comes from pathState, and currentRecord turns that into
 * texts and records for the view. Nothing is changed here.
 */
import { catalogue } from '../catalogue'
import { shownAllergens } from '../derived/allergens'
import { pathState } from '../derived/path'
import { openItems } from '../derived/skills'
import type { Baby } from '../state/types'
import type { View } from '../view'
import { quoteOfTheDay } from './records'
import { HttpError, type Routes } from './routes'
import { introVideos, leftoverRecord, skillHead, skillRecord } from './skillRecords'

const currentRecord = (baby: Baby, view: View) => {
  const { active, completeSkills, previousSkill, nextSkill, hasMoreSkills, leftovers } = pathState(baby)
  // The code below relies on a next skill, so its absence ends the call here.
  if (!nextSkill) throw new HttpError(404, 'The catalogue holds no path.')
  // The next skill has not been begun, so its head gets a fixed standing of zero instead of a
  // computed one.
  const standing = { completedCount: 0, progress: 0, status: 'not_started' as const }
  // The index is the position in the catalogue, counted from 0. The search is by identity, so
  // nextSkill has to be the catalogue's own object; a copy would give -1. Pending items are summed
  // over the active skills: 3 open in one and 2 in another give 5.
  return {
    currentOrvantaItemIndex: catalogue.skills.indexOf(nextSkill),
    hasNextOrvantaItem: hasMoreSkills,
    isFirstAllergenIntroduction: Object.keys(baby.allergenStatus).length === 0,
    activeSkills: active.map((state) => skillRecord(state, view)),
    hasMultipleSkills: active.length > 1,
    totalActiveSkills: active.length,
    totalPendingItems: active.flatMap(openItems).length,
    completeSkills,
    nextSkill: {
      ...skillHead(nextSkill, standing, view),
      introSkillCardCta: nextSkill.texts.introSkillCtaCard?.[view.language],
      introSkillBottomSheetVideosCollection: introVideos(nextSkill, view),
      hasMoreSkills,
    },
    previousSkill: previousSkill && skillRecord(previousSkill, view),
    uncompletedRecipesFromCompletedSkills: leftovers.flatMap((leftover) => leftoverRecord(leftover, view)),
    babyAllergens: shownAllergens(baby),
    quote: quoteOfTheDay(view),
  }
}

/** Where the baby stands on the guided path. */
export const currentSkills = ({ forBaby }: Routes) => {
  forBaby.get('/v3/orvanta/:babyId/current', ({ baby, view }) => currentRecord(baby, view))
}
