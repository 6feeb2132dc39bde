import { StyleSheet } from 'react-native'
import { openAddFoods } from '@/common/skill-choice'
import type { BabyProgress } from '@/core/rest'
import { translate } from '@/i18n'
import { interpolateBabyName } from '@/model/texts'
import { AeroBottomSheet, AeroButton, AeroLinearProgressBar, aeroTheme, Text, useSheetOf } from '@/ui'

export type Stage = BabyProgress['stages'][number]

const ctaOf = ({ progress }: Stage) =>
  progress === 100 ? 'completedStageCta' : progress === 0 ? 'notStartedStageCta' : 'inProgressStageCta'

interface StageSheetProps {
  /** The sheet is open while there is one. */
  stage: Stage | undefined
  babyName: string
  /** Nothing new begins before the baby is ready for solids. */
  isBabyNotReady: boolean
  onClose: () => void
}

/** What a stage of the guided path is about, how far the baby is, and the way on. */
export function StageSheet({ stage: asked, babyName, isBabyNotReady, onClose }: StageSheetProps) {
  const { sheet, shown: stage } = useSheetOf(asked)

  function goOn({ id }: Stage) {
    openAddFoods(id)
    onClose()
  }

  const isOver = stage?.isOnlyAllergen && stage.progress === 100
  return (
    <AeroBottomSheet
      bottomSheetRef={sheet}
      title={stage?.title}
      onDismiss={onClose}
      bottomSheetActions={
        stage && !isOver ? (
          <AeroButton
            text={translate(`tastara.progress.myPathSection.${ctaOf(stage)}`)}
            disabled={isBabyNotReady}
            onPress={() => goOn(stage)}
          />
        ) : null
      }
    >
      {stage && (
        <>
          <Text
            // The name may stand twice.
            text={interpolateBabyName(interpolateBabyName(stage.shortDescription, babyName), babyName)}
            style={styles.description}
          />
          <AeroLinearProgressBar
            progress={stage.progress}
            trackColor="#E0E0E0"
            leftSideLabel={`${stage.foodsTried}/${stage.totalFoods}`}
          />
        </>
      )}
    </AeroBottomSheet>
  )
}

const styles = StyleSheet.create({
  description: { ...aeroTheme.text.regular.base, marginBottom: 24, color: aeroTheme.colors.textDarker },
})
