/*
 * Lays out a page for choosing a day, with the picker scrolling above a button that stays in
 * place. It keeps no state: the caller owns `day` and changes it in `onDayPress`.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { AeroButton, DayPicker, Screen, Standing } from '@/ui'

interface ChooseDayPageProps {
  day: string
  onDayPress: (day: string) => void
  button: string
  /**
   * Gets no day, so the caller uses the one that it passed in.
   */
  onChoose: () => void
  /** Over the top of the page. */
  children?: ReactNode
}

export const ChooseDayPage = ({ day, onDayPress, button, onChoose, children }: ChooseDayPageProps) => (
  <Screen safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
    {children}
    <ScrollView contentContainerStyle={styles.body}>
      <DayPicker day={day} onDayPress={onDayPress} />
    </ScrollView>
    <Standing style={styles.footer}>
      <AeroButton text={button} onPress={onChoose} />
    </Standing>
  </Screen>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { paddingHorizontal: 20, paddingTop: 16, paddingBottom: 24 },
  footer: { paddingHorizontal: 20, paddingVertical: 12 },
})
