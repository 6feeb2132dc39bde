/*
 * Hands each link, be it the one that launched the app or one that comes later, first to
 * navigation and then to the referral code, and draws nothing.
 */
import { useEffect } from 'react'
import { handleReferralLink } from '@/core/referral'
import { translate } from '@/i18n'
import { getLaunchLink, onIncomingLink } from '@/platform'
import { CustomToast } from '@/ui'
import { followLink } from './followLinks'

async function handle(url: string) {
  followLink(url)
  // An outcome other than these two stays silent, so a link that has nothing to tell shows no
  // toast.
  const outcome = await handleReferralLink(url)
  if (outcome === 'registered') CustomToast.show({ type: 'success', text1: translate('common.referralRegistered') })
  if (outcome === 'failed') CustomToast.show({ type: 'error', text1: 'Failed to process referral link.' })
}

/** Watches incoming links while somebody is signed in. */
export const DeepLinkHandler = () => {
  useEffect(() => {
    const stop = onIncomingLink((url) => void handle(url))
    // Started through a link, the app gets it here and not from the listener; without one there is
    // nothing to handle.
    void getLaunchLink().then((url) => (url ? handle(url) : undefined))
    return stop
  }, [])
  return null
}
