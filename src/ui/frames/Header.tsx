/*
 * Draws the bar at the top of a screen: a left action, a title and a right action in a row 56
 * high, padded for the safe area. Words may come as plain strings or as translation keys; `Header`
 * resolves them first, and the key wins where both are given. `Action` then draws either side by
 * the same rules. The left one goes back unless it is given another handler, while the right one
 * has no default.
 */
import { memo, type ReactElement } from 'react'
import { Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { navigationRef, useNavigation } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { TouchableOpacity } from '../buttons/TouchableOpacity'
import { Icon } from '../pictures/Icon'
import type { IconKey } from '../pictures/iconRegistry'
import { type LabelProps, Text } from '../text/Text'
import { colors } from '../tokens/colors'
import { spacing } from '../tokens/spacing'
import { type SafeAreaEdge, useSafeAreaInsetsStyle } from './useSafeAreaInsetsStyle'

type Key = LabelProps['tx']
type Values = LabelProps['txOptions']

export interface HeaderProps {
  title?: string
  titleTx?: Key
  titleTxOptions?: Values
  /** "center" centres the title over the whole header, "flex" between the two actions. */
  titleMode?: 'center' | 'flex'
  titleStyle?: StyleProp<TextStyle>
  titleContainerStyle?: StyleProp<ViewStyle>
  leftIcon?: IconKey
  leftIconColor?: string
  leftText?: string
  leftTx?: Key
  leftTxOptions?: Values
  /** Goes back when absent. */
  onLeftPress?: () => void
  /**
   * Wins over the text and icon of its side. It is drawn as it comes, so it gets neither
   * `onLeftPress` nor the way back and must bring its own handler.
   */
  LeftActionComponent?: ReactElement
  rightIcon?: IconKey
  /**
   * Has no fallback in this component, unlike the left colour, which falls back to `colors.text`.
   */
  rightIconColor?: string
  rightText?: string
  rightTx?: Key
  rightTxOptions?: Values
  /**
   * Without it a right text is still drawn, but disabled.
   */
  onRightPress?: () => void
  RightActionComponent?: ReactElement
  backgroundColor?: string
  /**
   * The top edge alone when absent. In an iOS modal "top" is dropped even if it is named here.
   */
  safeAreaEdges?: readonly SafeAreaEdge[]
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * Answers for the route in front at the time of rendering. Until navigation is ready, and on other
 * platforms, the answer is false, so the top edge is kept.
 */
const isNativeModal = () => {
  if (Platform.OS !== 'ios' || !navigationRef.isReady()) return false
  const options = navigationRef.getCurrentOptions()
  // Options need not have a `presentation`, hence the test with `in`. Only the exact value "modal"
  // counts; "transparentModal", for one, keeps its top inset.
  return options !== undefined && 'presentation' in options && options.presentation === 'modal'
}

export const Header = memo(function Header(props: HeaderProps) {
  const { title, titleTx, titleTxOptions, titleMode = 'center', titleStyle, titleContainerStyle } = props
  const { backgroundColor = colors.background, safeAreaEdges = ['top'], style, containerStyle } = props
  const { goBack } = useNavigation()
  useLanguage()
  // iOS shows a modal as a card below the status bar, which has no inset of its own.
  const insets = useSafeAreaInsetsStyle(
    isNativeModal() ? safeAreaEdges.filter((edge) => edge !== 'top') : safeAreaEdges,
  )
  // An empty string counts as no title, and the box around it is left out too.
  const shownTitle = titleTx ? translate(titleTx, titleTxOptions) : title

  return (
    <View style={[styles.container, insets, { backgroundColor }, containerStyle]}>
      <View style={[styles.row, style]}>
        <Action
          component={props.LeftActionComponent}
          text={props.leftTx ? translate(props.leftTx, props.leftTxOptions) : props.leftText}
          icon={props.leftIcon}
          iconColor={props.leftIconColor ?? colors.text}
          onPress={props.onLeftPress ?? goBack}
          backgroundColor={backgroundColor}
        />
        {shownTitle ? (
          <View style={[titleMode === 'center' ? styles.centredTitle : styles.flexTitle, titleContainerStyle]}>
            <Text
              variant="bodyEmphasized"
              accessibilityRole="header"
              numberOfLines={2}
              text={shownTitle}
              style={[styles.title, titleStyle]}
            />
          </View>
        ) : null}
        <Action
          component={props.RightActionComponent}
          text={props.rightTx ? translate(props.rightTx, props.rightTxOptions) : props.rightText}
          icon={props.rightIcon}
          iconColor={props.rightIconColor}
          onPress={props.onRightPress}
          backgroundColor={backgroundColor}
        />
      </View>
    </View>
  )
})

interface ActionProps {
  component?: ReactElement
  text?: string
  icon?: IconKey
  iconColor?: string
  onPress?: () => void
  backgroundColor: string
}

/**
 * Spoken names for icons, which have no words of their own. An icon without an entry is drawn
 * without a label, so a new one that can be pressed needs one here.
 */
const iconNames: Partial<Record<IconKey, LabelProps['tx']>> = {
  back: 'spoken.back',
  chevronLeft: 'spoken.back',
  cross: 'spoken.close',
  search: 'spoken.search',
  profile: 'spoken.profile',
}

/**
 * Takes the first it finds of component, text and icon, so an icon given beside a text isn't
 * drawn.
 */
function Action({ component, text, icon, iconColor, onPress, backgroundColor }: ActionProps) {
  if (component) return component
  if (text) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.action, { backgroundColor }]}
        activeOpacity={0.8}
        disabled={!onPress}
        onPress={onPress}
      >
        <Text weight="medium" size="md" text={text} style={{ color: colors.tint }} />
      </TouchableOpacity>
    )
  }
  if (icon) {
    const name = iconNames[icon]
    return (
      <Icon
        icon={icon}
        size={18}
        color={iconColor}
        onPress={onPress}
        aria-label={name && translate(name)}
        containerStyle={[styles.action, { backgroundColor }]}
      />
    )
  }
  // Keeps the row's two ends filled. Without it, a right action in a header with no title would be
  // the only child, and `space-between` would put it at the left edge.
  return <View style={[styles.spacer, { backgroundColor }]} />
}

/**
 * The centred title covers the whole row, actions included. It therefore takes no touches, and the
 * actions are raised above it by their `zIndex`.
 */
const styles = StyleSheet.create({
  container: { width: '100%' },
  row: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  centredTitle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.huge,
    pointerEvents: 'none',
  },
  flexTitle: { flexGrow: 1, flexShrink: 1, justifyContent: 'center', pointerEvents: 'none' },
  title: { textAlign: 'center' },
  action: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.medium,
    zIndex: 2,
  },
  spacer: { width: 16 },
})
