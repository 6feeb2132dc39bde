/*
 * Shows how far a baby is with each allergen, one row apiece, and offers an action where the
 * status has one. Skills, allergies, reactions and profile are merged into one state, and rows are
 * built only once that state is 'known'. A row's button calls `ask`, which either hands the
 * matching reactions to `askAboutReactions` or fills `retry`, the state that gives
 * `RetryAllergenSheet` its allergen. The sheet answers through `tell`, which shows a toast, and
 * its dismissal empties `retry` again.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useBabyAllergies } from '@/common/babies'
import { BackChevron } from '@/common/headers/BackChevron'
import { AllergenBadge, allergenDrawings, allergenStatusLabels } from '@/common/path'
import { askAboutReactions } from '@/common/reactions/open/askAboutReactions'
import { useKnownReactions } from '@/common/reactions/open/useOpenReactions'
import { Routes, useParams } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { dataOf, known, together, useGetBabyQuery, useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import {
  type AllergenDisplayStatus,
  allergiesOf,
  type BabyAllergenStatus,
  getAllergenStatus,
  mapOfAllergens,
  nameOfAllergen,
  reactedToBeyond,
  statusesIn,
  suspectsOf,
} from '@/model/allergens'
import { aeroTheme, CustomToast, isTextLarge, Loading, LoadingFailed, Screen, Text } from '@/ui'
import { type Retry, RetryAllergenSheet } from './RetryAllergenSheet'

const { colors, text } = aeroTheme

/**
 * Without an `action` the row has no button, so its status can never reach `ask`.
 */
type Look = { color: string; border: string; action?: TranslationKey }

/**
 * The `Record` makes the compiler demand a look for each display status, so a new status can't be
 * forgotten here. The three red looks differ only in their action: 'suspected' has to be decided
 * first, while 'reported' and 'allergic' can be tried again.
 */
const looks: Record<AllergenDisplayStatus, Look> = {
  done: {
    color: colors.successTertiary,
    border: colors.successPrimary,
    action: 'tastara.allergensScreen.status.reintroduce',
  },
  'in-progress': {
    color: colors.infoTertiary,
    border: colors.infoPrimary,
  },
  'not-started': {
    color: colors.backgroundSecondary,
    border: colors.backgroundTertiary,
  },
  reported: {
    color: colors.errorTertiary,
    border: colors.errorPrimary,
    action: 'tastara.allergensScreen.status.tryAgain',
  },
  suspected: {
    color: colors.errorTertiary,
    border: colors.errorPrimary,
    action: 'tastara.allergensScreen.status.decide',
  },
  allergic: {
    color: colors.errorTertiary,
    border: colors.errorPrimary,
    action: 'tastara.allergensScreen.status.tryAgain',
  },
}

/** How far the baby is with each allergen, and the way to begin one anew. */
export function AllergensV3Screen() {
  // A baby named in the route wins over the active one. `from` decides the layout: coming from
  // 'home' the page leaves out the top inset and its own top padding of 40, and the status bar
  // turns light.
  const { from, babyId: named } = useParams(Routes.allergensV3)
  const isBelowHeader = from === 'home'
  const active = useAppSelector(selectActiveBabyId)
  const babyId = named ?? active
  // Refetches on each mount, because a cached answer may be older than the last change to an
  // allergen.
  const skills = useGetCurrentSkillsQuery({ babyId }, { refetchOnMountOrArgChange: true })
  // The service calls an allergen done whatever was logged with it.
  const reactions = useKnownReactions(babyId)
  const profile = known(useGetBabyQuery(babyId))
  // Statuses and suspects must be judged together: a row drawn from skills alone could show an
  // allergen as done although a reaction speaks against it.
  const needed = together({ skills: known(skills), allergies: useBabyAllergies(babyId), reactions, profile })
  const [retry, setRetry] = useState<Retry>()
  useLanguage()

  // Takes the allergen's id, not its shown name. From 'done' it opens the sheet with `isReported`
  // false and tracks nothing; from 'reported' it tracks the click and sets `isReported`; from
  // 'allergic' it sets `isDeclared` as well.
  const ask = (allergen: string, status: AllergenDisplayStatus) => {
    if (status === 'suspected') {
      // Only the reactions that name this allergen are asked about. Missing data counts as an
      // empty list.
      return askAboutReactions(
        babyId,
        (dataOf(reactions) ?? []).filter(({ allergens }) => allergens.includes(allergen)),
      )
    }
    // 'suspected' has returned above and two statuses have no button, so what isn't 'done' here is
    // 'reported' or 'allergic'.
    const isReported = status !== 'done'
    if (isReported) trackPostHog(POSTHOG_EVENTS.allergenTryAgainClicked, { allergen })
    setRetry({ allergen, isReported, isDeclared: status === 'allergic' })
  }
  // `allergen` is already the translated name, as the sheet passes it. The keys follow the button
  // labels of `looks`, where a reported allergen is "tryAgain"; the sheet's own texts use the two
  // words the other way round.
  const tell = (allergen: string, wasReported: boolean) =>
    CustomToast.show({
      message: translate(`tastara.allergensScreen.${wasReported ? 'tryAgain' : 'reintroduce'}.toast`, { allergen }),
    })

  // The sheet stands beside the scrolling page, not in it, so it is mounted while the rows are
  // still loading or have failed.
  return (
    <View style={styles.fill}>
      <Screen
        variant="scroll"
        statusBarStyle={isBelowHeader ? 'light' : 'dark'}
        safeAreaEdges={isBelowHeader ? [] : ['top']}
        contentContainerStyle={[styles.page, !isBelowHeader && styles.withoutHeader]}
      >
        <View style={styles.header}>
          <BackChevron color={colors.iconPrimary} />
          <Text accessibilityRole="header" tx="tastara.allergensScreen.title" style={styles.title} />
        </View>
        {needed.state === 'failed' && <LoadingFailed onRetry={needed.retry} />}
        {needed.state === 'loading' && <Loading size="large" />}
        {needed.state === 'known' &&
          rowsOf(
            statusesIn(needed.data.profile, needed.data.skills.babyAllergens),
            allergiesOf(suspectsOf(needed.data.reactions)),
          ).map((row) => <Row key={row.id} {...row} onAction={ask} />)}
      </Screen>
      <RetryAllergenSheet babyId={babyId} retry={retry} onRetried={tell} onDismiss={() => setRetry(undefined)} />
    </View>
  )
}

/** All common allergens, and what else the baby has reacted to. */
function rowsOf(statuses: readonly BabyAllergenStatus[], suspects: ReadonlySet<string>) {
  // Passed on so that allergens which already have a row of their own can be told from the others.
  const listed = mapOfAllergens.map(({ id }) => id)
  // These have no entry in the table and thus no icon, so they borrow 'almond' to satisfy the
  // type; `Row` tells the badge not to show it.
  const others = reactedToBeyond(listed, statuses, suspects).map((id) => ({ id, icon: 'almond' as const }))
  // The common allergens keep the order of their table, and the others follow.
  return [...mapOfAllergens, ...others].map(({ id, icon }) => ({
    id,
    icon,
    status: getAllergenStatus(id, statuses, suspects),
  }))
}

interface RowProps {
  id: string
  icon: keyof typeof allergenDrawings
  status: AllergenDisplayStatus
  onAction: (allergen: string, status: AllergenDisplayStatus) => void
}

/**
 * Without an action an empty view of the same width keeps the pills of all rows in line. With
 * large text the row wraps, so there is nothing to align and the view is left out.
 */
function Row({ id, icon, status, onAction }: RowProps) {
  const name = nameOfAllergen(id)
  const { color, border, action } = looks[status]
  const isLarge = isTextLarge()
  return (
    <View style={[styles.row, isLarge && styles.twoLines]}>
      <AllergenBadge width={54} Icon={allergenDrawings[icon]} status={status} doNotShowIcon />
      <Text text={name} style={[styles.name, isLarge && styles.wideName]} />
      <View style={[styles.pill, { backgroundColor: color, borderColor: border }]}>
        <Text tx={allergenStatusLabels[status]} style={styles.status} />
      </View>
      {action ? (
        <Pressable
          accessibilityRole="button"
          aria-label={`${translate(action)}: ${name}`}
          hitSlop={12}
          onPress={() => onAction(id, status)}
          style={isLarge ? undefined : styles.action}
        >
          <Text numberOfLines={2} tx={action} style={styles.actionText} />
        </Pressable>
      ) : (
        !isLarge && <View style={styles.action} />
      )}
    </View>
  )
}

/**
 * The action's margin of -12 reaches into the page's padding of 20, which leaves 8 to the edge of
 * the screen.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { paddingHorizontal: 20, paddingBottom: 96, gap: 16 },
  withoutHeader: { paddingTop: 40 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  title: { ...text.semibold.xl, color: colors.brandPrimary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Large text leaves the first line to the name.
  twoLines: { flexWrap: 'wrap' },
  wideName: { minWidth: '70%' },
  name: { ...text.semibold.base, flex: 1, marginLeft: 4, color: colors.brandPrimary },
  pill: { minHeight: 28, justifyContent: 'center', paddingHorizontal: 10, borderWidth: 1, borderRadius: 14 },
  status: { ...text.regular.sm, color: colors.brandPrimary },
  // On small phones the longest names need the page's margin.
  action: { width: 80, marginRight: -12 },
  actionText: { ...text.semibold.sm, textAlign: 'center', textDecorationLine: 'underline', color: colors.brandPrimary },
})
