import { StyleSheet } from 'react-native'
import { AeroTextField, type AeroTextFieldProps, aeroTheme, colors, tw } from '@/ui'

/** The labelled field of the account and baby forms. */
export const TextField = (props: AeroTextFieldProps) => (
  <AeroTextField placeholderTextColor={colors.tint} style={styles.input} {...props} />
)

const styles = StyleSheet.create({
  input: {
    ...tw('font-sofia-medium text-base'),
    flex: 1,
    minHeight: 48,
    paddingVertical: 12,
    paddingLeft: 12,
    color: aeroTheme.colors.brandPrimary,
    textAlignVertical: 'center',
    outlineWidth: 0,
  },
})
