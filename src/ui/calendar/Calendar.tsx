/*
 * Draws one month as rows of seven pressable days, under a band with its title and two arrows. The
 * calendar keeps no state: the chosen day and the month come in as props, and presses go out
 * through the callbacks. A parent can hold the month with `useShownMonth`, which follows the
 * chosen day until an arrow is pressed. The cells are memoized, so the props that `Calendar` hands
 * them have to keep their identity between renders.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { memo, useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { getLongDate, type TranslationKey, translate, useLanguage } from '@/i18n'
import { getCalendarKey } from '@/model/days'
import { Loading } from '../loading/Loading'
import { chosen } from '../selection/chosen'
import { growth } from '../text/growth'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { dayNames, monthAfter, monthOf, titleOf, weeksOf } from './months'

/** What a day holds, as a coloured dot; its label is for those who can't see it. */
export type CalendarDot = { color: string; label: TranslationKey }

interface CalendarProps {
  /** The chosen day, "yyyy-MM-dd". */
  day: string
  /** Never called for the chosen day. Has to stay the same, or every day is drawn again. */
  onDayPress: (day: string) => void
  /** The month that shows, "yyyy-MM": see `useShownMonth`. */
  month: string
  /**
   * Gets the finished "yyyy-MM" and not a direction; nothing moves unless the parent passes the
   * new month back.
   */
  onMonthChange: (month: string) => void
  /** By day; the list of a day has to stay the same as long as its dots do. */
  dots?: ReadonlyMap<string, readonly CalendarDot[]>
  /**
   * Lays a translucent veil with a spinner over the weeks. It takes no touches, so days can still
   * be chosen and months turned meanwhile.
   */
  isLoading?: boolean
}

/**
 * One shared list for the days without dots. A new `[]` in each render would count as a changed
 * prop and draw those cells again.
 */
const NO_DOTS: readonly CalendarDot[] = []

/** The month of the chosen day, until the parent turns to another. A day chosen elsewhere brings its month along. */
export function useShownMonth(day: string): [month: string, turnTo: (month: string) => void] {
  // The month is stored with the day it was turned from, so no effect is needed to reset it. With
  // 2026-08-12 chosen and October turned to, the pair is 2026-08-12 and 2026-10; once the day
  // becomes 2026-09-30 the pair no longer matches, and `monthOf` gives 2026-09 in that same
  // render.
  const [turned, setTurned] = useState({ day, month: monthOf(day) })
  return [turned.day === day ? turned.month : monthOf(day), (month) => setTurned({ day, month })]
}

/** A month of days, of which one is chosen; past and future ones alike. */
export function Calendar(props: CalendarProps) {
  const { day, onDayPress, month, onMonthChange, dots, isLoading = false } = props
  const language = useLanguage()
  const weeks = useMemo(() => weeksOf(month), [month])
  const today = getCalendarKey()
  // Steps may be negative and cross a year: -1 from 2026-01 asks the parent for 2025-12.
  const turn = (steps: number) => onMonthChange(monthAfter(month, steps))

  return (
    <View style={styles.frame}>
      <View style={styles.band}>
        <Arrow Icon={ChevronLeft} label="spoken.previousMonth" onPress={() => turn(-1)} />
        <Text accessibilityRole="header" aria-live="polite" text={titleOf(month, language)} style={styles.title} />
        <Arrow Icon={ChevronRight} label="spoken.nextMonth" onPress={() => turn(1)} />
      </View>
      <View style={styles.weeks}>
        <View aria-hidden style={styles.week}>
          {dayNames(language).map((name) => (
            <Text key={name} maxFontSizeMultiplier={growth.mark} text={name} style={styles.weekday} />
          ))}
        </View>
        {weeks.map((week, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: cells stay in their place and show another day, or each month would be built anew
          <View key={row} style={styles.week}>
            {week.map((each, column) => (
              <Day
                // biome-ignore lint/suspicious/noArrayIndexKey: as above
                key={column}
                day={each}
                isChosen={each === day}
                isToday={each === today}
                isOutside={monthOf(each) !== month}
                dots={dots?.get(each) ?? NO_DOTS}
                onPress={onDayPress}
              />
            ))}
          </View>
        ))}
        {isLoading && (
          <View style={styles.loading}>
            <Loading />
          </View>
        )}
      </View>
    </View>
  )
}

interface ArrowProps {
  Icon: typeof ChevronLeft
  label: TranslationKey
  onPress: () => void
}

/**
 * Not memoized, so it renders together with `Calendar` and its label follows the language without
 * a hook of its own.
 */
const Arrow = ({ Icon, label, onPress }: ArrowProps) => (
  <Pressable
    accessibilityRole="button"
    aria-label={translate(label)}
    onPress={onPress}
    style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
  >
    <Icon size={22} color="#FFFFFF" />
  </Pressable>
)

interface DayProps {
  /**
   * "yyyy-MM-dd" with leading zeros, as the number is cut out by position: "2026-08-05" gives
   * "05", and the detour through `Number` makes it "5".
   */
  day: string
  isChosen: boolean
  isToday: boolean
  /**
   * Belongs to a neighbouring month. It is only painted differently and can be pressed like the
   * others.
   */
  isOutside: boolean
  /**
   * The colour is the React key of a dot, so no two dots of a day may share one. The labels are
   * read out after the date, in the order of this list.
   */
  dots: readonly CalendarDot[]
  onPress: (day: string) => void
}

/**
 * Draws again only when a prop changes: choosing another day in the shown month touches the old
 * and the new cell, as long as `onPress` and the lists of dots stay the same.
 */
const Day = memo(function Day({ day, isChosen, isToday, isOutside, dots, onPress }: DayProps) {
  // The value isn't needed, but the call is: a change of language alters none of the props, so
  // without it `memo` would keep the date and the dot labels in the old language.
  useLanguage()
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={[getLongDate(day), ...dots.map(({ label }) => translate(label))].join(', ')}
      {...chosen(isChosen)}
      onPress={() => !isChosen && onPress(day)}
      style={({ pressed }) => [styles.day, pressed && styles.pressed]}
    >
      <View style={[styles.circle, isToday && styles.today, isChosen && styles.chosen]}>
        <Text
          maxFontSizeMultiplier={growth.mark}
          text={String(Number(day.slice(8)))}
          style={[styles.number, isOutside && styles.outside, isChosen && styles.chosenNumber]}
        />
      </View>
      <View style={styles.dots}>
        {dots.map(({ color }) => (
          <View key={color} style={[styles.dot, { backgroundColor: color }]} />
        ))}
      </View>
    </Pressable>
  )
})

const { colors, text } = aeroTheme

/**
 * Both sides of the circle around a number; its half is the radius, so that a change of size keeps
 * it round.
 */
const CIRCLE = 36

/**
 * The row of dots has a fixed height, so a day without dots is as high as one with them and
 * nothing shifts when they arrive. In the cell's style array `outside` stands before
 * `chosenNumber`: a chosen day of a neighbouring month still gets its white number on the filled
 * circle.
 */
const styles = StyleSheet.create({
  frame: {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundPrimary,
    overflow: 'hidden',
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.brandPrimary,
  },
  title: { ...text.bold.sm, fontSize: 15, letterSpacing: 0.6, textTransform: 'uppercase', color: '#FFFFFF' },
  arrow: { width: 52, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  weeks: { paddingHorizontal: 8, paddingTop: 12, paddingBottom: 8 },
  week: { flexDirection: 'row' },
  weekday: {
    ...text.medium.sm,
    flex: 1,
    marginBottom: 4,
    textAlign: 'center',
    color: colors.brandPrimary,
  },
  day: { flex: 1, alignItems: 'center', paddingTop: 2, paddingBottom: 4 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  today: { borderWidth: 2, borderColor: colors.brandPrimary },
  chosen: { backgroundColor: colors.brandPrimary },
  number: { ...text.medium.base, color: colors.brandPrimary },
  outside: { ...text.regular.base, color: '#6B7588' },
  chosenNumber: { color: '#FFFFFF' },
  dots: { height: 6, marginTop: 3, flexDirection: 'row', gap: 3 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
    pointerEvents: 'none',
  },
})
