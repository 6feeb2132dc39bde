/*
 * Lists actions in a bottom sheet that the caller owns: it holds the ref, opens the sheet through
 * it and passes the rows to show. A pressed row runs its own callback, and the sheet is then
 * dismissed through the same ref.
 */
import type { ComponentType, RefObject } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { AeroBottomSheetBackdrop, aeroTheme, BottomSheetModal, BottomSheetView, type SheetHandle, Text } from '@/ui'

const { colors, text } = aeroTheme

export type ActionBottomSheetItem = {
  /**
   * Also the React key of the row, so no two items of one sheet may share a title.
   */
  title: string
  /**
   * Takes a component, not an element: the sheet sets the size and colour itself and passes the
   * fill 'none' unless the icon is to be filled.
   */
  icon: ComponentType<{ size?: number; color?: string; fill?: string }>
  /** Draws the icon filled. */
  iconFullfilled?: boolean
  onPress: () => void
}

interface ActionBottomSheetProps {
  sheet: RefObject<SheetHandle | null>
  items: readonly ActionBottomSheetItem[]
  onDismiss?: () => void
}

/** What can be done with a food or a meal. A press starts the action and closes the sheet. */
export function ActionBottomSheet({ sheet, items, onDismiss }: ActionBottomSheetProps) {
  useLanguage()
  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel={translate('spoken.actions')}
      backdropComponent={AeroBottomSheetBackdrop}
      onDismiss={onDismiss}
    >
      <BottomSheetView style={styles.content}>
        {items.map(({ title, icon: Icon, iconFullfilled, onPress }) => (
          <Pressable
            key={title}
            accessibilityRole="button"
            onPress={() => {
              // Runs before the sheet is told to close and isn't awaited, so slow work goes on
              // while the sheet goes away. If it throws, the line below isn't reached.
              onPress()
              sheet.current?.dismiss()
            }}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Icon size={24} color={colors.brandPrimary} fill={iconFullfilled ? colors.brandPrimary : 'none'} />
            <Text text={title} style={styles.title} />
          </Pressable>
        ))}
      </BottomSheetView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: 24, paddingHorizontal: 8 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, borderRadius: 12 },
  pressed: { backgroundColor: colors.backgroundSecondary },
  title: { ...text.regular.base, flexShrink: 1, color: colors.brandPrimary },
})
