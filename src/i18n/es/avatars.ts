/*
 * Spanish avatar names, in lower case unlike most labels.
 */
import type { avatars as english } from '../en/avatars'

export const avatars: typeof english = {
  beet: 'remolacha',
  tomato: 'tomate',
  carrot: 'zanahoria',
  strawberry: 'fresa',
  banana: 'banano',
}
