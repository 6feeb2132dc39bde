/*
 * Spanish toast for foods added, where {{ingredients}} takes a number, as in "3 alimentos
 * añadidos".
 */
import type { markAsDoneToast as english } from '../../en/tastara/markAsDoneToast'

export const markAsDoneToast: typeof english = {
  singular: '{{ingredients}} alimento añadido',
  plural: '{{ingredients}} alimentos añadidos',
}
