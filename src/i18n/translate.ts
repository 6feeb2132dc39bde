import type { en } from './en'
import { i18n } from './language'
import { textsOf } from './texts'

type Tree = { readonly [name: string]: string | Tree }

type KeysOf<T> = {
  [K in keyof T & (string | number)]: T[K] extends string ? `${K}` : `${K}.${KeysOf<T[K]>}`
}[keyof T & (string | number)]

/** The dotted path of a text, such as `common.save`. */
export type TranslationKey = KeysOf<typeof en>

/** The values of a text's `{{name}}` placeholders. */
export type TranslationValues = { readonly [name: string]: string | number }

function find(key: string): string | undefined {
  let node: string | Tree | undefined = textsOf(i18n.locale)
  for (const name of key.split('.')) {
    node = typeof node === 'object' && Object.hasOwn(node, name) ? node[name] : undefined
  }
  return typeof node === 'string' ? node : undefined
}

/** The text of a key in the language in force, with its placeholders filled. */
export function translate(key?: TranslationKey, values?: TranslationValues): string {
  return key === undefined ? '' : translateMaybe(key, values)
}

/**
 * `translate` for a key built from data: an unknown key gives the empty text,
 * so that the caller can fall back: `translateMaybe(...) || level`.
 */
export function translateMaybe(key: string, values: TranslationValues = {}): string {
  const text = find(key) ?? ''
  return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) => String(values[name] ?? placeholder))
}
