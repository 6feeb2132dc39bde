import { identity } from '@/platform'

/**
 * For every way to a new password. What proves the parent's right to it works only once, so after a lost answer another
 * try is refused, also those that the provider's client makes by itself: only the new password tells whether it is in force.
 */
export async function setPassword(email: string, password: string, change: () => Promise<void>): Promise<void> {
  try {
    await change()
  } catch (error) {
    if (!(await identity.hasPassword(email, password).catch(() => false))) throw error
  }
}
