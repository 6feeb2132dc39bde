import { StyleSheet } from 'react-native'
import { colors, radii, typography } from '@/ui'
import { SectionNav, type SectionNavProps, type TabLook } from './SectionNav'

/** The sections of the older page, in two columns. Its tour goes on to the heart and to the log button. */
export const FoodDetailsScreenSectionNav = (props: SectionNavProps) => (
  <SectionNav {...props} place={styles.half} look={look} steps={3} />
)

const styles = StyleSheet.create({
  half: { flexGrow: 1, flexBasis: '45%' },
  button: { minHeight: 48, borderRadius: radii.lg, backgroundColor: colors.palette.primary400 },
  selected: { backgroundColor: colors.palette.primary100 },
  label: { fontFamily: typography.primary.bold, fontSize: 15, lineHeight: 20, color: colors.palette.white },
})

const look: TabLook = (isSelected) => ({
  button: [styles.button, isSelected && styles.selected],
  label: styles.label,
})
