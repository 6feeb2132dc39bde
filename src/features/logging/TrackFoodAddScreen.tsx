/*
 * Asks about a food one page at a time, in a row that snaps sideways: whether it is a favourite,
 * whether there was a reaction, and a note. Answers go into the form from useNewLog, which also
 * stores them; this screen keeps just the position. An answer moves the row on by code, a swipe
 * moves it by hand, and both end in show. The last page has the save button in its footer, the
 * earlier ones the dots.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Keyboard, Pressable, StyleSheet, View } from 'react-native'
import { Routes, useParams, usePlace } from '@/core/navigation'
import { trackMixpanel } from '@/core/reports'
import { useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { isOwnFood } from '@/model/foods'
import { AeroButton, aeroTheme, type SnapHandle, SnapRow, Text } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { Footer } from './Footer'
import { LogPage } from './LogPage'
import { NoteBox } from './NoteBox'
import { changeReactions } from './reactions'
import { trackAnalytics, trackEntry } from './reports'
import { useFoodToLog } from './useFoodToLog'
import { useNewLog } from './useNewLog'

/** The first log of a food, in questions that are answered with the thumb. */
export function TrackFoodAddScreen() {
  const food = useFoodToLog(useParams(Routes.trackFoodAdd))
  // The form holds two views of the answers: told is used where an open question must be told from
  // a "no", values where a field or a report needs content.
  const form = useNewLog(food, { isFirst: true })
  const { told, values, change, isSaving } = form
  const { replaceWith } = usePlace()
  // currentData is empty until this baby's own data is there, so the question is first asked
  // without a name and never with that of the baby before.
  const { currentData: baby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  const width = useFrameWidth()
  const row = useRef<SnapHandle>(null)
  const [position, setPosition] = useState(0)

  const { title } = food
  // useCallback is needed here: a new function at each render would run the effect, and so the
  // report, again while the screen is in focus.
  useFocusEffect(useCallback(() => trackMixpanel('Viewed Tracker Entry Screen', { Food: title }), [title]))

  // Called both by goTo and by the row when it comes to rest. Whichever comes second finds the
  // position already set and does nothing, so the keyboard isn't closed twice.
  const show = (index: number) => {
    if (index === position) return
    Keyboard.dismiss()
    setPosition(index)
  }
  // Not every phone tells of a row that code has moved.
  const goTo = (index: number) => {
    // Moves the row first and then sets the position itself, without waiting for onSnapToItem.
    row.current?.snapToItem(index)
    show(index)
  }
  const answerHeart = (isFavourite: boolean) => {
    trackEntry('Favourite', isFavourite)
    change({ isFavourite })
    goTo(position + 1)
  }
  // A "yes" leaves the choice of reactions to changeReactions and doesn't wait for it; a "no"
  // stores an empty list, which counts as answered. Either way the row moves on to the next page.
  const answerReaction = (hadReaction: boolean) => {
    trackEntry('Reaction', hadReaction)
    if (hadReaction) void changeReactions(form)
    else change({ reactions: [] })
    goTo(position + 1)
  }

  // An own food has no favourite question, so there are two pages instead of three. Positions are
  // places in this array, not fixed numbers for the questions: the reaction is at 1 for other
  // foods and at 0 for own ones.
  const pages = [
    ...(isOwnFood(food)
      ? []
      : [
          <Question
            key="heart"
            text={translate('tracker.addToFavorites')}
            answer={told.isFavourite}
            disabled={isSaving}
            onAnswer={answerHeart}
          />,
        ]),
    <Question
      key="reaction"
      text={
        baby?.name
          ? translate('tracker.didNameBabyReaction', { name: baby.name })
          : translate('tracker.didBabyReaction')
      }
      answer={told.reactions && told.reactions.length > 0}
      disabled={isSaving}
      onAnswer={answerReaction}
    />,
    <View key="note" style={styles.page}>
      <Text accessibilityRole="header" tx="tracker.addNotes" style={styles.question} />
      <NoteBox
        note={values.note}
        disabled={isSaving}
        onChange={(note) => {
          trackEntry('Notes', note)
          change({ note })
        }}
      />
    </View>,
  ]
  // Position 2 of three pages, or 1 of two for an own food.
  const isLast = position === pages.length - 1

  // Nothing is reported and the page stays open when submit gives false; the footer then shows the
  // failure. After success the summary replaces this page, so going back doesn't lead to a form
  // that was already sent.
  const save = async () => {
    if (!(await form.submit())) return
    trackAnalytics(food, { ...values, isForLater: false })
    replaceWith(Routes.trackFoodSummary, food)
  }

  return (
    <LogPage
      isLow
      titleTx="pageTitle.logFood"
      form={form}
      footer={
        isLast ? (
          <Footer failure={form.failure}>
            <AeroButton text={translate('common.save')} loading={isSaving} onPress={save} />
          </Footer>
        ) : (
          <FormPagination count={pages.length} position={position} onPress={goTo} />
        )
      }
    >
      <SnapRow ref={row} interval={width} paddingLeft={0} paddingRight={0} onSnapToItem={show}>
        {pages.map((page) => (
          <View key={page.key} style={{ width }}>
            {page}
          </View>
        ))}
      </SnapRow>
    </LogPage>
  )
}

interface QuestionProps {
  text: string
  /** Nothing as long as it isn't answered. */
  answer: boolean | undefined
  disabled: boolean
  onAnswer: (answer: boolean) => void
}

/**
 * Compares with true and false strictly: an undefined answer highlights neither button, while a
 * "no" highlights the second.
 */
const Question = ({ text: words, answer, disabled, onAnswer }: QuestionProps) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" text={words} style={styles.question} />
    <View style={styles.answers}>
      {[true, false].map((value) => (
        <AeroButton
          key={String(value)}
          variant={answer === value ? 'primary' : 'secondary'}
          text={translate(value ? 'common.yes' : 'common.no')}
          disabled={disabled}
          onPress={() => onAnswer(value)}
          containerStyle={styles.answer}
        />
      ))}
    </View>
  </View>
)

/**
 * The position counts from 0, as onPress does; the spoken label adds 1, so the first dot of three
 * is read as 1 of 3.
 */
interface FormPaginationProps {
  count: number
  position: number
  onPress: (index: number) => void
}

/** A dot for each question, joined by lines: those behind the parent are darker. */
const FormPagination = ({ count, position, onPress }: FormPaginationProps) => (
  <View style={styles.dots}>
    {Array.from({ length: count }, (_, index) => (
      <Pressable
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        key={index}
        accessibilityRole="button"
        aria-label={translate('spoken.position', { position: index + 1, count })}
        aria-current={index === position ? 'step' : undefined}
        onPress={() => onPress(index)}
        style={styles.step}
      >
        {index > 0 && <View style={[styles.line, index <= position && styles.done]} />}
        <View style={[styles.dot, index <= position && styles.done]} />
      </Pressable>
    ))}
  </View>
)

const { colors, text } = aeroTheme

/**
 * A step is at least 48 wide and its dot 12, which leaves 36 for the line before it. The first
 * step has no line, so its dot is pushed to the right edge, where the next line begins.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 20, paddingVertical: 8 },
  question: { ...text.semibold.lg, textAlign: 'center', color: colors.brandPrimary },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1 },
  dots: { height: 48, flexDirection: 'row', justifyContent: 'center' },
  step: { minWidth: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  line: { flex: 1, height: 2, backgroundColor: colors.borderPrimary },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.borderPrimary },
  done: { backgroundColor: colors.brandPrimary },
})
