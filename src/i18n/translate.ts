import { en } from './en'
import { es } from './es'
import { i18n } from './language'

type Texts = { readonly [name: string]: string | Texts }

type KeysOf<T> = {
  [K in keyof T & (string | number)]: T[K] extends string ? `${K}` : `${K}.${KeysOf<T[K]>}`
}[keyof T & (string | number)]

/** The dotted path of a text, such as `common.save`. */
export type TranslationKey = KeysOf<typeof en>

/** The values of a text's `{{name}}` placeholders. */
export type TranslationValues = { readonly [name: string]: string | number }

const tables: Record<typeof i18n.locale, Texts> = { en, es }

function find(table: Texts, key: string): string | undefined {
  let node: string | Texts | undefined = table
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
 * `translate` for a key built from data: a key that no table holds gives the empty text,
 * so that the caller can fall back: `translateMaybe(...) || level`.
 */
export function translateMaybe(key: string, values: TranslationValues = {}): string {
  // An empty text counts as found: some languages need no words where English does.
  const text = find(tables[i18n.locale], key) ?? find(en, key) ?? ''
  return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) => String(values[name] ?? placeholder))
}
