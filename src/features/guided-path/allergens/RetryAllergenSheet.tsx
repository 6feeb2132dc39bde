import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useBabyName } from '@/common/babies'
import {
  AllergenPictures,
  type Objection,
  questionOfSuspects,
  RoundPicture,
  useClearAllergens,
  useObjection,
  wordsOf,
} from '@/common/path'
import { useSeenReactions } from '@/common/reactions/open/useOpenReactions'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { type NamedReaction, nameOfAllergen, notAmong, reactionsTo } from '@/model/allergens'
import { aeroTheme, QuestionSheet, Text, Toggle, useSheetOf } from '@/ui'

const MEAL_IDEAS = '3wpfkLaA7ERFoxHByOH95g'

export type Retry = {
  allergen: string
  /** Once a reaction was reported, a doctor has the first word. */
  isReported: boolean
  /** The allergy stands in the profile: no reaction was reported. */
  isDeclared?: boolean
  /** The food that the parent wants to offer, in place of the allergen's own. */
  food?: { title: string; picture: string }
}

interface RetryAllergenSheetProps {
  babyId: string
  retry: Retry | undefined
  /** With the allergen's name, and whether an allergy was taken back with it. */
  onRetried: (allergen: string, wasReported: boolean) => void
  onDismiss: () => void
}

/** Begins an allergen anew. */
export function RetryAllergenSheet({ babyId, retry, onRetried, onDismiss }: RetryAllergenSheetProps) {
  const { sheet, shown } = useSheetOf(retry)
  const [isTicked, setIsTicked] = useState(false)
  const reactions = useSeenReactions(babyId)
  /** Those that there were when the parent was first asked, and those that they have confirmed since. */
  const [seen, setSeen] = useState<readonly NamedReaction[]>()
  if (retry && !seen) setSeen(reactions)
  /** What speaks against it since the sheet was opened, by what the other parent has told. */
  const [found, setFound] = useState<Objection['status']>()
  const objection = useObjection(babyId, retry?.allergen, retry?.isReported === true)
  if (objection && objection !== found) setFound(objection)
  const { isSaving, failure, clear, forget } = useClearAllergens(translate('tastara.allergensScreen.notRetried'))
  const { allergen: id = '', food } = shown ?? {}
  const isReported = found !== undefined || shown?.isReported === true
  const newReactions = reactionsTo([id], notAmong(seen ?? reactions, reactions))
  const hasNewReaction = newReactions.length > 0
  const isConfirmed = isTicked && !hasNewReaction
  const isDeclared = found ? found === 'allergic' : shown?.isDeclared === true
  // What the service calls a retry after a reaction is "reintroduce" in the texts, and the other way round.
  const texts = isReported ? 'reintroduce' : 'tryAgain'
  const allergen = nameOfAllergen(id)
  const names = { allergen, babyName: useBabyName(babyId) }
  useLanguage()

  const start = async () => {
    trackPostHog(POSTHOG_EVENTS.allergenRepeatIntroductionClicked, { allergen: id })
    const cleared = await clear(babyId, [id], 'not-started', isReported ? seen : undefined)
    if (cleared === 'saved') {
      onRetried(allergen, isReported)
      onDismiss()
    } else if (cleared !== 'refused') {
      setIsTicked(false)
      // The sheet tells of it as long as that is new.
      if (cleared.status === 'suspected' || cleared.status === 'reactedAgain') forget()
    }
  }

  const frame = {
    sheet,
    header: food ? (
      <RoundPicture uri={food.picture} mark="reaction" name={food.title} />
    ) : (
      <AllergenPictures allergens={[id]} mark={isReported ? 'reaction' : undefined} />
    ),
    other: translate(`tastara.allergensScreen.${texts}.cancel`),
    onDismiss() {
      setIsTicked(false)
      setFound(undefined)
      forget()
      onDismiss()
    },
  }
  if (found === 'suspected') return <QuestionSheet {...frame} {...questionOfSuspects(babyId, [id], onDismiss)} />
  return (
    <QuestionSheet
      {...frame}
      title={translate(`tastara.allergensScreen.${texts}.title`, names)}
      answer={translate(`tastara.allergensScreen.${texts}.cta`)}
      onAnswer={start}
      isDisabled={isReported && !isConfirmed}
      isBusy={isSaving}
      failure={failure || (hasNewReaction && wordsOf({ status: 'reactedAgain', allergens: [id] }))}
    >
      <Text style={styles.text}>
        {translate(
          isDeclared
            ? 'tastara.allergensScreen.reintroduce.descriptionDeclared'
            : `tastara.allergensScreen.${texts}.description`,
          names,
        )}
        {isReported ? null : (
          <Text
            tx="tastara.allergensScreen.tryAgain.getMealsIdeasLink"
            onPress={() => {
              sheet.current?.dismiss()
              navigate(Routes.article, { id: MEAL_IDEAS })
            }}
            style={styles.link}
          />
        )}
      </Text>
      {isReported && (
        <Toggle
          labelTx="tastara.allergensScreen.reintroduce.checkboxText"
          value={isConfirmed}
          onValueChange={(isOn) => {
            setIsTicked(isOn)
            setSeen([...(seen ?? []), ...newReactions])
          }}
          containerStyle={styles.confirmation}
        />
      )}
    </QuestionSheet>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  text: { ...text.regular.base, color: colors.textLighter, textAlign: 'center' },
  link: { ...text.semibold.base, color: colors.brandPrimary, textDecorationLine: 'underline' },
  confirmation: { marginTop: 20 },
})
