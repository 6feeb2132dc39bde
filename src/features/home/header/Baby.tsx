/*
 * Shows the active baby's avatar, name and age in the header as one button that opens the profile.
 * What it draws depends on the answer it is given: the baby as soon as there is data, a neutral
 * figure after a failure, and a spinner otherwise. The data is tested first, so a baby at hand is
 * shown whatever the state says.
 */
import User from 'lucide-react-native/icons/user'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { AVATAR_COMPONENTS } from '@/common/babies'
import { navigate, Routes } from '@/core/navigation'
import { dataOf, type Known } from '@/core/rest'
import { getAgePhrase, isISODate, translate, useLanguage } from '@/i18n'
import type { BabyRecord } from '@/model/babies'
import { getRingColor, isAvatarIcon } from '@/model/babies'
import { Text, typography } from '@/ui'

/**
 * Needs nothing from the component, so it is one constant function for all renders.
 */
const openProfile = () => navigate(Routes.profileTab)

/** Says whose data the screen shows, and leads to the profile. */
export const Baby = ({ answer, isShown }: { answer: Known<BabyRecord>; isShown: boolean }) => {
  const baby = dataOf(answer)
  // The value isn't used. The translations and the age are plain calls, so this hook is what ties
  // the chip to the language.
  useLanguage()
  // Called before the baby is known as well, so it has to accept undefined. The color serves both
  // the border and the drawing.
  const ring = getRingColor(baby)
  // An icon that isn't in the known set leaves an empty ring instead of an undefined component,
  // which React can't render.
  const Avatar = isAvatarIcon(baby?.icon) ? AVATAR_COMPONENTS[baby.icon] : null
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={baby ? undefined : translate('spoken.profile')}
      disabled={!isShown}
      onPress={openProfile}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      {baby ? (
        <>
          <View style={[styles.avatar, { borderColor: ring }]}>
            {Avatar && <Avatar width={24} height={24} color={ring} />}
          </View>
          <View style={styles.lines}>
            <Text numberOfLines={1} text={baby.name || translate('common.emptyBabyName')} style={styles.name} />
            {isISODate(baby.dob) && <Text numberOfLines={1} text={getAgePhrase(baby.dob)} style={styles.age} />}
          </View>
        </>
      ) : answer.state === 'failed' ? (
        <View style={[styles.avatar, styles.unknown]}>
          <User size={24} color="#FFFFFF" />
        </View>
      ) : (
        <ActivityIndicator color="#FFFFFF" style={styles.avatarPlace} />
      )}
    </Pressable>
  )
}

/**
 * Spinner, figure and avatar all take 44 by 44, so the header doesn't jump when the answer
 * arrives.
 */
const styles = StyleSheet.create({
  chip: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.7 },
  avatarPlace: { width: 44, height: 44 },
  avatar: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
  unknown: { borderColor: 'transparent', backgroundColor: '#FFFFFF29' },
  lines: { flex: 1 },
  name: { fontFamily: typography.primary.bold, fontSize: 18, lineHeight: 24, color: '#FFFFFF' },
  age: { fontSize: 14, lineHeight: 18, color: '#FFFFFF' },
})
