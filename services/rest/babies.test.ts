/** @jest-environment node */
import { testServer } from '../testClient'

// A baby of another account and one that does not exist must give the same 404, so the answer does
// not tell them apart. The state is compared before and after, because a 404 alone would not prove
// that nothing was written.
test('one account never sees, changes or removes the babies of another', async () => {
  const { signIn, lab } = await testServer()
  const stranger = await signIn('lia')
  const before = (await lab('GET', '/_lab/state')).body as { babies: object }
  const attempts = [
    ['GET', '/v2/babies/baby-mia'],
    ['GET', '/v2/babies/baby-mia/logs'],
    ['GET', '/v2/export/baby-mia'],
    ['GET', '/v3/orvanta/baby-mia/current'],
    ['PUT', '/v2/babies/baby-mia', { name: 'Mine', theme: {} }],
    ['POST', '/babies/baby-mia/logs', { foodId: 'food-pear', ts: 1 }],
    ['DELETE', '/v2/babies/baby-mia', {}],
    ['GET', '/v2/babies/baby-nobody'],
  ] as const
  for (const [method, path, body] of attempts) {
    // The path sits on both sides of the comparison so that a failure shows which attempt it was.
    expect([path, (await stranger(method, path, body)).status]).toEqual([path, 404])
  }
  expect(((await lab('GET', '/_lab/state')).body as { babies: object }).babies).toEqual(before.babies)
})

test('a baby is made, edited field by field, and removed', async () => {
  const { signIn } = await testServer()
  const call = await signIn('demo')
  const made = await call('POST', '/v3/babies', { name: '', dob: '', icon: 'icon-beet', theme: { colour: '#FC86CD' } })
  const { id } = made.body as { id: string }
  // A new id is added at the end of the account's list, after the two babies that the demo account
  // starts with.
  expect((await call('GET', '/v2/babies')).body).toEqual(['baby-mia', 'baby-leo', id])
  expect((await call('GET', `/v3/flags/${id}`)).body).toEqual({ orvantaVersion: 'v3' })

  // The empty theme must leave the colour from creation in place, and the icon, which is not sent,
  // must stay too.
  await call('PUT', `/v2/babies/${id}`, { name: 'Pia', theme: {}, allergens: ['Tree nut- pecan'] })
  // Answers go in with camel case names and are read back from the baby in snake case, as
  // bornBefore37Weeks and born_before_37_weeks show.
  await call('POST', `/v3/babies/${id}/onboarding`, { bornBefore37Weeks: 'no', currentScreen: 'onboardingV3FeelReady' })
  await call('POST', `/v3/babies/${id}/readiness-quiz`, { sittingAbility: 'sort_of' })
  // Both refused writes come before the read below, which therefore also shows that they left
  // 'sort_of' and 'Pia' alone.
  expect((await call('POST', `/v3/babies/${id}/readiness-quiz`, { sittingAbility: 'perhaps' })).status).toBe(400)
  expect((await call('PUT', `/v2/babies/${id}`, 'name=Pia')).status).toBe(400)
  expect((await call('GET', `/v2/babies/${id}`)).body).toMatchObject({
    name: 'Pia',
    icon: 'icon-beet',
    theme: { colour: '#FC86CD' },
    allergens: ['Tree nut- pecan'],
    allergensProgress: {},
    onboardingV2: { born_before_37_weeks: 'no', current_screen: 'onboardingV3FeelReady' },
    readinessquiz: { sitting_ability: 'sort_of' },
  })
  const { body } = await call('GET', `/v3/babies/${id}/readiness-quiz/get-ready-articles`)
  expect((body as { data: { articles: string[] } }).data.articles.length).toBeGreaterThanOrEqual(10)

  await call('DELETE', `/v2/babies/${id}`, {})
  expect((await call('GET', '/v2/babies')).body).toEqual(['baby-mia', 'baby-leo'])
})

test('an account moves to the current experience and back while the way is open', async () => {
  const { signIn } = await testServer()
  const call = await signIn('older')
  const offer = async () => (await call('GET', '/v3/tastara-migration/eligibility')).body
  const move = async (step: string, body?: object) => (await call('POST', `/v3/tastara-migration/${step}`, body)).status
  // Other babies may be in the list as well. What counts is that one entry is exactly Ada's with
  // these two flags.
  const ada = (hasSkill: boolean, canRollback: boolean) => ({
    eligibleBabies: expect.arrayContaining([{ babyId: 'baby-ada', hasSkill, canRollback }]),
  })
  expect(await offer()).toMatchObject({ shouldShowCTA: true, shouldShowDismissBanner: true, ...ada(false, false) })
  // Nothing has been moved yet, so there is nothing to roll back.
  expect(await move('rollback')).toBe(409)
  await move('migrate', { canNotRollback: false })
  expect(await offer()).toMatchObject({ shouldShowCTA: false, ...ada(true, true) })
  expect(await move('rollback')).toBe(200)
  expect(await offer()).toMatchObject({ shouldShowCTA: false, shouldShowDismissBanner: true, ...ada(false, false) })
  await move('migrate', { canNotRollback: true })
  // A later move that would allow a rollback must not reopen the way back once it has been closed.
  // Without this step the test would only show that the first flag is kept.
  await move('migrate', { canNotRollback: false })
  expect(await move('rollback')).toBe(409)
})
