/*
 * Draws one row of a list: a picture, a title and a text, with actions behind a swipe. The kind of
 * `Subject` decides both the title, through `titleOf`, and the picture, through `Picture`. A food
 * or meal that isn't loaded yet gets skeletons in both places while its text can already be read.
 */
import NotebookText from 'lucide-react-native/icons/notebook-text'
import { Pressable, StyleSheet, View } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import { RoundPicture } from '@/common/path'
import { possibleAllergensIn } from '@/model/allergens'
import type { PickedFood } from '@/model/foods'
import { AeroSkeletonView, aeroTheme, Image, RightActions, SwipeRow, Text } from '@/ui'

/** What a row stands for; nothing as long as it isn't loaded. */
export type Subject =
  { food: PickedFood | undefined } | { meal: { title: string; picture?: string } | undefined } | { note: string }

interface EntryRowProps {
  subject: Subject
  text: string
  /**
   * Left out, the text takes as many lines as it needs; the title stays on one.
   */
  lines?: number
  /** Below the text, in red. */
  warning?: string
  /**
   * Without it the picture can't be pressed and isn't announced as a button.
   */
  onPicturePress?: () => void
  /** Without these two the row can only be read. */
  onEdit?: () => void
  onDelete?: () => void
}

/**
 * `in` asks whether the key is there, not whether it has a value, so `{ food: undefined }` is
 * still a food and gives undefined. An empty note gives '', which counts as a title and brings up
 * no skeleton.
 */
const titleOf = (subject: Subject) =>
  'note' in subject ? subject.note : 'food' in subject ? subject.food?.title : subject.meal?.title

/** A note or a reaction: a press on the text edits it, a swipe shows what else there is. */
export function EntryRow(props: EntryRowProps) {
  const { subject, text, lines, warning, onPicturePress, onEdit, onDelete } = props
  // Undefined means still loading; until then the names for screen readers and actions fall back
  // on `text`.
  const title = titleOf(subject)
  return (
    <SwipeRow
      isEnabled={Boolean(onEdit)}
      actions={
        onEdit && onDelete && <RightActions entry={subject} name={title ?? text} onEdit={onEdit} onDelete={onDelete} />
      }
    >
      <View style={styles.row}>
        <Pressable
          accessibilityRole={onPicturePress ? 'button' : undefined}
          aria-label={onPicturePress && (title ?? text)}
          disabled={!onPicturePress}
          onPress={onPicturePress}
        >
          <Picture subject={subject} />
        </Pressable>
        <Pressable
          accessibilityRole={onEdit ? 'button' : undefined}
          disabled={!onEdit}
          onPress={onEdit}
          style={styles.texts}
        >
          {title === undefined ? (
            <AeroSkeletonView width={120} height={16} borderRadius={8} backgroundColor={colors.backgroundTertiary} />
          ) : (
            <Text numberOfLines={1} text={title} style={styles.title} />
          )}
          <Text numberOfLines={lines} text={text} style={styles.text} />
          {warning && <Text text={warning} style={styles.warning} />}
        </Pressable>
      </View>
    </SwipeRow>
  )
}

function Picture({ subject }: Pick<EntryRowProps, 'subject'>) {
  // Called before the branches although foods alone need it, since hooks must run in the same
  // order on every render.
  const { markOfFood } = useReactionMarks()
  if ('note' in subject) {
    return (
      <View style={[styles.picture, styles.round]}>
        <NotebookText size={24} color={colors.brandPrimary} />
      </View>
    )
  }
  // A meal keeps the square frame with rounded corners; notes and foods are round.
  if ('meal' in subject) {
    return subject.meal ? (
      <View style={styles.picture}>
        <Image uri={subject.meal.picture} style={StyleSheet.absoluteFill} />
      </View>
    ) : (
      <AeroSkeletonView width={SIZE} height={SIZE} borderRadius={12} backgroundColor={colors.backgroundTertiary} />
    )
  }
  const { food } = subject
  if (!food) {
    return (
      <AeroSkeletonView
        width={SIZE}
        height={SIZE}
        borderRadius={SIZE / 2}
        backgroundColor={colors.backgroundTertiary}
      />
    )
  }
  // A mark from `markOfFood` goes before the allergen hint, which is looked up where there is
  // none. So a food without a mark but with a possible allergen gets 'alert', a mark other than
  // 'allergen' gives 'reaction', and a food with neither gets no mark.
  const reaction = markOfFood(food) ?? (possibleAllergensIn(food).length > 0 ? 'allergen' : undefined)
  return (
    <RoundPicture uri={food.image?.sizes?.md} mark={reaction && (reaction === 'allergen' ? 'alert' : 'reaction')} />
  )
}

const { colors, text: type } = aeroTheme

/**
 * Has to stand above `styles`, which reads it as soon as the module loads. The skeletons share it,
 * so nothing jumps when a picture arrives, and half of it, 30, makes the round ones.
 */
const SIZE = 60

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 10,
    backgroundColor: colors.backgroundPrimary,
  },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundSecondary,
    overflow: 'hidden',
  },
  round: { borderRadius: SIZE / 2 },
  texts: { flex: 1, minHeight: SIZE, justifyContent: 'center', gap: 2 },
  title: { ...type.semibold.base, color: colors.brandPrimary },
  text: { ...type.regular.sm, color: colors.textLighter },
  warning: { ...type.regular.sm, color: colors.errorPrimary },
})
