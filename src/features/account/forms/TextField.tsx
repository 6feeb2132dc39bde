import { AeroTextField, type AeroTextFieldProps, colors, tw } from '@/ui'

/** The labelled field of the account and baby forms. */
export const TextField = (props: AeroTextFieldProps) => (
  <AeroTextField placeholderTextColor={colors.tint} style={tw('font-sofia-medium text-base pb-3')} {...props} />
)
