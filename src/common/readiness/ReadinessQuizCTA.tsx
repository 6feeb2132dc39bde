/*
 * Draws a heading, a subtitle if wanted, and a card that opens the quiz summary. The card only
 * passes on where to go afterwards: returnTo travels as a parameter of the route, and the summary
 * has to act on it. Used without props, as on the home, it shows the subtitle and names the home
 * tab as the way back.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, type ReturnTo, Routes } from '@/core/navigation'
import { useLanguage } from '@/i18n'
import { aeroTheme, Image, Text } from '@/ui'

interface ReadinessQuizCTAProps {
  /**
   * Shown unless this is false; leaving it out counts as true.
   */
  showSubtitle?: boolean
  /** Where the quiz ends. */
  returnTo?: ReturnTo
}

/**
 * The home is a screen inside the tabs, so it has to be named in two steps. It stands outside the
 * component because it is the default of a prop and the same for each render.
 */
const home: ReturnTo = { screen: Routes.tabs, params: { screen: Routes.home } }

/** Leads to the answers of the readiness quiz. */
export function ReadinessQuizCTA({ showSubtitle = true, returnTo = home }: ReadinessQuizCTAProps) {
  useLanguage()
  return (
    <View>
      <Text accessibilityRole="header" tx="tastara.readinessQuiz.quizCTA.title" style={styles.title} />
      {showSubtitle ? <Text tx="tastara.readinessQuiz.quizCTA.subtitle" style={styles.subtitle} /> : null}
      <Pressable
        accessibilityRole="link"
        onPress={() => navigate(Routes.readinessQuizSummary, { returnTo })}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      >
        <Image source={require('~assets/home/readiness-quiz.png')} style={styles.picture} />
        <View style={styles.panel}>
          <Text tx="tastara.readinessQuiz.quizCTA.questionTitle" style={styles.question} />
          <View style={styles.take}>
            <Text tx="tastara.readinessQuiz.quizCTA.buttonText" style={styles.takeText} />
            <ChevronRight size={16} color={colors.brandPrimary} />
          </View>
        </View>
      </Pressable>
    </View>
  )
}

const { colors, text } = aeroTheme
/**
 * The picture keeps its 140 and the panel takes the rest: in a card 350 wide, 208 are left after
 * the two borders. The card's overflow cuts the picture to the round corners, and minHeight lets a
 * long question make the card higher. In the panel, space-between holds the question at the top
 * and the button text at the bottom.
 */
const styles = StyleSheet.create({
  title: { ...text.semibold['2xl'], color: colors.brandPrimary },
  subtitle: { ...text.regular.base, marginTop: 8, color: colors.textLighter },
  card: {
    flexDirection: 'row',
    minHeight: 156,
    marginTop: 20,
    borderWidth: 1,
    borderRadius: 16,
    overflow: 'hidden',
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundSecondary,
  },
  pressed: { opacity: 0.85 },
  picture: { width: 140, backgroundColor: colors.backgroundPrimary },
  panel: { flex: 1, justifyContent: 'space-between', gap: 16, padding: 16 },
  question: { ...text.semibold.lg, color: colors.brandPrimary },
  take: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  takeText: { ...text.semibold.base, color: colors.brandPrimary },
})
