import Check from 'lucide-react-native/icons/check'
import { StyleSheet } from 'react-native'
import { useCookMeal } from '@/common/chapters/useCookMeal'
import type { OfferedSerie, OrvantaRecipe } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, useSheetOf } from '@/ui'
import { MealSheet } from '../../meals/MealSheet'
import { RecipeMoreOptions } from '../meals/RecipeMoreOptions'
import { ReportAllergenDisclaimerSheet } from '../serie/ReportAllergenDisclaimerSheet'
import { SerieOffer } from '../serie/SerieOffer'

/** What a parent has opened of the chapter's card: the options of a meal, a series on offer, or the report of a reaction. */
export type Opened =
  | { sheet: 'meal'; meal: OrvantaRecipe }
  | { sheet: 'serieMeal'; meal: OrvantaRecipe }
  | { sheet: 'offer'; serie: OfferedSerie }
  | { sheet: 'reaction'; allergen: string }

interface ChapterSheetsProps {
  babyId: string
  opened: Opened | undefined
  onClose: (sheet: Opened['sheet']) => void
}

/** They outlast the card that opens them: what they save puts another in its place. */
export const ChapterSheets = ({ babyId, opened, onClose }: ChapterSheetsProps) => (
  <>
    <RecipeMoreOptions
      babyId={babyId}
      recipe={opened?.sheet === 'meal' ? opened.meal : undefined}
      onClose={() => onClose('meal')}
    />
    <SerieMealOptions
      meal={opened?.sheet === 'serieMeal' ? opened.meal : undefined}
      onClose={() => onClose('serieMeal')}
    />
    <SerieOffer
      babyId={babyId}
      item={opened?.sheet === 'offer' ? opened.serie : undefined}
      onClose={() => onClose('offer')}
    />
    <ReportAllergenDisclaimerSheet
      babyId={babyId}
      allergen={opened?.sheet === 'reaction' ? opened.allergen : undefined}
      onDismiss={() => onClose('reaction')}
    />
  </>
)

/** A meal of a series can't be left out. */
function SerieMealOptions({ meal, onClose }: { meal: OrvantaRecipe | undefined; onClose: () => void }) {
  const { sheet, shown } = useSheetOf(meal)
  const cookMeal = useCookMeal(meal !== undefined)
  useLanguage()
  return (
    <MealSheet sheet={sheet} meal={shown} onDismiss={onClose}>
      <AeroButton
        text={translate('guide.markAsCooked')}
        leftIcon={<Check size={20} color={aeroTheme.colors.backgroundPrimary} />}
        onPress={() => {
          onClose()
          if (meal) void cookMeal(meal.sys.id, true)
        }}
        containerStyle={styles.button}
      />
    </MealSheet>
  )
}

const styles = StyleSheet.create({ button: { flex: 1 } })
