/*
 * Holds the feeding guidance for fruit as plain data: when to start, what the food gives, its
 * choking and allergy notes, and how to cut it as a baby grows. Reader-facing text is stored as a
 * pair, English first and Spanish second, so a reader of this data picks a language by position.
 * Nothing runs here apart from building one constant, whose entries are keyed by food name and
 * checked against the shared page type at compile time. Two picture icons are read from the
 * imported served object while the constant is built, so that module must load first; the type
 * import leaves no trace at run time.
 */
import type { Page } from '../page'
import { served } from '../served'

/**
 * Swapping a pair swaps the languages without a type error, since both halves are strings. Icon
 * lists look alike but aren't translations: 'banana' and 'oat' are two icons for one picture. Keys
 * under ages are months, and they are sparse: apple has 6, 9, 12 and 24, so reading its 18 gives
 * undefined. Brace markers, links and \n breaks sit inside the strings, so an edit must carry them
 * into both languages. Spanish isn't word for word: avocado at 6 months names hemp hearts only in
 * English. The closing satisfies checks entries yet keeps the exact food names, so a misspelt
 * fruit.bananna fails to compile.
 */
export const fruit = {
  banana: {
    called: 'bananas',
    when: [
      'As soon as your baby is ready for solid food, around 6 months. Ripe banana is soft, sweet and needs no cooking, which makes it one of the easiest first foods at home or on the go.',
      'En cuanto tu bebé muestre las señales de que puede empezar con los sólidos, alrededor de los 6 meses. El plátano maduro es blando, dulce y no necesita cocción: es uno de los primeros alimentos más fáciles, en casa o de paseo. Quizá lo conozcas como banano o banana.',
    ],
    healthy: [
      "Bananas bring potassium, vitamin B6 and quick energy for a busy baby. They hold little iron, so serve them beside an iron-rich food such as egg, lentils or meat.{{footnote-food-feeding}}\n\nGreenish bananas can slow a baby's digestion; ripe ones with brown spots are gentler.",
      'El plátano aporta potasio, vitamina B6 y energía rápida. Tiene poco hierro, así que sírvelo junto a un alimento que sí lo tenga, como huevo, lentejas o carne.{{footnote-food-feeding}}\n\nEl plátano verde puede frenar la digestión; el maduro, con manchas marrones, cae mejor.',
    ],
    hazard: [
      'Low when the banana is ripe. Its sticky texture can build up in the mouth, so offer one piece at a time, avoid thick coins and let your baby set the pace, sitting upright.{{footnote-food-choking}}\n\n{{{image-food-cut-lengthwise}}}',
      'Es bajo si el plátano está maduro. Su textura pegajosa puede acumularse en la boca: ofrece un trozo cada vez, evita las rodajas gruesas y deja que tu bebé marque el ritmo, con la espalda recta.{{footnote-food-choking}}\n\n{{{image-food-cut-lengthwise}}}',
    ],
    allergy: [
      'Allergy to banana is rare. Babies who react to latex can also react to banana, avocado or kiwi.',
      'La alergia al plátano es poco frecuente. Quien reacciona al látex puede reaccionar también al plátano, al aguacate o al kiwi.',
    ],
    faq: [
      {
        question: ['Does banana cause constipation?', '¿El plátano estriñe?'],
        answer: [
          'Unripe banana can, because of its resistant starch. Ripe banana rarely does. If your baby is constipated, offer [pear](morsella://foods/food-pear) or kiwi instead for a few days.',
          'El que no está maduro puede hacerlo, por su almidón resistente. El maduro, rara vez. Si tu bebé tiene estreñimiento, ofrece unos días [pera](morsella://foods/food-pear) o kiwi.',
        ],
      },
      {
        question: [
          "My baby can't hold the slippery pieces. What helps?",
          'A mi bebé se le resbalan los trozos. ¿Qué hago?',
        ],
        answer: [
          'Leave some of the washed peel on as a handle, or roll the pieces in ground oats or finely shredded coconut.',
          'Deja parte de la cáscara, bien lavada, como mango, o reboza los trozos en avena molida o coco rallado muy fino.',
        ],
      },
    ],
    videos: ['video-food-banana'],
    intro: [
      'Choose a banana that gives to a light press. No sugar, no cooking.',
      'Elige un plátano que ceda con una presión suave. Sin azúcar y sin cocinar.',
    ],
    hint: [
      'Banana browns quickly: cut it just before the meal.',
      'El plátano se oscurece rápido: córtalo justo antes de comer.',
    ],
    ages: {
      6: [
        'Cut a peeled banana in half, then split each half lengthwise with your finger into spears as long as an adult finger. Or wash a whole banana, trim the peel to leave a handle, and let your baby munch the bare end. Mashed on a preloaded spoon works too.',
        'Parte por la mitad un plátano pelado y separa cada mitad a lo largo con el dedo, en bastones del largo de un dedo adulto. O lava el plátano entero, recorta la cáscara para dejar un mango y ofrece el extremo pelado. También machacado, con la cuchara ya cargada.',
      ],
      9: [
        'Offer small, flat pieces that your baby can pick up between thumb and finger. Roll them in ground seeds or oats if they slip.',
        'Ofrece trozos pequeños y planos que pueda tomar entre el pulgar y el índice. Rebózalos en semillas molidas o avena si resbalan.',
      ],
      12: [
        'Bite-sized pieces with a fork to practice on, or a half banana to take bites from while you watch.',
        'Trozos de un bocado con un tenedor para practicar, o medio plátano para morder mientras miras.',
      ],
      18: [
        'A whole peeled banana. Show how to take small bites and to swallow before the next one.',
        'Un plátano entero pelado. Enseña a dar mordiscos pequeños y a tragar antes del siguiente.',
      ],
    },
    pictures: [
      { icons: ['banana', 'oat'], caption: ['Mashed into warm oatmeal', 'Machacado en avena tibia'] },
      {
        icons: [served.banana, served.peanut],
        caption: [
          'With thinned peanut butter, once peanut is tolerated',
          'Con crema de maní diluida, si ya tolera el maní',
        ],
      },
    ],
    recipe: {
      title: ['Two-ingredient banana pancakes', 'Panqueques de plátano con dos ingredientes'],
      subtitle: ['Soft, sweet and without sugar', 'Blandos, dulces y sin azúcar'],
      icons: ['pancakes', 'banana'],
      yield: ['8 small pancakes', '8 panqueques pequeños'],
      cookingTime: ['10 minutes', '10 minutos'],
      ageSuggestion: ['6 months +', '6 meses +'],
      ingredients: [
        '- 1 ripe banana\n- 1 egg\n- 1 teaspoon olive oil',
        '- 1 plátano maduro\n- 1 huevo\n- 1 cucharadita de aceite de oliva',
      ],
      directions: [
        '1. Mash the banana until smooth and beat in the egg.\n2. Warm the oil over medium-low heat and drop in spoonfuls of batter.\n3. Cook for 2 minutes on each side, until the egg is fully set. Cool and cut into strips.',
        '1. Machaca el plátano hasta que no queden grumos y bate con el huevo.\n2. Calienta el aceite a fuego medio-bajo y echa cucharadas de masa.\n3. Cocina 2 minutos por cada lado, hasta que el huevo cuaje por completo. Deja entibiar y corta en tiras.',
      ],
      flavorPairings: ['Cinnamon, peanut, strawberry, yogurt.', 'Canela, maní, fresa, yogur.'],
    },
    tips: [
      'Freeze spotty bananas, peeled and in pieces: they thaw into an instant mash.\n\n{{{accordion-food-slippery}}}\n\nNext idea: [strawberry and oat fingers](morsella://meals/recipe-strawberry-oat-fingers).',
      'Congela los plátanos muy maduros, pelados y en trozos: al descongelarse ya son puré.\n\n{{{accordion-food-slippery}}}\n\nOtra idea: [barritas de avena y fresa](morsella://meals/recipe-strawberry-oat-fingers).',
    ],
    reviewed: true,
  },

  avocado: {
    when: [
      'Around 6 months, as one of the very first foods. Its creamy flesh needs no cooking and squashes easily between gums.',
      'Alrededor de los 6 meses, entre los primeros alimentos. Su pulpa cremosa no necesita cocción y se aplasta con las encías.',
    ],
    healthy: [
      'Few fruits are as complete: avocado gives monounsaturated fat for a growing brain, fiber, folate and potassium, with hardly any sugar. Its fat also helps the body take up vitamins from the vegetables beside it.{{footnote-food-composition}}',
      'Pocas frutas son tan completas: aporta grasa monoinsaturada para un cerebro que crece, fibra, folato y potasio, y casi nada de azúcar. Su grasa ayuda además a absorber las vitaminas de las verduras que lo acompañan.{{footnote-food-composition}}',
    ],
    hazard: [
      'Low when ripe: it should squash between two fingers. Firm avocado is harder to manage, so let it ripen first.{{footnote-food-choking}}',
      'Es bajo si está maduro: debe aplastarse entre dos dedos. El aguacate duro es más difícil de comer; déjalo madurar antes.{{footnote-food-choking}}',
    ],
    allergy: [
      'Allergy to avocado is rare, though less so in people allergic to latex. Avocado can also, seldom, trigger FPIES: repeated vomiting a few hours after eating.',
      'La alergia al aguacate es rara, aunque algo más común en quien tiene alergia al látex. En pocos casos puede provocar FPIES: vómitos repetidos unas horas después de comer.',
    ],
    faq: [
      {
        question: ['Is it too much fat for a baby?', '¿No es demasiada grasa para un bebé?'],
        answer: [
          'No. Babies need far more fat than adults do, and this is one of the good kinds.',
          'No. En esta etapa hace falta mucha más grasa que en la edad adulta, y esta es de las buenas.',
        ],
      },
      {
        question: ['Why is there avocado in the diaper, nearly unchanged?', '¿Por qué sale en el pañal casi igual?'],
        answer: [
          'Little chewing and a fast gut. Green or dark flecks are normal.',
          'Porque mastica poco y su intestino va rápido. Las motas verdes u oscuras son normales.',
        ],
      },
    ],
    ages: {
      6: [
        'Cut a ripe avocado into thick spears, as wide as two adult fingers. Roll them in hemp hearts or ground oats for grip, or mash the flesh and offer it on a preloaded spoon.',
        'Corta un aguacate maduro en bastones gruesos, del ancho de dos dedos adultos. Rebózalos en avena molida para que no resbalen, o machaca la pulpa y ofrécela en una cuchara ya cargada.',
      ],
      9: [
        'Small cubes to pick up with thumb and finger, or spread on a strip of toast.',
        'Cubos pequeños para tomar con el pulgar y el índice, o untado en una tira de pan tostado.',
      ],
      12: [
        'Cubes with a fork, or guacamole without salt to dip soft vegetables into.',
        'Cubos con tenedor, o guacamole sin sal para mojar verduras blandas.',
      ],
      18: [
        'Slices in a sandwich or a taco. Let your toddler scoop the half shell with a spoon.',
        'En láminas, en un sándwich o un taco. Deja que vacíe la media cáscara con una cuchara.',
      ],
    },
    pictures: [
      { icons: ['avocado', 'bread'], caption: ['On toast, cut into strips', 'En pan tostado, cortado en tiras'] },
    ],
    recipe: {
      title: ['Mild guacamole', 'Guacamole suave'],
      icons: ['avocado', 'lime'],
      yield: ['2 baby portions', '2 porciones para bebé'],
      cookingTime: ['5 minutes', '5 minutos'],
      ageSuggestion: ['6 months +', '6 meses +'],
      ingredients: [
        '- 1 ripe avocado\n- 1 teaspoon lime juice\n- 1 teaspoon finely chopped cilantro',
        '- 1 aguacate maduro\n- 1 cucharadita de jugo de lima\n- 1 cucharadita de cilantro muy picado',
      ],
      directions: [
        '1. Mash the avocado with a fork.\n2. Stir in the lime juice and cilantro and serve at once.',
        '1. Machaca el aguacate con un tenedor.\n2. Mezcla con la lima y el cilantro y sirve enseguida.',
      ],
      flavorPairings: ['Black beans, egg, mango, salmon.', 'Frijoles negros, huevo, mango, salmón.'],
    },
    tips: [
      'Only half needed? Keep the half with the pit, brush it with lemon juice, cover it tightly and use it within a day.',
      '¿Solo necesitas la mitad? Guarda la que tiene el hueso, píntala con limón, tápala bien y úsala en un día.',
    ],
    reviewed: true,
  },

  apple: {
    called: 'apples',
    when: [
      'From 6 months when cooked until soft. Raw, hard apple has to wait or be grated.',
      'Desde los 6 meses si está cocida y blanda. Cruda y dura debe esperar, o ir rallada.',
    ],
    healthy: [
      'Apples hold pectin, a gentle fiber, and some vitamin C. Leave the skin on when you bake them and take it off before serving: much of the goodness sits just below it.',
      'La manzana tiene pectina, una fibra suave, y algo de vitamina C. Ásala con piel y retírala al servir: gran parte de lo bueno está justo debajo.',
    ],
    hazard: [
      '**High when raw.** Hard pieces of apple are one of the foods babies choke on most. Cook it until a fork slides in, or grate it.{{footnote-food-choking}}',
      '**Alto si está cruda.** Los trozos duros de manzana están entre los alimentos que más atragantamientos causan. Cocínala hasta que el tenedor entre sin esfuerzo, o rállala.{{footnote-food-choking}}',
    ],
    ages: {
      6: [
        'Bake or steam peeled halves until very soft and serve a half to hold, or offer unsweetened applesauce.',
        'Asa o cuece al vapor mitades peladas hasta que estén muy blandas y ofrece una para sostener, o compota sin azúcar.',
      ],
      9: [
        'Soft-cooked slices, or raw apple coarsely grated into a little heap to pinch.',
        'Láminas cocidas y blandas, o manzana cruda rallada en un montoncito para pellizcar.',
      ],
      12: ['Raw apple in paper-thin, bendable slices.', 'Manzana cruda en láminas finísimas que se doblen.'],
      24: [
        'Thin slices with the skin, for a child who chews well and sits to eat.',
        'Láminas finas con piel, si ya mastica bien y come sin moverse de la silla.',
      ],
    },
  },

  pear: {
    called: 'pears',
    when: [
      'From 6 months. A ripe pear needs no cooking; a firm one does.',
      'Desde los 6 meses. Si está madura no hace falta cocinarla; si está firme, sí.',
    ],
    healthy: [
      'Pears are rich in fiber and sorbitol, a natural sugar that draws water into the gut: a friendly fruit for constipated days.',
      'La pera es rica en fibra y en sorbitol, un azúcar natural que lleva agua al intestino: una buena aliada en los días de estreñimiento.',
    ],
    hazard: [
      'Low when it gives under your thumb, high when crunchy. Test it before every meal: pears ripen from one day to the next.',
      'Bajo si cede bajo el pulgar, alto si cruje. Compruébalo cada vez: la pera madura de un día para otro.',
    ],
    ages: {
      6: [
        'A ripe, peeled half without core, to hold and gnaw, or mashed on a spoon.',
        'Media pera madura, pelada y sin corazón, para sostener y roer, o machacada en la cuchara.',
      ],
      9: ['Small, thin pieces of ripe pear.', 'Trocitos finos de pera madura.'],
      12: ['Thin slices with the skin on, to practice biting.', 'Láminas finas con piel, para practicar el mordisco.'],
      18: [
        'Wedges, or a very ripe whole pear to bite from while you watch.',
        'Gajos, o una pera entera muy madura para morder mientras miras.',
      ],
    },
  },

  peach: {
    called: 'peaches',
    when: [
      'From 6 months, ripe and juicy. Nectarines are served the same way.',
      'Desde los 6 meses, maduro y jugoso. La nectarina se sirve igual.',
    ],
    healthy: [
      'Peaches give vitamin C, some fiber and the plant pigments that the body turns into vitamin A.',
      'Aporta vitamina C, algo de fibra y los pigmentos que el cuerpo convierte en vitamina A.',
    ],
    hazard: [
      "The pit is the danger, and so is firm flesh. Take the pit out yourself, always, and steam fruit that isn't soft.",
      'El peligro está en el hueso y en la pulpa dura. Quita siempre el hueso y cuece al vapor la fruta que no esté blanda.',
    ],
    ages: {
      6: [
        'A soft half without pit. Leave the skin on for grip and help your baby discard it.',
        'Media fruta blanda sin hueso. Deja la piel para que no resbale y ayuda a retirarla de la boca.',
      ],
      9: ['Thin, peeled slices cut into small pieces.', 'Láminas finas sin piel, en trocitos.'],
      12: ['Thin slices with skin.', 'Láminas finas con piel.'],
      24: ['A whole ripe peach, first without its pit.', 'Un durazno maduro entero, primero sin hueso.'],
    },
  },

  mango: {
    when: [
      'From 6 months, as soon as the fruit smells sweet and yields to a press.',
      'Desde los 6 meses, cuando huele dulce y cede al apretarlo.',
    ],
    healthy: [
      "A small piece of mango already covers much of a baby's day of vitamin C, which helps to take up the iron of beans and grains.",
      'Un trozo pequeño cubre ya buena parte de la vitamina C del día, que ayuda a absorber el hierro de legumbres y cereales.',
    ],
    hazard: [
      'Ripe mango is soft but slippery: roll it in ground seeds, or leave a strip of skin as a grip. Underripe mango is firm and must be cooked or grated.',
      'Maduro es blando pero resbala: rebózalo en semillas molidas o deja una tira de piel para sujetarlo. El verde es duro: cocínalo o rállalo.',
    ],
    allergy: [
      'Mango skin and sap can irritate the lips, more so in people sensitive to poison ivy. Peel it well.',
      'La piel y la savia pueden irritar los labios. Pélalo bien.',
    ],
    ages: {
      6: [
        'A mango pit with most of the flesh cut off makes a fine teether. Or offer long spears, two fingers wide.',
        'El hueso con un poco de pulpa es un gran mordedor. También bastones largos, de dos dedos de ancho.',
      ],
      9: ['Small cubes of ripe mango.', 'Cubos pequeños de mango maduro.'],
      12: [
        'Cubes with a fork, or frozen and blended into a sorbet.',
        'Cubos con tenedor, o congelado y batido como sorbete.',
      ],
      18: [
        'A cheek of mango, scored and turned inside out, to bite from.',
        'Media pulpa de mango con su piel, cortada en cuadrícula y vuelta hacia fuera, para morder.',
      ],
    },
  },

  kiwi: {
    when: [
      'From 6 months, soft and ripe. Golden kiwi is milder if green is too tart.',
      'Desde los 6 meses, blando y maduro. El amarillo es más suave si el verde resulta ácido.',
    ],
    healthy: [
      'Weight for weight kiwi beats orange in vitamin C. Its fiber and natural enzymes keep the gut moving.',
      'A igual peso tiene más vitamina C que la naranja. Su fibra y sus enzimas ayudan a ir al baño.',
    ],
    hazard: [
      'Low when soft; slippery, so cut it lengthwise rather than in coins.',
      'Bajo si está blando; como resbala, córtalo a lo largo y no en rodajas.',
    ],
    allergy: [
      'Kiwi allergy is less common than egg or milk allergy, but it exists, especially together with latex or birch pollen. The acid can also redden the skin around the mouth, which is harmless and fades quickly.',
      'La alergia al kiwi es menos común que la del huevo o la leche, pero existe, sobre todo junto a la del látex o el polen de abedul. El ácido también puede enrojecer la piel alrededor de la boca: no es grave y se va pronto.',
    ],
    ages: {
      6: [
        'Peel a ripe kiwi and cut it in half lengthwise, or mash it.',
        'Pela un kiwi maduro y pártelo por la mitad a lo largo, o machácalo.',
      ],
      9: ['Quarter it lengthwise, then cut small pieces.', 'Córtalo en cuartos a lo largo y luego en trocitos.'],
      12: [
        'Bite-sized pieces, or a half to scoop with a small spoon.',
        'Trozos de un bocado, o medio kiwi para comer con cucharita.',
      ],
    },
  },

  plum: {
    called: 'plums',
    when: ['From 6 months, ripe and without the pit.', 'Desde los 6 meses, madura y sin hueso.'],
    healthy: [
      'Plums, and prunes even more, hold sorbitol and fiber that soften stools. A spoonful of prune purée is a good first try on constipated days.',
      'La ciruela, y aún más la ciruela pasa, tiene sorbitol y fibra que ablandan las heces. Una cucharada de puré de ciruela pasa es un buen primer intento contra el estreñimiento.',
    ],
    hazard: [
      'Small whole plums and their pits can block an airway. Pit them and cut them up; soak prunes and chop them finely.',
      'Las ciruelas pequeñas enteras y sus huesos pueden tapar la vía aérea. Quita el hueso y córtalas; remoja las pasas y pícalas finas.',
    ],
    ages: {
      6: [
        'A large, ripe, pitted half, or cooked and mashed.',
        'Media ciruela grande, madura y sin hueso, o cocida y machacada.',
      ],
      9: ['Thin slices, cut small.', 'Láminas finas en trocitos.'],
      12: ['Quarters with the skin on.', 'En cuartos, con piel.'],
    },
  },

  papaya: {
    when: [
      'From 6 months, when the skin has turned yellow and the flesh is deep orange.',
      'Desde los 6 meses, con la piel ya amarilla y la pulpa bien anaranjada.',
    ],
    healthy: [
      'Papaya is full of vitamin C and beta-carotene, and its soft fiber helps digestion.',
      'Está llena de vitamina C y betacaroteno, y su fibra suave favorece la digestión.',
    ],
    hazard: [
      'Low when ripe. Scrape out the round, peppery seeds first.',
      'Bajo si está madura. Retira antes las semillas, redondas y picantes.',
    ],
    ages: {
      6: [
        'Long, peeled spears, rolled in ground oats if they slip.',
        'Bastones largos sin piel, rebozados en avena molida si resbalan.',
      ],
      9: ['Small, soft cubes.', 'Cubos pequeños y blandos.'],
      12: ['Cubes with a fork and a squeeze of lime.', 'Cubos con tenedor y unas gotas de lima.'],
    },
  },

  fig: {
    called: 'figs',
    when: [
      'From 6 months, fresh and very ripe. Dried figs are sticky and very sweet: keep them for later.',
      'Desde los 6 meses, fresco y muy maduro. El higo seco es pegajoso y muy dulce: mejor más adelante.',
    ],
    healthy: [
      'Figs have more calcium than most fruit, and plenty of fiber.',
      'Tiene más calcio que la mayoría de las frutas, y mucha fibra.',
    ],
    hazard: [
      'Fresh figs are soft. Dried figs clump in the mouth: soak them and chop them finely.',
      'Fresco es blando. Seco se apelmaza en la boca: remójalo y pícalo fino.',
    ],
    ages: {
      6: [
        'Halve or quarter a ripe fig, without the stem, or scrape out the flesh and spread it.',
        'Medio higo maduro sin rabito, o la pulpa raspada para untar.',
      ],
      9: ['Small pieces, with or without the skin.', 'Trocitos, con o sin piel.'],
      18: [
        'Quarters, or finely chopped soaked dried fig in porridge.',
        'En cuartos, o higo seco remojado y muy picado en la papilla.',
      ],
    },
  },

  pineapple: {
    when: ['From 6 months, ripe and without the core.', 'Desde los 6 meses, madura y sin el corazón.'],
    healthy: [
      'It offers vitamin C and manganese, and a bright taste to balance rich dishes.',
      'Ofrece vitamina C y manganeso, y un sabor vivo que equilibra los platos grasos.',
    ],
    hazard: [
      'The fibers are tough. Slice across them, thinly, and throw the hard core away.',
      'Sus fibras son duras. Corta en láminas finas, a través de la fibra, y descarta el corazón.',
    ],
    allergy: [
      'True allergy is rare. Its acid and enzymes often tingle or redden the lips for a short while.',
      'La alergia verdadera es rara. Su ácido y sus enzimas suelen irritar o enrojecer los labios un rato.',
    ],
    ages: {
      6: [
        'A long, thick, ripe spear to gnaw on, taken away when bits break off; or finely crushed in yogurt.',
        'Un bastón largo y grueso para roer, que se retira si se rompe; o muy triturada en yogur.',
      ],
      9: ['Very thin slices, cut small.', 'Láminas muy finas en trocitos.'],
      18: ['Thin, bite-sized pieces.', 'Trozos finos de un bocado.'],
    },
  },

  watermelon: {
    when: ['From 6 months, on hot days above all.', 'Desde los 6 meses, sobre todo en días de calor.'],
    healthy: [
      "Mostly water, with some vitamin C and lycopene. Refreshing rather than filling, so it doesn't replace milk or a meal.",
      'Es sobre todo agua, con algo de vitamina C y licopeno. Refresca más que alimenta: no reemplaza la leche ni una comida.',
    ],
    hazard: [
      'Remove all seeds. Firm, crisp pieces should be thin.',
      'Quita todas las semillas. Si está firme y crujiente, córtala fina.',
    ],
    ages: {
      6: [
        'A thick, seedless rectangle with the rind as a handle.',
        'Un rectángulo grueso sin semillas, con la corteza como mango.',
      ],
      9: ['Thin, small pieces without rind.', 'Trozos pequeños y finos sin corteza.'],
      12: ['A thin triangle to bite from.', 'Un triángulo fino para morder.'],
    },
  },

  melon: {
    when: [
      'From 6 months, fragrant and ripe. Wash the rind before you cut it: the knife carries what sits on it inside.',
      'Desde los 6 meses, maduro y aromático. Lava la cáscara antes de cortarlo: el cuchillo arrastra hacia dentro lo que lleva encima.',
    ],
    healthy: [
      'Orange melon gives beta-carotene and vitamin C; every kind gives water and potassium.',
      'El de pulpa naranja aporta betacaroteno y vitamina C; todos, agua y potasio.',
    ],
    hazard: [
      'Firm melon is slippery and breaks into chunks. Use ripe fruit and never serve balls from a melon scoop.',
      'Si está firme, resbala y se parte en trozos. Usa fruta madura y nunca bolitas de sacabocados.',
    ],
    ages: {
      6: [
        'Long, ripe slices without rind, two fingers wide.',
        'Rebanadas largas y maduras sin cáscara, de dos dedos de ancho.',
      ],
      9: ['Thin, small pieces.', 'Trozos pequeños y finos.'],
      12: ['Bite-sized pieces with a fork.', 'Trozos de un bocado con tenedor.'],
    },
  },
} satisfies Record<string, Page>
