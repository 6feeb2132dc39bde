/*
 * Draws one button with two behaviours, chosen by whether a baby is on hand for a logged-in
 * parent. With one it shows the avatar and toggles the tray flag in the store; otherwise it shows
 * a plain icon and leads to the profile.
 */
import { skipToken } from '@reduxjs/toolkit/query'
import { Pressable } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { useGetBabyQuery } from '@/core/rest'
import { isLoggedInSelector } from '@/core/session'
import { selectActiveBabyId, setHeaderTrayVisible, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { getColor, Icon, tw } from '@/ui'
import { BabyProfileIcon } from './BabyProfileIcon'

interface HeaderProfileProps {
  /** What is below belongs to that baby. */
  isFixed?: boolean
}

/** The active baby at the end of a header: it opens and closes the tray of babies. */
export function HeaderProfile({ isFixed = false }: HeaderProfileProps) {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  const isTrayOpen = useAppSelector((state) => state.ui.headerTrayVisible)
  // An empty id sends no request. Unlike data, currentData is undefined while a newly chosen baby
  // loads, so the one before isn't shown in its place.
  const { currentData } = useGetBabyQuery(babyId || skipToken)
  // A baby still in the cache doesn't count once the parent is logged out.
  const baby = isLoggedIn ? currentData : undefined
  useLanguage()

  const press = () => {
    if (!baby) return navigate(Routes.profileTab)
    trackMixpanel(MIXPANEL_EVENTS.ClickedBabyTrayButton)
    dispatch(setHeaderTrayVisible(!isTrayOpen))
  }

  return (
    <Pressable
      accessibilityRole="link"
      aria-label={translate(baby ? 'spoken.babies' : 'spoken.profile')}
      aria-expanded={baby && isTrayOpen}
      disabled={isFixed}
      hitSlop={4}
      onPress={press}
      style={tw('h-11 min-w-11 items-center justify-center mr-2')}
    >
      {baby ? <BabyProfileIcon item={baby} size={36} /> : <Icon icon="profile" size={16} color={getColor('primary')} />}
    </Pressable>
  )
}
