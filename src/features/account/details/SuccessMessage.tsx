/*
 * Shows a short confirmation that screen readers treat as an alert.
 */
import { Text, tw } from '@/ui'

export const SuccessMessage = ({ message }: { message?: string }) => (
  <Text accessibilityRole="alert" text={message} style={tw('font-sofia-bold text-xs text-primary px-1 mb-1')} />
)
