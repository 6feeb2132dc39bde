/*
 * Fills the shared sheet layout with the words and pictures of three offers: the move to the
 * current experience, the way back, and the move made to add a baby. No sheet moves anyone by
 * itself; the switch is the caller's handler. The link to the article and the plain ways out work
 * through the same ref by which the caller opens the sheet.
 */
import type { RefObject } from 'react'
import { navigate, Routes } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import type { SheetHandle } from '@/ui'
import { AeroMigrationBottomSheet, type MigrationSheetButton } from './AeroMigrationBottomSheet'
import { MigrationIcon } from './MigrationIcon'

/** The article that presents the current experience. */
const NEW_EXPERIENCE = '4ARu45vEjGovqxaR7pelJH'

/**
 * Replaces the icon's default of 120 in all three sheets.
 */
const PICTURE = 130

interface SheetProps {
  /**
   * An object and not a callback, because the handlers here read its current value themselves.
   */
  ref: RefObject<SheetHandle | null>
  /**
   * Has to close the sheet too, as nothing here does so on a switch.
   */
  onSwitch: () => void
}

/**
 * Takes the ref and not the sheet, because the sheet may not be mounted yet when the handler is
 * made; it is looked up at the press.
 */
const readMore = (sheet: SheetProps['ref']) => () => {
  sheet.current?.dismiss()
  navigate(Routes.article, { id: NEW_EXPERIENCE })
}

/** Offers the move to the current experience; only the way out is worded differently from screen to screen. */
export const NewVersionSheet = ({
  ref,
  onSwitch,
  later,
  onDismiss,
}: SheetProps & { later: MigrationSheetButton; onDismiss?: () => void }) => {
  useLanguage()
  // The variant comes after the spread, so the way out stays tertiary whatever the caller put in
  // it. onDismiss also follows a switch or the link, so it can't be read as a refusal.
  return (
    <AeroMigrationBottomSheet
      ref={ref}
      icon={<MigrationIcon variant="love" size={PICTURE} showPlusIcon={false} />}
      title={translate('tastara.migration.bottomSheet.title')}
      description={translate('tastara.migration.bottomSheet.description')}
      listItems={[
        { text: translate('tastara.migration.bottomSheet.feature1') },
        { text: translate('tastara.migration.bottomSheet.feature2') },
        { text: translate('tastara.migration.bottomSheet.feature3') },
      ]}
      description2={translate('tastara.migration.bottomSheet.description2')}
      footerText={translate('tastara.migration.bottomSheet.footerText')}
      footerLinkText={translate('tastara.migration.bottomSheet.exploreLink')}
      onFooterLinkPress={readMore(ref)}
      buttons={[
        { text: translate('tastara.migration.bottomSheet.switchButton'), onPress: onSwitch },
        { ...later, variant: 'tertiary' },
      ]}
      onDismiss={onDismiss}
    />
  )
}

/**
 * Has neither list nor footer and asks for 73% of the height, which a low screen raises to 88%.
 */
export const OldVersionSheet = ({ ref, onSwitch }: SheetProps) => {
  useLanguage()
  return (
    <AeroMigrationBottomSheet
      ref={ref}
      snapPoint="73%"
      icon={<MigrationIcon variant="sad" size={PICTURE} showPlusIcon={false} />}
      title={translate('tastara.migration.rollback.title')}
      description={translate('tastara.migration.rollback.description')}
      buttons={[
        { text: translate('tastara.migration.rollback.switchButton'), onPress: onSwitch },
        {
          text: translate('tastara.migration.rollback.laterButton'),
          variant: 'tertiary',
          onPress: () => ref.current?.dismiss(),
        },
      ]}
    />
  )
}

/** A baby can only be added on the current experience, so the others move along. */
export const NewBabySheet = ({ ref, onSwitch }: SheetProps) => {
  useLanguage()
  // The plus badge stays on here, by the icon's default.
  return (
    <AeroMigrationBottomSheet
      ref={ref}
      icon={<MigrationIcon variant="teddybear" size={PICTURE} />}
      title={translate('tastara.migration.fromNewBaby.title')}
      description={translate('tastara.migration.fromNewBaby.description')}
      footerText={translate('tastara.migration.fromNewBaby.footerText')}
      footerLinkText={translate('tastara.migration.fromNewBaby.exploreLink')}
      onFooterLinkPress={readMore(ref)}
      buttons={[
        { text: translate('tastara.migration.fromNewBaby.switchButton'), onPress: onSwitch },
        {
          text: translate('tastara.migration.fromNewBaby.laterButton'),
          variant: 'tertiary',
          // Only closes this sheet; the automatic offer isn't told, so that one may still come.
          onPress: () => ref.current?.dismiss(),
        },
      ]}
    />
  )
}
