/*
 * Holds the small round or square controls that the cards lay over their pictures, with the sizes
 * the cards need to keep clear of them. The controls keep no state and get the food's or meal's
 * name, which makes their spoken labels distinct within a list. The width that a word needs is
 * settled once, as the module loads.
 */
import Check from 'lucide-react-native/icons/check'
import Heart from 'lucide-react-native/icons/heart'
import Plus from 'lucide-react-native/icons/plus'
import X from 'lucide-react-native/icons/x'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { isTextLarge } from '../text/growth'
import { aeroTheme } from '../tokens/aero'

const { colors } = aeroTheme

/**
 * Width and height in points. `AeroMealCard` computes its free space from it, but the 40 in the
 * styles of `AeroFoodCard` is a plain number and has to be changed along with it.
 */
export const CARD_BUTTON = 28

/** A card of this width has room for a mark's word beside its button. */
export const WORD_AND_BUTTON = isTextLarge() ? 164 : 144

interface CardButtonProps {
  /** The food or meal that the button acts on. */
  title: string
  onPress?: () => void
}

/**
 * The label names what a press will do, the filled heart shows what holds now: a favourite is
 * drawn full and announced as removable.
 */
export const FavouriteButton = ({
  title,
  isFavourite = false,
  onPress,
}: CardButtonProps & { isFavourite?: boolean }) => (
  <Pressable
    accessibilityRole="button"
    aria-label={translate(`spoken.${isFavourite ? 'removeFavorite' : 'addFavorite'}`, { name: title })}
    hitSlop={8}
    onPress={onPress}
    style={[styles.button, styles.square]}
  >
    <Heart
      size={18}
      strokeWidth={2}
      color={colors.iconPrimary}
      fill={isFavourite ? colors.iconPrimary : 'transparent'}
    />
  </Pressable>
)

/** Whether the card is among the chosen ones. */
export const SelectionMark = ({ isSelected = false, isLoading = false }) => (
  <View style={[styles.button, isSelected && styles.selected]}>
    {isLoading ? (
      <ActivityIndicator size={16} color={isSelected ? '#FFFFFF' : colors.brandPrimary} />
    ) : isSelected ? (
      <Check size={18} color="#FFFFFF" />
    ) : (
      <Plus size={18} color={colors.iconPrimary} />
    )}
  </View>
)

interface RemoveButtonProps extends CardButtonProps {
  /**
   * Changes the look and the announcement only; it takes `disabled` to stop the presses.
   */
  isLoading?: boolean
  color?: string
  disabled?: boolean
}

/**
 * `press` carries `onPress` and `disabled`. It is spread first, so the role and the label set
 * below it can't be overridden.
 */
export const RemoveButton = ({ title, isLoading, color = colors.iconPrimary, ...press }: RemoveButtonProps) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    aria-label={translate('spoken.remove', { name: title })}
    aria-busy={isLoading}
    hitSlop={32}
    style={styles.button}
  >
    {isLoading ? <ActivityIndicator size={16} color={color} /> : <X size={18} color={color} />}
  </Pressable>
)

const styles = StyleSheet.create({
  button: {
    width: CARD_BUTTON,
    height: CARD_BUTTON,
    borderRadius: CARD_BUTTON / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundPrimary,
  },
  square: { borderRadius: 4 },
  selected: { backgroundColor: colors.brandPrimary },
})
