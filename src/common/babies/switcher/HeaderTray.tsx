/*
 * Lets the parent switch babies from a panel that slides down over the screen. The store's
 * `headerTrayVisible` opens and closes it, while `useSlide` keeps it mounted until the way out is
 * finished. Inside, the list of babies is loaded and a tap either makes a baby active or leads to
 * its form. The coloured strip stays on screen and lies above the panel, which comes out from
 * beneath it.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { known, useGetBabiesQuery, useGetBabyQuery } from '@/core/rest'
import { setActiveBabyId } from '@/core/session'
import { selectActiveBabyId, setHeaderTrayVisible, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { BabyRecord } from '@/model/babies'
import { defaultBabyColor } from '@/model/babies'
import { AnimatedView, scheduleOnRN, useAnimatedStyle, useSharedValue, withSpring } from '@/platform/motion'
import { colors, Loading, RetryStrip } from '@/ui'
import { TrayBabies } from './TrayBabies'

/**
 * Vertical offsets of the panel: 0 is its place, -500 is out of sight above it.
 */
const OPEN = 0
const CLOSED = -500
const SPRING = { damping: 17, mass: 0.3, stiffness: 100 }

/** Whether the panel has to be drawn: while it is open and until it has slid away. */
function useSlide(isOpen: boolean) {
  // Lags behind `isOpen` on closing: were the panel unmounted at once, nobody would see it slide
  // away.
  const [isDrawn, setIsDrawn] = useState(isOpen)
  const offset = useSharedValue(CLOSED)
  useEffect(() => {
    if (isOpen) setIsDrawn(true)
    // At the first render of a closed tray the panel is up there already, so no spring is started.
    if (!isOpen && offset.value === CLOSED) return
    offset.value = withSpring(isOpen ? OPEN : CLOSED, SPRING, (finished) => {
      // The spring's callback runs outside React's thread, so the state is set by way of
      // `scheduleOnRN`. A spring cut short by reopening ends with `finished` false and leaves the
      // panel drawn.
      if (finished && !isOpen) scheduleOnRN(setIsDrawn, false)
    })
  }, [isOpen, offset])
  return { isDrawn, slide: useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] })) }
}

/** The account's babies, over the top of a screen whose header holds `HeaderProfile`. */
export const HeaderTray = () => {
  const dispatch = useAppDispatch()
  const isOpen = useAppSelector((state) => state.ui.headerTrayVisible)
  const { currentData: baby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  const { isDrawn, slide } = useSlide(isOpen)
  useLanguage()

  // The flag lives in the store and would outlast this screen: the next tray would start out open.
  useEffect(
    () => () => {
      dispatch(setHeaderTrayVisible(false))
    },
    [dispatch],
  )

  // While the panel slides away the layer lets touches through to the screen below. While it is
  // open, a press beside the panel lands on the `Pressable` drawn beneath it and closes the tray.
  return (
    <>
      <View style={[styles.strip, { backgroundColor: baby?.colour || defaultBabyColor }]} />
      {isDrawn && (
        <View style={[styles.layer, { pointerEvents: isOpen ? 'box-none' : 'none' }]}>
          {isOpen && (
            <Pressable
              accessibilityRole="button"
              aria-label={translate('spoken.close')}
              style={StyleSheet.absoluteFill}
              onPress={() => dispatch(setHeaderTrayVisible(false))}
            />
          )}
          <AnimatedView style={[styles.panel, slide]}>
            <HeaderTrayCarousel />
          </AnimatedView>
        </View>
      )}
    </>
  )
}

const HeaderTrayCarousel = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { name: screen } = useRoute()
  const activeBabyId = useAppSelector(selectActiveBabyId)
  const babies = known(useGetBabiesQuery())

  const choose = ({ id, name }: BabyRecord) => {
    dispatch(setHeaderTrayVisible(false))
    // A baby without a name isn't made active; the parent is taken to its form instead.
    if (name) {
      dispatch(setActiveBabyId(id))
      return
    }
    // From the two food pages the stack is first taken back to its root, so that the form doesn't
    // open on top of them.
    if (screen === Routes.foodDetails || screen === Routes.foodWarning) navigation.dispatch(StackActions.popToTop())
    // Waits for the next frame, after the tray was told to close and the pop was dispatched.
    requestAnimationFrame(() => navigate(Routes.babyUpdate, { id }))
  }

  if (babies.state === 'loading') return <Loading size="large" />
  if (babies.state === 'failed') return <RetryStrip text={translate('library.errorTitle')} onRetry={babies.retry} />
  return <TrayBabies babies={babies.data} activeIndex={babies.data.indexOf(activeBabyId)} onItemPress={choose} />
}

const styles = StyleSheet.create({
  strip: { height: 4, zIndex: 2 },
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', zIndex: 1, elevation: 5 },
  panel: {
    paddingTop: 16,
    paddingBottom: 12,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: colors.backgroundContrast,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)',
  },
})
