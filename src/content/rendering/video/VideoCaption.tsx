/*
 * Shows a video's HTML caption in the style of captionText, with links in the accent colour that
 * open through openLink.
 */
import { openLink } from '@/platform'
import { getColor } from '@/ui'
import type { HtmlLook } from '../html/look'
import { HtmlView } from '../html/views'
import { captionText } from './captionText'

const look: HtmlLook = {
  heading: {},
  body: captionText,
  tags: { a: { color: getColor('accent') } },
}

export const VideoCaption = ({ children }: { children: string }) => (
  <HtmlView look={look} html={children} onLinkPress={(_, href) => openLink(href)} />
)
