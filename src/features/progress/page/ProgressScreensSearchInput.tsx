/*
 * Wraps the search bar for the list pages and leaves the text with the parent.
 */
import { StyleSheet, View } from 'react-native'
import { AeroSearchBar } from '@/ui'

interface ProgressScreensSearchInputProps {
  value?: string
  onTextChange: (text: string) => void
  placeholder?: string
}

/**
 * Clearing is reported as an empty text through `onTextChange`, so the parent needs no second
 * handler.
 */
export const ProgressScreensSearchInput = (props: ProgressScreensSearchInputProps) => (
  <View style={styles.field}>
    <AeroSearchBar
      searchValue={props.value ?? ''}
      placeholder={props.placeholder ?? 'Search'}
      onTextChange={props.onTextChange}
      onClearSearch={() => props.onTextChange('')}
    />
  </View>
)

const styles = StyleSheet.create({ field: { marginBottom: 16 } })
