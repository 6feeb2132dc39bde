/*
 * Draws the closing block of a chapter: its title, a mark for either "completed" or "nothing left
 * to cook", and a button that moves the baby on. The caller picks the mark through noMoreRecipes;
 * the way on depends only on the query for the next chapter. A press runs the move through save,
 * whose failure text then appears between the title and the button.
 */
import { StyleSheet, View } from 'react-native'
import { goToNextChapter } from '@/common/chapters'
import { type OrvantaItem, useGetNextChapterInfoQuery } from '@/core/rest'
import { whileBusy } from '@/core/store/whileBusy'
import { translate } from '@/i18n'
import { AeroButton, aeroTheme, ErrorNote, Text, useSave } from '@/ui'
import { chapterStyles } from './ChapterHeader'

interface ChapterFinishedProps {
  babyId: string
  chapter: OrvantaItem
  /** The chapter offers nothing more, finished or not. */
  noMoreRecipes?: boolean
}

/** A chapter that has been cooked, or has nothing left to cook, with the way to the next one. */
export function ChapterFinished({ babyId, chapter, noMoreRecipes = false }: ChapterFinishedProps) {
  // While the answer for this baby is on its way, or if it tells of no next chapter, this is
  // undefined or null and the button stays away.
  const { currentData: next } = useGetNextChapterInfoQuery(babyId)
  const { failure, save } = useSave(translate('library.errorTitle'))
  // The id sent is that of the chapter being left, not of the next one. save stands outermost, so
  // a failed move has to come through whileBusy to end up as the note in failure.
  const goOn = () => save(() => whileBusy(() => goToNextChapter(babyId, chapter.sys.id)))
  return (
    <View style={chapterStyles.block}>
      <Text text="MORSELLA" style={chapterStyles.label} />
      <View style={styles.row}>
        <Text accessibilityRole="header" numberOfLines={2} text={chapter.title} style={chapterStyles.title} />
        {noMoreRecipes ? (
          <Text tx="orvanta.noRecipesLeftToCompelte" style={styles.nothing} />
        ) : (
          <View style={styles.pill}>
            <Text tx="orvanta.chapterCompleted" style={styles.completed} />
          </View>
        )}
      </View>
      {failure && <ErrorNote text={failure} />}
      {next && (
        <AeroButton
          variant="secondary"
          text={translate('orvanta.success.nextChapter.cta')}
          onPress={goOn}
          containerStyle={styles.button}
        />
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  nothing: { ...text.regular.base, color: colors.textLighter },
  pill: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 999, backgroundColor: colors.successTertiary },
  completed: { ...text.semibold.xs, color: colors.textDarker },
  button: { marginTop: 8 },
})
