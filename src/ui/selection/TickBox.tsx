import Check from 'lucide-react-native/icons/check'
import { StyleSheet, View } from 'react-native'
import { aeroTheme } from '../tokens/aero'

const { colors } = aeroTheme

/** Says whether a row is chosen. The row, or a button around it, takes the press. */
export const TickBox = ({ isChosen }: { isChosen: boolean }) => (
  <View style={[styles.box, isChosen && styles.chosen]}>
    {isChosen && <Check size={16} color={colors.warningTertiary} />}
  </View>
)

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    borderRadius: 4,
    borderWidth: 2,
    borderColor: colors.brandPrimary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { backgroundColor: colors.brandPrimary },
})
