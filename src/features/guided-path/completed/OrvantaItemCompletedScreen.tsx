/*
 * Shows the page for a finished chapter, built from four queries about the active baby: the baby,
 * its current chapter, the next chapter and the counts. The route tells which chapter is
 * celebrated, and that id is compared with the current one to notice when the page is out of date.
 * Going on, staying and being out of date end alike in goHome. Going on asks the service first,
 * whereas staying only notes the choice in the store.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { AvatarRing } from '@/common/babies/AvatarRing'
import { goToNextChapter, setCongratsShown } from '@/common/chapters'
import { Routes, resetRoot, useParams } from '@/core/navigation'
import {
  dataOf,
  known,
  useGetBabyQuery,
  useGetChapterStatsQuery,
  useGetCurrentOrvantaItemQuery,
  useGetNextChapterInfoQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate, useLanguage } from '@/i18n'
import { getRingColor } from '@/model/babies'
import { AeroButton, aeroTheme, ErrorNote, Image, imageRegistry, Text, useSave } from '@/ui'
import { Celebration } from './Celebration'
import { Counts } from './Counts'

/**
 * Resets the root instead of navigating, so that going back doesn't lead to the celebration again.
 */
const goHome = () => resetRoot({ routes: [{ name: Routes.tabs }] })

/** Celebrates a finished chapter of the older path. The parent goes on to the next one or stays. */
export function OrvantaItemCompletedScreen() {
  const { orvantaItemId } = useParams(Routes.orvantaCompletedItem)
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const { currentData: baby } = useGetBabyQuery(babyId)
  const { currentData: chapter } = useGetCurrentOrvantaItemQuery({ babyId })
  const next = known(useGetNextChapterInfoQuery(babyId))
  const stats = known(useGetChapterStatsQuery(babyId))
  useLanguage()

  // The other parent may have gone on meanwhile.
  const isOver = chapter !== undefined && chapter?.sys.id !== orvantaItemId
  useEffect(() => {
    if (isOver) goHome()
  }, [isOver])

  const { failure, save } = useSave(translate('library.errorTitle'))
  // Goes home only once the save has succeeded. Otherwise the page stays, with the failure above
  // the buttons, and the parent can press again.
  const goOn = async () => {
    if (await save(() => whileBusy(() => goToNextChapter(babyId, orvantaItemId)))) goHome()
  }
  const stay = () => {
    dispatch(setCongratsShown({ identifier: babyId, value: orvantaItemId }))
    goHome()
  }

  const ring = getRingColor(baby)
  // Undefined stands for counts that are still loading. Afterwards a count of 0, a missing one and
  // a failed request all come out as '-', because || passes over 0 as well: 12 stays 12, 0 becomes
  // '-'.
  const countOf = (count: 'foodsDone' | 'recipesDone') =>
    stats.state === 'loading' ? undefined : dataOf(stats)?.[count] || '-'
  // Without a next chapter both the outlook and the button for going on are absent, and staying is
  // the one way out. No button shows while this is loading, so that the choice doesn't change
  // under the parent's finger.
  const nextChapter = dataOf(next)
  return (
    <Celebration
      background={<Image source={imageRegistry.confetti} style={styles.confetti} />}
      picture={
        <>
          <View style={styles.disc}>
            <AvatarRing icon={baby?.icon} color={ring} size={120} borderWidth={2} avatarSize={96} avatarColor={ring} />
          </View>
          <Image source={imageRegistry.completeHat} resizeMode="contain" style={styles.hat} />
        </>
      }
      title={chapter?.completedTitle || translate('orvanta.success.title')}
      description={chapter?.completedDescription || translate('orvanta.success.subtitle')}
      outlook={
        nextChapter && (
          <View style={styles.outlook}>
            <Text tx="orvanta.success.nextChapter.title" style={styles.label} />
            <Text accessibilityRole="header" text={nextChapter.title} style={styles.next} />
            <Text text={nextChapter.shortDescription} style={styles.description} />
          </View>
        )
      }
      actions={
        next.state !== 'loading' && (
          <>
            {failure && <ErrorNote text={failure} />}
            {nextChapter && <AeroButton text={translate('orvanta.success.nextChapter.cta')} onPress={goOn} />}
            <AeroButton variant="tertiary" text={translate('orvanta.success.stayChapterCta')} onPress={stay} />
          </>
        )
      }
    >
      <Counts
        foods={countOf('foodsDone')}
        meals={countOf('recipesDone')}
        labels={{ foods: 'orvanta.success.stats.newFoodsTried', meals: 'orvanta.success.stats.recipesDone' }}
      />
    </Celebration>
  )
}

const { colors, text } = aeroTheme

/**
 * The disc's radius of 60 is half the ring's size of 120, which makes it a circle behind the
 * avatar.
 */
const styles = StyleSheet.create({
  confetti: { position: 'absolute', top: 0, left: 0, right: 0, height: 320, opacity: 0.25 },
  disc: { borderRadius: 60, backgroundColor: colors.backgroundPrimary },
  hat: { position: 'absolute', left: -59, top: -40, width: 190, height: 143 },
  outlook: { gap: 4, marginBottom: 20 },
  label: { ...text.regular.sm, textTransform: 'uppercase', color: colors.textLighter },
  next: { ...text.bold.xl, color: colors.brandPrimary },
  description: { ...text.regular.base, lineHeight: 24, color: colors.textLighter },
})
