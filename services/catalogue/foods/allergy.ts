/*
 * Writes the text of a food's allergen section in English and Spanish at once. The allergen groups
 * of the food decide the path: without any, a single short remark is enough; with some, a sentence
 * naming them is followed by the food's own remark and the steps for a first try. Both languages
 * are carried together as pairs and only split into two running texts at the very end.
 */
import type { Group } from '../types'
import type { Pair } from './facts'

/**
 * These names land in the middle of a sentence, hence the small letters. The Record type makes a
 * new group fail to compile until it is named here.
 */
const names: Record<Group, Pair> = {
  egg: ['egg', 'huevo'],
  dairy: ["cow's milk", 'leche de vaca'],
  gluten: ['wheat', 'trigo'],
  soy: ['soy', 'soya'],
  nut: ['tree nuts', 'frutos secos'],
  peanut: ['peanut', 'maní'],
  sesame: ['sesame', 'sésamo'],
  fish: ['fish', 'pescado'],
  shellfish: ['shellfish', 'mariscos'],
}

const introduction: Pair = [
  'If your baby has severe eczema or has reacted to a food before, talk to your doctor first.\n\nFor the first time, choose a morning at home when your baby is well. Offer a little on the tip of a spoon, wait ten minutes, then let your baby eat the rest at leisure and keep an eye out for two hours.\n\nHives, vomiting, swelling or a sudden cough? Stop and read [what a reaction looks like](morsella://articles/2OhVSAAeF3g8MY00ibOiG9). Trouble breathing or a limp, pale baby is an emergency: call your local emergency number at once.\n\nIf all goes well, keep offering it every week.',
  'Si tu bebé tiene eccema grave o ya reaccionó a algún alimento, habla antes con tu pediatra.\n\nLa primera vez, elige una mañana en casa en la que tu bebé se encuentre bien. Ofrece un poco en la punta de una cuchara, espera diez minutos, deja que coma el resto con calma y observa durante dos horas.\n\n¿Ronchas, vómitos, hinchazón o tos repentina? Detente y lee [cómo es una reacción](morsella://articles/2OhVSAAeF3g8MY00ibOiG9). Si le cuesta respirar, o tiene la piel pálida y el cuerpo flácido, es una emergencia: llama de inmediato al número de emergencias.\n\nSi todo va bien, sigue ofreciéndolo cada semana.',
]

const uncommon: Pair = [
  'Allergy to this food is uncommon. As with anything new, begin with a small amount and see how your baby feels over the next hours.',
  'La alergia a este alimento es poco común. Como con todo lo nuevo, empieza con poca cantidad y observa cómo se siente tu bebé en las horas siguientes.',
]

const list = (items: string[], and: string) =>
  items.length < 2 ? items.join('') : `${items.slice(0, -1).join(', ')} ${and} ${items.at(-1)}`

/** What the Allergens section says: the food's own remark, then what holds for its allergen groups. */
export const allergyText = (contains: readonly Group[], remark?: Pair, named?: Pair): Pair => {
  // A remark replaces the standard text here instead of adding to it, and the steps for a first
  // try are left out.
  if (contains.length === 0) return remark ?? uncommon
  // A ready-made sentence wins over the built one. For soy, egg and gluten the built one reads
  // "soy, egg and wheat" in English and "soya, huevo y trigo" in Spanish.
  const general: Pair = named ?? [
    `**Yes: it contains ${list(
      contains.map((group) => names[group][0]),
      'and',
    )}**, among the most common allergens.`,
    `**Sí: contiene ${list(
      contains.map((group) => names[group][1]),
      'y',
    )}**, entre los alérgenos más comunes.`,
  ]
  // Only the remark can be missing; dropping it here avoids an empty paragraph between the other
  // two.
  const parts = [general, remark, introduction].filter((part) => part !== undefined)
  return [parts.map(([en]) => en).join('\n\n'), parts.map(([, es]) => es).join('\n\n')]
}
