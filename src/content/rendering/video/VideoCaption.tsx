import { openLink } from '@/platform'
import { getColor, typography } from '@/ui'
import { type HtmlLook, HtmlView } from '../html'

const look: HtmlLook = {
  heading: {},
  body: { fontFamily: typography.primary.medium, fontSize: 15, lineHeight: 25, color: getColor('black') },
  tags: { a: { color: getColor('accent') } },
}

export const VideoCaption = ({ children }: { children: string }) => (
  <HtmlView look={look} html={children} onLinkPress={(_, href) => openLink(href)} />
)
