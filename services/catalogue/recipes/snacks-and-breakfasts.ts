/*
 * Builds a list of recipes for breakfasts, snacks, salads, lunch boxes and treats, each by one
 * call to recipe with an id and a bilingual description. The entries are plain data, evaluated
 * once when the module loads, and they hold no logic of their own. Text comes in pairs, English
 * first and Spanish second, so swapping the two would put a text under the wrong language without
 * a type error. Ingredients also carry a food id, an amount and a unit, which tie the wording to
 * the food catalogue and to the units table.
 */
import { recipe } from './build'

/**
 * An ingredient reads as food id, amount, unit, English, Spanish, with the food's wording in
 * square brackets. Amounts are decimals: measure in units.ts writes 1.5 cup as "1 1/2 cups " and
 * drops the unit for piece. A picture reference must stand in both languages of a step, as in
 * strawberry-oat-fingers. The one in coconut-granola carries the id that recipes.test.ts expects
 * to lead nowhere, so it has to stay. Oven heat is given in Fahrenheit first in English and in
 * Celsius first in Spanish. An age must not lie below that of any food used.
 */
export const snacksAndBreakfasts = [
  recipe('strawberry-oat-fingers', {
    title: ['Strawberry oat fingers', 'Barritas de avena y fresa'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['12 fingers', '12 barritas'],
    meals: ['breakfast', 'snack', 'daycare'],
    categories: ['finger-foods', 'breakfasts', 'daycare', 'our-favorites'],
    icons: 'strawberry oat',
    story: [
      'They travel well, they don’t crumble much, and they taste of strawberry instead of sugar.',
      'Viajan bien, casi no se desmigajan y saben a fresa en lugar de a azúcar.',
    ],
    ingredients: [
      ['oat', 1.5, 'cup', '[rolled oats], half of them ground', '[copos de avena], la mitad molidos'],
      ['banana', 2, 'piece', 'ripe [bananas]', '[plátanos] maduros'],
      ['strawberry', 1, 'cup', '[strawberries], finely chopped', '[fresas] muy picadas'],
    ],
    steps: [
      [
        'Heat the oven to 350 °F (180 °C). Mash the bananas and stir in the oats and the strawberries.',
        'Calienta el horno a 180 °C (350 °F). Aplasta los plátanos e incorpora la avena y las fresas.',
      ],
      [
        'Press into a lined dish, about as thick as your thumb, and bake for 18 to 20 minutes.\n\n{{{image-oat-fingers-tray}}}\n',
        'Aprieta la mezcla en un molde forrado, del grosor de tu pulgar, y hornea de 18 a 20 minutos.\n\n{{{image-oat-fingers-tray}}}\n',
      ],
      ['Let it cool in the dish and cut it into fingers.', 'Deja enfriar en el molde y corta en barritas.'],
    ],
    ideas: [
      [
        'They keep for three days in the fridge and two months in the freezer.',
        'Se conservan tres días en el refrigerador y dos meses en el congelador.',
      ],
    ],
  }),
  recipe('coconut-granola', {
    title: ['Coconut granola', 'Granola de coco'],
    age: '12 months +',
    time: '35 minutes',
    yields: ['10 portions', '10 porciones'],
    meals: ['breakfast', 'snack'],
    categories: ['breakfasts', 'treats'],
    icons: 'coconut oat',
    story: [
      'A granola without nuts, honey or added sugar. Soaked for a few minutes it turns soft enough for new teeth.',
      'Una granola sin frutos secos, sin miel y sin azúcar añadido. Remojada unos minutos queda blanda para los primeros dientes.',
    ],
    ingredients: [
      ['oat', 2, 'cup', '[rolled oats]', '[copos de avena]'],
      ['coconut', 0.5, 'cup', 'unsweetened [coconut], finely grated', '[coco] rallado fino, sin azúcar'],
      ['pumpkin-seed', 2, 'tbsp', '[pumpkin seeds], ground', '[semillas de calabaza] molidas'],
      ['apple', 1, 'piece', '[apple], cooked and mashed', '[manzana] cocida y aplastada'],
      ['coconut-oil', 2, 'tbsp', '[coconut oil], melted', '[aceite de coco] derretido'],
      ['cinnamon', 1, 'tsp', '[cinnamon]', '[canela]'],
    ],
    steps: [
      [
        'Heat the oven to 325 °F (160 °C). Mix everything well.\n\n{{{image-withdrawn}}}\n',
        'Calienta el horno a 160 °C (325 °F). Mezcla todo bien.\n\n{{{image-withdrawn}}}\n',
      ],
      [
        'Spread thinly on a lined tray and bake for 25 minutes, stirring twice.',
        'Extiende una capa fina en una bandeja forrada y hornea 25 minutos, removiendo dos veces.',
      ],
      [
        'For a child under two, crush it finely and soak it in baby’s usual milk for 10 minutes.',
        'Para menores de dos años, desmenúzala fina y remójala 10 minutos en la leche habitual del bebé.',
      ],
    ],
    ideas: [
      ['It stays crisp for two weeks in a closed jar.', 'Se mantiene crujiente dos semanas en un frasco cerrado.'],
    ],
  }),
  recipe('egg-toast', {
    title: ['Egg toast', 'Tostadas de huevo'],
    age: '9 months +',
    time: '10 minutes',
    yields: ['1 adult and 1 baby', '1 adulto y 1 bebé'],
    meals: ['breakfast', 'snack'],
    categories: ['breakfasts', 'finger-foods'],
    icons: 'bread boiled-egg',
    ingredients: [
      ['bread', 2, 'piece', 'slices of [bread]', 'rebanadas de [pan]'],
      ['egg', 2, 'piece', '[eggs], beaten', '[huevos] batidos'],
      ['olive-oil', 1, 'tsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Soak the bread in the egg, turning it until nothing is left in the dish.',
        'Remoja el pan en el huevo, dándole la vuelta hasta que no quede nada en el plato.',
      ],
      [
        'Fry in the oil over medium heat for 3 minutes on each side, until the egg has set.',
        'Dora en el aceite a fuego medio 3 minutos por lado, hasta que el huevo cuaje.',
      ],
      ['Cut into strips.', 'Corta en tiras.'],
    ],
  }),
  recipe('banana-pancakes', {
    title: ['Banana oat pancakes', 'Panqueques de plátano y avena'],
    age: '6 months +',
    time: '15 minutes',
    yields: ['8 small pancakes', '8 panqueques pequeños'],
    meals: ['breakfast', 'snack', 'daycare'],
    categories: ['breakfasts', 'finger-foods', 'our-favorites'],
    icons: 'pancakes banana',
    ingredients: [
      ['banana', 1, 'piece', 'ripe [banana]', '[plátano] maduro'],
      ['egg', 1, 'piece', '[egg]', '[huevo]'],
      ['oat', 0.5, 'cup', '[rolled oats]', '[copos de avena]'],
    ],
    steps: [
      ['Blend everything and let it rest for 5 minutes.', 'Tritura todo y deja reposar 5 minutos.'],
      [
        'Cook spoonfuls in a barely oiled pan, 2 minutes on each side.',
        'Cocina cucharadas en una sartén apenas aceitada, 2 minutos por lado.',
      ],
      ['Serve whole to hold, or cut into strips.', 'Sirve enteros para agarrar o cortados en tiras.'],
    ],
  }),
  recipe('spinach-muffins', {
    title: ['Spinach and cheese muffins', 'Muffins de espinaca y queso'],
    age: '9 months +',
    time: '35 minutes',
    yields: ['12 small muffins', '12 muffins pequeños'],
    level: 'Moderate',
    meals: ['snack', 'lunch', 'daycare'],
    categories: ['finger-foods', 'daycare', 'iron-rich'],
    icons: 'cupcake spinach cheese-wedge',
    ingredients: [
      ['spinach', 2, 'cup', '[spinach], finely chopped', '[espinaca] muy picada'],
      ['egg', 3, 'piece', '[eggs]', '[huevos]'],
      ['cheddar', 0.5, 'cup', '[cheddar], grated', '[queso cheddar] rallado'],
      ['oat', 1, 'cup', '[rolled oats], ground', '[copos de avena] molidos'],
    ],
    steps: [
      ['Mix everything and fill a greased muffin tin.', 'Mezcla todo y llena un molde para muffins engrasado.'],
      [
        'Bake at 375 °F (190 °C) for 20 minutes, until firm in the middle.',
        'Hornea a 190 °C (375 °F) durante 20 minutos, hasta que estén firmes en el centro.',
      ],
    ],
    ideas: [
      [
        'Freeze them and take one out the night before daycare.',
        'Congélalos y saca uno la noche antes de la guardería.',
      ],
    ],
  }),
  recipe('raspberry-chia-jam', {
    title: ['Raspberry chia jam', 'Mermelada de frambuesa y chía'],
    age: '12 months +',
    time: '15 minutes',
    yields: ['1 small jar', '1 frasco pequeño'],
    meals: ['breakfast', 'snack'],
    categories: ['breakfasts', 'tummy-friendly', 'treats'],
    icons: 'raspberry chia',
    ingredients: [
      ['raspberry', 2, 'cup', '[raspberries]', '[frambuesas]'],
      ['date', 2, 'piece', 'soft [dates], pitted', '[dátiles] blandos, sin hueso'],
      ['chia', 1, 'tbsp', '[chia seeds]', '[semillas de chía]'],
    ],
    steps: [
      [
        'Simmer the raspberries with the dates for 8 minutes and blend.',
        'Cocina las frambuesas con los dátiles durante 8 minutos y tritura.',
      ],
      [
        'Stir in the chia and let it stand for at least an hour: the seeds must swell before they are eaten.',
        'Incorpora la chía y deja reposar al menos una hora: las semillas deben hincharse antes de comerlas.',
      ],
    ],
  }),
  recipe('tropical-ice-pops', {
    title: ['Tropical ice pops', 'Paletas tropicales'],
    age: '9 months +',
    time: '10 minutes',
    yields: ['6 small pops', '6 paletas pequeñas'],
    meals: ['dessert', 'snack'],
    categories: ['summer', 'treats'],
    icons: 'pineapple mango coconut',
    ingredients: [
      ['mango', 1, 'piece', 'ripe [mango]', '[mango] maduro'],
      ['pineapple', 1, 'cup', '[pineapple], diced', '[piña] en cubos'],
      ['coconut', 0.5, 'cup', 'unsweetened [coconut] milk', 'leche de [coco] sin azúcar'],
    ],
    steps: [
      ['Blend until completely smooth, without fibers.', 'Tritura hasta que quede completamente fino, sin fibras.'],
      ['Fill small molds and freeze for 5 hours.', 'Llena moldes pequeños y congela 5 horas.'],
    ],
  }),
  recipe('melon-salad', {
    title: ['Summer melon salad', 'Ensalada de melón de verano'],
    age: '12 months +',
    time: '10 minutes',
    yields: ['4 portions', '4 porciones'],
    meals: ['side', 'snack', 'dessert'],
    categories: ['summer'],
    icons: 'watermelon melon cucumber',
    ingredients: [
      ['watermelon', 1, 'cup', '[watermelon], without seeds', '[sandía] sin semillas'],
      ['melon', 1, 'cup', 'ripe [melon]', '[melón] maduro'],
      ['cucumber', 0.5, 'piece', '[cucumber], peeled', '[pepino] pelado'],
      ['basil', 1, 'tsp', '[basil], finely chopped', '[albahaca] muy picada'],
    ],
    steps: [
      [
        'Slice the fruit and the cucumber thinly. Balls and thick cubes slip down too easily.',
        'Corta la fruta y el pepino en láminas finas. Las bolitas y los cubos gruesos resbalan con facilidad.',
      ],
      ['Sprinkle with basil and serve cold.', 'Espolvorea la albahaca y sirve frío.'],
    ],
  }),
  recipe('fig-ricotta-toast', {
    title: ['Fig and ricotta toast', 'Tostada de higo y requesón'],
    age: '9 months +',
    time: '5 minutes',
    yields: ['2 toasts', '2 tostadas'],
    meals: ['breakfast', 'snack'],
    categories: ['breakfasts', 'tummy-friendly'],
    icons: 'bread fig ricotta',
    ingredients: [
      ['bread', 2, 'piece', 'slices of [bread], lightly toasted', 'rebanadas de [pan] ligeramente tostadas'],
      ['ricotta', 0.25, 'cup', '[ricotta]', '[requesón]'],
      ['fig', 2, 'piece', 'ripe [figs]', '[higos] maduros'],
    ],
    steps: [
      ['Scoop the flesh out of the figs and mash it.', 'Saca la pulpa de los higos y aplástala.'],
      [
        'Spread the toast with ricotta and fig and cut it into strips.',
        'Unta la tostada con requesón e higo y córtala en tiras.',
      ],
    ],
  }),
  recipe('citrus-beet-salad', {
    title: ['Orange and beet salad', 'Ensalada de naranja y remolacha'],
    age: '18 months +',
    time: '15 minutes',
    yields: ['4 portions', '4 porciones'],
    meals: ['side', 'lunch'],
    categories: ['family-dinners', 'tummy-friendly'],
    icons: 'tangerine beet kiwi-fruit',
    ingredients: [
      ['orange', 2, 'piece', '[oranges]', '[naranjas]'],
      ['beet', 2, 'piece', 'cooked [beets], thinly sliced', '[remolachas] cocidas, en láminas finas'],
      ['kiwi', 1, 'piece', 'ripe [kiwi]', '[kiwi] maduro'],
      ['walnut', 1, 'tbsp', '[walnuts], finely ground', '[nueces de nogal] molidas finas'],
    ],
    steps: [
      [
        'Peel the oranges, cut the segments out of their membranes and slice the kiwi.',
        'Pela las naranjas, separa los gajos de su telilla y corta el kiwi en láminas.',
      ],
      [
        'Arrange everything on a plate and dust it with the walnuts.',
        'Coloca todo en un plato y espolvorea las nueces.',
      ],
    ],
    rest: { foodsNotIndexed: true },
  }),
  recipe('lunch-box-2', {
    title: ['Lunch box 2', 'Lonchera 2'],
    age: '18 months +',
    time: '10 minutes',
    yields: ['1 lunch box', '1 lonchera'],
    meals: ['daycare', 'lunch'],
    categories: ['daycare'],
    icons: 'bento-box grapes cucumber',
    ingredients: [
      ['tortilla', 1, 'piece', 'soft [flour tortilla]', '[tortilla de trigo] blanda'],
      ['turkey', 50, 'g', 'cooked [turkey], finely chopped', '[pavo] cocido, muy picado'],
      ['cheddar', 2, 'tbsp', '[cheddar], grated', '[queso cheddar] rallado'],
      ['cucumber', 0.25, 'piece', '[cucumber], in thin strips', '[pepino] en tiras finas'],
      ['grape', 0.25, 'cup', 'seedless [grapes]', '[uvas] sin semillas'],
    ],
    steps: [
      [
        'Fill the tortilla with the turkey and the cheese, roll it up tightly and slice it.',
        'Rellena la tortilla con el pavo y el queso, enróllala bien apretada y córtala en rodajas.',
      ],
      [
        'Cut every grape into quarters lengthwise, also for a child who chews well. Until the age of five, no grape should go into a lunch box whole.',
        'Corta cada uva en cuartos a lo largo, aunque ya mastique bien. Hasta los cinco años, ninguna uva debe ir entera en la lonchera.',
      ],
      ['Pack with a cold pack.', 'Añade una bolsa de frío.'],
    ],
  }),
  recipe('lunch-box-10', {
    title: ['Lunch box 10', 'Lonchera 10'],
    age: '12 months +',
    time: '20 minutes',
    yields: ['1 lunch box', '1 lonchera'],
    meals: ['daycare', 'lunch'],
    categories: ['daycare'],
    icons: 'bento-box tangerine green-bean',
    ingredients: [
      ['pasta', 0.5, 'cup', 'cooked [pasta]', '[pasta] cocida'],
      ['green-bean', 0.25, 'cup', 'soft [green beans], cut short', '[ejotes] blandos, en trozos cortos'],
      ['tomato', 1, 'piece', 'small [tomato], chopped', '[tomate] pequeño, picado'],
      ['mozzarella', 40, 'g', '[mozzarella], finely diced', '[mozzarella] en cubitos'],
      ['mandarin', 1, 'piece', '[mandarin], peeled', '[mandarina] pelada'],
    ],
    steps: [
      [
        'Toss the pasta with the beans, the tomato and the mozzarella.',
        'Mezcla la pasta con los ejotes, el tomate y la mozzarella.',
      ],
      [
        'Open the mandarin segments, take out any seeds and cut them in half.',
        'Abre los gajos de mandarina, retira las semillas y córtalos por la mitad.',
      ],
      ['Pack with a cold pack.', 'Añade una bolsa de frío.'],
    ],
  }),
  recipe('birthday-cake', {
    title: ['First birthday cake', 'Pastel de primer cumpleaños'],
    age: '12 months +',
    time: '1 hour',
    yields: ['1 small cake', '1 pastel pequeño'],
    level: 'Ambitious',
    meals: ['dessert'],
    categories: ['treats', 'our-favorites'],
    icons: 'birthday-cake strawberry',
    story: [
      'A cake to be smashed with both hands. It is sweetened with nothing but banana, and the grown-ups will want a second slice.',
      'Un pastel para aplastar con las dos manos. Solo lleva el dulzor del plátano, y los adultos van a querer repetir.',
    ],
    ingredients: [
      ['oat', 1.5, 'cup', '[rolled oats], finely ground', '[copos de avena], molidos finos'],
      ['banana', 3, 'piece', 'very ripe [bananas]', '[plátanos] muy maduros'],
      ['egg', 3, 'piece', '[eggs]', '[huevos]'],
      ['yogurt', 1, 'cup', 'thick plain [yogurt]', '[yogur] natural espeso'],
      ['strawberry', 1, 'cup', '[strawberries], sliced', '[fresas] en láminas'],
    ],
    steps: [
      [
        'Heat the oven to 350 °F (180 °C). Blend the bananas with the eggs and half a cup of the yogurt, and stir in the oats.',
        'Calienta el horno a 180 °C (350 °F). Tritura los plátanos con los huevos y media taza del yogur, e incorpora la avena.',
      ],
      [
        'Bake in two small tins for 30 minutes. Let the cakes cool completely.',
        'Hornea en dos moldes pequeños durante 30 minutos. Deja enfriar del todo.',
      ],
      [
        'Fill and cover with the rest of the yogurt and decorate with strawberries. Put the candle on, and take it off before baby digs in.',
        'Rellena y cubre con el resto del yogur y decora con las fresas. Pon la vela y retírala antes de que tu bebé meta las manos.',
      ],
    ],
  }),
  recipe('popcorn-night', {
    title: ['Movie night popcorn', 'Palomitas para noche de cine'],
    age: '4 years +',
    time: '10 minutes',
    yields: ['1 big bowl', '1 tazón grande'],
    meals: ['snack'],
    categories: ['treats'],
    icons: 'popcorn',
    layout: 'single',
    ingredients: [
      ['popcorn', 0.5, 'cup', '[popping corn]', '[maíz para palomitas]'],
      ['olive-oil', 2, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Heat the oil with the corn in a large covered pot and shake it until the popping stops.',
        'Calienta el aceite con el maíz en una olla grande tapada y agítala hasta que dejen de reventar.',
      ],
      [
        'Pick out the kernels that have not opened. Eat sitting down, and keep the bowl out of the reach of younger children.',
        'Retira los granos que no se abrieron. Se comen sin levantarse de la mesa y lejos de los más pequeños.',
      ],
    ],
    rest: { order: 0 },
  }),
  recipe('trail-mix', {
    title: ['Hikers’ trail mix', 'Mezcla para excursiones'],
    age: '4 years +',
    time: '5 minutes',
    yields: ['6 handfuls', '6 puñados'],
    meals: ['snack'],
    categories: ['treats'],
    icons: 'almond cashew popcorn',
    ingredients: [
      ['almond', 0.5, 'cup', 'flaked [almonds]', '[almendras] laminadas'],
      ['cashew', 0.5, 'cup', '[cashews], chopped', '[anacardos] picados'],
      ['pumpkin-seed', 0.25, 'cup', '[pumpkin seeds]', '[semillas de calabaza]'],
      ['fig', 4, 'piece', 'soft dried [figs], in small pieces', '[higos] secos blandos, en trocitos'],
      ['popcorn', 1, 'cup', 'plain [popcorn]', '[palomitas] naturales'],
    ],
    steps: [
      ['Mix and pack in small bags.', 'Mezcla y reparte en bolsitas.'],
      [
        'Not for children under four, and not while walking: stop, sit down, snack.',
        'No es para menores de cuatro años ni para comer caminando: hagan una pausa, siéntense y a disfrutar.',
      ],
    ],
  }),
]
