/*
 * Lets the same thunk fail first and then succeed with an empty answer, and looks at the store
 * after each.
 */
import { startTestStore } from '@/app/store/startTestStore'
import { areHighRiskFoodsKnown } from '@/core/store'
import { getHighRiskFoodsIds } from './keptInSettings'
import { contentClient } from './reading/client'

it('knows the dangerous foods once the store has answered, also when it has none', async () => {
  const store = startTestStore()
  const query = jest.spyOn(contentClient, 'query').mockRejectedValueOnce(new Error('No connection'))
  // Not unwrapped: the failure ends in a rejected action, and awaiting it doesn't throw.
  await store.dispatch(getHighRiskFoodsIds())
  expect(areHighRiskFoodsKnown(store.getState())).toBe(false)
  query.mockResolvedValueOnce({ orvantaGroup: null })
  await store.dispatch(getHighRiskFoodsIds()).unwrap()
  expect(areHighRiskFoodsKnown(store.getState())).toBe(true)
})
