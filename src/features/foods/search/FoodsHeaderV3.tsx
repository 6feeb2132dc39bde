import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated'
import { navigate } from '@/core/navigation'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroSearchBar, aeroTheme, Text } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { isFiltered } from './actions'
import { useFoodsTabContext } from './FoodsTabContext'
import { useSearchField } from './useSearchField'

const { colors, text } = aeroTheme

function FilterButton({ isShown }: { isShown: boolean }) {
  const isActive = useAppSelector(isFiltered)
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={translate('filters.heading')}
      disabled={!isShown}
      hitSlop={4}
      onPress={() => navigate('FiltersModal', { isExploreTab: false })}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <SlidersHorizontal size={20} color={colors.iconPrimary} />
      {isActive && <View style={styles.dot} />}
    </Pressable>
  )
}

/** Apart from the rest of the header, so that a key draws only the field again. */
function SearchField({ width }: { width: number }) {
  const field = useSearchField()
  useLanguage()
  return (
    <AeroSearchBar
      placeholder={translate('search.searchPlaceholder')}
      {...field}
      searchAnimatedStyle={[moving, { width }]}
    />
  )
}

export function FoodsHeaderV3() {
  const { areFiltersVisible } = useFoodsTabContext()
  const width = useFrameWidth() - 32
  useLanguage()
  return (
    <View style={styles.header}>
      <Animated.View
        aria-hidden={!areFiltersVisible}
        style={[styles.titleRow, moving, areFiltersVisible ? styles.titleShown : styles.titleHidden]}
      >
        <Text accessibilityRole="header" tx="common.foods" style={styles.title} />
        <FilterButton isShown={areFiltersVisible} />
      </Animated.View>
      <View>
        <SearchField width={areFiltersVisible ? width : width - 46} />
        <Animated.View
          aria-hidden={areFiltersVisible}
          style={[styles.side, moving, areFiltersVisible ? styles.sideHidden : styles.sideShown]}
        >
          <FilterButton isShown={!areFiltersVisible} />
        </Animated.View>
      </View>
    </View>
  )
}

const moving = {
  transitionProperty: ['opacity', 'transform', 'maxHeight', 'marginBottom', 'width'],
  transitionDuration: 200,
  transitionTimingFunction: 'ease-out',
} satisfies CSSTransitionProperties

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, backgroundColor: colors.backgroundPrimary },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The icon, not the room around it, ends where the search field does.
    marginRight: -9,
    overflow: 'hidden',
  },
  titleShown: { opacity: 1, maxHeight: 100, marginBottom: 6, transform: [{ translateY: 0 }] },
  titleHidden: {
    opacity: 0,
    maxHeight: 0,
    marginBottom: 0,
    transform: [{ translateY: -20 }],
    pointerEvents: 'none',
  },
  title: { ...text.semibold['3xl'], color: colors.brandPrimary },
  button: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  dot: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: colors.brandAccentRust,
  },
  side: { position: 'absolute', top: 4, right: 0 },
  sideShown: { opacity: 1, transform: [{ translateY: 0 }] },
  sideHidden: { opacity: 0, transform: [{ translateY: -60 }], pointerEvents: 'none' },
})
