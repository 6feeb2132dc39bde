/*
 * Lists the answers to a question as selector rows, with a help sign beside those that have
 * something to explain. It keeps no choice itself and passes no selection down to the rows.
 */
import { StyleSheet, View } from 'react-native'
import { type TranslationKey, translate } from '@/i18n'
import { AeroSelectorOption } from '@/ui'
import type { InfoText } from './InfoSheet'

/**
 * `value` doubles as the React key, so it must be unique within a list.
 */
export interface Option<Value extends string = string> {
  value: Value
  label: TranslationKey
  image?: number
  /** What the help beside it explains. */
  help?: InfoText
}

const helped = { width: 120, height: 120 }

export const Options = ({ options, onHelp }: { options: readonly Option[]; onHelp?: (help: InfoText) => void }) => (
  <View style={styles.list}>
    {options.map(({ value, label, image, help }) => (
      <AeroSelectorOption
        key={value}
        value={value}
        image={image}
        imageStyle={helped}
        tooltip={help !== undefined}
        tooltipOnClick={() => help && onHelp?.(help)}
      >
        {translate(label)}
      </AeroSelectorOption>
    ))}
  </View>
)

const styles = StyleSheet.create({ list: { gap: 12 } })
