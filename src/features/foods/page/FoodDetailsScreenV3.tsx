import { useCallback, useDeferredValue, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, HeaderProfile, HeaderTray, useBabyAllergies } from '@/common/babies'
import { LogsButton, MarkAsTriedBar, type OpenedLogSheet } from '@/common/logging'
import { prepareHtml } from '@/content'
import { Routes, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Loading, LoadingFailed, useBottomSheetModalRef, useHeader, WalkthroughProvider } from '@/ui'
import { FoodDetailsScreenSectionNavV3 } from '../sections/FoodDetailsScreenSectionNavV3'
import { FoodWarningBannerV3 } from '../warning/FoodWarningBannerV3'
import { FoodWarningBottomSheetV3 } from '../warning/FoodWarningBottomSheetV3'
import { FoodAttributesV3 } from './FoodAttributesV3'
import { FoodDetailsBelowFoldV3 } from './FoodDetailsBelowFoldV3'
import { FoodHero } from './FoodHero'
import { FoodIntroV3 } from './FoodIntroV3'
import { FoodSheets } from './FoodSheets'
import { type Food, useFood } from './useFood'

/** Everything about one food. */
export function FoodDetailsScreenV3() {
  // Title and picture come first, even when everything is known.
  const hasRest = useDeferredValue(true, false)
  const food = useFood(useParams(Routes.foodDetails), hasRest)
  const allergies = useBabyAllergies()
  const actionsSheet = useBottomSheetModalRef()
  const [openedLogs, setOpenedLogs] = useState<OpenedLogSheet>()
  useHeader({ leftIcon: 'back', title: food.title, RightActionComponent: <HeaderProfile /> })
  useLanguage()
  useEffect(prepareHtml, [])

  return (
    <WalkthroughProvider section="food_details">
      <View style={styles.page}>
        <HeaderTray />
        {food.isOwn ? null : <AllergiesNotKnown allergies={allergies} />}
        <FoodPage
          food={food}
          hasRest={hasRest}
          onActionsPress={() => actionsSheet.current?.present()}
          onLogsPress={() => setOpenedLogs('logs')}
        />
        {hasRest && <MarkAsTriedBar onPress={() => setOpenedLogs('markAsTried')} />}
      </View>
      {hasRest && (
        <FoodSheets food={food} actionsSheet={actionsSheet} openedLogs={openedLogs} setOpenedLogs={setOpenedLogs} />
      )}
    </WalkthroughProvider>
  )
}

interface FoodPageProps {
  food: Food
  hasRest: boolean
  onActionsPress: () => void
  onLogsPress: () => void
}

function FoodPage({ food, hasRest, onActionsPress, onLogsPress }: FoodPageProps) {
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const sectionArea = useRef<View>(null)
  const [height, setHeight] = useState(0)
  const scrollTo = useCallback((target: View | null) => {
    if (!content.current) return
    target?.measureLayout(content.current, (_left, top) => scroll.current?.scrollTo({ y: top, animated: true }))
  }, [])
  const showSection = useCallback(() => scrollTo(sectionArea.current), [scrollTo])
  const page = useDeferredValue(food.page, undefined)

  return (
    <ScrollView ref={scroll} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <View ref={content} collapsable={false}>
        <FoodHero food={food} onActionsPress={hasRest ? onActionsPress : undefined} />
        <FoodWarning food={food} />
        <View style={styles.head}>
          <FoodIntroV3 title={food.title} />
          {/* Nobody knows these facts of a food that the parent typed in. */}
          {food.isOwn ? null : (
            <View style={styles.attributes}>
              {hasRest && food.attributes && <FoodAttributesV3 {...food.attributes} />}
            </View>
          )}
          <View style={styles.logs}>
            {hasRest && (
              <LogsButton text={translate('tastara.foodDetailsScreen.foodLogs.title')} onPress={onLogsPress} />
            )}
          </View>
        </View>
        {food.isOwn || !hasRest ? null : (
          // As high as the screen, so that the buttons stay in place above a short section.
          <View ref={sectionArea} collapsable={false} style={{ minHeight: height }}>
            <View style={styles.sections}>
              <FoodDetailsScreenSectionNavV3 currentFoodId={food.id} onTabSectionPress={showSection} />
            </View>
            {page && <FoodDetailsBelowFoldV3 food={page} scrollTo={scrollTo} />}
            {food.page ? null : food.hasFailed ? <LoadingFailed onRetry={food.refetch} /> : <PageLoading />}
          </View>
        )}
      </View>
    </ScrollView>
  )
}

function FoodWarning({ food: { page, title, picture } }: { food: Food }) {
  const sheet = useBottomSheetModalRef()
  const warning = page?.foodWarning[0]
  return warning ? (
    <>
      <FoodWarningBannerV3 content={warning.content ?? ''} onPress={() => sheet.current?.present()} />
      <FoodWarningBottomSheetV3 sheet={sheet} warning={warning} foodTitle={title} foodImage={picture} />
    </>
  ) : null
}

const PageLoading = () => (
  <View style={styles.loading}>
    <Loading />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: aeroTheme.colors.backgroundPrimary },
  head: { padding: 16, gap: 8 },
  // Keeps what follows in place until the rows are known.
  attributes: { minHeight: 62 },
  logs: { paddingTop: 8 },
  sections: { paddingHorizontal: 16, paddingTop: 8 },
  loading: { paddingVertical: 48 },
})
