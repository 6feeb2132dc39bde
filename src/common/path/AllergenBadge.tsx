/*
 * Draws an allergen in a frame, with a dot near the bottom that tells its status by colour and
 * icon. The status picks an entry of `dots`, which holds both. Frame and drawing grow with the
 * width, while the dot keeps its size.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check'
import CircleX from 'lucide-react-native/icons/circle-x'
import { StyleSheet, View } from 'react-native'
import type { AllergenDisplayStatus } from '@/model/allergens'
import { AllergenFrame, aeroTheme, type Drawing, InProgress, NotStarted } from '@/ui'

const { colors } = aeroTheme

/**
 * The dot is 20 wide with a border of 1, which leaves 3 around the icon on each side.
 */
const ICON = 12
const line = { color: colors.brandPrimary, width: ICON, height: ICON }

/**
 * Suspected, reported and allergic share this one look, so a change here shows in all three.
 */
const reaction = {
  backgroundColor: colors.errorTertiary,
  borderColor: colors.errorPrimary,
  icon: <CircleX size={ICON} color={colors.brandPrimary} />,
}

/**
 * The icons are elements made once when the module loads and shared by all badges, so they can't
 * depend on props. `satisfies` makes a status without an entry fail to compile.
 */
const dots = {
  done: {
    backgroundColor: colors.successTertiary,
    borderColor: colors.successPrimary,
    icon: <CircleCheck size={ICON} color={colors.brandPrimary} />,
  },
  suspected: reaction,
  reported: reaction,
  allergic: reaction,
  'in-progress': {
    backgroundColor: colors.infoTertiary,
    borderColor: colors.infoPrimary,
    icon: <InProgress {...line} />,
  },
  'not-started': {
    backgroundColor: colors.backgroundSecondary,
    borderColor: colors.borderPrimary,
    icon: <NotStarted {...line} />,
  },
} satisfies Record<AllergenDisplayStatus, object>

interface AllergenBadgeProps {
  width: number
  /** The allergen's own drawing. */
  Icon: Drawing
  status?: AllergenDisplayStatus
  /** Leaves out the dot that says how far the allergen is. */
  doNotShowIcon?: boolean
}

/** An allergen's drawing in its frame. */
export function AllergenBadge({ width, Icon, status = 'not-started', doNotShowIcon = false }: AllergenBadgeProps) {
  // The same proportions as `MilestoneBadge`, but as a number because the frame needs its height:
  // a width of 91 gives a height of 100 and a drawing of about 40.
  const height = width / 0.91
  // With the icon taken out, `dot` holds just the two colours and can be passed on as a style.
  const { icon, ...dot } = dots[status]
  return (
    <View aria-hidden style={{ width, height }}>
      <View style={StyleSheet.absoluteFill}>
        <AllergenFrame width={width} height={height} />
      </View>
      <View style={styles.drawing}>
        <Icon width={width * 0.44} height={width * 0.44} color={colors.brandPrimary} />
      </View>
      {doNotShowIcon ? null : <View style={[styles.dot, dot]}>{icon}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  drawing: { height: '82%', alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    bottom: '4%',
    alignSelf: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
