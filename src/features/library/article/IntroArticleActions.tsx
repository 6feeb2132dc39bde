/*
 * Shows a tick and a button under an introductory article. The button stays disabled until the
 * tick is set; pressing it leaves the page and then records the reading for the active baby.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { goBack } from '@/core/navigation'
import { useMarkIntroAsReadMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { AeroButton, aeroTheme, CustomToast, Toggle } from '@/ui'

/** Below the article that opens a chapter of the older path: the parent confirms having read it. */
export function IntroArticleActions() {
  const babyId = useAppSelector(selectActiveBabyId)
  const [markIntroAsRead] = useMarkIntroAsReadMutation()
  const [isConfirmed, setIsConfirmed] = useState(false)

  // Going back comes before the request, so the parent doesn't wait for the network. By the time a
  // failure is known the article has already been left, which is why it is told in a toast and not
  // on the page. Success stays silent.
  async function onRead() {
    goBack()
    const { error } = await markIntroAsRead(babyId)
    if (!error) return
    const text2 = 'Failed to mark article as read. Please try again later.'
    CustomToast.show({ type: 'error', text1: 'Error', text2 })
  }

  return (
    <View style={styles.block}>
      <Toggle
        value={isConfirmed}
        onValueChange={setIsConfirmed}
        labelTx="orvanta.introductoryContent.check"
        labelStyle={styles.label}
      />
      <AeroButton text={translate('orvanta.introductoryContent.cta')} disabled={!isConfirmed} onPress={onRead} />
    </View>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  block: {
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  label: { ...text.regular.base, color: colors.textDarker },
})
