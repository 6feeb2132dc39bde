/*
 * Checks against a fake service that `changeAllergens` writes in order, stops at the first failure
 * and sends ids instead of the names given.
 */
import { startFakeService } from '@/core/rest/fakeService'
import type { AppStore } from '@/core/store'
import { provideStore } from '@/core/store/access'
import { changeAllergens } from './changeAllergens'

const saved = { body: { success: true, message: '', allergen: '' } }

it.each([
  ['all saved', [saved, saved, saved], true, ['egg', 'tree nut - pecan', 'soy']],
  ['one refused', [saved, { status: 400 }], false, ['egg', 'tree nut - pecan']],
  ['a plain no', [{ body: { success: false } }], false, ['egg']],
])(
  'sends one allergen after another and stops at the first that is not saved: %s',
  async (_, answers, isSaved, asked) => {
    // Each request takes the next answer; one more than planned gets a 500.
    const { store, sent } = startFakeService(() => answers.shift() ?? { status: 500 })
    provideStore(store as unknown as AppStore)
    expect(await changeAllergens('mia', ['Egg', 'Tree nut- pecan', 'soy'], 'reported')).toBe(isSaved)
    // 'Tree nut- pecan' has to arrive as 'tree nut - pecan'.
    expect(sent.map(({ body }) => (body as { allergen: string }).allergen)).toEqual(asked)
  },
)
