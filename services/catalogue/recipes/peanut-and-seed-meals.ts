import { recipe } from './build'
import { FIRST_TASTE } from './first-taste'

/** Meals with peanut or sesame as their only allergen. */
export const peanutAndSeedMeals = [
  recipe('peanut-banana-mash', {
    title: ['Peanut butter banana mash', 'Puré de plátano con maní'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['1 baby portion', '1 porción para bebé'],
    meals: ['breakfast', 'snack'],
    categories: ['allergens', 'purees', 'breakfasts'],
    icons: 'banana peanuts',
    story: [
      'Peanut is one of the allergens that is best met early and often. Thinned with water and folded into banana, it is easy to swallow and easy to like.',
      'El maní es uno de los alérgenos que conviene conocer pronto y comer a menudo. Diluido en agua y mezclado con plátano, es fácil de tragar y gusta enseguida.',
    ],
    ingredients: [
      ['peanut', 2, 'tsp', 'smooth [peanut butter], without salt or sugar', '[crema de maní] suave, sin sal ni azúcar'],
      ['banana', 0.5, 'piece', 'ripe [banana]', '[plátano] maduro'],
    ],
    steps: [
      [
        'Stir the peanut butter with 2 to 3 teaspoons of warm water until it runs off the spoon.',
        'Mezcla la crema de maní con 2 o 3 cucharaditas de agua tibia hasta que caiga de la cuchara.',
      ],
      ['Mash the banana and fold it in.', 'Aplasta el plátano e incorpóralo.'],
      FIRST_TASTE,
    ],
    modifications: [
      [
        'Never give peanut butter from the jar by the spoonful, nor whole or chopped peanuts: both are choking hazards.',
        'No des nunca crema de maní sola a cucharadas, ni maníes enteros o picados: pueden causar atragantamiento.',
      ],
    ],
    warning: [
      'This meal contains peanut. If baby has severe eczema or an egg allergy, ask your doctor before the first taste: an allergy test may come first. With milder eczema, or none, you can begin at home once baby eats other solids well.',
      'Esta comida contiene maní. Si tu bebé tiene eccema grave o alergia al huevo, habla con tu pediatra antes del primer bocado: quizá haga falta una prueba de alergia. Con eccema leve, o sin él, puedes empezar en casa cuando ya coma bien otros sólidos.',
    ],
  }),
  recipe('peanut-oatmeal', {
    title: ['Peanut butter oatmeal', 'Avena con crema de maní'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast'],
    categories: ['allergens', 'breakfasts'],
    icons: 'oat peanuts red-apple',
    ingredients: [
      ['oat', 0.25, 'cup', '[rolled oats], finely ground', '[copos de avena], molidos finos'],
      ['peanut', 2, 'tsp', 'smooth [peanut butter]', '[crema de maní] suave'],
      ['apple', 0.5, 'piece', '[apple], peeled and finely grated', '[manzana] pelada y rallada fina'],
    ],
    steps: [
      [
        'Simmer the oats and the apple in 3/4 cup of water for 6 minutes.',
        'Cocina la avena y la manzana en 3/4 de taza de agua durante 6 minutos.',
      ],
      [
        'Take the pan off the heat and stir in the peanut butter until it has melted.',
        'Retira del fuego e incorpora la crema de maní hasta que se derrita.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('peanut-sweet-potato-stew', {
    title: ['Peanut and sweet potato stew', 'Guiso de batata y maní'],
    age: '6 months +',
    time: '30 minutes',
    yields: ['2 adults and 1 baby', '2 adultos y 1 bebé'],
    meals: ['dinner', 'lunch'],
    categories: ['allergens', 'one-pot-ideas', 'family-dinners'],
    icons: 'roasted-sweet-potato peanuts tomato',
    ingredients: [
      ['sweet-potato', 2, 'piece', '[sweet potatoes], diced', '[batatas] en cubos'],
      ['tomato', 3, 'piece', 'ripe [tomatoes], chopped', '[tomates] maduros, picados'],
      ['peanut', 3, 'tbsp', 'smooth [peanut butter]', '[crema de maní] suave'],
    ],
    steps: [
      [
        'Simmer the sweet potatoes and the tomatoes in 2 cups of water for 20 minutes.',
        'Cocina las batatas y los tomates en 2 tazas de agua durante 20 minutos.',
      ],
      [
        'Loosen the peanut butter with a ladle of the hot liquid and stir it into the pot.',
        'Diluye la crema de maní con un cucharón del caldo caliente e incorpórala a la olla.',
      ],
      ['Mash baby’s share with a fork.', 'Aplasta la porción del bebé con un tenedor.'],
      FIRST_TASTE,
    ],
  }),
  recipe('tahini-carrot-mash', {
    title: ['Tahini carrot mash', 'Puré de zanahoria con tahini'],
    age: '6 months +',
    time: '20 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'side'],
    categories: ['allergens', 'purees'],
    icons: 'carrot sesame',
    ingredients: [
      ['carrot', 3, 'piece', '[carrots], sliced', '[zanahorias] en rodajas'],
      ['sesame', 1, 'tsp', 'smooth [tahini]', '[tahini] suave'],
    ],
    steps: [
      [
        'Steam the carrots for 15 minutes, until very soft.',
        'Cocina las zanahorias al vapor 15 minutos, hasta que estén muy tiernas.',
      ],
      ['Mash them with the tahini and a little warm water.', 'Aplástalas con el tahini y un poco de agua tibia.'],
      FIRST_TASTE,
    ],
  }),
  recipe('smooth-hummus', {
    title: ['Smooth hummus', 'Hummus suave'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['1 1/2 cups', '1 1/2 tazas'],
    meals: ['snack', 'lunch', 'daycare'],
    categories: ['allergens', 'purees', 'iron-rich', 'daycare'],
    icons: 'chickpea lemon sesame',
    ingredients: [
      ['chickpea', 1.5, 'cup', 'cooked [chickpeas], without salt', '[garbanzos] cocidos, sin sal'],
      ['sesame', 2, 'tbsp', '[tahini]', '[tahini]'],
      ['lemon', 0.5, 'piece', '[lemon], juiced', '[limón] exprimido'],
      ['olive-oil', 2, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Blend everything with 1/4 cup of cold water for a good two minutes, until no piece of chickpea is left.',
        'Tritura todo con 1/4 de taza de agua fría durante dos minutos largos, hasta que no quede ningún trozo de garbanzo.',
      ],
      [
        'Serve on a preloaded spoon, or spread thinly on a soft strip of vegetable.',
        'Sirve en una cuchara ya cargada, o unta una capa fina sobre una tira blanda de verdura.',
      ],
      FIRST_TASTE,
    ],
    ideas: [
      [
        'It keeps for four days in the fridge. Season the grown-ups’ half with salt, garlic and cumin.',
        'Se conserva cuatro días en el refrigerador. Sazona la mitad de los adultos con sal, ajo y comino.',
      ],
    ],
  }),
  recipe('tahini-banana-porridge', {
    title: ['Tahini banana porridge', 'Papilla de plátano con tahini'],
    age: '6 months +',
    time: '8 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast'],
    categories: ['allergens', 'breakfasts'],
    icons: 'oat banana sesame',
    ingredients: [
      ['oat', 0.25, 'cup', '[rolled oats], finely ground', '[copos de avena], molidos finos'],
      ['banana', 0.5, 'piece', 'ripe [banana], mashed', '[plátano] maduro, aplastado'],
      ['sesame', 1, 'tsp', '[tahini]', '[tahini]'],
    ],
    steps: [
      [
        'Simmer the oats in 3/4 cup of water for 5 minutes.',
        'Cocina la avena en 3/4 de taza de agua durante 5 minutos.',
      ],
      ['Stir in the tahini and the banana.', 'Incorpora el tahini y el plátano.'],
      FIRST_TASTE,
    ],
  }),
]
