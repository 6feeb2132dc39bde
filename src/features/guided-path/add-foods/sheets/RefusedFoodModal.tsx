import Info from 'lucide-react-native/icons/info'
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, QuestionSheet, useSheetOf } from '@/ui'

const { colors } = aeroTheme

const circles = { highRisk: colors.errorTertiary, noMeals: colors.warningTertiary }

interface RefusedFoodModalProps {
  reason: keyof typeof circles | undefined
  onDismiss: () => void
}

/** Tells why a food can't get into a plan: it is dangerous for babies who learn to eat, or there is no meal with it. */
export function RefusedFoodModal({ reason, onDismiss }: RefusedFoodModalProps) {
  const { sheet, shown = 'noMeals' } = useSheetOf(reason)
  useLanguage()
  return (
    <QuestionSheet
      sheet={sheet}
      header={
        <View style={[styles.circle, { backgroundColor: circles[shown] }]}>
          <Info size={24} color={colors.brandPrimary} />
        </View>
      }
      title={translate(`tastara.addFoodsExploreMore.${shown}`)}
      text={translate(`tastara.addFoodsExploreMore.${shown}Description`)}
      answer={translate('common.accept')}
      onAnswer={() => sheet.current?.dismiss()}
      onDismiss={onDismiss}
    />
  )
}

const styles = StyleSheet.create({
  circle: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
})
