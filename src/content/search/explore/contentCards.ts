/*
 * Describes guides and articles as the index returns them and turns them into the cards that
 * screens show. Raw pictures, which may be null or absent, all go through one helper that leaves
 * just their sizes, while the other fields of a hit are copied over as they are.
 */
import type { EntryPicture, ImageSizes } from '@/model/records'
import { hitImage } from '@/model/records/pictures'
import { readingTitle } from '@/model/records/titles'

type Picture = { sizes: ImageSizes }

type Hit = { id: string; objectID?: string; title?: string }

export type GuideHit = Hit & {
  contentType: 'appGuidesTypeFoodList' | 'appGuidesTypeTopics'
  coverImage?: EntryPicture | null
}

/** A guide in search results. */
export type GuideCard = Omit<GuideHit, 'coverImage'> & { coverImage: Picture }

export type ArticleHit = Hit & {
  contentType: 'pageArticle'
  slug?: string
  /** Shown in place of the title. */
  appTitle?: string
  showInApp?: boolean
  seoDescription?: string
  readTime?: number
  targetAgeGroup?: string[]
  featureImage?: EntryPicture | null
  appFeatureImage?: EntryPicture | null
}

/** An article in search results. */
export type ArticleCard = Omit<ArticleHit, 'featureImage' | 'appFeatureImage'> & {
  image: Picture
  appFeatureImage: Picture
}

/**
 * Accepts a missing picture, so a card has a picture object in any case and its readers needn't
 * check for null.
 */
const sized = (picture: EntryPicture | null | undefined): Picture => ({ sizes: hitImage(picture).sizes })

export const replaceCoverImageFieldWithImageObject = (guides: readonly GuideHit[]): GuideCard[] =>
  guides.map((guide) => ({ ...guide, title: readingTitle(guide.title), coverImage: sized(guide.coverImage) }))

/**
 * The raw featureImage is taken out of the hit and comes back as image, while appFeatureImage
 * keeps its name. Titles stay as they came, unlike those of guides.
 */
export const replaceFeatureImageFieldWithImageObject = (articles: readonly ArticleHit[]): ArticleCard[] =>
  articles.map(({ featureImage, appFeatureImage, ...article }) => ({
    ...article,
    image: sized(featureImage),
    appFeatureImage: sized(appFeatureImage),
  }))
