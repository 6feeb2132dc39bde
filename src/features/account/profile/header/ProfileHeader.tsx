/*
 * Shows the active baby on the profile and leads to its page, to the switcher sheet and to adding
 * another baby. The active id comes from the store and its record from a query, whose state
 * decides between a spinner, the baby and a retry strip. Both sheets are rendered in every one of
 * these states, so their refs can be used whichever is showing. The switcher calls back into
 * addBaby, which closes it and then opens either the create screen or the sheet offering the new
 * version.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { StyleSheet, View } from 'react-native'
import { AvatarRing } from '@/common/babies/AvatarRing'
import { NewBabySheet, useMigrationEligibility } from '@/common/migration'
import { navigate, Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { answerOnly, known, useGetBabyQuery, useLazyGetMigrationEligibilityQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { getAgePhrase, isISODate, translate, useLanguage } from '@/i18n'
import { type BabyRecord, getRingColor } from '@/model/babies'
import { getScreenWidth } from '@/platform'
import { Button, ErrorHandler, Loading, RetryStrip, Text, TouchableOpacity, tw, useBottomSheetModalRef } from '@/ui'
import { SwitchBabySheet } from './SwitchBabySheet'

/** Two sheets at once would fight over the screen. */
const BETWEEN_SHEETS = 300

/**
 * When the record cannot be had, the view button goes but the switch button stays, so the parent
 * can still move to another baby.
 */
export const ProfileHeader = () => {
  const babyId = useAppSelector(selectActiveBabyId)
  const baby = known(useGetBabyQuery(babyId, answerOnly()))
  const switcher = useBottomSheetModalRef()
  const migration = useMigrationEligibility({ navigateToAfterMigration: 'babyCreate' })
  const { migrationData, bottomSheetCreateBabyRef } = migration
  const [askForEligibility] = useLazyGetMigrationEligibilityQuery()
  useLanguage()

  // A missing id and the id '0' go to the create screen in update mode, any other to the update
  // screen: '17' opens babyUpdate, '0' opens babyCreate.
  const openBaby = () => {
    if (babyId && babyId !== '0') navigate(Routes.babyUpdate, { id: babyId })
    else navigate(Routes.babyCreate, { id: babyId, mode: 'update' })
  }
  const openSwitcher = () => switcher.current?.present()

  const addBaby = async () => {
    trackMixpanel(MIXPANEL_EVENTS.ClickedAddBaby)
    // Closed before anything is awaited, because both outcomes below put something else on the
    // screen.
    switcher.current?.dismiss()
    // Eligibility that the hook already holds is used without a request. Otherwise it is asked for
    // now, and unwrap turns a failed answer into an exception, so that neither the create screen
    // nor the offer opens.
    try {
      // The offer has no way back, so it is made only to those who are known to be on the older experience.
      const { eligibleBabies } = migrationData ?? (await whileBusy(() => askForEligibility().unwrap()))
      const isCurrent = eligibleBabies?.find((entry) => entry.babyId === babyId)?.hasSkill
      // The timer starts when the answer is there, not when the switcher is dismissed. The pause
      // is thus at least 300 ms: after a request of 500 ms the offer comes about 800 ms after the
      // press.
      if (isCurrent) navigate(Routes.babyCreate, { mode: 'create' })
      else setTimeout(() => bottomSheetCreateBabyRef.current?.present(), BETWEEN_SHEETS)
    } catch (error) {
      // A failed eligibility request ends here with a message. The switcher is already closed by
      // then, so another try starts from opening it again.
      ErrorHandler({ text1: translate('library.errorTitle'), text2: translate('library.errorMessage'), error })
    }
  }

  return (
    <View style={styles.block}>
      {baby.state === 'loading' ? (
        <Loading />
      ) : (
        <>
          {baby.state === 'known' ? (
            <Baby baby={baby.data} onPress={openBaby} onNamePress={openSwitcher} />
          ) : (
            <RetryStrip text={translate('library.errorTitle')} onRetry={baby.retry} />
          )}
          <View style={[styles.buttons, { gap: getScreenWidth() < 360 ? 12 : 20 }]}>
            {baby.state === 'known' && (
              <Button
                tx="common.viewBaby"
                icon={ArrowRight}
                iconPosition="right"
                onPress={openBaby}
                style={styles.button}
                containerStyleSx={styles.buttonPlace}
              />
            )}
            <Button
              tx="common.switchBaby"
              variant="outline"
              icon={ChevronDown}
              iconPosition="right"
              onPress={openSwitcher}
              style={styles.button}
              containerStyleSx={styles.buttonPlace}
            />
          </View>
        </>
      )}
      <SwitchBabySheet ref={switcher} onAdd={addBaby} />
      <NewBabySheet ref={bottomSheetCreateBabyRef} onSwitch={migration.handleSwitchToNewVersionFromCreateBaby} />
    </View>
  )
}

interface BabyProps {
  baby: BabyRecord
  onPress: () => void
  onNamePress: () => void
}

/**
 * The picture and the name do different things: the picture opens the baby, the name opens the
 * switcher. An empty name is replaced by a placeholder text, which also keeps something there to
 * press, and the age is left out unless dob is an ISO date.
 */
const Baby = ({ baby, onPress, onNamePress }: BabyProps) => (
  <>
    <TouchableOpacity accessibilityRole="button" aria-label={translate('common.viewBaby')} onPress={onPress}>
      <AvatarRing icon={baby.icon} color={getRingColor(baby)} size={60} borderWidth={3} />
    </TouchableOpacity>
    <Text
      accessibilityRole="button"
      text={baby.name || translate('common.emptyBabyName')}
      onPress={onNamePress}
      style={[tw('font-sofia-bold text-lg text-primary text-center'), styles.name]}
    />
    {isISODate(baby.dob) && (
      <Text text={getAgePhrase(baby.dob)} style={tw('font-sofia text-sm text-gray-300 text-center')} />
    )}
  </>
)

/**
 * The negative margin of the name gives back most of what its padding adds: 24 points more to
 * press, but just 8 more in the layout.
 */
const styles = StyleSheet.create({
  block: { minHeight: 140, paddingVertical: 16, alignItems: 'center', justifyContent: 'center' },
  // High enough for a finger.
  name: { marginVertical: -8, paddingTop: 16, paddingBottom: 8 },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: 16,
    paddingHorizontal: 16,
  },
  buttonPlace: { maxWidth: 160 },
  button: { flexGrow: 1, minHeight: 44, paddingVertical: 1, borderRadius: 12, paddingHorizontal: 12 },
})
