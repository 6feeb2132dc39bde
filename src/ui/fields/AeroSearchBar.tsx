/*
 * Draws a search box whose text belongs to the caller: every edit goes out through `onTextChange`
 * and comes back as `searchValue`. The only state kept here is the focus, which together with the
 * text and the error picks the border. The native field comes from `InputContext`, so a
 * surrounding provider can swap it without a change here. An error hangs below the box without
 * taking up room in the layout.
 */
import Search from 'lucide-react-native/icons/search'
import X from 'lucide-react-native/icons/x'
import { use, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { type AnimatedStyle, AnimatedView } from '@/platform/motion'
import { growth } from '../text/growth'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { InputContext } from './Input'

const { colors, text } = aeroTheme

export interface AeroSearchBarProps {
  searchValue: string
  onTextChange: (text: string) => void
  onSubmit?: () => void
  /**
   * Runs right after `onTextChange('')`, so it is for work beyond emptying the text.
   */
  onClearSearch?: () => void
  onFocus?: () => void
  onBlur?: () => void
  placeholder?: string
  disabled?: boolean
  /**
   * An empty string counts as no error: the border and the alert both test for truthiness.
   */
  errorMessage?: string
  /** Lies under the box's own look; callers animate the width with it. */
  searchAnimatedStyle?: StyleProp<AnimatedStyle<ViewStyle>>
}

export function AeroSearchBar(props: AeroSearchBarProps) {
  const { searchValue, onTextChange, onSubmit, onClearSearch, placeholder, disabled = false, errorMessage } = props
  const Input = use(InputContext)
  const [hasFocus, setHasFocus] = useState(false)
  useLanguage()
  const ink = disabled ? colors.textDisabled : colors.textDarker
  // The first match wins: an error beats focus and text, and either of those beats rest. With
  // "pea" typed and an error set, the border is `errorPrimary`; once the error goes it is
  // `actionPrimary`, even without focus.
  const border = errorMessage ? 'errorPrimary' : hasFocus || searchValue ? 'actionPrimary' : 'borderPrimary'

  return (
    <View style={errorMessage ? styles.above : undefined}>
      <AnimatedView
        style={[
          props.searchAnimatedStyle,
          styles.box,
          {
            backgroundColor: disabled ? colors.backgroundSecondary : colors.backgroundPrimary,
            borderColor: colors[border],
          },
        ]}
      >
        <View style={styles.row}>
          <View style={styles.magnifier}>
            <Search size={24} color={ink} />
          </View>
          <Input
            role="searchbox"
            aria-label={placeholder ?? translate('spoken.search')}
            aria-disabled={disabled}
            maxFontSizeMultiplier={growth.label}
            value={searchValue}
            onChangeText={onTextChange}
            onSubmitEditing={() => onSubmit?.()}
            onFocus={() => {
              // The box tracks focus for its border first, then passes the event's news on without
              // the event itself.
              setHasFocus(true)
              props.onFocus?.()
            }}
            onBlur={() => {
              setHasFocus(false)
              props.onBlur?.()
            }}
            placeholder={placeholder}
            placeholderTextColor={disabled ? colors.textDisabled : colors.textLighter}
            editable={!disabled}
            autoCorrect={false}
            autoCapitalize="none"
            returnKeyType="search"
            style={[styles.input, { color: ink, paddingRight: searchValue ? 32 : 0 }]}
          />
          {searchValue ? (
            <Pressable
              accessibilityRole="button"
              aria-label={translate('spoken.clear')}
              hitSlop={8}
              style={styles.clear}
              onPress={() => {
                // The text must be emptied first, so that `onClearSearch` comes after the caller
                // has been told of the empty text. A caller without `onClearSearch` still gets its
                // text cleared.
                onTextChange('')
                onClearSearch?.()
              }}
            >
              <X size={24} color={colors.textDarker} />
            </Pressable>
          ) : null}
        </View>
      </AnimatedView>
      {errorMessage ? <Text accessibilityRole="alert" text={errorMessage} style={styles.error} /> : null}
    </View>
  )
}

/**
 * The input's offsets follow from its surroundings. On the left, 12 of box padding, 24 of icon and
 * 8 of margin make the 44 that is pulled back as margin and given again as padding. In height, the
 * 24 of the icon and twice 10 of padding make its 44. The error's -8 cancels the box's bottom
 * margin. Change one of these and its partner has to follow.
 */
const styles = StyleSheet.create({
  above: { zIndex: 1 },
  box: {
    flexGrow: 0,
    borderRadius: 16,
    borderWidth: 1,
    paddingHorizontal: 12,
    paddingVertical: 10,
    marginBottom: 8,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  magnifier: { marginRight: 8 },
  // It lies over the whole box, so that a touch anywhere in it starts the typing.
  input: {
    ...text.regular.base,
    flex: 1,
    minWidth: 0,
    lineHeight: 18,
    minHeight: 44,
    marginVertical: -12,
    paddingVertical: 12,
    marginLeft: -44,
    paddingLeft: 44,
    outlineWidth: 0,
  },
  clear: { position: 'absolute', right: 0, width: 24, height: 24 },
  error: {
    ...text.regular.sm,
    position: 'absolute',
    left: 12,
    top: '100%',
    marginTop: -8,
    color: colors.errorPrimary,
  },
})
