/*
 * Spanish names for the symptoms a parent can pick when describing a baby's reaction to a food.
 */
import type { reactions as english } from '../../en/tastara/reactions'

/**
 * Some symptoms differ only in degree, and the wording has to keep them apart: repeated vomiting
 * against "Un solo episodio de vómito", or hives over much of the body against "Picazón leve".
 * Dropping words such as "repetidos" or "leve" would blur two separate choices.
 */
export const reactions: typeof english = {
  option: {
    shortnessOfBreath: 'Falta de aire o silbidos al respirar',
    repetitiveCough: 'Tos repetitiva',
    paleOrBluishSkin: 'Piel pálida o azulada',
    swellingOfFace: 'Hinchazón de cara, labios o lengua',
    widespreadHives: 'Ronchas o urticaria en gran parte del cuerpo',
    repetitiveVomitingDiarrhea: 'Vómitos o diarrea repetidos',
    lethargyLimp: 'Letargo o cuerpo flácido',
    itchyOrRunnyNoseSneezing: 'Picazón en la nariz, mocos o estornudos',
    itchyMouth: 'Picazón en la boca',
    mildItching: 'Picazón leve',
    mildNausea: 'Náuseas leves',
    singleEpisodeOfVomiting: 'Un solo episodio de vómito',
  },
}
