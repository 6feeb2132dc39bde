/*
 * Spanish placeholder text for a tips area with nothing in it yet.
 */
import type { tipsEmptyState as english } from '../en/tipsEmptyState'

/**
 * Both lines promise content soon, so they don't suit a failed load.
 */
export const tipsEmptyState: typeof english = {
  title: 'Muy pronto',
  subtitle: '¡Pronto encontrarás aquí ideas y consejos!',
}
