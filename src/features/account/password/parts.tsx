/*
 * Building blocks for the password screens: a padded, keyboard-aware page, the inputs, and a
 * centred submit button. The inputs are layered: SecretInput keeps the shown or hidden state and
 * hands it to ControlledSecretInput, which adds the toggle and passes the rest to LockedInput. In
 * each input the caller's props are spread last, so a screen can replace any default, placeholder
 * and icon included.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import {
  getColor,
  Icon,
  KeyboardAwareScroll,
  Screen,
  Standing,
  spacing,
  TextInput,
  type TextInputProps,
  TwButton,
} from '@/ui'
import { TogglePassword } from '../forms/TogglePassword'

/** What the three password screens are made of. */
export const PasswordPage = ({ children }: { children: ReactNode }) => (
  <Screen safeAreaEdges={['bottom']}>
    <KeyboardAwareScroll contentContainerStyle={styles.page}>{children}</KeyboardAwareScroll>
  </Screen>
)

/**
 * Shared by every input here. As const keeps the literal types, so 'none' is not widened to string
 * and still fits the props of TextInput.
 */
const plain = {
  variant: 'secondary',
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'off',
} as const

export const EmailInput = (props: TextInputProps) => (
  <TextInput
    {...plain}
    icon={<Icon icon="profile" color={getColor('gray-300')} />}
    placeholder={translate('forgotPassword.email')}
    keyboardType="email-address"
    {...props}
  />
)

export const LockedInput = (props: TextInputProps) => (
  <TextInput {...plain} icon={<Icon icon="lock" color={getColor('gray-300')} />} {...props} />
)

/**
 * The owner holds the state: this input never changes isShown itself, it just reports the press
 * through onToggle.
 */
interface ControlledSecretInputProps extends TextInputProps {
  isShown: boolean
  onToggle: () => void
}

/** Several of them can be shown and hidden together. */
export const ControlledSecretInput = ({ isShown, onToggle, ...props }: ControlledSecretInputProps) => (
  <LockedInput
    secureTextEntry={!isShown}
    append={<TogglePassword showPassword={isShown} onPress={onToggle} />}
    {...props}
  />
)

/**
 * For a field that is revealed on its own. It starts hidden, and each instance has its own state,
 * so two of them on one page do not follow each other.
 */
export const SecretInput = (props: TextInputProps) => {
  const [isShown, setIsShown] = useState(false)
  return <ControlledSecretInput isShown={isShown} onToggle={() => setIsShown(!isShown)} {...props} />
}

interface SubmitButtonProps {
  label: string
  width?: number
  onPress: () => void
}

/**
 * The label is rendered as given, so the caller passes finished text and not a translation key.
 */
export const SubmitButton = ({ label, width, onPress }: SubmitButtonProps) => (
  <Standing style={styles.button}>
    <TwButton variant="primary" width={width} onPress={onPress}>
      {label}
    </TwButton>
  </Standing>
)

const styles = StyleSheet.create({
  page: { paddingVertical: spacing.large, paddingHorizontal: 20, gap: spacing.medium },
  // The button grows along its row; here it keeps its width.
  button: { alignSelf: 'center', flexDirection: 'row', marginTop: spacing.extraSmall },
})
