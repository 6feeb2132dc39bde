import { recipe } from './build'
import { FIRST_TASTE } from './first-taste'

/** Meals with wheat or soy as their only allergen. */
export const wheatAndSoyMeals = [
  recipe('avocado-toast-fingers', {
    title: ['Avocado toast fingers', 'Tiras de pan con aguacate'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['1 baby portion', '1 porción para bebé'],
    meals: ['breakfast', 'snack'],
    categories: ['allergens', 'finger-foods', 'breakfasts'],
    icons: 'bread avocado',
    ingredients: [
      [
        'bread',
        1,
        'piece',
        'slice of plain wheat [bread], low in salt',
        'rebanada de [pan] de trigo sencillo, bajo en sal',
      ],
      ['avocado', 0.25, 'piece', 'ripe [avocado]', '[aguacate] maduro'],
    ],
    steps: [
      [
        'Toast the bread lightly, so that it doesn’t turn into a sticky ball in the mouth, and cut it into strips.',
        'Tuesta ligeramente el pan, para que no forme una bola pegajosa en la boca, y córtalo en tiras.',
      ],
      ['Spread with mashed avocado.', 'Unta con el aguacate aplastado.'],
      FIRST_TASTE,
    ],
    modifications: [
      [
        'Check the label: some breads also contain milk, egg, soy or sesame.',
        'Lee la etiqueta: algunos panes también llevan leche, huevo, soya o sésamo.',
      ],
    ],
  }),
  recipe('tomato-pasta', {
    title: ['Tomato and basil pasta', 'Pasta con tomate y albahaca'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['2 adults and 1 baby', '2 adultos y 1 bebé'],
    meals: ['dinner', 'lunch', 'daycare'],
    categories: ['allergens', 'finger-foods', 'family-dinners'],
    icons: 'penne tomato basil',
    ingredients: [
      ['pasta', 2, 'cup', 'large egg-free [pasta], such as rigatoni', '[pasta] grande sin huevo, como rigatoni'],
      ['tomato', 4, 'piece', 'ripe [tomatoes], chopped', '[tomates] maduros, picados'],
      ['olive-oil', 2, 'tbsp', '[olive oil]', '[aceite de oliva]'],
      ['basil', 1, 'tbsp', '[basil], chopped', '[albahaca] picada'],
    ],
    steps: [
      [
        'Simmer the tomatoes in the oil for 15 minutes, then blend them with the basil.',
        'Cocina los tomates en el aceite durante 15 minutos y tritúralos con la albahaca.',
      ],
      [
        'Cook the pasta without salt, two minutes longer than the packet says.',
        'Cuece la pasta sin sal, dos minutos más de lo que indica el paquete.',
      ],
      ['Mix, and serve baby a few pieces to hold.', 'Mezcla y sirve a tu bebé unas cuantas piezas para agarrar.'],
      FIRST_TASTE,
    ],
  }),
  recipe('zucchini-couscous', {
    title: ['Zucchini couscous', 'Cuscús con calabacín'],
    age: '6 months +',
    time: '15 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'side'],
    categories: ['allergens', 'one-pot-ideas'],
    icons: 'couscous zucchini',
    ingredients: [
      ['couscous', 0.5, 'cup', '[couscous]', '[cuscús]'],
      ['zucchini', 1, 'piece', 'small [zucchini], grated', '[calabacín] pequeño, rallado'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      ['Cook the zucchini in the oil for 5 minutes.', 'Cocina el calabacín en el aceite durante 5 minutos.'],
      [
        'Add 3/4 cup of boiling water and the couscous, cover and leave for 8 minutes off the heat.',
        'Añade 3/4 de taza de agua hirviendo y el cuscús, tapa y deja reposar 8 minutos fuera del fuego.',
      ],
      [
        'Press it together with a spoon, so that baby can scoop it up in lumps.',
        'Apriétalo con una cuchara, para que tu bebé pueda tomarlo en grumos.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('tofu-mango-puree', {
    title: ['Silken tofu and mango purée', 'Puré de tofu sedoso y mango'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['snack', 'breakfast'],
    categories: ['allergens', 'purees'],
    icons: 'mango tofu',
    ingredients: [
      ['tofu', 100, 'g', 'silken [tofu]', '[tofu] sedoso'],
      ['mango', 0.5, 'piece', 'ripe [mango]', '[mango] maduro'],
    ],
    steps: [
      ['Blend the tofu and the mango until smooth.', 'Tritura el tofu y el mango hasta que queden finos.'],
      FIRST_TASTE,
    ],
  }),
  recipe('tofu-sticks', {
    title: ['Soft tofu sticks', 'Bastones suaves de tofu'],
    age: '6 months +',
    time: '15 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'dinner', 'daycare'],
    categories: ['allergens', 'finger-foods', 'iron-rich', 'daycare'],
    icons: 'tofu ginger-root',
    ingredients: [
      ['tofu', 200, 'g', 'firm [tofu]', '[tofu] firme'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
      ['ginger', 0.25, 'tsp', '[ginger], finely grated', '[jengibre] rallado fino'],
    ],
    steps: [
      [
        'Press the tofu dry in a clean cloth and cut it into sticks.',
        'Seca el tofu apretándolo en un paño limpio y córtalo en bastones.',
      ],
      [
        'Fry gently in the oil with the ginger, 3 minutes on each side. The outside should hold, the inside stay soft.',
        'Dora a fuego suave en el aceite con el jengibre, 3 minutos por lado. Por fuera debe quedar firme y por dentro, blando.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('edamame-mash', {
    title: ['Edamame mash', 'Puré de edamame'],
    age: '6 months +',
    time: '12 minutes',
    yields: ['4 baby portions', '4 porciones para bebé'],
    meals: ['side', 'snack'],
    categories: ['allergens', 'purees', 'iron-rich'],
    icons: 'edamame lemon',
    ingredients: [
      ['edamame', 1, 'cup', 'shelled [edamame]', '[edamame] sin vaina'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
      ['lemon', 0.25, 'piece', '[lemon], juiced', '[limón] exprimido'],
    ],
    steps: [
      [
        'Boil the edamame for 8 minutes and blend them with the oil, the lemon and a little cooking water.',
        'Hierve el edamame 8 minutos y tritúralo con el aceite, el limón y un poco del agua de cocción.',
      ],
      [
        'Whole beans are round, firm and just the wrong size: mash or flatten each one until the age of four.',
        'Los granos enteros son redondos, firmes y de un tamaño peligroso: aplástalos todos hasta los cuatro años.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('barley-asparagus', {
    title: ['Lemony barley with asparagus', 'Cebada al limón con espárragos'],
    age: '18 months +',
    time: '1 hour',
    yields: ['4 portions', '4 porciones'],
    level: 'Moderate',
    meals: ['lunch', 'side'],
    categories: ['family-dinners', 'one-pot-ideas'],
    icons: 'barley asparagus lemon',
    ingredients: [
      ['barley', 1, 'cup', 'pearl [barley]', '[cebada] perlada'],
      ['asparagus', 1, 'cup', 'tender [asparagus], in small pieces', '[espárragos] tiernos, en trocitos'],
      ['lemon', 0.5, 'piece', '[lemon], zest and juice', '[limón], ralladura y jugo'],
      ['olive-oil', 2, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Simmer the barley in plenty of water for 40 to 45 minutes. Add the asparagus for the last 8.',
        'Cocina la cebada en abundante agua de 40 a 45 minutos. Añade los espárragos los últimos 8.',
      ],
      ['Drain and dress with the lemon and the oil.', 'Escurre y aliña con el limón y el aceite.'],
    ],
  }),
]
