/** A request path; every value in it is percent-encoded, so ids and typed titles never reach a path raw. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]): string =>
  texts.reduce((all, text, index) => all + encodeURIComponent(String(values[index - 1] ?? '')) + text)
