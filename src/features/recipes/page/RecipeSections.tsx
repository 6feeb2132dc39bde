import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBabyAllergies } from '@/common/babies'
import { handleDeeplinkClick } from '@/common/followLink'
import { RenderHtmlV3 } from '@/content'
import { dataOf } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import type { RecipeContent } from '@/model/records'
import { aeroTheme, Icon, Loading, LoadingFailed, Text } from '@/ui'
import { Pill } from '../Pill'
import { HorizontalFoodCardsCarouselV3 } from './HorizontalFoodCardsCarouselV3'
import { RecipeDirectionsRichTextV3 } from './RecipeDirectionsRichTextV3'
import type { Recipe } from './useRecipe'

const TABS = ['ingredients', 'directions'] as const

/** What goes in, and what is done with it. */
export function RecipeSections({ recipe: { answer, content } }: { recipe: Recipe }) {
  const [tab, setTab] = useState<(typeof TABS)[number]>('ingredients')
  useLanguage()
  return (
    <View style={styles.sections}>
      <View accessibilityRole="tablist" style={styles.pills}>
        {TABS.map((name) => (
          <Pill key={name} label={translate(`common.${name}`)} isSelected={name === tab} onPress={() => setTab(name)} />
        ))}
      </View>
      {answer.state === 'loading' && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
      {answer.state === 'failed' && <LoadingFailed onRetry={answer.retry} />}
      {content && (tab === 'ingredients' ? <Ingredients content={content} /> : <Directions content={content} />)}
    </View>
  )
}

function Ingredients({ content }: { content: RecipeContent }) {
  const { ingredients, modifications, foodsInRecipeCollection } = content
  const allergies = dataOf(useBabyAllergies())
  return (
    <>
      <RenderHtmlV3
        compact
        sections={[{ ...ingredients, title: translate('common.ingredients') }]}
        onDeeplinkClick={handleDeeplinkClick}
      />
      {foodsInRecipeCollection.length > 0 && (
        <HorizontalFoodCardsCarouselV3
          carouselleTitle={translate('recipes.foodsInTheRecipe')}
          arrayOfItems={foodsInRecipeCollection}
          allergies={allergies}
        />
      )}
      {modifications.content ? (
        <RenderHtmlV3 sections={[{ ...modifications, title: translate('recipes.modifications') }]} />
      ) : null}
    </>
  )
}

const Directions = ({ content: { directions, mealIdeas } }: { content: RecipeContent }) => (
  <>
    {directions && (
      <View style={styles.directions}>
        <Text tx="common.directions" accessibilityRole="header" style={styles.heading} />
        <RecipeDirectionsRichTextV3 directions={directions} />
      </View>
    )}
    {mealIdeas.content ? (
      <>
        <View aria-hidden style={styles.separator}>
          <Icon icon="beetSeparator" size={50} color={colors.borderPrimary} />
        </View>
        <RenderHtmlV3 sections={[{ ...mealIdeas, title: translate('recipes.mealIdeas') }]} />
      </>
    ) : null}
  </>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  sections: { paddingHorizontal: 16, gap: 24 },
  pills: { flexDirection: 'row', gap: 8 },
  loading: { paddingVertical: 48 },
  directions: { gap: 16 },
  heading: { ...text.semibold.xl, color: colors.brandPrimary },
  separator: { alignItems: 'center' },
})
