import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { onFront } from '@/platform'

/** Tells a page whenever a parent comes back to it: from another page, or to the app with this page in front. */
export function useSeenAgain(onSeen: () => void): void {
  const navigation = useNavigation()
  const look = useEffectEvent(() => {
    if (navigation.isFocused()) onSeen()
  })
  useEffect(() => {
    const stopFront = onFront(look)
    const stopFocus = navigation.addListener('focus', look)
    return () => {
      stopFront()
      stopFocus()
    }
  }, [navigation])
}
