/*
 * Shows a row of cards that snaps from one to the next and a single bottom sheet that all of them
 * share. A tap on a card puts its item into `selected`, from which `useSheetOf` derives the
 * sheet's ref and the item to draw in it. Dismissing the sheet clears the selection, and so does
 * the button that leads on to adding foods. Without data nothing is drawn.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useBabyName } from '@/common/babies'
import { openAddFoods } from '@/common/skill-choice'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { interpolateBabyName } from '@/model/texts'
import { AeroBottomSheet, AeroButton, AeroLinearProgressBar, aeroTheme, SnapRow, Text, useSheetOf } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { ProgressSliderItem } from './ProgressSliderItem'
import type { SkillProgressItem } from './skillProgress'

/**
 * Each card carries this gap as its right margin, the last one too, so the row's right padding is
 * 20 - 12 = 8 and the end still leaves 20. With several cards in a frame of 390, a card is 390 -
 * 40 - 24 = 326 wide and the row snaps every 338; a single card takes 350.
 */
const GAP = 12

/** How far each skill and each allergen is, with what it is about in a sheet. */
export function MyProgressOrvantav3Component({ data }: { data: readonly SkillProgressItem[] }) {
  // Holds the item itself, not its key, so later data doesn't change what was selected.
  const [selected, setSelected] = useState<SkillProgressItem>()
  const { sheet, shown } = useSheetOf(selected)
  const babyName = useBabyName()
  // The next card peeps in.
  const width = useFrameWidth() - 40 - (data.length > 1 ? 2 * GAP : 0)
  useLanguage()
  // Stands below all the hooks, since their number must stay the same when data arrives after an
  // empty start.
  if (data.length === 0) return null

  const close = () => setSelected(undefined)
  // The event goes out and the selection is cleared before the way to the foods opens, so the
  // sheet isn't left selected behind it.
  const addMore = ({ skillId, title }: SkillProgressItem) => {
    trackPostHog(POSTHOG_EVENTS.progressAddMoreFoodsClicked, { skillId, skillTitle: title })
    close()
    openAddFoods(skillId)
  }

  // The sheet reads `shown`, which may be undefined, hence the guards. An allergen gets a sentence
  // as its title and no button; a skill without one gets its own title and the button.
  return (
    <>
      <SnapRow interval={width + GAP} paddingLeft={20} paddingRight={20 - GAP}>
        {data.map((item) => (
          <ProgressSliderItem
            key={`${item.skillId} ${item.serieId}`}
            item={item}
            width={width}
            gap={GAP}
            onPress={() => setSelected(item)}
          />
        ))}
      </SnapRow>
      <AeroBottomSheet
        bottomSheetRef={sheet}
        title={
          shown?.allergenName
            ? translate('tastara.homeScreen.progressSlider.allergenText', { allergenName: shown.allergenName })
            : shown?.title
        }
        bottomSheetActions={
          shown && !shown.allergenName ? (
            <AeroButton
              text={translate('tastara.homeScreen.progressSlider.bottomSheetCta')}
              onPress={() => addMore(shown)}
            />
          ) : null
        }
        onDismiss={close}
      >
        {shown?.description ? (
          <Text text={interpolateBabyName(shown.description, babyName)} style={styles.description} />
        ) : null}
        {shown && (
          <AeroLinearProgressBar
            progress={shown.progress}
            trackColor="#E0E0E0"
            leftSideLabel={`${shown.completedCount}/${shown.completionQuantity}`}
          />
        )}
      </AeroBottomSheet>
    </>
  )
}

const styles = StyleSheet.create({
  description: { ...aeroTheme.text.regular.base, marginBottom: 24, color: aeroTheme.colors.textLighter },
})
