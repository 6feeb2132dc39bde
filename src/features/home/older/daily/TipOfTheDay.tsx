/*
 * Fits the tip from the daily feed into the common article card and reports when it is opened.
 * Missing texts become empty ones, and a tip without a related article hands the card no article
 * id.
 */
import { StyleSheet, View } from 'react-native'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import type { OrvantaDailyFeed } from '@/core/rest'
import { getImageUrl } from '@/model/records'
import { ArticleItemCard } from '../ArticleItemCard'

export const TipOfTheDay = ({ tip }: { tip: NonNullable<OrvantaDailyFeed['tip']> }) => (
  <View style={styles.place}>
    <ArticleItemCard
      type="tip"
      title={tip.title ?? ''}
      subtitle={tip.text ?? ''}
      imageUrl={getImageUrl(tip.image)}
      articleId={tip.relatedArticle?.sys.id}
      onOpen={() => trackMixpanel(MIXPANEL_EVENTS.TipLearnMoreClicked, { title: tip.title ?? '' })}
    />
  </View>
)

const styles = StyleSheet.create({ place: { marginHorizontal: 20 } })
