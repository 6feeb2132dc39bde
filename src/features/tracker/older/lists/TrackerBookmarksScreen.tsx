/*
 * Lists the foods bookmarked for the active baby, each with a button that removes it. The
 * bookmarks come as bare ids; the foods behind them are looked up separately, so a row can stand
 * before its food is there. A removal goes straight to the store and not through the screen's
 * state; the rows follow the answer of the bookmarks query.
 */
import { useMemo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ReactionBadge } from '@/common/babies'
import { tellIfRefused } from '@/common/tellIfRefused'
import { bookmarksApi, dataOf, known, useGetBookmarksForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { AeroSkeletonView, aeroTheme, Icon, Image, imageRegistry, Text } from '@/ui'
import { useFoodsOf } from '../../shown/foods'
import { openFood } from '../../shown/open'
import { TrackerList } from './TrackerList'

/** The foods to try later. */
export function TrackerBookmarksScreen() {
  const answer = useGetBookmarksForBabyQuery(useAppSelector(selectActiveBabyId))
  const later = known(answer)
  const ids = dataOf(later)
  // The Set drops repeated ids, since the id is also the key of the row, and makes an empty list
  // while ids is undefined. The memo keeps the same array for the lookup as long as the ids are
  // the same.
  const foods = useMemo(() => Array.from(new Set(ids), (foodId) => ({ foodId })), [ids])
  const foodOf = useFoodsOf(foods)
  const rows = useMemo(
    () =>
      foods.map((each) => ({ id: each.foodId, kind: 'food', element: <LaterFood {...each} food={foodOf(each)} /> })),
    [foods, foodOf],
  )
  return <TrackerList answer={later} rows={rows} onRefresh={answer.refetch} />
}

/**
 * The baby is read from the store at the moment of the press, so the row needs no baby passed down
 * to it.
 */
async function remove(foodId: string, title?: string) {
  const babyId = selectActiveBabyId(store.getState())
  const removal = bookmarksApi.endpoints.deleteBookmark.initiate({ babyId, foodId, titleForAnalytics: title })
  // The dispatched mutation resolves with an error field instead of throwing, so a refusal has to
  // be read from the result; a try/catch would not see it.
  const { error } = await store.dispatch(removal)
  tellIfRefused(!error, `later ${foodId}`)
}

interface LaterFoodProps {
  foodId: string
  /** Nothing as long as it isn't loaded; it can be removed all the same. */
  food: PickedFood | undefined
}

/**
 * The row has two separate press areas. Opening needs the loaded food and is disabled without it,
 * while removing needs only the id. The bin is left out when offline, as a removal has to reach
 * the service.
 */
function LaterFood({ foodId, food }: LaterFoodProps) {
  const isOffline = useAppSelector(({ ui }) => ui.isOffline)
  // Only the first category is named; a food without one gets no second line.
  const category = food?.categories?.[0]?.name
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        disabled={!food}
        onPress={() => openFood(food)}
        style={({ pressed }) => [styles.food, pressed && styles.pressed]}
      >
        <View style={styles.picture}>
          <Image
            uri={food?.image?.sizes?.lg}
            source={imageRegistry.foodIconPlaceholder}
            recyclingKey={foodId}
            style={StyleSheet.absoluteFill}
          />
          {food && <ReactionBadge food={food} />}
        </View>
        <View style={styles.texts}>
          {food ? (
            <Text numberOfLines={2} variant="bodyEmphasized" text={food.title} />
          ) : (
            <AeroSkeletonView width={120} height={16} borderRadius={8} backgroundColor={colors.backgroundTertiary} />
          )}
          {category ? <Text numberOfLines={1} variant="footnote" text={category} /> : null}
        </View>
      </Pressable>
      {!isOffline && (
        <Pressable
          accessibilityRole="button"
          aria-label={translate('spoken.remove', { name: food?.title ?? '' })}
          onPress={() => remove(foodId, food?.title)}
          style={({ pressed }) => [styles.bin, pressed && styles.pressed]}
        >
          <Icon icon="trashBin" size={22} color={colors.brandPrimary} />
        </Pressable>
      )}
    </View>
  )
}

const { colors } = aeroTheme

/**
 * Shared by the row and its picture, which is 1.5 times as wide as this: 108 by 72. The row may
 * grow with its texts, and the picture then fills the new height.
 */
const HEIGHT = 72

const styles = StyleSheet.create({
  row: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    marginHorizontal: 16,
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
    overflow: 'hidden',
  },
  food: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 1.5 * HEIGHT, height: '100%', minHeight: HEIGHT, justifyContent: 'flex-end', padding: 4 },
  texts: { flex: 1, gap: 2, paddingVertical: 8 },
  bin: { width: 56, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
})
