/*
 * Lays out milestone and status badges in their variants, one row per group. The lists of states
 * are mapped once per size, so a state added to a list shows up in the samples of both sizes.
 */
import { StyleSheet, View } from 'react-native'
import { badgePictures, FOOD_TYPE_ICONS, MilestoneBadge, MilestonePopup } from '@/common/milestones'
import { Button } from '@/ui'
import { AeroStatusBadgeComponent, StatusBadge } from '@/ui/badges'
import { Sample } from '../Sample'

/**
 * `as const` keeps the literal types, so an entry can be checked against the `status` prop instead
 * of being a plain string.
 */
const marks = ['tried', 'allergen', 'babyAllergic', 'suspected', 'highRisk', 'new'] as const
const kinds = ['done', 'in-progress', 'reported', 'not-started'] as const

/**
 * Handed to the pop-up on a press. The `\n` in the text forces a line break.
 */
const content = {
  title: '1 Food Tried',
  text: "Mia tried their first food\nYou're off to a great start.",
  picture: badgePictures.foods,
  cta: 'Keep going',
}

/**
 * The pop-up is opened by a call on `MilestonePopup` itself, not by state of this page. The six
 * marks appear with and without text in two sizes, 24 badges in all.
 */
export const BadgesPage = () => (
  <>
    <Sample name="MilestoneBadge, MilestonePopup">
      <View style={styles.row}>
        <MilestoneBadge picture={badgePictures.foods} count={25} />
        <MilestoneBadge picture={badgePictures.allergens} count={5} width={90} />
        {Object.entries(FOOD_TYPE_ICONS).map(([type, picture]) => (
          <MilestoneBadge key={type} picture={picture} />
        ))}
      </View>
      <Button variant="primary" text="Show the pop-up" onPress={() => MilestonePopup.show(content)} />
    </Sample>
    {(['sm', 'md'] as const).map((size) => (
      <Sample key={size} name={`AeroStatusBadgeComponent, ${size}`}>
        <View style={styles.row}>
          {marks.map((status) => (
            <AeroStatusBadgeComponent key={status} status={status} size={size} withText />
          ))}
        </View>
        <View style={styles.row}>
          {marks.map((status) => (
            <AeroStatusBadgeComponent key={status} status={status} size={size} />
          ))}
        </View>
      </Sample>
    ))}
    {(['medium', 'small'] as const).map((size) => (
      <Sample key={size} name={`StatusBadge, ${size}`}>
        <View style={styles.row}>
          {kinds.map((status) => (
            <StatusBadge key={status} status={status} size={size} />
          ))}
        </View>
      </Sample>
    ))}
  </>
)

/**
 * Wrapping moves badges that do not fit to the next line.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } })
