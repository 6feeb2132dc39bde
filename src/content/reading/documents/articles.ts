/*
 * Holds the requests for one article and for several, built on the same selection so that both
 * bring the same basic fields.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Items } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import type { Article, ListedArticle } from '../answers'
import { ARTICLE_LINKS } from './selections'
import type { ById, ByIds } from './variables'

/**
 * A plain string, pasted into each document before gql parses it; a field added here is asked for
 * in both.
 */
const ARTICLE = /* GraphQL */ `
  sys { id }
  title
  appTitle
  featureImage { image { url } }
  appFeatureImage { image { url } }
  seoDescription
  showInApp
  content { json ${ARTICLE_LINKS} }`

/**
 * The locale may be left out here, as in the request for several; an id without an article answers
 * null.
 */
export const QUERY_ARTICLE_BY_ID: TypedDocumentNode<{ pageArticle?: Maybe<Article> }, ById> = gql`
  query GetArticle($id: String!, $locale: String) {
    pageArticle(id: $id, locale: $locale) { ${ARTICLE} }
  }
`

/** The store refuses requests for more articles at once: longer lists are asked for in slices of nine. */
export const QUERY_ARTICLES_BY_IDS: TypedDocumentNode<
  { pageArticleCollection?: Items<ListedArticle> },
  ByIds & { locale?: string }
> = gql`
  query GetArticlesByIds($ids: [String!]!, $locale: String) {
    pageArticleCollection(where: { sys: { id_in: $ids } }, locale: $locale, limit: 9) {
      items { ${ARTICLE} slug readTime }
    }
  }
`
