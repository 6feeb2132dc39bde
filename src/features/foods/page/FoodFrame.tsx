import { type ReactNode, type RefObject, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, HeaderProfile, HeaderTray } from '@/common/babies'
import { prepareHtml } from '@/content'
import { useLanguage } from '@/i18n'
import { aeroTheme, Loading, LoadingFailed, useHeader, WalkthroughProvider } from '@/ui'
import type { Food } from './useFood'

interface FoodFrameProps {
  food: Food
  /** The way out. */
  leftIcon: 'back' | 'cross'
  /** What scrolls, when a bar stands below it. */
  area?: RefObject<View | null>
  children: ReactNode
}

/** What stands around a food's page, with the tour of it. */
export function FoodFrame({ food, leftIcon, area, children }: FoodFrameProps) {
  useHeader({ leftIcon, title: food.title, RightActionComponent: <HeaderProfile /> })
  useLanguage()
  useEffect(prepareHtml, [])
  if (food.opening.state === 'loading') return <Loading size="large" />
  if (food.opening.state === 'failed') return <LoadingFailed onRetry={food.opening.retry} />
  // Nothing is known of it, not even its name.
  if (food.hasFailed && !food.title) return <LoadingFailed onRetry={food.refetch} />
  return (
    <WalkthroughProvider section="food_details" page={area}>
      <View style={styles.page}>
        <HeaderTray />
        {food.isOwn ? null : <AllergiesNotKnown />}
        {children}
      </View>
    </WalkthroughProvider>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: aeroTheme.colors.backgroundPrimary } })
