import { captureException } from '@/core/reports'

/** The values of the recipe filter forms. */
export type RecipeFilters = {
  age?: string | null
  skill_level?: string | null
  category?: string[]
  diet_type?: string[]
  ex_allergens?: string[]
  meal?: string[]
}

/** The filters with the chosen sort and the text to search for within them. */
export type RecipeFilterQuery = RecipeFilters & {
  order?: string | null
  order_by?: string | null
  searchTerm?: string | null
}

type Lists = 'category' | 'diet_type' | 'ex_allergens' | 'meal'
/** A query as it was read back: only what has a value, and a choice left open is the text "null". */
export type ParsedRecipeQuery = { [Key in keyof RecipeFilterQuery]?: Key extends Lists ? string[] : string }

const LISTS: Record<Lists, true> = { category: true, diet_type: true, ex_allergens: true, meal: true }
const isList = (key: string): key is Lists => Object.hasOwn(LISTS, key)

const SEPARATOR = '%2C'

/** As forms are sent: "+" for a blank, every reserved character escaped. */
const encode = (text: string) =>
  encodeURIComponent(text)
    .replace(/[!'()~]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)
    .replaceAll('%20', '+')

const decode = (text: string) => decodeURIComponent(text.replaceAll('+', ' '))

/** A comma inside an item stays bare, so that it never separates. */
const encodeList = (items: readonly string[]) =>
  items.map((item) => encode(item).replaceAll(SEPARATOR, ',')).join(SEPARATOR)

/** The text under which a filtered search is asked for and cached. */
export const toRecipeQuery = (query: RecipeFilterQuery): string =>
  Object.entries(query)
    .map(([key, value]) => `${key}=${Array.isArray(value) ? encodeList(value) : encode(String(value))}`)
    .join('&')

/** Reads a recipe query back; nothing when it is broken. */
export function paramsToObject(text: string): ParsedRecipeQuery | undefined {
  try {
    const pairs = (text ? text.split('&') : []).map((pair) => {
      const [key = '', value] = pair.split('=')
      if (value === undefined) throw new Error(`There is no value in the recipe query at "${pair}"`)
      return [decode(key), value] as const
    })
    return Object.fromEntries(
      pairs
        .filter(([, value]) => value !== '')
        .map(([key, value]) => [key, isList(key) ? value.split(SEPARATOR).map(decode) : decode(value)]),
    )
  } catch (error) {
    captureException(error)
    return undefined
  }
}
