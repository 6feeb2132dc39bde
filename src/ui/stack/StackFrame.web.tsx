/*
 * Wraps the cards in a carousel section that turns by arrow key, by button or by dragging. The
 * keys and buttons call `onStep`, while the drag handlers go straight to `SideDrag`. When the step
 * changes `position`, the section's label changes with it and `useFocusInReach` moves the focus
 * off a card that has gone out of reach.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { type KeyboardEvent, useRef, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { SideDrag } from '../drag/SideDrag'
import { aeroTheme } from '../tokens/aero'
import type { StackFrameProps } from './types'
import { useFocusInReach } from './useFocusInReach'

const steps = { ArrowRight: 1, ArrowLeft: -1 } as const

/** Arrow keys turn the stack over, and so do two buttons that come when the mouse or the keyboard is near. */
export function StackFrame({ label, position, onStep, children, ...drag }: StackFrameProps) {
  // Holds the cards without the buttons, so that focus on a button stays there while the stack
  // turns.
  const cards = useRef<HTMLDivElement>(null)
  // A finger doesn't count: only a pointer of type `mouse` sets it.
  const [isMouseNear, setMouseNear] = useState(false)
  const [isKeyboardNear, setKeyboardNear] = useState(false)

  const onKeyDown = (event: KeyboardEvent) => {
    const step = steps[event.key as keyof typeof steps]
    // Other keys, and a stack without `onStep`, keep what the browser does with them.
    if (!step || !onStep) return
    event.preventDefault()
    onStep(step)
  }
  useFocusInReach(cards, position)

  // Hidden buttons are only transparent, so the Tab key still gets to them, and that focus makes
  // them show. Without `onStep` there are none.
  const turn = (step: 1 | -1) => {
    if (!onStep) return null
    const Icon = step > 0 ? ChevronRight : ChevronLeft
    return (
      <Pressable
        accessibilityRole="button"
        aria-label={translate(step > 0 ? 'spoken.next' : 'spoken.previous')}
        onPress={() => onStep(step)}
        style={[
          styles.turn,
          step > 0 ? styles.next : styles.previous,
          { opacity: isMouseNear || isKeyboardNear ? 1 : 0 },
        ]}
      >
        <Icon size={20} color={aeroTheme.colors.brandPrimary} />
      </Pressable>
    )
  }
  return (
    <section
      aria-roledescription="carousel"
      aria-label={`${label}, ${position}`}
      onKeyDown={onKeyDown}
      onFocus={({ target }) => setKeyboardNear(target.matches(':focus-visible'))}
      onBlur={() => setKeyboardNear(false)}
      onPointerEnter={({ pointerType }) => setMouseNear(pointerType === 'mouse')}
      onPointerLeave={() => setMouseNear(false)}
      style={{ position: 'relative' }}
    >
      <div ref={cards}>
        <SideDrag {...drag}>{children}</SideDrag>
      </div>
      {turn(-1)}
      {turn(1)}
    </section>
  )
}

const styles = StyleSheet.create({
  turn: {
    position: 'absolute',
    top: '50%',
    width: 40,
    height: 40,
    marginTop: -20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 6px rgba(23, 25, 35, 0.24)',
  },
  previous: { left: 4 },
  next: { right: 4 },
})
