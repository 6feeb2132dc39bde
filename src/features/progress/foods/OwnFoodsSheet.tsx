/*
 * Opens a bottom sheet with the foods that the parent typed in, read from the baby's logs. The
 * rows are built by ownFood from titles alone, and a press leads to the details of that food. How
 * often each was tried comes from the food history, which loads apart from the list.
 */
import { Pressable, StyleSheet } from 'react-native'
import { triedTexts, useFoodHistory } from '@/common/logging/foodHistory'
import { Thumbnail } from '@/common/picking'
import { navigate, Routes } from '@/core/navigation'
import { customFoodTitles, known, useGetLogsForBabyQuery } from '@/core/rest'
import { useLanguage } from '@/i18n'
import { ownFood } from '@/model/foods'
import { AeroBottomSheet, aeroTheme, Loading, LoadingFailed, openSheet, Text, useOpenSheet } from '@/ui'

/**
 * babyId selects the logs and is also part of the sheet's name, so the sheets of two babies are
 * told apart.
 */
type OwnFoods = { babyId: string; title: string }

/** One card stands for every food that the parent typed in: it opens the list of them. */
export const openOwnFoods = (of: OwnFoods) => openSheet(`own foods ${of.babyId}`, <OwnFoodsSheet {...of} />)

function OwnFoodsSheet({ babyId, title }: OwnFoods) {
  const { sheet, close } = useOpenSheet()
  const logs = known(useGetLogsForBabyQuery(babyId))
  const history = useFoodHistory()
  useLanguage()
  // Empty while the logs load or after they failed, so the rows can be mapped without another
  // check and the spinner or the retry stands alone.
  const titles = logs.state === 'known' ? customFoodTitles(logs.data.foods) : []
  // The sheet is closed before navigating, so that it does not stay over the details.
  const open = (food: ReturnType<typeof ownFood>) => {
    close()
    navigate(Routes.food, { screen: Routes.foodDetails, params: food })
  }
  // A row does not wait for the history: its count is added once that is known, and if it fails
  // the row can still be opened.
  return (
    <AeroBottomSheet bottomSheetRef={sheet.sheet} title={title} onDismiss={sheet.onDismiss}>
      {logs.state === 'loading' && <Loading />}
      {logs.state === 'failed' && <LoadingFailed onRetry={logs.retry} />}
      {titles.map(ownFood).map((food) => (
        <Pressable
          key={food.id}
          accessibilityRole="link"
          onPress={() => open(food)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Thumbnail />
          <Text text={food.title} style={styles.title} />
          {history.state === 'known' && <Text text={triedTexts(history.data(food)).tried} style={styles.count} />}
        </Pressable>
      ))}
    </AeroBottomSheet>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  title: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
  count: { ...text.regular.sm, color: colors.textLighter },
})
