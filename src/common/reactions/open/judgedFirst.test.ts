/*
 * Runs `judgedFirst` on logs from a fake service, with the question and the check for current
 * reactions mocked. Each row names the food whose logs are to go, what differs from the usual
 * case, the outcome, and the reactions the parent is asked about, in order.
 */
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { reactionsNow } from '../answer/reactionsNow'
import { untilJudged } from './askAboutReactions'
import { judgedFirst } from './judgedFirst'

jest.mock('../answer/reactionsNow', () => ({ reactionsNow: jest.fn() }))
jest.mock('./askAboutReactions', () => ({ untilJudged: jest.fn() }))

const logOf = (foodId: string, id: string, ...reactions: string[]) => ({
  babyId: 'mia',
  foodId,
  logs: { [id]: { M: { ts: { N: '1' }, notes: { S: '' }, reactions: { L: reactions.map((S) => ({ S })) } } } },
})
const foods = [
  logOf('egg', 'log-1', 'Hives'),
  logOf('peanut', 'log-2', 'Hives'),
  logOf('fish', 'log-3', 'Hives'),
  logOf('pear', 'log-4'),
]
const ofEgg = { name: 'log-1 a1', allergens: ['egg'] }
const corrected = { name: 'log-1 c3', allergens: ['egg'] }
const ofPeanut = { name: 'log-2 b2', allergens: ['peanut'] }

it.each([
  ['an unjudged reaction goes once it is judged', 'egg', { isAnswered: true }, true, [ofEgg]],
  [
    'what the other parent adds to it meanwhile is judged, too',
    'egg',
    { isAnswered: true, meanwhile: corrected },
    true,
    [ofEgg, corrected],
  ],
  [
    'it stays when the question is closed',
    'egg',
    { isAnswered: false },
    expect.stringMatching(/^Nothing was removed/),
    [ofEgg],
  ],
  ['it stays as long as nobody knows what is judged', 'egg', { isKnown: false }, false, []],
  ['a judged reaction goes at once', 'fish', {}, true, []],
  ['a food without a reaction goes whatever else is known', 'pear', { isKnown: false }, true, []],
  ['it stays when its logs can’t be read', 'pear', { status: 500 }, false, []],
  ['it stays when the answer has no list of logs', 'egg', { body: {} }, false, []],
])('lets logs go only without an unjudged reaction: %s', async (_, food, given, outcome, asked) => {
  const {
    status = 200,
    body = { foods },
    isKnown = true,
    isAnswered = false,
    meanwhile = ofEgg,
  } = given as { status?: number; body?: object; isKnown?: boolean; isAnswered?: boolean; meanwhile?: typeof ofEgg }
  const { store } = startFakeService(() => ({ status, body }))
  // `judgedFirst` reads this object through the store on each pass, so the mock below can change
  // what is open while the question stands.
  const ofBaby = { open: [ofEgg, ofPeanut] }
  const openReactions = { byBaby: { mia: ofBaby } }
  // Only `getState` is changed, to put in `openReactions`; the rest is the fake service's store.
  provideStore({ ...store, getState: () => ({ ...store.getState(), openReactions }) } as unknown as AppStore)
  jest.mocked(reactionsNow).mockResolvedValue((isKnown ? {} : undefined) as Awaited<ReturnType<typeof reactionsNow>>)
  jest
    .mocked(untilJudged)
    .mockReset()
    .mockImplementation(async () => {
      // With `corrected`, the first pass asks about `log-1 a1`, the second finds `log-1 c3` and
      // asks again, and the third finds that among the judged and returns true. With `ofEgg` the
      // second pass already ends it.
      ofBaby.open = [meanwhile, ofPeanut]
      return isAnswered
    })

  expect(await judgedFirst('mia', ({ foodId }) => foodId === food)).toEqual(outcome)
  // Peanut is open in each row, but its log isn't meant to go, so it must not show up here.
  expect(jest.mocked(untilJudged).mock.calls.flatMap(([, reactions]) => reactions)).toEqual(asked)
})
