import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { goBack } from '@/core/navigation'
import { useMarkIntroAsReadMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { AeroButton, aeroTheme, CustomToast, Text } from '@/ui'
import { TickBox } from '@/ui/selection/TickBox'

/** Below the article that opens a chapter of the older path: the parent confirms having read it. */
export function IntroArticleActions() {
  const babyId = useAppSelector(selectActiveBabyId)
  const [markIntroAsRead] = useMarkIntroAsReadMutation()
  const [isConfirmed, setIsConfirmed] = useState(false)

  async function onRead() {
    goBack()
    const { error } = await markIntroAsRead(babyId)
    if (!error) return
    const text2 = 'Failed to mark article as read. Please try again later.'
    CustomToast.show({ type: 'error', text1: 'Error', text2 })
  }

  return (
    <View style={styles.block}>
      <Pressable
        accessibilityRole="checkbox"
        aria-checked={isConfirmed}
        onPress={() => setIsConfirmed(!isConfirmed)}
        style={styles.row}
      >
        <TickBox isChosen={isConfirmed} />
        <Text tx="orvanta.introductoryContent.check" style={styles.label} />
      </Pressable>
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
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { ...text.regular.base, flex: 1, color: colors.textDarker },
})
