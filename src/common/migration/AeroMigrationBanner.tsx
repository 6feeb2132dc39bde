/*
 * Shows a card with a close button and a link that opens the sheet offering the move. Its data,
 * handlers and sheet ref come from one hook: closing the card tells the service, while the sheet's
 * way out only closes the sheet and ends the automatic offer. Nothing is drawn until the data ask
 * for the banner.
 */
import Rocket from 'lucide-react-native/icons/rocket'
import X from 'lucide-react-native/icons/x'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Text } from '@/ui'
import { NewVersionSheet } from './sheets'
import { useMigrationEligibility } from './useMigrationEligibility'

const { colors, text } = aeroTheme

/** Announces the current experience on the older home. */
export const AeroMigrationBanner = () => {
  const babyId = useAppSelector(selectActiveBabyId)
  // Each use of the hook makes its own refs, so the link and the sheet below have to share this
  // one call.
  const migration = useMigrationEligibility()
  const { migrationData, isDismissingBanner, bottomSheetRef } = migration
  // Undefined when the active baby isn't in the list; then the service's flag alone decides.
  const isCurrent = migrationData?.eligibleBabies?.find((baby) => baby.babyId === babyId)?.hasSkill
  // Stands before the early return, since React needs the same hooks in the same order on every
  // render.
  useLanguage()
  if (!migrationData?.shouldShowDismissBanner || isCurrent) return null

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Rocket size={20} color={colors.brandPrimary} />
        <Text text={translate('tastara.migration.banner.title')} style={styles.title} />
        <Pressable
          accessibilityRole="button"
          aria-label={translate('spoken.close')}
          disabled={isDismissingBanner}
          hitSlop={8}
          onPress={migration.handleDismissBanner}
          style={styles.close}
        >
          {isDismissingBanner ? (
            <ActivityIndicator size="small" color={colors.brandPrimary} />
          ) : (
            <X size={20} color={colors.brandPrimary} />
          )}
        </Pressable>
      </View>
      <Text text={translate('tastara.migration.banner.description')} style={styles.description} />
      <Pressable accessibilityRole="button" hitSlop={12} onPress={() => bottomSheetRef.current?.present()}>
        <Text text={translate('tastara.migration.banner.cta')} style={styles.action} />
      </Pressable>
      <NewVersionSheet
        ref={bottomSheetRef}
        onSwitch={migration.handleSwitchToNewVersion}
        later={{
          text: translate('tastara.migration.banner.cancelButton'),
          onPress: migration.handleDismiss,
        }}
      />
    </View>
  )
}

/**
 * The title takes all the room left in the row, which keeps the close button at the right edge
 * however short the text is.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderRadius: 8,
    backgroundColor: colors.backgroundSecondary,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...text.semibold.base, flex: 1, color: colors.brandPrimary },
  close: { padding: 4 },
  description: { ...text.regular.sm, lineHeight: 18, marginTop: 10, color: colors.brandPrimary },
  action: { ...text.semibold.base, marginTop: 14, marginBottom: 4, color: colors.brandPrimary },
})
