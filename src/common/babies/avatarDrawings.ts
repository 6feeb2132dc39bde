/*
 * Maps each avatar icon to its drawing; the Record type stops compilation when an icon has none.
 */
import type { AvatarIcon } from '@/model/babies'
import { type Drawing, foodDrawings } from '@/ui'

export const AVATAR_COMPONENTS: Record<AvatarIcon, Drawing> = {
  'icon-tomato': foodDrawings.tomato,
  'icon-beet': foodDrawings.beet,
  'icon-carrot': foodDrawings.carrot,
  'icon-strawberry': foodDrawings.strawberry,
  'icon-banana': foodDrawings.banana,
}
