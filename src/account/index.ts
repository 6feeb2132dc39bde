export {
  type BabyRecord,
  type ReadinessQuizAnswers,
  useGetBabiesDataQuery,
  useGetBabiesQuery,
  useGetBabyQuery,
} from './babies/api'
export { AVATAR_COMPONENTS } from './babies/avatarDrawings'
export { AVATARS, defaultBabyColor, defaultBabyIcon, getRingColor, isAvatarIcon } from './babies/avatars'
export { BabyProfileIcon } from './babies/BabyProfileIcon'
export { HeaderProfile } from './babies/HeaderProfile'
export { HeaderTray } from './babies/switcher'
export { isLoggedInSelector } from './session'
