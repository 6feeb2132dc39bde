/*
 * Shows the allergen groups by name and, after a press, the foods of one group on a second page.
 * Both pages stand on the same allergen answer and refresh it together. The history of what the
 * baby had is asked for only by the second page, which turns it into labels on the tiles. The
 * chosen label and whether the page is open are kept apart, and turn is the one place that sets
 * them.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { useCallback, useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { triedTexts, useFoodHistory } from '@/common/logging/foodHistory'
import { useTrackerScroll } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { dataOf, known, useGetAllergensQuery } from '@/core/rest'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { allergensTranslationKey } from '@/model/allergens'
import type { PickedFood } from '@/model/foods'
import { aeroTheme, BackRow, RetryStrip, Text, TwoPages } from '@/ui'
import { FoodTiles } from './FoodTiles'
import { TrackerList } from './TrackerList'

/** A label that we have no word for stands as it came. */
const nameOf = (label: string): string => {
  // The cast lets any label be looked up; the type on the left keeps in view that nothing may be
  // found.
  const key: TranslationKey | undefined = (allergensTranslationKey as Record<string, TranslationKey>)[label]
  return key ? translate(key) : label
}

/** The common allergens, and how often the baby had each food with one. */
export function TrackerAllergensScreen() {
  const language = useLanguage()
  const answer = useGetAllergensQuery()
  const allergens = known(answer)
  const all = dataOf(allergens)?.allergens
  const [chosen, setChosen] = useState<string>()
  const [isOpen, setIsOpen] = useState(false)
  const { scrollY } = useTrackerScroll()

  // Sorted by the translated name, so the order has to be worked out again when the language
  // changes.
  const groups = useMemo(
    () =>
      (all ?? [])
        .map((group) => ({ ...group, name: nameOf(group.label) }))
        .sort((one, other) => one.name.localeCompare(other.name, language)),
    [all, language],
  )
  // Looked up by label on each drawing, so refreshed data reaches the open group. It is undefined
  // before the first choice, and when new data no longer holds the label.
  const group = groups.find(({ label }) => label === chosen)

  const turn = useCallback(
    (label?: string) => {
      // Going back calls this without a label and leaves the chosen one, so the second page keeps
      // its content while it is being left.
      if (label) setChosen(label)
      setIsOpen(label !== undefined)
      // The page that comes stands at its beginning.
      scrollY?.set(0)
    },
    [scrollY],
  )
  const rows = useMemo(
    () =>
      groups.map(({ label, name, items }) => {
        const open = () => {
          turn(label)
          trackMixpanel(MIXPANEL_EVENTS.CommonAllergensGroupClicked, { 'Allergen Selected': label })
        }
        return { id: label, kind: 'group', element: <Group name={name} count={items.length} onPress={open} /> }
      }),
    [groups, turn],
  )

  // Shared by both pages: a pull on either one asks for the allergens again, not for the history.
  const list = { answer: allergens, onRefresh: answer.refetch }
  return (
    <TwoPages isSecondShown={isOpen} onBack={() => turn()}>
      <TrackerList {...list} rows={rows} />
      {group && <GroupFoods key={group.label} {...list} {...group} onBack={() => turn()} />}
    </TwoPages>
  )
}

const Group = ({ name, count, onPress }: { name: string; count: number; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.group, pressed && styles.pressed]}
  >
    <Text text={name} style={styles.name} />
    <Text text={`${count} ${translate('common.foods')}`} style={styles.count} />
    <ChevronRight size={24} color={colors.brandPrimary} />
  </Pressable>
)

interface GroupFoodsProps extends Pick<Parameters<typeof TrackerList>[0], 'answer' | 'onRefresh'> {
  name: string
  items: readonly PickedFood[]
  onBack: () => void
}

function GroupFoods({ name, items, onBack, ...list }: GroupFoodsProps) {
  const history = useFoodHistory()
  // Undefined until the history is known. The foods are listed all the same, and a failed history
  // adds a strip with a retry above them.
  const logsOf = dataOf(history)
  const foods = useMemo(() => items.map((food) => ({ id: food.id, food })), [items])
  // Kept the same until the history changes, as FoodTiles builds its rows anew with each new
  // function.
  const labelsOf = useCallback(
    (food: PickedFood) => {
      // Without a history both texts are undefined, so no label claims that a food was not tried.
      const { tried, lastTried } = logsOf ? triedTexts(logsOf(food)) : {}
      return { showCategory: false, accentedLabel: tried, primaryLabel: lastTried }
    },
    [logsOf],
  )
  return (
    <View style={styles.page}>
      <BackRow name={name} onPress={onBack} />
      {history.state === 'failed' && (
        <RetryStrip text={translate('tastara.tracker.notLoaded')} onRetry={history.retry} />
      )}
      <FoodTiles {...list} foods={foods} labelsOf={labelsOf} />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1 },
  group: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.borderPrimary,
  },
  pressed: { opacity: 0.6 },
  name: { ...text.semibold.base, flex: 1, color: colors.brandPrimary },
  count: { ...text.regular.sm, color: colors.textLighter },
})
