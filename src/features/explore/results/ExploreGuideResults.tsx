/*
 * Holds two pages that split guides by one set of ids, taken from the editors' featured content.
 * The guides page leaves those ids out, while the courses page keeps nothing else. Each has its
 * own search, and both hand the filtered cards to ResultsPage together with the state of the list.
 */
import { useCallback, useEffect, useMemo } from 'react'
import {
  exploreCoursesSearch,
  exploreGuidesSearch,
  type GuideCard,
  useExploreTabFeaturedContent,
  useSearchList,
} from '@/content'
import { Routes, useParams } from '@/core/navigation'
import { dataOf, known } from '@/core/rest'
import { useAppDispatch } from '@/core/store'
import { translate } from '@/i18n'
import { itemsOf } from '@/model/records/collections'
import { FoundGuide } from '../found/cards'
import { openGuide, reportViews } from '../found/open'
import { ResultsPage, useCardWidth } from './ResultsPage'

/** Which guides the editors offer as courses. */
function useCourseIds() {
  const featured = known(useExploreTabFeaturedContent())
  const data = dataOf(featured)
  // Memoized so that the set stays the same object while the data does; the guides page filters
  // and builds its card renderer again when the set changes.
  const ids = useMemo(() => {
    // Only the first entry of the collection counts; courses of further entries are not read.
    const [first] = itemsOf(data?.appSearchTabFeaturedContentCollection)
    return new Set(itemsOf(first?.coursesCollection).map(({ sys }) => sys.id))
  }, [data])
  return { featured, ids }
}

/** Guides without those that are courses. */
export function ExploreGuideResults() {
  const { fromScreen } = useParams(Routes.exploreGuideResults)
  const dispatch = useAppDispatch()
  const { ids } = useCourseIds()
  const list = useSearchList(exploreGuidesSearch)
  const width = useCardWidth()
  const found = list.state === 'known' ? list.data : undefined
  // While the featured content isn't known the set holds no ids, so courses still stand among the
  // guides. They drop out once the ids arrive.
  const guides = useMemo(() => found?.results.filter(({ id }) => !ids.has(id)) ?? [], [found, ids])
  useEffect(() => {
    if (found) reportViews(found, found.results, 'Guides Viewed')
  }, [found])
  const renderCard = useCallback(
    (guide: GuideCard) => (
      <FoundGuide guide={guide} width={width} onPress={() => found && openGuide(guide, found, guides.indexOf(guide))} />
    ),
    [width, found, guides],
  )
  // Without chips, onFilter is called only when the grid is pulled down, so it repeats the last
  // search unchanged.
  return (
    <ResultsPage
      title={translate('explore.guides')}
      list={list}
      cards={guides}
      renderCard={renderCard}
      onFilter={() => list.state === 'known' && dispatch(exploreGuidesSearch.handleSearch(list.search))}
      isFromHome={Boolean(fromScreen)}
    />
  )
}

/** Only those guides that are courses. */
export function ExploreCourseResults() {
  const { fromScreen } = useParams(Routes.exploreCourseResults)
  const dispatch = useAppDispatch()
  const { featured, ids } = useCourseIds()
  const found = useSearchList(exploreCoursesSearch)
  // The courses can't be told apart before the ids are known: with an empty set the filter would
  // drop every result and the page would say that nothing was found. So the featured content's
  // loading or failure stands in for the list until then, and retrying asks for that content
  // again.
  const list = featured.state === 'known' ? found : featured
  const width = useCardWidth()
  const courses = list.state === 'known' ? list.data.results.filter(({ id }) => ids.has(id)) : []
  const renderCard = useCallback(
    (course: GuideCard) => <FoundGuide guide={course} width={width} onPress={() => openGuide(course, {}, 0)} />,
    [width],
  )
  return (
    <ResultsPage
      title={translate('explore.courses')}
      list={list}
      cards={courses}
      renderCard={renderCard}
      onFilter={() => list.state === 'known' && dispatch(exploreCoursesSearch.handleSearch(list.search))}
      isFromHome={Boolean(fromScreen)}
    />
  )
}
