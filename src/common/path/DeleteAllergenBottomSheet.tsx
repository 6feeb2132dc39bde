/*
 * Draws the question that comes before a series is removed, and passes the answer on to the host.
 * The host does the removal and reports back through `isBusy` and `failure`; the only state kept
 * here is the tick. The removing button goes through `discard`, which stores a set tick before it
 * calls the host. The button for a reaction calls the host directly, so the tick is not stored on
 * that way.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBabyName } from '@/common/babies'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { getImageUrl, type PictureSource } from '@/model/records'
import {
  AeroButton,
  aeroTheme,
  ErrorNote,
  Image,
  MoreBelow,
  SheetActions,
  SheetScrollArea,
  smallTick,
  Text,
  Toggle,
} from '@/ui'
import { useSilenced } from '../useSilenced'
import { ReactionButton } from './ReactionButton'

interface DeleteAllergenBottomSheetProps {
  /**
   * Just the fields that the sheet shows, so a host can pass any meal that has them.
   */
  recipe: {
    title: string
    featureImage?: PictureSource
    /** The allergen that the meal's series introduces. */
    serieAllergen?: string
    /**
     * Only the first one counts, and only when `serieAllergen` is missing.
     */
    allergens?: readonly string[] | null
  }
  /** The removal runs. */
  isBusy?: boolean
  /** Why the series is still there: the parent can try again. */
  failure?: string | false
  /**
   * Can't be pressed while a removal runs.
   */
  onReportAllergen: () => void
  /**
   * Can be called more than once: after a failure the same button is there to try again.
   */
  onDiscard: () => void
}

/** Asks before the series of an allergen goes with one of its meals. The content of a sheet, which its host presents. */
export function DeleteAllergenBottomSheet(props: DeleteAllergenBottomSheetProps) {
  const { recipe, isBusy = false, failure, onReportAllergen, onDiscard } = props
  // Lives as long as the sheet's content is mounted, so a new mount begins without a tick.
  const [isTicked, setIsTicked] = useState(false)
  // The first value is skipped: whether the question is asked at all isn't decided here.
  const [, silence] = useSilenced('removeAllergen')
  useLanguage()
  // These fill the gaps in the title, the description and the removing button. A meal without
  // `serieAllergen` but with ['egg', 'dairy'] is named after 'egg'; with a null or empty list the
  // last operand still gives `nameOfAllergen` a string.
  const names = {
    allergen: nameOfAllergen(recipe.serieAllergen || recipe.allergens?.[0] || ''),
    babyName: useBabyName(),
  }

  const discard = () => {
    // Not awaited, so the host hears of the answer at once and the removal doesn't depend on the
    // tick being stored.
    if (isTicked) void silence()
    onDiscard()
  }

  // The meal, the question and the tick scroll; the failure and both buttons stay below them, in
  // sight however long the text is.
  return (
    <View style={styles.content}>
      <SheetScrollArea style={styles.area} contentContainerStyle={styles.body}>
        <View style={styles.meal}>
          <Image uri={getImageUrl(recipe.featureImage, '?w=480&h=285')} style={styles.picture} />
          <Text text={recipe.title} style={styles.name} />
        </View>
        <Text
          accessibilityRole="header"
          tx="tastara.homeScreen.deleteAllergenFoodBottomSheet.title"
          txOptions={names}
          style={styles.title}
        />
        <Text tx="tastara.homeScreen.deleteAllergenFoodBottomSheet.description" txOptions={names} style={styles.text} />
        <Toggle
          {...smallTick}
          labelTx="tastara.progress.myPathSection.confirmBackToHomeBottomSheet.ctaLabel1"
          value={isTicked}
          onValueChange={setIsTicked}
          containerStyle={styles.toggle}
        />
      </SheetScrollArea>
      <SheetActions style={styles.actions}>
        <MoreBelow />
        {failure ? <ErrorNote text={failure} /> : null}
        <AeroButton
          text={translate('tastara.homeScreen.deleteAllergenFoodBottomSheet.acceptCta', names)}
          loading={isBusy}
          onPress={discard}
        />
        <ReactionButton
          text={translate('tastara.homeScreen.deleteAllergenFoodBottomSheet.markAsAllergicCta')}
          disabled={isBusy}
          onPress={onReportAllergen}
        />
      </SheetActions>
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * `content` and `area` may both shrink. Without that a long text would push the buttons out of a
 * low sheet instead of scrolling.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, paddingTop: 20 },
  area: { flexShrink: 1 },
  body: { paddingHorizontal: 20, paddingBottom: 24, gap: 16 },
  meal: { alignItems: 'center', gap: 8 },
  picture: { width: 56, height: 56, borderRadius: 12, backgroundColor: colors.backgroundTertiary },
  name: { ...text.semibold.sm, textAlign: 'center', color: colors.textLighter },
  title: { ...text.bold['2xl'], textAlign: 'center', color: colors.brandPrimary },
  text: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  toggle: { alignSelf: 'center' },
  actions: { gap: 12, paddingTop: 8, paddingHorizontal: 20 },
})
