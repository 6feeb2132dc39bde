import { useEffect } from 'react'
import { translate } from '@/i18n'
import { getLaunchLink, onIncomingLink } from '@/platform'
import { CustomToast } from '@/ui'
import { handleReferralLink } from '../referral'
import { followLink } from './browser'

async function creditReferral(url: string) {
  const outcome = await handleReferralLink(url)
  if (outcome === 'registered') CustomToast.show({ type: 'success', text1: translate('common.referralRegistered') })
  if (outcome === 'failed') CustomToast.show({ type: 'error', text1: 'Failed to process referral link.' })
}

let isLaunchLinkTaken = false

/** An invitation that opened the app waits for a sign-in, but only for the first: the next account wasn't invited by it. */
async function takeLaunchLink() {
  if (isLaunchLinkTaken) return
  isLaunchLinkTaken = true
  const url = await getLaunchLink()
  if (url) await creditReferral(url)
}

/** Watches incoming links while somebody is signed in. */
export const DeepLinkHandler = () => {
  useEffect(() => {
    const stop = onIncomingLink((url) => {
      followLink(url)
      void creditReferral(url)
    })
    void takeLaunchLink()
    return stop
  }, [])
  return null
}
