/*
 * Draws a picture in a circle, with a badge at the upper right if wanted. Circle, picture and
 * badge are all sized from one number, so they scale together.
 */
import Plus from 'lucide-react-native/icons/plus'
import X from 'lucide-react-native/icons/x'
import { StyleSheet, View } from 'react-native'
import { aeroTheme, Image, imageRegistry } from '@/ui'

const { colors } = aeroTheme
/**
 * The keys are the variants a caller may name; a picture added here widens the prop's type too.
 */
const pictures = {
  love: imageRegistry.migrationLove,
  sad: imageRegistry.migrationSad,
  teddybear: imageRegistry.migrationTeddybear,
}

interface MigrationIconProps {
  variant?: keyof typeof pictures
  /**
   * Diameter of the circle. At 120 the picture measures 72, the badge 36 and the sign in it 24.
   */
  size?: number
  showPlusIcon?: boolean
  /** Takes the place of the plus. */
  showXIcon?: boolean
  backgroundColor?: string
  /**
   * Colours the cross as well.
   */
  plusIconColor?: string
}

/** The picture at the top of a sheet that offers a move. */
export const MigrationIcon = (props: MigrationIconProps) => {
  const { variant = 'love', size = 120, showPlusIcon = true, showXIcon = false } = props
  const { backgroundColor = colors.backgroundTertiary, plusIconColor = colors.backgroundPrimary } = props
  // The cross wins when both are on, which is so whenever a caller sets only showXIcon.
  const Sign = showXIcon ? X : Plus
  return (
    <View aria-hidden style={[styles.circle, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}>
      <Image source={pictures[variant]} resizeMode="contain" style={{ width: size * 0.6, height: size * 0.6 }} />
      {(showPlusIcon || showXIcon) && (
        <View style={[styles.badge, { width: size * 0.3, height: size * 0.3, borderRadius: size * 0.15 }]}>
          <Sign size={size * 0.2} color={plusIconColor} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandPrimary,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
  },
})
