/*
 * Draws one answer card for a question whose answer lives in the surrounding
 * `AeroSelectorProvider`. The option reads the answer, the variant and the mode from that context,
 * styles the label once and hands it to the look that `looks` holds for the variant. A press goes
 * back through the context's callbacks, and the card changes only when the provider gets a new
 * value. Outside a provider `useAeroSelector` throws.
 */
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark'
import type { ReactNode } from 'react'
import { type DimensionValue, Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { toggled } from '@/model/toggled'
import { getScreenWidth } from '@/platform'
import { Image } from '../pictures/Image'
import { isTextLarge } from '../text/growth'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { type AeroSelectorVariant, useAeroSelector } from './AeroSelectorProvider'
import { TickBox } from './TickBox'

const { colors, text } = aeroTheme

export interface AeroSelectorOptionProps {
  value: string
  children?: ReactNode
  /** A picture that ships with the app, for the looks with an image. */
  image?: number
  /** Size of the picture in the "big-image" look. */
  imageStyle?: { width?: DimensionValue; height?: DimensionValue }
  /** Adds a help icon in the "big-image" look. */
  tooltip?: boolean
  /**
   * Runs without choosing the answer, as the help button is a sibling of the card and not its
   * child.
   */
  tooltipOnClick?: () => void
}

/**
 * The option's own props plus what was worked out from the provider. `label` is already styled
 * text, so a look only places it.
 */
interface LookProps extends AeroSelectorOptionProps {
  isChosen: boolean
  multiple: boolean
  label: ReactNode
}

const BigText = ({ label }: LookProps) => <View style={[styles.text, styles.centred]}>{label}</View>

/**
 * With one answer the text is centred. With several it fills the row and pushes the box to the
 * end.
 */
const SmallText = ({ label, isChosen, multiple }: LookProps) => (
  <View style={styles.smallText}>
    <View style={[styles.grow, !multiple && styles.centred]}>{label}</View>
    {multiple && <TickBox isChosen={isChosen} />}
  </View>
)

/**
 * `imageStyle` comes last and so replaces the default size, though the `maxWidth` of `picture`
 * still caps it. `besideHelp` keeps the words clear of the help button: its 56 covers the button's
 * width of 32 and its distance of 16 from the edge.
 */
const BigImage = ({ label, image, imageStyle, tooltip }: LookProps) => (
  <View style={styles.row}>
    <Image source={image} style={[styles.picture, { width: 170, height: 174 }, imageStyle]} />
    <View style={[styles.text, styles.grow, tooltip && styles.besideHelp]}>{label}</View>
  </View>
)

/**
 * Without a box the text takes only the width it needs, but may shrink, so long words wrap instead
 * of running out of the card.
 */
const SmallImage = ({ label, image, isChosen, multiple }: LookProps) => (
  <View style={styles.row}>
    <Image source={image} style={[styles.picture, { width: 128, height: 93 }]} />
    <View style={[styles.text, multiple ? styles.grow : styles.shrink]}>{label}</View>
    {multiple && (
      <View style={styles.boxAtEnd}>
        <TickBox isChosen={isChosen} />
      </View>
    )}
  </View>
)

const BigImageHorizontal = ({ label, image }: LookProps) => (
  <View style={styles.row}>
    <Image source={image} style={[styles.picture, { width: 162, height: 162 }]} />
    <View style={[styles.grow, styles.horizontalText]}>{label}</View>
  </View>
)

/**
 * `satisfies` turns a variant without a look into a type error.
 */
const looks = {
  'big-text': BigText,
  'small-text': SmallText,
  'big-image': BigImage,
  'small-image': SmallImage,
  'big-image-horizontal': BigImageHorizontal,
} satisfies Record<AeroSelectorVariant, unknown>

/** One answer card of the question around it. */
export function AeroSelectorOption(props: AeroSelectorOptionProps) {
  const { value, children } = props
  const { selectedValue, selectedValues, onValueChange, onValuesChange, variant, multiple } = useAeroSelector()
  // Only the field that fits the mode counts: `selectedValue` is ignored with `multiple`,
  // `selectedValues` without it.
  const isChosen = multiple ? selectedValues.includes(value) : value === selectedValue
  const Look = looks[variant]
  const isHorizontal = variant === 'big-image-horizontal'
  // The horizontal look keeps its lighter text when chosen; there the card's border and background
  // alone show the choice.
  const color = isChosen && !isHorizontal ? colors.textDarker : colors.textLighter
  const label = (
    <Text
      numberOfLines={variant === 'big-image' ? 2 : undefined}
      style={[
        text.regular[isHorizontal ? 'xl' : '2xl'],
        { color },
        (variant === 'big-text' || (variant === 'small-text' && !multiple)) && styles.centredLines,
      ]}
    >
      {children}
    </Text>
  )
  // With several answers the whole new list is reported: pressing `no` turns `yes` into `yes, no`,
  // and pressing it again takes it out.
  const card = (
    <Pressable
      accessibilityRole={multiple ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      onPress={() => (multiple ? onValuesChange(toggled(selectedValues, value)) : onValueChange(value))}
      style={({ pressed }) => [styles.card, isChosen && styles.chosenCard, pressed && styles.pressed]}
    >
      <Look {...props} isChosen={isChosen} multiple={multiple} label={label} />
    </Pressable>
  )
  // Other variants ignore `tooltip`. The extra View gives the help button a box of the card's size
  // to be placed against.
  if (variant !== 'big-image' || !props.tooltip) return card
  return (
    <View>
      {card}
      {/* It lies over the card, not in it: a screen reader reaches no button inside an answer. */}
      <Pressable
        accessibilityRole="button"
        aria-label={translate('spoken.help')}
        hitSlop={4}
        onPress={props.tooltipOnClick}
        style={styles.help}
      >
        <CircleQuestionMark size={16} color={colors.textDarker} />
      </Pressable>
    </View>
  )
}

/** Beside a picture of full size even short words would break. */
const IS_NARROW = getScreenWidth() < 350 || isTextLarge()

/**
 * Built once on loading, so the paddings and picture widths stay as `IS_NARROW` was then.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundSecondary,
  },
  chosenCard: { borderColor: colors.warningPrimary, backgroundColor: colors.warningTertiary },
  pressed: { opacity: 0.85 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { paddingHorizontal: IS_NARROW ? 12 : 24, paddingVertical: 32 },
  smallText: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingVertical: 16 },
  horizontalText: { paddingHorizontal: 16, paddingVertical: 20 },
  grow: { flex: 1 },
  shrink: { flexShrink: 1 },
  centred: { alignItems: 'center' },
  centredLines: { textAlign: 'center' },
  besideHelp: { paddingRight: 56 },
  help: {
    position: 'absolute',
    right: 16,
    top: '50%',
    width: 32,
    height: 36,
    marginTop: -18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Leaves the words their room on a narrow screen.
  picture: { maxWidth: IS_NARROW ? '36%' : '45%', borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  boxAtEnd: { marginRight: 24 },
})
