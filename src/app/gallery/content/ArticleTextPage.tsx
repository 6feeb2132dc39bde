/*
 * Lets a reader pick an article from a fixed list and renders its rich text. The chosen id drives
 * the query, and the answer's content supplies both the text and the links from which the embedded
 * entries are drawn.
 */
import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { ContentfulRichText, drawEntries, useArticle } from '@/content'
import { Loading, Picker } from '@/ui'
import { useContentLanguage } from './useContentLanguage'

/**
 * `article-house-style` is labelled `house-style`; an id without the prefix is its own label.
 */
const articles = [
  'article-how-to-cut-food',
  'article-house-style',
  'article-throwing-food',
  '4ARu45vEjGovqxaR7pelJH',
  '3CF1bo29pO3A2LkJ6hqpiA',
].map((value) => ({ value, label: value.replace('article-', '') }))

/** Articles with every kind of entry that they embed. */
export function ArticleTextPage() {
  const [id, setId] = useState('article-how-to-cut-food')
  const { data, loading, error } = useArticle(id)
  const content = data?.pageArticle?.content
  // Rebuilt only when other content arrives. Until then `content` is undefined, and so are the
  // links passed on.
  const options = useMemo(() => drawEntries(content?.links, { byPlatform: true }), [content])
  useContentLanguage()
  return (
    <View style={{ gap: 16 }}>
      <Picker options={articles} value={id} onChange={setId} />
      {loading ? <Loading /> : <ContentfulRichText value={content?.json} options={options} />}
      {error && <ContentfulRichText />}
    </View>
  )
}
