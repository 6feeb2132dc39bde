import { recipe } from './build'
import { FIRST_TASTE } from './first-taste'

/** Meals with dairy as their only allergen. */
export const dairyMeals = [
  recipe('pear-yogurt', {
    title: ['Yogurt with pear', 'Yogur con pera'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast', 'snack', 'daycare'],
    categories: ['allergens', 'breakfasts', 'tummy-friendly'],
    icons: 'yogurt pear',
    ingredients: [
      ['yogurt', 0.5, 'cup', 'plain whole-milk [yogurt]', '[yogur] natural entero'],
      ['pear', 1, 'piece', 'ripe [pear], peeled', '[pera] madura, pelada'],
    ],
    steps: [
      [
        'Steam the pear for 5 minutes if it is still firm, and mash it.',
        'Cocina la pera al vapor 5 minutos si aún está firme, y aplástala.',
      ],
      ['Stir it into the yogurt. It needs no sugar.', 'Mézclala con el yogur. No necesita azúcar.'],
      FIRST_TASTE,
    ],
  }),
  recipe('blueberry-ricotta', {
    title: ['Blueberry ricotta', 'Requesón con arándanos'],
    age: '6 months +',
    time: '8 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['snack', 'breakfast'],
    categories: ['allergens', 'breakfasts'],
    icons: 'ricotta blueberries',
    ingredients: [
      ['ricotta', 0.25, 'cup', '[ricotta]', '[requesón]'],
      ['blueberry', 0.25, 'cup', '[blueberries]', '[arándanos]'],
    ],
    steps: [
      [
        'Warm the blueberries with a spoonful of water until they burst, and crush them.',
        'Calienta los arándanos con una cucharada de agua hasta que revienten, y aplástalos.',
      ],
      ['Let them cool and swirl them into the ricotta.', 'Deja enfriar y mézclalos con el requesón.'],
      FIRST_TASTE,
    ],
  }),
  recipe('cheesy-potato-mash', {
    title: ['Cheesy potato mash', 'Puré de papa con queso'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['4 baby portions', '4 porciones para bebé'],
    meals: ['dinner', 'side'],
    categories: ['allergens', 'purees'],
    icons: 'potato cheese-wedge',
    ingredients: [
      ['potato', 2, 'piece', '[potatoes], peeled and diced', '[papas] peladas y en cubos'],
      ['cheddar', 0.25, 'cup', 'mild [cheddar], grated', '[queso cheddar] suave, rallado'],
    ],
    steps: [
      [
        'Boil the potatoes for 15 minutes and drain them, keeping some of the water.',
        'Hierve las papas 15 minutos y escúrrelas, guardando un poco del agua.',
      ],
      [
        'Mash them with the cheese while they are hot. Thin with the water until soft.',
        'Aplástalas con el queso mientras están calientes. Aligera con el agua hasta que quede suave.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('mango-kefir', {
    title: ['Mango kefir', 'Kéfir de mango'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['snack', 'breakfast'],
    categories: ['allergens', 'summer'],
    icons: 'mango glass-of-milk',
    ingredients: [
      ['kefir', 0.5, 'cup', 'plain [kefir]', '[kéfir] natural'],
      ['mango', 0.5, 'piece', 'ripe [mango]', '[mango] maduro'],
    ],
    steps: [
      ['Blend the mango with the kefir until smooth.', 'Tritura el mango con el kéfir hasta que quede fino.'],
      [
        'Offer it with a spoon. It is food, not a drink that takes the place of breast milk or formula.',
        'Ofrécelo con cuchara. Es un alimento, no una bebida que sustituya la leche materna o la fórmula.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('mozzarella-tomato', {
    title: ['Tomato and mozzarella bites', 'Bocaditos de tomate y mozzarella'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['lunch', 'snack', 'side'],
    categories: ['allergens', 'finger-foods', 'summer'],
    icons: 'tomato mozzarella basil',
    ingredients: [
      ['mozzarella', 60, 'g', 'fresh [mozzarella]', '[mozzarella] fresca'],
      ['tomato', 1, 'piece', 'large ripe [tomato]', '[tomate] grande y maduro'],
      ['basil', 1, 'tsp', '[basil], finely chopped', '[albahaca] muy picada'],
    ],
    steps: [
      [
        'Cut the tomato into thick wedges and take off the skin. Slice the mozzarella very thinly.',
        'Corta el tomate en gajos gruesos y retira la piel. Corta la mozzarella en láminas muy finas.',
      ],
      ['Sprinkle with basil and serve side by side.', 'Espolvorea la albahaca y sirve uno al lado del otro.'],
      FIRST_TASTE,
    ],
    modifications: [
      [
        'Balls of mozzarella and cherry tomatoes are just the size of a small airway. Always cut them into quarters lengthwise.',
        'Las bolitas de mozzarella y los tomates cherry tienen justo el tamaño de una vía aérea pequeña. Córtalos siempre en cuartos a lo largo.',
      ],
    ],
  }),
  recipe('cherry-bowl', {
    title: ['Cherry breakfast bowl', 'Tazón de cerezas para el desayuno'],
    age: '9 months +',
    time: '10 minutes',
    yields: ['1 adult and 1 baby', '1 adulto y 1 bebé'],
    meals: ['breakfast'],
    categories: ['breakfasts', 'summer'],
    icons: 'cherries banana glass-of-milk',
    ingredients: [
      ['cherry', 1, 'cup', 'ripe [cherries], pitted', '[cerezas] maduras, sin hueso'],
      ['banana', 1, 'piece', '[banana]', '[plátano]'],
      ['kefir', 1, 'cup', 'plain [kefir]', '[kéfir] natural'],
    ],
    steps: [
      [
        'Blend the banana and half of the cherries with the kefir.',
        'Tritura el plátano y la mitad de las cerezas con el kéfir.',
      ],
      [
        'Chop the other cherries finely and scatter them on top.',
        'Pica muy finas las demás cerezas y repártelas por encima.',
      ],
    ],
  }),
  recipe('cauliflower-cheese', {
    title: ['Cauliflower cheese', 'Coliflor gratinada'],
    age: '9 months +',
    time: '35 minutes',
    yields: ['2 adults and 1 baby', '2 adultos y 1 bebé'],
    meals: ['dinner', 'side'],
    categories: ['family-dinners'],
    icons: 'cauliflower cheese-wedge butter',
    ingredients: [
      ['cauliflower', 1, 'piece', 'small [cauliflower], in florets', '[coliflor] pequeña, en ramitos'],
      ['cheddar', 1, 'cup', '[cheddar], grated', '[queso cheddar] rallado'],
      ['butter', 1, 'tbsp', 'unsalted [butter]', '[mantequilla] sin sal'],
    ],
    steps: [
      [
        'Steam the cauliflower for 10 minutes, until soft. Blend a quarter of it with the butter and half of the cheese to make a sauce.',
        'Cocina la coliflor al vapor 10 minutos, hasta que esté blanda. Tritura la cuarta parte con la mantequilla y la mitad del queso para hacer la salsa.',
      ],
      [
        'Put the rest in an oven dish, pour the sauce over it and scatter with cheese.',
        'Pon el resto en una fuente, cubre con la salsa y reparte el queso.',
      ],
      [
        'Bake at 400 °F (200 °C) for 15 minutes. Let baby’s share cool well: melted cheese holds the heat.',
        'Hornea a 200 °C (400 °F) durante 15 minutos. Deja enfriar bien la porción del bebé: el queso fundido guarda mucho calor.',
      ],
    ],
  }),
  recipe('honey-carrots', {
    title: ['Honey-glazed carrots', 'Zanahorias glaseadas con miel'],
    age: '12 months +',
    time: '20 minutes',
    yields: ['4 portions', '4 porciones'],
    meals: ['side', 'dinner'],
    categories: ['family-dinners'],
    icons: 'carrot honey-pot',
    ingredients: [
      ['carrot', 4, 'piece', '[carrots], cut into sticks', '[zanahorias] en bastones'],
      ['butter', 1, 'tbsp', 'unsalted [butter]', '[mantequilla] sin sal'],
      ['honey', 1, 'tsp', '[honey]', '[miel]'],
    ],
    steps: [
      [
        'Steam the carrots for 12 minutes, until they squash easily.',
        'Cocina las zanahorias al vapor 12 minutos, hasta que se aplasten con facilidad.',
      ],
      [
        'Toss them in a pan with the butter and honey for 2 minutes.',
        'Saltéalas en una sartén con la mantequilla y la miel durante 2 minutos.',
      ],
    ],
    modifications: [
      [
        '**Never before the first birthday:** honey, cooked or raw, can cause infant botulism. For a younger baby leave it out.',
        '**Nunca antes del primer año:** la miel, cruda o cocida, puede causar botulismo infantil. Si tu bebé aún no tiene un año, no la pongas.',
      ],
    ],
  }),
  recipe('mushroom-risotto', {
    title: ['Mushroom risotto', 'Risotto de champiñones'],
    age: '9 months +',
    time: '40 minutes',
    yields: ['2 adults and 1 baby', '2 adultos y 1 bebé'],
    level: 'Moderate',
    meals: ['dinner'],
    categories: ['family-dinners', 'one-pot-ideas'],
    icons: 'cooked-rice brown-mushroom',
    ingredients: [
      ['rice', 1, 'cup', 'risotto [rice]', '[arroz] para risotto'],
      ['mushroom', 2, 'cup', '[mushrooms], finely chopped', '[champiñones] muy picados'],
      ['onion', 0.5, 'piece', '[onion], finely chopped', '[cebolla] muy picada'],
      ['butter', 2, 'tbsp', 'unsalted [butter]', '[mantequilla] sin sal'],
    ],
    steps: [
      [
        'Cook the onion and the mushrooms in half of the butter for 8 minutes.',
        'Cocina la cebolla y los champiñones en la mitad de la mantequilla durante 8 minutos.',
      ],
      [
        'Add the rice, then 4 cups of hot water or unsalted stock, one ladle at a time, stirring for about 20 minutes.',
        'Añade el arroz y luego 4 tazas de agua caliente o caldo sin sal, cucharón a cucharón, removiendo unos 20 minutos.',
      ],
      [
        'When the rice is soft, stir in the rest of the butter. Serve baby’s share before you add salt and cheese to yours.',
        'Cuando el arroz esté tierno, incorpora el resto de la mantequilla. Sirve la porción del bebé antes de añadir sal y queso a la tuya.',
      ],
    ],
  }),
  recipe('rice-pudding', {
    title: ['Rice pudding with mandarin', 'Arroz cremoso con mandarina'],
    age: '12 months +',
    time: '40 minutes',
    yields: ['4 portions', '4 porciones'],
    meals: ['dessert', 'snack'],
    categories: ['treats'],
    icons: 'cooked-rice tangerine cinnamon',
    ingredients: [
      ['rice', 0.5, 'cup', 'short-grain [rice]', '[arroz] de grano corto'],
      ['yogurt', 1, 'cup', 'plain whole-milk [yogurt]', '[yogur] natural entero'],
      ['mandarin', 2, 'piece', '[mandarins]', '[mandarinas]'],
      ['cinnamon', 0.5, 'tsp', '[cinnamon]', '[canela]'],
    ],
    steps: [
      [
        'Simmer the rice with the cinnamon in 3 cups of water for 30 minutes, until very soft. Let it cool.',
        'Cocina el arroz con la canela en 3 tazas de agua durante 30 minutos, hasta que esté muy tierno. Deja enfriar.',
      ],
      [
        'Stir in the yogurt. Peel the mandarin segments, cut them small and put them on top.',
        'Incorpora el yogur. Pela los gajos de mandarina, córtalos pequeños y ponlos encima.',
      ],
    ],
    rest: { notIndexed: true },
  }),
]
