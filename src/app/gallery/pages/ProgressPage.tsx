/*
 * Shows the progress bar at 0, 30, 67 and 100, with variations of labels, size and colours. Values
 * are percentages: 30 goes with the label 3/10.
 */
import { translate } from '@/i18n'
import { AeroLinearProgressBar } from '@/ui/progress'
import { aeroTheme } from '@/ui/tokens'
import { Sample } from '../Sample'

export const ProgressPage = () => (
  <Sample name="AeroLinearProgressBar">
    <AeroLinearProgressBar progress={30} leftSideLabel="3/10" trackColor="#e0e0e0" />
    <AeroLinearProgressBar progress={100} />
    <AeroLinearProgressBar
      progress={67}
      size={287}
      showRightSideLabel={false}
      leftSideLabel={translate('common.exploreFoods')}
    />
    <AeroLinearProgressBar progress={0} showRightSideLabel={false} progressColor={aeroTheme.colors.brandAccentGold} />
  </Sample>
)
