/*
 * Flattens a rich-text document to one string and cuts it by position: the author runs up to the
 * first four-digit number in parentheses, the last web address is taken out of what follows, and
 * the first full stop divides title from source.
 */
import { type Block, type Document, helpers, type Inline, type Text } from '@contentful/rich-text-types'
import type { Maybe } from '@/model/records/maybe'

type Node = Block | Inline | Text

const writtenIn = (node: Node) => (helpers.isText(node) ? node.value : '')
const lineOf = (node: Node) => (helpers.isText(node) ? node.value : node.content.map(writtenIn).join(''))

export type Reference = { author: string; title: string; source: string; address?: string }

/** Takes a reference apart that editors wrote in one line: "Author (2023). Title. Source https://…" */
export function parseReference(document: Maybe<Document>): Reference {
  const text = (document?.content ?? []).map(lineOf).join(' ').trim()
  const author = /^.*?\(\d{4}\)/s.exec(text)?.[0] ?? ''
  const rest = text.slice(author.length).trim()
  const address = rest.match(/https?:\/\/\S+/g)?.at(-1)
  // The replacement is a function because `$&` and the like in a plain string would be read as
  // patterns.
  const words = (address ? rest.replace(address, () => '') : rest)
    .trim()
    .replace(/\s*\d+$/, '')
    .replace(/^\.\s+/, '')
  const [title = '', ...source] = words.split('.')
  return { author, title: title.trim(), source: source.join('.').trim(), address }
}
