/*
 * Shows the two kinds of bottom sheet, each opened by a button through a ref. The sheets are drawn
 * once beside the samples and stay in the tree; buttons call `present` and `dismiss` on the refs
 * instead of changing state. Two of the four sheets report their dismissal to a shared counter,
 * which the page prints so that the callback can be watched. The sheets differ in content: short,
 * long, with a text field, and with fixed heights.
 */
import Info from 'lucide-react-native/icons/info'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { AeroButton } from '@/ui/buttons'
import { AeroSearchBar } from '@/ui/fields'
import { Image, imageRegistry } from '@/ui/pictures'
import {
  AeroBottomSheet,
  AeroBottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetScrollView,
  BottomSheetView,
  type SheetHandle,
  useBottomSheetModalRef,
} from '@/ui/sheets'
import { Text } from '@/ui/text'
import { aeroTheme, colors } from '@/ui/tokens'
import { Sample } from '../Sample'

/**
 * Serves as a supply of distinct keys: the long sheet repeats one text eight times, once for each
 * entry, to get a tall body.
 */
const foods = ['peanut', 'egg', 'dairy', 'sesame', 'fish', 'gluten', 'soy', 'nut'] as const

/**
 * Each entry completes a translation key and is also the React key of its row, so entries have to
 * be unique; 'cup' and 'cups' are separate ones.
 */
const units = ['cups', 'pieces', 'tbsp', 'tsp', 'oz', 'lb', 'g', 'kg', 'ml', 'l', 'cup', 'piece'] as const

/**
 * Takes the ref itself and reads `current` at the press, because the ref is still empty while the
 * buttons are first drawn. A press before the sheet is attached does nothing.
 */
const Open = ({ name, sheet }: { name: string; sheet: React.RefObject<SheetHandle | null> }) => (
  <AeroButton variant="secondary" text={name} onPress={() => sheet.current?.present()} />
)

export const SheetsPage = () => {
  const aero = useBottomSheetModalRef()
  const long = useBottomSheetModalRef()
  const plain = useBottomSheetModalRef()
  const points = useBottomSheetModalRef()
  // Lives in the page rather than in the sheet, so the typed text isn't tied to the sheet's
  // content being mounted.
  const [name, setName] = useState('')
  // Counts dismissals of the `aero` and `plain` sheets together; `long` and `points` have no
  // `onDismiss` and leave it alone. The updater form adds to the latest count, so two dismissals
  // in quick succession give 2, not 1.
  const [closes, setCloses] = useState(0)
  // The first button in the `long` sheet presents `aero` without dismissing `long`, which shows
  // one sheet opened from another. Focusing the search field moves `plain` to 85% of the height.
  // The `points` sheet turns dynamic sizing off, so its stops are the two in `snapPoints`, and its
  // twelve rows sit in a scroll view for when they don't fit.
  return (
    <>
      <Sample name="AeroBottomSheet">
        <Open name={translate('tastara.mealPlanTab.infoBottomSheet.title')} sheet={aero} />
        <Open name={translate('tastara.migration.bottomSheet.title')} sheet={long} />
      </Sample>
      <Sample name="BottomSheetModal">
        <Open name={translate('tastara.recipesTab.listsTab.createListBottomSheet.title')} sheet={plain} />
        <Open name={translate('filters.heading')} sheet={points} />
        <Text size="sm" text={`onDismiss: ${closes}`} />
      </Sample>

      <AeroBottomSheet
        bottomSheetRef={aero}
        icon={<Info size={24} color={aeroTheme.colors.infoPrimary} />}
        title={translate('tastara.mealPlanTab.infoBottomSheet.title')}
        bottomSheetActions={<AeroButton text={translate('common.gotIt')} onPress={() => aero.current?.dismiss()} />}
        onDismiss={() => setCloses((count) => count + 1)}
      >
        <Text style={styles.body} text={translate('tastara.recipesTab.listsTab.createListBottomSheet.description')} />
      </AeroBottomSheet>

      <AeroBottomSheet
        bottomSheetRef={long}
        customHeader={<Image source={imageRegistry.migrationLove} style={styles.picture} />}
        title={translate('tastara.migration.bottomSheet.title')}
        bottomSheetActions={
          <>
            <AeroButton text={translate('common.continueLogin')} onPress={() => aero.current?.present()} />
            <AeroButton variant="tertiary" text={translate('common.cancel')} onPress={() => long.current?.dismiss()} />
          </>
        }
      >
        {foods.map((food) => (
          <Text key={food} style={styles.body} text={translate('walkthrough.tracker.header')} />
        ))}
      </AeroBottomSheet>

      <BottomSheetModal
        ref={plain}
        backdropComponent={AeroBottomSheetBackdrop}
        onDismiss={() => setCloses((count) => count + 1)}
      >
        <BottomSheetView style={styles.content}>
          <Text
            variant="title2Emphasized"
            text={translate('tastara.recipesTab.listsTab.createListBottomSheet.title')}
          />
          <AeroSearchBar
            searchValue={name}
            onTextChange={setName}
            onFocus={() => plain.current?.snapToPosition('85%')}
          />
          <AeroButton text={translate('common.save')} onPress={() => plain.current?.dismiss()} />
        </BottomSheetView>
      </BottomSheetModal>

      <BottomSheetModal ref={points} enableDynamicSizing={false} snapPoints={['50%', '85%']}>
        <BottomSheetScrollView contentContainerStyle={styles.content}>
          {units.map((unit) => (
            <View key={unit} style={styles.row}>
              <Text variant="subhead" text={translate(`tastara.shoppingListQuantities.units.${unit}`)} />
            </View>
          ))}
        </BottomSheetScrollView>
      </BottomSheetModal>
    </>
  )
}

/**
 * The base text style is spread first, so the colour and alignment after it win.
 */
const styles = StyleSheet.create({
  body: { ...aeroTheme.text.regular.base, color: aeroTheme.colors.textLighter, textAlign: 'center' },
  picture: { width: 72, height: 72 },
  content: { padding: 24, paddingBottom: 40, gap: 20 },
  row: { paddingBottom: 12, borderBottomWidth: 1, borderColor: colors.separator },
})
