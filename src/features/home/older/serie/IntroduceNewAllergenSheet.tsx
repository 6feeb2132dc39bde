/*
 * Presents a series before it begins: the allergen with its picture, the number of days and a row
 * of small tiles for the first meals. All of it is derived from the series on show, with one day
 * for each recipe. Both answers go to the parent together with that series, and the parent closes
 * the sheet.
 */
import { StyleSheet, View } from 'react-native'
import type { OfferedSerie } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { getImageUrl } from '@/model/records'
import { aeroTheme, Image, QuestionSheet, Text, useSheetOf } from '@/ui'

/**
 * Start of the translation keys below. The key for the length ends in "days" above one day and in
 * "day" otherwise; the tiles use "day" as well.
 */
const texts = 'orvanta.introduceNewAllergen'

/** Days that have a tile of their own; the others share the last. */
const DAYS_SHOWN = 3

interface IntroduceNewAllergenSheetProps {
  /** The sheet is open while there is one. */
  item: OfferedSerie | undefined
  /**
   * Covers the start alone. Putting the series off has no progress here, as that answer is simply
   * handed on.
   */
  isStarting: boolean
  /** Why the series has not begun. */
  failure: string | false
  onStartIntroduction: (serie: OfferedSerie) => void
  onIntroduceLater: (serie: OfferedSerie) => void
  onDismiss: () => void
}

/** Offers the series of an allergen that the baby doesn't know yet. */
export function IntroduceNewAllergenSheet(props: IntroduceNewAllergenSheetProps) {
  const { isStarting, failure, onStartIntroduction, onIntroduceLater, onDismiss } = props
  // `shown` may be undefined, so the texts and pictures below have fallbacks and the answers test
  // for a series first.
  const { sheet, shown: item } = useSheetOf(props.item)
  useLanguage()
  // Without a series the list is empty, which gives 0 days and no tiles instead of an error.
  const meals = item?.allRecipes ?? []
  const days = meals.length
  // Takes one meal more than have a tile of their own; that one stands for the rest. Five meals
  // give the tiles 1, 2, 3 and "+2", four give 1, 2, 3 and "+1", and three give no such tile. The
  // words of a tile also serve as keys when drawn, so they must differ from each other.
  const tiles = meals.slice(0, DAYS_SHOWN + 1).map(({ sys, featureImage }, index) => ({
    id: sys.id,
    picture: getImageUrl(featureImage, '?w=112&h=112'),
    words: index < DAYS_SHOWN ? [translate(`${texts}.day`), String(index + 1)] : [`+${days - DAYS_SHOWN}`],
  }))
  return (
    <QuestionSheet
      sheet={sheet}
      title={translate(`${texts}.title`)}
      answer={translate(`${texts}.ctaStart`)}
      onAnswer={() => item && onStartIntroduction(item)}
      isBusy={isStarting}
      failure={failure}
      other={translate(`${texts}.ctaDecline`)}
      otherVariant="secondary"
      onOther={() => item && onIntroduceLater(item)}
      onDismiss={onDismiss}
    >
      <Image
        uri={getImageUrl(item?.allergenImage, '?w=176&h=176') || getImageUrl(item?.featureImage, '?w=176&h=176')}
        style={styles.allergen}
      />
      <Text text={nameOfAllergen(item?.serieAllergen ?? '')} style={styles.name} />
      <Text tx={`${texts}.description`} txOptions={{ days }} style={styles.text} />
      <Text style={styles.length}>
        {`${translate(`${texts}.inThisSerie`)} `}
        <Text text={`${days} ${translate(`${texts}.${days > 1 ? 'days' : 'day'}`)}`} style={styles.days} />
      </Text>
      <View style={styles.tiles}>
        {tiles.map(({ id, picture, words }) => (
          <View key={id} accessible style={styles.tile}>
            <Image uri={picture} style={[StyleSheet.absoluteFill, styles.picture]} />
            <View style={[StyleSheet.absoluteFill, styles.veil]} />
            {words.map((word) => (
              <Text key={word} text={word} style={styles.word} />
            ))}
          </View>
        ))}
      </View>
    </QuestionSheet>
  )
}

const { colors, text } = aeroTheme

/**
 * Four tiles with their gaps take 4 × 56 + 3 × 8 = 248. The pictures are asked for at twice the
 * size they are drawn, 112 for 56 and 176 for 88, so change both together. The veil lies between
 * picture and words and keeps the white letters readable.
 */
const styles = StyleSheet.create({
  allergen: {
    width: 88,
    height: 88,
    alignSelf: 'center',
    borderRadius: 16,
    backgroundColor: colors.backgroundTertiary,
  },
  name: { ...text.bold.xl, marginTop: 12, textAlign: 'center', color: colors.brandPrimary },
  text: { ...text.regular.base, marginTop: 8, textAlign: 'center', color: colors.textLighter },
  length: { ...text.regular.base, marginTop: 16, marginBottom: 12, textAlign: 'center', color: colors.brandPrimary },
  days: { ...text.bold.base, color: colors.brandPrimary },
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  tile: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    overflow: 'hidden',
  },
  picture: { opacity: 0.7 },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  word: { ...text.bold.sm, lineHeight: 18, color: '#FFFFFF' },
})
