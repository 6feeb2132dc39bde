/*
 * Shows the page on which one baby's profile is edited or removed. The record comes from a query,
 * and the form holds nothing but the parent's edits, so what is shown is the record with those
 * edits laid over it. Saving hands `saveBaby` the edits together with the record as it was when
 * the form opened. Allergens and the readiness quiz aren't part of the form: they have lists or
 * screens of their own, chosen by version.
 */
import Trash from 'lucide-react-native/icons/trash-2'
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { goBack, navigate, Routes, useParams } from '@/core/navigation'
import { type Known, known, useGetBabyQuery, useOrvantaVersion } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate, useLanguage } from '@/i18n'
import { type BabyRecord, MAX_NAME, shouldShowReadinessQuiz } from '@/model/babies'
import { ALL_DIETS } from '@/model/diets'
import {
  Button,
  CollapsibleProfileItem,
  colors,
  ErrorHandler,
  ErrorMessage,
  FormPage,
  Loading,
  LoadingFailed,
  Screen,
  Text,
  tw,
  useHeader,
} from '@/ui'
import { firstMessage, useForm } from '../../forms/useForm'
import { BabyFields } from '../form/BabyFields'
import { AllergensStateList } from './allergens/AllergensStateList'
import { type BabyEdits, type EditedBaby, NO_EDITS, valuesOf, withEdits } from './edits'
import { PillsPicker } from './PillsPicker'
import { ProfileNavigationItem } from './ProfileNavigationItem'
import { saveBaby } from './saveBaby'
import { useBabyRemoval } from './useBabyRemoval'

export const BabyUpdateScreen = () => {
  const { id } = useParams(Routes.babyUpdate)
  const answer = known(useGetBabyQuery(id))
  // The hooks stand above the early return, because React needs them called in the same order on
  // each render.
  useLanguage()
  useHeader({ titleTx: 'pageTitle.editBabyProfile', leftIcon: 'back' })
  if (answer.state !== 'known') return <Missing answer={answer} />
  // The key ties the form to one baby: another id mounts a new form, and neither the edits nor the
  // remembered record carry over.
  return <BabyForm key={id} baby={answer.data} />
}

/**
 * Failure gets a way to retry. Whatever else isn't known yet counts as loading.
 */
const Missing = ({ answer }: { answer: Known<BabyRecord> }) => (
  <Screen>
    {answer.state === 'failed' ? (
      <LoadingFailed onRetry={answer.retry} />
    ) : (
      <View style={styles.loading}>
        <Loading size="large" />
      </View>
    )}
  </Screen>
)

const BabyForm = ({ baby }: { baby: BabyRecord }) => {
  const removeBaby = useBabyRemoval(baby.id)
  const [hasFailed, setHasFailed] = useState(false)
  const isActive = useAppSelector(selectActiveBabyId) === baby.id
  // Follows the query, so a refetch changes each field that the parent hasn't edited.
  const stored = valuesOf(baby)
  // State without a setter keeps the record of the first render, even when a refetch brings a
  // newer one. `saveBaby` needs it to tell the parent's changes to the diets from those made
  // elsewhere meanwhile.
  const [before] = useState(baby)

  // An untouched name is `undefined`: the stored one is then checked for being blank, but not for
  // its length. A long name that is already stored therefore doesn't stop a parent from saving a
  // new birth date, whereas an edit to '  ' is rejected.
  const form = useForm<BabyEdits>({
    initial: NO_EDITS,
    // The first questions take longer names.
    check: ({ name }) => ({
      name: firstMessage(
        (name ?? stored.name).trim() === '' && 'Baby name is required',
        name !== undefined && name.length > MAX_NAME && `Maximum of ${MAX_NAME} characters allowed`,
      ),
    }),
    // The old failure message goes first, and the page is left only once the save has resolved.
    // After a failure the form stays open with its edits, so the parent can press save again.
    onSubmit: async (edits) => {
      setHasFailed(false)
      Keyboard.dismiss()
      try {
        await whileBusy(() => saveBaby(before, edits))
        goBack()
      } catch (error) {
        setHasFailed(true)
        ErrorHandler({
          text1: translate('error.SorryHavingTroubleUpdatingBabyDetails'),
          text2: translate('error.pleaseEmailSupport'),
          error,
        })
      }
    },
  })
  const values = withEdits(stored, form.values)
  const nameError = form.error('name')

  // A value that matches the stored one is no longer an edit. With 'Ada' stored, typing 'Adam'
  // sets an edit and going back to 'Ada' sets `undefined`, so the field follows the record again.
  // Comparing as text lets dates and lists match by content, but the order in a list counts: 'a,b'
  // differs from 'b,a'.
  const change = <Field extends keyof EditedBaby>(field: Field, value: EditedBaby[Field]) =>
    form.set(field, String(value) === String(stored[field]) ? undefined : value)

  return (
    <FormPage
      footer={
        <>
          <Button
            tx="common.save"
            onPress={form.submit}
            style={{ borderRadius: 'xl' }}
            containerStyleSx={styles.button}
          />
          {hasFailed && <ErrorMessage error={translate('error.createBabyErrorText1')} />}
          {nameError ? <ErrorMessage error={nameError} /> : null}
        </>
      }
    >
      <View style={styles.first}>
        <BabyFields values={values} onChange={change} onLeaveName={() => form.touch('name')} />
      </View>
      <View style={styles.questions}>
        <AllergensItem babyId={baby.id} isUnsaved={Object.values(form.values).some((edit) => edit !== undefined)} />
        <CollapsibleProfileItem title={translate('babyUpdateScreen.questionDietary.title')}>
          <PillsPicker
            multiple
            variant="checkbox"
            options={diets.map((diet) => ({ label: translate(`dietary.${diet}`), value: diet }))}
            value={values.dietary}
            onChange={(dietary) =>
              change(
                'dietary',
                dietary.filter((diet) => diet !== 'none'),
              )
            }
          />
        </CollapsibleProfileItem>
        {isActive && <ReadinessItem />}
      </View>
      <Text
        tx="babyUpdateScreen.removeProfileTitle"
        style={tw('font-sofia-medium text-base text-primary text-center')}
      />
      <Button
        tx="common.removeProfile"
        variant="link"
        icon={AccentTrash}
        onPress={removeBaby}
        textSx={{ color: ACCENT }}
        containerStyleSx={styles.button}
      />
    </FormPage>
  )
}

/**
 * Version 'v2' shows the list within this page, other known versions link to a screen of their
 * own, and nothing appears until the version is known.
 */
const AllergensItem = ({ babyId, isUnsaved }: { babyId: string; isUnsaved: boolean }) => {
  const version = useOrvantaVersion(babyId)
  if (version === 'v2') return <AllergensStateList babyId={babyId} isUnsaved={isUnsaved} />
  return version ? (
    <ProfileNavigationItem
      title={translate('babyUpdateScreen.questionsAllergens.title')}
      onPress={() => navigate(Routes.allergensV3, { from: 'profile', babyId })}
    />
  ) : null
}

/** The quiz is about the active baby. */
const ReadinessItem = () => {
  const isCurrent = useOrvantaVersion() === 'v3'
  // `currentData` is undefined while another baby's record loads, where `data` would still hold
  // the previous baby's.
  const { currentData: activeBaby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  if (!isCurrent || !shouldShowReadinessQuiz(activeBaby?.readinessquiz)) return null
  return (
    <ProfileNavigationItem
      title={translate('tastara.readinessQuiz.quizCTA.title')}
      onPress={() =>
        navigate(Routes.readinessQuizSummary, {
          returnTo: { screen: Routes.tabs, params: { screen: Routes.profile } },
        })
      }
    />
  )
}

/**
 * 'none' isn't offered as a choice, since ticking nothing already says it. The handler above
 * filters it out as well, because a stored list may still contain it.
 */
const diets = ALL_DIETS.filter((diet) => diet !== 'none')

const ACCENT = colors.palette.tertiary100
/**
 * Defined outside the form so that it stays the same component from render to render. Created
 * inside, it would be mounted anew each time.
 */
const AccentTrash = () => <Trash size={24} color={ACCENT} />

const styles = StyleSheet.create({
  loading: { padding: 24 },
  // The avatars bring room of their own.
  first: { marginTop: -32 },
  questions: { marginTop: 24, marginBottom: 32 },
  button: { flexGrow: 0, flexBasis: 'auto' },
})
