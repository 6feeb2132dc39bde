import type { ComponentType, ReactNode } from 'react'

interface MarkedText {
  text: string
  /** A plain lower-case word. */
  tag: string
  Component: ComponentType<{ children: ReactNode }>
}

/**
 * The pieces of a text in which `<tag>…</tag>` marks a span: each span as a `Component`, the rest as it stands. They
 * belong together into one text element.
 */
export function parseTranslation({ text, tag, Component }: MarkedText): ReactNode[] {
  const open = `<${tag}>`
  // Splitting by a pattern with a group puts what the group found between the pieces around it.
  return text.split(new RegExp(`${open}(.*?)</${tag}>`)).map((piece, position) =>
    position % 2 === 0 ? (
      piece
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: a sentence's pieces never change places
      <Component key={position}>{piece.replaceAll(open, '')}</Component>
    ),
  )
}
