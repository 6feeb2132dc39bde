/*
 * Looks up foods by the type of the current one and shows a few of them in a carousel.
 */
import { useMemo } from 'react'
import { HorizontalFoodCardsCarousel } from '@/common/foods'
import { useMoreFoods } from '@/content'
import { dataOf } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import type { KnownFood } from '@/model/foods'
import { pickSome, typeToLookFor } from './moreFoods'

/** Other foods of the same type. */
export function MoreFoodItems({ currentFood: { id, categories } }: { currentFood: KnownFood }) {
  const found = dataOf(useMoreFoods(typeToLookFor(categories)))
  // `pickSome` draws by chance, so without the memo each redraw would shuffle the cards. The
  // current food goes first: seven found with it among them leave six.
  const foods = useMemo(() => pickSome(found?.filter((food) => food.id !== id) ?? []), [found, id])
  useLanguage()
  return <HorizontalFoodCardsCarousel carouselleTitle={translate('common.moreFood')} arrayOfItems={foods} />
}
