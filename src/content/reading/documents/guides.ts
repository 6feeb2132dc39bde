/*
 * Holds the requests for the two kinds of guide and for a single topic. A list of topics brings
 * just ids and titles, and the text of a topic is read when it is opened by its id. The locale may
 * be left out in all three.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Maybe } from '@/model/records/maybe'
import type { FoodListGuide, GuideTopic, TopicListGuide } from '../answers'
import { GUIDE_LINKS } from './selections'
import type { ById } from './variables'

/**
 * Brings up to 500 foods with the first type of each; total shows whether the list was cut off.
 */
export const QUERY_GUIDE_TYPE_FOOD_LIST_BY_ID: TypedDocumentNode<
  { appGuidesTypeFoodList?: Maybe<FoodListGuide> },
  ById
> = gql`
  query GetGuideTypeFoodList($id: String!, $locale: String) {
    appGuidesTypeFoodList(id: $id, locale: $locale) {
      sys { id }
      title
      coverImage { url }
      featureImage { url }
      foodListCollection(limit: 500) {
        total
        items {
          sys { id }
          title
          attributes { allergenFree }
          featureImage { image { url } }
          foodTypeCollection(limit: 1) { items { name } }
        }
      }
      introduction { json ${GUIDE_LINKS} }
    }
  }
`

/**
 * Up to 100 topics, without their content, which keeps the answer small.
 */
export const QUERY_GUIDE_TYPE_TOPIC_LIST_BY_ID: TypedDocumentNode<
  { appGuidesTypeTopics?: Maybe<TopicListGuide> },
  ById
> = gql`
  query GetGuideTypeTopics($id: String!, $locale: String) {
    appGuidesTypeTopics(id: $id, locale: $locale) {
      sys { id }
      title
      coverImage { url }
      featureImage { url }
      topicListCollection(limit: 100) { total items { sys { id } title } }
      introduction { json ${GUIDE_LINKS} }
    }
  }
`

export const QUERY_TOPIC_COMPONENT_BY_ID: TypedDocumentNode<{ topicComponent?: Maybe<GuideTopic> }, ById> = gql`
  query GetTopicComponent($id: String!, $locale: String) {
    topicComponent(id: $id, locale: $locale) { sys { id } title content { json ${GUIDE_LINKS} } }
  }
`
