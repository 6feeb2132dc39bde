/** The avatars a baby can wear. The name's translation key is `avatars.` and the `translateKey`. */
export const AVATARS = [
  { id: 0, translateKey: 'beet', icon: 'icon-beet', color: '#FC86CD' },
  { id: 1, translateKey: 'tomato', icon: 'icon-tomato', color: '#FC8585' },
  { id: 2, translateKey: 'carrot', icon: 'icon-carrot', color: '#9D95CB' },
  { id: 3, translateKey: 'strawberry', icon: 'icon-strawberry', color: '#7FD9B9' },
  { id: 4, translateKey: 'banana', icon: 'icon-banana', color: '#F2E09D' },
] as const

export type AvatarIcon = (typeof AVATARS)[number]['icon']

export const defaultBabyColor = AVATARS[0].color
export const defaultBabyIcon = AVATARS[0].icon

export const isAvatarIcon = (icon = ''): icon is AvatarIcon => AVATARS.some((avatar) => avatar.icon === icon)

/** The icon itself, or the first for one that the app doesn't know. */
export const knownIcon = (icon?: string): AvatarIcon => (isAvatarIcon(icon) ? icon : defaultBabyIcon)

/** The colour that stands for a baby: its avatar's, else the one stored with the baby. */
export const getRingColor = ({ icon, colour }: { icon?: string; colour?: string } = {}): string =>
  AVATARS.find((avatar) => avatar.icon === icon)?.color || colour || defaultBabyColor
