/*
 * Shows a food's title and type beside the button that opens the log form. The logs come from the
 * caller and are passed on untouched, because `openLogForm` decides by them which form to open.
 */
import { StyleSheet, View } from 'react-native'
import { TourStep } from '@/common/tours'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { Text, tw } from '@/ui'
import { type LogsOfFood, openLogForm } from './logs'
import { TrackerButton } from './TrackerButton'

/** A food's name with the way to log it, where the tour of the page ends. */
export function FoodIntro({ food, logs }: { food: PickedFood; logs: LogsOfFood }) {
  // Logging is switched off while the store says that the app is offline.
  const isOffline = useAppSelector(({ ui }) => ui.isOffline)
  // The first category stands for the type. With no categories, an empty list or an empty name,
  // the second line is left out.
  const type = food.categories?.[0]?.name
  useLanguage()
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <Text accessibilityRole="header" text={food.title} style={tw('font-sofia-bold text-lg text-primary')} />
        {type ? <Text text={type} style={tw('font-sofia-medium text-sm text-gray-300')} /> : null}
      </View>
      <TourStep step={3} total={3} text="walkthrough.food_details.log" style={styles.shown}>
        <TrackerButton
          buttonText={translate('common.logFood')}
          disabled={isOffline}
          onPress={() => openLogForm(food, logs)}
        />
      </TourStep>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 76, flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1, gap: 4 },
  shown: { borderRadius: 8, backgroundColor: '#FFFFFF' },
})
