/*
 * Joins the footnotes into one HTML string of numbered blocks and draws it below a thin line, or
 * draws nothing for an empty list.
 */
import { StyleSheet, View } from 'react-native'
import { types } from '@/content'
import { openLink } from '@/platform'
import { getColor } from '@/ui'
import { renderHtmlString } from './renderHtmlString'

/**
 * The index starts at 0, so the first footnote reads "1." Markup inside a footnote stays markup.
 */
const numbered = (footnote: string, index: number) => `<div style="margin-bottom: 8px">${index + 1}. ${footnote}</div>`

/** The numbered sources below a text. */
export const FoodFootnote = ({ footnotes }: { footnotes: readonly string[] }) =>
  footnotes.length === 0 ? null : (
    <View style={styles.list}>
      {renderHtmlString({
        htmlString: footnotes.map(numbered).join(''),
        type: types.FOOTNOTE,
        onLinkPress: (_, href) => void openLink(href),
      })}
    </View>
  )

const styles = StyleSheet.create({
  list: { marginTop: 16, paddingTop: 16, borderTopWidth: 1, borderColor: getColor('gray-200') },
})
