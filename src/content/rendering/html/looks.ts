/*
 * Builds the looks for page and recipe HTML once, as constants, from theme values and shared tag
 * styles. `commonTags` goes into all of them, for recipes by way of `recipeTags`, and an entry
 * after the spread replaces a shared one whole, not property by property. Only `pageLook` has a
 * footnote style; in the recipe looks such a text keeps the body style.
 */
import { aeroTheme, colors, getColor, typography } from '@/ui'
import { tableText } from '../tables'
import type { HtmlLook } from './look'

const { regular, semibold } = aeroTheme.text
const { brandPrimary, textLighter } = aeroTheme.colors
const { primary: sofia } = typography

/** Android has no heavier letters of a family that is one file, and would take its own font for them. */
const heavy = { fontFamily: sofia.semibold, fontWeight: 'normal' } as const

/**
 * The list renderers draw their own numbers and marks, so the room that the engine keeps for its
 * marks is removed.
 */
const flushList = { marginTop: 0, marginLeft: 0, paddingLeft: 0, paddingTop: 0 }
/**
 * Covers tags that are bold by default. `b` is missing because each look gives it a size and
 * colour of its own.
 */
const commonTags = {
  table: tableText,
  ol: flushList,
  ul: flushList,
  li: { marginBottom: 0 },
  th: heavy,
  strong: heavy,
  h1: heavy,
  h2: heavy,
  h3: heavy,
  h4: heavy,
  h5: heavy,
  h6: heavy,
} as const

/** Food pages, warnings and disclaimers of the current experience. */
export const pageLook: HtmlLook = {
  heading: { ...semibold.lg, color: brandPrimary },
  footnote: { fontFamily: sofia.medium, fontSize: 13, lineHeight: 27, color: getColor('primary') },
  body: { ...regular.base, lineHeight: 27, color: textLighter },
  tags: {
    ...commonTags,
    a: { color: colors.text, textDecorationLine: 'none', fontFamily: sofia.semibold },
    sup: { fontSize: 12, color: textLighter },
    p: { marginTop: 0, marginBottom: 8, lineHeight: 22 },
    b: { ...semibold.base, fontWeight: 'normal', fontSize: 20, lineHeight: 30, color: colors.text },
  },
}

/**
 * Unlike in `pageLook`, links keep the engine's underline, which `SharedHtml` sets to the link's
 * colour.
 */
const recipeTags = {
  ...commonTags,
  a: { color: colors.text, fontFamily: sofia.semibold },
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
