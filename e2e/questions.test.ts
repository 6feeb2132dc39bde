import { expect, test } from './support/test.ts'

test('a new family answers the first questions, closes the app in the middle and goes on where it was', async ({
  page,
  worker: { lab },
  problems,
}) => {
  const answer = (name: string) => page.getByRole('radio', { name, exact: true }).click()
  const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).click()
  const press = (name = 'Next') => page.getByRole('button', { name, exact: true }).click()
  const agree = async (name = 'Got it') => {
    await page.getByRole('dialog').getByRole('button', { name }).click()
    await expect(page.getByRole('dialog')).toBeHidden()
  }
  const asked = (text: string | RegExp) => expect(page.getByRole('heading', { name: text })).toBeVisible()
  const zoe = async () => (await lab.state()).babies['baby-zoe']

  await test.step('about the baby, whose birth date stays what it was', async () => {
    await page.goto('/')
    await press('English')
    await page.getByRole('link', { name: 'Log In' }).click()
    await page.getByLabel('Email').fill('quiz@example.test')
    await page.getByLabel('Password', { exact: true }).fill('Morsella-1')
    await press('Log In')
    await asked('Tell Us About Your Baby')
    const born = (await zoe())?.dob.slice(0, 10)
    await answer('Girl')
    await page.getByLabel('Type Name').fill('Zoe')
    await press()
    await asked(/birth date or due date/)
    await press()
    await answer('Yes')
    await agree()
    await asked('Disclaimer')
    expect((await zoe())?.dob.slice(0, 10)).toBe(born)
    await press('Got it')
  })

  await test.step('a baby that eats nothing yet is asked what it can do, and the app is closed meanwhile', async () => {
    await answer("I'm not sure.")
    await press('Got it')
    for (const page of ['both', 'Lumi', 'Brenna']) await test.step(page, () => press())
    await answer('Yes')
    await asked(/started solids/)
    await answer('Not yet')
    await asked(/head upright/)
    await page.goto('/')
    await asked(/top concerns/)
  })

  await test.step('the worries decide who asks first; what a baby may not eat has to be saved', async () => {
    await tick('Nutrition')
    await press()
    await asked(/Meet Perrin/)
    await press()
    await answer('Formula')
    await asked(/supplements/)
    await tick('Iron')
    await press()
    await press()
    await tick('Vegan')
    await tick('None')
    await lab.rule({ match: { method: 'PUT', path: '/.*babies.*/' }, status: 500, times: 1 })
    await press()
    await expect(page.getByText(/trouble updating your baby/).first()).toBeVisible()
    problems.length = 0
    await press()
    await asked(/Meet Dr. Q/)
    await press()
    await tick('Egg')
    await press()
    await answer('Mild eczema')
    await agree()
    await press()
  })

  await test.step('the end shows the baby as the app now knows it', async () => {
    await asked(/Meet Dr. Pellam/)
    await press()
    await answer('Yes')
    await answer('No')
    await tick('None')
    await press()
    await answer('No')
    await agree('Will do')
    await press()
    await asked('You’re all set!')
    await expect(page.getByText('Allergies: Egg')).toBeVisible()
    await press('Let’s get started')
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
    expect(await zoe()).toMatchObject({
      allergens: ['Egg'],
      dietary: ['none'],
      onboardingV2: {
        doctor_order: ['perrin', 'drq', 'pellam'],
        milk: 'formula',
        medical_concerns: ['none'],
        cpr: 'no',
      },
    })
  })
})
