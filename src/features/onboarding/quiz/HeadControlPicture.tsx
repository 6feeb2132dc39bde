/*
 * Shows the picture for the head control question with its caption below. The aspect ratio derives
 * the height from the width: 350 wide gives 220 high.
 */
import { StyleSheet, View } from 'react-native'
import { aeroTheme, Image, Text } from '@/ui'

export const HeadControlPicture = () => (
  <View style={styles.figure}>
    <Image source={require('~assets/onboarding-v3/readiness-question-1.png')} style={styles.picture} />
    <Text tx="tastara.onboardingV3.headControlQuestion.imageCaption" style={styles.caption} />
  </View>
)

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  figure: { gap: 8 },
  picture: { width: '100%', aspectRatio: 1050 / 660, borderRadius: 16 },
  caption: { ...text.regular.sm, color: colors.textLighter, textAlign: 'center' },
})
