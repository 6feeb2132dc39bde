/*
 * Dresses the kit's `TextInput` as a search field, with a magnifier that submits before the text
 * and a cross that clears after it. It holds no state: the text comes in as `value`, and edits,
 * submits and clears go out as callbacks. The store's offline flag decides whether the field can
 * be edited.
 */
import Search from 'lucide-react-native/icons/search'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { Icon } from '../pictures/Icon'
import { colors } from '../tokens/colors'
import { spacing } from '../tokens/spacing'
import { TextInput } from './TextInput'

export interface SearchInputProps {
  /**
   * Missing text counts as empty, which also hides the cross.
   */
  value?: string
  onTextChange?: (text: string) => void
  /**
   * Called by the return key and by the magnifier alike.
   */
  onSubmit?: () => void
  /** The field doesn't empty itself: the caller resets its text, and its results with it. */
  onClearSearch?: () => void
  placeholderText?: string
  onFocus?: () => void
  onBlur?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

/** A search field that takes no typing while the device is offline. */
export function SearchInput(props: SearchInputProps) {
  const { value = '', onTextChange, onSubmit, onClearSearch, placeholderText = 'Search', containerStyle } = props
  // Being offline only switches off `editable`, which `TextInput` also shows by fading the whole
  // field; the magnifier and the cross keep their handlers.
  const isOffline = useAppSelector((state) => state.ui.isOffline)
  useLanguage()
  // Without text an empty `View` stands in for the cross. It still counts as an `append`, so
  // `TextInput` keeps its wrapper there whether or not anything is typed.
  return (
    <View style={[styles.frame, containerStyle]}>
      <TextInput
        variant="secondary"
        height={48}
        containerStyle={styles.field}
        value={value}
        onChangeText={(text) => onTextChange?.(text)}
        onSubmitEditing={() => onSubmit?.()}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
        editable={!isOffline}
        placeholder={placeholderText}
        placeholderTextColor={colors.palette.primary100}
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="search"
        icon={
          <Pressable accessibilityRole="button" aria-label={translate('spoken.search')} hitSlop={12} onPress={onSubmit}>
            <Search size={20} color={colors.palette.primary100} />
          </Pressable>
        }
        append={
          value ? (
            <Pressable
              accessibilityRole="button"
              aria-label={translate('spoken.clear')}
              hitSlop={6}
              onPress={onClearSearch}
              style={styles.clear}
            >
              <Icon icon="cross" size={12} color={colors.palette.primary200} />
            </Pressable>
          ) : (
            <View />
          )
        }
      />
    </View>
  )
}

/**
 * The field gives up its right padding because the cross brings its own margin. The cross is as
 * high as the field, 48, and 32 wide; its `hitSlop` of 6 on both sides widens the touch area to
 * 44.
 */
const styles = StyleSheet.create({
  frame: {
    backgroundColor: colors.palette.neutral100,
    paddingLeft: spacing.medium,
    paddingRight: spacing.medium,
    paddingTop: spacing.medium,
  },
  field: { borderWidth: 1, borderColor: colors.border, paddingRight: 0 },
  clear: { width: 32, height: 48, marginRight: spacing.medium, alignItems: 'center', justifyContent: 'center' },
})
