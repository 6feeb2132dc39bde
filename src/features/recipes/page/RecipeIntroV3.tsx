/*
 * Shows a recipe's title with the author line below it. While no title is known the author line is
 * left out, and the minimum heights hold the place so that what follows doesn't jump.
 */
import { StyleSheet, View } from 'react-native'
import { aeroTheme, asPageTitle, Text } from '@/ui'

const { colors, text } = aeroTheme

export const RecipeIntroV3 = ({ recipeBasicInfo }: { recipeBasicInfo?: { title?: string } }) => (
  <View style={styles.intro}>
    <Text {...asPageTitle} text={recipeBasicInfo?.title ?? ''} style={styles.title} />
    {recipeBasicInfo?.title ? <Text tx="common.byMorsella" style={styles.author} /> : null}
  </View>
)

const styles = StyleSheet.create({
  intro: { minHeight: 70, gap: 4 },
  title: { ...text.semibold['2xl'], fontSize: 25, lineHeight: 32, minHeight: 32, color: colors.brandPrimary },
  author: { ...text.regular.base, fontSize: 15, color: colors.textLighter },
})
