/*
 * Shows one sheet with four looks, picked by the worst answer that the reactions give for the
 * listed allergens. Depending on the look, its main button saves the allergens as done, follows up
 * a suspicion, or goes on without the allergic ones. As the look is worked out on each render, a
 * changed answer turns the open sheet into another one without closing it.
 */
import { StyleSheet } from 'react-native'
import { AllergenPictures, questionOfSuspects, useClearAllergens, wordsOf } from '@/common/path'
import { ReactionsNotKnown, useReactions } from '@/common/reactions/answer'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, QuestionSheet, Text, useSheetOf } from '@/ui'

interface AllergenToleranceBottomSheetProps {
  /** Open while there are some. */
  allergens: readonly string[] | undefined
  babyId: string
  babyName: string | undefined
  onSuccess: () => void
  /** The parent goes on without some that stay reported. */
  onLeaveOut: (allergens: readonly string[]) => void
  onCancel: () => void
}

/**
 * The order decides the look. With milk 'fine' and egg 'suspected', the search stops at
 * 'suspected' and the sheet names egg alone.
 */
const WORST_FIRST = ['allergic', 'suspected', 'notKnown', 'fine'] as const

/** Says how to go on with allergens that the baby tolerates, and remembers them; before that, which of them it doesn't. */
export function AllergenToleranceBottomSheet(props: AllergenToleranceBottomSheetProps) {
  const { babyId, onSuccess, onLeaveOut, onCancel } = props
  const { sheet, shown: allergens = [] } = useSheetOf(props.allergens)
  const { answerFor } = useReactions(babyId)
  const { isSaving, failure, clear, forget } = useClearAllergens(translate('tastara.skillAllergensScreen.notSaved'))
  useLanguage()
  const texts = 'tastara.skillAllergensScreen.bottomSheetTolerance'
  const babyName = props.babyName || translate(`${texts}.baby`)

  const answered = (answer: (typeof WORST_FIRST)[number]) =>
    allergens.filter((allergen) => answerFor([allergen]) === answer)
  // An empty list matches no answer and falls back to 'fine', with nobody named and the plural
  // text.
  const worst = WORST_FIRST.find((answer) => answered(answer).length > 0) ?? 'fine'
  const named = answered(worst)

  // Saves the whole list, not just the named ones: in the 'notKnown' look the named are those
  // without an answer, while the fine ones beside them are saved too. Success is reported to the
  // caller, which then closes the sheet by passing no allergens.
  const remember = async () => {
    const cleared = await clear(babyId, allergens, 'done')
    if (cleared === 'saved') onSuccess()
    // By now the sheet itself names it.
    else if (cleared !== 'refused') forget()
  }

  const description = named.length === 1 ? 'descriptionSingle' : 'descriptionMultiple'
  const leftOut = named.length === 1 ? 'description' : 'descriptionMultiple'
  const tolerated = { answer: translate(`${texts}.cta`), onAnswer: remember }
  const looks = {
    fine: {
      ...tolerated,
      title: translate(`${texts}.title`),
      text: translate(`${texts}.${description}`, { babyName }),
    },
    notKnown: { ...tolerated, title: tolerated.answer },
    suspected: questionOfSuspects(babyId, named, onCancel),
    allergic: {
      title: wordsOf({ status: 'allergic', allergens: named }),
      text: translate(`tastara.skillAllergensScreen.bottomSheetAllergen.${leftOut}`),
      answer: translate('tastara.skillAllergensScreen.continue'),
      // Hands over the allergic ones only; the caller keeps the rest and may leave the sheet open
      // for them.
      onAnswer: () => onLeaveOut(named),
    },
  }
  return (
    <QuestionSheet
      sheet={sheet}
      header={<AllergenPictures allergens={named} mark={marks[worst]} />}
      {...looks[worst]}
      isBusy={isSaving}
      failure={failure}
      other={translate(`${texts}.cancel`)}
      onDismiss={() => {
        forget()
        onCancel()
      }}
    >
      {worst === 'notKnown' && <ReactionsNotKnown ofBaby={babyId} />}
      {looks[worst].onAnswer === remember && (
        <Text text={translate(`${texts}.warningText`, { babyName })} style={styles.warning} />
      )}
    </QuestionSheet>
  )
}

/**
 * Declared below the component, which is fine as it is read only on rendering, after the module
 * has run.
 */
const marks = { fine: 'known', notKnown: undefined, suspected: 'reaction', allergic: 'reaction' } as const

const styles = StyleSheet.create({
  warning: {
    ...aeroTheme.text.regular.base,
    marginTop: 12,
    textAlign: 'center',
    color: aeroTheme.colors.textLighter,
  },
})
