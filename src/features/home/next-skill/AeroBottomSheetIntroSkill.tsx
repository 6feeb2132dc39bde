/*
 * Shows a bottom sheet about a skill: short videos where an allergen skill has them, otherwise a
 * picture and a description with the buttons below. The skill asked for goes through useSheetOf,
 * which gives back the sheet's ref and the skill to draw. Beginning dismisses the sheet and opens
 * the skill. Following a link out of the videos sets a flag instead, so that the sheet is
 * presented again when the screen regains focus.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { useBabyName } from '@/common/babies'
import type { SkillSummary } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { interpolateBabyName } from '@/model/texts'
import {
  AeroBottomSheetBackdrop,
  AeroButton,
  aeroTheme,
  BottomSheetModal,
  BottomSheetView,
  Image,
  SheetGrip,
  SheetScrollArea,
  Standing,
  Text,
  useSheetOf,
} from '@/ui'
import { IntroVideos } from './IntroVideos'
import { introPictureOf } from './introPictures'
import { isAllergenSkill, openSkill } from './openSkill'

interface AeroBottomSheetIntroSkillProps {
  /** The sheet is open while there is one. */
  skill: SkillSummary | undefined
  onDismiss: () => void
}

/** Introduces the next skill of the path, that of the allergens in short videos. */
export function AeroBottomSheetIntroSkill({ skill: asked, onDismiss }: AeroBottomSheetIntroSkillProps) {
  // The skill to draw can be undefined, which is why the title, picture and text below each have a
  // fallback.
  const { sheet, shown: skill } = useSheetOf(asked)
  const babyName = useBabyName()
  const { height } = useWindowDimensions()
  // A ref and not state: setting it needs no redraw, and the focus callback reads its current
  // value without being made anew.
  const isComingBack = useRef(false)
  useLanguage()

  useFocusEffect(
    useCallback(() => {
      // Focus also comes on the first visit and after other screens; without this check the sheet
      // would be presented each time.
      if (!isComingBack.current) return
      // Cleared before the timer starts, so one departure brings the sheet back at most once.
      isComingBack.current = false
      const timer = setTimeout(() => sheet.current?.present(), 100)
      return () => clearTimeout(timer)
    }, [sheet]),
  )

  const begin = () => {
    // Leaves isComingBack unset, so coming back from the opened skill doesn't present the sheet
    // again.
    sheet.current?.dismiss()
    if (skill) openSkill(skill)
  }
  const later = <AeroButton variant="tertiary" text="Do this later" onPress={() => sheet.current?.dismiss()} />
  const title = interpolateBabyName(skill?.title || translate('tastara.homeScreen.noFoodsBanner.title'), babyName)
  // Empty for a skill that isn't of the allergens, even one with videos, and for an allergen skill
  // without them; both get the picture. The `||` also turns the false of the check into a list.
  const videos = (skill && isAllergenSkill(skill) && skill.introSkillBottomSheetVideosCollection?.items) || []
  // A window 600 high gives a side of 210, one of 800 gives 280 and one of 900 gives 350. Exactly
  // 700 is no longer low and gets 280.
  const side = height < LOW ? 0.35 * height : height < 850 ? 280 : 350

  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel={title}
      handleComponent={SheetGrip}
      backdropComponent={AeroBottomSheetBackdrop}
      // A finger on the videos turns them over.
      enableContentPanningGesture={videos.length === 0}
      onDismiss={onDismiss}
    >
      <BottomSheetView style={[styles.content, height < LOW && styles.dense]}>
        <Text accessibilityRole="header" numberOfLines={2} text={title} style={styles.title} />
        {videos.length > 0 ? (
          <IntroVideos
            videos={videos}
            babyName={babyName}
            onBegin={begin}
            onLeave={() => {
              // Set before the sheet goes, and only on this way out, so a sheet closed by hand or
              // by a button stays closed.
              isComingBack.current = true
              sheet.current?.dismiss()
            }}
          >
            {later}
          </IntroVideos>
        ) : (
          <>
            <SheetScrollArea style={styles.body} contentContainerStyle={styles.about}>
              <Image
                source={introPictureOf(skill?.skillId ?? '')}
                accessibilityLabel={translate('tastara.homeScreen.noFoodsBanner.imageAlt')}
                style={[styles.picture, { width: side, height: side }]}
              />
              <Text
                text={interpolateBabyName(skill?.introSkillBottomSheetDescription ?? '', babyName)}
                style={styles.text}
              />
            </SheetScrollArea>
            <Standing style={styles.buttons}>
              <AeroButton text="Get started" onPress={begin} />
              {later}
            </Standing>
          </>
        )}
      </BottomSheetView>
    </BottomSheetModal>
  )
}

const { colors, text } = aeroTheme
const LOW = 700

const styles = StyleSheet.create({
  content: { padding: 20, gap: 24 },
  dense: { gap: 12 },
  title: { ...text.semibold['4xl'], lineHeight: 40, color: colors.brandPrimary },
  body: { flexShrink: 1 },
  about: { alignItems: 'center', gap: 24 },
  picture: { borderRadius: 12 },
  text: { ...text.regular.base, alignSelf: 'stretch', color: colors.textLighter },
  buttons: { gap: 12 },
})
