/*
 * Spanish allergen names, keyed as in English. The generic nut entry stands beside the single
 * nuts, so a food can be labelled either way.
 */
import type { allergens as english } from '../en/allergens'

export const allergens: typeof english = {
  dairy: 'Lácteos',
  egg: 'Huevo',
  fish: 'Pescado',
  nut: 'Fruto seco',
  peanut: 'Maní',
  sesame: 'Sésamo',
  shellfish: 'Mariscos',
  soy: 'Soya',
  gluten: 'Trigo',
  almond: 'Almendra',
  cashew: 'Anacardo',
  walnut: 'Nuez de nogal',
  pecan: 'Nuez pecana',
  hazelnut: 'Avellana',
  wheat: 'Trigo',
  brazilNut: 'Nuez de Brasil',
  macadamia: 'Macadamia',
  pineNut: 'Piñón',
}
