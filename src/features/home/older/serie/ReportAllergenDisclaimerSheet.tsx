/*
 * Tells the parent what to do after a reaction and reports the allergen. `reportAllergen` does
 * this in steps: report by name, ask for the chapter afresh, and stop the running series if it is
 * still that of the allergen. Its boolean goes through `save`, which feeds the button and the
 * failure text, and the sheet closes on true. The two links open an article and close the sheet as
 * well.
 */
import { StyleSheet } from 'react-native'
import { reportAllergens } from '@/common/path'
import { openSevereReactionArticle } from '@/common/reactions'
import { navigate, Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { askNow, orvantaApi } from '@/core/rest'
import { store } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { toAllergenId } from '@/model/allergens'
import { aeroTheme, fingerHigh, QuestionSheet, SheetCross, Text, useSave, useSheetOf } from '@/ui'
import { MILD_REACTION } from '../articles'
import { chapterRenewed } from '../chapter/chapterRenewed'

const texts = 'orvanta.reportAllergenDisclaimer'

/**
 * A function of its own because `link` needs something to call on the press, not during the
 * render.
 */
const openMildReactionArticle = () => navigate(Routes.article, { id: MILD_REACTION })

/** The service may keep the series of an allergen that is reported by its name: it is then stopped as well. */
async function reportAllergen(babyId: string, allergen: string): Promise<boolean> {
  // The report by name comes first. If it fails, the series isn't touched and the parent can try
  // again.
  if (!(await reportAllergens(babyId, [allergen]))) return false
  // Asked after the report, since the answer shows whether the series still runs. An error counts
  // as a failure, because it then isn't known whether there is something to stop; a new try begins
  // with the report again.
  const { data: chapter, error } = await store.dispatch(askNow(orvantaApi.endpoints.getCurrentOrvantaItem, { babyId }))
  if (error) return false
  // Both names are turned into ids before they are compared. If they differ, the reported allergen
  // has no running series and nothing may be stopped.
  if (toAllergenId(chapter?.currentSerie?.allergen ?? '') !== toAllergenId(allergen)) {
    trackMixpanel(MIXPANEL_EVENTS.OrvantaReportAllergen, { babyId })
    return true
  }
  // Takes the baby but no allergen, so it can't tell one series from another. Without the
  // comparison above it could end a different one.
  const stopped = await store.dispatch(orvantaApi.endpoints.reportAllergen.initiate({ babyId }))
  // Awaited before the result is given, so the button stays busy until the chapter has been
  // renewed. After an error the chapter is left as it is.
  if (!stopped.error) await chapterRenewed(babyId)
  return !stopped.error
}

interface ReportAllergenDisclaimerSheetProps {
  babyId: string
  /** The sheet is open while there is one. */
  allergen: string | undefined
  onDismiss: () => void
}

/** What to do after a reaction. The allergen is reported by its name: by now another series may run than the one on show. */
export function ReportAllergenDisclaimerSheet({ babyId, allergen, onDismiss }: ReportAllergenDisclaimerSheetProps) {
  const { sheet } = useSheetOf(allergen)
  const { isSaving, failure, save, forget } = useSave('Failed to report allergen, please try again later')
  const report = async () => {
    // Without an allergen nothing is saved. When the report fails, the sheet stays open with the
    // failure text.
    if (!allergen || !(await save(() => reportAllergen(babyId, allergen)))) return
    onDismiss()
  }
  useLanguage()

  // Builds a link that sits inside a sentence, which is why the spaces are written around its
  // calls.
  const link = (tx: TranslationKey, open: () => void) => (
    <Text
      tx={tx}
      onPress={() => {
        open()
        onDismiss()
      }}
      style={styles.link}
    />
  )
  return (
    <QuestionSheet
      sheet={sheet}
      header={<SheetCross disabled={isSaving} onPress={() => sheet.current?.dismiss()} />}
      title={translate(`${texts}.title`)}
      answer={translate(`${texts}.cta`)}
      onAnswer={report}
      isBusy={isSaving}
      failure={failure}
      onDismiss={() => {
        // Clears the failure, which would otherwise still be there when the sheet is opened for
        // the next report.
        forget()
        onDismiss()
      }}
    >
      <Text style={styles.text}>
        {`${translate(`${texts}.description1Start`)} `}
        {link(`${texts}.mildReaction`, openMildReactionArticle)}
        {` ${translate(`${texts}.description1End`)}`}
      </Text>
      <Text style={[styles.text, styles.next]}>
        {`${translate(`${texts}.description2Start`)} `}
        {link(`${texts}.severeReaction`, openSevereReactionArticle)}
        {translate(`${texts}.description2End`)}
      </Text>
    </QuestionSheet>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  text: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  next: { marginTop: 16 },
  link: { ...fingerHigh, ...text.semibold.base, color: colors.brandPrimary, textDecorationLine: 'underline' },
})
