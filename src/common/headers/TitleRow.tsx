import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { aeroTheme, Text } from '@/ui'
import { BackChevron } from './BackChevron'

/** The name of a page inside a tab, with the way back. */
interface TitleRowProps {
  title: string
  onBack?: () => void
  /** The name leads back, too. */
  isTitleBack?: boolean
  /** Beside the title, such as the way to the filters. */
  children?: ReactNode
}

export const TitleRow = ({ title, onBack, isTitleBack, children }: TitleRowProps) => (
  <View style={styles.row}>
    <BackChevron onPress={onBack} />
    <Text
      accessibilityRole="header"
      numberOfLines={2}
      text={title}
      onPress={isTitleBack ? onBack : undefined}
      style={styles.title}
    />
    {children}
  </View>
)

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...text.semibold['2xl'], flex: 1, color: colors.brandPrimary },
})
