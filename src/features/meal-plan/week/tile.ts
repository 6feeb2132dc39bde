import { aeroTheme } from '@/ui'

/** As large as the card of a meal. */
export const TILE = {
  width: 300,
  height: 240,
  gap: 12,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderStyle: 'dashed',
  borderRadius: 16,
  borderColor: aeroTheme.colors.brandSecondary,
} as const
