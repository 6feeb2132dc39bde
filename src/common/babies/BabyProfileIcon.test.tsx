/*
 * Checks that missing or unknown baby data still gives a ring of the right colour with an avatar
 * in it.
 */
import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { BabyProfileIcon } from './BabyProfileIcon'

it.each([
  ['an unknown icon', { icon: 'icon-leek', colour: '#9D95CB' }, '#9D95CB'],
  ['no colour', { icon: 'icon-carrot', colour: '' }, '#FC86CD'],
  ['no baby', undefined, '#FC86CD'],
])('draws a ring and an avatar for %s', (_, item, ring) => {
  render(<BabyProfileIcon item={item} />)
  expect(StyleSheet.flatten(screen.root.props.style).borderColor).toBe(ring)
  // AvatarRing leaves the ring empty for an icon it doesn't know, so one child proves that a known
  // icon was put in.
  expect(screen.root.children).toHaveLength(1)
})
