import { useNavigation } from '@react-navigation/native'
import { type PropsWithChildren, useEffect, useState } from 'react'
import { Asked, renew } from '@/core/rest'
import { store } from '@/core/store'
import { onFront } from '@/platform'

/** Lets a page ask anew for what it shows when a parent comes back to it, or to the app, after a while. */
export function Renewed({ children }: PropsWithChildren) {
  const navigation = useNavigation()
  const [asked] = useState(() => new Set<string>())
  useEffect(() => {
    const look = () => {
      if (navigation.isFocused()) store.dispatch(renew(asked))
    }
    const stopFront = onFront(look)
    const stopFocus = navigation.addListener('focus', look)
    return () => {
      stopFront()
      stopFocus()
    }
  }, [navigation, asked])
  return <Asked value={asked}>{children}</Asked>
}
