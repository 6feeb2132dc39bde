/*
 * The menu of the profile, whose rows depend on login, connection, developer mode and the version
 * of the experience. Strangers get the language row, and the developer row if that mode is on.
 * Rows that stay usable offline are those that are given no disabled flag, such as language and
 * referral. The row about the experience works out from the migration data where the active baby
 * stands and presents the matching sheet.
 */
import Gift from 'lucide-react-native/icons/gift'
import Globe from 'lucide-react-native/icons/globe'
import Goal from 'lucide-react-native/icons/goal'
import KeyRound from 'lucide-react-native/icons/key-round'
import Rocket from 'lucide-react-native/icons/rocket'
import User from 'lucide-react-native/icons/user'
import UserX from 'lucide-react-native/icons/user-x'
import { View } from 'react-native'
import { NewVersionSheet, OldVersionSheet, useMigrationEligibility } from '@/common/migration'
import { navigate, Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { useOrvantaVersion } from '@/core/rest'
import { isLoggedInSelector } from '@/core/session'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { colors } from '@/ui'
import { MenuListItem } from './MenuListItem'

const ink = colors.palette.primary100

/**
 * Needs nothing from the component, so it stands outside and is not made anew on each render.
 */
function openLanguages() {
  trackMixpanel(MIXPANEL_EVENTS.LanguageModalOpened)
  navigate('LanguageModal')
}

/**
 * While version has no value, both the progress row and the experience row are left out, so
 * neither shows a guess that would change a moment later.
 */
export const ProfileMenu = ({ isOffline }: { isOffline: boolean }) => {
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  const isDeveloper = useAppSelector((state) => state.devMode.isEnabled)
  const language = useLanguage()
  const version = useOrvantaVersion()

  const openProgress = () => {
    trackMixpanel(MIXPANEL_EVENTS.MilestoneMenuItemClicked)
    // The label of the row tests the same version. The two have to change together, or the row
    // would name one screen and open the other.
    navigate(version === 'v3' ? Routes.progress : Routes.milestones)
  }

  return (
    <View>
      {isLoggedIn && (
        <>
          <MenuListItem
            icon={<User size={20} color={ink} />}
            text={translate('profileMenu.yourProfile')}
            disabled={isOffline}
            onPress={() => navigate(Routes.profileUpdate)}
          />
          <MenuListItem
            icon={<KeyRound size={20} color={ink} />}
            text={translate('profileMenu.changePassword')}
            disabled={isOffline}
            onPress={() => navigate(Routes.passwordUpdate)}
          />
        </>
      )}
      <MenuListItem
        icon={<Globe size={20} color={ink} />}
        text={`${translate('profileMenu.language')}: ${language}`}
        onPress={openLanguages}
      />
      {isLoggedIn && (
        <>
          {version && (
            <>
              <MenuListItem
                icon={<Goal size={20} color={ink} />}
                text={translate(version === 'v3' ? 'profileMenu.myProgress' : 'profileMenu.milestones')}
                disabled={isOffline}
                onPress={openProgress}
              />
              <ExperienceItem isOffline={isOffline} />
            </>
          )}
          <MenuListItem
            icon={<UserX size={20} color={ink} />}
            text={translate('profileMenu.deleteAccountLabel')}
            disabled={isOffline}
            onPress={() => navigate(Routes.deleteAccount)}
          />
          <MenuListItem
            icon={<Gift size={20} color={colors.palette.tertiary100} />}
            text={translate('profileMenu.referral')}
            onPress={() => navigate(Routes.referal)}
          />
        </>
      )}
      {isDeveloper && (
        <MenuListItem
          icon={<KeyRound size={20} color={ink} />}
          text="Developer Settings (dev only)"
          onPress={() => navigate(Routes.developerSettings)}
        />
      )}
    </View>
  )
}

/** Says on which experience the baby is, and leads to the other one where there is a way. */
const ExperienceItem = ({ isOffline }: { isOffline: boolean }) => {
  // The eligibility is looked up for the active baby alone, so switching babies can change this
  // row without a new answer from the server.
  const babyId = useAppSelector(selectActiveBabyId)
  const migration = useMigrationEligibility()
  const { migrationData, bottomSheetRef, rollbackBottomSheetRef } = migration
  // The fallback to an empty object lets the destructuring work when the baby is not in the list;
  // both flags are then undefined and the row reads as old.
  const { hasSkill, canRollback } = migrationData?.eligibleBabies?.find((baby) => baby.babyId === babyId) ?? {}
  // Three cases come out of two flags. With hasSkill and canRollback the row says new and opens
  // the rollback sheet; with hasSkill alone it says upToDate and is disabled, as no way leads
  // back; without hasSkill it says old and opens the sheet for the new version.
  const isUpToDate = Boolean(hasSkill && !canRollback)
  const version = isUpToDate ? 'upToDate' : hasSkill ? 'new' : 'old'
  // Without this the row would say old before any answer has come. It has to stay below the hooks,
  // which must run in the same order on every render.
  if (!migrationData) return null

  return (
    <>
      <MenuListItem
        icon={<Rocket size={20} color={ink} />}
        text={translate(`tastara.migration.version.${version}`)}
        disabled={isOffline || isUpToDate}
        onPress={() => (hasSkill ? rollbackBottomSheetRef : bottomSheetRef).current?.present()}
      />
      <NewVersionSheet
        ref={bottomSheetRef}
        onSwitch={migration.handleSwitchToNewVersion}
        later={{ text: translate('tastara.migration.bottomSheet.laterButton'), onPress: migration.handleDismiss }}
      />
      <OldVersionSheet ref={rollbackBottomSheetRef} onSwitch={migration.handleSwitchToOldVersion} />
    </>
  )
}
