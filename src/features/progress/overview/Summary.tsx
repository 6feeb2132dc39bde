/*
 * Turns the four figures into tiles that each lead to their own page. The table `TILES` fixes the
 * order, icon, route and wording, and the component only pairs each row with the figure of the
 * same name.
 */
import Award from 'lucide-react-native/icons/award'
import Carrot from 'lucide-react-native/icons/carrot'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import ShieldCheck from 'lucide-react-native/icons/shield-check'
import { StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import type { Known } from '@/core/rest'
import { translate } from '@/i18n'
import { aeroTheme } from '@/ui'
import { useCardWidth } from '../page/Cards'
import { ProgressPressable } from './ProgressPressable'

/**
 * `as const` keeps the names as literal types. `Figures` is derived from them, so a row added here
 * makes the compiler ask every caller for its figure.
 */
const TILES = [
  { figure: 'foods', Icon: Carrot, route: Routes.triedFoods, one: 'foodTriedLabel', many: 'foodsTriedLabel' },
  {
    figure: 'meals',
    Icon: CookingPot,
    route: Routes.mealsCooked,
    one: 'mealPreparedLabel',
    many: 'mealsPreparedLabel',
  },
  { figure: 'badges', Icon: Award, route: Routes.milestones, one: 'badgeUnlockedLabel', many: 'badgesUnlockedLabel' },
  {
    figure: 'allergens',
    Icon: ShieldCheck,
    route: Routes.allergensIntroduced,
    one: 'allergenIntroducedLabel',
    many: 'allergensIntroducedLabel',
  },
] as const

export type Figures = Record<(typeof TILES)[number]['figure'], Known<number>>

/**
 * Only a count of exactly 1 takes the singular label: 0 and 2 both read as `many`, and so does a
 * figure that isn't known, for which the tile passes 0.
 */
export function Summary({ figures }: { figures: Figures }) {
  const width = useCardWidth()
  return (
    <View style={styles.tiles}>
      {TILES.map(({ figure, Icon, route, one, many }) => (
        <ProgressPressable
          key={figure}
          number={figures[figure]}
          labelOf={(count) => translate(`tastara.progress.myProgressSection.${count === 1 ? one : many}`)}
          icon={<Icon size={36} color={aeroTheme.colors.brandAccentGold} />}
          width={width}
          onPress={() => navigate(route)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } })
