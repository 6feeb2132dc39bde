/*
 * Joins the groups of calls into one Fastify plugin. The public calls are registered on the app
 * itself, while the groups register through the shared helpers from routesOf.
 */
import type { FastifyPluginAsync } from 'fastify'
import type { Context } from '../context'
import { account, publicCalls } from './account'
import { allergens } from './allergens'
import { babies } from './babies'
import { chapters } from './chapters'
import { currentSkills } from './currentSkills'
import { dayNotes } from './dayNotes'
import { exports } from './export'
import { foodLogs } from './foodLogs'
import { foods } from './foods'
import { marks } from './marks'
import { mealLogs } from './mealLogs'
import { mealPlans } from './mealPlan'
import { progress } from './progress'
import { questionnaires } from './questionnaire'
import { recipes } from './recipes'
import { routesOf } from './routes'
import { shoppingLists } from './shoppingList'
import { skillChoices } from './skillChoices'
import { skills } from './skills'

/**
 * A new group has to be added here, or its calls are never registered.
 */
const GROUPS = [
  account,
  babies,
  questionnaires,
  currentSkills,
  skillChoices,
  skills,
  allergens,
  mealPlans,
  shoppingLists,
  foodLogs,
  dayNotes,
  mealLogs,
  exports,
  recipes,
  marks,
  foods,
  progress,
  chapters,
]

/** The product's own service. Each file holds one group of calls. */
export const rest: FastifyPluginAsync<{ context: Context }> = async (app, { context }) => {
  publicCalls(app, context)
  const routes = routesOf(app, context)
  // Each group gets the same routes and context; those that need no context simply ignore the
  // second argument.
  for (const group of GROUPS) group(routes, context)
}
