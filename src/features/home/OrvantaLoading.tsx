import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AVATAR_COMPONENTS } from '@/common/babies'
import { useLanguage } from '@/i18n'
import type { AvatarIcon } from '@/model/babies'
import { aeroTheme, Text } from '@/ui'

const icons = Object.keys(AVATAR_COMPONENTS) as AvatarIcon[]

/** In the place of the home while nothing is known of the baby yet. */
export function OrvantaLoading() {
  const [icon, setIcon] = useState<AvatarIcon>('icon-banana')
  const Drawing = AVATAR_COMPONENTS[icon]
  useLanguage()
  useEffect(() => {
    const another = () => icons[Math.floor(Math.random() * icons.length)] ?? 'icon-banana'
    const timer = setInterval(() => setIcon(another()), 200)
    return () => clearInterval(timer)
  }, [])
  return (
    <View style={styles.place}>
      <View aria-hidden style={styles.disc}>
        <Drawing width={28} height={28} color={colors.brandPrimary} />
      </View>
      <Text tx="orvanta.loading" style={styles.text} />
    </View>
  )
}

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
