/*
 * Shows a card with a link to the quiz summary until it is closed for the active baby. Whether it
 * was closed is read from a flag on the device, and nothing is drawn before that has been
 * answered, so a closed banner doesn't flash up at the start. Closing goes the other way: the flag
 * is written first, then the banner goes and the caller is told.
 */
import Goal from 'lucide-react-native/icons/goal'
import X from 'lucide-react-native/icons/x'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { readFlag, writeFlag } from '@/platform'
import { aeroTheme, Text } from '@/ui'

/**
 * One flag for each baby. Another key would bring back the banners that were closed under this
 * one.
 */
const flagOf = (babyId: string) => `@readiness_quiz_banner_dismissed_${babyId}`

/** Whether the banner shows: a baby's parents close it once, and the phone remembers that. */
function useDismissal(babyId: string) {
  // The answer carries its baby: after a change of baby the old one no longer matches, and the
  // banner stays away until the new flag has been read.
  const [answer, setAnswer] = useState<{ babyId: string; isDismissed: boolean }>()
  useEffect(() => {
    // Reads can end in another order than they began. One that belongs to a former baby, or ends
    // after the banner has gone, is dropped.
    let isCurrent = true
    // Only a stored true counts as closed; a flag that was never written lets the banner show.
    readFlag(flagOf(babyId)).then((flag) => isCurrent && setAnswer({ babyId, isDismissed: flag === true }))
    return () => {
      isCurrent = false
    }
  }, [babyId])

  const dismiss = async (): Promise<boolean> => {
    const isStored = await writeFlag(flagOf(babyId), true)
    // If the flag couldn't be written the banner stays, as it would be back at the next start
    // anyway.
    if (isStored) setAnswer({ babyId, isDismissed: true })
    return isStored
  }
  return { isShown: babyId !== '' && answer?.babyId === babyId && !answer.isDismissed, dismiss }
}

/** What this time is good for. */
export function GetReadyBanner({ onDismiss }: { onDismiss?: () => void }) {
  const babyId = useAppSelector(selectActiveBabyId)
  // Unlike data, currentData is empty while another baby is being loaded, so the text never names
  // the one before.
  const { currentData: baby } = useGetBabyQuery(babyId)
  const { isShown, dismiss } = useDismissal(babyId)
  useLanguage()
  if (!isShown) return null

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Goal size={22} color={colors.brandPrimary} />
        <Text accessibilityRole="header" tx="tastara.readinessQuiz.banner.goal" style={styles.title} />
        <Pressable
          accessibilityRole="button"
          aria-label={translate('spoken.close')}
          hitSlop={12}
          onPress={async () => {
            if (await dismiss()) onDismiss?.()
          }}
        >
          <X size={22} color={colors.brandPrimary} />
        </Pressable>
      </View>
      <Text
        text={translate('tastara.readinessQuiz.banner.description', { babyName: baby?.name || 'baby' })}
        style={styles.text}
      />
      <Pressable
        accessibilityRole="link"
        hitSlop={10}
        onPress={() =>
          navigate(Routes.readinessQuizSummary, { returnTo: { screen: Routes.tabs, params: { screen: Routes.home } } })
        }
      >
        <Text tx="tastara.readinessQuiz.banner.quizLink" style={styles.link} />
      </Pressable>
    </View>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 20, padding: 16, borderRadius: 16, backgroundColor: colors.infoTertiary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...text.semibold.lg, flex: 1, color: colors.brandPrimary },
  text: { ...text.regular.base, color: colors.textLighter },
  link: { ...text.semibold.base, color: colors.brandPrimary, textDecorationLine: 'underline' },
})
