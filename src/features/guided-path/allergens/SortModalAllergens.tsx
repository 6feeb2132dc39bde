import { ModalHandle, Screen } from '@/ui'
import { SortFormCommonAllergens } from './SortFormCommonAllergens'

/** Chooses the order of the common allergens. */
export const SortModalAllergens = () => (
  <Screen safeAreaEdges={['right', 'bottom', 'left']}>
    <ModalHandle style={{ backgroundColor: '#FFFFFF' }} />
    <SortFormCommonAllergens />
  </Screen>
)
