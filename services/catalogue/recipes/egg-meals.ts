import { recipe } from './build'
import { FIRST_TASTE } from './first-taste'

/** Meals with egg as their only allergen. */
export const eggMeals = [
  recipe('egg-strips', {
    title: ['Egg strips', 'Tiras de huevo'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast', 'lunch', 'daycare'],
    categories: ['allergens', 'finger-foods', 'breakfasts', 'our-favorites'],
    icons: 'boiled-egg',
    story: [
      'A thin omelet, cut into ribbons that small hands can hold. It takes five minutes, and it is the easiest way to serve the whole egg, well cooked.',
      'Una omelette fina, cortada en cintas fáciles de agarrar. Se hace en cinco minutos y es la forma más sencilla de servir el huevo entero y bien cocido.',
    ],
    ingredients: [
      ['egg', 1, 'piece', 'large [egg]', '[huevo] grande'],
      ['olive-oil', 1, 'tsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Beat the egg with a fork until white and yolk are one.\n\n{{{video-egg-strips}}}\n',
        'Bate el huevo con un tenedor hasta que clara y yema se unan.\n\n{{{video-egg-strips}}}\n',
      ],
      [
        'Warm the oil in a small pan over medium heat, pour in the egg and tilt the pan so that it spreads thinly. Cook for 2 minutes, turn it over and cook for 1 minute more.\n\n{{{accordion-egg-done}}}\n',
        'Calienta el aceite en una sartén pequeña a fuego medio, vierte el huevo e inclina la sartén para que quede fino. Cocina 2 minutos, dale la vuelta y cocina 1 minuto más.\n\n{{{accordion-egg-done}}}\n',
      ],
      [
        'Let it cool and cut it into strips as long and as wide as an adult finger.',
        'Deja entibiar y corta en tiras del largo y ancho de un dedo de adulto.',
      ],
      FIRST_TASTE,
    ],
    modifications: [
      [
        '**On a spoon:** mash a strip with some ripe avocado or with baby’s usual milk.',
        '**Con cuchara:** aplasta una tira con aguacate maduro o con la leche habitual del bebé.',
      ],
      ['**9 months +:** cut the strips into small squares.', '**9 meses +:** corta las tiras en cuadraditos.'],
    ],
    ideas: [
      [
        'Serve with soft pieces of fruit or steamed vegetables that baby knows already.',
        'Acompaña con fruta blanda o verduras al vapor que tu bebé ya conozca.',
      ],
    ],
    warning: [
      'This meal contains egg. If baby has severe eczema or has reacted to a food before, talk to your doctor first.',
      'Esta comida contiene huevo. Si tu bebé tiene eccema grave o ya reaccionó a algún alimento, habla antes con tu pediatra.',
    ],
    rest: { author: 'Paula Ibarra' },
  }),
  recipe('egg-sweet-potato-mash', {
    title: ['Egg and sweet potato mash', 'Puré de huevo y batata'],
    age: '6 months +',
    time: '20 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'dinner'],
    categories: ['allergens', 'purees'],
    icons: 'boiled-egg roasted-sweet-potato',
    ingredients: [
      ['egg', 1, 'piece', '[egg]', '[huevo]'],
      ['sweet-potato', 0.5, 'piece', '[sweet potato], peeled and diced', '[batata] pelada y en cubos'],
    ],
    steps: [
      [
        'Boil the egg for 12 minutes, until the yolk is firm. Cook the sweet potato in the same water for the last 10.',
        'Hierve el huevo 12 minutos, hasta que la yema esté firme. Cocina la batata en la misma agua los últimos 10.',
      ],
      [
        'Peel the egg and mash it finely with the sweet potato and a spoonful of the water.',
        'Pela el huevo y aplástalo muy fino con la batata y una cucharada del agua.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('spinach-omelette', {
    title: ['Little spinach omelet', 'Omelette pequeña de espinaca'],
    age: '6 months +',
    time: '12 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast', 'lunch'],
    categories: ['allergens', 'finger-foods', 'breakfasts', 'iron-rich'],
    icons: 'boiled-egg spinach',
    ingredients: [
      ['egg', 1, 'piece', '[egg]', '[huevo]'],
      ['spinach', 0.5, 'cup', '[spinach], finely chopped', '[espinaca] muy picada'],
      ['olive-oil', 1, 'tsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      ['Wilt the spinach in the oil for 2 minutes.', 'Saltea la espinaca en el aceite durante 2 minutos.'],
      [
        'Pour the beaten egg over it and cook for 3 minutes on each side, until nothing is runny.',
        'Vierte el huevo batido y cocina 3 minutos por cada lado, hasta que no quede nada líquido.',
      ],
      ['Let it cool and cut it into strips.', 'Deja entibiar y corta en tiras.'],
      FIRST_TASTE,
    ],
    ideas: [
      [
        'Make a large one with four eggs for the whole family. Salt it after baby’s share is cut.',
        'Haz una grande con cuatro huevos para toda la familia. Sálala después de apartar la porción del bebé.',
      ],
    ],
  }),
  recipe('egg-avocado-mash', {
    title: ['Egg and avocado mash', 'Puré de huevo y aguacate'],
    age: '6 months +',
    time: '15 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast', 'lunch'],
    categories: ['allergens', 'purees'],
    icons: 'avocado boiled-egg',
    ingredients: [
      ['egg', 1, 'piece', '[egg]', '[huevo]'],
      ['avocado', 0.5, 'piece', 'ripe [avocado]', '[aguacate] maduro'],
    ],
    steps: [
      ['Boil the egg for 12 minutes and let it cool.', 'Hierve el huevo 12 minutos y deja que se enfríe.'],
      [
        'Peel it and mash it with the avocado until there are no large pieces of egg white.',
        'Pélalo y aplástalo con el aguacate hasta que no queden trozos grandes de clara.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('quail-egg-nests', {
    title: ['Quail eggs in a potato nest', 'Huevos de codorniz en nido de papa'],
    age: '9 months +',
    time: '30 minutes',
    yields: ['4 nests', '4 nidos'],
    level: 'Moderate',
    meals: ['lunch', 'dinner'],
    categories: ['allergens', 'finger-foods'],
    icons: 'quail-egg potato',
    ingredients: [
      ['quail-egg', 4, 'piece', '[quail eggs]', '[huevos de codorniz]'],
      ['potato', 2, 'piece', '[potatoes], peeled and diced', '[papas] peladas y en cubos'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Cook the potatoes until soft and mash them with the oil.',
        'Cocina las papas hasta que estén blandas y aplástalas con el aceite.',
      ],
      [
        'Boil the quail eggs for 5 minutes, peel them and chop them small. A whole quail egg is a choking hazard.',
        'Hierve los huevos de codorniz 5 minutos, pélalos y pícalos en trocitos. Un huevo de codorniz entero puede causar atragantamiento.',
      ],
      ['Shape four nests of mash and put the egg on top.', 'Forma cuatro nidos de puré y pon el huevo encima.'],
    ],
    rest: { isOrvanta: true },
  }),
  recipe('corn-fritters', {
    title: ['Corn fritters', 'Tortitas de maíz'],
    age: '9 months +',
    time: '20 minutes',
    yields: ['8 fritters', '8 tortitas'],
    meals: ['lunch', 'snack', 'daycare'],
    categories: ['finger-foods', 'daycare', 'summer'],
    icons: 'ear-of-corn boiled-egg',
    ingredients: [
      ['corn', 1, 'cup', 'cooked [corn]', '[maíz] cocido'],
      ['egg', 1, 'piece', '[egg]', '[huevo]'],
      ['oat', 0.25, 'cup', '[rolled oats], ground', '[copos de avena] molidos'],
    ],
    steps: [
      [
        'Blend half of the corn with the egg and the oats. Stir in the rest, lightly crushed.',
        'Tritura la mitad del maíz con el huevo y la avena. Añade el resto, un poco aplastado.',
      ],
      [
        'Cook spoonfuls in a lightly oiled pan for 3 minutes on each side.',
        'Cocina cucharadas en una sartén apenas aceitada, 3 minutos por cada lado.',
      ],
      ['Cut into strips and serve lukewarm.', 'Corta en tiras y sirve tibio.'],
    ],
    rest: { story: { en: '', es: '' } },
  }),
  recipe('quinoa-beet-patties', {
    title: ['Quinoa and beet patties', 'Tortitas de quinoa y remolacha'],
    age: '9 months +',
    time: '45 minutes',
    yields: ['10 patties', '10 tortitas'],
    level: 'Moderate',
    meals: ['dinner', 'lunch', 'daycare'],
    categories: ['finger-foods', 'iron-rich', 'daycare'],
    icons: 'quinoa beet',
    ingredients: [
      ['quinoa', 1, 'cup', 'cooked [quinoa]', '[quinoa] cocida'],
      ['beet', 1, 'piece', 'cooked [beet], grated', '[remolacha] cocida y rallada'],
      ['egg', 1, 'piece', '[egg]', '[huevo]'],
      ['onion', 0.25, 'piece', '[onion], grated', '[cebolla] rallada'],
    ],
    steps: [
      [
        'Mix everything and let it rest for 10 minutes, so that the quinoa soaks up the juice.',
        'Mezcla todo y deja reposar 10 minutos, para que la quinoa absorba el jugo.',
      ],
      [
        'Shape flat patties and bake at 375 °F (190 °C) for 20 minutes, turning once.',
        'Forma tortitas planas y hornea a 190 °C (375 °F) durante 20 minutos, dándoles la vuelta una vez.',
      ],
    ],
    ideas: [
      [
        'Red diapers the next day are nothing to worry about: that’s the beet.',
        'Si al día siguiente el pañal sale rojizo, no te preocupes: es la remolacha.',
      ],
    ],
  }),
]
