/**
 * Gathers the meals of all days of a plan into one list, or rewrites them day by day, leaving the
 * plan's other fields alone.
 */
type Plan<Meal> = { recipes: Readonly<Record<string, { recipes: Meal[] }>> }

export const mealsOfPlan = <Meal>(plan: Plan<Meal> | undefined): Meal[] =>
  Object.values(plan?.recipes ?? {}).flatMap(({ recipes }) => recipes)

/** The plan with other meals on each day. */
export const changedPlan = <Meal, Days extends object>(
  plan: Days & Plan<Meal>,
  change: (meals: Meal[]) => Meal[],
): Days => ({
  ...plan,
  recipes: Object.fromEntries(
    Object.entries(plan.recipes).map(([day, { recipes }]) => [day, { recipes: change(recipes) }]),
  ),
})
