import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionHeader, type SectionHeaderProps } from '@/ui'

interface SectionProps extends Pick<SectionHeaderProps, 'type' | 'linkTx'> {
  title: string
  onViewAll: () => void
  children: ReactNode
}

/** A block of the home under its title, with the way to all of it. What it holds may reach to the edges of the screen. */
export const Section = ({ title, onViewAll, type, linkTx = 'tastara.homeScreen.viewAll', children }: SectionProps) => (
  <View>
    <SectionHeader {...{ type, linkTx }} sectionTitle={title} onPress={onViewAll} containerStyle={styles.header} />
    {children}
  </View>
)

const styles = StyleSheet.create({ header: { marginHorizontal: 20, marginBottom: 16 } })
