import { FoodsPage } from './FoodsPage'
import { stagesOfFoods } from './triedFoods'

/** Every food that the baby has tried, by the stages of the guided path. */
export const TriedFoodsScreen = () => (
  <FoodsPage
    title="tastara.progress.foodsTriedScreen.title"
    emptyText="tastara.progress.foodsTriedScreen.emptyStateText"
    stagesOf={stagesOfFoods}
  />
)
