/*
 * Checks that stored reaction texts survive a round trip through the picker, and that the language
 * in force and the options decide which texts it knows.
 */
import { i18n } from '@/i18n'
import { getReactions, reactionOptionsV3 } from '@/model/reactions'
import { readReactions, writeReactions } from './choice'

afterEach(() => {
  i18n.locale = 'en'
})

it('ticks what it knows, and keeps in front what was noted in other words', () => {
  const stored = ['Itchy mouth', 'Picazón leve', 'Widespread hives', 'Itchy mouth']
  const { chosen, others } = readReactions(reactionOptionsV3, stored)
  // The repeated "Itchy mouth" is ticked once, so writing back also drops the duplicate.
  expect(writeReactions(chosen, others)).toEqual(['Picazón leve', 'Itchy mouth', 'Widespread hives'])
  expect(readReactions(getReactions(), ['Hives', ...stored])).toEqual({
    chosen: ['reactions.option.hives'],
    others: stored,
  })
  i18n.locale = 'es'
  expect(readReactions(reactionOptionsV3, stored).others).toEqual(['Itchy mouth', 'Widespread hives', 'Itchy mouth'])
})
