/*
 * Shows how far each allergen has come for one baby and starts a new attempt at one that it
 * reacted to. The baby's record and its known reactions are waited for together, `rowsOf` turns
 * them into plain rows, and each `AllergenRow` hands taps back through callbacks. A tap on the
 * retry link remembers the row and presents the one sheet that all rows share. The sheet's answer
 * runs `retry`, which writes to the service and then goes home, unless the page holds unsaved
 * work.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { askAboutReactions } from '@/common/reactions/open/askAboutReactions'
import { ReactionKeeper } from '@/common/reactions/open/beside'
import { useKnownReactions } from '@/common/reactions/open/useOpenReactions'
import { navigate, Routes } from '@/core/navigation'
import { known, together, useGetBabyQuery, useRetryAllergenMutation } from '@/core/rest'
import { selectActiveBabyId, setIsBusy, useAppDispatch, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import {
  ALLERGENS,
  allergiesOf,
  getAllergenStatus,
  mapOfAllergens,
  nameOfAllergen,
  type OpenReaction,
  reactedToBeyond,
  statusesIn,
  suspectsOf,
  toAllergenId,
} from '@/model/allergens'
import type { BabyRecord } from '@/model/babies'
import {
  CollapsibleProfileItem,
  colors,
  ErrorHandler,
  Image,
  imageRegistry,
  LoadingFailed,
  StatusBadge,
  Text,
  tw,
  useBottomSheetModalRef,
} from '@/ui'
import { allergenDrawings } from './allergenDrawings'
import { reportNutsLeftOut } from './changeAllergens'
import { TryAgainAllergenDisclaimer } from './TryAgainAllergenDisclaimer'

/** Long enough to see that something has happened. */
const AFTER_RETRY = 1000

interface AllergensStateListProps {
  /**
   * Need not be the active baby: for another one, a `ReactionKeeper` is mounted beside the list.
   */
  babyId: string
  /** The page holds something that isn't saved yet, so a retry doesn't leave it. */
  isUnsaved: boolean
}

/** How far each allergen has been introduced to a baby, and the way back to one that it is allergic to. */
export const AllergensStateList = ({ babyId, isUnsaved }: AllergensStateListProps) => {
  const dispatch = useAppDispatch()
  const isActive = useAppSelector(selectActiveBabyId) === babyId
  // Both answers fold into one state, so rows are drawn only when record and reactions are there,
  // and one retry serves both. The record is fetched anew on each mount, even when the cache still
  // holds it.
  const needed = together({
    baby: known(useGetBabyQuery(babyId, { refetchOnMountOrArgChange: true })),
    reactions: useKnownReactions(babyId),
  })
  const [retryAllergen, { isLoading: isRetrying }] = useRetryAllergenMutation()
  // The id of the row whose retry link was tapped last, empty until then. The sheet is mounted
  // from the start, so it has to cope with the empty id.
  const [selected, setSelected] = useState('')
  const sheet = useBottomSheetModalRef()
  useLanguage()

  const retry = async (allergen: string) => {
    dispatch(setIsBusy(true))
    sheet.current?.dismiss()
    try {
      // `reportNutsLeftOut` answers false instead of throwing when a nut can't be saved. The throw
      // leads to the same message as a failed retry, and keeps the retry itself from being sent.
      if (!(await reportNutsLeftOut(babyId))) throw new Error('The other nuts could not be reported')
      // Without `unwrap` a refused mutation would resolve with an error field, and the catch would
      // never see it.
      await retryAllergen({ babyId, allergen }).unwrap()
    } catch (error) {
      ErrorHandler({ text1: translate('error.HavingTroubleRetrievingAllergens'), error })
    }
    // Stands after the catch, so the busy flag comes off whether or not the retry was saved.
    setTimeout(() => {
      dispatch(setIsBusy(false))
      if (!isUnsaved) navigate(Routes.tabs, { screen: Routes.home })
    }, AFTER_RETRY)
  }

  return (
    <>
      {!isActive && <ReactionKeeper ofBaby={babyId} />}
      <CollapsibleProfileItem
        title={translate('babyUpdateScreen.questionsAllergens.title')}
        disabled={needed.state === 'loading'}
      >
        {needed.state === 'failed' && <LoadingFailed onRetry={needed.retry} />}
        {needed.state === 'known' &&
          rowsOf(needed.data.baby, needed.data.reactions).map((row) => (
            <AllergenRow
              key={row.id}
              {...row}
              onDecide={(open) => askAboutReactions(babyId, open)}
              onRetry={() => {
                // Set before the sheet is presented, so that it speaks of this row and not of the
                // one tapped before.
                setSelected(row.id)
                sheet.current?.present()
              }}
            />
          ))}
      </CollapsibleProfileItem>
      <TryAgainAllergenDisclaimer ref={sheet} allergen={selected} onRetry={retry} disabled={isRetrying} />
    </>
  )
}

/**
 * Worked out once, when the module loads. The names are left to `rowsOf`, because a translation
 * made here would keep the language of that moment.
 */
const listed = ALLERGENS.map((allergen) => ({ ...allergen, id: toAllergenId(allergen.name) }))

/** The common allergens, and what else the baby has reacted to. */
function rowsOf(baby: BabyRecord, reactions: readonly OpenReaction[]) {
  const statuses = statusesIn(baby)
  const suspects = allergiesOf(suspectsOf(reactions))
  // The listed ids go in as those that have a row already; what comes back gets rows of its own
  // after them.
  const others = reactedToBeyond(
    listed.map(({ id }) => id),
    statuses,
    suspects,
  )
  // Both kinds get the same shape. An undefined picture makes `AllergenRow` fall back to a
  // drawing.
  const rows = [
    ...listed.map(({ id, translationKey, imageUrl }) => ({ id, name: translate(translationKey), picture: imageUrl })),
    ...others.map((id) => ({ id, name: nameOfAllergen(id), picture: undefined })),
  ]
  // The badge shows 'allergic' as 'reported', but `canRetry` still goes by the status before that
  // change. An 'allergic' row can thus be retried in any case, a 'reported' one only if the baby's
  // `retryAllergensAvailable` names it; without that list there is no link.
  return rows.map((row) => {
    const status = getAllergenStatus(row.id, statuses, suspects)
    return {
      ...row,
      status: status === 'allergic' ? 'reported' : status,
      open: reactions.filter(({ allergens }) => allergens.includes(row.id)),
      canRetry: status === 'allergic' || (status === 'reported' && baby.retryAllergensAvailable?.includes(row.id)),
    } as const
  })
}

/**
 * Derived from `rowsOf`, so a field added there reaches the row without being declared twice.
 */
type AllergenRowProps = ReturnType<typeof rowsOf>[number] & {
  onDecide: (open: readonly OpenReaction[]) => void
  onRetry: () => void
}

/**
 * An open reaction comes before a retry: a row with one open reaction and `canRetry` set shows
 * only the link to decide.
 */
const AllergenRow = ({ id, name, picture, status, open, canRetry, onDecide, onRetry }: AllergenRowProps) => (
  <View style={styles.row}>
    {picture ? (
      <Image source={imageRegistry[picture]} resizeMode="contain" style={styles.picture} />
    ) : (
      <Drawn id={id} />
    )}
    <Text text={name} style={[tw('font-sofia-medium text-sm text-primary'), styles.name]} />
    <View>
      <StatusBadge status={status} showIcon={false} />
    </View>
    {open.length > 0 ? (
      <Link tx="tastara.allergensScreen.status.decide" onPress={() => onDecide(open)} />
    ) : (
      canRetry && <Link tx="common.tryAgain" onPress={onRetry} />
    )}
  </View>
)

const Drawn = ({ id }: { id: string }) => {
  // An id that the map doesn't know, or one without an icon, gets the almond.
  const Drawing = allergenDrawings[mapOfAllergens.find((allergen) => allergen.id === id)?.icon ?? 'almond']
  return (
    <View aria-hidden style={[styles.picture, styles.drawn]}>
      <Drawing width={28} height={28} color={colors.palette.primary100} />
    </View>
  )
}

/**
 * Takes the width that is left in the row and sets its words at the right edge; the slop makes the
 * thin line of text easier to hit.
 */
const Link = ({ tx, onPress }: { tx: TranslationKey; onPress: () => void }) => (
  <Pressable accessibilityRole="button" hitSlop={12} onPress={onPress} style={styles.retry}>
    <Text tx={tx} style={[tw('font-sofia-medium text-sm text-primary'), styles.link]} />
  </Pressable>
)

/**
 * The fixed width of the name keeps the badges of all rows in one column, and `picture` gives
 * photos and drawings the same square.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  picture: { width: 48, height: 48, borderRadius: 8, backgroundColor: '#F5F5F5' },
  drawn: { alignItems: 'center', justifyContent: 'center' },
  name: { width: 81 },
  retry: { flex: 1 },
  link: { textDecorationLine: 'underline', textAlign: 'right' },
})
