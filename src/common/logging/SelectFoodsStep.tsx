/*
 * Lets the parent set the day and tick the foods that were eaten. The step keeps no state: it
 * reads the draft `told` and answers each change with a new draft through `onChange`, so the
 * caller must pass that back for the change to show. The rows come from listedFoods, which
 * combines subject and draft.
 */
import { StyleSheet, View } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import { PickerRow } from '@/common/picking'
import type { PickedFood } from '@/model/foods'
import { toggled } from '@/model/toggled'
import { AeroStatusBadgeComponent, aeroTheme, Text } from '@/ui'
import { AddRow } from './AddRow'
import { DatePill } from './DatePill'
import { listedFoods } from './eatenFoods'
import { englishFullDate } from './englishDates'
import { type LogRecipe, withAdditionalFoods } from './logRecipe'
import { canCauseReaction, type LoggedSubject } from './subject'

interface SelectFoodsStepProps {
  subject: LoggedSubject
  told: LogRecipe
  onChange: (told: LogRecipe) => void
  onAddFoods: () => void
}

/** What the baby ate of a meal. */
export function SelectFoodsStep({ subject, told, onChange, onAddFoods }: SelectFoodsStepProps) {
  const { additionalFoods, selectedFoodIds, selectedDate } = told
  const { markOfFood } = useReactionMarks()

  /** What the recipe doesn't hold is listed only as long as it is ticked. */
  const toggle = ({ id }: PickedFood) => {
    const others = additionalFoods.filter((food) => food.id !== id)
    if (others.length < additionalFoods.length) onChange(withAdditionalFoods(told, others))
    else onChange({ ...told, selectedFoodIds: toggled(selectedFoodIds, id) })
  }

  // Choosing a day also resets `ts` to null, so a time set for the earlier day isn't carried along
  // with the new one.
  return (
    <View style={styles.step}>
      <View style={styles.day}>
        <DatePill
          calendarKey={selectedDate}
          show={englishFullDate}
          onChange={(day) => onChange({ ...told, selectedDate: day, ts: null })}
        />
      </View>
      <Text tx="tastara.recipeDetailsScreen.logRecipe.foodsToLog" style={styles.label} />
      <View>
        {listedFoods(subject, told).map((food) => {
          // The baby's own mark comes first. Only a food without one is tested for being a
          // possible cause of a reaction, and if that fails too, the row has no badge.
          const mark = markOfFood(food) ?? (canCauseReaction(subject, [food]) ? 'allergen' : undefined)
          return (
            <PickerRow
              key={food.id}
              title={food.title}
              picture={food.image?.sizes?.md}
              badge={mark && <AeroStatusBadgeComponent status={mark} withText />}
              isChosen={selectedFoodIds.includes(food.id)}
              onToggle={() => toggle(food)}
            />
          )
        })}
      </View>
      <AddRow tx="tastara.recipeDetailsScreen.logRecipe.addOtherFood" onPress={onAddFoods} />
    </View>
  )
}

const styles = StyleSheet.create({
  step: { gap: 12 },
  day: { flexDirection: 'row', justifyContent: 'center' },
  label: { ...aeroTheme.text.semibold.base, color: aeroTheme.colors.brandPrimary },
})
