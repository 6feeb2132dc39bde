/*
 * Loads a guide by the id and type in the route and shows it under two tabs, the introduction and
 * the list. Both kinds of guide share the cover, title and tabs; they differ in what the second
 * tab holds. Foods come in a grid that can be refreshed, topics as rows in a scrolling page. The
 * introduction's text is used twice, once for reading and once for its references.
 */
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { type FoodListGuide, type TopicListGuide, useGuideTypeFoodList, useGuideTypeTopicList } from '@/content'
import { goBack, Routes, useParams } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, colors, FullScreenLoadingIndicator, growth, LoadingFailed, Screen, Text } from '@/ui'
import { ReadingText } from '../reading/ReadingText'
import { References } from '../reading/References'
import { GuideCover } from './GuideCover'
import { GuideFoods } from './GuideFoods'
import { GuideTopics } from './GuideTopics'
import { drawReference } from './ReferenceLines'

/** A guide is an introduction with a list: of foods, or of topics to read one by one. */
export function GuideDetailsScreen() {
  const { id, type } = useParams(Routes.guideDetails)
  // Hooks can't be called conditionally, so both run, and the one for the other type gets null
  // instead of an id.
  const foodList = useGuideTypeFoodList(type === 'foods' ? id : null)
  const topicList = useGuideTypeTopicList(type === 'topics' ? id : null)
  const ofFoods = foodList.data?.appGuidesTypeFoodList
  const ofTopics = topicList.data?.appGuidesTypeTopics
  useLanguage()

  // The effect hangs on the title and not on the guide, so a refresh that brings the same title
  // isn't reported again. Guides of topics aren't reported here; a topic is, when its own screen
  // has loaded it.
  const opened = ofFoods?.title
  useEffect(() => {
    if (opened) trackMixpanel(MIXPANEL_EVENTS.GuideOpen, { title: opened })
  }, [opened])

  // Data is looked at before the loading state, so a guide in hand stays visible while it is
  // fetched again.
  if (ofFoods) return <Guide guide={ofFoods} foods={ofFoods} onRefresh={foodList.refetch} />
  if (ofTopics) return <Guide guide={ofTopics} topics={ofTopics} />
  const retry = type === 'foods' ? foodList.refetch : topicList.refetch
  return (
    <Screen safeAreaEdges={['top']}>
      {foodList.loading || topicList.loading ? (
        <FullScreenLoadingIndicator />
      ) : (
        <LoadingFailed onRetry={retry} onBack={goBack} />
      )}
    </Screen>
  )
}

/**
 * Exactly one of foods and topics is set. Testing foods therefore also tells the compiler that
 * onRefresh is there.
 */
type GuideProps = { guide: FoodListGuide | TopicListGuide } & (
  | { foods: FoodListGuide; topics?: undefined; onRefresh: () => Promise<unknown> }
  | { foods?: undefined; topics: TopicListGuide }
)

function Guide(props: GuideProps) {
  const { guide } = props
  const [isList, setIsList] = useState(false)
  // The food grid stands outside the scrolling page because it scrolls by itself. The key gives
  // each tab its own scroll view; without it the topics would open at the offset to which the
  // introduction had been scrolled.
  return (
    <Screen statusBarStyle="light">
      <GuideCover address={guide.coverImage?.url} />
      <Text accessibilityRole="header" text={guide.title ?? ''} style={styles.title} />
      <View accessibilityRole="tablist" style={styles.tabs}>
        <Tab label={translate('explore.introduction')} isOpen={!isList} onPress={() => setIsList(false)} />
        <Tab
          label={translate(props.foods ? 'explore.foods' : 'explore.explore')}
          isOpen={isList}
          onPress={() => setIsList(true)}
        />
      </View>
      {isList && props.foods ? (
        <GuideFoods guide={props.foods} onRefresh={props.onRefresh} />
      ) : (
        <Screen
          key={String(isList)}
          variant="scroll"
          safeAreaEdges={['bottom']}
          statusBarStyle="light"
          contentContainerStyle={styles.page}
        >
          {isList && props.topics ? <GuideTopics guide={props.topics} /> : <Introduction guide={guide} />}
        </Screen>
      )}
    </Screen>
  )
}

/**
 * Both parts get the same rich text. Guides of this kind pass their own way of drawing a
 * reference, which the page of a single topic doesn't.
 */
const Introduction = ({ guide: { introduction } }: Pick<GuideProps, 'guide'>) => (
  <>
    <ReadingText kind="guide" text={introduction} />
    <References text={introduction} draw={drawReference} />
  </>
)

const Tab = ({ label, isOpen, onPress }: { label: string; isOpen: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityRole="tab"
    aria-selected={isOpen}
    onPress={onPress}
    style={[styles.tab, isOpen && styles.openTab]}
  >
    <Text maxFontSizeMultiplier={growth.mark} text={label} style={styles.label} />
  </Pressable>
)

const { text } = aeroTheme
const { primary100, primary200 } = colors.palette
const styles = StyleSheet.create({
  title: { ...text.bold['4xl'], lineHeight: 44, paddingHorizontal: 20, color: primary100 },
  tabs: { flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 12 },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: primary200,
  },
  openTab: { backgroundColor: primary100 },
  label: { ...text.bold.base, color: '#FFFFFF' },
  page: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 48 },
})
