/*
 * Shows the series under way as a row of meals, one for each day, with a box on allergens below.
 * `runningSerieOf` comes first: it yields a series if allergen and recipes are both there, and the
 * component builds on that. The first meal that isn't done is the current one; it decides where
 * the row stands and which meal can be opened. Presses lead to the meal's page or, through
 * `onOpen`, to a sheet of the chapter.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { openMeal } from '@/common/path'
import type { OrvantaItem, OrvantaSerie } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { aeroTheme, type SnapHandle, SnapRow, Text, useFrameWidth } from '@/ui'
import type { Opened } from '../chapter/ChapterSheets'
import { FoodCount } from '../FoodCount'
import { ListItem } from '../ListItem'
import { AllergenInfoBox } from './AllergenInfoBox'
import { SerieBadge } from './SerieBadge'

/**
 * Space after each meal. It is part of the width of an item and of the row's `interval`; if the
 * two differed, the row would stop beside the meals.
 */
const GAP = 8
/** What the page, the box and the meal that follows take of the screen's width. */
const BESIDE = 74

/**
 * A series whose allergen and recipes are certain, so that the component needn't test for them.
 */
type RunningSerie = OrvantaSerie & Required<Pick<OrvantaSerie, 'allergen' | 'recipes'>>

/** The allergen that the baby is getting to know. Its meals take the place of the chapter's. */
export const runningSerieOf = ({ currentSerie: serie }: OrvantaItem): RunningSerie | undefined =>
  serie?.allergen && serie.recipes ? { ...serie, allergen: serie.allergen, recipes: serie.recipes } : undefined

type AllergenIntroduccionProps = { serie: RunningSerie; onOpen: (opened: Opened) => void }

/** The series under way: a meal for each day, of which only the first open one can be cooked. */
export function AllergenIntroduccion({ serie, onOpen }: AllergenIntroduccionProps) {
  const { allergen, recipes } = serie
  // In a frame 390 wide a meal gets 390 - 74 = 316 and the row moves in steps of 324.
  const width = useFrameWidth() - BESIDE
  const row = useRef<SnapHandle>(null)
  useLanguage()

  // With done, done, open, open this is 2. When every meal is done, or there is none, it is -1:
  // then no meal is current and `Math.max` lets the row start at the first.
  const current = recipes.findIndex(({ isDone }) => !isDone)
  useEffect(() => {
    // `firstItem` places the row at the start; this moves it on when a meal is done and the next
    // becomes current. Index 0 needs no move and -1 has no target. The handle is null while no row
    // is drawn.
    if (current > 0) row.current?.snapToItem(current)
  }, [current])

  return (
    <View style={styles.box}>
      <View style={styles.words}>
        <SerieBadge title={translate('orvanta.allergenIntroduccion.daysSeries', { days: recipes.length })} />
        <Text
          accessibilityRole="header"
          text={`${translate('orvanta.allergenIntroduccion.title')} ${nameOfAllergen(allergen)}`}
          style={styles.title}
        />
        <Text tx="orvanta.allergenIntroduccion.description" style={styles.text} />
      </View>
      {recipes.length > 0 && (
        <SnapRow ref={row} interval={width + GAP} firstItem={Math.max(0, current)} paddingLeft={16} paddingRight={8}>
          {recipes.map((meal, index) => {
            const { sys, foodsCollection, isDone } = meal
            // Gives three kinds of meal: a done one is marked and not disabled, but has nothing to
            // press; the current one opens and has options; a later one is disabled until its turn
            // comes.
            const isCurrent = index === current
            return (
              <View key={sys.id} style={{ width: width + GAP }}>
                <ListItem
                  size="large"
                  width={width}
                  meal={meal}
                  category={<FoodCount count={foodsCollection?.items.length} />}
                  status={isDone ? 'done' : 'default'}
                  disabled={!isDone && !isCurrent}
                  onPress={isCurrent ? () => openMeal({ ...meal, isOfChapter: true }) : undefined}
                  onPressMore={isCurrent ? () => onOpen({ sheet: 'serieMeal', meal }) : undefined}
                />
              </View>
            )
          })}
        </SnapRow>
      )}
      <AllergenInfoBox onPressReportAllergen={() => onOpen({ sheet: 'reaction', allergen })} />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  box: {
    gap: 16,
    marginHorizontal: 20,
    paddingVertical: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
  },
  words: { gap: 8, paddingHorizontal: 16 },
  title: { ...text.bold.xl, color: colors.brandPrimary },
  text: { ...text.regular.base, color: colors.textLighter },
})
