/*
 * Contains the Spanish texts that celebrate progress: skill badges, the number of foods tried, the
 * number of food types tried, and the first food of a given type. Under v3, an entry is found by
 * its threshold or type and brings a title, a text and a button label together. In each text, the
 * line break divides the achievement from the encouragement. The strings outside v3 are single
 * sentences and labels for the badges.
 */
import type { milestones as english } from '../../en/tastara/milestones'

/**
 * foodsTried and foodTypesTried have entries for exact thresholds only, so looking up 10 finds one
 * while 11 gives undefined. JavaScript turns these numeric keys into strings, so 10 and '10' reach
 * the same entry. The text for 50 says "la mitad", which holds only while 100 is the goal. The
 * labels in foodType repeat the titles in foodTypeIntroduced, so change both together. One of them
 * fits the quotation marks of modalIntroducedTypeDescription: Leo and "Primeras frutas" give "¡Leo
 * consiguió la insignia “Primeras frutas”!". pathBadgeTried and pathBadgesTried start in lower
 * case, as text that follows a number.
 */
export const milestones: typeof english = {
  modalIntroducedTypeDescription: '¡{{name}} consiguió la insignia “{{foodType}}”!',
  pathBadges: 'Insignias de habilidades',
  pathBadgesTried: 'insignias de habilidades obtenidas',
  pathBadgeTried: 'insignia de habilidad obtenida',
  pathBadgeCompleted: '¡{{name}} completó {{skillTitle}}!',
  v3: {
    foodsTried: {
      1: {
        title: '1 alimento probado',
        text: '{{name}} probó su primer alimento\n¡Qué gran comienzo!',
        cta: 'Seguir',
      },
      10: {
        title: '10 alimentos probados',
        text: '¡{{name}} ya probó 10 alimentos!\nEsto va de maravilla.',
        cta: 'Seguir',
      },
      25: {
        title: '25 alimentos probados',
        text: '¡{{name}} ya probó 25 alimentos!\n¡Guau! Ya le tomaste el ritmo.',
        cta: 'Seguir',
      },
      50: {
        title: '50 alimentos probados',
        text: '¡{{name}} ya probó 50 alimentos!\nSigue así: ya vas por la mitad.',
        cta: 'Seguir',
      },
      75: { title: '75 alimentos probados', text: '¡{{name}} ya probó 75 alimentos!\n¡Tú puedes!', cta: 'Seguir' },
      100: {
        title: '100 alimentos probados',
        text: '¡{{name}} ya probó 100 alimentos!\n¡A celebrar! Date el gusto de preparar tu comida favorita y compártela con {{name}}.',
        cta: 'Explorar más alimentos',
      },
    },
    foodTypesTried: {
      1: {
        title: '1 tipo de alimento probado',
        text: '¡{{name}} ya probó su primer tipo de alimento!\n¡Sigue así! Con cada bocado, la variedad suma gusto, habilidades y nutrición.',
        cta: 'Entendido',
      },
      5: {
        title: '5 tipos de alimentos probados',
        text: '¡{{name}} ya probó 5 tipos de alimentos!\n¡Sigue así! Compartir alimentos variados desarrolla el gusto y las habilidades con cada bocado.',
        cta: 'Entendido',
      },
      10: {
        title: '10 tipos de alimentos probados',
        text: '¡{{name}} ya probó 10 tipos de alimentos!\nVas por buen camino: sigue ofreciendo sabores y texturas nuevos para desarrollar el gusto y las habilidades.',
        cta: 'Entendido',
      },
    },
    foodTypeIntroduced: {
      legume: {
        title: 'Primeras legumbres',
        text: '¡La primera legumbre de {{name}}!\nSigue así: las lentejas y los garbanzos son ricos en hierro y proteína.',
        cta: 'Entendido',
      },
      fruit: {
        title: 'Primeras frutas',
        text: '¡La primera fruta de {{name}}!\nSigue así: las frutas tienen muchos nutrientes y se preparan en un momento.',
        cta: 'Entendido',
      },
      grain: {
        title: 'Primeros cereales',
        text: '¡El primer cereal de {{name}}!\n¡Sigue así! Los cereales son una gran fuente de energía y nutrición.',
        cta: 'Entendido',
      },
      meat: {
        title: 'Primeras carnes',
        text: '¡{{name}} probó la carne!\n¡Buen trabajo! Las carnes son ideales para practicar la masticación.',
        cta: 'Entendido',
      },
      spices: {
        title: 'Primeras especias',
        text: '¡{{name}} probó las especias!\n¡Muy bien! Con las hierbas y especias, está más cerca de compartir tus comidas.',
        cta: 'Entendido',
      },
      vegetable: {
        title: 'Primeras verduras',
        text: '¡La primera verdura de {{name}}!\nSigue así: las verduras tienen color, sabor y muchos nutrientes.',
        cta: 'Entendido',
      },
      fungi: {
        title: 'Primeros hongos',
        text: '¡El primer hongo de {{name}}!\n¡Bien hecho! Los hongos son sabrosos, nutritivos e ideales para practicar la masticación.',
        cta: 'Entendido',
      },
    },
  },
  foodType: {
    legume: 'Primeras legumbres',
    fruit: 'Primeras frutas',
    grain: 'Primeros cereales',
    meat: 'Primeras carnes',
    spices: 'Primeras especias',
    vegetable: 'Primeras verduras',
    fungi: 'Primeros hongos',
  },
}
