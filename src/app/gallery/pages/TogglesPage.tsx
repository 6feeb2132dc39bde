/*
 * Shows the toggle as checkbox, switch and radio button, in several states and label positions. A
 * single boolean drives them all, so pressing one moves the rest, including the disabled ones. Two
 * toggles show its opposite.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Toggle } from '@/ui/toggle'
import { Sample } from '../Sample'

export const TogglesPage = () => {
  const [value, setValue] = useState(true)
  // Spread into each toggle that follows the value directly; the inverted ones pass their own pair
  // instead.
  const state = { value, onValueChange: setValue }
  // An inverted toggle reports its own new state, which has to be turned round before it is
  // stored. With `value` true it shows off; pressing it reports true, and `setValue(false)`
  // follows. This makes the radio buttons for yes and no exclude each other.
  return (
    <>
      <Sample name="Toggle, checkbox">
        <Toggle labelTx="filters.ironRich" {...state} />
        <Toggle labelTx="filters.poopFriendly" value={!value} onValueChange={(isOff) => setValue(!isOff)} />
        <Toggle
          labelTx="common.important"
          helperTx="common.safeFood"
          inputOuterStyle={styles.box}
          inputDetailStyle={styles.tick}
          {...state}
        />
        <Toggle labelTx="filters.ironRich" disabled {...state} />
        <Toggle labelTx="filters.ironRich" status="error" {...state} />
      </Sample>
      <Sample name="Toggle, switch">
        <Toggle variant="switch" labelTx="common.notifications" {...state} />
        <Toggle
          variant="switch"
          labelTx="common.notifications"
          labelPosition="left"
          switchAccessibilityMode="text"
          {...state}
        />
        <Toggle variant="switch" labelTx="common.notifications" switchAccessibilityMode="icon" {...state} />
        <Toggle variant="switch" labelTx="common.notifications" disabled {...state} />
      </Sample>
      <Sample name="Toggle, radio">
        <Toggle variant="radio" labelTx="common.yes" {...state} />
        <Toggle variant="radio" labelTx="common.no" value={!value} onValueChange={(isOff) => setValue(!isOff)} />
      </Sample>
    </>
  )
}

/**
 * The tick is 4 smaller than its box in both directions, so it fits inside.
 */
const styles = StyleSheet.create({ box: { width: 18, height: 18 }, tick: { width: 14, height: 14 } })
