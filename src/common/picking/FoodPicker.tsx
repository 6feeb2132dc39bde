import { useCallback, useMemo } from 'react'
import { AllergiesNotKnown, useReactionMarks } from '@/common/babies'
import { foodSearch } from '@/content'
import { translate } from '@/i18n'
import { isFoodAllergen } from '@/model/allergens'
import { OTHER_FOOD_ID_CONTENTFUL, ownFood, type PickedFood } from '@/model/foods'
import type { FoodCard } from '@/model/records'
import { AeroStatusBadgeComponent, aeroTheme, foodDrawings } from '@/ui'
import { OwnFoodRow } from './OwnFoodRow'
import { PickerPage } from './PickerPage'
import { PickerRow } from './PickerRow'
import { useOwnItem } from './useOwnItem'
import { usePickedSearch } from './usePickedSearch'

interface FoodPickerProps {
  title: string
  placeholder: string
  /** Of the field for a food that the database doesn't hold. */
  ownFoodPlaceholder: string
  button: (count: number) => string
  /** To a meal, every allergen is marked; on a page of the tracker only what the baby reacts to. */
  addsTo: 'meal' | 'tracker'
  /** In the order chosen. Each food that the parent typed in has an id of its own: see `ownFood`. */
  chosen: readonly PickedFood[]
  /** Has to stay the same while the parent types. */
  onChange: (chosen: PickedFood[]) => void
  onConfirm: (chosen: PickedFood[]) => void
}

/** Picks foods to log, or to add to a meal. */
export function FoodPicker(props: FoodPickerProps) {
  const { addsTo, chosen, onChange, onConfirm } = props
  const isForMeal = addsTo === 'meal'
  const own = useOwnItem<PickedFood>(chosen, ownFood)
  const search = usePickedSearch(foodSearch)
  const { markOfFood } = useReactionMarks()
  const { list, isBlank } = search

  const found = useMemo(
    () =>
      list.state === 'known' ? list.data.results.filter(({ id }) => id !== OTHER_FOOD_ID_CONTENTFUL).map(toPicked) : [],
    [list],
  )
  const foods = useMemo(() => {
    if (!isBlank) return found
    const others = isForMeal && found.length === 0 ? chosen.filter(({ isCustom }) => !isCustom) : found
    return [...chosen.filter(({ isCustom }) => isCustom).reverse(), ...others]
  }, [isBlank, chosen, found, isForMeal])

  const renderRow = useCallback(
    ({ item: food }: { item: PickedFood }) => {
      const others = chosen.filter(({ id }) => id !== food.id)
      const isChosen = others.length < chosen.length
      const isAllergen = isForMeal && isFoodAllergen(food)
      const mark = markOfFood(food) ?? (isAllergen ? 'allergen' : undefined)
      return (
        <PickerRow
          title={food.title}
          picture={food.image?.sizes?.md}
          badge={mark && <AeroStatusBadgeComponent status={mark} withText />}
          isChosen={isChosen}
          onToggle={() => onChange(isChosen ? others : [...chosen, food])}
        />
      )
    },
    [chosen, onChange, isForMeal, markOfFood],
  )

  return (
    <PickerPage
      title={props.title}
      placeholder={props.placeholder}
      label={isForMeal ? undefined : translate('tastara.tracker.foods')}
      isSilent={isForMeal}
      button={props.button(own.all.length)}
      notSearched={translate('search.notSearched')}
      search={search}
      items={foods}
      renderItem={renderRow}
      above={
        <>
          {(isBlank || own.hasText || (!isForMeal && foods.length === 0)) && (
            <OwnFoodRow
              picture={
                isForMeal ? (
                  <foodDrawings.carrot width={20} height={20} color={aeroTheme.colors.brandPrimary} />
                ) : undefined
              }
              placeholder={props.ownFoodPlaceholder}
              {...own.row}
              onAdd={() => {
                onChange(own.all)
                // Without a search it stands at the top of the list.
                search.setText('')
              }}
            />
          )}
          <AllergiesNotKnown />
        </>
      }
      canConfirm={own.all.length > 0}
      onConfirm={() => {
        onChange(own.all)
        own.row.onText(undefined)
        onConfirm(own.all)
      }}
    />
  )
}

/** What a log keeps of a food's card. */
export const toPicked = ({ id, title, image, attributes: { allergens } }: FoodCard): PickedFood => ({
  id,
  title,
  image,
  attributes: { allergens },
})
