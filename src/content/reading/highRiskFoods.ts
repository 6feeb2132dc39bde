import { itemsOf } from '@/model/records/collections'
import { contentClient } from './client'

/** The ids of the foods that a group of the guided path marks as high-risk. */
export async function apiGetHighRiskFoodsIds(orvantaGroupId: string): Promise<string[]> {
  const answer = await contentClient.query(
    (documents) => documents.QUERY_HIGH_RISK_FOODS_IDS,
    { orvantaGroupId, locale: 'en-US' },
    // Another attempt is to bring more than the last one.
    { fetchPolicy: 'network-only' },
  )
  return itemsOf(answer?.orvantaGroup?.highRiskFoodsCollection).map(({ sys }) => sys.id)
}
