import { recipe } from './build'

/** Meals for the whole table, from which baby gets a share. */
export const familyMeals = [
  recipe('bolognese', {
    title: ['Baby bolognese', 'Boloñesa para toda la familia'],
    age: '9 months +',
    time: '1 hour',
    yields: ['2 adults and 2 children', '2 adultos y 2 niños'],
    level: 'Moderate',
    meals: ['dinner', 'lunch'],
    categories: ['family-dinners', 'iron-rich', 'our-favorites'],
    icons: 'spaghetti tomato cut-of-meat',
    story: [
      'One pot, one table, nobody cooks twice. The sauce is made without salt; the grown-ups add theirs on the plate.',
      'Una olla, una mesa y nadie cocina dos veces. La salsa se hace sin sal; los adultos la añaden en su plato.',
    ],
    ingredients: [
      ['beef', 400, 'g', 'ground [beef]', '[carne de res] molida'],
      ['tomato', 5, 'piece', 'ripe [tomatoes], chopped', '[tomates] maduros, picados'],
      ['carrot', 2, 'piece', '[carrots], grated', '[zanahorias] ralladas'],
      ['onion', 1, 'piece', '[onion], finely chopped', '[cebolla] muy picada'],
      ['garlic', 1, 'piece', '[garlic] clove', 'diente de [ajo]'],
      ['olive-oil', 2, 'tbsp', '[olive oil]', '[aceite de oliva]'],
      ['pasta', 3, 'cup', 'short [pasta]', '[pasta] corta'],
    ],
    steps: [
      [
        'Cook the onion, the garlic and the carrots in the oil for 8 minutes. Add the beef and brown it well, breaking up every lump.',
        'Sofríe la cebolla, el ajo y las zanahorias en el aceite durante 8 minutos. Añade la carne y dórala bien, deshaciendo los grumos.',
      ],
      [
        'Add the tomatoes and simmer for 40 minutes.\n\n{{{image-bolognese-print}}}\n',
        'Añade los tomates y cocina a fuego bajo 40 minutos.\n\n{{{image-bolognese-print}}}\n',
      ],
      ['Cook the pasta until soft and mix.', 'Cuece la pasta hasta que esté tierna y mezcla.'],
    ],
    modifications: [
      [
        '**12 months +:** chop the pasta less and less, and offer a fork to practice with.',
        '**12 meses +:** corta la pasta cada vez menos y ofrece un tenedor para practicar.',
      ],
    ],
    ideas: [
      [
        'The sauce freezes well for three months. It is just as good over soft rice or sweet potato.',
        'La salsa se congela bien hasta tres meses. Queda igual de rica con arroz blando o batata.',
      ],
    ],
  }),
  recipe('turkey-meatballs', {
    title: ['Turkey and zucchini meatballs', 'Albóndigas de pavo y calabacín'],
    age: '6 months +',
    time: '30 minutes',
    yields: ['16 meatballs', '16 albóndigas'],
    level: 'Moderate',
    meals: ['dinner', 'lunch', 'daycare'],
    categories: ['finger-foods', 'iron-rich', 'family-dinners', 'daycare'],
    icons: 'turkey-slices zucchini onion',
    ingredients: [
      ['turkey', 400, 'g', 'ground [turkey]', '[pavo] molido'],
      ['zucchini', 1, 'piece', 'small [zucchini], grated and squeezed dry', '[calabacín] pequeño, rallado y escurrido'],
      ['oat', 0.25, 'cup', '[rolled oats], ground', '[copos de avena] molidos'],
      ['onion', 0.25, 'piece', '[onion], grated', '[cebolla] rallada'],
    ],
    steps: [
      [
        'Mix everything and shape it into flat ovals, which are safer than balls.',
        'Mezcla todo y forma óvalos planos, que son más seguros que las bolitas.',
      ],
      [
        'Bake at 400 °F (200 °C) for 15 to 18 minutes, until no pink is left inside.',
        'Hornea a 200 °C (400 °F) de 15 a 18 minutos, hasta que no queden rosadas por dentro.',
      ],
      ['Cut into strips or crumble for baby.', 'Corta en tiras o desmenuza para tu bebé.'],
    ],
  }),
  recipe('pork-apple-parsnip', {
    title: ['Slow-cooked pork with apple', 'Cerdo a fuego lento con manzana'],
    age: '9 months +',
    time: '3 hours',
    yields: ['2 adults and 2 children', '2 adultos y 2 niños'],
    level: 'Ambitious',
    meals: ['dinner'],
    categories: ['family-dinners', 'one-pot-ideas', 'iron-rich'],
    icons: 'pork-chop green-apple parsnip',
    ingredients: [
      ['pork', 800, 'g', '[pork] shoulder', 'paleta de [cerdo]'],
      ['apple', 3, 'piece', '[apples], quartered', '[manzanas] en cuartos'],
      ['parsnip', 2, 'piece', '[parsnips], in chunks', '[chirivías] en trozos'],
      ['onion', 1, 'piece', '[onion], sliced', '[cebolla] en rodajas'],
    ],
    steps: [
      [
        'Brown the pork on all sides in a heavy pot. Lay the vegetables and the apples around it and add 1 cup of water.',
        'Dora el cerdo por todos los lados en una olla pesada. Reparte las verduras y las manzanas alrededor y añade 1 taza de agua.',
      ],
      [
        'Cover and cook at 300 °F (150 °C) for two and a half hours, until the meat falls apart.',
        'Tapa y cocina en el horno a 150 °C (300 °F) durante dos horas y media, hasta que la carne se deshaga.',
      ],
      [
        'Shred baby’s share finely and moisten it with the juices.',
        'Deshilacha muy fina la porción del bebé y humedécela con el jugo.',
      ],
    ],
    rest: { fromMealPlan: true, weekId: 'week-3' },
  }),
  recipe('white-bean-soup', {
    title: ['White bean and kale soup', 'Sopa de frijoles blancos y col rizada'],
    age: '6 months +',
    time: '30 minutes',
    yields: ['2 adults and 1 baby', '2 adultos y 1 bebé'],
    meals: ['dinner', 'lunch'],
    categories: ['family-dinners', 'one-pot-ideas', 'iron-rich'],
    icons: 'pot-of-food kale white-bean',
    ingredients: [
      ['white-bean', 2, 'cup', 'cooked [white beans], without salt', '[frijoles blancos] cocidos, sin sal'],
      ['kale', 1, 'cup', '[kale], without stems, finely chopped', '[col rizada] sin tallos, muy picada'],
      ['carrot', 2, 'piece', '[carrots], diced', '[zanahorias] en cubos'],
      ['garlic', 1, 'piece', '[garlic] clove', 'diente de [ajo]'],
      ['olive-oil', 2, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Cook the garlic and the carrots in the oil for 5 minutes. Add the beans, the kale and 4 cups of water and simmer for 20 minutes.',
        'Sofríe el ajo y las zanahorias en el aceite durante 5 minutos. Añade los frijoles, la col rizada y 4 tazas de agua y cocina 20 minutos.',
      ],
      [
        'Mash baby’s share, so that every bean is broken.',
        'Aplasta la porción del bebé, para que no quede ningún frijol entero.',
      ],
    ],
  }),
  recipe('lamb-couscous', {
    title: ['Lamb and eggplant couscous', 'Cuscús con cordero y berenjena'],
    age: '9 months +',
    time: '2 hours',
    yields: ['2 adults and 2 children', '2 adultos y 2 niños'],
    level: 'Ambitious',
    meals: ['dinner'],
    categories: ['family-dinners', 'iron-rich', 'one-pot-ideas'],
    icons: 'couscous meat-on-bone eggplant',
    ingredients: [
      ['lamb', 500, 'g', '[lamb] for stewing, diced', '[cordero] para guisar, en cubos'],
      ['eggplant', 1, 'piece', '[eggplant], diced', '[berenjena] en cubos'],
      ['chickpea', 1, 'cup', 'cooked [chickpeas]', '[garbanzos] cocidos'],
      ['couscous', 1, 'cup', '[couscous]', '[cuscús]'],
      ['cinnamon', 0.5, 'tsp', '[cinnamon]', '[canela]'],
    ],
    steps: [
      [
        'Brown the lamb, add the cinnamon and 3 cups of water, cover and simmer for an hour.',
        'Dora el cordero, añade la canela y 3 tazas de agua, tapa y cocina una hora.',
      ],
      [
        'Add the eggplant and the chickpeas and cook for 30 minutes more.',
        'Añade la berenjena y los garbanzos y cocina 30 minutos más.',
      ],
      [
        'Soak the couscous in the hot broth for 8 minutes. For baby, shred the meat and crush the chickpeas.',
        'Hidrata el cuscús en el caldo caliente durante 8 minutos. Para tu bebé, deshilacha la carne y aplasta los garbanzos.',
      ],
    ],
  }),
  recipe('stuffed-peppers', {
    title: ['Little stuffed peppers', 'Pimientos rellenos pequeños'],
    age: '24 months +',
    time: '1 hour',
    yields: ['6 peppers', '6 pimientos'],
    level: 'Moderate',
    meals: ['dinner'],
    categories: ['family-dinners', 'iron-rich'],
    icons: 'bell-pepper cooked-rice tomato',
    ingredients: [
      ['bell-pepper', 6, 'piece', 'small [bell peppers]', '[pimientos] pequeños'],
      ['rice', 0.75, 'cup', '[rice]', '[arroz]'],
      ['beef', 250, 'g', 'ground [beef]', '[carne de res] molida'],
      ['tomato', 3, 'piece', '[tomatoes], chopped', '[tomates] picados'],
      ['onion', 0.5, 'piece', '[onion], chopped', '[cebolla] picada'],
    ],
    steps: [
      [
        'Brown the beef with the onion, add the tomatoes and the rice and cook for 10 minutes.',
        'Dora la carne con la cebolla, añade los tomates y el arroz y cocina 10 minutos.',
      ],
      [
        'Let your child fill the peppers with a spoon. Stand them in an oven dish with a cup of water.',
        'Deja que tu peque rellene los pimientos con una cuchara. Colócalos en una fuente con una taza de agua.',
      ],
      ['Cover and bake at 375 °F (190 °C) for 40 minutes.', 'Tapa y hornea a 190 °C (375 °F) durante 40 minutos.'],
    ],
  }),
  recipe('noodle-stir-fry', {
    title: ['Chicken noodle stir-fry', 'Salteado de fideos con pollo'],
    age: '12 months +',
    time: '25 minutes',
    yields: ['2 adults and 2 children', '2 adultos y 2 niños'],
    level: 'Moderate',
    meals: ['dinner', 'lunch'],
    categories: ['family-dinners'],
    icons: 'steaming-bowl bell-pepper cabbage',
    ingredients: [
      ['soy-egg-noodles', 200, 'g', '[soy and egg noodles]', '[fideos de soya y huevo]'],
      ['chicken', 300, 'g', '[chicken] breast, in thin strips', 'pechuga de [pollo] en tiras finas'],
      ['bell-pepper', 1, 'piece', '[bell pepper], in thin strips', '[pimiento] en tiras finas'],
      ['cabbage', 2, 'cup', '[cabbage], finely shredded', '[repollo] en tiras finas'],
      ['sesame', 1, 'tbsp', 'ground [sesame seeds]', '[semillas de sésamo] molidas'],
    ],
    steps: [
      [
        'Cook the noodles until soft and cut them short with scissors.',
        'Cuece los fideos hasta que estén tiernos y córtalos con tijeras.',
      ],
      [
        'Fry the chicken for 6 minutes, until done. Add the vegetables with a splash of water and cook, covered, until they are soft.',
        'Saltea el pollo 6 minutos, hasta que esté bien cocido. Añade las verduras con un chorrito de agua y cocina tapado hasta que estén blandas.',
      ],
      [
        'Toss in the noodles and the sesame. Put the soy sauce on the table, for grown-ups only.',
        'Añade los fideos y el sésamo. Lleva la salsa de soya a la mesa, solo para los adultos.',
      ],
    ],
    warning: [
      'This meal contains wheat, egg, soy and sesame. Serve it once baby has eaten each of them on its own without a reaction.',
      'Esta comida contiene trigo, huevo, soya y sésamo. Sírvela cuando tu bebé haya comido cada uno por separado sin reacción.',
    ],
  }),
  recipe('bean-quesadilla', {
    title: ['Black bean quesadilla', 'Quesadilla de frijoles negros'],
    age: '9 months +',
    time: '15 minutes',
    yields: ['2 quesadillas', '2 quesadillas'],
    meals: ['lunch', 'dinner', 'daycare'],
    categories: ['finger-foods', 'daycare', 'family-dinners'],
    icons: 'stuffed-flatbread black-bean ear-of-corn',
    ingredients: [
      ['tortilla', 2, 'piece', 'soft [flour tortillas]', '[tortillas de trigo] blandas'],
      ['black-bean', 0.5, 'cup', 'cooked [black beans], mashed', '[frijoles negros] cocidos y aplastados'],
      ['corn', 0.25, 'cup', '[corn], crushed', '[maíz] aplastado'],
      ['cheddar', 0.5, 'cup', '[cheddar], grated', '[queso cheddar] rallado'],
    ],
    steps: [
      [
        'Spread the beans over half of each tortilla, add the corn and the cheese and fold.',
        'Unta los frijoles en la mitad de cada tortilla, añade el maíz y el queso y dobla.',
      ],
      [
        'Toast in a dry pan for 2 minutes on each side, until the cheese melts.',
        'Tuesta en una sartén sin aceite 2 minutos por lado, hasta que se funda el queso.',
      ],
      ['Let it cool and cut it into thin strips.', 'Deja entibiar y corta en tiras finas.'],
    ],
  }),
  recipe('tuna-pasta-bake', {
    title: ['Tuna pasta bake', 'Pasta con atún al horno'],
    age: '12 months +',
    time: '40 minutes',
    yields: ['2 adults and 2 children', '2 adultos y 2 niños'],
    meals: ['dinner'],
    categories: ['family-dinners'],
    icons: 'penne tuna-steak ear-of-corn',
    ingredients: [
      ['pasta', 3, 'cup', 'short [pasta]', '[pasta] corta'],
      ['tuna', 150, 'g', 'canned light [tuna], drained', '[atún] claro en lata, escurrido'],
      ['corn', 0.5, 'cup', 'cooked [corn]', '[maíz] cocido'],
      ['cheddar', 1, 'cup', '[cheddar], grated', '[queso cheddar] rallado'],
    ],
    steps: [
      ['Cook the pasta and keep a cup of its water.', 'Cuece la pasta y guarda una taza del agua.'],
      [
        'Mix the pasta with the tuna, the corn, half of the cheese and the water. Scatter with the rest.',
        'Mezcla la pasta con el atún, el maíz, la mitad del queso y el agua. Reparte el resto por encima.',
      ],
      [
        'Bake at 400 °F (200 °C) for 20 minutes and let it cool well.',
        'Hornea a 200 °C (400 °F) durante 20 minutos y deja enfriar bien.',
      ],
    ],
    modifications: [
      [
        'Choose light tuna rather than albacore, which holds more mercury, and serve it at most once a week.',
        'Elige atún claro en lugar de atún blanco, que tiene más mercurio, y sírvelo como mucho una vez por semana.',
      ],
    ],
  }),
  recipe('pizza-toasts', {
    title: ['Pizza toasts', 'Tostadas de pizza'],
    age: '18 months +',
    time: '15 minutes',
    yields: ['4 toasts', '4 tostadas'],
    meals: ['dinner', 'lunch', 'snack'],
    categories: ['family-dinners', 'treats'],
    icons: 'pizza tomato basil',
    ingredients: [
      ['bread', 4, 'piece', 'slices of [bread]', 'rebanadas de [pan]'],
      ['tomato', 2, 'piece', 'ripe [tomatoes], grated', '[tomates] maduros, rallados'],
      ['mozzarella', 100, 'g', '[mozzarella], thinly sliced', '[mozzarella] en láminas finas'],
      ['basil', 1, 'tsp', '[basil], chopped', '[albahaca] picada'],
    ],
    steps: [
      [
        'Spread the tomato on the bread, cover with mozzarella and sprinkle with basil.',
        'Reparte el tomate sobre el pan, cubre con mozzarella y espolvorea la albahaca.',
      ],
      [
        'Bake at 425 °F (220 °C) for 8 minutes. Cut into strips and let the cheese cool.',
        'Hornea a 220 °C (425 °F) durante 8 minutos. Corta en tiras y deja enfriar el queso.',
      ],
    ],
  }),
  recipe('shiitake-broth', {
    title: ['Shiitake noodle broth', 'Caldo de fideos con shiitake'],
    age: '3 years +',
    time: '1 hour',
    yields: ['4 bowls', '4 tazones'],
    level: 'Ambitious',
    meals: ['dinner'],
    categories: ['family-dinners', 'one-pot-ideas'],
    icons: 'steaming-bowl shiitake tofu',
    ingredients: [
      ['shiitake', 2, 'cup', '[shiitake], sliced', '[shiitake] en láminas'],
      ['ginger', 1, 'tbsp', '[ginger], sliced', '[jengibre] en rodajas'],
      ['soy-egg-noodles', 200, 'g', '[soy and egg noodles]', '[fideos de soya y huevo]'],
      ['tofu', 200, 'g', 'firm [tofu], diced', '[tofu] firme en cubos'],
    ],
    steps: [
      [
        'Simmer the shiitake and the ginger in 6 cups of water for 40 minutes. Take out the ginger.',
        'Cocina el shiitake y el jengibre en 6 tazas de agua durante 40 minutos. Retira el jengibre.',
      ],
      [
        'Cook the noodles in the broth, add the tofu and warm it through.',
        'Cuece los fideos en el caldo, añade el tofu y caliéntalo.',
      ],
      [
        'Let it cool until it no longer steams before a child gets a bowl.',
        'Espera a que deje de humear antes de servirlo a tu peque.',
      ],
    ],
  }),
]
