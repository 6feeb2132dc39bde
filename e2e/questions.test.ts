/*
 * Takes a new family through all the opening questions as one long run, where each step starts on
 * the screen the last one left. Rules delay or refuse what the app sends, while the headings show
 * that the questions go on. `zoe` reads the services' own state, so the test can tell what was
 * really stored from what the screen shows. The last step lifts the refusals and compares the
 * whole result.
 */
import { expect, test } from './support/test.ts'

test('a new family answers the first questions, closes the app in the middle and goes on where it was', async ({
  page,
  press,
  see,
  worker: { lab },
  problems,
}) => {
  // Exact, because a name otherwise matches as a part and without regard to case: "No" would also
  // find "Not yet".
  const answer = (name: string) => page.getByRole('radio', { name, exact: true }).click()
  const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).click()
  // Looks inside the dialog, as a page can have a "Got it" of its own, and waits until the dialog
  // has gone before the next step.
  const agree = async (name = 'Got it') => {
    await page.getByRole('dialog').getByRole('button', { name }).click()
    await expect(page.getByRole('dialog')).toBeHidden()
  }
  const asked = (text: string | RegExp) => expect(page.getByRole('heading', { name: text })).toBeVisible()
  const answers = { method: 'POST', path: '/babies/baby-zoe/onboarding$/' }
  const zoe = async () => (await lab.state()).babies['baby-zoe']

  await test.step('about the baby, whose birth date stays what it was', async () => {
    await page.goto('/')
    await press('English')
    await page.getByRole('link', { name: 'Log In' }).click()
    await page.getByLabel('Email').fill('quiz@example.test')
    await page.getByLabel('Password', { exact: true }).fill('Morsella-1')
    await press('Log In')
    await asked('Tell Us About Your Baby')
    // Taken before the birth date question is passed unchanged. Ten characters keep the date and
    // drop the time, so a shift by a day would show.
    const born = (await zoe())?.dob.slice(0, 10)
    // Only the first of these requests waits 16 seconds; later ones are answered at the usual
    // speed.
    await lab.rule({ match: answers, delayMs: 16_000, times: 1 })
    await answer('Girl')
    await page.getByLabel('Type Name').fill('Zoe')
    await press('Next')
    await asked(/birth date or due date/)
    await press('Next')
    await answer('Yes')
    await agree()
    await asked('Disclaimer')
    expect((await zoe())?.dob.slice(0, 10)).toBe(born)
    await press('Got it')
    await asked(/feel ready/)
  })

  await test.step('a baby that eats nothing yet is asked what it can do, and the app is closed meanwhile', async () => {
    await answer("I'm not sure.")
    await asked(/mix of emotions/)
    await press('Got it')
    await asked(/Meet Lumi and Brenna/)
    await press('Next')
    await see(/check your expectations/)
    await press('Next')
    await see(/Expect Zoe/)
    await press('Next')
    await asked(/doctor advise/)
    await answer('Yes')
    await asked(/started solids/)
    await answer('Not yet')
    await asked(/head upright/)
    // A full load drops all that the page held in memory. The question about the head is left
    // unanswered, yet the next one expected is that of the top concerns.
    await page.goto('/')
    await asked(/top concerns/)
  })

  await test.step('the worries decide who asks first; what a baby may not eat has to be saved', async () => {
    // This choice brings Perrin first, which `doctor_order` confirms at the end.
    await tick('Nutrition')
    await press('Next')
    await asked(/Meet Perrin/)
    await press('Next')
    await asked(/only breast milk/)
    await answer('Formula')
    await asked(/supplements/)
    await tick('Iron')
    await press('Next')
    await see(/Regularly offer/)
    await press('Next')
    await asked(/diet restrictions/)
    await tick('Vegan')
    // "None" takes back "Vegan": the stored `dietary` is expected to be just `none`.
    await tick('None')
    await lab.rule({ match: { method: 'PUT', path: '/.*babies.*/' }, status: 500, times: 1 })
    await press('Next')
    await expect(page.getByText(/trouble updating your baby/).first()).toBeVisible()
    problems.length = 0
    // The refused PUT keeps the parent on this question with the choice made, so pressing again is
    // enough.
    await press('Next')
    await asked(/Meet Dr. Q/)
    await press('Next')
    await asked(/known food allergies/)
    await tick('Egg')
    // The baby's record has it; the answer follows by itself.
    await lab.rule({ match: answers, status: 500, times: 1 })
    await press('Next')
    await asked(/eczema/)
    await answer('Mild eczema')
    await agree()
    await see(/Introduce early/)
    await press('Next')
  })

  await test.step('the end shows the baby as the app now knows it', async () => {
    await asked(/Meet Dr. Pellam/)
    await press('Next')
    await asked(/birth weight/)
    await answer('Yes')
    await asked(/weight gain/)
    await answer('No')
    await asked(/medical concerns/)
    await tick('None')
    await press('Next')
    await asked(/infant CPR/)
    // Without `times` the refusal lasts until `clearRules`, so the answer about CPR can't be
    // stored during this step or the restart after it.
    await lab.rule({ match: answers, status: 500 })
    await answer('No')
    await agree('Will do')
    await see(/born to eat/)
    await press('Next')
    await asked('You’re all set!')
    await expect(page.getByText('Allergies: Egg')).toBeVisible()
    await press('Let’s get started')
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
    // Going back from the tabs must not lead into the finished questions again.
    await page.goBack()
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
  })

  await test.step('an answer that could not be stored outlives the app and goes out by itself', async () => {
    await page.goto('/')
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
    // Shows that the answer is still missing from the services, so its arrival after the rules are
    // cleared can only come from what the app kept.
    expect((await zoe())?.onboardingV2).not.toHaveProperty('cpr')
    await lab.clearRules()
    await expect.poll(async () => (await zoe())?.onboardingV2.cpr).toBe('no')
    problems.length = 0
    expect(await zoe()).toMatchObject({
      allergens: ['Egg'],
      dietary: ['none'],
      onboardingV2: {
        gender: 'girl',
        doctor_order: ['perrin', 'drq', 'pellam'],
        milk: 'formula',
        medical_concerns: ['none'],
        cpr: 'no',
      },
    })
  })
})
