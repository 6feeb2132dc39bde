/**
 * Every colour of the artwork. A tone is one material under the same soft light:
 * `light` where the light falls (upper left), `base`, and `dark` in its own shade (lower right).
 */
const tone = (base, dark, light) => ({ base, dark, light })

// The app's own colours.
export const navy = tone('#30384D', '#252C3E', '#4A5570')
export const rust = tone('#9D3F21', '#833218', '#BC5B38')
export const brick = tone('#D9684A', '#B9502F', '#E98B70')
export const gold = tone('#FFB715', '#F09E0A', '#FFD067')
export const cream = tone('#FFEED4', '#F8DDB6', '#FFF7E9')
export const slate = tone('#A0AEC0', '#8695AA', '#C3CDDA')
export const mist = tone('#E6EBF1', '#D3DBE5', '#F4F7FA')
/**
 * `light` repeats `base`, so a highlight drawn in it would vanish; detail on white needs `dark`,
 * as in the spiral of `towelRoll`.
 */
export const white = tone('#FFFFFF', '#EDEFF4', '#FFFFFF')

// Food.
export const tomato = tone('#E4664A', '#CB4E34', '#F4937B')
export const carrot = tone('#F39A3D', '#DE7F22', '#FBBB73')
export const yam = tone('#C9734F', '#AF5B39', '#DB9272')
export const berry = tone('#E2566A', '#C73F55', '#F18A98')
/**
 * The cheeks in people.mjs don't use this tone: they are filled with #E4664A, the same value as
 * `tomato.base`, so a change here leaves faces as they are.
 */
export const blush = tone('#F7C6C4', '#EDABAB', '#FCE0DE')
export const beet = tone('#A9446A', '#8D3256', '#C86E90')
export const blueberry = tone('#5D6C9C', '#485684', '#8492BE')
export const leaf = tone('#7FA35B', '#658A45', '#A6C383')
export const avocado = tone('#DCE39A', '#C6D07C', '#EDF1C0')
export const banana = tone('#FBD25B', '#EDB93B', '#FFE694')
export const grain = tone('#E5B767', '#CF9C49', '#F4D397')
/**
 * Wood, fur and toast share this tone, so a new value recolours the high chair's legs, `teddyBear`
 * and the crust in `toast` together.
 */
export const nut = tone('#C08652', '#A56C3B', '#D9A777')
export const kernel = tone('#F2D9B0', '#E0BF8C', '#FBEBCF')
export const shell = tone('#F3CDA5', '#E2B385', '#FBE3C8')
export const bark = tone('#8A5A3A', '#70462B', '#A97957')
export const milk = tone('#FDFBF6', '#EFE9DC', '#FFFFFF')
export const salmon = tone('#F19A7E', '#E07F61', '#F9BFA9')
/**
 * `bottle` builds a paler tone from this one, with `light` as its base and `base` as its shade, so
 * those two must stay clearly apart.
 */
export const sea = tone('#8FB4C6', '#7399AE', '#B8D2DE')

// People.
export const skins = {
  porcelain: tone('#FBD9C3', '#F1C0A4', '#FDE8DA'),
  honey: tone('#EDBB93', '#DDA277', '#F6D2B4'),
  amber: tone('#CF9364', '#B97C4E', '#E0AD84'),
  chestnut: tone('#A56B47', '#8D5737', '#BD8763'),
  cocoa: tone('#77492F', '#623921', '#936449'),
}
/**
 * Faces take the tone itself, not its key. Keep all three shades: brows read `dark`, a beard reads
 * `base` and the baby's `curly` strands read `light`.
 */
export const hairs = {
  black: tone('#33292B', '#261D1F', '#4C3F42'),
  brown: tone('#6B4530', '#543422', '#865D45'),
  copper: tone('#B9663A', '#9E5029', '#D1865B'),
  blond: tone('#E5BC74', '#D0A257', '#F2D49C'),
  grey: tone('#B9C0CB', '#A0A8B6', '#D5DAE2'),
}
