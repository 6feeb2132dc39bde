/*
 * Fills the place of the home with a disc in which avatar drawings take turns, above a loading
 * text. A counter from useTurns drives it: each new value picks another random drawing, and the
 * first render always shows the banana.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AVATAR_COMPONENTS } from '@/common/babies'
import { useLanguage } from '@/i18n'
import type { AvatarIcon } from '@/model/babies'
import { aeroTheme, Text, useTurns } from '@/ui'

/**
 * The keys of the component map are the whole choice, so an avatar added there takes part here
 * without further work.
 */
const icons = Object.keys(AVATAR_COMPONENTS) as AvatarIcon[]

/** In the place of the home while nothing is known of the baby yet. */
export function OrvantaLoading() {
  // The draw below is memoized on this counter, so a render for another reason keeps the drawing.
  // With 10 icons, a random 0.37 gives index 3; the same icon may come twice in a row.
  const turns = useTurns(200)
  // biome-ignore lint/correctness/useExhaustiveDependencies: drawn anew for each turn
  const drawn = useMemo(() => icons[Math.floor(Math.random() * icons.length)], [turns])
  const Drawing = AVATAR_COMPONENTS[(turns > 0 && drawn) || 'icon-banana']
  useLanguage()
  return (
    <View style={styles.place}>
      <View aria-hidden style={styles.disc}>
        <Drawing width={28} height={28} color={colors.brandPrimary} />
      </View>
      <Text tx="orvanta.loading" style={styles.text} />
    </View>
  )
}

/**
 * The component reads these only when it renders, after the module has run. The styles below read
 * them at once and so must come later.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  place: { height: 480, alignItems: 'center', justifyContent: 'center', gap: 12 },
  disc: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundTertiary,
  },
  text: { ...text.regular.base, color: colors.textLighter },
})
