import { StyleSheet, View } from 'react-native'
import { TitleRow } from '@/common/headers/TitleRow'
import { translate, useLanguage } from '@/i18n'
import { Screen, WalkthroughProvider } from '@/ui'
import { useToday } from '../../day/useToday'
import { TrackerFoodLogScreen } from './TrackerFoodLogScreen'

/** The food log without the tracker's other tabs, as a page to come back from. */
export function FoodLogPage() {
  useLanguage()
  useToday()
  return (
    <Screen safeAreaEdges={['top']}>
      <View style={styles.head}>
        <TitleRow title={translate('tracker.foodLog')} />
      </View>
      <WalkthroughProvider section="tracker">
        <TrackerFoodLogScreen />
      </WalkthroughProvider>
    </Screen>
  )
}

const styles = StyleSheet.create({ head: { paddingHorizontal: 20 } })
