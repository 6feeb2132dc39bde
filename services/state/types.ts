import { z } from 'zod'

const isTimeZone = (name: string) => {
  try {
    return Boolean(new Intl.DateTimeFormat('en', { timeZone: name }))
  } catch {
    return false
  }
}

/** "yyyy-MM-dd" */
export const Day = z.iso.date()
export type Day = z.output<typeof Day>
/** ISO 8601 in UTC */
export const Moment = z.iso.datetime({ offset: true })
export type Moment = z.output<typeof Moment>
const ids = z.array(z.string()).default([])
const record = z.record(z.string(), z.unknown()).default({})
const moment = Moment.nullable().default(null)

const Settings = z.strictObject({
  timeZone: z.string().refine(isTimeZone, 'Not the name of a time zone'),
  tokenLifeSeconds: z.number(),
  milestonesLagMs: z.number(),
  appVersion: z.strictObject({ criticalUpdate: z.boolean(), updateAvailable: z.boolean() }),
})

const Move = z.strictObject({
  offerDismissed: z.boolean().default(false),
  bannerDismissed: z.boolean().default(false),
  canRollback: z.boolean().default(false),
  /** Once true, there is no way back any more. */
  final: z.boolean().default(false),
  /** The next look at the offer moves the babies by itself. */
  automatic: z.boolean().default(false),
})

const Account = z.strictObject({
  email: z.string(),
  password: z.string(),
  givenName: z.string().default(''),
  familyName: z.string().optional(),
  wpId: z.string().optional(),
  groups: ids,
  status: z.enum(['confirmed', 'new-password-required', 'reset-required']).default('confirmed'),
  codeSentAt: moment,
  /** Sessions that were ended; "*" ends all that have begun so far. */
  endedSessions: ids,
  /** A new baby goes last. */
  babyIds: ids,
  referredBy: z.string().optional(),
  move: Move.prefault({}),
})

const FoodLog = z.strictObject({
  id: z.string(),
  foodId: z.string(),
  /** Seconds (older logs: milliseconds) of the time that the parent stated. */
  ts: z.number(),
  calendarKey: Day.nullable().default(null),
  notes: z.string().default(''),
  reactions: ids,
  tryAgain: z.boolean().default(false),
  favourite: z.boolean().default(false),
  /** The meal that the food was eaten with. */
  mealLogId: z.string().nullable().default(null),
  /** When the log was written: what counts for the path, so that a past day logged today counts today. */
  createdAt: Moment,
})

/** Holds no foods: those eaten with it are the food logs that carry its id. */
const MealLog = z.strictObject({
  id: z.string(),
  recipeId: z.string(),
  ts: z.number(),
  calendarKey: Day,
  notes: z.string().default(''),
  reactions: ids,
  createdAt: Moment,
})

const DayNote = z.strictObject({ noteId: z.string(), calendarKey: Day, ts: z.number(), notes: z.string() })

/** What is known of an allergen; "series" means: as far as the running series has come. */
const AllergenStatus = z.enum(['reported', 'done', 'not-started', 'series'])

const SkillItem = z.strictObject({
  type: z.enum(['food', 'recipe', 'serie']),
  id: z.string(),
  isFromSkill: z.boolean(),
  addedAt: Moment,
  done: z.literal(true).optional(),
  /** Of a series: its allergen's status before, which holds again when the series is given up. */
  earlier: AllergenStatus.optional(),
})

const StoredSkill = z.strictObject({
  skillId: z.string(),
  active: z.boolean(),
  createdAt: Moment,
  updatedAt: Moment,
  completedAt: moment,
  items: z.array(SkillItem).default([]),
})

const PlannedMeal = z.strictObject({
  date: Day,
  recipeId: z.string(),
  skillId: z.string().optional(),
  notes: z.string().optional(),
  addedAt: Moment,
})

const ShoppingLine = z.strictObject({
  id: z.string(),
  title: z.string().optional(),
  foodId: z.string().optional(),
  /** The meal that the line was added for, "various" when several share it. */
  recipeId: z.string().optional(),
  amount: z.union([z.number(), z.string()]),
  unit: z.string(),
  lineUnit: z.string(),
  skillId: z.string(),
})

const RecipeList = z.strictObject({ listId: z.string(), listTitle: z.string(), recipeIds: ids })

const ChapterState = z.strictObject({
  index: z.number(),
  startedAt: Moment,
  introductionRead: z.boolean().default(false),
  discarded: ids,
  skippedSeries: ids,
  serie: z
    .strictObject({ id: z.string(), startedAt: Moment, earlier: AllergenStatus.optional() })
    .nullable()
    .default(null),
})

const Baby = z.strictObject({
  id: z.string(),
  name: z.string(),
  dob: z.string(),
  icon: z.string().default('icon-beet'),
  theme: z.strictObject({ colour: z.string().optional() }).default({}),
  /** The current experience or the older one. */
  orvantaVersion: z.enum(['v3', 'v2']).default('v3'),
  onboarding: record,
  onboardingV2: record,
  readinessquiz: record,
  /** Declared by the parent, as the app wrote them. */
  allergens: ids,
  dietary: ids,
  allergenStatus: z.record(z.string(), AllergenStatus).default({}),
  /** Allergens that are done because their series was cooked, not because a parent said so. */
  cookedAllergens: ids,
  foodLogs: z.array(FoodLog).default([]),
  mealLogs: z.array(MealLog).default([]),
  dayNotes: z.array(DayNote).default([]),
  favouriteFoods: ids,
  laterFoods: ids,
  favouriteRecipes: ids,
  laterRecipes: ids,
  recipeLists: z.array(RecipeList).default([]),
  skills: z.array(StoredSkill).default([]),
  plan: z.array(PlannedMeal).default([]),
  planCreatedAt: moment,
  planUpdatedAt: moment,
  shopping: z.array(ShoppingLine).default([]),
  chapter: ChapterState,
})

/** Everything that is stored; what can be worked out from it is not. */
export const State = z.strictObject({
  settings: Settings,
  accounts: z.record(z.string(), Account),
  babies: z.record(z.string(), Baby),
})

export type State = z.output<typeof State>
export type Settings = State['settings']
export type Account = z.output<typeof Account>
export type Baby = z.output<typeof Baby>
export type FoodLog = z.output<typeof FoodLog>
export type MealLog = z.output<typeof MealLog>
export type DayNote = z.output<typeof DayNote>
export type StoredSkill = z.output<typeof StoredSkill>
export type SkillItem = z.output<typeof SkillItem>
export type PlannedMeal = z.output<typeof PlannedMeal>
export type ShoppingLine = z.output<typeof ShoppingLine>
export type RecipeList = z.output<typeof RecipeList>

/** What a change of the state gets to know: its moment, the zone in which it names days, and ids for new records. */
export type Occasion = { now: Date; timeZone: string; newId(kind: string): string }

export const newBaby = (id: string, given: Pick<Baby, 'name' | 'dob'> & Partial<Baby>, now: Date): Baby =>
  Baby.parse({ id, chapter: { index: 0, startedAt: now.toISOString() }, ...given })

export const newAccount = (given: Pick<Account, 'email' | 'password'> & Partial<Account>): Account =>
  Account.parse(given)
