/*
 * Shows the referral page from the content store and lets the parent share an invitation link. The
 * texts, the picture and the labels of both buttons come from the content, and a button without a
 * label is not shown. Sharing joins the page's own words with a link that carries the user's id
 * and the day.
 */
import { StyleSheet, View } from 'react-native'
import { useReferralPage } from '@/content'
import { goBack } from '@/core/navigation'
import { useAppSelector } from '@/core/store'
import { settings, share } from '@/platform'
import { Button, CustomToast, Image, Loading, LoadingFailed, Screen, Text, tw } from '@/ui'

/**
 * The first ten characters of an ISO time are the year, month and day. They are in UTC, so around
 * midnight the day can differ from the one on the phone.
 */
const linkOf = (userId: string) =>
  `${settings.WEB_ORIGIN}/open/referral?userID=${userId}&date=${new Date().toISOString().slice(0, 10)}`

export const ReferralScreen = () => {
  const userId = useAppSelector((state) => state.user.id)
  const { data, loading, refetch } = useReferralPage()
  // Just the first item counts. A missing answer and an empty collection both give undefined,
  // which shows the spinner while loading and the retry view afterwards. The page is tested before
  // loading, so one that is already there stays visible during a refetch.
  const page = data?.referralPageCollection?.items?.[0]

  const invite = async () => {
    // The link means nothing without an id, so nothing is shared until the store has one.
    if (!userId) return
    // Filtering drops a missing or empty label, so the message is then the link alone, without a
    // stray space or the word undefined before it.
    const message = [page?.labelToShare, linkOf(userId)].filter(Boolean).join(' ')
    // Where nothing can be shared, nothing happens that the parent would have to know.
    const outcome = await share({ title: 'Invite to Morsella', message }).catch(() => 'dismissed')
    // Sharing that was dismissed or that failed stays silent; the toast answers to 'shared' alone.
    if (outcome === 'shared') CustomToast.show({ type: 'success', text1: 'Success! Your referral was shared' })
  }

  return (
    <Screen variant="scroll" safeAreaEdges={['top', 'bottom']}>
      {page ? (
        <>
          <View style={styles.page}>
            <Text
              accessibilityRole="header"
              text={page.title ?? ''}
              style={[tw('font-sofia-bold text-xl text-primary text-center'), styles.title]}
            />
            <Image uri={page.image?.url} style={styles.picture} />
            <Text text={page.description ?? ''} style={tw('font-sofia text-base text-gray-300')} />
          </View>
          <View style={styles.buttons}>
            {page.ctaShareLabel && (
              <Button text={page.ctaShareLabel} onPress={invite} containerStyleSx={styles.button} />
            )}
            {page.ctaDismissLabel && (
              <Button text={page.ctaDismissLabel} variant="link" onPress={goBack} containerStyleSx={styles.button} />
            )}
          </View>
        </>
      ) : loading ? (
        <View style={styles.loading}>
          <Loading size="large" />
        </View>
      ) : (
        <LoadingFailed onRetry={refetch} onBack={goBack} />
      )}
    </Screen>
  )
}

/**
 * The large padding around the spinner holds it roughly where the content will be, since a
 * scrolling page has no fixed height to centre it in.
 */
const styles = StyleSheet.create({
  page: { marginHorizontal: 16, marginTop: 24 },
  title: { lineHeight: 32, marginTop: 48, marginBottom: 16 },
  picture: { width: '100%', height: 286, borderRadius: 12, marginBottom: 32 },
  buttons: { marginHorizontal: 24, marginTop: 40, gap: 12 },
  button: { flexGrow: 0, flexBasis: 'auto' },
  loading: { paddingVertical: 240 },
})
