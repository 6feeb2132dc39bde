import type { Localized, Picture, PictureRecipe } from '../types'

type Layout = PictureRecipe['layout']

/** A picture of the editorial pages, drawn from icons (names parted by blanks) on a coloured ground. */
export const picture = (
  path: string,
  icons: string,
  ground: string,
  layout: Layout = 'scatter',
  title?: Localized,
): Picture => ({
  id: `image-${path.slice(1).replaceAll('/', '-')}`,
  path: `${path}.png`,
  title,
  drawing: { icons: icons.split(' '), ground, layout },
})
