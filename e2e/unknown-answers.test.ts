/*
 * Feeds the app missing, failed, hanging, empty and malformed answers and checks that it treats
 * them as unknown instead of guessing. Most tests set their rules on the lab or change answers on
 * the way to the page before the page loads, then look for an honest message or a second source.
 * Where the service recovers, clearing the rules is the turning point, and the page has to mend
 * itself from there. Allergies get the closest look, because a lost mark would make a food appear
 * harmless.
 */
import { expect, test } from './support/test.ts'

const FLAGS = '/v3/flags/baby-mia'
const ALLERGIES = '/v3/orvanta/baby-mia/current'

test('an unknown answer passes for no other one, and comes as soon as the service is back', async ({
  page,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const offer = page.getByRole('button', { name: 'I would rather do this later' })
  const progress = page.getByRole('link', { name: /My Progress|Milestones/ })
  const strip = page.getByText("We couldn't load Mia's allergies.")
  const asked = async (wanted: string) => (await lab.requests()).filter(({ path }) => path === wanted).length

  // Makes the offer due, so that its absence below is caused by the unknown flags and not by there
  // being nothing to offer.
  await lab.rule({ match: { path: '/v3/tastara-migration/eligibility' }, patch: { shouldShowCTA: true } })
  await lab.rule({ match: { path: FLAGS }, status: 503 })
  await lab.rule({ match: { path: ALLERGIES }, status: 503 })
  await signIn()
  await press(/^Mia/)
  await expect(page.getByRole('link', { name: 'Your Profile' })).toBeVisible()
  // More than two requests mean that the page has been refused and has tried again. Checking for
  // hidden parts earlier would succeed merely because nothing had loaded.
  await expect.poll(() => asked(FLAGS)).toBeGreaterThan(2)
  await expect(offer).toBeHidden()
  await expect(progress).toBeHidden()

  await lab.clearRules()
  // Clearing took away the rule for the allergies as well, so it is set again; the flags alone are
  // to recover at this point.
  await lab.rule({ match: { path: ALLERGIES }, status: 503 })
  await expect(progress).toHaveText(/My Progress/)

  await page.getByRole('tab', { name: 'Foods' }).click()
  await press('Close')
  await expect(strip).toBeVisible()
  await lab.clearRules()
  await expect(strip).toBeHidden()
  // Once the allergies are known, changing tabs must not ask for them again, so the count has to
  // stand still.
  const count = await asked(ALLERGIES)
  await page.getByRole('tab', { name: 'Today' }).click()
  await page.getByRole('tab', { name: 'Foods' }).click()
  expect(await asked(ALLERGIES)).toBe(count)
  problems.length = 0
})

test('no food is added to a skill before it is known which are dangerous', async ({
  page,
  press,
  see,
  signIn,
  problems,
  worker: { lab },
}) => {
  // GraphQL can report a failure inside an answer with status 200, so the page has to read the
  // errors and not just the status.
  await lab.rule({ match: { operation: 'GetHighRiskFoods' }, body: { errors: [{ message: 'No' }] }, status: 200 })
  await signIn('four@example.test')
  await page.goto('/skill/4VlJDsj5kt1WIr88UMYGQX')
  await page.getByRole('link', { name: 'Explore more foods' }).click()
  await page.getByRole('searchbox', { name: 'Search' }).fill('honey')
  await press(/^Honey/)
  await see(/We can't tell yet whether this food is safe/)
  await lab.clearRules()
  // The longer pattern waits until the name of the entry includes its risk. The same press as
  // above could hit it before the list of dangerous foods has arrived.
  await press(/^Honey.*High Risk/)
  await see('This food is high risk')
  problems.length = 0
})

test('a parent who asks again doesn’t wait for a request that hangs', async ({
  press,
  see,
  signIn,
  worker: { lab },
  problems,
}) => {
  await lab.rule({ match: { path: ALLERGIES }, status: 503, times: 1 })
  // The first request fails at once and the retry hangs for 600,000 ms, ten minutes. Both rules
  // are then used up, so the request behind Refresh is answered normally, provided that it doesn't
  // wait for the hanging one.
  await lab.rule({ match: { path: ALLERGIES }, delayMs: 600_000, times: 1 })
  await signIn()
  const asked = async () => (await lab.requests()).filter(({ path }) => path === ALLERGIES).length
  await expect.poll(asked).toBe(2)
  // What needs no skills shows without them.
  await see('For You')
  await press('Refresh')
  await see('My Next Meals')
  problems.length = 0
})

test('without the index the catalogue says what is in a meal, and without both the page says that nobody knows', async ({
  page,
  signIn,
  worker: { lab },
  problems,
}) => {
  const mark = page.getByRole('img', { name: 'Allergic' })
  const strip = page.getByText("We can't tell what is in some meals.")
  const openBanana = async () => {
    await page.goto('/foods/food-banana')
    await expect(page.getByText('Strawberry oat fingers').first()).toBeAttached()
  }
  await lab.patchState({ babies: { 'baby-mia': { allergenStatus: { egg: 'reported' } } } })
  // Both sources for the contents of meals fail at first. Later the index alone fails, which shows
  // that the catalogue can supply the mark for egg by itself.
  await lab.rule({ match: { path: '/content-index.*objects/' }, status: 500 })
  await lab.rule({ match: { path: '/v2/recipes/all' }, status: 500 })
  await signIn()
  await openBanana()
  await expect(strip).toBeVisible()
  // This comes after the message is visible; on a page that is still loading, a count of zero
  // would mean nothing.
  await expect(mark).toHaveCount(0)
  await lab.clearRules()
  await lab.rule({ match: { path: '/content-index.*objects/' }, status: 500 })
  await expect(mark.first()).toBeAttached()
  await expect(strip).toBeHidden()

  // The library only names its foods.
  await page.goto('/guides')
  await page.getByRole('searchbox').fill('egg')
  await expect(page.getByRole('button', { name: /Egg$/ }).getByRole('img', { name: 'Allergic' })).toBeVisible()
  problems.length = 0
})

test('what the service has taken is saved once, though its answer tells nothing', async ({
  page,
  press,
  type,
  see,
  signIn,
  worker: { lab },
}) => {
  const foodLogs = '/babies/baby-mia/logs'
  await lab.rule({ match: { method: 'POST', path: foodLogs }, execute: true, status: 200, body: {} })
  // The service does the work but answers with 204 and no body. This pattern wants a path under v2
  // or v3, which the food logs above don't have, hence their own rule with an empty object.
  await lab.rule({ match: { method: 'POST', path: '/^.v[23]./' }, execute: true, status: 204 })
  await signIn()
  await page.goto('/foods/food-egg')
  await press('Done')
  await press('Mark as tried')
  await type('How did baby respond?', 'Ate half')
  await press('Save')
  await see('Food added')

  await page.goto('/meals/recipe-egg-strips')
  await press('Mark as tried')
  await press('Next')
  await press('Add to list')
  await press('Create new list')
  await type('Add list name', 'Quick lunches')
  await press('Add new list')
  await press('Done')
  await press('Save')
  await see('Meal saved to Quick lunches')

  // Encoding turns the colon and slashes of the inner address into %3A and %2F, so it arrives as
  // one value of the query.
  await page.goto(`/?link=${encodeURIComponent('morsella://profile')}`)
  await press('Switch Baby')
  await press('Add Baby Profile')
  await type('What is your baby’s name?', 'Nora')
  await press(/Select Date/)
  await page.getByTestId('date-picker').fill('2026-06-01')
  await press('Confirm')
  await press('Next')
  await see('Has Nora')
  const { accounts } = await lab.state()
  // Three babies include Nora once. Had the app taken the bare answer for a failure and saved her
  // again, there would be four.
  expect(accounts['user-demo'].babyIds).toHaveLength(3)
  expect((await lab.requests()).filter(({ path }) => path === foodLogs)).toHaveLength(1)
})

test('what old records leave out is learnt elsewhere: the allergens of meals from their cards, those of foods from their pages', async ({
  page,
  signIn,
  press,
  type,
  see,
  worker: { lab },
}) => {
  const leaveOut = (path: RegExp, ...fields: string[]) =>
    page.route(
      (url) => url.origin === lab.origin && path.test(url.pathname),
      async (route) => {
        const response = await route.fetch()
        const body = await response.text()
        // The function given to JSON.parse visits nested values too, and returning undefined
        // deletes the property. With 'allergens' listed, {"id":1,"allergens":["egg"]} reaches the
        // page as {"id":1}.
        await route.fulfill({
          response,
          body: JSON.stringify(JSON.parse(body, (key, value) => (fields.includes(key) ? undefined : value))),
        })
      },
    )
  await leaveOut(/baby-lia.current$|meal-?plan/i, 'allergens')
  await leaveOut(/^.content.v1|recipes.all$/, 'allergens')
  await leaveOut(/foods-index/, 'allergenFree')
  await leaveOut(/content-index/, 'allergens', 'foodsWithDetails')
  await signIn('lia@example.test')
  await see('Pear oatmeal')
  await page.goto('/meals/recipe-pecan-pumpkin-mash')
  await see(/contains common allergen pecan/)
  const pageRecipe = { allergenDisclaimer: 'Ask your doctor before the first taste.' }
  // Set before the meal is opened, as the text has to be part of the answer to that page's own
  // query.
  await lab.rule({ match: { operation: 'PageRecipe' }, patch: { data: { pageRecipe } } })
  await page.goto('/meals/recipe-avocado-mash')
  await see(pageRecipe.allergenDisclaimer)
  await page.goto('/meals')
  await type('Search meals', 'pecan')
  await page.keyboard.press('Enter')
  await press(/^Pecan and pumpkin mash Allergic/)
  await page.goto('/foods')
  await press('Close')
  await type('Food name', 'pecan')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('button', { name: /^Pecan/ }).getByRole('img', { name: 'Allergic' })).toBeVisible()
  await page.goto('/tracker')
  await press('Close')
  await press(page.getByRole('tab', { name: 'Reactions' }))
  await see('Marked as possible allergy')
})

test('an odd entry costs its own line, never the page', async ({ page, signIn, press, see, problems }) => {
  /** Changes what the service has answered. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever the service sends
  const change = (path: string, damage: (answer: any) => void) =>
    page.route(
      ({ pathname }) => pathname.endsWith(path),
      async (route) => {
        // The genuine answer is fetched, damaged in place and passed on with its status and
        // headers, so just the chosen fields differ from a normal one.
        const response = await route.fetch()
        const json = await response.json()
        damage(json)
        await route.fulfill({ response, json })
      },
    )
  // Paths are compared by their ending, so this touches the baby's own record but not addresses
  // below it such as its logs.
  await change('/v2/babies/baby-mia', (baby) => Object.assign(baby, { allergens: null, readinessquiz: null }))
  await change('/v3/orvanta/baby-mia/current', (skills) => {
    const [skill] = skills.activeSkills
    Object.assign(skill, { shortDescription: null, mealPlanTip: null })
    // Turning the object into JSON drops fields that are undefined, so this series arrives without
    // an allergen, whereas the fields set to null above arrive as null.
    skill.series.push({ ...skill.series[0], id: 'odd', title: 'Odd series', allergen: undefined })
    skills.uncompletedRecipesFromCompletedSkills = [{ ...skill.recipes[0], title: 'Odd meal', fromSkill: null }]
    skills.quote.text = null
  })
  await change('/v3/babies/baby-mia/recipe-bookmarks', (bookmarks) => {
    delete bookmarks.recipeIds
  })
  await signIn()
  await see('My Next Meals')
  await see('Allergens')
  // The odd entries have "Odd" in their titles so that one pattern finds them as well as a printed
  // null. The two checks before it make sure that the page has content.
  await expect(page.getByText(/null|Odd/)).toHaveCount(0)
  await press('Track')
  await press('Close')
  await press(page.getByText('Try Later'))
  await see('Kiwi')
  problems.length = 0
})

test('an allergy without a name hides no other one: the baby’s own record names them', async ({
  page,
  signIn,
  press,
  worker: { lab },
}) => {
  // The list of current allergies holds a report without a name, while the baby's own record says
  // egg. The mark on the egg page can therefore come from the record, and no error message may
  // appear.
  const babyAllergens = [{ name: null, status: 'reported' }]
  await lab.patchState({ babies: { 'baby-mia': { allergenStatus: { egg: 'reported' } } } })
  await lab.rule({ match: { path: '/v3/orvanta/baby-mia/current' }, patch: { babyAllergens } })
  await signIn()
  await page.goto('/foods/food-egg')
  await press('Done')
  await expect(page.getByLabel('Allergic', { exact: true }).first()).toBeVisible()
  await expect(page.getByText(/^We couldn't/)).toHaveCount(0)
})
