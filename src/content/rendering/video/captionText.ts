/*
 * The text style of video captions, as a plain object.
 */
import { getColor, typography } from '@/ui'

export const captionText = {
  fontFamily: typography.primary.medium,
  fontSize: 15,
  lineHeight: 25,
  color: getColor('black'),
}
