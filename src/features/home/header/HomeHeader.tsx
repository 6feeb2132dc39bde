/*
 * Draws the colored header with the baby on the left and the shortcuts on the right, above a white
 * band with round corners that leads into the page. One flag, hideContent, folds it: paddings,
 * margin, opacity and height change together through the shared transition. The content stays
 * mounted while folded, so its queries and state live on, and it is kept from presses and screen
 * readers instead.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { openTracker } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { answerOnly, known, useGetBabyQuery, useOrvantaVersion } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AnimatedView, transition } from '@/platform/motion'
import { aeroTheme, StatusBarInFront } from '@/ui'
import { Baby } from './Baby'
import { FoodsTriedButton } from './FoodsTriedButton'
import { HeaderButton } from './HeaderButton'

/**
 * The event is reported before the tracker opens.
 */
function pressTracker() {
  trackPostHog(POSTHOG_EVENTS.foodTrackerClicked)
  openTracker()
}

/** The header that all tabs share. Without its content a thin band with round corners stays above the page. */
export const HomeHeader = ({ hideContent }: { hideContent: boolean }) => {
  const { top } = useSafeAreaInsets()
  const babyId = useAppSelector(selectActiveBabyId)
  const baby = known(useGetBabyQuery(babyId, answerOnly()))
  // The foods button, and with it its two queries, is mounted only for v2.
  const isOlder = useOrvantaVersion() === 'v2'
  useLanguage()

  return (
    <AnimatedView style={[styles.header, moving, { paddingTop: hideContent ? top : top + 16 }]}>
      <StatusBarInFront style="light" />
      <AnimatedView aria-hidden={hideContent} style={[styles.row, moving, hideContent ? styles.hidden : styles.shown]}>
        <Baby answer={baby} isShown={!hideContent} />
        <View style={styles.buttons}>
          {isOlder && <FoodsTriedButton babyId={babyId} isShown={!hideContent} />}
          <HeaderButton
            icon={CalendarDays}
            label={translate('common.tracker')}
            isShown={!hideContent}
            onPress={pressTracker}
          />
        </View>
      </AnimatedView>
      <AnimatedView style={[styles.band, moving, { marginTop: hideContent ? 0 : 24 }]}>
        <View style={styles.page} />
      </AnimatedView>
    </AnimatedView>
  )
}

/**
 * Lists the four style properties that differ between the two states; another one that is to move
 * has to be added here too.
 */
const moving = transition(250, ['paddingTop', 'opacity', 'maxHeight', 'marginTop'], 'ease-out')

/**
 * The row folds through maxHeight, as its real height isn't a fixed number to animate from. With
 * an inset of 47 and a row of 44 the header measures 47 + 16 + 44 + 24 + 24 = 155, and folded 47 +
 * 24 = 71.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: aeroTheme.colors.brandPrimary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingHorizontal: 16, overflow: 'hidden' },
  shown: { opacity: 1, maxHeight: 200 },
  hidden: { opacity: 0, maxHeight: 0, pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: 16 },
  band: { height: 24 },
  page: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#FFFFFF' },
})
