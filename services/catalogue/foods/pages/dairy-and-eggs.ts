/*
 * Holds the page texts of dairy foods and eggs, keyed by food name, in pairs of English and
 * Spanish. Most of the entries are short, while yogurt and egg also carry questions, videos,
 * pictures, a recipe and tips. Their strings are more than prose: they contain Markdown lists, a
 * table, links and markers that name records in media.ts by id. Those ids are ordinary text to the
 * compiler, so a misspelt one still builds. An edit to a marker or link has to be made in both
 * languages to keep the two pages alike.
 */
import type { Page } from '../page'

/**
 * The starting month in `when` and the lowest key of `ages` go together: 9 for quail egg, 6 for
 * the others. Kefir shows a second step, by spoon from 6 and as a drink from 12, with a key for
 * each. Quail egg has no key after 12, so that text itself says that quartering lasts until 5
 * years. Egg names video-food-egg in both `videos` and `preparationVideos`, and
 * video-food-allergens in `videos` and again inside `tips`, so renaming either video touches
 * several places. In the boiling-time table each \n ends a row; losing one would merge two rows.
 */
export const dairyAndEggs = {
  yogurt: {
    when: [
      "From 6 months: plain, whole-milk and unsweetened. Cow's milk as a drink waits until 12 months.",
      'Desde los 6 meses: natural, entero y sin azúcar. La leche de vaca como bebida espera hasta los 12 meses.',
    ],
    healthy: [
      'Calcium, protein, fat and friendly bacteria. One or two small portions a day are plenty: too much dairy leaves little room for food with iron.{{footnote-food-feeding}}',
      'Calcio, proteína, grasa y bacterias amigas. Una o dos porciones pequeñas al día bastan: demasiados lácteos dejan poco lugar a los alimentos con hierro.{{footnote-food-feeding}}',
    ],
    hazard: [
      'None of its own. Mind what you stir in: berries squashed, nuts ground.',
      'Ninguno por sí solo. Cuidado con lo que añades: frutos rojos aplastados y frutos secos molidos.',
    ],
    faq: [
      {
        question: ['Is Greek yogurt all right?', '¿Puede ser yogur griego?'],
        answer: [
          'Yes, plain and whole. It is thicker, so it stays on the spoon.',
          'Sí, natural y entero. Es más espeso y no se cae de la cuchara.',
        ],
      },
      {
        question: ['What about yogurts made for babies?', '¿Y los yogures para bebés?'],
        answer: [
          'Many hold added sugar. Plain yogurt with mashed fruit is the better buy.',
          'Muchos llevan azúcar. Es mejor uno natural con fruta machacada.',
        ],
      },
    ],
    videos: ['video-food-yogurt'],
    ages: {
      6: [
        'On a preloaded spoon, or in a bowl that sticks to the tray, for hands and face alike.',
        'En una cuchara ya cargada, o en un plato con ventosa, para las manos y la cara.',
      ],
      9: [
        'Thick, with mashed fruit; as a dip for soft vegetables.',
        'Espeso, con fruta machacada; para mojar verduras blandas.',
      ],
      12: [
        'With a spoon of their own, or frozen thinly on a tray and broken small.',
        'Con su propia cuchara, o congelado en capa fina y roto en trocitos.',
      ],
      18: ['In sauces, dressings and smoothies.', 'En salsas, aliños y batidos.'],
    },
    pictures: [{ icons: ['yogurt', 'mango'], caption: ['With mashed mango', 'Con mango machacado'] }],
    recipe: {
      title: ['Cucumber yogurt dip', 'Salsa de yogur y pepino'],
      icons: ['yogurt', 'cucumber'],
      yield: ['4 spoonfuls', '4 cucharadas'],
      cookingTime: ['5 minutes', '5 minutos'],
      ageSuggestion: ['9 months +', '9 meses +'],
      ingredients: [
        '- 4 tablespoons plain yogurt\n- 2 tablespoons grated cucumber\n- 1 teaspoon olive oil',
        '- 4 cucharadas de yogur natural\n- 2 cucharadas de pepino rallado\n- 1 cucharadita de aceite de oliva',
      ],
      directions: [
        '1. Squeeze the cucumber dry.\n2. Mix with the yogurt and oil.',
        '1. Escurre bien el pepino.\n2. Mezcla con el yogur y el aceite.',
      ],
      flavorPairings: ['Berries, chia, cinnamon, lamb.', 'Frutos rojos, chía, canela, cordero.'],
    },
    tips: [
      'Yogurt on the skin can leave a harmless red mark. Wipe it off and watch: hives that spread are something else.',
      'El yogur en la piel puede dejar una marca roja sin importancia. Límpialo y observa: las ronchas que se extienden son otra cosa.',
    ],
    reviewed: true,
  },
  cheddar: {
    when: [
      'From 6 months, grated, in small amounts. Choose pasteurized cheese.',
      'Desde los 6 meses, rallado y en poca cantidad. Elige queso pasteurizado.',
    ],
    healthy: ['Calcium, protein and fat, but a good deal of salt.', 'Calcio, proteína y grasa, pero bastante sal.'],
    hazard: [
      'High in cubes and sticks. Grate it or melt it thinly.',
      'Alto en cubos y palitos. Rállalo o fúndelo en capa fina.',
    ],
    ages: {
      6: ['A little, grated over warm vegetables.', 'Un poco, rallado sobre verduras calientes.'],
      9: ['Thin shreds to pinch.', 'Hebras finas para pellizcar.'],
      18: ['Thin slices.', 'Láminas finas.'],
    },
  },
  ricotta: {
    when: ['From 6 months, pasteurized.', 'Desde los 6 meses, pasteurizado.'],
    healthy: [
      'Soft, mild and lower in salt than other cheese, with calcium and protein.',
      'Blando, suave y con menos sal que otros quesos, con calcio y proteína.',
    ],
    hazard: ['None of its own.', 'Ninguno por sí solo.'],
    ages: {
      6: ['Spread on toast strips or offered on a spoon.', 'Untado en tiras de pan o con cuchara.'],
      9: ['In pancakes or with mashed fruit.', 'En panqueques o con fruta machacada.'],
      12: ['In pasta sauce.', 'En salsa para pasta.'],
    },
  },
  butter: {
    when: ['From 6 months, unsalted and thinly spread.', 'Desde los 6 meses, sin sal y en capa fina.'],
    healthy: [
      'Energy and some vitamin A. Alternate it with olive oil.',
      'Energía y algo de vitamina A. Altérnala con aceite de oliva.',
    ],
    hazard: ['None when melted or spread.', 'Ninguno si está fundida o untada.'],
    ages: {
      6: ['Melted over vegetables.', 'Fundida sobre verduras.'],
      12: ['On toast and in baking.', 'En pan tostado y repostería.'],
    },
  },
  kefir: {
    when: [
      'From 6 months on a spoon; as a drink from 12 months. Plain and pasteurized.',
      'Desde los 6 meses con cuchara; como bebida, desde los 12. Natural y pasteurizado.',
    ],
    healthy: [
      'Like a drinkable yogurt, with calcium and many kinds of friendly bacteria. Its tang takes some getting used to.',
      'Como un yogur líquido, con calcio y muchas bacterias amigas. Hay que acostumbrarse a su acidez.',
    ],
    hazard: ['None of its own.', 'Ninguno por sí solo.'],
    ages: {
      6: ['A few spoonfuls in porridge or mashed fruit.', 'Unas cucharadas en papilla o fruta machacada.'],
      12: ['A little in an open cup, with a meal.', 'Un poco en vaso abierto, con la comida.'],
    },
  },
  mozzarella: {
    when: ['From 6 months, fresh and pasteurized.', 'Desde los 6 meses, fresca y pasteurizada.'],
    healthy: [
      'Calcium and protein with less salt than aged cheese.',
      'Calcio y proteína con menos sal que los quesos curados.',
    ],
    hazard: [
      'It forms rubbery strings and balls. Tear it finely, slice it thinly, and quarter the small balls.',
      'Forma hebras y bolas gomosas. Desmenúzala, córtala fina y parte en cuartos las bolitas.',
    ],
    ages: {
      6: ['Long, thin strips of fresh mozzarella.', 'Tiras largas y finas de mozzarella fresca.'],
      9: ['Small shreds.', 'Hebras pequeñas.'],
      18: ['Thin slices with tomato.', 'Láminas finas con tomate.'],
    },
  },
  egg: {
    called: 'eggs',
    when: [
      'From 6 months, cooked until white and yolk are firm. There is no reason to wait: offering egg early and often may lower the risk of an allergy.{{footnote-food-early-egg}}',
      'Desde los 6 meses, cocido hasta que clara y yema estén firmes. No hay motivo para esperar: ofrecerlo pronto y a menudo puede reducir el riesgo de alergia.{{footnote-food-early-egg}}',
    ],
    healthy: [
      'A small powerhouse: complete protein, iron, vitamin D and choline, which the brain uses to build memory.{{footnote-food-composition}}',
      'Un pequeño tesoro: proteína completa, hierro, vitamina D y colina, que el cerebro usa para la memoria.{{footnote-food-composition}}',
    ],
    hazard: [
      'Low in strips. Dry yolk sticks to the mouth: mash it with yogurt or avocado.',
      'Bajo en tiras. La yema seca se pega: machácala con yogur o aguacate.',
    ],
    allergy: [
      'Egg is one of the most common allergies in babies; most outgrow it. Start with a thin strip of [well-cooked egg](morsella://meals/recipe-egg-strips), or follow the [allergen path](morsella://skill/6qu0DvqRFfVXDzrx5ZKOwK) step by step.',
      'La alergia al huevo es de las más frecuentes en bebés; la mayoría la supera. Empieza con una tira fina de [huevo bien cocido](morsella://meals/recipe-egg-strips), o sigue paso a paso la [ruta de los alérgenos](morsella://skill/6qu0DvqRFfVXDzrx5ZKOwK).',
    ],
    faq: [
      {
        question: ['How long does an egg boil for a baby?', '¿Cuánto se hierve un huevo para un bebé?'],
        answer: [
          '| Size | From boiling water |\n|---|---|\n| Small | 9 minutes |\n| Medium | 10 minutes |\n| Large | 12 minutes |',
          '| Tamaño | Desde que hierve el agua |\n|---|---|\n| Pequeño | 9 minutos |\n| Mediano | 10 minutos |\n| Grande | 12 minutos |',
        ],
      },
      {
        question: ['How many eggs a week?', '¿Cuántos a la semana?'],
        answer: [
          'Once egg is tolerated, two or three times a week keeps up the tolerance. One a day is fine too.',
          'Cuando ya lo tolere, dos o tres veces por semana ayudan a mantener la tolerancia. Uno al día también está bien.',
        ],
      },
    ],
    videos: ['video-food-egg', 'video-food-allergens'],
    ages: {
      6: [
        'A thin, well-set omelet cut into strips two fingers wide, or hard-boiled egg mashed with breast milk, yogurt or avocado.',
        'Una omelette fina y bien cuajada, en tiras de dos dedos de ancho, o huevo duro machacado con leche materna, yogur o aguacate.',
      ],
      9: [
        'Small pieces of omelet or scrambled egg, cooked firm.',
        'Trocitos de omelette o huevo revuelto bien cocido.',
      ],
      12: [
        'Quarters of hard-boiled egg, moist bites of frittata.',
        'Huevo duro en cuartos, trozos jugosos de omelette al horno.',
      ],
      18: [
        'Halves to bite from, and egg muffins with vegetables.',
        'Mitades para morder y muffins de huevo con verduras.',
      ],
    },
    pictures: [
      { icons: ['egg', 'avocado'], caption: ['Mashed with avocado', 'Machacado con aguacate'] },
      {
        icons: ['cooking', 'spinach'],
        caption: ['Omelet strips with spinach', 'Tiras de omelette con espinaca'],
      },
    ],
    preparationVideos: ['video-food-egg'],
    recipe: {
      title: ['Omelet strips', 'Tiras de omelette'],
      icons: ['cooking', 'egg'],
      yield: ['6 strips', '6 tiras'],
      cookingTime: ['5 minutes', '5 minutos'],
      ageSuggestion: ['6 months +', '6 meses +'],
      ingredients: [
        '- 1 egg\n- 1 tablespoon breast milk, formula or water\n- 1 teaspoon olive oil',
        '- 1 huevo\n- 1 cucharada de leche materna, fórmula o agua\n- 1 cucharadita de aceite de oliva',
      ],
      directions: [
        '1. Beat the egg with the liquid.\n2. Cook in the oil over low heat, covered, until firm on top.\n3. Cool and cut into strips.',
        '1. Bate el huevo con el líquido.\n2. Cuaja a fuego bajo en el aceite, con tapa, hasta que esté firme por arriba.\n3. Deja entibiar y corta en tiras.',
      ],
      flavorPairings: ['Cheddar, potato, spinach, tomato.', 'Cheddar, papa, espinaca, tomate.'],
    },
    tips: [
      'Boil four at once: peeled, they keep for two days in the refrigerator.\n\n{{{accordion-food-first-allergen}}}\n\n{{{video-food-allergens}}}',
      'Hierve cuatro a la vez: pelados aguantan dos días en el refrigerador.\n\n{{{accordion-food-first-allergen}}}\n\n{{{video-food-allergens}}}',
    ],
    reviewed: true,
  },
  'quail-egg': {
    called: 'quail eggs',
    when: [
      "From about 9 months, hard-boiled, once hen's egg is tolerated.",
      'Desde los 9 meses aproximadamente, duro, cuando ya tolere el de gallina.',
    ],
    healthy: [
      "Like a hen's egg in small: protein, iron and vitamin B12.",
      'Como el de gallina en pequeño: proteína, hierro y vitamina B12.',
    ],
    hazard: [
      'High when whole: just the size of an airway. Quarter it lengthwise.',
      'Alto si está entero: tiene el tamaño justo de la vía aérea. Córtalo en cuartos a lo largo.',
    ],
    ages: {
      9: ['Mashed or in small pieces.', 'Machacado o en trocitos.'],
      12: ['Quartered lengthwise until 5 years.', 'En cuartos a lo largo hasta los 5 años.'],
    },
  },
} satisfies Record<string, Page>
