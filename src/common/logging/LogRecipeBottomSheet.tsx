import Heart from 'lucide-react-native/icons/heart'
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useBadgeRecord, watchBadges } from '@/common/milestones'
import { QuestionSheet } from '@/common/path'
import { pickReactionsForSheet } from '@/common/reactions'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { selectActiveBabyId, store, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { allergensToReport } from '@/model/allergens'
import { aeroTheme, Text, TickBox, useBusy, useSheetOf } from '@/ui'
import { eatenFoods } from './eatenFoods'
import { ListsSection } from './ListsSection'
import { LogFields } from './LogFields'
import { NewListField, useNewList } from './NewList'
import { pickOtherFoods } from './pickOtherFoods'
import { SelectFoodsStep } from './SelectFoodsStep'
import { saveLog } from './saveLog'
import {
  initializeLogRecipe,
  type LogRecipe,
  setAddToFavorites,
  setCurrentStep,
  setNotes,
  setReactions,
  setSelectedDate,
} from './slice'
import { canCauseReaction, type LoggedSubject } from './subject'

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
  useBadgeRecord()
  /** The page to which the sheet has given way. */
  const [away, setAway] = useState<'reactions' | 'foods'>()
  const [areListsOpen, setAreListsOpen] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const newList = useNewList()
  const isMeal = subject.trackerType === 'Meal'
  useLanguage()

  const begin = useEffectEvent(() => {
    setHasFailed(false)
    setAreListsOpen(false)
    const selectedFoodIds = subject.foods.map(({ id }) => id)
    dispatch(initializeLogRecipe({ currentStep: isMeal ? 'selectFoods' : 'addDetails', selectedFoodIds }))
  })
  useEffect(() => {
    if (isOpen) begin()
  }, [isOpen])
  const { sheet } = useSheetOf(isOpen && !away ? subject : undefined)

  const eaten = eatenFoods(subject, told)

  const pick = {
    foods: pickOtherFoods,
    async reactions() {
      const reactions = await pickReactionsForSheet({
        food: isMeal ? undefined : subject.foods[0],
        allergens: [...new Set(eaten.flatMap(allergensToReport))],
        reactions: told.reactions,
      })
      if (reactions) dispatch(setReactions(reactions))
    },
  }

  const [isSaving, save] = useBusy(async () => {
    setHasFailed(false)
    const showBadges = watchBadges(selectActiveBabyId(store.getState()))
    if (!(await saveLog(subject))) {
      setHasFailed(true)
      // For a parent who has closed it meanwhile.
      sheet.current?.present()
      return
    }
    trackPostHog(isMeal ? POSTHOG_EVENTS.mealLogged : POSTHOG_EVENTS.foodLogged, {
      source: 'bottom_sheet_logger',
      recipeName: subject.title,
    })
    showBadges()
    onClose()
    onLogged(store.getState().logRecipe)
  })

  const words = 'tastara.recipeDetailsScreen.logRecipe'
  const title = `${translate(`${words}.title`)} ${subject.title}`
  const back = translate('spoken.back')
  const lists = (
    <ListsSection isOpen={areListsOpen} disabled={isSaving} onToggle={() => setAreListsOpen(!areListsOpen)} />
  )
  const steps = {
    selectFoods: {
      title,
      answer: translate(`${words}.next`),
      isDisabled: eaten.length === 0,
      onAnswer: () => void dispatch(setCurrentStep('addDetails')),
      children: <SelectFoodsStep subject={subject} onAddFoods={() => setAway('foods')} />,
    },
    addDetails: {
      title,
      ...(areListsOpen
        ? { answer: translate('walkthrough.done'), onAnswer: () => setAreListsOpen(false) }
        : { answer: translate(`${words}.save`), onAnswer: save }),
      isBusy: isSaving,
      failure: hasFailed && translate('error.SorryHavingTroubleAddingThisToYourTracker'),
      ...(isMeal && !areListsOpen && { other: back, onOther: () => void dispatch(setCurrentStep('selectFoods')) }),
      children: areListsOpen ? (
        lists
      ) : (
        <LogFields
          calendarKey={told.selectedDate}
          onDay={(day) => dispatch(setSelectedDate(day))}
          reactions={told.reactions}
          onReactions={(reactions) => dispatch(setReactions(reactions))}
          onAddReactions={canCauseReaction(subject, eaten) ? () => setAway('reactions') : undefined}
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
          {isMeal && lists}
        </LogFields>
      ),
    },
    createNewList: {
      title: translate('tastara.recipesTab.listsTab.createNewList'),
      answer: translate('tastara.recipesTab.listsTab.createListBottomSheet.cta'),
      isDisabled: !newList.name.trim(),
      onAnswer: newList.create,
      isBusy: newList.isCreating,
      failure: newList.hasFailed && translate('library.errorTitle'),
      other: back,
      onOther: newList.leave,
      children: <NewListField list={newList} />,
    },
  }

  return (
    <QuestionSheet
      sheet={sheet}
      {...steps[told.currentStep]}
      onDismiss={async () => {
        if (away) {
          await pick[away]()
          setAway(undefined)
        } else if (!isSaving) onClose()
      }}
    />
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
