/*
 * Asks up to three questions side by side in a row that snaps from one to the next, then saves the
 * answers as a food's first log. Answers go through `change` into the form from `useNewLog`, and
 * `told` brings them back to the buttons. `position` follows the row, whether it was swiped or
 * moved by code, and decides whether the footer shows the dots or, at the last question, the save
 * button. Only a stored log leads on to the summary.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Keyboard, View } from 'react-native'
import { Routes, useParams, usePlace } from '@/core/navigation'
import { trackMixpanel } from '@/core/reports'
import { useGetBabyQuery } from '@/core/rest'
import { translate } from '@/i18n'
import { isOwnFood } from '@/model/foods'
import { AeroButton, type SnapHandle, SnapRow } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { Footer } from '../Footer'
import { LogPage } from '../LogPage'
import { NoteBox } from '../NoteBox'
import { changeReactions } from '../reactions'
import { trackAnalytics, trackEntry } from '../reports'
import { useBabyOfPage } from '../useBabyOfPage'
import { useFoodToLog } from '../useFoodToLog'
import { useNewLog } from '../useNewLog'
import { FormPagination } from './FormPagination'
import { Question, YesOrNo } from './Question'

/** The first log of a food, in questions that are answered with the thumb. */
export function TrackFoodAddScreen() {
  // `babyId` is taken out first because `useFoodToLog` spreads what it is given into the food,
  // which should carry no baby.
  const { babyId: named, ...opened } = useParams(Routes.trackFoodAdd)
  const babyId = useBabyOfPage(named)
  const food = useFoodToLog(opened)
  const form = useNewLog({ babyId, food, isFirst: true })
  const { told, values, change, isSaving } = form
  const { replaceWith } = usePlace()
  const { currentData: baby } = useGetBabyQuery(babyId)
  const width = useFrameWidth()
  const row = useRef<SnapHandle>(null)
  // The index of the note. A typed-in food has no heart question, so its reaction is 0 and its
  // note 1; for other foods heart, reaction and note are 0, 1 and 2.
  const last = isOwnFood(food) ? 1 : 2
  // Who comes back to a log that was refused looks for what they wrote, and for the button.
  const [first] = useState(form.isKept ? last : 0)
  const [position, setPosition] = useState(first)

  const { title } = food
  // The callback is memoised by title because the effect runs again for a new function; an inline
  // one would send the event on every render.
  useFocusEffect(useCallback(() => trackMixpanel('Viewed Tracker Entry Screen', { Food: title }), [title]))

  const show = (index: number) => {
    // A move by code may be reported by the row as well, so the second call for the same index
    // ends here.
    if (index === position) return
    Keyboard.dismiss()
    setPosition(index)
  }
  // Not every phone tells of a row that code has moved.
  const goTo = (index: number) => {
    row.current?.snapToItem(index)
    show(index)
  }
  const answerHeart = (isFavourite: boolean) => {
    trackEntry('Favourite', isFavourite)
    change({ isFavourite })
    // The heart is only asked when there are three questions, so index 1 is the reaction here.
    goTo(1)
  }
  const answerReaction = (hadReaction: boolean) => {
    trackEntry('Reaction', hadReaction)
    // Yes alone stores nothing: the picker supplies the list, and closing it leaves
    // `told.reactions` as it was. No is stored as an empty list, which differs from undefined, the
    // state of not having answered.
    if (hadReaction) void changeReactions(form)
    else change({ reactions: [] })
    goTo(last)
  }
  const write = (note: string) => {
    trackEntry('Notes', note)
    change({ note })
  }

  const heart = (
    <Question key="heart" text={translate('tracker.addToFavorites')}>
      <YesOrNo answer={told.isFavourite} disabled={isSaving} onAnswer={answerHeart} />
    </Question>
  )
  const name = baby?.name
  const reaction = (
    <Question
      key="reaction"
      text={name ? translate('tracker.didNameBabyReaction', { name }) : translate('tracker.didBabyReaction')}
    >
      <YesOrNo answer={told.reactions && told.reactions.length > 0} disabled={isSaving} onAnswer={answerReaction} />
    </Question>
  )
  const note = (
    <Question key="note" text={translate('tracker.addNotes')}>
      <NoteBox note={values.note} disabled={isSaving} onChange={write} />
    </Question>
  )
  // Counts from the end, so that the heart is what drops out: `last` 2 gives slice(-3), all three,
  // and `last` 1 gives slice(-2), reaction and note.
  const questions = [heart, reaction, note].slice(-1 - last)

  const save = async () => {
    // After a refusal the form stays in place with its answers, and nothing is tracked.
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
        position === last ? (
          <Footer failure={form.failure}>
            <AeroButton text={translate('common.save')} loading={isSaving} onPress={save} />
          </Footer>
        ) : (
          <FormPagination count={questions.length} position={position} onPress={goTo} />
        )
      }
    >
      <SnapRow ref={row} interval={width} firstItem={first} paddingLeft={0} paddingRight={0} onSnapToItem={show}>
        {questions.map((question) => (
          <View key={question.key} style={{ width }}>
            {question}
          </View>
        ))}
      </SnapRow>
    </LogPage>
  )
}
