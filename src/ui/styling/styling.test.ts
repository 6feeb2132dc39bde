/*
 * Pins down how the two ways of writing a style meet: `resolveSx` reads small distances as steps
 * of the theme's scale, while `tw` gives points that `resolveSx` must leave alone. Expected values
 * are written out, so a changed token in the theme or in `colors` shows up here.
 */
import { theme } from '../tokens/theme'
import { resolveSx, type Sx } from './sx'
import { getColor, tw } from './tw'

describe('sx', () => {
  // The scale ends at 11: `padding: 11` becomes 256, but `mb: 12` stays 12. The 8 from `pt-2`
  // would be read as step 8 if the style weren't marked as resolved.
  it.each<[string, Sx, object]>([
    [
      'colours by name and path',
      { color: 'text', backgroundColor: 'palette.slate3' },
      { color: '#30384D', backgroundColor: 'hsl(209, 13.3%, 95.3%)' },
    ],
    [
      'other colours as they stand',
      { color: 'white', borderColor: '#123456' },
      { color: 'white', borderColor: '#123456' },
    ],
    [
      'steps of the spacing scale',
      { mt: 1, px: '3', padding: 11 },
      { marginTop: 4, paddingHorizontal: 16, padding: 256 },
    ],
    [
      'larger distances as points',
      { mb: 12, p: '20', marginLeft: '10%' },
      { marginBottom: 12, padding: 20, marginLeft: '10%' },
    ],
    ['corners', { borderRadius: 'lg' }, { borderRadius: 8 }],
    ['lists, the last winning', [{ p: 1 }, false, { padding: 2, width: 5 }], { padding: 8, width: 5 }],
    [
      'utility classes, whose distances are points already',
      tw('pt-2 text-primary'),
      { paddingTop: 8, color: '#30384D' },
    ],
  ])('resolves %s', (_, sx, style) => {
    expect(resolveSx(sx, theme)).toEqual(style)
  })
})

describe('tw', () => {
  // Order decides: `leading-6` comes after `text-sm` and replaces its line height of 20 with 24,
  // and `pr-0` takes back one side of `p-4`.
  it.each<[string, string, object]>([
    [
      'colours, faces and sizes',
      'font-sofia-bold text-md text-yellow-500 bg-success-primary border-gray-300',
      {
        fontFamily: 'SofiaPro-Bold',
        fontSize: 17,
        lineHeight: 24,
        color: '#8A5200',
        backgroundColor: '#E7FDEF',
        borderColor: '#667085',
      },
    ],
    [
      'distances',
      '-ml-3 min-w-11 gap-2 py-10',
      { marginLeft: -12, minWidth: 44, gap: 8, paddingTop: 40, paddingBottom: 40 },
    ],
    [
      'later classes over earlier ones',
      ' p-4  pr-0 text-sm leading-6 ',
      { paddingTop: 16, paddingRight: 0, paddingBottom: 16, paddingLeft: 16, fontSize: 14, lineHeight: 24 },
    ],
    ['no classes', '', {}],
  ])('resolves %s', (_, classes, style) => {
    expect(tw(classes)).toEqual(style)
  })

  it('stops at a class that does not exist', () => {
    // `flex-1` is known, so the error has to name the second class. It is thrown only where
    // `__DEV__` is true.
    expect(() => tw('flex-1 text-gray-301')).toThrow('"text-gray-301"')
  })

  it('gives callers the colours that the classes have', () => {
    expect(tw('text-gray-300')).toEqual({ color: getColor('gray-300') })
  })
})
