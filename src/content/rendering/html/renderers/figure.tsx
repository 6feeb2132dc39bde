import type { CustomBlockRenderer, TNode } from '@native-html/render'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui'
import { captionText } from '../../video/captionText'
import { Player } from '../../video/lazyPlayer'

const textOf = (node: TNode | undefined): string =>
  node?.type === 'text' ? node.data : (node?.children.map(textOf).join('') ?? '')

/** Figures hold embedded videos, tables or pictures; their class says which. */
export const figure: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { attributes, children } = props.tnode
  const kind = attributes.class ?? ''
  if (kind.includes('wp-block-embed-vimeo')) {
    const url = textOf(children[0]).trim()
    const caption = textOf(children[1])
    return url ? (
      <View style={styles.framed}>
        {/* A caption of the player's own would be HTML and lead back here. */}
        <Player url={url} />
        {caption ? <Text text={caption} style={captionText} /> : null}
      </View>
    ) : null
  }
  return <TDefaultRenderer {...props} style={kind.includes('wp-block-table') ? styles.framed : styles.plain} />
}

const styles = StyleSheet.create({ framed: { marginBottom: 16 }, plain: {} })
