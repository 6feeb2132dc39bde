/*
 * Sets the fonts, sizes and colours of food HTML and binds them into one render function.
 */
import { createHtmlString, type HtmlLook } from '@/content'
import { getColor, typography } from '@/ui'

const { bold, medium } = typography.primary
const [primary, accent, black] = [getColor('primary'), getColor('accent'), getColor('black')]

/** How to serve a food, its footnotes, and the texts of the older food pages. */
export const foodLook: HtmlLook = {
  heading: { fontFamily: bold, fontSize: 17, lineHeight: 27, color: primary },
  footnote: { fontFamily: medium, fontSize: 13, lineHeight: 27, color: primary },
  body: { fontFamily: medium, fontSize: 15, lineHeight: 25, color: black },
  tags: {
    a: { color: accent },
    ul: { marginLeft: 0, paddingLeft: 0 },
    li: { marginBottom: 0 },
    sup: { fontSize: 12, color: accent },
    p: { marginTop: 0, marginBottom: 8, lineHeight: 22 },
  },
}

/**
 * Bound once when the module loads, so every caller shares this look and passes just the text and
 * what is special about it, such as a type or wrapper styles.
 */
export const renderHtmlString = createHtmlString(foodLook)
