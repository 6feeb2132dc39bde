import { useState } from 'react'
import type { AeroTextFieldProps } from '@/ui'
import { TextField } from './TextField'
import { TogglePassword } from './TogglePassword'

/** A text field that hides its characters until its eye is pressed. */
export const PasswordField = (props: AeroTextFieldProps) => {
  const [showPassword, setShowPassword] = useState(false)
  return (
    <TextField
      secureTextEntry={!showPassword}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      right={<TogglePassword showPassword={showPassword} onPress={() => setShowPassword(!showPassword)} />}
      {...props}
    />
  )
}
