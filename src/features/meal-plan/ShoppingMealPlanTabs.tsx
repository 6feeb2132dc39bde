/*
 * Draws the header shared by the meal plan and the shopping list: an optional title row, a pair of
 * tabs and, on the plan side, a sheet that explains the plan. The component holds no tab state of
 * its own: a press goes out through setActiveTab, and the new activeTab comes back in as a prop.
 * The title row has one action for each side, sharing the given lines on the list and opening the
 * sheet on the plan. The sheet is driven through a ref, so opening and closing it sets no state
 * here.
 */
import ClipboardList from 'lucide-react-native/icons/clipboard-list'
import Info from 'lucide-react-native/icons/info'
import Share from 'lucide-react-native/icons/share'
import ShoppingCart from 'lucide-react-native/icons/shopping-cart'
import { Pressable, StyleSheet, View } from 'react-native'
import type { ShoppingListLine } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { getScreenWidth, share } from '@/platform'
import { AeroBottomSheet, AeroButton, aeroTheme, growth, isTextLarge, Text, useBottomSheetModalRef } from '@/ui'
import { PageTitle } from './PageTitle'

type Tab = 'mealPlan' | 'shoppingList'

/**
 * The title row picks its text by position, 0 for the plan and 1 for the list, so the order
 * matters beyond the order of the pills. The const assertion keeps each tab a literal, which lets
 * it be passed to setActiveTab as a Tab.
 */
const sides = [
  { tab: 'mealPlan', title: 'tastara.mealPlanTab.title', Icon: ClipboardList },
  { tab: 'shoppingList', title: 'tastara.shoppingListTab.title', Icon: ShoppingCart },
] as const

/** The words come first. */
const hasRoomForIcons = () => getScreenWidth() >= 350 && !isTextLarge()

/**
 * A caller that passes no lines is treated like one with an empty list: the share button is drawn
 * but disabled.
 */
const NOTHING: readonly ShoppingListLine[] = []

interface ShoppingMealPlanTabsProps {
  activeTab: Tab
  setActiveTab: (tab: Tab) => void
  /** The title shows only with it. */
  onBackPress?: () => void
  /** What is still to be bought. */
  shoppingListItems?: readonly ShoppingListLine[]
}

/** The header of plan and list: turns from one to the other, shares the list and explains the plan. */
export function ShoppingMealPlanTabs(props: ShoppingMealPlanTabsProps) {
  const { activeTab, setActiveTab, onBackPress, shoppingListItems = NOTHING } = props
  const sheet = useBottomSheetModalRef()
  useLanguage()
  // Besides the title, this decides whether the help button and its sheet are mounted. Both hang
  // on the same flag, so the button never stands there without a sheet to present.
  const isPlan = activeTab === 'mealPlan'
  return (
    <View style={styles.header}>
      {onBackPress && (
        <PageTitle title={translate(sides[isPlan ? 0 : 1].title)} onBack={onBackPress}>
          {activeTab === 'shoppingList' && <ShareButton lines={shoppingListItems} />}
          {isPlan && (
            <Pressable
              accessibilityRole="button"
              aria-label={translate('spoken.help')}
              hitSlop={12}
              onPress={() => sheet.current?.present()}
            >
              <Info size={20} color={colors.brandPrimary} />
            </Pressable>
          )}
        </PageTitle>
      )}
      <View accessibilityRole="tablist" style={styles.pills}>
        {sides.map(({ tab, title, Icon }) => {
          const isActive = tab === activeTab
          // Icon and label share one ink: white on the filled active pill, the brand colour on the
          // other.
          const ink = isActive ? '#FFFFFF' : colors.brandPrimary
          return (
            <Pressable
              key={tab}
              accessibilityRole="tab"
              aria-selected={isActive}
              hitSlop={{ top: 2, bottom: 2 }}
              onPress={() => setActiveTab(tab)}
              style={({ pressed }) => [styles.pill, isActive && styles.active, pressed && styles.pressed]}
            >
              {hasRoomForIcons() && <Icon size={16} color={ink} />}
              <Text
                numberOfLines={1}
                maxFontSizeMultiplier={growth.mark}
                text={translate(title)}
                style={[styles.label, { color: ink }]}
              />
            </Pressable>
          )
        })}
      </View>
      {isPlan && (
        <AeroBottomSheet
          bottomSheetRef={sheet}
          icon={<Info size={24} color={colors.brandPrimary} />}
          title={translate('tastara.mealPlanTab.infoBottomSheet.title')}
          bottomSheetActions={<AeroButton text={translate('common.accept')} onPress={() => sheet.current?.dismiss()} />}
        >
          <View style={styles.paragraphs}>
            {(['text1', 'text2', 'text3'] as const).map((paragraph) => (
              <Text key={paragraph} tx={`tastara.mealPlanTab.infoBottomSheet.${paragraph}`} style={styles.paragraph} />
            ))}
          </View>
        </AeroBottomSheet>
      )}
    </View>
  )
}

/**
 * A title 'Carrots' with the lineUnit '2 pieces' gives '• Carrots - 2 pieces'. A missing or empty
 * lineUnit gives just '• Carrots', without a dangling dash.
 */
const entryOf = ({ title, lineUnit }: ShoppingListLine) => `• ${lineUnit ? `${title} - ${lineUnit}` : title}`

function ShareButton({ lines }: { lines: readonly ShoppingListLine[] }) {
  // An empty list disables the press itself as well as greying the icon, so a message made of the
  // introduction alone can't be sent from here.
  const isEmpty = lines.length === 0
  const shareList = () => {
    // The introduction is the first element of the array, so the blank line that separates the
    // entries also follows it. Two lines to buy make three blocks of text.
    const message = [translate('tastara.shoppingListTab.shareMessage'), ...lines.map(entryOf)].join('\n\n')
    // Who gets no sheet sees that nothing has opened.
    share({ message }).catch(() => undefined)
  }
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={translate('spoken.share')}
      aria-disabled={isEmpty}
      disabled={isEmpty}
      hitSlop={12}
      onPress={shareList}
    >
      <Share size={20} color={isEmpty ? colors.textLighter : colors.brandPrimary} />
    </Pressable>
  )
}

/**
 * The components above read these only when they render, after the whole module has run. The
 * styles below read them at once, so this line has to stay before them.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  header: { paddingBottom: 12 },
  pills: { flexDirection: 'row', gap: 8, marginHorizontal: 20 },
  pill: {
    flex: 1,
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.brandPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  active: { backgroundColor: colors.brandPrimary },
  pressed: { opacity: 0.8 },
  label: { ...text.semibold.sm, flexShrink: 1 },
  paragraphs: { gap: 16 },
  paragraph: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
})
