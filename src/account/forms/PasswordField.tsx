/*
 * Keeps a local flag that the eye in the right slot flips and that decides whether the input
 * conceals its text.
 */
import { useState } from 'react'
import { TextField, type TextFieldProps } from './TextField'
import { TogglePassword } from './TogglePassword'

/** A `TextField` that hides its characters until its eye is pressed. */
export const PasswordField = (props: TextFieldProps) => {
  const [showPassword, setShowPassword] = useState(false)
  // The caller's props come last, so a `right` or `secureTextEntry` among them would replace the
  // eye or its effect.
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
