import X from 'lucide-react-native/icons/x'
import { use } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme } from '../tokens/aero'
import { SheetClose } from './sheetClose'

/** In the margin at the top of a sheet that neither a press beside it nor a pull closes. */
export const CloseCross = () => (
  <Pressable
    accessibilityRole="button"
    aria-label={translate('spoken.close')}
    onPress={use(SheetClose)}
    style={({ pressed }) => [styles.cross, pressed && styles.pressed]}
  >
    <X size={16} color={aeroTheme.colors.iconPrimary} />
  </Pressable>
)

const styles = StyleSheet.create({
  cross: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: 'flex-end',
    paddingTop: 8,
    paddingRight: 12,
  },
  pressed: { opacity: 0.5 },
})
