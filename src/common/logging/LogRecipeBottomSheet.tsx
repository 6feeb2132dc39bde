import Heart from 'lucide-react-native/icons/heart'
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useMilestonesTracker } from '@/common/milestones'
import { QuestionSheet } from '@/common/path'
import { pickReactionsForSheet } from '@/common/reactions'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { store, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { allergensToReport } from '@/model/allergens'
import { aeroTheme, Text, TickBox, useBusy, useSheetOf } from '@/ui'
import { eatenFoods } from './eatenFoods'
import { LogFields } from './LogFields'
import { saveLog } from './saveLog'
import {
  initializeLogRecipe,
  type LogRecipe,
  setAddToFavorites,
  setNotes,
  setReactions,
  setSelectedDate,
} from './slice'
import { type LoggedSubject, mayCauseReaction } from './subject'

interface LogRecipeBottomSheetProps {
  subject: LoggedSubject
  isOpen: boolean
  onClose: () => void
  /** The log is stored. What else the parent has chosen is up to the one who holds the sheet. */
  onLogged: (told: LogRecipe) => void
}

/** Logs a food or a meal from its page. It stays open, with all that was typed, until the service has the log. */
export function LogRecipeBottomSheet({ subject, isOpen, onClose, onLogged }: LogRecipeBottomSheetProps) {
  const dispatch = useAppDispatch()
  const told = useAppSelector(({ logRecipe }) => logRecipe)
  const { captureCurrentState, checkForNewMilestones } = useMilestonesTracker()
  const [isPicking, setIsPicking] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  useLanguage()

  const begin = useEffectEvent(() => {
    setHasFailed(false)
    dispatch(initializeLogRecipe({ currentStep: 'addDetails', selectedFoodIds: subject.foods.map(({ id }) => id) }))
  })
  useEffect(() => {
    if (isOpen) begin()
  }, [isOpen])
  const { sheet } = useSheetOf(isOpen && !isPicking ? subject : undefined)

  const eaten = eatenFoods(subject, told)

  const pick = async () => {
    const [food] = subject.foods
    const reactions = await pickReactionsForSheet({
      food: subject.trackerType === 'Food' ? food : undefined,
      allergens: [...new Set(eaten.flatMap(allergensToReport))],
      reactions: told.reactions,
    })
    if (reactions) dispatch(setReactions(reactions))
    setIsPicking(false)
  }

  const [isSaving, save] = useBusy(async () => {
    setHasFailed(false)
    captureCurrentState()
    if (!(await saveLog(subject))) {
      setHasFailed(true)
      // For a parent who has closed it meanwhile.
      sheet.current?.present()
      return
    }
    const event = subject.trackerType === 'Food' ? POSTHOG_EVENTS.foodLogged : POSTHOG_EVENTS.mealLogged
    trackPostHog(event, { source: 'bottom_sheet_logger', recipeName: subject.title })
    void checkForNewMilestones()
    onClose()
    onLogged(store.getState().logRecipe)
  })

  return (
    <QuestionSheet
      sheet={sheet}
      title={`${translate('tastara.recipeDetailsScreen.logRecipe.title')} ${subject.title}`}
      answer={translate('tastara.recipeDetailsScreen.logRecipe.save')}
      onAnswer={save}
      isBusy={isSaving}
      failure={hasFailed && translate('error.SorryHavingTroubleAddingThisToYourTracker')}
      onDismiss={() => {
        if (isPicking) void pick()
        else if (!isSaving) onClose()
      }}
    >
      <LogFields
        calendarKey={told.selectedDate}
        onDay={(day) => dispatch(setSelectedDate(day))}
        reactions={told.reactions}
        onReactions={(reactions) => dispatch(setReactions(reactions))}
        onAddReactions={eaten.some(mayCauseReaction) ? () => setIsPicking(true) : undefined}
        note={told.notes}
        onNote={(note) => dispatch(setNotes(note))}
        isSaving={isSaving}
      >
        {subject.heart && (
          <HeartRow
            isChosen={told.addToFavorites ?? subject.heart.isFavourite}
            disabled={isSaving}
            onChange={(isChosen) => dispatch(setAddToFavorites(isChosen))}
          />
        )}
      </LogFields>
    </QuestionSheet>
  )
}

type HeartRowProps = { isChosen: boolean; disabled: boolean; onChange: (isChosen: boolean) => void }

const HeartRow = ({ isChosen, disabled, onChange }: HeartRowProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isChosen}
    disabled={disabled}
    onPress={() => onChange(!isChosen)}
    style={({ pressed }) => [styles.heart, pressed && styles.pressed]}
  >
    <Heart size={20} color={colors.textLighter} />
    <Text tx="tastara.recipeDetailsScreen.logRecipe.addToFavorites" style={styles.label} />
    <TickBox isChosen={isChosen} />
  </Pressable>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  heart: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  pressed: { opacity: 0.6 },
  label: { ...text.semibold.base, flex: 1, color: colors.brandPrimary },
})
