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
  const [open, close] = [`<${tag}>`, `</${tag}>`]
  return text.split(new RegExp(`(${open}.*?${close})`)).map((piece, position) =>
    piece.startsWith(open) && piece.endsWith(close) ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a sentence's pieces never change places
      <Component key={position}>{piece.replaceAll(open, '').replaceAll(close, '')}</Component>
    ) : (
      piece
    ),
  )
}
