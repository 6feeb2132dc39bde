/*
 * Shows the log as it stands in the wizard's state, lets the parent correct it and saves it. Notes
 * get one text field, and other types a card for each item with a way back to the picker. Edits
 * are dispatched at once, so the page, the picker and the date screen all work on the same log. On
 * saving, partsOfLog turns that log into what useWizardSave sends.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import { Pressable, StyleSheet, TextInput, View } from 'react-native'
import { AllergiesNotKnown, BabyProfileIcon, useBabyInFront } from '@/common/babies'
import { AddRow } from '@/common/logging/AddRow'
import { englishFullDate } from '@/common/logging/englishDates'
import { useBadgeWatch } from '@/common/milestones'
import { navigate, Routes, useNavigation } from '@/core/navigation'
import { useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { getCalendarKey } from '@/model/days'
import { aeroTheme, endsOnReturn, growth, Text } from '@/ui'
import { SectionTitle } from '../wizards/rows'
import { useWizardSave } from '../wizards/useWizardSave'
import { WizardPage } from '../wizards/WizardPage'
import { kinds } from './kinds'
import { olderWizard, setOlderDayNote, setOlderItems } from './olderLog'
import { PreviewItem } from './PreviewItem'
import { partsOfLog } from './partsOfLog'

/** Everything that is about to be logged from the older tracker. */
export function TrackerPreviewScreen() {
  const dispatch = useAppDispatch()
  const { type, selectedFoods: items, note, babyId } = useAppSelector(olderWizard.of)
  const kind = kinds[type]

  // The badges are watched for the same baby that the Baby row shows, which need not be the active
  // one.
  const watchBadges = useBadgeWatch(useWhose())
  const { isSaving, failure, save } = useWizardSave({
    ...olderWizard,
    // The function gets the log as an argument when it is called, so it does not hold on to the
    // items of this render.
    partsOf: (log) => partsOfLog(log, watchBadges),
  })
  // The log may be tied to a baby. Then the page is fixed to that one; without an id the parent
  // can still choose, and useWhose follows the active baby.
  useBabyInFront(babyId)

  // What can be saved depends on the type: a note needs more than spaces, while the others need at
  // least one item. After the last card is removed the button is off until something is added
  // again.
  return (
    <WizardPage
      babies={babyId ? 'fixed' : 'choice'}
      titleTx={kind.title}
      buttonTx="common.save"
      canSave={type === 'note' ? note.trim() !== '' : items.length > 0}
      isSaving={isSaving}
      failure={failure}
      onSave={save}
    >
      <Baby />
      <Day />
      <SectionTitle Icon={kind.Icon} tx={kind.section} />
      {type === 'note' ? (
        <TextInput
          {...endsOnReturn}
          maxFontSizeMultiplier={growth.reading}
          aria-label={translate('tracker.writeNote')}
          placeholder={translate('tracker.writeNote')}
          placeholderTextColor={colors.textLighter}
          value={note}
          onChangeText={(text) => dispatch(setOlderDayNote(text))}
          style={styles.note}
        />
      ) : (
        <>
          <AllergiesNotKnown />
          {items.map((item) => (
            <PreviewItem
              key={item.id}
              item={item}
              isMeal={type === 'meal'}
              onRemove={() => dispatch(setOlderItems(items.filter(({ id }) => id !== item.id)))}
            />
          ))}
          <AddRow tx={kinds[type].add} onPress={() => navigate(Routes.selectFoods)} />
        </>
      )}
    </WizardPage>
  )
}

/** For whom it is. */
function useWhose(): string {
  // Both selectors run on each render, as hooks must, and the log's own baby wins over the active
  // one.
  const active = useAppSelector(selectActiveBabyId)
  return useAppSelector(olderWizard.of).babyId ?? active
}

function Baby() {
  // While the baby is not known, or has an empty name, the row falls back to the common name for
  // that case.
  const { currentData: baby } = useGetBabyQuery(useWhose())
  return (
    <View style={styles.row}>
      <BabyProfileIcon item={baby} size={52} />
      <Text text={baby?.name || translate('common.emptyBabyName')} style={styles.name} />
    </View>
  )
}

function Day() {
  const { push } = useNavigation()
  const { type, calendarKey } = useAppSelector(olderWizard.of)
  // A log without a day shows the key that getCalendarKey gives by default.
  const day = englishFullDate(calendarKey ?? getCalendarKey())
  // It pushes instead of navigating, so a date screen goes on top of this preview even if one lies
  // further down. Its goBack then returns here, with the items untouched.
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={`${translate('tracker.selectDate')}: ${day}`}
      onPress={() => push(Routes.selectDate, { selectedType: type, isAnother: true })}
      style={({ pressed }) => [styles.row, styles.day, pressed && styles.pressed]}
    >
      <CalendarDays size={20} color={colors.brandPrimary} />
      <Text text={day} style={styles.date} />
    </Pressable>
  )
}

/**
 * Renamed because type means the kind of log inside the components above.
 */
const { colors, text: type } = aeroTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...type.semibold.lg, flex: 1, color: colors.brandPrimary },
  day: { minHeight: 48, paddingHorizontal: 16, borderRadius: 12, backgroundColor: colors.backgroundTertiary },
  pressed: { opacity: 0.6 },
  date: { ...type.semibold.base, flex: 1, color: colors.brandPrimary },
  note: {
    ...type.regular.base,
    minHeight: 140,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderPrimary,
    textAlignVertical: 'top',
    color: colors.brandPrimary,
  },
})
