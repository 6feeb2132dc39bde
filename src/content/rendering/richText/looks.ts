/*
 * Holds the text styles of rich text, one set for each kind of page, all in the shape of
 * RichTextLook so that one renderer can take any of them. pageLook is built from class names
 * through `tw`, the other two from the sizes and colours of the theme. All of them are made once,
 * when the module loads.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { aeroTheme, tw } from '@/ui'

type Style = StyleProp<TextStyle>

/** The text styles of one kind of page. */
export type RichTextLook = {
  paragraph: Style
  /**
   * From the highest level to the lowest. The tuple makes a look with a missing level fail to
   * compile.
   */
  headings: readonly [Style, Style, Style, Style, Style, Style]
  bold: Style
  italic: Style
  small: Style
  number: Style
  link: Style
  /** Editors leave empty paragraphs behind. */
  skipsBlankParagraphs: boolean
}

/**
 * The class name is put together at run time: heading('lg') asks for 'text-lg'.
 */
const heading = (size: string) => tw(`font-sofia-bold text-primary text-${size}`)

export const pageLook: RichTextLook = {
  paragraph: tw('font-sofia-medium text-normal text-gray-300'),
  headings: [heading('lg'), heading('md'), heading('base'), heading('sm'), heading('xs'), heading('xs')],
  bold: tw('font-sofia-bold text-primary'),
  italic: { fontFamily: 'System', fontStyle: 'italic' },
  small: tw('text-xs'),
  number: tw('text-normal font-sofia-medium'),
  link: tw('font-sofia-bold text-primary underline'),
  skipsBlankParagraphs: false,
}

const { regular, semibold, bold } = aeroTheme.text
const { brandPrimary, textLighter } = aeroTheme.colors
/**
 * The colour comes after the spread, so it wins over one that the theme's style may bring. A size
 * that the theme lacks doesn't compile.
 */
const aeroHeading = (size: keyof typeof semibold) => ({ ...semibold[size], color: brandPrimary })

/**
 * Bold text and links bring the whole base style with them here. readingLook gives them only a
 * font family, a colour and the underline, so that there they keep the size of the text around
 * them.
 */
export const recipeLook: RichTextLook = {
  paragraph: { ...regular.base, color: textLighter },
  headings: [
    aeroHeading('lg'),
    aeroHeading('base'),
    aeroHeading('base'),
    aeroHeading('sm'),
    aeroHeading('xs'),
    aeroHeading('xs'),
  ],
  bold: aeroHeading('base'),
  italic: { ...regular.base, fontStyle: 'italic' },
  small: regular.xs,
  number: regular.base,
  link: { ...aeroHeading('base'), textDecorationLine: 'underline' },
  skipsBlankParagraphs: true,
}

/** More room above than below: a headline belongs to what follows it. */
const chapter = (size: keyof typeof bold, marginTop: number) => ({ ...bold[size], color: brandPrimary, marginTop })

/** For whole pages of text: larger type, with about fifty letters to a line on a phone. */
export const readingLook: RichTextLook = {
  paragraph: { ...regular.base, fontSize: 17, lineHeight: 27, color: textLighter },
  headings: [
    chapter('3xl', 20),
    chapter('2xl', 16),
    chapter('xl', 12),
    chapter('lg', 8),
    chapter('base', 8),
    chapter('base', 8),
  ],
  bold: { fontFamily: bold.base.fontFamily, color: brandPrimary },
  italic: { fontStyle: 'italic' },
  small: regular.xs,
  number: { ...bold.base, fontSize: 17, lineHeight: 27, color: brandPrimary },
  link: { fontFamily: bold.base.fontFamily, color: brandPrimary, textDecorationLine: 'underline' },
  skipsBlankParagraphs: true,
}
