/*
 * Supplies the root value for a query: an object whose functions GraphQL calls by field name with
 * the field's arguments. Two factories do most of the work, one answering a single record by id
 * and the other a filtered, sorted collection. Both first switch the request's view to the locale
 * in the arguments and then pass it to a builder. The functions below the root object build the
 * entries that are needed nowhere else, some of them single records with a fixed id.
 */
import { articleById, catalogue, foodById, guideById, recipeById, topicById } from '../catalogue'
import type { View } from '../view'
import { entries, libraryCategories, serie } from './entries'
import { collection, type Entry, inLocale, type Range, sys, text } from './fields'
import { asset, embeddedEntry, footnotes, image } from './media'
import { foods, foodType, guide, pageArticle, pageFood, pageRecipe, recipeCategory, topicComponent } from './pages'

type Locale = { locale?: string | null }
type ById = Locale & { id: string }
/**
 * Any level of the filter may be absent or null, as the schema marks none of its inputs as
 * required.
 */
type ByIds = Locale & Range & { where?: { sys?: { id_in?: (string | null)[] | null } | null } | null }

/** The high-risk foods, under the id that each environment uses. */
const HIGH_RISK_GROUPS = ['6208eDaqvT2hYT9MR32UXb', '2YKdoVEpIaqpR2IqI7wAuH']

/**
 * Swapping the operands puts the latest first, which relies on `publishedAt` being text that sorts
 * in order of time. Entries published at the same moment fall back to ascending id, so `a1`
 * precedes `b2` and pages do not shift between requests.
 */
const newestFirst = (a: Entry, b: Entry) =>
  b.sys.publishedAt.localeCompare(a.sys.publishedAt) || a.sys.id.localeCompare(b.sys.id)

/** The root fields of the schema, answered for one request. */
export const queries = (base: View) => {
  // The outer call fixes the source and the builder, and the inner function is what GraphQL calls.
  // An unknown id gives undefined, so the field is null without an error.
  const one =
    <T>(records: ReadonlyMap<string, T>, build: (record: T, view: View) => Entry) =>
    ({ id, locale }: ById) => {
      const view = inLocale(base, locale)
      const record = records.get(id)
      return record && build(record, view)
    }

  // The filter gets the built entry and not the record, so it sees texts in the chosen language.
  // The price is that all records are built on each call, even those that are then dropped.
  const all =
    <T, Args extends Locale & Range>(
      records: readonly T[],
      build: (record: T, view: View) => Entry,
      matches: (args: Args, entry: Entry) => boolean = () => true,
    ) =>
    (args: Args) => {
      const view = inLocale(base, args.locale)
      const built = records.map((record) => build(record, view)).filter((entry) => matches(args, entry))
      // Sorting in place is harmless to the catalogue, because `map` and `filter` have made a new
      // array. The range is applied last, to the filtered and sorted list. The entries are built
      // already, hence the function that returns its argument.
      return collection(built.sort(newestFirst), (entry) => entry)(args)
    }

  // With no filter, or null at any level, the chain gives undefined and the entry matches. An
  // empty list is still a list: it contains no id and so matches nothing.
  const withId = ({ where }: ByIds, { sys: { id } }: Entry) => where?.sys?.id_in?.includes(id) ?? true

  // Keys must equal the field names of `Query`; a field without its key would answer null. The map
  // from each group id to itself lets `one` serve a group that has no record, and both ids lead to
  // the same foods. For the library, a missing `isMain` compares the entry with itself and
  // matches, while false finds nothing because the library is built with true. The series filter
  // compares the translated title and heeds upper and lower case.
  return {
    pageRecipe: one(recipeById, pageRecipe),
    pageFood: one(foodById, pageFood),
    pageArticle: one(articleById, pageArticle),
    appGuidesTypeFoodList: one(guidesOf('AppGuidesTypeFoodList'), guide),
    appGuidesTypeTopics: one(guidesOf('AppGuidesTypeTopics'), guide),
    topicComponent: one(topicById, topicComponent),
    orvantaGroup: one(new Map(HIGH_RISK_GROUPS.map((id) => [id, id])), highRiskGroup),
    pageArticleCollection: all(catalogue.articles, pageArticle, withId),
    footnoteCollection: all(footnotes, embeddedEntry, withId),
    imageCollection: all(
      catalogue.embedded.filter((embedded) => embedded.type === 'Image'),
      image,
      withId,
    ),
    recipeCategoryCollection: all(catalogue.recipeCategories, recipeCategory),
    foodTypeCollection: all(catalogue.foodTypes, foodType),
    siteSettingsCollection: all([catalogue.siteSettings], siteSettings),
    libraryCollection: all(
      [catalogue.library],
      library,
      ({ where }: Locale & Range & { where?: { isMain?: boolean | null } | null }, { isMain }) =>
        (where?.isMain ?? isMain) === isMain,
    ),
    orvantaSerieCollection: all(
      catalogue.series,
      serie,
      ({ where }: Locale & Range & { where?: { title_contains?: string | null } | null }, { title }) =>
        String(title).includes(where?.title_contains ?? ''),
    ),
    appSearchTabFeaturedContentCollection: all([catalogue.searchTab], searchTab),
    referralPageCollection: all([catalogue.referralPage], referralPage),
  }
}

/**
 * Splitting the guides by type makes the id of one kind answer null under the other kind's field,
 * instead of an object of the wrong shape. Being a `const`, this is ready only once the module has
 * loaded, which is enough because `queries` runs later.
 */
const guidesOf = (type: string) => new Map([...guideById].filter(([, { type: found }]) => found === type))

/**
 * Echoes the id that was asked for. The foods are reduced to ids because `foods` looks them up
 * itself.
 */
const highRiskGroup = (id: string, view: View): Entry => ({
  __typename: 'OrvantaGroup',
  sys: sys(id, view),
  highRiskFoodsCollection: foods(
    catalogue.foods.filter((food) => food.highRisk).map((food) => food.id),
    view,
  ),
})

const siteSettings = (settings: typeof catalogue.siteSettings, view: View): Entry => ({
  __typename: 'SiteSettings',
  sys: sys('site-settings', view),
  appTermOfUse: text(settings.appTermOfUse, view),
  foodPreparationDisclaimer: text(settings.foodPreparationDisclaimer, view),
})

/**
 * The catalogue holds the categories as one flat list, and those that no other names as a
 * subcategory form the top level. With `a` listing `b`, and `c` on its own, `nested` is {b} and
 * `top` is [a, c]. Categories that list each other would both be missing from the top.
 */
const library = (categories: typeof catalogue.library, view: View): Entry => {
  const nested = new Set(categories.flatMap((category) => category.subcategories))
  const top = categories.map((category) => category.id).filter((id) => !nested.has(id))
  return {
    __typename: 'Library',
    sys: sys('library-main', view),
    isMain: true,
    categoriesCollection: libraryCategories(top, view),
  }
}

/**
 * The schema types the meal categories as `RecipeCategory` and the articles as `PageArticle`, so
 * those two lists must hold ids of that kind; guides and courses are open to any `Entry`. All four
 * age pictures have to exist, since `image` does not accept a missing one.
 */
const searchTab = (tab: typeof catalogue.searchTab, view: View): Entry => ({
  __typename: 'AppSearchTabFeaturedContent',
  sys: sys('search-tab', view),
  guidesCollection: entries(tab.guides, view),
  coursesCollection: entries(tab.courses, view),
  mealCategoriesCollection: entries(tab.mealCategories, view),
  articlesCollection: entries(tab.articles, view),
  articleAgeCategoryImage45Months: image(tab.ageImages['45'], view),
  articleAgeCategoryImage68Months: image(tab.ageImages['68'], view),
  articleAgeCategoryImage912Months: image(tab.ageImages['912'], view),
  articleAgeCategoryImage12Months: image(tab.ageImages['12'], view),
})

const referralPage = (page: typeof catalogue.referralPage, view: View): Entry => ({
  __typename: 'ReferralPage',
  sys: sys('referral-page', view),
  title: page.title[view.language],
  description: page.description[view.language],
  ctaShareLabel: page.ctaShareLabel[view.language],
  ctaDismissLabel: page.ctaDismissLabel[view.language],
  labelToShare: page.labelToShare[view.language],
  image: asset(page.image, view),
})
