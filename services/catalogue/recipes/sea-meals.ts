import { recipe } from './build'
import { FIRST_TASTE } from './first-taste'

/** Meals with fish or shellfish as their only allergen. */
export const seaMeals = [
  recipe('salmon-sweet-potato-mash', {
    title: ['Salmon and sweet potato mash', 'Puré de salmón y batata'],
    age: '6 months +',
    time: '20 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'dinner'],
    categories: ['allergens', 'purees', 'our-favorites'],
    icons: 'salmon-fillet roasted-sweet-potato',
    story: [
      'Salmon brings the omega-3 fats that eyes and brain are built from, and sweet potato makes a friendly first plate of it.',
      'El salmón aporta los omega-3 con los que se forman los ojos y el cerebro, y la batata lo convierte en un primer plato amable.',
    ],
    ingredients: [
      ['salmon', 100, 'g', '[salmon] fillet', 'filete de [salmón]'],
      ['sweet-potato', 1, 'piece', '[sweet potato], peeled and diced', '[batata] pelada y en cubos'],
    ],
    steps: [
      [
        'Steam the sweet potato for 15 minutes. Lay the salmon on top for the last 8, until it flakes.',
        'Cocina la batata al vapor 15 minutos. Pon el salmón encima los últimos 8, hasta que se separe en láminas.',
      ],
      [
        'Run your fingers through the fish to find every bone, then mash everything together.',
        'Desmenuza el pescado con los dedos para encontrar todas las espinas y aplasta todo junto.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('cod-pea-mash', {
    title: ['Cod and pea mash', 'Puré de bacalao y guisantes'],
    age: '6 months +',
    time: '15 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'dinner'],
    categories: ['allergens', 'purees'],
    icons: 'cod-fillet pea-pod',
    ingredients: [
      ['cod', 100, 'g', 'fresh [cod] fillet', 'filete de [bacalao] fresco, no salado'],
      ['pea', 0.5, 'cup', '[peas]', '[guisantes]'],
      ['olive-oil', 1, 'tsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Simmer the cod and the peas in a little water for 8 minutes.',
        'Cocina el bacalao y los guisantes en un poco de agua durante 8 minutos.',
      ],
      [
        'Take out any bones and mash with the oil. Make sure that no pea stays whole.',
        'Retira las espinas y aplasta con el aceite. Comprueba que no quede ningún guisante entero.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('sardine-avocado-spread', {
    title: ['Sardine and avocado spread', 'Crema de sardina y aguacate'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['snack', 'lunch'],
    categories: ['allergens', 'iron-rich'],
    icons: 'sardine avocado lemon',
    ingredients: [
      [
        'sardine',
        2,
        'piece',
        'canned [sardines] in olive oil, low in salt',
        '[sardinas] en aceite de oliva, bajas en sal',
      ],
      ['avocado', 0.5, 'piece', 'ripe [avocado]', '[aguacate] maduro'],
      ['lemon', 0.25, 'piece', '[lemon], juiced', '[limón] exprimido'],
    ],
    steps: [
      [
        'Open the sardines, take out the backbone and drain them well.',
        'Abre las sardinas, retira la espina central y escúrrelas bien.',
      ],
      ['Mash them with the avocado and the lemon.', 'Aplástalas con el aguacate y el limón.'],
      FIRST_TASTE,
    ],
    ideas: [
      [
        'Spread it on soft strips of vegetable for baby, and on toast for yourself.',
        'Unta la crema en tiras blandas de verdura para tu bebé y en una tostada para ti.',
      ],
    ],
  }),
  recipe('shrimp-potato-mash', {
    title: ['Shrimp and potato mash', 'Puré de papa y camarón'],
    age: '9 months +',
    time: '25 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'dinner'],
    categories: ['allergens', 'purees'],
    icons: 'fried-shrimp potato',
    ingredients: [
      ['shrimp', 80, 'g', 'peeled [shrimp]', '[camarones] pelados'],
      ['potato', 1, 'piece', 'large [potato], peeled and diced', '[papa] grande, pelada y en cubos'],
      ['olive-oil', 1, 'tsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Boil the potato for 15 minutes. Add the shrimp for the last 4, until they are pink and firm all through.',
        'Hierve la papa 15 minutos. Añade los camarones los últimos 4, hasta que estén rosados y firmes por dentro.',
      ],
      [
        'Chop the shrimp as finely as you can: they are chewy. Mash them with the potato and the oil.',
        'Pica los camarones lo más fino posible, porque son gomosos. Aplástalos con la papa y el aceite.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('shrimp-rice-porridge', {
    title: ['Shrimp rice porridge', 'Arroz caldoso con camarón'],
    age: '9 months +',
    time: '45 minutes',
    yields: ['4 baby portions', '4 porciones para bebé'],
    meals: ['dinner', 'lunch'],
    categories: ['allergens', 'one-pot-ideas'],
    icons: 'cooked-rice shrimp carrot',
    ingredients: [
      ['rice', 0.5, 'cup', '[rice], rinsed', '[arroz] enjuagado'],
      ['shrimp', 80, 'g', 'peeled [shrimp], finely chopped', '[camarones] pelados, muy picados'],
      ['carrot', 1, 'piece', '[carrot], grated', '[zanahoria] rallada'],
      ['ginger', 0.25, 'tsp', '[ginger], grated', '[jengibre] rallado'],
    ],
    steps: [
      [
        'Simmer the rice, the carrot and the ginger in 5 cups of water for 35 minutes, until creamy.',
        'Cocina el arroz, la zanahoria y el jengibre en 5 tazas de agua durante 35 minutos, hasta que quede cremoso.',
      ],
      ['Stir in the shrimp and cook for 5 more minutes.', 'Añade los camarones y cocina 5 minutos más.'],
      FIRST_TASTE,
    ],
  }),
  recipe('crab-avocado', {
    title: ['Crab and avocado mash', 'Puré de cangrejo y aguacate'],
    age: '9 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['lunch', 'snack'],
    categories: ['allergens', 'summer'],
    icons: 'crab avocado',
    ingredients: [
      ['crab', 60, 'g', 'cooked [crab] meat', 'carne de [cangrejo] cocida'],
      ['avocado', 0.5, 'piece', 'ripe [avocado]', '[aguacate] maduro'],
      ['lemon', 0.25, 'piece', '[lemon], juiced', '[limón] exprimido'],
    ],
    steps: [
      [
        'Go through the crab with your fingers and take out every splinter of shell.',
        'Revisa el cangrejo con los dedos y retira cualquier trocito de caparazón.',
      ],
      [
        'Chop it finely and mash it with the avocado and the lemon.',
        'Pícalo fino y aplástalo con el aguacate y el limón.',
      ],
      FIRST_TASTE,
    ],
    modifications: [
      [
        'Use real crab: crab sticks are made of fish and often hold egg and wheat.',
        'Usa cangrejo de verdad: el surimi está hecho de pescado y suele llevar huevo y trigo.',
      ],
    ],
  }),
]
