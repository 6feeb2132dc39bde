/*
 * Shows the end of the questionnaire: confetti, the baby's avatar, name, age and allergies, and a
 * button that leads into the app. The baby comes from useAskedBaby and may be undefined, so the
 * lines about it have a fallback or are left out. Pressing the button first queues the intro of
 * the next skill and then goes to the tabs.
 */
import { differenceInMonths } from 'date-fns/differenceInMonths'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AvatarRing } from '@/common/babies'
import { landOnTabs } from '@/core/navigation'
import { getMonthsPhrase, translate, useLanguage } from '@/i18n'
import { getRingColor, readBirthDate } from '@/model/babies'
import { AeroButton, aeroTheme, Confetti, Text } from '@/ui'
import { useAskedBaby } from '../asking/useAskedBaby'
import { heading } from '../page/heading'
import { Page } from '../page/Page'
import { allergiesText } from './allergiesText'
import { useNextSkillIntro } from './useNextSkillIntro'

/** The confetti falls behind it too. */
const HEADER = 64

/** The questionnaire's end: the baby as the app knows it now. */
export function OnboardingV3SummaryScreen() {
  const { baby } = useAskedBaby()
  const introduceNextSkill = useNextSkillIntro()
  const { top } = useSafeAreaInsets()
  useLanguage()

  const color = getRingColor(baby)
  const born = readBirthDate(baby?.dob)
  // Counts full months only: a baby born on 15 January is 1 month old on 14 March and 2 on 15
  // March. Without a birth date the phrase for 0 months is shown.
  const months = born ? differenceInMonths(new Date(), born) : 0
  // Undefined without a baby, and also when allergiesText has nothing to tell; either way the line
  // is left out.
  const allergies = baby && allergiesText(baby.allergens)

  // The negative top lifts the confetti by the header and the inset: with an inset of 47 it starts
  // at -111. It takes no touches, so the page under it stays usable.
  return (
    <>
      <View style={[styles.confetti, { top: -HEADER - top }]}>
        <Confetti />
      </View>
      <Page
        isClear
        footer={
          <AeroButton
            text={translate('tastara.onboardingV3.summary.cta')}
            onPress={() => {
              // Comes before the navigation, so that the pending intro is already stored when the
              // home shows. Without a known next skill it does nothing, and the tabs open all the
              // same.
              introduceNextSkill()
              landOnTabs()
            }}
          />
        }
      >
        <View style={styles.baby}>
          <View style={styles.avatar}>
            <AvatarRing icon={baby?.icon} color={color} avatarColor={color} size={80} borderWidth={3} avatarSize={44} />
          </View>
          <Text text={baby?.name || 'Baby'} style={styles.name} />
          <Text text={getMonthsPhrase(months)} style={styles.line} />
          {allergies ? <Text text={allergies} style={styles.line} /> : null}
        </View>
        <View style={styles.texts}>
          <Text accessibilityRole="header" tx="tastara.onboardingV3.summary.title" style={styles.title} />
          <Text tx="tastara.onboardingV3.summary.description" style={styles.description} />
        </View>
      </Page>
    </>
  )
}

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  baby: { alignItems: 'center', gap: 4, paddingTop: 40 },
  avatar: { marginBottom: 12, borderRadius: 40, backgroundColor: colors.backgroundPrimary },
  name: heading,
  line: { ...text.regular.lg, color: colors.textLighter, textAlign: 'center' },
  texts: { gap: 12 },
  title: { ...text.semibold['2xl'], color: colors.brandPrimary, textAlign: 'center' },
  description: { ...text.regular.lg, color: colors.textLighter, textAlign: 'center' },
  confetti: { position: 'absolute', left: 0, right: 0, height: 300, pointerEvents: 'none' },
})
