/*
 * Registers the routes that read, build, edit and complete a baby's skills. The handlers change
 * the baby they receive in place. What a skill looks like to the caller is not stored but derived
 * by skillState from the stored skill and what the baby has eaten, so a handler that answers with
 * progress must derive it after its changes.
 */
import { z } from 'zod'
import { catalogue, foodById, recipeById, serieById, skillById } from '../catalogue'
import { logFood, logWholeMeal } from '../changes/logs'
import { settle } from '../changes/settle'
import { buildSkill, removeItem } from '../changes/skills'
import { eatenBy } from '../derived/eaten'
import { type SkillState, skillState } from '../derived/skills'
import { dayOf, secondsOf } from '../state/days'
import { type Baby, Moment } from '../state/types'
import { refuseAllergic } from './allergens'
import { anyBody, HttpError, lookUp, notFound, type Routes, success } from './routes'
import { skillRecord } from './skillRecords'

const Chosen = z.object({ id: z.string(), isFromSkill: z.boolean().default(false) })
const SkillBody = z.object({
  skillId: z.string(),
  recipes: z.array(Chosen).default([]),
  foods: z.array(Chosen).default([]),
  seriesId: z.string().optional(),
})
/**
 * One type holds for the whole request, and an empty list of items is refused when the body is
 * parsed.
 */
const RemovalBody = z.object({
  action: z.literal('remove'),
  type: z.enum(['food', 'recipe', 'serie']),
  items: z.array(z.object({ id: z.string() })).min(1),
})
const CompletionBody = z.object({
  itemId: z.string(),
  itemType: z.enum(['food', 'recipe', 'serie']),
  logItem: z.boolean().default(true),
})

const idsOf = (entries: { id: string }[]) => entries.map(({ id }) => id)

/**
 * Only skills that this baby has built are found; an id that is merely in the catalogue is
 * answered as not found.
 */
const builtSkill = (baby: Baby, skillId: string) => {
  const skill = baby.skills.find((stored) => stored.skillId === skillId)
  if (!skill) throw notFound('skill', skillId)
  return skill
}

const stateOf = (baby: Baby, skillId: string): SkillState => {
  const state = skillState(builtSkill(baby, skillId), eatenBy(baby))
  if (!state) throw notFound('skill', skillId)
  return state
}

/** Skills are built, changed, and worked through. */
export const skills = ({ forBaby }: Routes) => {
  forBaby.get('/v3/orvanta/:babyId/skills/:skillId', ({ baby, params, view }) =>
    skillRecord(stateOf(baby, params.skillId), view),
  )

  // A skill that was just built is never finished by that alone.
  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/skills',
    SkillBody,
    ({ baby, body, now, timeZone, newId }) => {
      // Every check runs before buildSkill touches the baby, so a refused request leaves no
      // half-built skill behind. The lookups are made for their refusal alone; their results are
      // not used.
      lookUp(skillById, 'skill', body.skillId)
      for (const { id } of body.foods) lookUp(foodById, 'food', id)
      for (const { id } of body.recipes) lookUp(recipeById, 'recipe', id)
      if (body.seriesId) lookUp(serieById, 'series', body.seriesId)
      refuseAllergic(baby, 'serie', body.seriesId ? [body.seriesId] : [])
      refuseAllergic(baby, 'food', idsOf(body.foods))
      refuseAllergic(baby, 'recipe', idsOf(body.recipes))
      buildSkill(baby, { now, timeZone, newId }, { ...body, serieId: body.seriesId })
      // Read after buildSkill, because the skill is not among the baby's skills before it. The
      // three separate counts come from the derived lists, while totalItems counts the stored
      // items.
      const { skill, stored, foods, recipes, series } = stateOf(baby, body.skillId)
      return {
        success: true,
        skill: {
          skillId: skill.id,
          status: 'in_progress',
          createdAt: stored.createdAt,
          recipesCount: recipes.length,
          foodsCount: foods.length,
          seriesCount: series.length,
          totalItems: stored.items.length,
        },
      }
    },
    { settles: false },
  )

  forBaby.write('PUT', '/v3/orvanta/:babyId/skills/:skillId/content', RemovalBody, ({ baby, params, body, ...at }) => {
    const skill = builtSkill(baby, params.skillId)
    for (const { id } of body.items) {
      // Type and id must both match: a food id sent with the type "recipe" is not found.
      if (!skill.items.some((item) => item.type === body.type && item.id === id)) throw notFound(body.type, id)
      removeItem(baby, skill, { type: body.type, id }, at)
    }
    return success
  })

  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/skills/:skillId/complete-item',
    CompletionBody,
    ({ baby, params, body: { itemId, itemType, logItem }, ...at }) => {
      const skill = builtSkill(baby, params.skillId)
      // A series stands for its recipes. If it holds recipes A, B and C and the skill has stored A
      // and C, those two items are completed. An unknown series gives an empty list, which matches
      // no item and ends as not found below.
      const meals = itemType === 'serie' ? (serieById.get(itemId)?.recipes ?? []) : [itemId]
      const type = itemType === 'food' ? 'food' : 'recipe'
      const items = skill.items.filter((item) => item.type === type && meals.includes(item.id))
      if (items.length === 0) throw notFound(itemType, itemId)
      for (const item of items) {
        item.done = true
        // The item is marked done before this test, so logItem: false ticks it off without a diary
        // entry.
        if (!logItem) continue
        if (type === 'food') logFood(baby, at, { foodId: item.id })
        else logWholeMeal(baby, at, lookUp(recipeById, 'recipe', item.id))
      }
      return success
    },
  )

  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/skills/:skillId/done-recipe',
    z.object({ recipeId: z.string(), completedAt: Moment }),
    ({ baby, params, body: { recipeId, completedAt }, ...at }) => {
      lookUp(skillById, 'skill', params.skillId)
      // Remembered before anything is logged, since settle may change it. It is undefined when the
      // baby has not built the skill.
      const before = baby.skills.find(({ skillId }) => skillId === params.skillId)?.completedAt
      const eatenAt = new Date(completedAt)
      // The meal is logged at the time it was eaten, not at the time of the request, and its
      // calendar day is taken in the caller's time zone.
      logWholeMeal(baby, at, lookUp(recipeById, 'recipe', recipeId), {
        ts: secondsOf(eatenAt),
        calendarKey: dayOf(eatenAt, at.timeZone),
      })
      // Must come before the skill is read again: the answer below reports what settling made of
      // the new meal.
      settle(baby, at)
      const stored = baby.skills.find(({ skillId }) => skillId === params.skillId)
      const state = stored && skillState(stored, eatenBy(baby))
      // True only if this request changed completedAt. Null before and a moment after gives true;
      // the same moment on both sides gives false, and so does a skill the baby never built, whose
      // progress is then reported as 0.
      const finishedNow = stored !== undefined && stored.completedAt !== before
      return {
        ...success,
        recipeId,
        skillId: params.skillId,
        completedAt,
        skillCompleted: finishedNow,
        recipesCompletedSkill: finishedNow,
        skillProgress: {
          completedCount: state?.completedCount ?? 0,
          totalCount: skillById.get(params.skillId)?.completionQuantity ?? 0,
          progress: state?.progress ?? 0,
        },
      }
    },
  )

  forBaby.write('POST', '/v3/orvanta/:babyId/complete-first-skill-from-onboarding', anyBody, ({ baby, now, view }) => {
    const [first] = catalogue.skills
    if (!first) throw new HttpError(404, 'The catalogue holds no path.')
    const answer = { skillId: first.id, skillTitle: first.title[view.language] }
    if (baby.skills.some(({ skillId, completedAt }) => skillId === first.id && completedAt !== null)) {
      // A second call is answered with success: false rather than an error status, and it leaves
      // the first completion time as it was.
      return { success: false, ...answer, error: 'The skill is finished already.' }
    }
    const moment = now.toISOString()
    const built = baby.skills.find(({ skillId }) => skillId === first.id)
    const finished = { active: false, updatedAt: moment, completedAt: moment }
    // A skill already built keeps its items and createdAt and only gains the finished fields.
    // Otherwise a finished one without items is added, with the same moment as creation, update
    // and completion.
    if (built) Object.assign(built, finished)
    else baby.skills.push({ skillId: first.id, createdAt: moment, items: [], ...finished })
    return { success: true, ...answer }
  })
}
