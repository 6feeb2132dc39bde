/*
 * Shows the recipe's title as the page title, with the author line below it only when there is a
 * title.
 */
import { StyleSheet, View } from 'react-native'
import { asPageTitle, colors, isTextLarge, Text, typography } from '@/ui'

export const RecipeIntro = ({ recipeBasicInfo }: { recipeBasicInfo?: { title?: string } }) => (
  <View style={styles.intro}>
    <Text {...asPageTitle} text={recipeBasicInfo?.title ?? ''} style={styles.title} />
    {recipeBasicInfo?.title ? <Text tx="common.byMorsella" style={styles.author} /> : null}
  </View>
)

/**
 * The styles are made once, when the module loads, and isTextLarge is asked only then: the 80 kept
 * free at the right is given up for large text.
 */
const styles = StyleSheet.create({
  intro: { minHeight: 76, paddingRight: isTextLarge() ? 0 : 80 },
  title: {
    minHeight: 35,
    marginVertical: 4,
    fontFamily: typography.primary.bold,
    fontSize: 28,
    lineHeight: 35,
    color: colors.palette.primary100,
  },
  author: {
    marginVertical: 16,
    fontFamily: typography.primary.medium,
    fontSize: 16,
    lineHeight: 22,
    color: colors.palette.primary200,
  },
})
