/*
 * Lays out one day in three sections: foods eaten, notes, and foods that are allergens or had a
 * reaction. The logs come in as props, get grouped into tiles and are drawn by FoodsRow, while
 * notes become rows that open a sheet. Each section is also given the answers it depends on.
 * Pressing the notes of a food sets readFood, which lays FoodNotes over the page until it is
 * closed.
 */
import { useMemo, useState } from 'react'
import { dataOf, type Known } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { OTHER_FOOD_ID_CONTENTFUL, type PickedFood } from '@/model/foods'
import { type FoodLog, groupLogs, writeNotes } from '@/model/logs'
import { openSheet } from '@/ui'
import type { LoggedDay } from '../../day/DayPage'
import { idOf } from '../../day/notes'
import { useFoodsOf } from '../../shown/foods'
import { FoodNotes } from './FoodNotes'
import { FoodsRow } from './FoodsRow'
import { NoteDetailBottomSheet } from './NoteDetailBottomSheet'
import { NoteRow } from './NoteRow'
import { Section } from './Section'
import { useShownNotes } from './useShownNotes'

interface DayListsProps extends LoggedDay {
  /**
   * One answer for each list of the day, under the same name, so a section can state which of them
   * it needs.
   */
  answers: { [Kind in keyof LoggedDay]: Known<unknown> }
  allergens: Known<{ allergens: readonly { items: readonly { id: string }[] }[] }>
}

/**
 * All typed-in foods share this one id, so it cannot tell them apart and the tiles need another
 * key for them.
 */
const isTypedIn = ({ foodId }: FoodLog) => foodId === OTHER_FOOD_ID_CONTENTFUL

/** What was eaten, noted, and might have caused a reaction on one day. */
export function DayLists({ foods, meals, notes, answers, allergens }: DayListsProps) {
  const babyId = useAppSelector(selectActiveBabyId)
  const foodOf = useFoodsOf(foods)
  const written = useShownNotes({ foods, meals, notes })
  const [readFood, setReadFood] = useState<PickedFood>()

  const groups = dataOf(allergens)?.allergens
  // Without an answer the set is empty, and then just the logs with reactions count as risky. That
  // is why the third section needs the allergens as well as the foods.
  const allergenIds = useMemo(() => new Set(groups?.flatMap(({ items }) => items.map(({ id }) => id))), [groups])
  const risky = foods.filter(({ foodId, reactions }) => allergenIds.has(foodId) || reactions.length > 0)

  // Shared by both rows. Three logs of one listed food make one tile with a count of three.
  // Typed-in foods go by their notes in the first row, but by log id in the last, where each log
  // gets its own tile.
  const row = { foodOf, onNotesPress: setReadFood }
  return (
    <>
      <Section
        title="common.foodTried"
        nothing="common.noFoodItem"
        isEmpty={foods.length === 0}
        needs={[answers.foods]}
      >
        {/* Of what a parent typed in, each note makes a tile of its own. */}
        <FoodsRow {...row} tiles={groupLogs(foods, (log) => (isTypedIn(log) ? writeNotes(log) : log.foodId))} />
      </Section>
      <Section
        title="common.notesForToday"
        nothing="common.noNotesForToday"
        isEmpty={written.length === 0}
        needs={Object.values(answers)}
      >
        {written.map((note) => (
          <NoteRow
            key={idOf(note.item)}
            note={note}
            onPress={() => openSheet(`note-${idOf(note.item)}`, <NoteDetailBottomSheet babyId={babyId} note={note} />)}
          />
        ))}
      </Section>
      <Section
        title="common.allergensToday"
        nothing="common.noAllergensToday"
        isEmpty={risky.length === 0}
        needs={[answers.foods, allergens]}
      >
        <FoodsRow {...row} tiles={groupLogs(risky, (log) => (isTypedIn(log) ? log.id : log.foodId))} />
      </Section>
      {readFood && <FoodNotes food={readFood} onClose={() => setReadFood(undefined)} />}
    </>
  )
}
