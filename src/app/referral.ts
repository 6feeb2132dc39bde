/*
 * Turns an opened referral link into one POST that names the signed-in user and the one who
 * invited them. Failures become outcomes instead of exceptions, so callers need no catch.
 */
import { identity, settings } from '@/platform'

export type ReferralOutcome = 'registered' | 'refused' | 'failed' | 'ignored'

/** The referring user of a link whose text after "://" begins with "referral". */
function referrerOf(url: string): string | null {
  // "referral?userID=42" gives "42". Without a "?" or a userID the result is null, and the link is
  // ignored.
  const text = url.split('://')[1] ?? ''
  return text.startsWith('referral') ? new URLSearchParams(text.split('?')[1]).get('userID') : null
}

async function register(referredUserId: string, referrerUserId: string): Promise<boolean> {
  const response = await fetch(`${settings.AWS_API_BASE_URL}/v3/referral/`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
    body: JSON.stringify({ referredUserId, referrerUserId }),
  })
  if (!response.ok) throw new Error(`Failed to create referral: ${response.status} ${await response.text()}`)
  const { success } = (await response.json()) as { success?: boolean }
  return success === true
}

/** Credits the invitation to whoever is signed in. */
export async function handleReferralLink(url: string): Promise<ReferralOutcome> {
  const referrer = referrerOf(url)
  // A failed lookup counts as nobody signed in: the outcome is "ignored", not "failed".
  const user = referrer ? await identity.currentUser().catch(() => null) : null
  if (!referrer || !user?.userId) return 'ignored'
  try {
    return (await register(user.userId, referrer)) ? 'registered' : 'refused'
  } catch {
    return 'failed'
  }
}
