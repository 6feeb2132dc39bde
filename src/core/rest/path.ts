/** Without a value, or with one that means a folder, a path would name something else, such as all babies instead of one. */
const NO_NAMES: unknown[] = ['', '.', '..', undefined, null]

/** A request path; every value in it is percent-encoded, so ids and typed titles never reach a path raw. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]): string => {
  if (values.some((value) => NO_NAMES.includes(value))) {
    throw new TypeError(`The request path ${texts.join('…')} lacks a name`)
  }
  return texts.reduce((all, text, index) => all + encodeURIComponent(String(values[index - 1] ?? '')) + text)
}
