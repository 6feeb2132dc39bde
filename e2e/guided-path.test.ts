/*
 * Follows a skill from the choice of foods over the review of its meals to the plan, and checks
 * that a reaction keeps an allergen out at each stage. The screens are driven in the browser,
 * while the lab shows what was really sent and supplies refusals, logs and changed babies. The
 * steps of a test build on each other: what one has saved or reported is what the next one starts
 * from.
 */
import { logHives } from './support/logHives.ts'
import { expect, test } from './support/test.ts'

const FIRST_SKILL = '/skill/4VlJDsj5kt1WIr88UMYGQX'
const ALLERGEN_SKILL = '/skill/6qu0DvqRFfVXDzrx5ZKOwK'
const IRON_SKILL = '/skill/5SmULeQ7gygnFwKKQMhg2G'

test('a parent chooses first foods, gets meals of them, and stops an allergen after a reaction', async ({
  page,
  button,
  see,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  // Matches by the beginning of the name, since a button's name may hold more than the food, and
  // takes the first of several.
  const food = (name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).first()
  // Refused requests are in this list too, in the order in which they came, so a repeated attempt
  // has its own place.
  const sent = async (path: RegExp) => {
    const requests = (await lab.requests()).filter(({ method }) => method === 'POST')
    return requests.filter((request) => path.test(request.path)).map(({ body }) => body as Record<string, unknown>)
  }
  await signIn('four@example.test')

  await test.step('ten foods are proposed; what the parent takes out stays out, also on the way back', async () => {
    await page.goto(FIRST_SKILL)
    await expect(page.getByText('10 foods selected')).toBeVisible()
    // Of the ten proposed, Avocado and Carrot go out and Lentil comes in: 10 - 2 + 1 = 9.
    await food('Avocado').click()
    await food('Carrot').click()
    await food('Lentil').click()
    await press('Review my meals')
    await press('Change food selection')
    await expect(page.getByText('9 foods selected')).toBeVisible()
    await press('Review my meals')
  })

  await test.step('a refused skill keeps its meals and its baby, the next try saves it', async () => {
    // Only the first attempt is refused, and only after four seconds. That leaves time to open a
    // meal and switch to another baby while the saving is still under way.
    await lab.rule({ match: { method: 'POST', path: '/skills$/' }, status: 500, body: {}, times: 1, delayMs: 4000 })
    await press('Continue to meal plan')
    await press(/^Banana spears/)
    await page.getByRole('link', { name: 'Your babies' }).click()
    // Sends the event straight to the button, without the checks of a real click, such as whether
    // something covers it.
    await button(/^Hugo/).dispatchEvent('click')
    await press('Go back to it')
    // The meals belong to Ines although Hugo has been chosen meanwhile, so going back has to bring
    // her back as well.
    await expect(page.getByRole('heading', { name: 'Simple meals for Ines' })).toBeVisible()
    problems.length = 0
    await press('Continue to meal plan')
    await press('Do this later')
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
    // The first entry is the refused attempt, so the second is the one that was saved.
    const [, saved] = await sent(/baby-ines\/skills$/)
    expect(saved?.foods).toHaveLength(9)
    // Lentil was added by the parent, yet it is sent with the same mark as a proposed food.
    expect(saved?.foods).toContainEqual({ id: 'food-lentil', isFromSkill: true })
    expect(JSON.stringify(saved?.recipes)).toContain('lentil')
    expect(JSON.stringify(saved)).not.toContain('food-avocado')
  })

  await test.step('after a reaction, the allergen leaves the choice at once and is not offered again', async () => {
    await page.goto(ALLERGEN_SKILL)
    await expect(page.getByText('1 food selected')).toBeVisible()
    await press('Review my meals')
    await press('Continue to meal plan')
    await press('Do this later')
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
    // The last one is taken, because the attempts for the first skill are in the list as well.
    const [series] = (await sent(/skills$/)).slice(-1)
    expect(series?.seriesId).toBe('serie-egg')

    await page.goto(ALLERGEN_SKILL)
    await page.getByRole('link', { name: 'Explore more allergens' }).click()
    // Choosing Peanut leads to the question about a reaction, but the reaction counts for Egg: it
    // is Egg that is gone after going back and that needs the doctor's word below.
    await food('Peanut').click()
    // The first report fails, and the same button must then work again.
    await lab.rule({ match: { path: '/report-allergen/' }, status: 500, body: {}, times: 1 })
    await press('Did baby have a reaction?')
    await expect(page.getByText("We couldn't save the reaction. Please try again.")).toBeVisible()
    problems.length = 0
    await press('Did baby have a reaction?')
    await see('0 foods selected')
    // Going back would close the question first.
    await expect(page.getByRole('dialog')).toBeHidden()
    await page.goBack()
    await expect(food('Egg')).toBeHidden()
    await expect(page.getByRole('button', { name: 'Review my meals' })).toBeDisabled()
  })

  await test.step('it comes back only with a doctor’s word', async () => {
    await page.goto(IRON_SKILL)
    await page.getByRole('link', { name: 'Explore more foods' }).click()
    await page.getByRole('searchbox', { name: 'Search' }).fill('egg')
    await food('Egg').click()
    // The button stays locked until the box is ticked.
    await expect(page.getByRole('button', { name: 'Reintroduce this allergen' })).toBeDisabled()
    await page.getByRole('checkbox').click()
    await press('Reintroduce this allergen')
    await expect(page.getByText('You can introduce Egg again!')).toBeVisible()
  })
})

test('a skill is created without what the other parent has logged a reaction to since its foods were chosen', async ({
  page,
  see,
  press,
  signIn,
  button,
  worker: { lab },
  problems,
}) => {
  const created = async () => {
    const requests = (await lab.requests()).filter(({ method, path }) => method === 'POST' && path.endsWith('/skills'))
    return requests.map(({ body }) => body as { seriesId?: string; foods: object[]; recipes: { id: string }[] })
  }
  const goOn = button('Continue to meal plan')
  await signIn()

  await test.step('nobody can tell: the meals stay, and can be sent again', async () => {
    await page.goto(IRON_SKILL)
    await expect(page.getByText('9 foods selected')).toBeVisible()
    await press('Review my meals')
    await press('Not this time')
    await expect(page.getByText('Yogurt with pear')).toBeVisible()
    // The logs are where a new reaction would be found. While they cannot be read, no skill may be
    // sent, which the empty list below confirms.
    await lab.rule({ match: { method: 'GET', path: '/v2/babies/baby-mia/logs' }, status: 500 })
    // What has just been asked for holds for a moment.
    await page.waitForTimeout(3000)
    await goOn.click()
    await expect(page.getByText('Failed to create skill. Please try again.')).toBeVisible()
    expect(await created()).toEqual([])
    await lab.clearRules()
  })

  await test.step('the allergen stays out with its series and its meals, the rest is saved', async () => {
    // Logged in the lab and not through this page, so the page learns of it only by asking again.
    await logHives(lab, 'baby-mia', 'food-yogurt')
    await goOn.click()
    await see('Left out because of a possible reaction: Yogurt')
    await expect(page.getByText('Choose a day to start')).toBeVisible()
    // The failed try before sent nothing, so the first entry is this one. Of its nine foods,
    // yogurt is gone and eight are left; meals with ricotta in their id must be gone as well.
    const [skill] = await created()
    expect(skill?.seriesId).toBeUndefined()
    expect(skill?.foods).toHaveLength(8)
    expect(skill?.recipes.filter(({ id }) => /yogurt|ricotta/.test(id))).toEqual([])
  })

  await test.step('where nothing is left, the parent chooses anew', async () => {
    await page.goto(ALLERGEN_SKILL)
    await expect(page.getByText('1 food selected')).toBeVisible()
    await press('Review my meals')
    await press('Not this time')
    await expect(goOn).toBeEnabled()
    await logHives(lab, 'baby-mia', 'food-peanut')
    // The same pause as above, so that the logs read a moment ago are not used again.
    await page.waitForTimeout(3000)
    await goOn.click()
    await expect(page.getByText('Left out because of a possible reaction: Peanut')).toBeVisible()
    await expect(page.getByText('0 foods selected')).toBeVisible()
    // Still only the skill from the step before: with its single food left out, nothing was sent.
    expect(await created()).toHaveLength(1)
  })
  problems.length = 0
})

test('a meal of which nobody knows what is in it is named where it is left out of a new skill', async ({
  page,
  see,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  // Both places that could tell what is in a meal are refused. With its allergens set to null as
  // well, nothing is known of the stew.
  const unknown = /content-index.*objects|recipes.all$/
  // A reaction has to be on record, or there would be no reason to leave out a meal.
  await lab.patchState({ babies: { 'baby-ines': { allergenStatus: { peanut: 'reported' } } } })
  await page.route(unknown, (route) => route.fulfill({ status: 500 }))
  await page.route(/baby-ines.meals/, async (route) => {
    const response = await route.fetch()
    const json = await response.json()
    // Changes the first meal in place, so the rest of the real answer goes on as it came.
    Object.assign(json.recipes[0], { title: 'Old stew', allergens: null })
    await route.fulfill({ response, json })
  })
  await signIn('four@example.test')
  await page.goto(FIRST_SKILL)
  await press('Review my meals')
  await see('Left out because of a possible reaction: Old stew')
  problems.length = 0
})

test('a skill that has lost its meals introduces itself, not the one after it', async ({ page, press, signIn }) => {
  await page.route('**/baby-mia/current', async (route) => {
    const response = await route.fetch()
    const json = await response.json()
    const [skill] = json.activeSkills
    // The meals are taken out of the skill and out of its first series, the only one kept. `skill`
    // is part of `json`, so the change is in what is sent on.
    Object.assign(skill, { recipes: [], series: [{ ...skill.series[0], recipes: [] }] })
    await route.fulfill({ response, json })
  })
  await signIn()
  await press('Learn more')
  await expect(page.getByRole('dialog', { name: 'Introducing Allergens' })).toBeVisible()
})

test('a family that has removed all its first meals plans them anew, before any allergen', async ({
  page,
  press,
  signIn,
  worker: { lab },
}) => {
  const now = new Date().toISOString()
  const items = [{ type: 'food', id: 'food-banana', isFromSkill: true, addedAt: now }]
  // An active skill that is not completed and holds a single food but no meal. Its id is the path
  // without '/skill/', which is seven characters long.
  const skill = {
    skillId: FIRST_SKILL.slice(7),
    active: true,
    createdAt: now,
    updatedAt: now,
    completedAt: null,
    items,
  }
  await lab.patchState({ babies: { 'baby-ines': { skills: [skill] } } })
  await signIn('four@example.test')
  await press('Plan')
  // The pattern may match anywhere in the address, so it does not matter what stands before or
  // after the path.
  await expect(page).toHaveURL(new RegExp(FIRST_SKILL))
})
