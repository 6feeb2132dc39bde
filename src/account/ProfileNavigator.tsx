/*
 * Shows a single button that signs the parent out.
 */
import { Pressable, Text, View } from 'react-native'
import { Routes, resetRoot } from '@/core/navigation'
import { useAppDispatch } from '@/core/store'
import { handleLogout } from './auth/signOut'

export const ProfileNavigator = () => {
  const dispatch = useAppDispatch()
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        onPress={async () => {
          // Waits until signing out has ended. The dispatched thunk resolves even when it failed,
          // so the reset follows either way.
          await dispatch(handleLogout({}))
          resetRoot({ index: 0, routes: [{ name: Routes.auth }] })
        }}
      >
        <Text>Sign out</Text>
      </Pressable>
    </View>
  )
}
