/*
 * Guides the logging of a food or a meal through up to three steps: choosing the foods, adding
 * details, and creating a list on the side. What the parent has told so far is one `LogRecipe`
 * object, `told`, which also names the current step. Each step is described as a set of props, and
 * the one that is current is spread into a single sheet. Saving goes through `saveLog`; only on
 * success do the tracking event, the badges and `afterLog` follow, in that order.
 */
import Heart from 'lucide-react-native/icons/heart'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { forBaby } from '@/common/babies'
import { useBadgeWatch } from '@/common/milestones'
import { pickReactionsForSheet } from '@/common/reactions'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { allergensToReport } from '@/model/allergens'
import { getTsFromCalendarKey } from '@/model/days'
import { aeroTheme, QuestionSheet, Text, TickBox, useOpenSheet } from '@/ui'
import { afterLog } from './afterLog'
import { eatenFoods } from './eatenFoods'
import { ListsSection } from './ListsSection'
import { LogFields } from './LogFields'
import { beginLog, type LogRecipe, withAdditionalFoods } from './logRecipe'
import { NewListField, useNewList } from './NewList'
import { pickOtherFoods } from './pickOtherFoods'
import { SelectFoodsStep } from './SelectFoodsStep'
import { saveLog } from './saveLog'
import { canCauseReaction, type LoggedSubject } from './subject'

/** Logs a food or a meal from its page. `useLogging` opens it. */
export function LogRecipeBottomSheet({ babyId, subject }: { babyId: string; subject: LoggedSubject }) {
  // Built from the subject on the first render only, so a new subject needs a newly mounted sheet.
  const [told, setTold] = useState(() => beginLog(subject))
  // While true, the lists take the whole details step: they replace the fields, and the answer
  // button closes them where it would otherwise save.
  const [areListsOpen, setAreListsOpen] = useState(false)
  const { name, sheet, isSaving, save, giveWay } = useOpenSheet(
    translate('error.SorryHavingTroubleAddingThisToYourTracker'),
    (open) => forBaby(babyId, open),
  )
  const watchBadges = useBadgeWatch(babyId)
  useLanguage()
  const isMeal = subject.trackerType === 'Meal'
  // Worked out anew on each render from what is chosen. It decides whether the parent may go on,
  // whether reactions are offered and which allergens the reaction picker is given.
  const eaten = eatenFoods(subject, told)
  // Merges into the latest state, so answers that arrive after a wait don't undo changes made in
  // the meantime.
  const change = (next: Partial<LogRecipe>) => setTold((now) => ({ ...now, ...next }))
  const goTo = (currentStep: LogRecipe['currentStep']) => change({ currentStep })

  // Both outcomes lead back to the details. A list that was created is also selected at once, and
  // `areListsOpen` is untouched, so the parent returns to the open lists.
  const newList = useNewList(babyId, (list) => {
    if (list) setTold((now) => ({ ...now, selectedLists: [...now.selectedLists, list] }))
    goTo('addDetails')
  })

  // An empty list is an answer and removes the extra foods, while undefined, from leaving the
  // picker, changes nothing.
  const pickFoods = async () => {
    const foods = await pickOtherFoods(told.additionalFoods)
    if (foods) setTold((now) => withAdditionalFoods(now, foods))
  }
  // The set passes each allergen on once, even if several of the eaten foods report it.
  const pickReactions = async () => {
    const reactions = await pickReactionsForSheet({
      babyId,
      allergens: [...new Set(eaten.flatMap(allergensToReport))],
      reactions: told.reactions,
    })
    if (reactions) change({ reactions })
  }

  const store = async () => {
    // A time that is already set is used again, so a second try after a failed save sends the same
    // `ts`. Choosing another day sets it to null, and the next save derives a new one from that
    // day.
    const ts = told.ts ?? getTsFromCalendarKey(told.selectedDate)
    // The state changes only with the next render. `told` in this function still has the old `ts`,
    // which is why the save below is given the new one explicitly.
    change({ ts })
    // Called before the save, so the watch starts from the state before this log; what it returns
    // is called only after success.
    const showBadges = watchBadges()
    // When the save fails, the function ends here and the sheet keeps all that was entered for
    // another try.
    if (!(await save(() => saveLog(babyId, subject, { ...told, ts }, name)))) return
    trackPostHog(isMeal ? POSTHOG_EVENTS.mealLogged : POSTHOG_EVENTS.foodLogged, {
      source: 'bottom_sheet_logger',
      recipeName: subject.title,
    })
    showBadges()
    afterLog(babyId, subject, told)
  }

  const words = 'tastara.recipeDetailsScreen.logRecipe'
  const heading = {
    title: `${translate(`${words}.title`)} ${subject.title}`,
    titleStyle: text.semibold['2xl'],
    titleLines: 2,
  }
  // Used in two places: folded up among the fields, and alone in the step once opened. Foods never
  // get to see it, because the fields receive it only for a meal.
  const lists = (
    <ListsSection
      babyId={babyId}
      selected={told.selectedLists}
      onChange={(selectedLists) => change({ selectedLists })}
      onNew={() => goTo('createNewList')}
      isOpen={areListsOpen}
      disabled={isSaving}
      onToggle={() => setAreListsOpen(!areListsOpen)}
    />
  )
  // All three descriptions are built on each render, but one is used. It is spread after `sheet`,
  // so a step's own `failure`, `isBusy` or `onAnswer` wins over the sheet's. That is how creating
  // a list shows its own progress and errors and not those of saving the log.
  const steps = {
    selectFoods: {
      ...heading,
      answer: translate(`${words}.next`),
      isDisabled: eaten.length === 0,
      // Reached only with at least one food, as the button is disabled while `eaten` is empty.
      onAnswer: () => goTo('addDetails'),
      failure: false as const,
      children: (
        <SelectFoodsStep subject={subject} told={told} onChange={setTold} onAddFoods={() => giveWay(pickFoods)} />
      ),
    },
    addDetails: {
      ...heading,
      ...(areListsOpen
        ? { answer: translate('walkthrough.done'), onAnswer: () => setAreListsOpen(false) }
        : { answer: translate(`${words}.save`), onAnswer: store }),
      onBack: isMeal ? () => goTo('selectFoods') : undefined,
      children: areListsOpen ? (
        lists
      ) : (
        <LogFields
          calendarKey={told.selectedDate}
          onDay={(selectedDate) => change({ selectedDate, ts: null })}
          reactions={told.reactions}
          onReactions={(reactions) => change({ reactions })}
          onAddReactions={canCauseReaction(subject, eaten) ? () => giveWay(pickReactions) : undefined}
          hasFewReactions
          note={told.notes}
          onNote={(notes) => change({ notes })}
          isSaving={isSaving}
          makesRoom
          lists={isMeal && lists}
        >
          {subject.heart && (
            <HeartRow
              isChosen={told.addToFavorites ?? subject.heart.isFavourite}
              disabled={isSaving}
              onChange={(addToFavorites) => change({ addToFavorites })}
            />
          )}
        </LogFields>
      ),
    },
    createNewList: {
      title: translate('tastara.recipesTab.listsTab.createNewList'),
      answer: translate('tastara.recipesTab.listsTab.createListBottomSheet.cta'),
      isDisabled: !newList.name.trim(),
      onAnswer: newList.create,
      isBusy: newList.isCreating,
      canBeLeft: false,
      failure: newList.failure,
      onBack: () => newList.leave(),
      children: <NewListField list={newList} />,
    },
  }
  // Opening the lists changes the content but not `currentStep`. With both in the text,
  // 'addDetails false' and 'addDetails true' count as different steps for the sheet.
  const step = `${told.currentStep} ${areListsOpen}`
  return <QuestionSheet {...sheet} {...steps[told.currentStep]} step={step} bodyLimit="100%" />
}

type HeartRowProps = { isChosen: boolean; disabled: boolean; onChange: (isChosen: boolean) => void }

/**
 * Holds no state and reports the opposite of what it shows. Until the first tap the sheet passes
 * the subject's present `isFavourite`; afterwards the parent's choice counts, even when it is
 * false, since `??` gives way only to null and undefined.
 */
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

/**
 * Declared below the components that use them, which works because they are read during rendering,
 * after the module has been evaluated.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  heart: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  pressed: { opacity: 0.6 },
  label: { ...text.semibold.base, flex: 1, color: colors.brandPrimary },
})
