/*
 * Supplies the announcement shown in Spanish, under the English object's key.
 */
import type { whatsNew as english } from '../en/whatsNew'

export const whatsNew: typeof english = {
  orvanta:
    'Te presentamos Orvanta, una ruta guiada que lleva a tu bebé desde el primer bocado hasta los alérgenos comunes, comida a comida.',
}
