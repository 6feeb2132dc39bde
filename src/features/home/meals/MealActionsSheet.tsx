import Bookmark from 'lucide-react-native/icons/bookmark'
import Check from 'lucide-react-native/icons/check'
import X from 'lucide-react-native/icons/x'
import type { ComponentType } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { useBadgeRecord } from '@/common/milestones'
import { useMarkAsTried } from '@/common/path'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { getImageUrl } from '@/model/records'
import {
  AeroBottomSheetBackdrop,
  aeroTheme,
  BottomSheetModal,
  BottomSheetView,
  Image,
  SheetGrip,
  Text,
  useBusy,
  useSheetOf,
} from '@/ui'
import { eventOf, type HomeRecipeItem } from './homeMeals'
import { logPlannedMeal } from './plannedMeals'

interface MealActionsSheetProps {
  babyId: string
  /** The sheet is open while there is one. */
  meal: HomeRecipeItem | undefined
  onDiscard: (meal: HomeRecipeItem) => void
  onClose: () => void
}

/** What can be done with a meal that is to be cooked next. */
export function MealActionsSheet({ babyId, meal: asked, onDiscard, onClose }: MealActionsSheetProps) {
  const { sheet, shown: meal } = useSheetOf(asked)
  const markAsTried = useMarkAsTried()
  useBadgeRecord(Boolean(asked))
  useLanguage()

  const choose = (actionType: string, chosen: HomeRecipeItem) => {
    if (chosen.isFromMealPlan) return
    trackPostHog(POSTHOG_EVENTS.taMealActionSelected, { actionType, ...eventOf(chosen) })
  }
  const [isMarking, mark] = useBusy(async () => {
    if (!meal) return
    choose('tried', meal)
    if (meal.isFromMealPlan) {
      await logPlannedMeal(babyId, meal)
    } else {
      trackPostHog(POSTHOG_EVENTS.mealLogged, { source: 'home-meal-action', recipeName: meal.title })
      const { sys, skillId, isFromCompletedSkill, foodsCollection } = meal
      const foodsCount = foodsCollection?.items.length ?? 0
      await markAsTried({ recipeId: sys.id, skillId, isFromCompletedSkill, foodsCount })
    }
    onClose()
  })
  const discard = () => {
    if (!meal) return
    choose('discarded', meal)
    onDiscard(meal)
  }
  const addToList = () => {
    if (!meal) return
    choose('addedToList', meal)
    onClose()
    navigate(Routes.recipesAddToListModal, { recipeId: meal.sys.id })
  }

  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel={meal?.title}
      handleComponent={SheetGrip}
      backdropComponent={AeroBottomSheetBackdrop}
      onDismiss={onClose}
    >
      <BottomSheetView style={styles.content}>
        <View style={styles.meal}>
          <Image uri={getImageUrl(meal?.featureImage, '?w=120&h=120')} style={styles.picture} />
          <Text accessibilityRole="header" numberOfLines={2} text={meal?.title} style={styles.title} />
        </View>
        <View style={styles.actions}>
          <Action text={translate('guide.markAsCooked')} icon={Check} isBusy={isMarking} onPress={mark} />
          <Action text={translate('guide.skipRecipe')} icon={X} isDisabled={isMarking} onPress={discard} />
          <Action text={translate('guide.addToList')} icon={Bookmark} isDisabled={isMarking} onPress={addToList} />
        </View>
      </BottomSheetView>
    </BottomSheetModal>
  )
}

interface ActionProps {
  text: string
  icon: ComponentType<{ size: number; color: string }>
  isBusy?: boolean
  isDisabled?: boolean
  onPress: () => void
}

const Action = ({ text: label, icon: Icon, isBusy = false, isDisabled = false, onPress }: ActionProps) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={isBusy}
    disabled={isBusy || isDisabled}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed, isDisabled && styles.disabled]}
  >
    <View style={styles.icon}>
      {isBusy ? <ActivityIndicator color={colors.brandPrimary} /> : <Icon size={24} color={colors.brandPrimary} />}
    </View>
    <Text text={label} style={styles.label} />
  </Pressable>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: 48, gap: 24 },
  meal: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: {
    width: 56,
    height: 56,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundTertiary,
  },
  title: { ...text.bold.lg, flex: 1, color: colors.brandPrimary },
  actions: { flexDirection: 'row', gap: 12 },
  action: {
    flex: 1,
    minHeight: 92,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 16,
    backgroundColor: colors.backgroundSecondary,
  },
  pressed: { backgroundColor: colors.backgroundTertiary },
  disabled: { opacity: 0.5 },
  icon: { width: 24, height: 24 },
  label: { ...text.semibold.sm, textAlign: 'center', color: colors.brandPrimary },
})
