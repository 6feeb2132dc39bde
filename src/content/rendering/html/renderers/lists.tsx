/*
 * Draws page and recipe lists with one builder, which takes what precedes an item and whether both
 * share a row. Page lists pass `row`, so a number or mark stands beside the text. Recipe lists
 * don't, so the step title stands above its text, and unordered lists show no mark.
 */
import { type CustomBlockRenderer, TNodeChildrenRenderer } from '@native-html/render'
import Check from 'lucide-react-native/icons/check'
import Minus from 'lucide-react-native/icons/minus'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { getColor, Text, typography } from '@/ui'

/** Draws a list whose items follow what `prefix` draws for each of them. */
const list =
  (prefix: (position: number, listClass: string) => ReactNode, itemStyle?: 'row'): CustomBlockRenderer =>
  ({ TDefaultRenderer, ...props }) => (
    <TDefaultRenderer {...props}>
      <TNodeChildrenRenderer
        tnode={props.tnode}
        renderChild={({ key, index, childElement }) => (
          <View key={key} style={itemStyle && styles[itemStyle]}>
            {prefix(index + 1, props.tnode.attributes.class ?? '')}
            <View style={itemStyle && styles.text}>{childElement}</View>
          </View>
        )}
      />
    </TDefaultRenderer>
  )

/**
 * The checkmark is tested first and wins if a list has both classes; a list without a class gets
 * the bullet.
 */
function mark(listClass: string) {
  if (listClass.includes('is-style-checkmark')) return <Check size={14} strokeWidth={3} color={getColor('accent')} />
  if (listClass.includes('is-style-xs')) return <Minus size={12} strokeWidth={3} color={getColor('accent')} />
  return <View style={styles.bullet} />
}

export const pageLists = {
  ol: list((position) => <Text style={styles.number}>{position}.</Text>, 'row'),
  ul: list((_, listClass) => <View style={styles.mark}>{mark(listClass)}</View>, 'row'),
}

/**
 * The third item is headed by the translated word and 3, as positions start at 1.
 */
export const recipeLists = {
  ol: list((position) => (
    <Text style={styles.step}>
      {translate('recipes.step')} {position}
    </Text>
  )),
  ul: list(() => null),
}

const strong = { fontFamily: typography.primary.semibold }

/**
 * `flex` lets long texts wrap beside the mark instead of running out of the row, and the fixed
 * mark width keeps the texts aligned.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { flex: 1 },
  number: { ...strong, fontSize: 14, lineHeight: 20, marginTop: 1, marginRight: 5, minWidth: 17 },
  mark: { width: 14, height: 22, marginRight: 10, alignItems: 'center', justifyContent: 'center' },
  bullet: { width: 7, height: 7, borderRadius: 4, backgroundColor: getColor('accent') },
  step: { ...strong, fontSize: 14, lineHeight: 25, marginBottom: 4 },
})
