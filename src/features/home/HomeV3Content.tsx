import { StyleSheet, View } from 'react-native'
import { ForYouGuidesV3 } from '@/common/library'
import { setCorrectLocaleString } from '@/content/reading/locale'
import {
  known,
  useGetCurrentSkillsQuery,
  useGetMealPlanQuery,
  useGetMealPlanRecipesForHomeQuery,
  useGetProgressQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import { LoadingFailed, RefreshControl, Screen } from '@/ui'
import { OrvantaHomeBody } from './OrvantaHomeBody'
import { OrvantaLoading } from './OrvantaLoading'
import { ProfessionalQuoteV3 } from './ProfessionalQuoteV3'
import { useHomeAttributes } from './useHomeAttributes'
import { useHomeRefresh } from './useHomeRefresh'

/** The home of a baby on the current experience. It waits for the skills alone; everything else fills in. */
export function HomeV3Content() {
  const babyId = useAppSelector(selectActiveBabyId)
  const locale = setCorrectLocaleString(useLanguage())
  const skills = known(useGetCurrentSkillsQuery({ babyId }))
  const { currentData: plannedMeals } = useGetMealPlanRecipesForHomeQuery({ babyId, locale })
  const { currentData: plan } = useGetMealPlanQuery({ babyId, locale })
  const { currentData: progress } = useGetProgressQuery({ babyId })
  const { isRefreshing, refresh } = useHomeRefresh()
  const current = skills.state === 'known' ? skills.data : undefined
  useHomeAttributes(current, progress)

  return (
    <Screen
      variant="scroll"
      contentContainerStyle={styles.page}
      ScrollViewProps={{ refreshControl: <RefreshControl refreshing={isRefreshing} onRefresh={refresh} /> }}
    >
      {skills.state === 'loading' && <OrvantaLoading />}
      {skills.state === 'failed' && <LoadingFailed onRetry={skills.retry} />}
      {current && (
        <>
          <OrvantaHomeBody
            babyId={babyId}
            current={current}
            progress={progress}
            plannedMeals={plannedMeals}
            hasMealPlan={plan && Object.keys(plan.recipes).length > 0}
            onShowAllergenInfo={() => {}}
          />
          <View style={styles.articles}>
            <ForYouGuidesV3 trackHomeArticleClicks />
          </View>
          {current.quote && <ProfessionalQuoteV3 quote={current.quote} />}
        </>
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { gap: 32, paddingBottom: 40 },
  articles: { paddingHorizontal: 20 },
})
