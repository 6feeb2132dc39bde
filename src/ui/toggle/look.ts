/*
 * Turns the state of a toggle into colours. For boxes, tracks and fills the state becomes a column
 * number that is looked up in a table by variant. The knob and the mark of a switch have their own
 * rules, because they weigh error and disabled differently.
 */
import { colors } from '../tokens/colors'

export type ToggleVariant = 'checkbox' | 'switch' | 'radio'

export interface ToggleState {
  isOn: boolean
  isDisabled: boolean
  hasError: boolean
}

const { palette } = colors

/** Colours for: disabled, in error, off, on. */
const table = {
  checkbox: {
    background: [colors.textDim, colors.errorBackground, palette.neutral200, palette.neutral200],
    border: [colors.textDim, colors.error, colors.border, colors.border],
    fill: [colors.transparent, colors.errorBackground, palette.primary100, palette.primary100],
    detail: [palette.neutral600, colors.error, palette.accent100, palette.accent100],
  },
  radio: {
    background: [palette.slate4, colors.errorBackground, palette.neutral200, palette.neutral200],
    border: [palette.slate4, colors.error, palette.slate8, palette.slate5],
    fill: [colors.transparent, colors.errorBackground, palette.neutral100, palette.neutral100],
    detail: [palette.neutral600, colors.error, palette.slate5, palette.slate5],
  },
  switch: {
    background: [palette.slate4, colors.errorBackground, palette.neutral300, palette.neutral300],
    fill: [colors.transparent, colors.errorBackground, palette.slate5, palette.slate5],
  },
} as const

/**
 * The order of the checks decides: disabled beats error, and error beats on or off. A control that
 * is on, disabled and in error gets 0, one that is on and in error gets 1. The numbers must follow
 * the order of the lists in `table`.
 */
const column = ({ isOn, isDisabled, hasError }: ToggleState) => (isDisabled ? 0 : hasError ? 1 : isOn ? 3 : 2)

export const boxColors = (variant: 'checkbox' | 'radio', state: ToggleState) => {
  // The fill is the same for off and on, so it keeps its colour while it fades out.
  const { background, border, fill, detail } = table[variant]
  const at = column(state)
  return { background: background[at], border: border[at], fill: fill[at], detail: detail[at] }
}

export const trackColors = (state: ToggleState) => {
  const at = column(state)
  return { background: table.switch.background[at], fill: table.switch.fill[at] }
}

/** A knob that is on shows an error before it shows that it is disabled, one that is off the other way round. */
export function knobColor({ isOn, isDisabled, hasError }: ToggleState): string {
  if (isOn) return hasError ? colors.error : isDisabled ? palette.neutral600 : palette.neutral100
  return isDisabled ? palette.neutral600 : hasError ? colors.error : palette.neutral200
}

/**
 * Disabled comes first here on both sides, unlike in knobColor: a switch that is on, disabled and
 * in error has a knob in the error colour and a mark in neutral600.
 */
export const markColor = ({ isOn, isDisabled, hasError }: ToggleState): string =>
  isDisabled ? palette.neutral600 : hasError ? colors.error : isOn ? palette.neutral100 : palette.slate5
