import { type ArticleCard, contentClient, setCorrectLocaleString } from '@/content'
import type { ListedArticle } from '@/content/reading/answers'
import type { Language } from '@/i18n'
import { itemsOf } from '@/model/records/collections'
import { hitImage } from '@/model/records/pictures'
import { readingTitle } from '@/model/records/titles'
import { applyDailyRotation } from './rotation'

/** The content store gives no more at once. */
const BATCH = 9

export type ReadinessArticle = Pick<
  ArticleCard,
  'id' | 'title' | 'appTitle' | 'seoDescription' | 'readTime' | 'showInApp' | 'image' | 'appFeatureImage'
>

const askFor = async (ids: readonly string[], language: Language): Promise<ListedArticle[]> => {
  const answer = await contentClient.query(
    (documents) => documents.QUERY_ARTICLES_BY_IDS,
    { ids: [...ids], locale: setCorrectLocaleString(language) },
    { fetchPolicy: 'network-only' },
  )
  return itemsOf(answer?.pageArticleCollection)
}

const toCard = (article: ListedArticle): ReadinessArticle => ({
  id: article.sys.id,
  title: article.title ?? undefined,
  appTitle: article.appTitle ?? undefined,
  seoDescription: article.seoDescription ?? undefined,
  readTime: article.readTime ?? undefined,
  showInApp: article.showInApp ?? undefined,
  image: { sizes: hitImage(article.featureImage).sizes },
  appFeatureImage: { sizes: hitImage(article.appFeatureImage).sizes },
})

/**
 * The articles as they are to be read today. A part that could not be loaded is left out; it is a failure when there is
 * nothing else. Those that the app doesn't show take their turn all the same, so that the others keep theirs.
 */
export async function loadArticles(ids: readonly string[], babyId: string, language: Language) {
  if (ids.length === 0) return []
  const batches = Array.from({ length: Math.ceil(ids.length / BATCH) }, (_, index) =>
    ids.slice(index * BATCH, (index + 1) * BATCH),
  )
  const answers = await Promise.allSettled(batches.map((batch) => askFor(batch, language)))
  const failure = answers.find((answer) => answer.status === 'rejected')
  if (failure && answers.every(({ status }) => status === 'rejected')) throw failure.reason
  const found = new Map(
    answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : [])).map((item) => [item.sys.id, item]),
  )
  const inOrder = ids.flatMap((id) => found.get(id) ?? [])
  return (await applyDailyRotation(inOrder, babyId)).filter(({ showInApp }) => showInApp).map(toCard)
}

export const titleOf = ({ appTitle, title }: ReadinessArticle): string => readingTitle(appTitle || title)

export const pictureOf = ({ appFeatureImage, image }: ReadinessArticle): string =>
  appFeatureImage.sizes.xl || image.sizes.xl
