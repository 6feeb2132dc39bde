import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { type TranslationKey, useLanguage } from '@/i18n'
import { type AnimatedStyle, AnimatedView, transition } from '@/platform/motion'
import { aeroTheme, Text } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { FILTER_BUTTON, FilterButton } from './FilterButton'

const { colors, text } = aeroTheme

interface SearchTabHeaderProps {
  titleTx: TranslationKey
  /** False: the title has given way, and the filters stand beside a narrower field. */
  isExpanded: boolean
  isFiltered?: boolean
  /** Without it there is nothing to filter. */
  onFilterPress?: () => void
  /** The search field. Let it be a component of its own, so that a key draws nothing else. */
  renderField: (searchAnimatedStyle: StyleProp<AnimatedStyle<ViewStyle>>) => ReactElement
  /** Below the field. */
  children?: ReactNode
}

/** What stands above the list of a tab that searches: its name, the field and the way to the filters. */
export function SearchTabHeader(props: SearchTabHeaderProps) {
  const { titleTx, isExpanded, isFiltered = false, onFilterPress, renderField, children } = props
  const width = useFrameWidth() - 32
  useLanguage()
  const button = onFilterPress && { isFiltered, onPress: onFilterPress }
  return (
    <View style={styles.header}>
      <AnimatedView
        aria-hidden={!isExpanded}
        style={[styles.titleRow, moving, isExpanded ? styles.titleShown : styles.titleHidden]}
      >
        <View style={styles.titlePlace}>
          <Text accessibilityRole="header" tx={titleTx} style={styles.title} />
        </View>
        {button && <FilterButton {...button} isShown={isExpanded} />}
      </AnimatedView>
      <View>
        {renderField([moving, { width: isExpanded || !button ? width : width - 46 }])}
        {button && (
          <AnimatedView
            aria-hidden={isExpanded}
            style={[styles.side, moving, isExpanded ? styles.sideHidden : styles.sideShown]}
          >
            <FilterButton {...button} isShown={!isExpanded} />
          </AnimatedView>
        )}
      </View>
      {children}
    </View>
  )
}

const moving = transition(200, ['opacity', 'transform', 'maxHeight', 'marginBottom', 'width'], 'ease-out')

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
  // As high as the filters, which not every tab has: the field stays in its place from tab to tab.
  titlePlace: { flexShrink: 1, minHeight: FILTER_BUTTON, justifyContent: 'center' },
  title: { ...text.semibold['3xl'], color: colors.brandPrimary },
  side: { position: 'absolute', top: 4, right: 0 },
  sideShown: { opacity: 1, transform: [{ translateY: 0 }] },
  sideHidden: { opacity: 0, transform: [{ translateY: -60 }], pointerEvents: 'none' },
})
