/*
 * Mounts useSilenced as separate screens would and checks its pair, whether the question is
 * silenced and a function that silences it, against what deviceStorage holds.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { deviceStorage } from '@/platform'
import { useSilenced } from './useSilenced'

type Question = Parameters<typeof useSilenced>[0]

const visit = async (question: Question) => {
  const { result } = renderHook(() => useSilenced(question))
  // Lets the promises begun on mounting settle, so that the result reflects the stored flag.
  await act(async () => {})
  return result
}

// The two flags have opposite senses: the first is 'true' while the question is still asked, the
// second once it is silenced.
it.each<[Question, flag: string, silenced: string, asked: string]>([
  ['removeFood', 'showDeleteFoodWarningSheet', 'false', 'true'],
  ['deleteMealLog', 'dontShowRecipeLogsDeleteConfirmation', 'true', 'false'],
])('asks %s until the parent has silenced it, on every screen', async (question, flag, silenced, asked) => {
  await deviceStorage.setItem(flag, asked)
  const first = await visit(question)
  expect(first.current[0]).toBe(false)
  await act(() => first.current[1]())
  expect(first.current[0]).toBe(true)
  expect(await deviceStorage.getItem(flag)).toBe(silenced)
  expect((await visit(question)).current[0]).toBe(true)
})

it('goes on asking where the device keeps nothing', async () => {
  jest.spyOn(deviceStorage, 'setItem').mockRejectedValueOnce(new Error('full'))
  // Both failures happen once only, so the later visits read the storage normally and must still
  // find the question unsilenced.
  jest.spyOn(deviceStorage, 'getItem').mockRejectedValueOnce(new Error('blocked'))
  const { current } = await visit('removeMeal')
  await act(() => current[1]())
  await waitFor(async () => expect((await visit('removeMeal')).current[0]).toBe(false))
})
