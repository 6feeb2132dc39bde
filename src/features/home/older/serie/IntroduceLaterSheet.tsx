/*
 * Asks once more before an allergen is put off, offering to start the series after all, to put it
 * off, or to read about it. It keeps no answer and saves nothing: the parent opens it with `item`,
 * does the work in the callbacks and passes back progress and failure.
 */
import { StyleSheet } from 'react-native'
import { RoundPicture } from '@/common/path'
import { navigate, Routes } from '@/core/navigation'
import type { OfferedSerie } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { getImageUrl } from '@/model/records'
import { AeroButton, aeroTheme, fingerHigh, QuestionSheet, Text, useSheetOf } from '@/ui'
import { ALLERGEN_INTRODUCTION } from '../articles'

interface IntroduceLaterSheetProps {
  /** The sheet is open while there is one. */
  item: OfferedSerie | undefined
  /**
   * Kept apart from `isSkipping`, so that the pressed button shows its progress while the other
   * one is blocked. Two answers can't be under way together.
   */
  isStarting: boolean
  isSkipping: boolean
  /** Why neither has happened. */
  failure: string | false
  onStartIntroduction: (serie: OfferedSerie) => void
  /**
   * The sheet doesn't close itself after an answer; it stays until the parent takes `item` away,
   * and so can show a failure.
   */
  onIntroduceLater: (serie: OfferedSerie) => void
  onDismiss: () => void
}

/** Makes sure that a parent who puts an allergen off knows what speaks against it. */
export function IntroduceLaterSheet(props: IntroduceLaterSheetProps) {
  const { isStarting, isSkipping, failure, onStartIntroduction, onIntroduceLater, onDismiss } = props
  // What is drawn and answered comes from `shown`, which can be undefined. Hence the tests before
  // each answer, and the picture that falls back from the allergen's image to that of the series.
  const { sheet, shown: item } = useSheetOf(props.item)
  useLanguage()
  return (
    <QuestionSheet
      sheet={sheet}
      insists
      header={
        <RoundPicture
          mark="caution"
          uri={getImageUrl(item?.allergenImage, '?w=120&h=120') || getImageUrl(item?.featureImage)}
          name={nameOfAllergen(item?.serieAllergen ?? '')}
        />
      }
      title={translate('orvanta.introduceLater.title')}
      text={translate('orvanta.introduceLater.description')}
      answer={translate('guide.startSeries')}
      onAnswer={() => item && onStartIntroduction(item)}
      isBusy={isStarting}
      isDisabled={isSkipping}
      failure={failure}
      otherAction={
        <AeroButton
          variant="secondary"
          text={translate('guide.introduceLater')}
          loading={isSkipping}
          disabled={isStarting}
          onPress={() => item && onIntroduceLater(item)}
        />
      }
      onDismiss={onDismiss}
    >
      <Text
        tx="orvanta.introduceLater.readMore"
        onPress={() => {
          // Leads to the article and counts as a dismissal too, so that the sheet doesn't stay
          // open over the page.
          navigate(Routes.article, { id: ALLERGEN_INTRODUCTION })
          onDismiss()
        }}
        style={styles.link}
      />
    </QuestionSheet>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  link: {
    ...text.bold.base,
    ...fingerHigh,
    marginTop: 4,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: colors.brandPrimary,
  },
})
