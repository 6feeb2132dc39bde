import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { goToNextChapter, migratedFromGuideSelector, setMigratedFromGuide } from '@/common/chapters'
import { automaticOffer, useIsOfferOpen } from '@/common/migration/automaticOffer'
import { type OrvantaItem, useGetBabyQuery, useGetNextChapterInfoQuery } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { hasTriedSeveralFoods } from '@/model/babies/startedSolids'
import { aeroTheme, QuestionSheet, Text, useSave, useSheetOf } from '@/ui'

/** Why the basics may be no news: the baby eats already, or has followed the former weekly guide. */
type Variant = 'babyAlreadyEating' | 'oldMealPlan'

/** Undefined until everything is known, null for a baby that begins at the beginning. */
function useVariant(babyId: string): Variant | null | undefined {
  const { currentData: next } = useGetNextChapterInfoQuery(babyId)
  const { currentData: baby } = useGetBabyQuery(babyId)
  const hasGuide = useAppSelector(({ guide }) => guide.stored[babyId] !== undefined)
  if (next === undefined || !baby) return undefined
  if (next === null) return null
  if (hasTriedSeveralFoods(baby)) return 'babyAlreadyEating'
  return hasGuide ? 'oldMealPlan' : null
}

/**
 * Asks once for each baby whether to skip the first chapter, and only while the home is in front: it stays open behind
 * other pages. `chapter` is missing as long as it may be outdated.
 */
export function MigrateFromGuide({ babyId, chapter }: { babyId: string; chapter: OrvantaItem | undefined }) {
  const dispatch = useAppDispatch()
  const isMigrated = useAppSelector(migratedFromGuideSelector)
  const variant = useVariant(babyId)
  const isOfferOpen = useIsOfferOpen()
  const isInFront = useIsFocused()
  const [asked, setAsked] = useState<{ variant: Variant; chapterId: string }>()
  const { sheet, shown } = useSheetOf(asked)
  const { isSaving, failure, save } = useSave(translate('library.errorTitle'))
  const settle = useCallback(() => {
    dispatch(setMigratedFromGuide({ identifier: babyId, value: true }))
    setAsked(undefined)
  }, [dispatch, babyId])
  const skip = async () => {
    if (asked && (await save(() => goToNextChapter(babyId, asked.chapterId)))) settle()
  }
  useLanguage()

  const firstChapter = chapter?.isFirstItem ? chapter.sys.id : undefined
  // Its end asks the same, and more plainly.
  const isFinished = chapter?.isCompleted
  useEffect(() => {
    if (isMigrated || !firstChapter || variant === undefined) return
    if (variant === null || isFinished) settle()
    else if (isInFront && !isOfferOpen) setAsked({ variant, chapterId: firstChapter })
  }, [isMigrated, firstChapter, isFinished, variant, isInFront, isOfferOpen, settle])
  const isOpen = asked !== undefined
  useEffect(() => (isOpen ? automaticOffer.hold() : undefined), [isOpen])

  const texts = `orvanta.skipFirstChapter.${shown?.variant ?? 'oldMealPlan'}` as const
  const subtitle = translate(`${texts}.subtitle`)
  return (
    <QuestionSheet
      sheet={sheet}
      insists
      title={translate(`${texts}.title`)}
      answer={translate('orvanta.skipFirstChapter.skipCta')}
      onAnswer={skip}
      isBusy={isSaving}
      failure={failure}
      other={translate('orvanta.skipFirstChapter.noSkipCta')}
      otherVariant="secondary"
      onOther={settle}
    >
      {subtitle ? <Text text={subtitle} style={styles.subtitle} /> : null}
      <Text tx={`${texts}.text`} style={styles.text} />
    </QuestionSheet>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  subtitle: { ...text.bold.base, marginBottom: 12, textAlign: 'center', color: colors.brandPrimary },
  text: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
})
