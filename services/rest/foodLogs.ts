/*
 * Records, lists, edits and removes what a baby has eaten, food by food. Logs are stored as one
 * flat list in baby.foodLogs; reading groups them by food, and edits find a log by its food and id
 * together. New logs go through logFood after the food has been looked up, and the answer is built
 * by loggedFood.
 */
import { z } from 'zod'
import { foodById } from '../catalogue'
import { logFood } from '../changes/logs'
import { type Baby, Day, type FoodLog } from '../state/types'
import { loggedFood } from './records'
import { anyBody, lookUp, notFound, type Routes } from './routes'

/** What a parent says about a food that was eaten. */
const LogBody = z.object({
  ts: z.coerce.number(),
  notes: z.string().default(''),
  tryAgain: z.boolean().default(false),
  reactions: z.array(z.string()).default([]),
  calendarKey: Day.nullish().transform((day) => day ?? null),
})

/** Logs are read as the attribute maps of the database that the app was written for. */
const attributes = ({ notes, ts, reactions, tryAgain, favourite, calendarKey }: FoodLog) => ({
  M: {
    notes: { S: notes },
    ts: { N: String(ts) },
    reactions: { L: reactions.map((reaction) => ({ S: reaction })) },
    tryAgain: { BOOL: tryAgain },
    favourite: { BOOL: favourite },
    ...(calendarKey && { calendarKey: { S: calendarKey } }),
  },
})

/**
 * Groups in two steps: food id, then log id, then the attributes. Foods appear in the order of
 * their first log in the list, and a favourite food without logs does not appear.
 */
const logsByFood = (baby: Baby) => {
  const foods = new Map<string, Record<string, ReturnType<typeof attributes>>>()
  for (const log of baby.foodLogs) {
    // The first log of a food starts an empty group, and later ones are added to the same object.
    const logs = foods.get(log.foodId) ?? {}
    logs[log.id] = attributes(log)
    foods.set(log.foodId, logs)
  }
  return [...foods].map(([foodId, logs]) => ({
    babyId: baby.id,
    foodId,
    isFavourite: baby.favouriteFoods.includes(foodId),
    logs,
  }))
}

/**
 * A log id under the wrong food is treated as not found.
 */
const findLog = (baby: Baby, foodId: string, id: string) => {
  const log = baby.foodLogs.find((one) => one.id === id && one.foodId === foodId)
  if (!log) throw notFound('log', id)
  return log
}

export const foodLogs = ({ forBaby }: Routes) => {
  forBaby.get('/v2/babies/:babyId/logs', ({ baby }) => ({ foods: logsByFood(baby) }))

  forBaby.write(
    'POST',
    '/babies/:babyId/logs',
    LogBody.extend({ foodId: z.string() }),
    ({ baby, body, view, ...at }) => {
      lookUp(foodById, 'food', body.foodId)
      return loggedFood(baby, logFood(baby, at, body), view)
    },
  )

  // A favourite mark can be sent only in this batch form, where it defaults to false; the body of
  // the single call has no such field.
  forBaby.write(
    'POST',
    '/v2/babies/:babyId/logs',
    z.object({ logs: z.array(LogBody.extend({ foodId: z.string(), favourite: z.boolean().default(false) })) }),
    ({ baby, body: { logs }, view, ...at }) =>
      logs.map((log) => {
        lookUp(foodById, 'food', log.foodId)
        return loggedFood(baby, logFood(baby, at, log), view)
      }),
  )

  // The body's defaults apply to edits too, so leaving out the reactions empties them and leaving
  // out the day sets it to null. Id, food and favourite are not part of the body and stay as they
  // were.
  forBaby.write('PUT', '/babies/:babyId/logs/:foodId/:logId', LogBody, ({ baby, params, body, view }) =>
    loggedFood(baby, Object.assign(findLog(baby, params.foodId, params.logId), body), view),
  )

  forBaby.write('DELETE', '/babies/:babyId/logs/:foodId/:logId', anyBody, ({ baby, params }) => {
    // Finding the log first gives a 404 for an unknown one, where the filter alone would silently
    // remove nothing.
    const log = findLog(baby, params.foodId, params.logId)
    baby.foodLogs = baby.foodLogs.filter((one) => one !== log)
  })

  forBaby.write('DELETE', '/v3/log/:babyId/food/:foodId', anyBody, ({ baby, params }) => {
    lookUp(foodById, 'food', params.foodId)
    // Removes the whole history of this food. A known food without logs is no error.
    baby.foodLogs = baby.foodLogs.filter(({ foodId }) => foodId !== params.foodId)
  })
}
