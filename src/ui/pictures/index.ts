export { Icon, type IconProps } from './Icon'
export { Image, type ImageProps } from './Image'
export { type Drawing, type IconKey, type IconPictureKey, iconRegistry } from './iconRegistry'
