/*
 * Joins the service's answer about moving with the refs and handlers for a screen's sheets. A
 * sheet's handler closes it, ends the automatic offer that all screens share and, if the parent
 * agreed, opens the loading screen with the direction and the place to end.
 */
import { useRef } from 'react'
import { navigate, Routes, type ScreenParams } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { useDismissMigrationBannerMutation, useGetMigrationEligibilityQuery } from '@/core/rest'
import type { SheetHandle } from '@/ui'
import { automaticOffer } from './automaticOffer'

/** Where a move ends. */
export type MigrationTarget = 'home' | 'babyCreate'
export type MigrationParams = ScreenParams['migrationLoading']

/**
 * Uses no hook and closes nothing; the handlers below dismiss their sheet before they call it.
 */
export function switchToNewVersion(navigateToAfterMigration: MigrationTarget): void {
  logCustomEvent(BRAZE_EVENTS.Clicked_on_switch_to_new_version)
  navigate(Routes.migrationLoading, { migrationType: 'toNew', navigateToAfterMigration })
}

/** Whether the account may move between the experiences, and the sheets in which a screen offers it. */
export function useMigrationEligibility({
  navigateToAfterMigration = 'home',
}: {
  navigateToAfterMigration?: MigrationTarget
} = {}) {
  const { data: migrationData, isLoading } = useGetMigrationEligibilityQuery()
  const [dismissBanner, banner] = useDismissMigrationBannerMutation()
  // A ref that the screen attaches to no sheet stays null, and dismissing through it does nothing.
  const bottomSheetRef = useRef<SheetHandle>(null)
  const rollbackBottomSheetRef = useRef<SheetHandle>(null)
  const bottomSheetCreateBabyRef = useRef<SheetHandle>(null)

  return {
    migrationData,
    isDismissingBanner: isLoading || banner.isLoading,
    bottomSheetRef,
    rollbackBottomSheetRef,
    bottomSheetCreateBabyRef,
    // Closing the offer also marks it as made, so no screen plans it again until it is reset.
    handleDismiss: () => {
      bottomSheetRef.current?.dismiss()
      automaticOffer.close()
    },
    handleSwitchToNewVersion: () => {
      bottomSheetRef.current?.dismiss()
      automaticOffer.close()
      switchToNewVersion(navigateToAfterMigration)
    },
    handleSwitchToNewVersionFromCreateBaby: () => {
      bottomSheetCreateBabyRef.current?.dismiss()
      automaticOffer.close()
      switchToNewVersion(navigateToAfterMigration)
    },
    // Navigates directly, since switchToNewVersion would report a move in the other direction.
    handleSwitchToOldVersion: () => {
      rollbackBottomSheetRef.current?.dismiss()
      automaticOffer.close()
      navigate(Routes.migrationLoading, { migrationType: 'toOld', navigateToAfterMigration })
    },
    /** A refusal leaves the banner where it is; the next look at the eligibility decides. */
    handleDismissBanner: () => void dismissBanner(),
  }
}
