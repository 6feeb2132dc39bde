/*
 * Lists the kinds of food, each with an id made from its slug. The slugs have to match the types
 * given in the facts, since foods point here by id. The last kind has no order number, so code
 * that sorts must expect undefined.
 */
import type { FoodType } from '../types'

const type = (slug: string, en: string, es: string, order?: number): FoodType => ({
  id: `type-${slug}`,
  name: { en, es },
  slug,
  order,
})

export const foodTypes = [
  type('fruit', 'Fruit', 'Fruta', 1),
  type('vegetable', 'Vegetable', 'Verdura', 2),
  type('legume', 'Legume', 'Legumbre', 3),
  type('oil', 'Oil', 'Aceite', 4),
  type('herb-spice', 'Herb/Spice', 'Hierba/Especia', 5),
  type('grain', 'Grain', 'Cereal', 6),
  type('meat', 'Meat', 'Carne', 7),
  type('fungi', 'Fungi', 'Hongos', 8),
  type('dairy', 'Dairy', 'Lácteos', 9),
  type('seafood', 'Seafood', 'Pescados y mariscos', 10),
  type('egg', 'Egg', 'Huevo', 11),
  type('nuts-and-seeds', 'Nuts and seeds', 'Frutos secos y semillas', 12),
  type('other', 'Other', 'Otros'),
]
