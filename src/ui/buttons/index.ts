export { AeroButton, type AeroButtonProps } from './AeroButton'
export { Button } from './Button'
export { TouchableOpacity } from './TouchableOpacity'
export { TwButton } from './TwButton'
