import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ErrorMessage } from '@/ui'

/** A field with what is wrong with it below. */
export const WithError = ({ error, children }: { error?: string; children: ReactNode }) => (
  <View>
    {children}
    {error ? <ErrorMessage error={error} /> : null}
  </View>
)
