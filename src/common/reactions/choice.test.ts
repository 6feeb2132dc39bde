import { i18n } from '@/i18n'
import { readReactions, writeReactions } from './choice'

afterEach(() => {
  i18n.locale = 'en'
})

it('ticks what it knows, and keeps in front what was noted in other words', () => {
  const stored = ['Itchy mouth', 'Picazón leve', 'Widespread hives', 'Itchy mouth']
  const { chosen, others } = readReactions(stored)
  expect(writeReactions(chosen, others)).toEqual(['Picazón leve', 'Itchy mouth', 'Widespread hives'])
  i18n.locale = 'es'
  expect(readReactions(stored).others).toEqual(['Itchy mouth', 'Widespread hives', 'Itchy mouth'])
})
