/*
 * The sheet in which a parent picks the active baby or starts adding one. The list query yields
 * ids alone, and each tile fetches its own record, so tiles fill in one by one. Picking a tile
 * stores the id as the active one and closes the sheet through the ref that the owner passed in.
 * Adding is left wholly to the owner's onAdd, which also has to close the sheet.
 */
import Plus from 'lucide-react-native/icons/plus'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AvatarRing } from '@/common/babies/AvatarRing'
import { known, useGetBabiesQuery, useGetBabyQuery } from '@/core/rest'
import { setActiveBabyId } from '@/core/session'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { getRingColor } from '@/model/babies'
import {
  BottomSheetModal,
  BottomSheetView,
  chosen,
  colors,
  growth,
  Loading,
  RetryStrip,
  type SheetHandle,
  SheetScrollArea,
  Text,
  TouchableOpacity,
  useSheetRoom,
} from '@/ui'

/**
 * Reaching this number takes the add tile away: with three babies the row has four tiles, and with
 * four babies it still has four.
 */
const MOST_BABIES = 4

/**
 * The owner creates the ref and presents the sheet with it; the sheet uses the same ref to dismiss
 * itself. It is null while no sheet is mounted, hence the optional call.
 */
interface SwitchBabySheetProps {
  ref: RefObject<SheetHandle | null>
  onAdd: () => void
}

/**
 * The extra space below the tiles is added only when the sheet is not low on room. What
 * useSheetRoom reports as padding is subtracted from it: with a bottom inset of 34 and a
 * paddingBottom of 34 the margin is 40, with a paddingBottom of 20 it is 54.
 */
export const SwitchBabySheet = ({ ref, onAdd }: SwitchBabySheetProps) => {
  const babies = known(useGetBabiesQuery())
  const { isLow, paddingBottom } = useSheetRoom()
  const { bottom } = useSafeAreaInsets()
  useLanguage()
  return (
    <BottomSheetModal
      ref={ref}
      accessibilityLabel={translate('common.switchBaby')}
      // Sideways swipes belong to the list.
      activeOffsetX={[-10, 10]}
      activeOffsetY={[-5, 5]}
      failOffsetX={[-5, 5]}
    >
      <BottomSheetView style={styles.content}>
        <View style={!isLow && { marginBottom: 40 + bottom - paddingBottom }}>
          {babies.state === 'known' ? (
            <Tiles babies={babies.data} onAdd={onAdd} onChosen={() => ref.current?.dismiss()} />
          ) : babies.state === 'failed' ? (
            <RetryStrip text={translate('library.errorTitle')} onRetry={babies.retry} />
          ) : (
            <Loading size="large" />
          )}
        </View>
      </BottomSheetView>
    </BottomSheetModal>
  )
}

interface TilesProps {
  babies: readonly string[]
  onAdd: () => void
  onChosen: () => void
}

/**
 * The active id is read here once and passed down as a flag, so the tiles need no selector of
 * their own.
 */
const Tiles = ({ babies, onAdd, onChosen }: TilesProps) => {
  const activeBabyId = useAppSelector(selectActiveBabyId)
  return (
    <SheetScrollArea horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
      {babies.map((id) => (
        <Tile key={id} babyId={id} isActive={id === activeBabyId} onChosen={onChosen} />
      ))}
      {babies.length < MOST_BABIES && <AddNewItem onPress={onAdd} />}
    </SheetScrollArea>
  )
}

/**
 * Until the record of this baby is there, a spinner stands in its place and cannot be pressed, so
 * a baby is not chosen before its name and picture can be seen.
 */
const Tile = ({ babyId, isActive, onChosen }: { babyId: string; isActive: boolean; onChosen: () => void }) => {
  const dispatch = useAppDispatch()
  const { currentData: baby } = useGetBabyQuery(babyId)
  if (!baby) return <Loading size="large" />
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...chosen(isActive)}
      onPress={() => {
        // The id is stored first and the sheet closed after, so the profile behind it is already
        // turning to the chosen baby as it comes into view.
        dispatch(setActiveBabyId(babyId))
        onChosen()
      }}
      style={styles.tile}
    >
      <AvatarRing icon={baby.icon} color={getRingColor(baby)} size={60} borderWidth={3} />
      <Text
        variant="bodyEmphasized"
        numberOfLines={1}
        text={baby.name || translate('common.emptyBabyName')}
        style={styles.label}
      />
    </TouchableOpacity>
  )
}

/**
 * Offline this tile is dimmed and dead, while the babies beside it can still be chosen.
 */
const AddNewItem = ({ onPress }: { onPress: () => void }) => {
  const isOffline = useAppSelector((state) => state.ui.isOffline)
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isOffline}
      onPress={onPress}
      style={[styles.tile, isOffline && styles.disabled]}
    >
      <View style={styles.plus}>
        <Plus size={24} color={colors.palette.primary100} />
      </View>
      <Text
        variant="bodyEmphasized"
        maxFontSizeMultiplier={growth.label}
        text={translate('common.addBabyProfile')}
        style={styles.label}
      />
    </TouchableOpacity>
  )
}

/**
 * Four tiles of 84 points and the padding of 8 on both sides make 352 points, so a wider tile
 * would push the fourth off a 360 point screen. The plus circle repeats the size of 60 and the
 * border of 3 of the avatar rings, which keeps the labels on one line.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 32 },
  // Four fit on the smallest phones.
  tiles: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 8 },
  tile: { width: 84, alignItems: 'center', gap: 8 },
  disabled: { opacity: 0.5 },
  plus: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 3,
    borderColor: colors.palette.primary100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { textAlign: 'center' },
})
