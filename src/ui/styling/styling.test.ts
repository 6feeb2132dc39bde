import { theme } from '../tokens/theme'
import { resolveSx, type Sx } from './sx'
import { getColor, tw } from './tw'

describe('sx', () => {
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
  it('knows the words of the app beside the common ones', () => {
    expect(tw('grow font-sofia-bold text-md bg-success-primary')).toEqual({
      flexGrow: 1,
      fontFamily: 'SofiaPro-Bold',
      fontSize: 17,
      lineHeight: 24,
      backgroundColor: '#E7FDEF',
    })
  })

  it('gives callers the colours that the classes have', () => {
    const names = ['primary', 'gray-100', 'gray-300', 'blue-500', 'yellow-10', 'white', 'accent', 'black'] as const
    expect(names.map((name) => tw(`text-${name}`))).toEqual(names.map((name) => ({ color: getColor(name) })))
  })
})
