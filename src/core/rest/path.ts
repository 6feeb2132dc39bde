/**
 * A request path; every value in it is percent-encoded, so ids and typed titles never reach a path raw. A missing value
 * is refused: without it the path would name something else, such as all babies instead of one.
 */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]): string => {
  if (values.some((value) => value === '' || value === undefined || value === null)) {
    throw new TypeError(`The request path ${texts.join('…')} lacks a value`)
  }
  return texts.reduce((all, text, index) => all + encodeURIComponent(String(values[index - 1] ?? '')) + text)
}
