import { aeroTheme, colors, getColor, typography } from '@/ui'
import type { HtmlLook } from './look'

const { regular, semibold } = aeroTheme.text
const { brandPrimary, textLighter } = aeroTheme.colors
const { primary: sofia } = typography

const flushList = { marginTop: 0, marginLeft: 0, paddingLeft: 0, paddingTop: 0 }
const listsAndTables = {
  ol: flushList,
  ul: flushList,
  li: { marginBottom: 0 },
  th: { fontFamily: sofia.semibold, fontWeight: 'normal' },
} as const

/** Food pages, warnings and disclaimers of the current experience. */
export const pageLook: HtmlLook = {
  heading: { ...semibold.lg, color: brandPrimary },
  footnote: { fontFamily: sofia.medium, fontSize: 13, lineHeight: 27, color: getColor('primary') },
  body: { ...regular.base, lineHeight: 27, color: textLighter },
  tags: {
    ...listsAndTables,
    a: { color: colors.text, textDecorationLine: 'none' },
    sup: { fontSize: 12, color: textLighter },
    p: { marginTop: 0, marginBottom: 8, lineHeight: 22 },
    b: { ...semibold.base, fontWeight: 'normal', fontSize: 20, lineHeight: 30, color: colors.text },
  },
}

const recipeTags = {
  ...listsAndTables,
  a: { color: colors.text },
  sup: { fontSize: 12, color: colors.palette.accent100 },
} as const

/** Recipe pages of the current experience. */
export const recipeLook: HtmlLook = {
  isRecipe: true,
  heading: { ...semibold.lg, color: brandPrimary },
  body: { ...regular.base, color: textLighter },
  tags: {
    ...recipeTags,
    p: { marginTop: 0, marginBottom: 8 },
    b: { ...semibold.base, fontWeight: 'normal', fontSize: 20, lineHeight: 30, color: colors.text },
  },
}

/** Recipe pages of the older experience. */
export const olderRecipeLook: HtmlLook = {
  isRecipe: true,
  heading: { fontFamily: sofia.bold, fontSize: 20, lineHeight: 45, color: colors.text },
  body: { fontFamily: sofia.medium, fontSize: 15, lineHeight: 25, color: colors.text },
  tags: {
    ...recipeTags,
    p: { marginTop: 0, marginBottom: 0 },
    b: { fontFamily: sofia.bold, fontWeight: 'normal', fontSize: 20, lineHeight: 30, color: colors.text },
  },
}
