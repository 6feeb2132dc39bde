/*
 * Shows help tooltips that stand alone and a tour of three tooltips that follow one another. The
 * tour is run by one number in the page's state: each tooltip compares it with its own position,
 * so at most one is visible. The buttons inside the tooltips move the number on, and closing sets
 * it back to zero.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { AeroButton } from '@/ui/buttons'
import { Icon } from '@/ui/pictures'
import { aeroTheme, colors } from '@/ui/tokens'
import { HelperTooltip, Tooltip, TooltipContent } from '@/ui/tours'
import { Sample } from '../Sample'

export const ToursPage = () => {
  // Zero means that no tour is running; 1 to 3 name the visible tooltip, one more than its index
  // in the list.
  const [step, setStep] = useState(0)
  // Shared by the tooltip and its content, so closing from either ends the tour.
  const end = () => setStep(0)
  const explanation = translate('walkthrough.food_details.how')
  // The button below starts at 1. The calendar's button leads to 2, the heart's to 3, and the last
  // one, labelled as done, back to 0. Since a tooltip shows only when `step` equals `index + 1`,
  // `step + 1` is the next position. The total of 3 and the checks for index 2 have to change
  // together with the list of icons.
  return (
    <>
      <Sample name="HelperTooltip">
        <View style={styles.row}>
          <HelperTooltip text={explanation} positionX="left" iconColor={colors.text} positionY="bottom" />
          <HelperTooltip text={explanation} iconColor={colors.text} />
          <HelperTooltip text={explanation} positionX="right" iconColor={colors.text} />
        </View>
      </Sample>
      <Sample name="Tooltip, TooltipContent">
        <View style={styles.row}>
          {(['calendar', 'heart', 'addNewCircle'] as const).map((icon, index) => (
            <Tooltip
              key={icon}
              isVisible={step === index + 1}
              placement={index === 1 ? 'top' : 'bottom'}
              onClose={end}
              content={
                <TooltipContent
                  text={translate(index === 1 ? 'walkthrough.food_details.fav' : 'walkthrough.tracker.calendar')}
                  position={index + 1}
                  total={3}
                  buttonText={translate(index === 2 ? 'walkthrough.done' : 'walkthrough.next')}
                  onButtonPress={() => setStep(index === 2 ? 0 : step + 1)}
                  onClose={end}
                />
              }
            >
              <View style={styles.target}>
                <Icon icon={icon} color={colors.text} />
              </View>
            </Tooltip>
          ))}
        </View>
        <AeroButton variant="secondary" text={translate('walkthrough.next')} onPress={() => setStep(1)} />
      </Sample>
    </>
  )
}

/**
 * The padding keeps 120 free above the icons, where the tooltip placed at the top opens.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 120 },
  target: { padding: 10, borderRadius: 12, backgroundColor: aeroTheme.colors.backgroundTertiary },
})
