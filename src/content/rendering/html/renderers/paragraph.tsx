/*
 * Draws recipe paragraphs, replacing those whose class contains `beet_separator` with a centred
 * icon. Whatever such a paragraph contains isn't drawn; one without a class goes to the default
 * renderer.
 */
import type { CustomMixedRenderer } from '@native-html/render'
import { StyleSheet, View } from 'react-native'
import { colors, Icon } from '@/ui'

/** Some paragraphs of a recipe only part others with a small drawing. */
export const paragraph: CustomMixedRenderer = ({ TDefaultRenderer, ...props }) =>
  props.tnode.attributes.class?.includes('beet_separator') ? (
    <View style={styles.separator}>
      <Icon icon="beetSeparator" size={50} color={colors.palette.primary100} />
    </View>
  ) : (
    <TDefaultRenderer {...props} />
  )

const styles = StyleSheet.create({
  separator: { width: '100%', alignItems: 'center', paddingTop: 10, paddingBottom: 20, marginBottom: 8 },
})
