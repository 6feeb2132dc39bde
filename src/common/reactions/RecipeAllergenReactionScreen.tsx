/*
 * Lets a parent tick reactions, saves them where the request brings a `save`, and hands the result
 * back through its `answer`. The outer component leaves at once when there is no request; the
 * inner one keeps the ticks, the baby and the state of the save. Submitting saves first, then
 * answers, then goes back, and a save that fails keeps the ticks for another try. Where there is a
 * baby and an allergen, a sheet can also report an allergy, and its success ends in the same
 * submit when something is ticked.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { useEffect, useId, useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { forBaby } from '@/common/babies'
import { AllergenPictures, ReportAllergenBottomSheet, RoundPicture, tellReported } from '@/common/path'
import { goBack } from '@/core/navigation'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { reactionOptionsV3 } from '@/model/reactions'
import { toggled } from '@/model/toggled'
import { AeroButton, aeroTheme, ErrorNote, Screen, Standing, Text, useHeader, useSave } from '@/ui'
import { readReactions, writeReactions } from './choice'
import { comeBackToReactions, type OpenRequest, openRequest } from './pickReactions'
import { ReactionRow } from './ReactionRow'
import { openSevereReactionArticle } from './severeReaction'

/** Where a parent notes how the baby reacted to a food or a meal. `pickReactions` opens it. */
export function RecipeAllergenReactionScreen() {
  const [request] = useState(openRequest)
  useHeader({ titleTx: 'tastara.recipeDetailsScreen.allergenReactionBottomSheet.title', leftIcon: 'back' })
  // The answer on leaving is given by `ReactionPicker`, which knows whether a save is still under
  // way.
  useEffect(() => {
    if (!request) goBack()
  }, [request])
  return request ? <ReactionPicker {...request} /> : null
}

function ReactionPicker(request: OpenRequest) {
  const { food, allergens = [], reactions, save, answer } = request
  // Stays the one who reacted when a message leads to another baby's page meanwhile.
  const active = useAppSelector(selectActiveBabyId)
  // A baby named by the request goes first. Otherwise it is the one active at the first render;
  // later changes of `active` don't reach this state.
  const [babyId] = useState(request.babyId ?? active)
  const [{ chosen, others }, setReactions] = useState(() => readReactions(reactionOptionsV3, reactions))
  const [isReporting, setIsReporting] = useState(false)
  useLanguage()

  const written = writeReactions(chosen, others)
  // `comeBack` opens the request again with the reactions as written, so the ticks aren't lost to
  // those it began with.
  const saving = useSave(translate('error.SorryHavingTroubleAddingThisToYourTracker'), {
    name: useId(),
    comeBack: forBaby(babyId, () => comeBackToReactions({ ...request, reactions: written })),
  })
  // Whoever leaves meanwhile has not given up: the answer follows.
  const isLeft = useRef(false)
  // `request` is kept in state above, so `answer` stays the same and this cleanup runs just when
  // the screen goes.
  useEffect(
    () => () => {
      if (!isLeft.current) answer()
    },
    [answer],
  )
  const submit = async () => {
    // Set before the wait, or leaving during a save would answer with nothing while the reactions
    // are still on their way. Without a `save` there is no wait, and it stays false.
    isLeft.current = save !== undefined
    if (save && !(await saving.save(() => save(written)))) {
      // Failed in sight: the parent can try again, and leaving from here on answers with nothing.
      // Failed out of sight: the request stays unanswered, as `comeBack` can open it again.
      isLeft.current = !saving.isInSight()
      return
    }
    answer(written)
    // Whoever left during the save is on another page by now, which `goBack` would close.
    if (saving.isInSight()) goBack()
  }
  /** What was ticked is what the doctor needs, so it is kept as if the parent had pressed the other button. */
  const endReport = () => {
    tellReported(allergens)
    setIsReporting(false)
    // Submit answers and goes back by itself after the save. With nothing ticked, `save` is
    // skipped and the answer holds what `others` gives.
    if (chosen.length > 0) return void submit()
    answer(written)
    goBack()
  }

  return (
    <Screen safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
      <ScrollView contentContainerStyle={styles.body}>
        {food ? (
          <RoundPicture uri={food.image?.sizes?.md} name={food.title} isBare />
        ) : (
          allergens.length > 0 && <AllergenPictures allergens={allergens} mark="alert" />
        )}
        <Warning />
        <View style={styles.options}>
          {reactionOptionsV3.map(({ label, value }) => (
            <ReactionRow
              key={value}
              label={label}
              isChosen={chosen.includes(value)}
              onPress={() => !saving.isSaving && setReactions({ chosen: toggled(chosen, value), others })}
            />
          ))}
        </View>
      </ScrollView>
      <Standing style={styles.footer}>
        {saving.failure ? <ErrorNote text={saving.failure} /> : null}
        <AeroButton
          text={translate('tastara.recipeDetailsScreen.allergenReactionBottomSheet.submit')}
          disabled={chosen.length === 0}
          loading={saving.isSaving}
          onPress={submit}
        />
        {babyId && allergens.length > 0 ? (
          <Pressable
            accessibilityRole="button"
            disabled={saving.isSaving}
            onPress={() => setIsReporting(true)}
            style={styles.report}
          >
            <CircleAlert size={20} color={colors.errorPrimary} />
            <Text
              tx="tastara.recipeDetailsScreen.allergenReactionBottomSheet.markAsAllergy"
              style={styles.reportText}
            />
          </Pressable>
        ) : null}
      </Standing>
      <ReportAllergenBottomSheet
        babyId={babyId}
        allergens={isReporting ? allergens : undefined}
        onSuccess={endReport}
        onCancel={() => setIsReporting(false)}
      />
    </Screen>
  )
}

const Warning = () => (
  <Text style={styles.warning}>
    {`${translate('tastara.reactionScreen.description1Start')} `}
    <Text
      tx="tastara.reactionScreen.allergicReaction"
      onPress={openSevereReactionArticle}
      style={{ textDecorationLine: 'underline' }}
    />
    {translate('tastara.reactionScreen.description1Middle')}
    <Text tx="tastara.reactionScreen.description1Bold" style={text.bold.base} />
    {translate('tastara.reactionScreen.description1End')}
    <Text tx="tastara.reactionScreen.description1EndRed" style={{ color: colors.errorPrimary }} />
  </Text>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { gap: 20, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  warning: { ...text.regular.base, color: colors.textLighter },
  options: { gap: 4 },
  footer: {
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderSecondary,
  },
  report: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  reportText: { ...text.semibold.base, color: colors.errorPrimary },
})
