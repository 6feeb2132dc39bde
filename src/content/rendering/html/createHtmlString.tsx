import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { LinkHandler } from './HtmlView'
import type { HtmlLook, TagStyles, TextType } from './look'
import { HtmlView } from './views'

export type HtmlString = {
  htmlString?: string
  type?: TextType
  wrapperStyles?: StyleProp<ViewStyle>
  /** HTML that stands before the text. */
  prepend?: string
  onLinkPress?: LinkHandler
  customTagStyles?: TagStyles
}

/** Makes the function that draws HTML texts in one look. An empty text draws an empty view, without its margins. */
export const createHtmlString =
  (look: HtmlLook) =>
  ({ htmlString = '', type, wrapperStyles, prepend = '', onLinkPress, customTagStyles }: HtmlString) => {
    if (typeof htmlString !== 'string' || htmlString === '') return <View />
    const ownLook = customTagStyles ? { ...look, tags: { ...look.tags, ...customTagStyles } } : look
    return (
      <View style={wrapperStyles}>
        <HtmlView look={ownLook} html={prepend + htmlString} type={type} onLinkPress={onLinkPress} />
      </View>
    )
  }
