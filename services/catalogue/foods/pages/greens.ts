/*
 * Holds bilingual feeding advice for green and other vegetables as one plain object, keyed by food
 * name, with no functions and no state. The type import is erased at compile time, so loading the
 * module runs nothing but the object literal. Reader-facing prose sits in two-element arrays,
 * English at index 0 and Spanish at index 1, and a reader picks a language by position. The index
 * module in this folder spreads the object into the full table of pages, so a key written here
 * becomes a key there. Advice for one food is spread over several fields that have to agree with
 * each other.
 */
import type { Page } from '../page'

/**
 * Keys under ages are months, and steps may be skipped: corn has 6, 12 and 18, so corn.ages[9] is
 * undefined and a lookup for month 9 must fall back itself. Keep hazard and ages in step, in both
 * languages: pea says to flatten until about 12 months, so 9 is flattened and 12 is whole. Not
 * every two-element array is a language pair: icons in pictures lists picture names, while called
 * is one English string. Double- and triple-brace markers sit inside the prose of both languages,
 * so an edit to one text needs the same marker in the other.
 */
export const greens = {
  broccoli: {
    when: [
      'From 6 months, steamed soft. The stalk is a handle made for small hands.',
      'Desde los 6 meses, al vapor y blando. El tallo es un mango perfecto para manos pequeñas.',
    ],
    healthy: [
      'Vitamin C, folate, fiber and a little iron in one small tree. Its gentle bitterness is worth practicing early: many babies need eight or ten tries before they like it.{{footnote-food-feeding}}',
      'Vitamina C, folato, fibra y algo de hierro en un arbolito. Vale la pena acostumbrarse pronto a su punto amargo: muchas veces hacen falta ocho o diez intentos.{{footnote-food-feeding}}',
    ],
    hazard: [
      'Low when soft, higher when crunchy or raw. Press the thickest part of the stalk: it should give.{{footnote-food-choking}}',
      'Bajo si está blando, mayor si cruje o está crudo. Aprieta la parte más gruesa del tallo: debe ceder.{{footnote-food-choking}}',
    ],
    faq: [
      {
        question: ['Does broccoli cause gas?', '¿Da gases?'],
        answer: [
          'It can. Start with one floret, cook it well and skip a day if your baby seems uncomfortable.',
          'Puede ser. Empieza con un ramito, cuécelo bien y descansa un día si notas molestias.',
        ],
      },
      {
        question: ['My baby only squeezes it. Is that eating?', 'Solo lo aplasta. ¿Eso es comer?'],
        answer: [
          'It is learning to eat. Touching, smelling and licking come before biting.',
          'Es aprender a comer. Tocar, oler y lamer vienen antes de morder.',
        ],
      },
    ],
    ages: {
      6: [
        'Large florets with a long stalk, steamed for 8 to 10 minutes. Or chopped finely into mashed potato.',
        'Ramitos grandes con tallo largo, al vapor 8 a 10 minutos. O muy picado en puré de papa.',
      ],
      9: ['Small florets and the soft stalk in little pieces.', 'Ramitos pequeños y el tallo blando en trocitos.'],
      12: ['Bite-sized florets with a dip of yogurt or hummus.', 'Ramitos de un bocado con yogur o hummus para mojar.'],
      18: [
        'Roasted or lightly steamed, a little firmer than before.',
        'Asado o al vapor, un poco más firme que antes.',
      ],
    },
    pictures: [
      { icons: ['broccoli', 'cheese-wedge'], caption: ['With a little melted cheese', 'Con un poco de queso fundido'] },
    ],
    recipe: {
      title: ['Broccoli and cheddar bites', 'Bocaditos de brócoli y cheddar'],
      icons: ['broccoli', 'cheese-wedge', 'egg'],
      yield: ['10 bites', '10 bocaditos'],
      cookingTime: ['30 minutes', '30 minutos'],
      ageSuggestion: ['9 months +', '9 meses +'],
      ingredients: [
        '- 2 cups cooked broccoli, chopped\n- 1 egg\n- 2 tablespoons grated cheddar\n- 3 tablespoons breadcrumbs',
        '- 2 tazas de brócoli cocido y picado\n- 1 huevo\n- 2 cucharadas de cheddar rallado\n- 3 cucharadas de pan rallado',
      ],
      directions: [
        '1. Mix everything and shape small ovals.\n2. Bake at 190 °C (375 °F) for 18 minutes, turning once.',
        '1. Mezcla todo y forma óvalos pequeños.\n2. Hornea 18 minutos a 190 °C y dales la vuelta una vez.',
      ],
      flavorPairings: ['Garlic, lemon, pasta, salmon.', 'Ajo, limón, pasta, salmón.'],
    },
    tips: [
      'Steam rather than boil: the color stays bright and the vitamin C stays in.\n\n{{{image-row-food-vegetables}}}',
      'Mejor al vapor que hervido: conserva el color y la vitamina C.\n\n{{{image-row-food-vegetables}}}',
    ],
    reviewed: true,
  },

  cauliflower: {
    when: [
      'From 6 months, steamed or roasted until soft.',
      'Desde los 6 meses, al vapor o asada hasta que esté blanda.',
    ],
    healthy: [
      'Vitamin C, folate and a mild taste that takes on any spice.',
      'Vitamina C, folato y un sabor suave que admite cualquier especia.',
    ],
    hazard: [
      'Low when soft. Raw florets are hard and crumbly.',
      'Bajo si está blanda. Los ramitos crudos son duros y se desmenuzan.',
    ],
    ages: {
      6: ['Large, soft florets with stalk, or mashed.', 'Ramitos grandes y blandos con tallo, o en puré.'],
      9: ['Small, soft florets.', 'Ramitos pequeños y blandos.'],
      12: ['Bite-sized, with cheese or a mild curry.', 'De un bocado, con queso o un curry suave.'],
    },
  },

  'bell-pepper': {
    called: 'bell peppers',
    when: ['From 6 months, roasted and peeled.', 'Desde los 6 meses, asado y pelado.'],
    healthy: [
      'Red peppers hold more than twice the vitamin C of an orange.',
      'El rojo tiene más del doble de vitamina C que la naranja.',
    ],
    hazard: [
      'Raw pepper is hard and its skin peels off in strips. Roast it, or slice it wafer-thin.',
      'Crudo es duro y su piel se desprende en tiras. Ásalo o córtalo finísimo.',
    ],
    ages: {
      6: ['Wide, soft strips without skin.', 'Tiras anchas y blandas sin piel.'],
      9: ['Soft strips in small pieces.', 'Tiras blandas en trocitos.'],
      18: ['Very thin raw strips.', 'Tiras crudas muy finas.'],
    },
  },

  spinach: {
    when: [
      'From 6 months in small amounts, mixed with other vegetables. Not before, because of its natural nitrates.',
      'Desde los 6 meses en poca cantidad y con otras verduras. No antes, por sus nitratos naturales.',
    ],
    healthy: [
      'Spinach gives folate, vitamin K and plant iron, which a little lemon or tomato helps to take up.{{footnote-food-iron}}\n\nKeep it to a small part of the plate in the first year, and eat or freeze cooked spinach the same day.{{footnote-food-nitrates}} The same goes for chard.{{footnote-food-nitrates}}',
      'Aporta folato, vitamina K y hierro vegetal, que se absorbe mejor con limón o tomate.{{footnote-food-iron}}\n\nDurante el primer año que ocupe una parte pequeña del plato, y come o congela la cocida el mismo día.{{footnote-food-nitrates}} Lo mismo pasa con la acelga.{{footnote-food-nitrates}}',
    ],
    hazard: [
      'Raw leaves cling to the palate. Cook and chop them.',
      'Las hojas crudas se pegan al paladar. Cocínalas y pícalas.',
    ],
    ages: {
      6: ['Cooked, finely chopped, in egg, potato or lentils.', 'Cocida y muy picada, en huevo, papa o lentejas.'],
      9: ['In soft patties or pasta sauce.', 'En tortitas blandas o salsa para pasta.'],
      18: ['Small raw leaves, torn, in a sandwich.', 'Hojas crudas pequeñas y troceadas, en un sándwich.'],
    },
  },

  'green-bean': {
    called: 'green beans',
    when: [
      'From 6 months, cooked well past the crunchy stage.',
      'Desde los 6 meses, cocidos hasta que ya no crujan. Según el país se llaman también judías verdes, habichuelas, vainitas o chauchas.',
    ],
    healthy: [
      'Fiber, vitamin K and a shape that babies hold with pride.',
      'Fibra, vitamina K y una forma que las manos pequeñas sujetan con orgullo.',
    ],
    hazard: ['Low when soft; pull off the strings.', 'Bajo si están blandos; retira las hebras.'],
    ages: {
      6: ['Whole, very soft beans.', 'Enteros y muy blandos.'],
      9: ['Soft beans in short pieces.', 'Blandos, en trozos cortos.'],
      12: ['With tomato sauce or a little olive oil.', 'Con salsa de tomate o un poco de aceite de oliva.'],
    },
  },

  pea: {
    called: 'peas',
    when: [
      'From 6 months, mashed or flattened. Frozen peas are as good as fresh.',
      'Desde los 6 meses, machacado o aplastado. El congelado es tan bueno como el fresco.',
    ],
    healthy: [
      'Protein, fiber and vitamin C in a sweet little package.',
      'Proteína, fibra y vitamina C en un paquetito dulce.',
    ],
    hazard: [
      'Small, round and firm: flatten peas until about 12 months.',
      'Pequeño, redondo y firme: aplástalo hasta los 12 meses más o menos.',
    ],
    ages: {
      6: ['Mashed with mint or olive oil.', 'Machacado con menta o aceite de oliva.'],
      9: [
        'Flattened one by one: a fine exercise for thumb and finger.',
        'Aplastados uno a uno: un gran ejercicio para el pulgar y el índice.',
      ],
      12: ['Whole, soft peas.', 'Enteros y blandos.'],
    },
  },

  corn: {
    when: [
      'From 6 months on the cob; loose kernels later. Polenta and masa are fine from the start.',
      'Desde los 6 meses en la mazorca; los granos sueltos, después. La polenta y la masa de maíz son buenas desde el principio.',
    ],
    healthy: [
      'Energy, fiber and folate. Whole kernels often come out as they went in, which is normal.',
      'Energía, fibra y folato. Los granos suelen salir igual que entraron: es normal.',
    ],
    hazard: [
      'Kernels are small and firm: cream them, or flatten them, in the first year.',
      'Los granos son pequeños y firmes: tritúralos o aplástalos durante el primer año.',
    ],
    ages: {
      6: [
        'A short, soft-cooked piece of cob to gnaw on, or polenta.',
        'Un trozo corto de mazorca bien cocida para roer, o polenta.',
      ],
      12: ['Soft kernels in salads and pancakes.', 'Granos blandos en ensaladas y panqueques.'],
      18: ['On the cob, to bite.', 'En mazorca, a mordiscos.'],
    },
  },

  eggplant: {
    when: ['From 6 months, roasted until creamy.', 'Desde los 6 meses, asada hasta que esté cremosa.'],
    healthy: [
      'Fiber and a velvety texture that is new to most babies. It drinks oil, so measure it.',
      'Fibra y una textura aterciopelada, nueva para casi todos. Absorbe mucho aceite: mídelo.',
    ],
    hazard: ['Low when soft. Peel it: the skin stays chewy.', 'Bajo si está blanda. Pélala: la piel queda correosa.'],
    ages: {
      6: ['Long, soft strips without skin, or as a dip.', 'Tiras largas y blandas sin piel, o en crema.'],
      9: ['Small, soft cubes.', 'Cubos pequeños y blandos.'],
      12: ['In tomato sauce, with pasta or rice.', 'En salsa de tomate, con pasta o arroz.'],
    },
  },

  asparagus: {
    when: ['From 6 months, cooked soft.', 'Desde los 6 meses, bien cocido.'],
    healthy: [
      'Folate, vitamin K, and an odd smell in the diaper that means nothing.',
      'Folato, vitamina K y un olor raro en el pañal que no significa nada.',
    ],
    hazard: [
      'The fibrous ends are hard to chew: snap them off and peel thick stalks.',
      'Los extremos fibrosos son difíciles de masticar: rómpelos y pela los tallos gruesos.',
    ],
    ages: {
      6: ['Whole, thick, very soft spears.', 'Enteros, gruesos y muy blandos.'],
      9: ['Tips and tender stalk, cut small.', 'Puntas y tallo tierno, en trocitos.'],
      18: ['Whole, with egg or fish.', 'Enteros, con huevo o pescado.'],
    },
  },

  cabbage: {
    when: ['From 6 months, cooked until tender.', 'Desde los 6 meses, cocido hasta que esté tierno.'],
    healthy: [
      'Vitamin C and fiber at a small price. It may cause gas: begin with a little.',
      'Vitamina C y fibra por poco dinero. Puede dar gases: empieza con poco.',
    ],
    hazard: ['Raw leaves are tough: shred them finely.', 'Las hojas crudas son duras: córtalas muy finas.'],
    ages: {
      6: ['A soft wedge, or chopped into mash.', 'Un gajo blando, o picado en puré.'],
      9: ['Soft shreds.', 'Tiritas blandas.'],
      18: ['Fine slaw with yogurt.', 'Ensalada muy fina con yogur.'],
    },
  },

  kale: {
    when: ['From 6 months, cooked and without the ribs.', 'Desde los 6 meses, cocida y sin los nervios.'],
    healthy: [
      'Full of vitamins K, C and beta-carotene, with a little calcium that the body takes up well.',
      'Llena de vitaminas K y C y de betacaroteno, con algo de calcio que se absorbe bien.',
    ],
    hazard: ['Raw kale is chewy. Cook it and chop it finely.', 'Cruda es correosa. Cocínala y pícala fina.'],
    ages: {
      6: ['Cooked and blended into soup or mash.', 'Cocida y triturada en sopa o puré.'],
      9: ['Finely chopped in patties or rice.', 'Muy picada en tortitas o arroz.'],
      24: ['Baked chips, crumbled.', 'En chips al horno, desmenuzados.'],
    },
  },
} satisfies Record<string, Page>
