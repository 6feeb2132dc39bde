export { AeroButton, type AeroButtonProps } from './AeroButton'
export { Button, type ButtonProps } from './Button'
export { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity'
export { TwButton, type TwButtonProps } from './TwButton'
