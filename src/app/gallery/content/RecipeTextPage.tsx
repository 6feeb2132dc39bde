/*
 * Loads one recipe by id and language and shows it in two pairs of renderers. The picker changes
 * `id`, the effect fetches, and `setRecipe` feeds the sections and the directions, so the samples
 * can be compared on the same data.
 */
import { useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import {
  apiGetRecipeByIdAWS,
  ContentfulRichText,
  ContentfulRichTextV3,
  drawEntries,
  RenderHtml,
  RenderHtmlV3,
} from '@/content'
import { translate, useLanguage } from '@/i18n'
import type { RecipeContent } from '@/model/records'
import { Loading, Picker } from '@/ui'
import { Sample } from '../Sample'

/**
 * 'recipe-egg-strips' stays the value to fetch by, with 'egg-strips' as its label.
 */
const recipes = ['recipe-egg-strips', 'recipe-coconut-granola', 'recipe-strawberry-oat-fingers'].map((value) => ({
  value,
  label: value.replace('recipe-', ''),
}))

/** The texts of a recipe in the looks of both experiences. */
export function RecipeTextPage() {
  const [id, setId] = useState('recipe-egg-strips')
  const [recipe, setRecipe] = useState<RecipeContent>()
  const language = useLanguage()
  // Runs on mount and on a change of id or language. The earlier recipe stays on screen until the
  // next answer arrives.
  useEffect(() => {
    apiGetRecipeByIdAWS(id, language).then(({ data }) => setRecipe(data.recipeContent))
  }, [id, language])
  // Hooks must run in the same order on each render, so this stands before the early return and
  // has to accept a missing recipe.
  const options = useMemo(() => drawEntries(recipe?.directions?.links), [recipe])
  if (!recipe) return <Loading />
  const { ingredients, modifications, mealIdeas, story, directions, age, cookTime, skillLevel, meal } = recipe
  // The title comes after the spread, so the translated one wins over a title in the record.
  const sections = [
    { ...ingredients, title: translate('common.ingredients') },
    { ...modifications, title: translate('recipes.modifications') },
    { ...mealIdeas, title: translate('recipes.mealIdeas') },
    story,
  ]
  return (
    <View>
      <Picker options={recipes} value={id} onChange={setId} />
      <Sample name={[age, cookTime, skillLevel, meal].join(' · ')}>
        <RenderHtmlV3 sections={sections} />
      </Sample>
      <Sample name="ContentfulRichTextV3">
        <ContentfulRichTextV3 value={directions?.json} options={options} />
      </Sample>
      <Sample name="RenderHtml">
        <RenderHtml sections={sections} />
      </Sample>
      <Sample name="ContentfulRichText">
        <ContentfulRichText value={directions?.json} options={options} />
      </Sample>
    </View>
  )
}
