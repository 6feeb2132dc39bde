/*
 * Shows the sheet of logs that were left behind unsaved, with buttons to send or drop each one.
 * The list comes straight from the store, so an entry disappears once sending or dropping has
 * removed it there, and the sheet closes after the last. Each entry keeps its own saving state and
 * failure, so one that can't be sent holds up no other. An entry found to be gone can only be read
 * and dropped.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBadgeWatch } from '@/common/milestones'
import { untilJudged } from '@/common/reactions/open/askAboutReactions'
import { useSorted } from '@/common/reactions/open/useSorted'
import { useGetBabiesDataQuery } from '@/core/rest'
import { store, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { getReactionsString } from '@/model/reactions'
import { capitalizeFirstLetter } from '@/model/texts'
import { alert } from '@/platform'
import { AeroBottomSheet, AeroButton, aeroTheme, CustomToast, ErrorNote, Text, useOpenSheet, useSave } from '@/ui'
import { selectLeftBehind } from './forms'
import { itemsOf } from './items'
import { sendAgain } from './lookUp'
import { placeOf } from './names'
import { logsRemoved, type OutboxLog } from './slice'

/** What was typed and didn't reach the service: the parent sends or drops each. To close it drops nothing. */
export function UnsavedLogs() {
  const left = useAppSelector(selectLeftBehind)
  const { sheet, close } = useOpenSheet()
  const isEmpty = left.length === 0
  useLanguage()
  // biome-ignore lint/correctness/useExhaustiveDependencies: it closes once, with the last of them
  useEffect(() => {
    // Closing hangs on the store and not on a button, so it also works when the last log is
    // removed from elsewhere.
    if (isEmpty) close()
  }, [isEmpty])
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet.sheet}
      title={translate('unsaved.title')}
      bottomSheetActions={<AeroButton variant="tertiary" text={translate('unsaved.later')} onPress={close} />}
      onDismiss={sheet.onDismiss}
    >
      <Text tx="unsaved.description" style={styles.description} />
      {left.map((kept) => (
        <Unsaved key={kept.id} kept={kept} />
      ))}
    </AeroBottomSheet>
  )
}

function Unsaved({ kept }: { kept: OutboxLog }) {
  const { title, found } = kept
  const { currentData: babies = [] } = useGetBabiesDataQuery()
  const { isSaving, failure, save } = useSave(translate('unsaved.notSaved'))
  const watchBadges = useBadgeWatch(kept.args.babyId)
  // Names of unsaved reactions begin with the log's id and a space. The space keeps "ab" from also
  // matching the reactions of a log "abc".
  const unjudged = useSorted(kept.args.babyId, undefined).unsaved.filter(({ name }) => name.startsWith(`${kept.id} `))
  const isGone = found === 'gone'
  const parts = itemsOf(kept)
  // Blank notes fall out, and a reaction that several parts share is listed once. A short note may
  // be its own title, so a text equal to the title isn't shown again.
  const said = [
    ...parts.flatMap(({ note }) => note?.trim() || []),
    getReactionsString([...new Set(parts.flatMap(({ reactions = [] }) => reactions))]),
  ].filter((text) => text && text !== title)

  const send = async () => {
    const showBadges = watchBadges()
    // Only 'missing' counts as a failure to save. 'gone' is settled too, as another try would
    // change nothing.
    const isSettled = await save(async () => (await sendAgain(kept)) !== 'missing')
    // Reads the store afresh, because the list from the last render is out of date after the wait.
    // A log that is still there wasn't stored, so neither badges nor the message may claim it was.
    if (!isSettled || selectLeftBehind(store.getState()).some(({ id }) => id === kept.id)) return
    showBadges()
    CustomToast.show({ message: translate('unsaved.saved', { title }) })
  }
  // Runs only once the parent has confirmed in the alert. If they leave the reactions unjudged,
  // the log stays where it is.
  const drop = async () => {
    // With it would go a reaction that nobody has judged.
    if (unjudged.length > 0 && !(await untilJudged(kept.args.babyId, unjudged))) return
    store.dispatch(logsRemoved([kept.id]))
  }
  const askToDrop = () =>
    alert({
      title: translate('unsaved.dropTitle'),
      message: translate('unsaved.dropMessage', { title }),
      buttons: [
        { text: translate('common.cancel'), style: 'cancel' },
        { text: translate('unsaved.drop'), style: 'destructive', onPress: drop },
      ],
    })

  // For a log that is gone the text loses its limit of four lines and the save button is left out.
  // Dropping waits while a send is under way, so that the two don't cross.
  return (
    <View style={styles.log}>
      <Text text={title} style={styles.title} />
      <Text text={capitalizeFirstLetter(placeOf(kept, babies))} style={styles.text} />
      {said.map((text) => (
        // What can't be saved any more is there in full, to be written down elsewhere.
        <Text key={text} numberOfLines={isGone ? undefined : 4} text={text} style={styles.text} />
      ))}
      {isGone && <ErrorNote text={translate('unsaved.gone')} />}
      {failure ? <ErrorNote text={failure} /> : null}
      <View style={styles.buttons}>
        <AeroButton
          variant="secondary"
          text={translate('unsaved.drop')}
          disabled={isSaving}
          onPress={askToDrop}
          containerStyle={styles.button}
        />
        {!isGone && (
          <AeroButton
            text={translate('unsaved.save')}
            loading={isSaving}
            onPress={send}
            containerStyle={styles.button}
          />
        )}
      </View>
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  description: { ...text.regular.base, color: colors.textLighter, paddingBottom: 16, textAlign: 'center' },
  log: { gap: 4, paddingVertical: 16, borderTopWidth: 1, borderTopColor: colors.borderSecondary },
  title: { ...text.semibold.base, color: colors.brandPrimary },
  text: { ...text.regular.sm, color: colors.textLighter },
  buttons: { flexDirection: 'row', gap: 12, paddingTop: 8 },
  button: { flex: 1, paddingHorizontal: 12 },
})
