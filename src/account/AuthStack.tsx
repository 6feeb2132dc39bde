import { useState } from 'react'
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native'
import { Routes, resetRoot } from '@/core/navigation'
import { useAppDispatch } from '@/core/store'
import { translate } from '@/i18n'
import { authenticate } from './auth/signIn'

export const AuthStack = () => {
  const dispatch = useAppDispatch()
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [error, setError] = useState('')
  const submit = async () => {
    try {
      await dispatch(authenticate({ email, password })).unwrap()
      resetRoot({ index: 0, routes: [{ name: Routes.tabs }] })
    } catch (failure) {
      setError(failure instanceof Error ? failure.message : String((failure as { message?: string }).message))
    }
  }
  return (
    <View style={styles.form}>
      <TextInput accessibilityLabel="E-mail" value={email} onChangeText={setEmail} style={styles.field} />
      <TextInput
        accessibilityLabel="Password"
        secureTextEntry
        value={password}
        onChangeText={setPassword}
        style={styles.field}
      />
      <Text>{error}</Text>
      <Pressable accessibilityRole="button" onPress={submit}>
        <Text>{translate('common.signIn')}</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  form: { flex: 1, justifyContent: 'center', padding: 24, gap: 16 },
  field: { borderWidth: 1, borderColor: '#E1E1E1', borderRadius: 12, padding: 12 },
})
