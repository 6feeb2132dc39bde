/*
 * Draws the filters of a recipe search, with the settings in `form` deciding which choices are on
 * offer. Values come from useFilterForm, and each control hands back only its own part through
 * `change`. The four long groups share listOf, which feeds both their row in the form and the page
 * that opens from it. While such a page is open it replaces the form, yet this component stays
 * mounted, so the hook keeps what was chosen.
 */
import { useState } from 'react'
import { FilterForm, FilterGroup, FilterList, FilterListPage, useFilterForm } from '@/common/filters'
import { getRecipeSortOptions, type RecipeSearchFilters, recipeFilterOptions, useRecipeCategories } from '@/content'
import { goBack } from '@/core/navigation'
import { trackMixpanel } from '@/core/reports'
import type { Known } from '@/core/rest'
import { type TranslationKey, useLanguage } from '@/i18n'
import { Picker, RadioInline } from '@/ui'
import type { RecipeFilterForm } from './forms'

type List = 'category' | 'diet_type' | 'ex_allergens' | 'meal'

/**
 * Gives each list group an empty array to start from. It is a module constant, so the hook gets
 * the same object on each render.
 */
const NOTHING_CHOSEN: Record<List, string[]> = { category: [], diet_type: [], ex_allergens: [], meal: [] }

/** The groups with too many choices for the form: each has a list of its own. */
const lists = [
  { name: 'category', label: 'filters.category', event: 'Category - Recipes' },
  { name: 'diet_type', label: 'filters.dietType', event: 'Diet Type - Recipes' },
  { name: 'ex_allergens', label: 'filters.excludeAllergens', event: 'Exclude Allergens - Recipes' },
  { name: 'meal', label: 'filters.meal', event: 'Meal - Recipes' },
] as const satisfies { name: List; label: TranslationKey; event: string }[]

type Options = Known<readonly { label: string; value: string }[]>

/**
 * A category without a slug passes as no idea. With the slug 'lunch-ideas' it is left out, with
 * 'lunch' it stays.
 */
const isNoIdea = ({ slug }: { slug?: string }) => !slug?.includes('-ideas')

export function RecipeFiltersForm({ form }: { form: RecipeFilterForm }) {
  const { values, hasFailed, change, reset, submit } = useFilterForm<RecipeSearchFilters, typeof NOTHING_CHOSEN>(
    form,
    NOTHING_CHOSEN,
  )
  const categories = useRecipeCategories()
  const [open, setOpen] = useState<List>()
  useLanguage()
  const { age, skill_levels, diet_types, allergens, meals } = recipeFilterOptions()

  // Only the categories are fetched, so only they can be loading or failed. Those states pass
  // through untouched, and the ideas are filtered out just once the data is known. The other three
  // are wrapped as known, so all four have one shape.
  const options: Record<List, Options> = {
    category:
      categories.state === 'known' && !form.offersIdeas
        ? { state: 'known', data: categories.data.filter(isNoIdea) }
        : categories,
    diet_type: { state: 'known', data: diet_types },
    ex_allergens: { state: 'known', data: allergens },
    meal: { state: 'known', data: meals },
  }
  const listOf = ({ name, label }: (typeof lists)[number]) => ({
    label,
    options: options[name],
    value: values[name],
    // The computed key ties the choice to its group: for 'meal' and ['lunch'] the change is {
    // meal: ['lunch'] }, and other groups aren't named in it.
    onChange: (chosen: string[]) => change({ [name]: chosen }),
  })

  const shown = lists.find(({ name }) => name === open)
  // This return has to stay below all the hooks, or their order would change when a list opens.
  if (shown) return <FilterListPage {...listOf(shown)} onClose={() => setOpen(undefined)} />

  return (
    <FilterForm
      hasFailed={hasFailed}
      onReset={() => {
        // A reset also takes the parent back, and it runs first, while the form is still there.
        reset()
        goBack()
      }}
      onSubmit={submit}
    >
      <FilterGroup label="filters.sortBy">
        <RadioInline
          options={getRecipeSortOptions()}
          value={values.orderKey}
          onChange={(orderKey) => change({ orderKey })}
        />
      </FilterGroup>
      <FilterGroup label="filters.age" twStyles="pr-0">
        <Picker
          options={age.filter(({ value }) => value !== form.withoutAge)}
          value={values.age ?? undefined}
          onChange={(chosen) => change({ age: chosen })}
        />
      </FilterGroup>
      {form.offersSkillLevel && (
        <FilterGroup label="filters.skillLevel">
          <Picker
            options={skill_levels}
            value={values.skill_level ?? undefined}
            onChange={(skill_level) => {
              change({ skill_level })
              // The event takes the level from the argument, since `values` in this closure still
              // holds the earlier one.
              trackMixpanel('Skill Level - Recipes', { skill_level })
            }}
          />
        </FilterGroup>
      )}
      {lists.map((list) => (
        <FilterList
          key={list.name}
          {...listOf(list)}
          onOpen={() => {
            setOpen(list.name)
            trackMixpanel(list.event)
          }}
        />
      ))}
    </FilterForm>
  )
}
