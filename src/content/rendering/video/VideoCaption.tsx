import { Suspense } from 'react'
import { openLink } from '@/platform'
import { getColor, typography } from '@/ui'
import { HtmlView } from '../html/lazy'
import type { HtmlLook } from '../html/look'

const look: HtmlLook = {
  heading: {},
  body: { fontFamily: typography.primary.medium, fontSize: 15, lineHeight: 25, color: getColor('black') },
  tags: { a: { color: getColor('accent') } },
}

export const VideoCaption = ({ children }: { children: string }) => (
  <Suspense fallback={null}>
    <HtmlView look={look} html={children} onLinkPress={(_, href) => openLink(href)} />
  </Suspense>
)
