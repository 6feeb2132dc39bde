/*
 * Holds the pages for root vegetables, squashes and their kitchen neighbors such as onion and
 * garlic, as a constant object keyed by food. It is pure data with a type import, so no other
 * module has to run before it. Each text is a pair with English at index 0 and Spanish at index 1,
 * and swapping them would still satisfy a type that sees two strings. The advice turns mostly on
 * texture: hazard names the form that is hard to chew, and the steps under ages move from soft
 * cooked pieces toward firmer or raw ones.
 */
import type { Page } from '../page'

/**
 * Cutting and cooking advice must agree across fields. Raw carrot appears finely grated at 9 and
 * in shavings at 24, while sticks wait until about 4 years, a limit given in words without a key
 * at 48. Sweet potato skin is allowed from 18 months in both faq and ages. Cucumber sticks occur
 * twice for different uses: at 6 a thick one to suck, withdrawn once chunks come off, and at 36
 * one to eat. Markers in double braces sit inside a sentence's text and those in triple braces
 * form their own paragraph after a blank line; keep them identical in both languages.
 */
export const rootsAndSquashes = {
  carrot: {
    called: 'carrots',
    when: [
      'From 6 months, cooked until you can squash it between two fingers. Raw carrot sticks have to wait.',
      'Desde los 6 meses, cocida hasta poder aplastarla entre dos dedos. Los palitos crudos tienen que esperar.',
    ],
    healthy: [
      'The orange color is beta-carotene, which the body turns into vitamin A for eyes, skin and defenses. A few drops of oil help to take it up.{{footnote-food-composition}}',
      'Su color es betacaroteno, que el cuerpo convierte en vitamina A para la vista, la piel y las defensas. Unas gotas de aceite ayudan a absorberlo.{{footnote-food-composition}}',
    ],
    hazard: [
      '**High when raw or underdone.** Hard sticks and coins are common causes of choking. Cook carrots soft and cut them lengthwise, never into coins.{{footnote-food-choking}}',
      '**Alto si está cruda o poco hecha.** Los palitos duros y las rodajas son causas frecuentes de atragantamiento. Cuécela bien y córtala a lo largo, nunca en rodajas.{{footnote-food-choking}}',
    ],
    faq: [
      {
        question: ["Why does my baby's skin look a little orange?", '¿Por qué tiene la piel un poco anaranjada?'],
        answer: [
          'Many carrots, pumpkin and sweet potato in a row can tint palms and nose. It is harmless and fades when the menu changes. If the whites of the eyes turn yellow, call your doctor.',
          'Mucha zanahoria, calabaza y batata seguidas pueden teñir las palmas y la nariz. No es grave y desaparece al variar el menú. Si se pone amarillo el blanco de los ojos, llama a tu pediatra.',
        ],
      },
      {
        question: ['Can I keep cooked carrot purée?', '¿Puedo guardar el puré de zanahoria?'],
        answer: [
          'For a day in the refrigerator, for two months in the freezer.',
          'Un día en el refrigerador, dos meses en el congelador.',
        ],
      },
    ],
    videos: ['video-food-carrot'],
    ages: {
      6: [
        'Steam or roast a whole peeled carrot, thick end first, until soft all the way through; serve it in halves cut lengthwise. Or mash it with olive oil.',
        'Cuece al vapor o asa una zanahoria entera y pelada hasta que esté blanda por dentro; sírvela en mitades a lo largo. O machácala con aceite de oliva.',
      ],
      9: [
        'Soft-cooked half-moons or small cubes; or raw carrot, finely grated.',
        'Medias lunas o cubitos muy cocidos; o cruda, rallada fina.',
      ],
      12: [
        'Soft bite-sized pieces with a fork, or grated into pancakes.',
        'Trozos blandos de un bocado con tenedor, o rallada en panqueques.',
      ],
      24: [
        'Raw, in long shavings made with a peeler. Sticks only from about 4 years.',
        'Cruda, en tiras finas hechas con pelador. En palitos, solo desde los 4 años.',
      ],
    },
    pictures: [{ icons: ['carrot', 'olive'], caption: ['Roasted with olive oil', 'Asada con aceite de oliva'] }],
    recipe: {
      title: ['Carrot and cumin mash', 'Puré de zanahoria y comino'],
      icons: ['carrot', 'herb'],
      yield: ['3 baby portions', '3 porciones para bebé'],
      cookingTime: ['25 minutes', '25 minutos'],
      ageSuggestion: ['6 months +', '6 meses +'],
      ingredients: [
        '- 3 carrots\n- 1 teaspoon olive oil\n- A pinch of ground cumin',
        '- 3 zanahorias\n- 1 cucharadita de aceite de oliva\n- Una pizca de comino molido',
      ],
      directions: [
        '1. Peel, slice and steam the carrots for 20 minutes.\n2. Mash with the oil and cumin, as smooth or as lumpy as your baby likes.',
        '1. Pela, corta y cuece al vapor las zanahorias 20 minutos.\n2. Machaca con el aceite y el comino, más fino o con más textura según le guste.',
      ],
      flavorPairings: ['Chickpeas, chicken, ginger, orange.', 'Garbanzos, pollo, jengibre, naranja.'],
    },
    tips: [
      'Roast a full tray on Sunday: soft carrots keep for two days and fit any meal.',
      'Asa una bandeja entera el domingo: blandas aguantan dos días y van con todo.',
    ],
    reviewed: true,
  },

  'sweet-potato': {
    when: [
      'Around 6 months. Soft, sweet and filling, it is a favorite first vegetable. Orange, white and purple kinds are served the same way.',
      'Alrededor de los 6 meses. Blanda, dulce y saciante, suele gustar desde el primer día. Quizá la conozcas como camote o boniato.',
    ],
    healthy: [
      'One small portion gives beta-carotene for the whole day, with fiber, potassium and vitamin C.{{footnote-food-composition}}\n\nServe it with fat, such as olive oil or yogurt, and with a source of iron.{{footnote-food-iron}}',
      'Una porción pequeña da betacaroteno para todo el día, además de fibra, potasio y vitamina C.{{footnote-food-composition}}\n\nAcompáñala con algo de grasa, como aceite de oliva o yogur, y con una fuente de hierro.{{footnote-food-iron}}',
    ],
    hazard: [
      'Low when cooked soft. Dry, floury pieces can stick: add a little oil or broth.',
      'Bajo si está bien cocida. Los trozos secos pueden pegarse: añade un poco de aceite o caldo.',
    ],
    allergy: [
      'Allergy is rare. Sweet potato is one of the foods that can, seldom, cause FPIES: repeated vomiting two to four hours after eating. Call your doctor if that happens.',
      'La alergia es rara. Es uno de los alimentos que, en pocos casos, causan FPIES: vómitos repetidos dos a cuatro horas después de comer. Si ocurre, llama a tu pediatra.',
    ],
    faq: [
      {
        question: ['Skin on or off?', '¿Con piel o sin ella?'],
        answer: [
          'Off at first: it comes away in chewy sheets. From 18 months a scrubbed, soft skin is fine.',
          'Al principio sin ella, porque se suelta en tiras correosas. Desde los 18 meses, bien lavada y blanda, no hay problema.',
        ],
      },
    ],
    ages: {
      6: [
        'Roast whole until very soft, peel and cut into wedges as long as a finger, or mash with breast milk, formula or water.',
        'Ásala entera hasta que esté muy blanda, pélala y córtala en gajos del largo de un dedo, o machácala con leche materna, fórmula o agua.',
      ],
      9: ['Small, soft cubes, lightly squashed.', 'Cubos pequeños y blandos, algo aplastados.'],
      12: ['Cubes with a fork, or baked strips to dip.', 'Cubos con tenedor, o tiras al horno para mojar.'],
      18: [
        'Wedges with soft skin, or half a baked sweet potato to spoon out.',
        'Gajos con la piel blanda, o media batata asada para comer con cuchara.',
      ],
    },
    pictures: [
      {
        icons: ['roasted-sweet-potato', 'black-bean'],
        caption: ['Filled with mashed black beans', 'Rellena de frijoles negros machacados'],
      },
    ],
    recipe: {
      title: ['Baked sweet potato fingers', 'Deditos de batata al horno'],
      icons: ['roasted-sweet-potato', 'herb'],
      yield: ['12 fingers', '12 deditos'],
      cookingTime: ['30 minutes', '30 minutos'],
      ageSuggestion: ['6 months +', '6 meses +'],
      ingredients: [
        '- 1 sweet potato\n- 1 tablespoon olive oil\n- A pinch of cinnamon',
        '- 1 batata\n- 1 cucharada de aceite de oliva\n- Una pizca de canela',
      ],
      directions: [
        '1. Peel the sweet potato and cut it into thick fingers.\n2. Toss with the oil and cinnamon.\n3. Bake at 200 °C (400 °F) for 25 minutes, until soft inside.',
        '1. Pela la batata y córtala en deditos gruesos.\n2. Mézclala con el aceite y la canela.\n3. Hornea 25 minutos a 200 °C, hasta que esté blanda por dentro.',
      ],
      flavorPairings: ['Black beans, coconut milk, egg, peanut.', 'Frijoles negros, leche de coco, huevo, maní.'],
    },
    tips: [
      'Mash freezes well in ice cube trays: two cubes make a quick side dish.',
      'El puré se congela bien en cubiteras: dos cubos son un acompañamiento rápido.',
    ],
    reviewed: true,
  },

  potato: {
    called: 'potatoes',
    when: ['From 6 months, always cooked.', 'Desde los 6 meses, siempre cocida.'],
    healthy: [
      'Potatoes give energy, potassium and some vitamin C. Take turns with other vegetables: on their own they have little iron.',
      'Aporta energía, potasio y algo de vitamina C. Altérnala con otras verduras: por sí sola tiene poco hierro.',
    ],
    hazard: [
      'Low when soft. Chips and crisp fries are hard and salty; leave them out.',
      'Bajo si está blanda. Las fritas crujientes son duras y saladas; mejor evitarlas.',
    ],
    ages: {
      6: ['Soft wedges to hold, or mashed with olive oil.', 'Gajos blandos para sostener, o puré con aceite de oliva.'],
      9: ['Small, soft pieces moistened with sauce.', 'Trozos pequeños y blandos, con algo de salsa.'],
      12: [
        'Bite-sized pieces, croquettes or a slice of Spanish omelet, well set.',
        'Trozos de un bocado, croquetas o tortilla de papas bien cuajada.',
      ],
    },
  },

  pumpkin: {
    when: [
      'From 6 months. Butternut and other winter squash are served the same way.',
      'Desde los 6 meses. Las demás calabazas de invierno se sirven igual.',
    ],
    healthy: [
      'Sweet and mild, with plenty of beta-carotene and a soft fiber that babies digest easily.',
      'Dulce y suave, con mucho betacaroteno y una fibra fácil de digerir.',
    ],
    hazard: ['Low when cooked soft and peeled.', 'Bajo si está bien cocida y sin piel.'],
    ages: {
      6: ['Roasted wedges without skin, or a smooth purée.', 'Gajos asados sin piel, o puré fino.'],
      9: ['Small, soft cubes.', 'Cubos pequeños y blandos.'],
      12: ['Cubes in pasta, rice or soup.', 'En cubos con pasta, arroz o sopa.'],
    },
  },

  zucchini: {
    when: ['From 6 months, cooked with its skin.', 'Desde los 6 meses, cocido con su piel.'],
    healthy: [
      'Light and watery, with some vitamin C and potassium. Its mild taste carries herbs, cheese and lentils.',
      'Ligero, con algo de vitamina C y potasio. Su sabor suave combina con hierbas, queso y lentejas.',
    ],
    hazard: [
      'Raw zucchini is firm: cook it, and cut it lengthwise instead of into coins.',
      'Crudo es firme: cocínalo y córtalo a lo largo, no en rodajas.',
    ],
    ages: {
      6: ['Steamed or roasted spears, as long as a finger.', 'Bastones al vapor o asados, del largo de un dedo.'],
      9: ['Soft half-moons, or grated in egg strips.', 'Medias lunas blandas, o rallado en tiras de huevo.'],
      18: ['Thin raw ribbons, cut short.', 'Tiras crudas muy finas y cortas.'],
    },
  },

  cucumber: {
    when: [
      'From 6 months as a long, thick stick to suck on, most welcome when teeth come.',
      'Desde los 6 meses en un bastón largo y grueso para chupar, muy bienvenido cuando salen los dientes.',
    ],
    healthy: [
      'Water with a crunch, and a little vitamin K. It refreshes more than it feeds.',
      'Agua crujiente con algo de vitamina K. Refresca más que alimenta.',
    ],
    hazard: [
      'Pieces that break off are hard. Take the stick away once your baby bites chunks, and go over to thin slices.',
      'Los trozos que se rompen son duros. Retira el bastón cuando empiece a arrancar pedazos y pasa a láminas finas.',
    ],
    ages: {
      6: [
        'A cold, thick, peeled spear, as long as your hand, held by your baby while you watch.',
        'Un bastón frío, grueso y pelado, del largo de tu mano, siempre bajo tu mirada.',
      ],
      9: ['Paper-thin slices, or grated into yogurt.', 'Láminas finísimas, o rallado en yogur.'],
      18: ['Thin half-moons with skin.', 'Medias lunas finas con piel.'],
      36: ['Sticks, at the table.', 'En bastones, en la mesa.'],
    },
  },

  beet: {
    called: 'beets',
    when: [
      'From 6 months, cooked, in small amounts beside other vegetables.',
      'Desde los 6 meses, cocida, en poca cantidad y junto a otras verduras.',
    ],
    healthy: [
      'Folate, potassium and an earthy sweetness. Beets are high in natural nitrates, so they are one vegetable of many, not the daily one.{{footnote-food-nitrates}}',
      'Folato, potasio y un dulzor terroso. Tiene muchos nitratos naturales, así que debe ser una verdura más, no la de cada día.{{footnote-food-nitrates}}',
    ],
    hazard: ['Low when soft; firm pieces are slippery.', 'Bajo si está blanda; los trozos firmes resbalan.'],
    faq: [
      {
        question: ['The diaper is red!', '¡El pañal está rojo!'],
        answer: [
          'After beets, pink urine and dark red stools are normal for a day or two.',
          'Después de comer remolacha, la orina rosada y las heces rojizas son normales uno o dos días.',
        ],
      },
    ],
    ages: {
      6: ['Soft wedges, or a spoonful of purée in yogurt.', 'Gajos blandos, o una cucharada de puré en yogur.'],
      9: ['Small, soft cubes.', 'Cubos pequeños y blandos.'],
      18: ['Thin slices, or finely grated raw.', 'Láminas finas, o cruda rallada fina.'],
    },
  },

  parsnip: {
    called: 'parsnips',
    hideRelatedCount: true,
    when: ['From 6 months, cooked soft.', 'Desde los 6 meses, bien cocida.'],
    healthy: [
      'A sweet root with fiber, folate and vitamin C.\n\n{{{image-food-withdrawn}}}',
      'Una raíz dulce con fibra, folato y vitamina C.\n\n{{{image-food-withdrawn}}}',
    ],
    hazard: [
      'High when raw. Cut out the woody core of large roots.',
      'Alto si está cruda. Quita el centro leñoso de las grandes.',
    ],
    ages: {
      6: ['Steamed or roasted spears.', 'Bastones al vapor o asados.'],
      9: ['Small, soft pieces.', 'Trozos pequeños y blandos.'],
      12: ['Mashed with potato, or in stews.', 'En puré con papa, o en guisos.'],
    },
  },

  turnip: {
    called: 'turnips',
    when: ['From 6 months, cooked soft.', 'Desde los 6 meses, bien cocido.'],
    healthy: ['A mild, peppery root with vitamin C.', 'Una raíz suave y algo picante, con vitamina C.'],
    hazard: ['High when raw, low when a fork slides in.', 'Alto si está crudo, bajo si el tenedor entra sin esfuerzo.'],
    ages: {
      6: ['Soft wedges, or mashed with carrot.', 'Gajos blandos, o en puré con zanahoria.'],
      9: ['Small, soft cubes.', 'Cubos pequeños y blandos.'],
      12: ['In soups and stews.', 'En sopas y guisos.'],
    },
  },

  onion: {
    called: 'onions',
    when: ['From 6 months, cooked until sweet and soft.', 'Desde los 6 meses, cocida hasta que esté dulce y blanda.'],
    healthy: [
      'Onion brings flavor without salt, and fiber that feeds good gut bacteria.',
      'Da sabor sin sal, y una fibra que alimenta las bacterias buenas del intestino.',
    ],
    hazard: ['Raw rings are tough. Chop finely and cook.', 'Los aros crudos son duros. Pícala fina y cocínala.'],
    ages: {
      6: [
        'Finely chopped and softened in sauces, stews and omelets.',
        'Muy picada y sofrita en salsas, guisos y omelettes.',
      ],
      12: ['Soft strands in any family dish.', 'En hebras blandas en cualquier plato familiar.'],
      24: ['Thinly sliced raw, if your child likes it.', 'Cruda en láminas finas, si le gusta.'],
    },
  },

  garlic: {
    when: ['From 6 months, cooked, as a seasoning.', 'Desde los 6 meses, cocido, como condimento.'],
    healthy: [
      'A little garlic makes vegetables and beans more interesting, without salt.',
      'Un poco hace más sabrosas las verduras y legumbres, sin sal.',
    ],
    hazard: [
      'None when minced. Whole cloves are for the cook.',
      'Ninguno si va picado. Los dientes enteros son para quien cocina.',
    ],
    ages: {
      6: ['A little, minced and cooked into other food.', 'Un poco, picado y cocido en otros platos.'],
      12: ['Roasted until creamy and spread on toast.', 'Asado hasta que esté cremoso, untado en pan tostado.'],
    },
  },
} satisfies Record<string, Page>
