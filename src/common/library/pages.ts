/*
 * Answers what the library's cards need to know about a page, whatever its kind: its name,
 * picture, length, whether it is watched or read, and where a tap leads. The kinds differ in their
 * fields, so `__typename` or the presence of a field decides where each value is read.
 */
import type { LibraryPage } from '@/content'
import { navigate, Routes } from '@/core/navigation'
import { translate } from '@/i18n'
import type { Maybe } from '@/model/records/maybe'

/**
 * All three are optional, so pages of different kinds can be read through this one shape without a
 * cast.
 */
type Names = { appTitle?: Maybe<string>; title?: Maybe<string>; name?: Maybe<string> }

/** What a page of the library is called on its card. */
export const titleOf = (page: LibraryPage): string => {
  // Joined with `||` below, so an empty string is passed over just like null. A page without any
  // name is called after its type of content.
  const { appTitle, title, name }: Names = page
  return appTitle || title || name || translate(`library.contentTypes.${isWatched(page) ? 'video' : 'reading'}`)
}

/**
 * Articles and foods keep the address one level deeper, under `image`, than the kinds in the
 * default case. Videos have none here; their thumbnail looks the picture up itself.
 */
function addressOf(page: LibraryPage): Maybe<string> {
  switch (page.__typename) {
    case 'PageArticle':
    case 'PageFood':
      return page.featureImage?.image?.url
    case 'RecipeCategory':
      return page.coverImage?.url
    case 'Video':
      return undefined
    default:
      return page.featureImage?.url
  }
}

/**
 * Asks for a WebP picture at 400 by 400. The query is simply appended, so the address must not
 * carry one already. Without an address the result is an empty string.
 */
export const pictureOf = (page: LibraryPage): string => {
  const address = addressOf(page)
  return address ? `${address}?w=400&h=400&fm=webp` : ''
}

/** How long it takes to read or watch; editors write 0 for what they haven't measured. */
export const minutesOf = (page: LibraryPage): number => {
  // Text is converted: '12' gives 12, while null, an empty string or '12:30' gives 0.
  if (page.__typename === 'Video') return Number(page.videoDuration) || 0
  return 'readTime' in page ? page.readTime || 0 : 0
}

/**
 * Wider than the `Video` kind: another page flagged `isVideo` also counts as watched, yet
 * `openPage` still navigates to it.
 */
export const isWatched = (page: LibraryPage): boolean =>
  page.__typename === 'Video' || ('isVideo' in page && page.isVideo === true)

/** Opens everything but videos, which play above the page they are on. */
export function openPage(page: LibraryPage): void {
  // Callers have to deal with a `Video` before they come here, since no case below matches it and
  // the call would end without effect.
  const { id } = page.sys
  const title = titleOf(page)
  switch (page.__typename) {
    case 'PageFood':
      navigate(Routes.food, { screen: Routes.foodDetails, params: { id, title, isCustom: false } })
      break
    case 'PageArticle':
      navigate(Routes.article, { id, preview: { title, picture: pictureOf(page) } })
      break
    case 'AppGuidesTypeTopics':
      navigate(Routes.guideDetails, { id, type: 'topics' })
      break
    case 'AppGuidesTypeFoodList':
      navigate(Routes.guideDetails, { id, type: 'foods' })
      break
    case 'RecipeCategory':
      navigate(Routes.libraryRecipes, { id, slug: page.slug, name: page.name })
      break
  }
}
