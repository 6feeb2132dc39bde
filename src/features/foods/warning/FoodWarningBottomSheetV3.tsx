/*
 * Shows a food's whole warning in a bottom sheet, below the food's picture and name and above a
 * button that closes it. The parent owns the ref of the sheet, and the button dismisses the sheet
 * through that same ref. WarningText holds the scrolling part: the HTML renderer hands the
 * footnotes it finds up to state, they are drawn below the text, and a press on a footnote in the
 * text scrolls down to them.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { type RefObject, useCallback, useMemo, useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { RenderHtmlWithFootnotes } from '@/content'
import { translate, useLanguage } from '@/i18n'
import type { HtmlSection } from '@/model/records'
import {
  AeroBottomSheetBackdrop,
  AeroButton,
  aeroTheme,
  BottomSheetModal,
  BottomSheetView,
  Image,
  imageRegistry,
  type SheetHandle,
  SheetScrollArea,
  Standing,
  Text,
} from '@/ui'
import { FoodFootnote } from '../html/FoodFootnote'

const { colors, text } = aeroTheme

type FoodWarningBottomSheetV3Props = {
  sheet: RefObject<SheetHandle | null>
  warning: HtmlSection
  foodTitle: string
  /** The address of the food's picture. */
  foodImage?: string
}

/** A food's whole warning. */
export function FoodWarningBottomSheetV3({ sheet, warning, foodTitle, foodImage }: FoodWarningBottomSheetV3Props) {
  useLanguage()
  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel={translate('common.warning')}
      backdropComponent={AeroBottomSheetBackdrop}
    >
      <BottomSheetView style={styles.content}>
        <View style={styles.head}>
          <Image uri={foodImage} source={imageRegistry.foodIconPlaceholder} style={styles.picture} />
          <View style={styles.badge}>
            <CircleAlert size={14} strokeWidth={2.2} color="#FFFFFF" />
          </View>
          <Text text={foodTitle} style={styles.food} />
          <Text tx="common.warning" accessibilityRole="header" style={styles.title} />
        </View>
        <WarningText warning={warning} />
        <Standing>
          <AeroButton text={translate('common.accept')} onPress={() => sheet.current?.dismiss()} />
        </Standing>
      </BottomSheetView>
    </BottomSheetModal>
  )
}

function WarningText({ warning }: { warning: HtmlSection }) {
  const [footnotes, setFootnotes] = useState<string[]>([])
  const area = useRef<ScrollView>(null)
  // The position is kept in a ref because only the scrolling reads it; as state, each layout would
  // render the text once more.
  const footnotesTop = useRef(0)
  // The title is emptied because the head of the sheet already carries a heading. setFootnotes
  // renders this component again, and without useMemo that render would hand the HTML renderer a
  // new array for the same warning.
  const sections = useMemo(() => [{ ...warning, title: '' }], [warning])
  // Both refs are read at the moment of the press, so the callback can stay the same for good and
  // still use the latest position. Before the first layout the position is 0, the top.
  const showFootnotes = useCallback(() => area.current?.scrollTo({ y: footnotesTop.current, animated: true }), [])
  return (
    <SheetScrollArea ref={area} style={styles.area}>
      <RenderHtmlWithFootnotes sections={sections} onFootnotes={setFootnotes} onFootnotePress={showFootnotes} />
      <View
        onLayout={({ nativeEvent }) => {
          // layout.y counts from the top of the parent. That matches what scrollTo expects only as
          // long as this View is a direct child of the scrolled content, so wrapping it in another
          // View would break the jump. It is reported again when the text above changes its
          // height.
          footnotesTop.current = nativeEvent.layout.y
        }}
      >
        <FoodFootnote footnotes={footnotes} />
      </View>
    </SheetScrollArea>
  )
}

/**
 * The badge is 22 high and its margin of -14 pulls it up over the picture, so 14 of it cover the
 * picture's lower edge and 8 stand out below.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 24, paddingHorizontal: 24, gap: 24 },
  head: { alignItems: 'center' },
  picture: { width: 60, height: 60, borderRadius: 30, borderWidth: 2, borderColor: colors.borderSecondary },
  badge: {
    width: 22,
    height: 22,
    borderRadius: 11,
    marginTop: -14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.errorPrimary,
  },
  food: { ...text.semibold.base, marginTop: 8, textAlign: 'center', color: colors.brandTertiary },
  title: { ...text.bold['2xl'], fontSize: 24, marginTop: 8, textAlign: 'center', color: colors.brandPrimary },
  // On a low screen the button stays in sight and the text gives way.
  area: { flexShrink: 1, maxHeight: 400 },
})
