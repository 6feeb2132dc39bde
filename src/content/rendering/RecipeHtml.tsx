/*
 * Draws the sections of a recipe's page in one of two looks. Both exported components hand
 * `renderSections` their look, the function that draws texts in it and their spacing; each section
 * then shows its title, its content and its repeated texts, in that order. Footnote markers are
 * taken out of the content before it is drawn. Pressed links are passed to `onDeeplinkClick`.
 */
import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import type { HtmlSection } from '@/model/records'
import { removeContentfulNoteTags } from './footnotes/markers'
import { createHtmlString, type HtmlString } from './html/createHtmlString'
import { type HtmlLook, types } from './html/look'
import { olderRecipeLook, recipeLook } from './html/looks'
import { SharedHtml } from './html/views'

/**
 * A paragraph with a class and a single blank goes, but one that holds an empty bold tag stays.
 * The blank required before attributes keeps `pre` elements out.
 */
const EMPTY_PARAGRAPH = /<p(\s[^>]*)?>(\s|&nbsp;|<br\s*\/?>)*<\/p>/gi

const drawRecipeText = createHtmlString(recipeLook)
const drawOlderRecipeText = createHtmlString(olderRecipeLook)

/** Editors leave empty paragraphs behind; nothing is drawn of them. */
export function renderHtmlStringV3({ htmlString = '', ...rest }: HtmlString) {
  // A text of nothing but empty paragraphs ends as an empty string here and gives null below, as
  // does an undefined one.
  const html = htmlString.replace(EMPTY_PARAGRAPH, '').trim()
  return html ? drawRecipeText({ htmlString: html, ...rest }) : null
}

interface RecipeHtmlProps {
  sections: readonly HtmlSection[]
  /** Receives the target of every pressed link. */
  onDeeplinkClick?: (href: string) => void
}

type Spaces = { section: number; title: number; content: number }

/**
 * `look` and `draw` belong together: `draw` must have been made from the same look that
 * `SharedHtml` gets.
 */
function renderSections(
  look: HtmlLook,
  draw: (text: HtmlString) => ReactNode,
  { sections, onDeeplinkClick }: RecipeHtmlProps,
  spaces: Spaces,
) {
  if (sections.length === 0) return <View />
  // Without a handler a press does nothing.
  const onLinkPress: HtmlString['onLinkPress'] = (_, href) => onDeeplinkClick?.(href)
  return (
    <SharedHtml look={look}>
      {sections.map(({ title, content, repeatableContent }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: sections have no ids and are replaced all at once
        <View key={index} style={{ marginBottom: spaces.section }}>
          {title
            ? draw({
                htmlString: title,
                type: types.HEADING,
                wrapperStyles: { marginBottom: spaces.title },
                onLinkPress,
              })
            : null}
          {content
            ? draw({
                htmlString: removeContentfulNoteTags(content),
                wrapperStyles: { marginBottom: spaces.content },
                onLinkPress,
              })
            : null}
          {repeatableContent?.map((text, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: nor have their texts
            <View key={position}>{draw({ htmlString: text, onLinkPress })}</View>
          ))}
        </View>
      ))}
    </SharedHtml>
  )
}

/** Parts of a recipe's page in the current experience. */
export const RenderHtmlV3 = memo(function RenderHtmlV3({ compact, ...rest }: RecipeHtmlProps & { compact?: boolean }) {
  // Sections follow each other without a gap of their own; `compact` brings titles closer to their
  // text, 8 instead of 14.
  return renderSections(recipeLook, renderHtmlStringV3, rest, { section: 0, title: compact ? 8 : 14, content: 2 })
})

/** Parts of a recipe's page in the older experience. */
export const RenderHtml = memo(function RenderHtml(props: RecipeHtmlProps) {
  // Draws through `drawOlderRecipeText` directly, so empty paragraphs aren't taken out beforehand.
  return renderSections(olderRecipeLook, drawOlderRecipeText, props, { section: 16, title: 8, content: 8 })
})
