/*
 * Lets a parent tick reactions for a request that was opened elsewhere, and hands the result back
 * through that request's `answer`. The outer component takes the request when it mounts and leaves
 * at once when there is none; the inner one holds the ticks. Confirm writes the ticks back and
 * closes; closing in another way still answers, but with nothing.
 */
import { useEffect, useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { goBack } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { getReactions } from '@/model/reactions'
import { toggled } from '@/model/toggled'
import { AeroButton, aeroTheme, ModalHandle, Screen, Standing, Text } from '@/ui'
import { readReactions, writeReactions } from './choice'
import { type OpenRequest, openRequest } from './pickReactions'
import { ReactionRow } from './ReactionRow'

/** Where a parent on the older experience notes how the baby reacted to a food. `pickOlderReactions` opens it. */
export function ReactionsModal() {
  // State keeps the request of the first render, so a later one can't replace it while this modal
  // is open.
  const [request] = useState(openRequest)
  useEffect(() => {
    if (!request) goBack()
    // Runs when the modal goes, however that happens, so whoever waits for the answer isn't left
    // waiting. After confirm it comes second, behind the answer with the reactions.
    return () => request?.answer()
  }, [request])
  return request ? <ReactionPicker {...request} /> : null
}

function ReactionPicker({ reactions, answer }: OpenRequest) {
  // `others` rides along untouched while the parent ticks, so that confirm writes it back with the
  // rest. Clear all empties both.
  const [{ chosen, others }, setReactions] = useState(() => readReactions(getReactions(), reactions))
  useLanguage()

  // The answer has to come before `goBack`, which leads to the empty one from the cleanup.
  const confirm = () => {
    answer(writeReactions(chosen, others))
    goBack()
  }

  return (
    <Screen safeAreaEdges={['left', 'right', 'bottom']}>
      <ModalHandle style={styles.handle} />
      <ScrollView contentContainerStyle={styles.body}>
        <Text accessibilityRole="header" tx="reactions.reactions" style={styles.title} />
        <Text tx="reactions.description" style={styles.advice} />
        {getReactions().map(({ label, value }) => (
          <ReactionRow
            key={value}
            label={label}
            isChosen={chosen.includes(value)}
            onPress={() => setReactions({ chosen: toggled(chosen, value), others })}
          />
        ))}
      </ScrollView>
      <Standing style={styles.footer}>
        <AeroButton text={translate('common.confirm')} onPress={confirm} containerStyle={styles.confirm} />
        <Pressable
          accessibilityRole="button"
          onPress={() => setReactions({ chosen: [], others: [] })}
          style={({ pressed }) => [styles.clear, pressed && styles.pressed]}
        >
          <Text tx="common.clearAll" style={styles.clearText} />
        </Pressable>
      </Standing>
    </Screen>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  handle: { backgroundColor: colors.backgroundPrimary },
  body: { paddingHorizontal: 20, paddingBottom: 24 },
  title: { ...text.bold.xl, color: colors.brandPrimary },
  advice: { ...text.regular.sm, marginTop: 8, marginBottom: 12, color: colors.textLighter },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderSecondary,
  },
  confirm: { flex: 1 },
  clear: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  clearText: { ...text.bold.sm, color: colors.brandPrimary },
})
