/*
 * Checks which foods a meal is sent with when it has a reaction but nobody named a suspect. The
 * recipe comes from a mock and the request goes to a fake service, whose first received body is
 * compared.
 */
import { apiGetRecipeByIdAWS } from '@/content'
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { freeOfAllBut } from '@/model/allergens/freeOfAllBut'
import { writes } from './writes'

jest.mock('@/content', () => ({ apiGetRecipeByIdAWS: jest.fn() }))

const food = (id: string, ...groups: string[]) => ({
  id,
  title: id,
  attributes: { allergens: freeOfAllBut(...groups) },
})
const oats = food('oats')
const coconut = food('coconut')
/**
 * The only one of the three foods with an allergen, so it alone is expected in the first row.
 */
const egg = food('egg', 'egg')

/** What is in the recipe, what was eaten of it unless nobody said, the foods that the reaction stands with. */
it.each([
  ['what bears a common allergen', [oats, egg], undefined, undefined, ['egg']],
  ['all where nothing does', [oats, coconut], undefined, [], ['oats', 'coconut']],
  ['all that were eaten', [], [oats], [], ['oats']],
])(
  'finds a reaction to a meal again with %s',
  async (_, foodsInRecipeCollection, customFoodIds, named, foodReactionsIds) => {
    // In the third row the recipe is empty, so `oats` can only come from what was eaten.
    jest
      .mocked(apiGetRecipeByIdAWS)
      .mockResolvedValue({ data: { recipeContent: { foodsInRecipeCollection } } } as never)
    const { store, sent } = startFakeService(() => ({ body: {} }))
    // The writes dispatch to the shared store, so the fake one has to be in place before the call.
    provideStore(store as unknown as AppStore)
    const meal = { babyId: 'mia', recipeId: 'pops', calendarKey: '2027-01-01', ts: 1, reactions: ['Hives'] }
    await writes.logCustomizedRecipe({ ...meal, customFoodIds, foodReactionsIds: named })
    expect(sent[0]?.body).toMatchObject({ foodReactionsIds })
  },
)
