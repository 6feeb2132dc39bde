import { recipe } from './build'

/** For the later skills: nobody has to wait for an allergen, or does without a food because of an allergy. */
export const allergenFreeMeals = [
  recipe('corn-zucchini-mash', {
    title: ['Corn and zucchini mash', 'Puré de maíz y calabacín'],
    age: '6 months +',
    time: '15 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'side'],
    categories: ['purees'],
    icons: 'ear-of-corn zucchini',
    ingredients: [
      ['corn', 1, 'cup', '[corn] kernels', 'granos de [maíz]'],
      ['zucchini', 1, 'piece', '[zucchini], diced', '[calabacín] en cubos'],
      ['olive-oil', 1, 'tsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Cook both in a little water for 10 minutes, until the zucchini falls apart.',
        'Cuece los dos en poca agua durante 10 minutos, hasta que el calabacín se deshaga.',
      ],
      [
        'Blend with the oil, then press through a sieve: the skins of the kernels are hard to chew.',
        'Tritura con el aceite y pasa por un colador: la piel de los granos es difícil de masticar.',
      ],
    ],
  }),
  recipe('quinoa-apple-porridge', {
    title: ['Apple quinoa porridge', 'Papilla de quinoa y manzana'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['breakfast', 'snack'],
    categories: ['breakfasts', 'purees'],
    icons: 'quinoa red-apple',
    ingredients: [
      ['quinoa', 0.5, 'cup', '[quinoa], well rinsed', '[quinoa] bien enjuagada'],
      ['apple', 1, 'piece', '[apple], peeled and grated', '[manzana] pelada y rallada'],
      ['cinnamon', 0.25, 'tsp', '[cinnamon]', '[canela]'],
    ],
    steps: [
      [
        'Simmer everything in 2 cups of water for 20 minutes, stirring now and then.',
        'Cuece todo a fuego bajo en 2 tazas de agua durante 20 minutos, removiendo de vez en cuando.',
      ],
      [
        'Mash until it holds together on the spoon, and let it cool.',
        'Aplasta hasta que se sostenga en la cuchara y deja que se entibie.',
      ],
    ],
  }),
  recipe('beet-apple-sticks', {
    title: ['Beet and apple sticks', 'Bastones de remolacha y manzana'],
    age: '6 months +',
    time: '45 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['side', 'snack', 'daycare'],
    categories: ['finger-foods', 'daycare'],
    icons: 'beet red-apple',
    ingredients: [
      ['beet', 2, 'piece', 'small [beets]', '[remolachas] pequeñas'],
      ['apple', 1, 'piece', '[apple], peeled', '[manzana] pelada'],
    ],
    steps: [
      [
        'Cook the beets for 35 minutes, until a fork slides in, and peel them.',
        'Cuece las remolachas 35 minutos, hasta que el tenedor entre sin esfuerzo, y pélalas.',
      ],
      [
        'Cut the apple into thick sticks and steam them for 8 minutes.',
        'Corta la manzana en bastones gruesos y cocínalos 8 minutos al vapor.',
      ],
      [
        'Cut the beets to the same size. Pink hands and diapers are harmless.',
        'Corta la remolacha del mismo tamaño. Que manos y pañales salgan rosados no es nada malo.',
      ],
    ],
  }),
  recipe('spinach-bean-dip', {
    title: ['Spinach and white bean dip', 'Crema de espinaca y frijoles blancos'],
    age: '6 months +',
    time: '12 minutes',
    yields: ['4 baby portions', '4 porciones para bebé'],
    meals: ['snack', 'lunch', 'daycare'],
    categories: ['iron-rich', 'purees'],
    icons: 'spinach white-bean',
    ingredients: [
      ['spinach', 2, 'cup', '[spinach] leaves', 'hojas de [espinaca]'],
      ['white-bean', 1, 'cup', 'cooked [white beans]', '[frijoles blancos] cocidos'],
      ['garlic', 1, 'piece', '[garlic] clove', 'diente de [ajo]'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Soften the garlic in the oil, add the spinach and let it wilt for 3 minutes.',
        'Ablanda el ajo en el aceite, añade la espinaca y cocínala 3 minutos.',
      ],
      [
        'Blend with the beans until smooth. Serve with soft sticks of vegetable to dip.',
        'Tritura con los frijoles hasta que quede fino. Sirve con bastones blandos de verdura para mojar.',
      ],
    ],
  }),
  recipe('cherry-pear-compote', {
    title: ['Cherry and pear compote', 'Compota de cereza y pera'],
    age: '9 months +',
    time: '15 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['breakfast', 'snack', 'dessert'],
    categories: ['tummy-friendly', 'purees'],
    icons: 'cherries pear',
    ingredients: [
      ['cherry', 1, 'cup', '[cherries], pitted and chopped', '[cerezas] sin hueso y picadas'],
      ['pear', 2, 'piece', 'ripe [pears], peeled and diced', '[peras] maduras, peladas y en cubos'],
    ],
    steps: [
      [
        'Check that every pit is out. Simmer the fruit with a splash of water for 10 minutes.',
        'Revisa que no quede ningún hueso. Cuece la fruta a fuego bajo con un chorrito de agua durante 10 minutos.',
      ],
      ['Mash with a fork and let it cool.', 'Aplasta con un tenedor y deja que se entibie.'],
    ],
  }),
  recipe('cauliflower-chickpea-mash', {
    title: ['Cauliflower and chickpea mash', 'Puré de coliflor y garbanzos'],
    age: '6 months +',
    time: '20 minutes',
    yields: ['4 baby portions', '4 porciones para bebé'],
    meals: ['lunch', 'dinner'],
    categories: ['purees', 'iron-rich'],
    icons: 'cauliflower chickpea',
    ingredients: [
      ['cauliflower', 2, 'cup', '[cauliflower] florets', 'ramitos de [coliflor]'],
      ['chickpea', 0.5, 'cup', 'cooked [chickpeas]', '[garbanzos] cocidos'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      ['Steam the cauliflower for 12 minutes.', 'Cocina la coliflor 12 minutos al vapor.'],
      [
        'Blend with the chickpeas and the oil. No chickpea should stay whole.',
        'Tritura con los garbanzos y el aceite. No debe quedar ningún garbanzo entero.',
      ],
    ],
  }),
  recipe('mushroom-turkey-rice', {
    title: ['Turkey and mushroom rice', 'Arroz con pavo y champiñones'],
    age: '6 months +',
    time: '35 minutes',
    yields: ['2 adults and 1 child', '2 adultos y 1 niño'],
    meals: ['dinner', 'lunch'],
    categories: ['family-dinners', 'one-pot-ideas'],
    icons: 'cooked-rice turkey-slices brown-mushroom',
    ingredients: [
      ['rice', 1, 'cup', '[rice]', '[arroz]'],
      ['turkey', 200, 'g', 'ground [turkey]', '[pavo] molido'],
      ['mushroom', 1, 'cup', '[mushrooms], finely chopped', '[champiñones] muy picados'],
      ['onion', 1, 'piece', '[onion], finely chopped', '[cebolla] muy picada'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Cook the onion, the mushrooms and the turkey in the oil for 8 minutes, breaking up every lump.',
        'Sofríe la cebolla, los champiñones y el pavo en el aceite durante 8 minutos, deshaciendo los grumos.',
      ],
      [
        'Add the rice and 4 cups of water and simmer for 25 minutes, until the rice is very soft.',
        'Añade el arroz y 4 tazas de agua y cuece a fuego bajo 25 minutos, hasta que el arroz esté muy blando.',
      ],
      ['Mash the share for baby.', 'Haz un puré con la parte del bebé.'],
    ],
  }),
  recipe('lamb-eggplant-stew', {
    title: ['Lamb and eggplant stew', 'Guiso de cordero y berenjena'],
    age: '6 months +',
    time: '2 hours',
    yields: ['2 adults and 2 children', '2 adultos y 2 niños'],
    level: 'Moderate',
    meals: ['dinner'],
    categories: ['family-dinners', 'iron-rich', 'one-pot-ideas'],
    icons: 'meat-on-bone eggplant tomato',
    ingredients: [
      ['lamb', 400, 'g', 'diced [lamb]', '[cordero] en cubos'],
      ['eggplant', 1, 'piece', '[eggplant], peeled and diced', '[berenjena] pelada y en cubos'],
      ['tomato', 4, 'piece', 'ripe [tomatoes], chopped', '[tomates] maduros, picados'],
      ['onion', 1, 'piece', '[onion], chopped', '[cebolla] picada'],
      ['olive-oil', 2, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Brown the lamb and the onion in the oil. Add everything else and half a cup of water.',
        'Dora el cordero y la cebolla en el aceite. Añade lo demás y media taza de agua.',
      ],
      [
        'Simmer with the lid on for 1 hour and 45 minutes, until the meat falls apart.',
        'Cuece tapado a fuego bajo 1 hora y 45 minutos, hasta que la carne se deshaga.',
      ],
      [
        'Shred the meat for baby and mash it with the sauce.',
        'Deshebra la carne para el bebé y machácala con la salsa.',
      ],
    ],
  }),
  recipe('beef-cabbage-pot', {
    title: ['Beef and cabbage pot', 'Olla de res con repollo'],
    age: '6 months +',
    time: '1 hour',
    yields: ['2 adults and 2 children', '2 adultos y 2 niños'],
    meals: ['dinner', 'lunch'],
    categories: ['family-dinners', 'one-pot-ideas', 'iron-rich'],
    icons: 'cabbage bell-pepper green-bean',
    ingredients: [
      ['beef', 300, 'g', 'ground [beef]', '[carne de res] molida'],
      ['cabbage', 2, 'cup', '[cabbage], finely shredded', '[repollo] en tiras finas'],
      ['bell-pepper', 1, 'piece', '[bell pepper], peeled and diced', '[pimiento] pelado y en cubos'],
      ['green-bean', 1, 'cup', '[green beans], cut short', '[ejotes] en trozos cortos'],
      ['carrot', 2, 'piece', '[carrots], diced', '[zanahorias] en cubos'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      ['Brown the beef in the oil.', 'Dora la carne en el aceite.'],
      [
        'Add the vegetables and 2 cups of water and simmer for 45 minutes, until all of it squashes easily.',
        'Añade las verduras y 2 tazas de agua y cuece a fuego bajo 45 minutos, hasta que todo se aplaste con facilidad.',
      ],
      ['Mash the share for baby.', 'Haz un puré con la parte del bebé.'],
    ],
  }),
  recipe('sunny-fruit-plate', {
    title: ['Sunny fruit plate', 'Plato de frutas del sol'],
    age: '9 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['snack', 'dessert', 'breakfast'],
    categories: ['summer', 'finger-foods', 'tummy-friendly'],
    icons: 'kiwi-fruit tangerine melon',
    ingredients: [
      ['kiwi', 1, 'piece', 'ripe [kiwi], peeled', '[kiwi] maduro, pelado'],
      ['orange', 1, 'piece', '[orange]', '[naranja]'],
      ['mandarin', 1, 'piece', '[mandarin]', '[mandarina]'],
      ['melon', 1, 'cup', 'ripe [melon]', '[melón] maduro'],
      ['fig', 1, 'piece', 'soft [fig]', '[higo] blando'],
    ],
    steps: [
      [
        'Take the membranes and seeds out of the orange and the mandarin.',
        'Quita las membranas y las semillas a la naranja y a la mandarina.',
      ],
      [
        'Cut all of it into small, thin pieces, and keep them apart on the plate: baby likes to choose.',
        'Corta todo en trocitos finos y ponlos separados en el plato: a los bebés les gusta elegir.',
      ],
    ],
  }),
  recipe('asparagus-potato-mash', {
    title: ['Asparagus and potato mash', 'Puré de espárragos y papa'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'side'],
    categories: ['purees'],
    icons: 'asparagus potato',
    ingredients: [
      ['asparagus', 1, 'cup', '[asparagus] tips', 'puntas de [espárrago]'],
      ['potato', 2, 'piece', '[potatoes], peeled and diced', '[papas] peladas y en cubos'],
      ['lemon', 0.25, 'piece', 'juice of a [lemon]', 'jugo de [limón]'],
      ['olive-oil', 1, 'tbsp', '[olive oil]', '[aceite de oliva]'],
    ],
    steps: [
      [
        'Cook the potatoes for 10 minutes, add the asparagus and cook both for 8 minutes more.',
        'Cuece las papas 10 minutos, añade los espárragos y cuece todo 8 minutos más.',
      ],
      ['Mash with the oil and a few drops of lemon.', 'Haz un puré con el aceite y unas gotas de limón.'],
    ],
  }),
]
