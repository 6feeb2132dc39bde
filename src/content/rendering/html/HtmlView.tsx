/*
 * Draws HTML in two layers: an engine made from a look, and inside it the text with its renderers
 * and link handling. `SharedHtml` also puts its look into a context, and an `HtmlView` that finds
 * the very same object there uses that engine; otherwise it wraps itself in one of its own. Looks
 * are compared by identity, so a copy with equal values doesn't share.
 */
import {
  type MixedStyleDeclaration,
  RenderHTMLConfigProvider,
  RenderHTMLSource,
  TRenderEngineProvider,
} from '@native-html/render'
import { createContext, type ReactNode, use, useEffect, useMemo, useRef, useState } from 'react'
import { type GestureResponderEvent, View } from 'react-native'
import { getScreenWidth } from '@/platform'
import { asHeading, colors, customFontsToLoad, growth } from '@/ui'
import type { HtmlLook, TextType } from './look'
import { pageRenderers, recipeRenderers } from './renderers'

/**
 * The engine has to be told which font families exist before styles can use them.
 */
const fonts = Object.keys(customFontsToLoad)
const textProps = { textBreakStrategy: 'simple', maxFontSizeMultiplier: growth.reading } as const
const pictures = { enableExperimentalPercentWidth: true }

/** Marks that content puts on parts of a recipe. */
const classesStyles: Record<string, MixedStyleDeclaration> = {
  directions_title: { lineHeight: 30 },
  directions_li: { color: colors.text, marginTop: 24, marginBottom: 8 },
  directions_store: { lineHeight: 60 },
  modifications_li: { marginLeft: 0 },
  ingredients_li: { marginLeft: 24 },
}

/**
 * Holds the look itself rather than a flag, so a text of another look inside the group still gets
 * its own styles.
 */
const SharedLook = createContext<HtmlLook | undefined>(undefined)

/** Reading HTML takes some preparation; the texts of this look below it share theirs. */
export function SharedHtml({ look, children }: { look: HtmlLook; children: ReactNode }) {
  // The `text_` classes match the wrapper that `HtmlView` puts around typed texts. Without a
  // footnote style, such texts keep the body style.
  const classes = useMemo(
    () => ({ ...classesStyles, text_heading: look.heading, ...(look.footnote && { text_footnote: look.footnote }) }),
    [look],
  )
  // The renderer's own line under links is blue.
  const tags = useMemo(() => ({ ...look.tags, a: { textDecorationColor: look.tags.a?.color, ...look.tags.a } }), [look])
  return (
    <TRenderEngineProvider baseStyle={look.body} tagsStyles={tags} classesStyles={classes} systemFonts={fonts}>
      <SharedLook value={look}>{children}</SharedLook>
    </TRenderEngineProvider>
  )
}

export type LinkHandler = (event: GestureResponderEvent, href: string) => void

export type HtmlViewProps = { look: HtmlLook; html: string; type?: TextType; onLinkPress?: LinkHandler }

/** Counts as a headline by itself. */
const HEADLINE = /^\s*<h[1-6]/i

/** Draws HTML as native views. It never opens links itself. */
export function HtmlView({ look, html, type, onLinkPress }: HtmlViewProps) {
  // Type `heading` turns `Soup` into `<div class="text_heading">Soup</div>`.
  const source = useMemo(() => ({ html: type ? `<div class="text_${type}">${html}</div>` : html }), [html, type])
  // The renderer props below stay the same object for the life of the view; the ref lets them
  // reach the latest handler.
  const press = useRef(onLinkPress)
  useEffect(() => {
    press.current = onLinkPress
  })
  // The text would be read anew for each of them.
  const [renderersProps] = useState(() => ({
    a: {
      // A link without an address reports an empty string, and without a handler a press does
      // nothing.
      onPress: (event: GestureResponderEvent, _: string, { href = '' }: Record<string, string>) =>
        press.current?.(event, href),
    },
    img: pictures,
  }))
  const view = (
    <RenderHTMLConfigProvider
      renderers={look.isRecipe ? recipeRenderers : pageRenderers}
      renderersProps={renderersProps}
      defaultTextProps={textProps}
    >
      <RenderHTMLSource source={source} contentWidth={getScreenWidth() - 32} />
    </RenderHTMLConfigProvider>
  )
  const drawn = use(SharedLook) === look ? view : <SharedHtml look={look}>{view}</SharedHtml>
  // `<h2>Soup</h2>` stays as it is; `Soup` of type `heading` gets the wrapping view, so headings
  // don't nest.
  const isHeading = type === 'heading' && !HEADLINE.test(html)
  return isHeading ? <View {...asHeading(2)}>{drawn}</View> : drawn
}
