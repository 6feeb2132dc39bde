/*
 * Renders `Text` and checks which content it shows, which styles a nested run sets, and how far
 * each kind of text may grow.
 */
import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Text } from './Text'

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)

it('shows the translation before the text, and the text before the children', () => {
  render(
    <>
      <Text tx="common.daySeries" txOptions={{ days: 3 }} text="unused" />
      <Text text="Egg">{0}</Text>
    </>,
  )
  expect(screen.getByText('3 day series')).toBeTruthy()
  expect(screen.getByText('Egg')).toBeTruthy()
})

it('lets a run inside a text keep the look around it', () => {
  render(
    <Text variant="title1">
      Try <Text weight="bold">egg</Text>
    </Text>,
  )
  // A text on its own would also carry the default look. The run's style holds just the family of
  // its weight, and the rest is inherited.
  expect(styleOf('egg')).toEqual({ fontFamily: 'SofiaPro-Bold' })
})

it('grows with the phone’s text, and less where its place is limited', () => {
  render(
    <>
      <Text text="Read me" />
      <Text accessibilityRole="header" text="Headline" />
      <Text accessibilityRole="header" variant="title1" text="Large headline" />
      <Text numberOfLines={1} text="One line" />
      <Text maxFontSizeMultiplier={1.1} text="Tight" />
    </>,
  )
  const growthOf = (text: string) => screen.getByText(text).props.maxFontSizeMultiplier
  // A header grows by 2 until its font size reaches 22, then by 1.5. A line limit also gives 1.5,
  // and a multiplier passed as a prop replaces either.
  expect(['Read me', 'Headline', 'Large headline', 'One line', 'Tight'].map(growthOf)).toEqual([2, 2, 1.5, 1.5, 1.1])
})
