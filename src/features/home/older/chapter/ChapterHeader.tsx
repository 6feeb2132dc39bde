import { StyleSheet, View } from 'react-native'
import { AeroLinearProgressBar, aeroTheme, Text } from '@/ui'

interface ChapterHeaderProps {
  title: string
  description: string | undefined
  progress: number
  maxProgress: number
}

/** What the baby is learning, and how much of it is done. */
export const ChapterHeader = ({ title, description, progress, maxProgress }: ChapterHeaderProps) => (
  <View style={chapterStyles.block}>
    <Text text="MORSELLA" style={chapterStyles.label} />
    <Text accessibilityRole="header" text={title} style={chapterStyles.title} />
    {description ? <Text text={description} style={styles.description} /> : null}
    <AeroLinearProgressBar showRightSideLabel={false} progress={maxProgress ? (100 * progress) / maxProgress : 0} />
  </View>
)

const { colors, text } = aeroTheme

/** Both forms of the header look the same where they say the same. */
export const chapterStyles = StyleSheet.create({
  block: { marginHorizontal: 20, gap: 8 },
  label: { ...text.regular.xs, letterSpacing: 1, color: colors.textLighter },
  title: { ...text.bold['3xl'], flexShrink: 1, color: colors.brandPrimary },
})

const styles = StyleSheet.create({
  description: { ...text.regular.base, marginBottom: 8, color: colors.textLighter },
})
