/*
 * Draws a food wholly from the params that it was opened with and makes no request for a page. The
 * params are split into the food itself, which the hero, the intro, the logs and the carousel
 * share, and the description and warning, which are drawn apart. The hero gets no `url`, so it
 * offers no sharing here.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { HeaderProfile, HeaderTray } from '@/common/babies'
import { Routes, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import type { PickedFood } from '@/model/foods'
import { Text, tw, useHeader, WalkthroughProvider } from '@/ui'
import { plainText } from '../../html/withoutMarkers'
import { FoodWarningBanner } from '../../warning/FoodWarningBanner'
import { FoodActionTry } from './FoodActionTry'
import { FoodIntro } from './FoodIntro'
import { Hero } from './Hero'
import { useLogsOfFood } from './logs'
import { MoreFoodItems } from './MoreFoodItems'

/** A food as its opener knows it, without a page of its own. */
export function FoodOtherDetailsScreen() {
  // `title` falls back to '' because later steps call string methods on it. `description` and
  // `warning` are taken out so that they don't travel on with `food` to the log form.
  const { title = '', description, warning, ...known } = useParams(Routes.foodOtherDetails)
  const food: PickedFood = { ...known, title }
  const logs = useLogsOfFood(food)
  useLanguage()
  useHeader({ leftIcon: 'back', title: translate('pageTitle.other'), RightActionComponent: <HeaderProfile /> })
  // Markers are removed before the check below, so a description that comes out empty draws no
  // paragraph.
  const text = plainText(description?.content ?? '')
  return (
    // The tour's first step stands on the page that it belongs to, so none shows here.
    <WalkthroughProvider section="food_details">
      <View style={styles.page}>
        <HeaderTray />
        <ScrollView>
          <Hero food={food} picture={food.image?.sizes?.xl} />
          <FoodWarningBanner foodId={food.id} warning={{ content: warning?.content ?? undefined }} />
          <View style={styles.head}>
            <FoodIntro food={food} logs={logs} />
            {text ? <Text text={text} style={tw('font-sofia-medium text-sm text-center text-gray-300')} /> : null}
            <FoodActionTry food={food} logs={logs} />
          </View>
          <MoreFoodItems currentFood={food} />
        </ScrollView>
      </View>
    </WalkthroughProvider>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  head: { gap: 16, padding: 16 },
})
