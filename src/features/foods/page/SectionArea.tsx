import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Loading, LoadingFailed } from '@/ui'
import type { Food } from './useFood'

interface SectionAreaProps {
  ref: Ref<View>
  food: Food
  /** Of the page's frame. */
  height: number
  /** The buttons of the sections. */
  nav: ReactNode
  /** The chosen one, and what follows it. */
  children: ReactNode
}

/** The sections of a food's page below their buttons. */
export const SectionArea = ({ ref, food, height, nav, children }: SectionAreaProps) => (
  // As high as the screen, so that the buttons stay in place above a short section.
  <View ref={ref} collapsable={false} style={{ minHeight: height }}>
    <View style={styles.nav}>{nav}</View>
    {children}
    {food.page ? null : food.hasFailed ? <LoadingFailed onRetry={food.refetch} /> : <PageLoading />}
  </View>
)

const PageLoading = () => (
  <View style={styles.loading}>
    <Loading />
  </View>
)

const styles = StyleSheet.create({
  nav: { paddingHorizontal: 16, paddingTop: 8 },
  loading: { paddingVertical: 48 },
})
