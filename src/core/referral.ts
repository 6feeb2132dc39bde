import { identity, settings } from '@/platform'

export type ReferralOutcome = 'registered' | 'refused' | 'failed' | 'ignored'

/** The referring user of a link whose text after "://" begins with "referral". */
export function referrerOf(url: string): string | undefined {
  const text = url.split('://')[1] ?? ''
  if (!text.startsWith('referral')) return undefined
  const query = text.split('referral?')[1] ?? ''
  for (const pair of query.split('&')) {
    const [key, value] = pair.split('=')
    if (key === 'userID' && value) return decodeURIComponent(value)
  }
}

async function register(referredUserId: string, referrerUserId: string): Promise<boolean> {
  const response = await fetch(`${settings.AWS_API_BASE_URL}/v3/referral/`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
    body: JSON.stringify({ referredUserId, referrerUserId }),
  })
  if (!response.ok) throw new Error(`Failed to create referral: ${response.status} ${await response.text()}`)
  return Boolean(((await response.json()) as { success?: boolean }).success)
}

const handled = new Set<string>()

/** A link counts once: another account that signs in later on this phone wasn't invited by it. */
export async function handleReferralLink(url: string): Promise<ReferralOutcome> {
  let referrer: string | undefined
  try {
    referrer = referrerOf(url)
  } catch {
    // A link cut off inside an escape sequence.
    return 'ignored'
  }
  if (!referrer || handled.has(url)) return 'ignored'
  const user = await identity.currentUser().catch(() => null)
  if (!user?.userId) return 'ignored'
  handled.add(url)
  try {
    return (await register(user.userId, referrer)) ? 'registered' : 'refused'
  } catch {
    return 'failed'
  }
}
