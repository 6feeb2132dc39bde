/*
 * Turns the logs of one day into up to four sections: foods, meals, notes and reactions. Foods and
 * meals become cards, one for each food or recipe however often it was logged, while notes and
 * reactions become rows, one for each log. Names and pictures are looked up separately from the
 * logs, so every section has to cope with a food or meal that is not there. Changes go through
 * `editLogged`, and presses open the page of the food or meal.
 */
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import NotebookText from 'lucide-react-native/icons/notebook-text'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import { Fragment, type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { NoteLog } from '@/core/rest'
import { useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { type EatenMeal, type FoodLog, groupLogs, sortIntoFoods } from '@/model/logs'
import { getReactionsString } from '@/model/reactions'
import { aeroTheme } from '@/ui'
import { Carrot } from '../Carrot'
import { editLogged } from '../editing/editLogged'
import { CardsRow, LoggedFoodCard, LoggedMealCard, SectionHeading, useCardWidth } from '../shown/CardsRow'
import { EntryRow, type Subject } from '../shown/EntryRow'
import { nameless, useFoodsOf, useMealsOf } from '../shown/foods'
import { openFood, openMeal } from '../shown/open'
import { idOf, notesOfDay, type TrackerNoteItem, textOf } from './notes'

interface DayLogsProps {
  foods: readonly FoodLog[]
  meals: readonly EatenMeal[]
  notes: readonly NoteLog[]
}

/** Everything of one day: what was eaten, what was noted, how the baby reacted. */
export function DayLogs({ foods, meals, notes }: DayLogsProps) {
  const width = useCardWidth()
  // `currentData` is empty while another baby's progress loads, so that the tried marks of the
  // last baby do not linger.
  const { currentData: progress } = useGetProgressQuery({ babyId: useAppSelector(selectActiveBabyId) })
  const foodOf = useFoodsOf(foods)
  // The list of ids stays the same one until the meals change, so the hook does not get a new list
  // on each render.
  const mealOf = useMealsOf(useMemo(() => meals.map(({ recipeId }) => recipeId), [meals]))
  const written = useMemo(() => notesOfDay(notes, foods, meals), [notes, foods, meals])
  // Such a log shows up twice, in its food's card and in a row of its own, and with a note even a
  // third time.
  const reactions = foods.filter((log) => log.reactions.length > 0)

  const subjectOf = (item: TrackerNoteItem): Subject => {
    if (item.type === 'individual') return { note: translate('tastara.tracker.notes') }
    if (item.type === 'food') return { food: foodOf(item.log) }
    // The log holds only the recipe's id. A meal that is not found is passed on as undefined, and
    // the row has to do without title and picture.
    const meal = mealOf(item.log.recipeId)
    return { meal: meal && { title: meal.title, picture: meal.image?.sizes.md } }
  }
  // The food's page finds the rest by the id.
  const openFoodOf = (log: FoodLog) => openFood(foodOf(log) ?? { id: log.foodId, title: '' })
  // A note of the day gets no handler, since it has no page to open.
  const openSubject = (item: TrackerNoteItem) => {
    if (item.type === 'food') return () => openFoodOf(item.log)
    if (item.type === 'meal') return () => openMeal(item.log.recipeId)
  }

  // The order of these keys is the order on the screen. An empty list leaves false in its place,
  // which is filtered out below together with its divider.
  const sections: Record<string, ReactNode> = {
    foods: foods.length > 0 && (
      <CardsRow Icon={Carrot} tx="tastara.tracker.sections.foods">
        {Array.from(sortIntoFoods(foods), ([key, logs]) => {
          // The first log of a group is taken for the newest, so this relies on the order within
          // the group. Egg logged three times gives one card, and deleting from it hands over all
          // three logs.
          const [newest] = logs
          const food = foodOf(newest)
          return (
            <LoggedFoodCard
              key={key}
              food={food}
              width={width}
              isTried={progress?.triedFoodIds?.includes(newest.foodId)}
              onPress={() => openFood(food)}
              onDelete={() => editLogged.deleteLogs({ title: food?.title ?? '', logs })}
            />
          )
        })}
      </CardsRow>
    ),
    meals: meals.length > 0 && (
      <CardsRow Icon={CookingPot} tx="tastara.tracker.sections.meals">
        {Array.from(
          groupLogs(meals, (log) => log.recipeId),
          ([recipeId, logs]) => {
            // Grouped in the same way, by recipe. The sheet for deleting gets an empty title when
            // the meal is not found, so the logs can be deleted all the same.
            const meal = mealOf(recipeId)
            return (
              <LoggedMealCard
                key={recipeId}
                meal={meal}
                width={width}
                isTried={progress?.triedRecipeIds?.includes(recipeId)}
                onPress={() => openMeal(recipeId)}
                onDelete={() => editLogged.deleteLogs({ title: meal?.title ?? '', logs })}
              />
            )
          },
        )}
      </CardsRow>
    ),
    notes: written.length > 0 && (
      <Rows Icon={NotebookText} tx="tastara.tracker.sections.notes">
        {written.map((item) => (
          <EntryRow
            key={idOf(item)}
            subject={subjectOf(item)}
            text={textOf(item)}
            lines={2}
            onPicturePress={openSubject(item)}
            onEdit={() => editLogged.note(item)}
            onDelete={() => editLogged.deleteNote(item)}
          />
        ))}
      </Rows>
    ),
    reactions: reactions.length > 0 && (
      <Rows Icon={TriangleAlert} tx="tastara.tracker.sections.reactions">
        {reactions.map((log) => {
          const food = foodOf(log)
          const reaction = { log, food: food ?? nameless(log.foodId) }
          return (
            <EntryRow
              key={log.id}
              subject={{ food }}
              text={getReactionsString(log.reactions)}
              onPicturePress={() => openFoodOf(log)}
              onEdit={() => editLogged.reactions(reaction)}
              onDelete={() => editLogged.deleteReactions(reaction)}
            />
          )
        })}
      </Rows>
    ),
  }

  return Object.entries(sections)
    .filter(([, section]) => section)
    .map(([name, section]) => (
      <Fragment key={name}>
        <View style={styles.divider} />
        {section}
      </Fragment>
    ))
}

/**
 * Only the heading is indented here. The rows get the full width.
 */
const Rows = ({ children, ...heading }: Parameters<typeof SectionHeading>[0] & { children: ReactNode }) => (
  <View>
    <View style={styles.heading}>
      <SectionHeading {...heading} />
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  divider: { height: 1, marginHorizontal: 20, backgroundColor: aeroTheme.colors.borderSecondary },
  heading: { paddingHorizontal: 20, paddingBottom: 4 },
})
