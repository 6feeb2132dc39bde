/*
 * Shows a recipe's ingredients or directions under two tabs. The look passed in supplies the
 * spacing and the components, while the choice of tab, the order of the parts and the handling of
 * empty ones stay here for every look. Loading, failure and content are tested apart, so content
 * that is already there stays visible while an answer loads or after it fails. The chosen tab is
 * state of this component and lives through those changes.
 */
import { type ComponentProps, type ComponentType, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { handleDeeplinkClick } from '@/common/followLink'
import { type RenderHtmlV3, WithHtml } from '@/content'
import { translate, useLanguage } from '@/i18n'
import type { LinkedText, RecipeContent, RecipePageFood } from '@/model/records'
import { aeroTheme, Icon, Loading, LoadingFailed } from '@/ui'
import type { Recipe } from './useRecipe'

/**
 * Each name is both a value of the tab state and the end of a translation key under common.
 */
const TABS = ['ingredients', 'directions'] as const

/** What each experience draws the sections with. */
export interface SectionsLook {
  gap: number
  /** Left and right of the texts. */
  inset: number
  tabs: ViewStyle
  Tab: ComponentType<{ label: string; isSelected: boolean; onPress: () => void }>
  Html: ComponentType<ComponentProps<typeof RenderHtmlV3>>
  /**
   * Gets the inset because the foods are drawn outside the padding of the sections and may have to
   * line up with the texts by themselves.
   */
  Foods: ComponentType<{ carouselleTitle: string; arrayOfItems: readonly RecipePageFood[]; inset: number }>
  Directions: ComponentType<{ directions: LinkedText }>
}

interface RecipeSectionsProps {
  recipe: Recipe
  look: SectionsLook
  /** After each press on a tab. */
  onChoose?: () => void
}

/** What goes in, and what is done with it. */
export function RecipeSections({ recipe: { answer, content }, look, onChoose }: RecipeSectionsProps) {
  const [tab, setTab] = useState<(typeof TABS)[number]>('ingredients')
  useLanguage()
  // These are two component types, so a change of tab unmounts the former section and drops what
  // state it held.
  const Section = tab === 'ingredients' ? Ingredients : Directions
  return (
    <View style={{ gap: look.gap, paddingHorizontal: look.inset }}>
      <View accessibilityRole="tablist" style={look.tabs}>
        {TABS.map((name) => (
          <look.Tab
            key={name}
            label={translate(`common.${name}`)}
            isSelected={name === tab}
            onPress={() => {
              // The new section isn't drawn yet when onChoose runs, as React applies the state
              // after the handler. A press on the tab already shown calls onChoose too.
              setTab(name)
              onChoose?.()
            }}
          />
        ))}
      </View>
      {answer.state === 'loading' && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
      {answer.state === 'failed' && <LoadingFailed onRetry={answer.retry} />}
      {content && (
        <WithHtml>
          <Section content={content} look={look} />
        </WithHtml>
      )}
    </View>
  )
}

type SectionProps = { content: RecipeContent; look: SectionsLook }

function Ingredients({ content, look }: SectionProps) {
  const { ingredients, modifications, foodsInRecipeCollection } = content
  // The negative margin takes back the padding of the sections: an inset of 16 becomes -16, and
  // the foods run from edge to edge.
  return (
    <>
      <look.Html
        compact
        sections={[{ ...ingredients, title: translate('common.ingredients') }]}
        onDeeplinkClick={handleDeeplinkClick}
      />
      {foodsInRecipeCollection.length > 0 && (
        <View style={{ marginHorizontal: -look.inset }}>
          <look.Foods
            carouselleTitle={translate('recipes.foodsInTheRecipe')}
            arrayOfItems={foodsInRecipeCollection}
            inset={look.inset}
          />
        </View>
      )}
      {modifications.content ? (
        <look.Html sections={[{ ...modifications, title: translate('recipes.modifications') }]} />
      ) : null}
    </>
  )
}

/**
 * The separator belongs to the meal ideas and goes with them when they have no content.
 */
const Directions = ({ content: { directions, mealIdeas }, look }: SectionProps) => (
  <>
    {directions && <look.Directions directions={directions} />}
    {mealIdeas.content ? (
      <>
        <View aria-hidden style={styles.separator}>
          <Icon icon="beetSeparator" size={50} color={aeroTheme.colors.brandPrimary} />
        </View>
        <look.Html sections={[{ ...mealIdeas, title: translate('recipes.mealIdeas') }]} />
      </>
    ) : null}
  </>
)

const styles = StyleSheet.create({
  loading: { paddingVertical: 48 },
  separator: { alignItems: 'center' },
})
