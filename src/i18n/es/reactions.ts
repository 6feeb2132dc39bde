/*
 * Names allergic reactions in Spanish and tells parents what to do about them. The nested option
 * object maps each symptom key to its label, so the keys stay in English while the values are
 * shown.
 */
import type { reactions as english } from '../en/reactions'

/**
 * The line break in description separates the advice for a mild reaction from the emergency
 * advice, and joining them would blur the two cases. The section that tastara/index.ts takes from
 * its own ./reactions is a separate object, which edits here don't reach.
 */
export const reactions: typeof english = {
  reactions: 'Reacciones',
  noReactions: 'Sin reacciones.',
  description:
    'Si tu bebé tiene una reacción leve, deja de darle el alérgeno y habla con tu pediatra.\nSi tiene un síntoma grave o varios síntomas leves a la vez, llama de inmediato al servicio de emergencias y pide una ambulancia con epinefrina (adrenalina) autoinyectable.',
  foodReactions: 'A medida que registres alimentos, aquí verás los que causaron reacciones',
  foodReactionsV2: 'Alimentos que causaron reacciones',
  option: {
    vomiting: 'Vómitos',
    stomachPain: 'Dolor de estómago',
    coughing: 'Tos',
    shortnessOfBreath: 'Falta de aire o silbidos al respirar',
    skinColorChange: 'Cambio de color de la piel',
    itching: 'Picazón',
    sneezing: 'Estornudos',
    runnyNose: 'Mocos',
    swelling: 'Hinchazón',
    hives: 'Ronchas o urticaria',
    lethargy: 'Letargo o cuerpo flácido',
    other: 'Otra',
  },
}
