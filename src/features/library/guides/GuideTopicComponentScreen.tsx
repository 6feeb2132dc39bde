/*
 * Loads one topic by the id in the route and shows its text with the references below. The header
 * carries the guide's title, which comes with the route and so is there before the topic is.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useGuideTopicComponent } from '@/content'
import { Routes, useParams } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { useLanguage } from '@/i18n'
import { FullScreenLoadingIndicator, LoadingFailed, Screen, useHeader } from '@/ui'
import { ReadingText } from '../reading/ReadingText'
import { References } from '../reading/References'

/** One topic of a guide. */
export function GuideTopicComponentScreen() {
  const { id, guideTitle } = useParams(Routes.guideTopicComponent)
  const { data, loading, refetch } = useGuideTopicComponent(id)
  const topic = data?.topicComponent
  useHeader({ title: guideTitle, leftIcon: 'back' })
  useLanguage()

  const opened = topic?.title
  // Reports once the title has arrived, and not again while it stays the same.
  useEffect(() => {
    if (opened) trackMixpanel(MIXPANEL_EVENTS.GuideOpen, { title: opened })
  }, [opened])

  // A topic that is still missing when loading has ended counts as failed, whether or not there
  // was an error.
  if (!topic) return <Screen>{loading ? <FullScreenLoadingIndicator /> : <LoadingFailed onRetry={refetch} />}</Screen>
  return (
    <Screen variant="scroll" safeAreaEdges={['bottom']} contentContainerStyle={styles.page}>
      <ReadingText kind="guide" text={topic.content} />
      <References text={topic.content} />
    </Screen>
  )
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 48 } })
