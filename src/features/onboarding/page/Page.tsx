import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { FormPage } from '@/ui'

interface PageProps {
  children: ReactNode
  /** The button that goes on, where a tap on an answer doesn't. */
  footer?: ReactNode
  /** What lies behind it is seen. */
  isClear?: boolean
}

/** One step of the questionnaire. */
export const Page = ({ children, ...page }: PageProps) => (
  <FormPage {...page} contentStyle={styles.content}>
    {children}
  </FormPage>
)

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 32, paddingTop: 12 } })
