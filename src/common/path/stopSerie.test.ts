/*
 * Runs `stopSerie` against a fake service that keeps its own list of skills, and checks both what
 * it returns and in which order the removals go out. The list is fetched into the store first,
 * because `stopSerie` looks there for the other skills. Each case gives the answers to the
 * removals, the result of each call and the skills asked in turn.
 */
import { stagesApi } from '@/core/rest'
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { stopSerie } from './removeItem'

const serie = (allergen: string, status = 'not_completed') => ({
  id: `serie-${allergen}`,
  allergen,
  status,
  recipes: [],
})
const skill = (skillId: string, ...series: object[]) => ({ skillId, foods: [], recipes: [], series })
/**
 * Every peanut series here has the same id, so only the skill tells this one from those in "c" and
 * "d".
 */
const seen = { skillId: 'a', id: 'serie-Peanut', allergen: 'peanut', isFromSkill: true }

const taken = { body: { success: true, message: '' } }
const refused = { status: 400 }
const gone = { status: 404 }

it.each([
  ['in each skill', [taken, taken, taken], [true], ['c', 'd', 'a']],
  ['after a refusal only what is left', [taken, refused, taken, taken], [false, true], ['c', 'd', 'd', 'a']],
  ['also when the other parent was faster', [gone, gone, gone], [true], ['c', 'd', 'a']],
])('stops an allergen %s, and what the parent sees last', async (_, answers, outcomes, places) => {
  let activeSkills = [
    skill('a', serie('Peanut')),
    skill('b', serie('Peanut', 'completed'), serie('Egg')),
    skill('c', serie('Egg'), serie('Peanut')),
    skill('d', serie('Peanut')),
  ]
  const { store, calls } = startFakeService(({ call }) => {
    if (!call.startsWith('PUT')) return { body: { activeSkills, babyAllergens: [] } }
    // A removal beyond the listed answers is refused.
    const answer = answers.shift() ?? refused
    // Only a removal that was taken shortens the list, which is why the second try begins at "d"
    // and not at "c".
    if (answer === taken) activeSkills = activeSkills.filter(({ skillId }) => !call.includes(`/${skillId}/`))
    return answer
  })
  provideStore(store as unknown as AppStore)
  await store.dispatch(stagesApi.endpoints.getCurrentSkills.initiate({ babyId: 'mia' }))
  for (const outcome of outcomes) expect(await stopSerie('mia', seen)).toBe(outcome)
  const removals = calls().filter((call) => call.startsWith('PUT'))
  expect(removals).toEqual(places.map((place) => `PUT /v3/orvanta/mia/skills/${place}/content`))
})
