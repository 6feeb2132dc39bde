import Check from 'lucide-react-native/icons/check'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCookMeal } from '@/common/chapters'
import { openMeal } from '@/common/path'
import type { OrvantaItem, OrvantaRecipe, OrvantaSerie } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { AeroButton, aeroTheme, SnapRow, Text, useFrameWidth, useSheetOf } from '@/ui'
import type { SnapHandle } from '@/ui/rows/types'
import { MealSheet } from '../../meals/MealSheet'
import { FoodCount } from '../FoodCount'
import { ListItem } from '../ListItem'
import { AllergenInfoBox } from './AllergenInfoBox'
import { SerieBadge } from './SerieBadge'

const GAP = 8
/** What the page, the box and the meal that follows take of the screen's width. */
const BESIDE = 74

type RunningSerie = OrvantaSerie & Required<Pick<OrvantaSerie, 'allergen' | 'recipes'>>

/** The allergen that the baby is getting to know. Its meals take the place of the chapter's. */
export const runningSerieOf = ({ currentSerie: serie }: OrvantaItem): RunningSerie | undefined =>
  serie?.allergen && serie.recipes ? { ...serie, allergen: serie.allergen, recipes: serie.recipes } : undefined

type AllergenIntroduccionProps = { serie: RunningSerie; onReport: (allergen: string) => void }

/** The series under way: a meal for each day, of which only the first open one can be cooked. */
export function AllergenIntroduccion({ serie, onReport }: AllergenIntroduccionProps) {
  const { allergen, recipes } = serie
  const width = useFrameWidth() - BESIDE
  const row = useRef<SnapHandle>(null)
  const cookMeal = useCookMeal()
  const [chosen, setChosen] = useState<OrvantaRecipe>()
  const options = useSheetOf(chosen)
  useLanguage()

  const current = recipes.findIndex(({ isDone }) => !isDone)
  useEffect(() => {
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
            const isCurrent = index === current
            return (
              <View key={sys.id} style={{ width: width + GAP }}>
                <ListItem
                  size="large"
                  width={width}
                  meal={meal}
                  category={<FoodCount count={foodsCollection?.items.length} word={translate('orvanta.foods')} />}
                  status={isDone ? 'done' : 'default'}
                  disabled={!isDone && !isCurrent}
                  onPress={isCurrent ? () => openMeal({ ...meal, isOfChapter: true }) : undefined}
                  onPressMore={isCurrent ? () => setChosen(meal) : undefined}
                />
              </View>
            )
          })}
        </SnapRow>
      )}
      <AllergenInfoBox onPressReportAllergen={() => onReport(allergen)} />
      <MealSheet sheet={options.sheet} meal={options.shown} onDismiss={() => setChosen(undefined)}>
        <AeroButton
          text={translate('guide.markAsCooked')}
          leftIcon={<Check size={20} color={colors.backgroundPrimary} />}
          onPress={() => {
            setChosen(undefined)
            if (chosen) void cookMeal(chosen.sys.id)
          }}
          containerStyle={styles.button}
        />
      </MealSheet>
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
  button: { flex: 1 },
})
