import { recipe } from './build'

/** First meals without a common allergen. */
export const firstBites = [
  recipe('avocado-mash', {
    title: ['Avocado mash', 'Puré de aguacate'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast', 'lunch', 'snack'],
    categories: ['first-bites', 'purees', 'tummy-friendly'],
    icons: 'avocado spoon',
    story: [
      'Soft, mild and rich in the fats that a growing brain loves: avocado is the first food in many kitchens, and it needs no cooking at all.',
      'Suave, de sabor delicado y con grasas que ayudan al desarrollo del cerebro: el aguacate es el primer alimento en muchas cocinas, y no hay que cocinarlo.',
    ],
    ingredients: [['avocado', 0.5, 'piece', 'ripe [avocado]', '[aguacate] maduro']],
    steps: [
      [
        'Cut the avocado in half, take out the pit and scoop the flesh into a bowl.',
        'Corta el aguacate por la mitad, retira el hueso y pasa la pulpa a un tazón.',
      ],
      [
        'Mash with a fork. Leave it a little lumpy, or add a splash of baby’s usual milk for a smoother mash.',
        'Aplasta con un tenedor. Déjalo con algunos grumos o añade un chorrito de la leche habitual del bebé para que quede más fino.',
      ],
      [
        'Serve on a preloaded spoon, or put a spoonful on the tray for baby to explore with both hands.',
        'Sirve en una cuchara ya cargada, o deja una cucharada en la bandeja para que explore con las dos manos.',
      ],
    ],
    modifications: [
      [
        '**As finger food:** cut ripe avocado into long wedges the width of two adult fingers and roll them in ground flaxseed, so that they are easier to hold.',
        '**Para comer con las manos:** corta el aguacate en gajos largos, del ancho de dos dedos de adulto, y rebózalos en linaza molida para que no resbalen.',
      ],
    ],
    ideas: [
      [
        'Spread the rest on toast for yourself, with lemon and a pinch of salt.',
        'Unta el resto en una tostada para ti, con limón y una pizca de sal.',
      ],
    ],
  }),
  recipe('banana-spears', {
    title: ['Banana spears', 'Bastones de plátano'],
    age: '6 months +',
    time: '2 minutes',
    yields: ['1 baby portion', '1 porción para bebé'],
    meals: ['breakfast', 'snack'],
    categories: ['first-bites', 'finger-foods'],
    icons: 'banana',
    layout: 'scatter',
    ingredients: [['banana', 1, 'piece', 'ripe [banana]', '[plátano] maduro']],
    steps: [
      ['Peel the banana and cut it in half across.', 'Pela el plátano y córtalo por la mitad a lo ancho.'],
      [
        'Push a finger gently into the cut end: the banana splits by itself into three long spears.',
        'Presiona con un dedo el centro del corte: el plátano se abre solo en tres bastones largos.',
      ],
      ['Offer one or two spears at a time.', 'Ofrece uno o dos bastones a la vez.'],
    ],
    modifications: [
      [
        '**9 months +:** once baby picks things up between thumb and finger, cut the spears into small pieces.',
        '**9 meses +:** cuando ya tome cosas con el pulgar y el índice, corta los bastones en trocitos.',
      ],
    ],
  }),
  recipe('sweet-potato-wedges', {
    title: ['Soft sweet potato wedges', 'Gajos suaves de batata'],
    age: '6 months +',
    time: '35 minutes',
    yields: ['4 baby portions', '4 porciones para bebé'],
    meals: ['lunch', 'dinner', 'side'],
    categories: ['first-bites', 'finger-foods', 'tummy-friendly'],
    icons: 'roasted-sweet-potato',
    layout: 'plate',
    ingredients: [
      ['sweet-potato', 1, 'piece', 'large [sweet potato]', '[batata] grande'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
      ['cinnamon', 0.25, 'tsp', '[cinnamon]', '[canela]'],
    ],
    steps: [
      ['Heat the oven to 400 °F (200 °C).', 'Calienta el horno a 200 °C (400 °F).'],
      [
        'Peel the sweet potato and cut it into wedges as long and as thick as an adult finger.',
        'Pela la batata y córtala en gajos del largo y del grosor de un dedo de adulto.',
      ],
      [
        'Toss with the oil and cinnamon and roast for 25 minutes, turning once. A wedge is ready when it squashes easily between two fingers.',
        'Mezcla con el aceite y la canela y hornea 25 minutos, dándoles la vuelta una vez. Están listos cuando se aplastan fácilmente entre dos dedos.',
      ],
      ['Let them cool before serving.', 'Deja que se entibien antes de servir.'],
    ],
    ideas: [
      [
        'They keep for three days in the fridge and warm up in a minute for tomorrow’s lunch.',
        'Se conservan tres días en el refrigerador y se calientan en un minuto para el almuerzo de mañana.',
      ],
    ],
  }),
  recipe('pumpkin-puree', {
    title: ['Silky pumpkin purée', 'Puré sedoso de calabaza'],
    age: '6 months +',
    time: '30 minutes',
    yields: ['6 baby portions', '6 porciones para bebé'],
    meals: ['lunch', 'dinner'],
    categories: ['first-bites', 'purees', 'our-favorites'],
    icons: 'pumpkin',
    ingredients: [
      ['pumpkin', 2, 'cup', '[pumpkin], peeled and diced', '[calabaza] pelada y en cubos'],
      ['olive-oil', 1, 'tsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Steam the pumpkin for 15 to 20 minutes, until a fork slides in without effort.',
        'Cocina la calabaza al vapor de 15 a 20 minutos, hasta que el tenedor entre sin esfuerzo.',
      ],
      [
        'Blend with the oil and enough cooking water to make a smooth purée.',
        'Tritura con el aceite y el agua de cocción necesaria para obtener un puré fino.',
      ],
      [
        'Serve lukewarm. Freeze the rest in an ice cube tray: each cube is a small portion.',
        'Sirve tibio. Congela el resto en una cubitera: cada cubo es una porción pequeña.',
      ],
    ],
    modifications: [
      [
        '**After the first weeks:** mash with a fork instead of blending. New textures are as much a lesson as new flavors.',
        '**Después de las primeras semanas:** aplasta con un tenedor en vez de triturar. Las texturas nuevas enseñan tanto como los sabores nuevos.',
      ],
    ],
  }),
  recipe('broccoli-trees', {
    title: ['Steamed broccoli trees', 'Arbolitos de brócoli al vapor'],
    age: '6 months +',
    time: '12 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['side', 'lunch', 'dinner'],
    categories: ['first-bites', 'finger-foods'],
    icons: 'broccoli',
    layout: 'scatter',
    story: [
      'The stem is a handle and the crown holds on to whatever you dip it in. Few foods are better made for small hands.',
      'El tallo sirve de mango y la copa recoge todo lo que se le ponga. Pocos alimentos están mejor pensados para manos pequeñas.',
    ],
    ingredients: [
      ['broccoli', 2, 'cup', '[broccoli] florets with long stems', 'ramitos de [brócoli] con tallo largo'],
      ['olive-oil', 1, 'tsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Cut florets with a stem long enough to stick out of baby’s fist.\n\n{{{image-broccoli-size}}}\n',
        'Corta ramitos con un tallo que sobresalga del puño del bebé.\n\n{{{image-broccoli-size}}}\n',
      ],
      [
        'Steam for 8 to 10 minutes. The stem should squash between your fingers.',
        'Cocina al vapor de 8 a 10 minutos. El tallo debe aplastarse entre los dedos.',
      ],
      ['Drizzle with the oil and serve lukewarm.', 'Rocía con el aceite y sirve tibio.'],
    ],
    modifications: [
      [
        '**12 months +:** steam a little less, so that there is something to chew.',
        '**12 meses +:** cocínalo un poco menos, para que haya algo que masticar.',
      ],
    ],
  }),
  recipe('pear-oatmeal', {
    title: ['Pear oatmeal', 'Avena con pera'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast'],
    categories: ['first-bites', 'purees', 'breakfasts', 'tummy-friendly'],
    icons: 'oat pear cinnamon',
    ingredients: [
      ['oat', 0.25, 'cup', '[rolled oats], finely ground', '[copos de avena], molidos finos'],
      ['pear', 1, 'piece', 'ripe [pear], peeled and grated', '[pera] madura, pelada y rallada'],
      ['cinnamon', 0.25, 'tsp', '[cinnamon]', '[canela]'],
    ],
    steps: [
      [
        'Simmer the oats in 3/4 cup of water for 5 minutes, stirring.',
        'Cocina la avena en 3/4 de taza de agua durante 5 minutos, sin dejar de remover.',
      ],
      [
        'Stir in the pear and cinnamon and cook for 2 more minutes.',
        'Añade la pera y la canela y cocina 2 minutos más.',
      ],
      [
        'Thin with baby’s usual milk if you like, and let it cool until lukewarm.',
        'Si quieres, aligera con la leche habitual del bebé. Deja entibiar.',
      ],
    ],
    ideas: [
      [
        'Set thicker oatmeal in a flat dish in the fridge and cut it into fingers for the next day.',
        'Deja cuajar la avena más espesa en un plato llano en el refrigerador y córtala en tiras al día siguiente.',
      ],
    ],
  }),
  recipe('lentil-carrot-mash', {
    title: ['Lentil and carrot mash', 'Puré de lentejas y zanahoria'],
    age: '6 months +',
    time: '30 minutes',
    yields: ['6 baby portions', '6 porciones para bebé'],
    meals: ['lunch', 'dinner'],
    categories: ['purees', 'iron-rich', 'one-pot-ideas'],
    icons: 'lentil carrot',
    ingredients: [
      ['lentil', 0.5, 'cup', 'red [lentils], rinsed', '[lentejas] rojas, enjuagadas'],
      ['carrot', 2, 'piece', '[carrots], diced', '[zanahorias] en cubos pequeños'],
      ['onion', 0.25, 'piece', '[onion], finely chopped', '[cebolla] muy picada'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Soften the onion in the oil over low heat for 5 minutes.',
        'Sofríe la cebolla en el aceite a fuego bajo durante 5 minutos.',
      ],
      [
        'Add the lentils, the carrots and 2 cups of water. Simmer for 20 minutes, until everything is very soft.',
        'Añade las lentejas, las zanahorias y 2 tazas de agua. Cocina 20 minutos, hasta que todo esté muy tierno.',
      ],
      ['Mash with a fork and serve lukewarm.', 'Aplasta con un tenedor y sirve tibio.'],
    ],
    ideas: [
      [
        'Serve with a soft piece of orange or tomato: vitamin C helps the body take up the iron of the lentils.',
        'Acompaña con un trozo blando de naranja o tomate: la vitamina C ayuda a absorber el hierro de las lentejas.',
      ],
    ],
  }),
  recipe('beef-strips', {
    title: ['Tender beef strips', 'Tiras tiernas de res'],
    age: '6 months +',
    time: '2 hours',
    yields: ['4 baby portions', '4 porciones para bebé'],
    level: 'Moderate',
    meals: ['dinner', 'lunch'],
    categories: ['finger-foods', 'iron-rich'],
    icons: 'cut-of-meat garlic',
    story: [
      'Babies of this age need a lot of iron, and they get it even from a strip of meat that they only suck on.',
      'A esta edad hace falta mucho hierro, y una tira de carne lo aporta aunque el bebé solo la chupe.',
    ],
    ingredients: [
      ['beef', 300, 'g', '[beef] for stewing, in one piece', '[carne de res] para guisar, en una pieza'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
      ['garlic', 1, 'piece', '[garlic] clove, crushed', 'diente de [ajo] machacado'],
    ],
    steps: [
      [
        'Brown the meat in the oil on all sides. Add the garlic and enough water to cover it halfway.',
        'Dora la carne en el aceite por todos los lados. Añade el ajo y agua hasta la mitad de la carne.',
      ],
      [
        'Cover and simmer for about an hour and a half, until it pulls apart with a fork.',
        'Tapa y cocina a fuego bajo alrededor de hora y media, hasta que se deshaga con el tenedor.',
      ],
      [
        'Cut along the grain into strips the size of two adult fingers and moisten them with the juices.',
        'Corta a lo largo de la fibra, en tiras del tamaño de dos dedos de adulto, y humedécelas con su jugo.',
      ],
    ],
    modifications: [
      [
        '**9 months +:** shred the meat finely, so that baby can pick it up and swallow it more easily.',
        '**9 meses +:** deshilacha la carne muy fina, para que sea más fácil de agarrar y de tragar.',
      ],
    ],
  }),
  recipe('chicken-apple-puree', {
    title: ['Chicken and apple purée', 'Puré de pollo y manzana'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['5 baby portions', '5 porciones para bebé'],
    meals: ['lunch', 'dinner'],
    categories: ['purees', 'first-bites'],
    icons: 'poultry-leg red-apple',
    ingredients: [
      ['chicken', 150, 'g', '[chicken] thigh, without skin or bone', 'muslo de [pollo], sin piel ni hueso'],
      ['apple', 1, 'piece', '[apple], peeled and diced', '[manzana] pelada y en cubos'],
    ],
    steps: [
      [
        'Put the chicken and the apple in a small pan, cover with water and simmer for 15 to 20 minutes, until the chicken is cooked right through.',
        'Pon el pollo y la manzana en una olla pequeña, cubre con agua y cocina de 15 a 20 minutos, hasta que el pollo esté bien cocido por dentro.',
      ],
      [
        'Blend with a little of the cooking water, as smooth or as coarse as baby likes it.',
        'Tritura con un poco del agua de cocción, tan fino o tan grueso como le guste a tu bebé.',
      ],
    ],
  }),
  recipe('zucchini-sticks', {
    title: ['Roasted zucchini sticks', 'Bastones de calabacín al horno'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['side', 'dinner'],
    categories: ['finger-foods', 'summer'],
    icons: 'zucchini basil',
    ingredients: [
      ['zucchini', 1, 'piece', '[zucchini]', '[calabacín]'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
      ['basil', 1, 'tsp', '[basil], finely chopped', '[albahaca] muy picada'],
    ],
    steps: [
      [
        'Cut the zucchini into sticks as long as your finger. Leave the skin on, it gives baby some grip.',
        'Corta el calabacín en bastones del largo de un dedo. Deja la piel: ayuda a agarrarlos.',
      ],
      [
        'Toss with the oil and roast at 400 °F (200 °C) for 15 to 20 minutes, until soft.',
        'Mezcla con el aceite y hornea a 200 °C (400 °F) de 15 a 20 minutos, hasta que estén blandos.',
      ],
      ['Sprinkle with basil and let them cool a little.', 'Espolvorea la albahaca y deja entibiar.'],
    ],
  }),
  recipe('milk-ice-pops', {
    title: ['Milk ice pops', 'Paletas de leche del bebé'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['6 small pops', '6 paletas pequeñas'],
    meals: ['snack'],
    categories: ['summer', 'treats'],
    icons: 'baby-bottle ice',
    story: [
      'For sore gums and hot afternoons: nothing but baby’s own milk, frozen.',
      'Para encías doloridas y tardes de calor: solo la leche de siempre, congelada.',
    ],
    ingredients: [],
    steps: [
      [
        'Pour breast milk or prepared formula into small ice pop molds and freeze for at least 4 hours.',
        'Vierte leche materna o fórmula preparada en moldes pequeños para paletas y congela al menos 4 horas.',
      ],
      [
        'Hold the mold under warm water for a moment, take out one pop and offer it right away, sitting up and with you beside baby.',
        'Pasa el molde un momento por agua tibia, saca una paleta y ofrécela enseguida, en posición sentada y contigo al lado.',
      ],
      [
        'Throw away what is left over. Don’t freeze melted milk again.',
        'Desecha lo que sobre. No vuelvas a congelar la leche derretida.',
      ],
    ],
    rest: {
      picture: null,
      ingredientsText: {
        en: '- 1/2 cup breast milk or prepared formula',
        es: '- 1/2 taza de leche materna o fórmula preparada',
      },
      dietary: ['gluten-free', 'grain-free', 'vegetarian'],
    },
  }),
  recipe('liver-pate', {
    title: ['Liver and apple pâté', 'Paté de hígado y manzana'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['8 small portions', '8 porciones pequeñas'],
    level: 'Moderate',
    meals: ['lunch', 'snack'],
    categories: ['purees', 'iron-rich'],
    icons: 'liver green-apple onion',
    ingredients: [
      ['beef-liver', 150, 'g', '[beef liver], in pieces', '[hígado de res] en trozos'],
      ['apple', 1, 'piece', '[apple], peeled and diced', '[manzana] pelada y en cubos'],
      ['onion', 0.5, 'piece', '[onion], sliced', '[cebolla] en rodajas'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Soften the onion and apple in the oil for 10 minutes.',
        'Sofríe la cebolla y la manzana en el aceite durante 10 minutos.',
      ],
      [
        'Add the liver and cook for 6 to 8 minutes, until no pink is left inside.',
        'Añade el hígado y cocina de 6 a 8 minutos, hasta que no quede rosado por dentro.',
      ],
      [
        'Blend with a little water until smooth. Serve a teaspoon or two; freeze the rest in small portions.',
        'Tritura con un poco de agua hasta que quede fino. Sirve una o dos cucharaditas y congela el resto en porciones pequeñas.',
      ],
    ],
    modifications: [
      [
        'Liver holds a great deal of vitamin A. Once a week and in small portions is plenty.',
        'El hígado tiene muchísima vitamina A. Una vez por semana y en porciones pequeñas es suficiente.',
      ],
    ],
  }),
  recipe('black-bean-avocado-mash', {
    title: ['Black bean and avocado mash', 'Puré de frijoles negros y aguacate'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['4 baby portions', '4 porciones para bebé'],
    meals: ['lunch', 'snack', 'daycare'],
    categories: ['purees', 'iron-rich', 'daycare'],
    icons: 'black-bean avocado cilantro',
    ingredients: [
      ['black-bean', 1, 'cup', 'cooked [black beans], without salt', '[frijoles negros] cocidos, sin sal'],
      ['avocado', 0.5, 'piece', 'ripe [avocado]', '[aguacate] maduro'],
      ['cilantro', 1, 'tsp', '[cilantro], finely chopped', '[cilantro] muy picado'],
    ],
    steps: [
      ['Rinse the beans well if they come from a can.', 'Enjuaga bien los frijoles si son de lata.'],
      [
        'Mash them with the avocado until no whole bean is left. Stir in the cilantro.',
        'Aplástalos con el aguacate hasta que no quede ningún frijol entero. Incorpora el cilantro.',
      ],
    ],
    ideas: [
      [
        'Add salt and lime to your own share: it is a good dip for the rest of the family.',
        'Añade sal y lima a tu parte: es una buena salsa para el resto de la familia.',
      ],
    ],
  }),
  recipe('plum-pear-puree', {
    title: ['Plum and pear purée', 'Puré de ciruela y pera'],
    age: '6 months +',
    time: '15 minutes',
    yields: ['4 baby portions', '4 porciones para bebé'],
    meals: ['breakfast', 'snack'],
    categories: ['purees', 'tummy-friendly'],
    icons: 'plum pear',
    ingredients: [
      ['plum', 3, 'piece', 'ripe [plums], pitted', '[ciruelas] maduras, sin hueso'],
      ['pear', 1, 'piece', 'ripe [pear], peeled and diced', '[pera] madura, pelada y en cubos'],
    ],
    steps: [
      [
        'Simmer the fruit with 2 tablespoons of water for 8 to 10 minutes, until it falls apart.',
        'Cocina la fruta con 2 cucharadas de agua de 8 a 10 minutos, hasta que se deshaga.',
      ],
      [
        'Blend, or press through a sieve to keep the plum skins back.',
        'Tritura, o pasa por un colador para retirar la piel de las ciruelas.',
      ],
    ],
    ideas: [
      [
        'A spoonful in the morning, with water to drink, often helps when baby strains.',
        'Una cucharada por la mañana, con agua para beber, suele ayudar cuando le cuesta ir al baño.',
      ],
    ],
  }),
  recipe('root-soup', {
    title: ['Root vegetable soup', 'Crema de verduras de raíz'],
    age: '6 months +',
    time: '35 minutes',
    yields: ['2 adults and 1 baby', '2 adultos y 1 bebé'],
    meals: ['dinner', 'lunch'],
    categories: ['purees', 'one-pot-ideas', 'family-dinners'],
    icons: 'parsnip turnip carrot',
    ingredients: [
      ['turnip', 1, 'piece', '[turnip], diced', '[nabo] en cubos'],
      ['parsnip', 1, 'piece', '[parsnip], diced', '[chirivía] en cubos'],
      ['carrot', 3, 'piece', '[carrots], diced', '[zanahorias] en cubos'],
      ['ginger', 0.5, 'tsp', '[ginger], grated', '[jengibre] rallado'],
      ['olive-oil', 2, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      ['Cook the vegetables gently in the oil for 5 minutes.', 'Rehoga las verduras en el aceite durante 5 minutos.'],
      [
        'Add 4 cups of water and the ginger, and simmer for 25 minutes.',
        'Añade 4 tazas de agua y el jengibre, y cocina 25 minutos.',
      ],
      [
        'Blend until smooth. Take out baby’s share before you salt the pot.',
        'Tritura hasta que quede fina. Aparta la porción del bebé antes de salar la olla.',
      ],
    ],
    modifications: [
      [
        'Leave baby’s share thick: it stays on the spoon and is easier to manage.',
        'Deja espesa la porción del bebé: se queda en la cuchara y es más fácil de manejar.',
      ],
    ],
  }),
]
