/*
 * Lets the parent choose the day on which a new plan starts, plans the meals and moves on to the
 * page that shows them. Planning and taking back both come from useStartOfPlan, and whether this
 * page is still in sight decides which of them has the last word. Going home first waits for the
 * planned meals to be taken back.
 */
import { Mutex } from 'async-mutex'
import { useLayoutEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { navigate, Routes, useCurrentDay, useNavigation, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { checkMultipleWeeks } from '@/model/weeks'
import { AeroButton, aeroTheme, DayPicker, Text, useBusy, useIsInSight } from '@/ui'
import { BottomPanel } from '../BottomPanel'
import { leaveForHome } from './leave'
import { useStartOfPlan } from './useStartOfPlan'

/** Whoever has left and starts anew waits until what the first start has planned is taken back. */
const starts = new Mutex()

/** The meals of a new skill are planned from the chosen day on. */
export function ChooseADayScreen() {
  const { skillId, mode } = useParams(Routes.chooseADay)
  const today = useCurrentDay()
  // The default applies until a day is pressed, so an untouched choice follows the current day if
  // that changes while the page is open.
  const [startDate = today, setStartDate] = useState<string>()
  const { isRemoving, takeBack, plan } = useStartOfPlan()
  const navigation = useNavigation()
  useLanguage()

  const title = translate('tastara.chooseADay.headerTitle')
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  const isInSight = useIsInSight()
  const createPlan = async () => {
    // Without days in return nothing more happens: the page stays and the parent can press again.
    const days = await plan(startDate)
    // If the parent left while the planning ran, the meals are taken back and no page is opened
    // over where they are now.
    if (!isInSight()) await takeBack()
    else if (days) navigate(Routes.mealPlanNonTab, { mode, skillId, startDate, showToast: checkMultipleWeeks(days) })
  }
  // The lock covers the planning and any taking back that follows. It belongs to the module, so it
  // also holds between two instances of this page.
  const [isCreating, create] = useBusy(() => starts.runExclusive(createPlan))
  const [isLeaving, leave] = useBusy(async () => {
    await takeBack()
    // Taking back takes time, and whoever has gone elsewhere meanwhile shouldn't be pulled home.
    if (isInSight()) leaveForHome()
  })
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" tx="tastara.chooseADay.title" style={styles.title} />
        <Text tx="tastara.chooseADay.description" style={styles.description} />
        <DayPicker day={startDate} onDayPress={setStartDate} />
      </ScrollView>
      <BottomPanel>
        <AeroButton
          text={translate('tastara.chooseADay.createMealPlan')}
          loading={isCreating || isRemoving}
          onPress={create}
        />
        <AeroButton
          variant="tertiary"
          text={translate('tastara.chooseADay.doThisLater')}
          disabled={isCreating}
          loading={isRemoving || isLeaving}
          onPress={leave}
        />
      </BottomPanel>
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  content: { paddingHorizontal: 20, paddingTop: 32, paddingBottom: 24 },
  title: { ...text.semibold['2xl'], textAlign: 'center', color: colors.brandPrimary },
  description: {
    ...text.regular.base,
    marginTop: 8,
    marginBottom: 24,
    textAlign: 'center',
    color: colors.textLighter,
  },
})
