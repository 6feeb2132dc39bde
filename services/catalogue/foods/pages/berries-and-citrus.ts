/*
 * Holds the page texts of berries, citrus and other small or sweet fruit, tomato included, as
 * plain data keyed by food name. Each text is a pair with English first and Spanish second, and
 * swapping the two would still compile. Advice by age sits under the month from which it holds,
 * and the lowest month agrees with the starting age told in `when`. Markers inside the strings
 * name footnotes and images from media.ts by id, double braces for footnotes and triple braces for
 * the image, and both languages carry the same markers.
 */
import type { Page } from '../page'

/**
 * `satisfies` checks each entry against Page yet keeps the exact food names as keys, which an
 * annotation of Record<string, Page> would lose. Age limits are repeated in prose, so change them
 * together: grapes are quartered until 5 years, or 60 months, which is why the entry at 48 months
 * still says so, as do `hazard` and `warnings`. Coconut is ground until 4 years, exactly 48
 * months, and its slices start at that key. Month keys are read back in ascending order however
 * they are written. `reviewed` accepts true but not false, so an entry without it leaves it out.
 */
export const berriesAndCitrus = {
  strawberry: {
    called: 'strawberries',
    when: [
      'From 6 months, ripe, washed and without the stem. There is no need to wait for the first birthday.',
      'Desde los 6 meses, madura, lavada y sin el rabito. No hace falta esperar al primer cumpleaños.',
    ],
    healthy: [
      'A handful holds more vitamin C than an orange. Serve strawberries with oats, beans or spinach and your baby takes up more of their iron.{{footnote-food-iron}}',
      'Un puñado tiene más vitamina C que una naranja. Sírvela con avena, legumbres o espinaca y tu bebé aprovechará mejor su hierro.{{footnote-food-iron}}',
    ],
    hazard: [
      'Large, soft, ripe strawberries are safe to munch. Small or firm ones are not: slice them thinly or mash them.{{footnote-food-choking}}',
      'Las fresas grandes, maduras y blandas se pueden morder sin problema. Las pequeñas o duras, no: córtalas finas o machácalas.{{footnote-food-choking}}',
    ],
    allergy: [
      'Real strawberry allergy is uncommon. A red rash only where the juice touched the skin is usually irritation: wipe the face, and smooth on a little barrier cream before the next time.',
      'La alergia real a la fresa es poco común. Si solo se enrojece la piel donde tocó el jugo, suele ser irritación: limpia la cara y la próxima vez aplica antes un poco de crema protectora.',
    ],
    faq: [
      {
        question: ['Fresh or frozen?', '¿Frescas o congeladas?'],
        answer: [
          'Both are good. Thaw frozen berries fully and mash them; where your food agency advises it, bring them to a boil first.',
          'Las dos son buenas. Descongela del todo las congeladas y machácalas; si las autoridades de tu país lo recomiendan, hiérvelas antes.',
        ],
      },
    ],
    ages: {
      6: [
        "Whole, large and very ripe, bigger than your baby's mouth can close around; or mashed into yogurt or oatmeal.",
        'Entera, grande y muy madura, de modo que no le quepa completa en la boca; o machacada en yogur o avena.',
      ],
      9: [
        'Thin slices that lie flat, or quarters if they are soft.',
        'Láminas finas y planas, o en cuartos si está blanda.',
      ],
      12: ['Halves or quarters, with a fork to spear them.', 'En mitades o cuartos, con un tenedor para pincharlas.'],
      18: [
        'Whole, once your toddler takes small bites and chews well.',
        'Entera, cuando dé mordiscos pequeños y mastique bien.',
      ],
    },
    pictures: [
      {
        icons: ['strawberry', 'yogurt'],
        caption: ['Mashed over plain yogurt', 'Machacada sobre yogur natural'],
      },
    ],
    recipe: {
      title: ['Three-minute strawberry sauce', 'Salsa de fresa en tres minutos'],
      icons: ['strawberry', 'jar'],
      info: [
        'Yield: 4 spoonfuls\n\nTime: 3 minutes\n\nAge: 6 months +',
        'Cantidad: 4 cucharadas\n\nTiempo: 3 minutos\n\nEdad: 6 meses +',
      ],
      ingredients: ['- 6 ripe strawberries\n- 1 teaspoon chia seeds', '- 6 fresas maduras\n- 1 cucharadita de chía'],
      directions: [
        '1. Mash the strawberries and stir in the chia.\n2. Rest for 15 minutes, until it thickens.',
        '1. Machaca las fresas y mezcla con la chía.\n2. Deja reposar 15 minutos, hasta que espese.',
      ],
      flavorPairings: ['Basil, oats, ricotta, yogurt.', 'Albahaca, avena, requesón, yogur.'],
    },
    tips: [
      'Wash strawberries just before eating: washed ones spoil within a day.',
      'Lávalas justo antes de comer: lavadas se estropean en un día.',
    ],
    reviewed: true,
  },

  blueberry: {
    called: 'blueberries',
    when: [
      'From 6 months, squashed. They are round and firm, so shape matters more than age.',
      'Desde los 6 meses, aplastados. Son redondos y firmes: importa más la forma que la edad.',
    ],
    healthy: [
      'Blueberries carry vitamin K, fiber and the deep-blue anthocyanins that protect cells.',
      'Aportan vitamina K, fibra y las antocianinas azules que protegen las células.',
    ],
    hazard: [
      "A whole blueberry can fit a baby's airway. Flatten every one between your fingers until your child is at least 12 months and chews well.",
      'Un arándano entero puede encajar en la vía aérea. Aplasta cada uno entre los dedos hasta que tenga al menos 12 meses y mastique bien.',
    ],
    ages: {
      6: [
        'Cooked and mashed into porridge, or large berries squashed flat.',
        'Cocidos y machacados en la papilla, o los grandes bien aplastados.',
      ],
      9: ['Squashed flat, one by one, to pinch.', 'Aplastados, de uno en uno, para pellizcar.'],
      12: ['Halved or lightly squashed.', 'En mitades o algo aplastados.'],
      24: ['Whole, at the table.', 'Enteros, siempre en la mesa.'],
    },
  },

  raspberry: {
    called: 'raspberries',
    when: ['From 6 months. They fall apart by themselves.', 'Desde los 6 meses. Se deshacen solas.'],
    healthy: [
      "Few fruits have more fiber. Add vitamin C, and a tart taste that widens a baby's palate.",
      'Pocas frutas tienen más fibra. Suma vitamina C y un punto ácido que amplía el paladar.',
    ],
    hazard: ['Low. Squash the ones that feel firm.', 'Bajo. Aplasta las que estén firmes.'],
    ages: {
      6: [
        'Flattened between two fingers, or stirred into yogurt.',
        'Aplastadas entre dos dedos, o mezcladas con yogur.',
      ],
      9: ['Whole when soft, cut in half when large.', 'Enteras si están blandas, por la mitad si son grandes.'],
      12: ['Whole, perhaps popped on a fingertip.', 'Enteras, quizá puestas en la punta de un dedo.'],
    },
  },

  grape: {
    called: 'grapes',
    when: [
      'From about 9 months, always cut lengthwise into quarters.',
      'Desde los 9 meses aproximadamente, siempre cortada en cuartos a lo largo.',
    ],
    healthy: [
      'Mostly water and natural sugar, with a little vitamin K. A treat on a warm day rather than a daily need.',
      'Es sobre todo agua y azúcar natural, con algo de vitamina K. Un gusto para un día de calor, no una necesidad diaria.',
    ],
    hazard: [
      '**Very high when whole.** A grape is just the size and shape to seal a small airway, and hard to dislodge. Cut every grape lengthwise into quarters until the age of 5, also at parties.{{footnote-food-choking}}{{footnote-food-feeding}}\n\n{{{image-food-cut-lengthwise}}}',
      '**Muy alto si está entera.** Tiene el tamaño y la forma justos para tapar una vía aérea pequeña, y es difícil de expulsar. Corta cada uva en cuartos a lo largo hasta los 5 años, también en las fiestas.{{footnote-food-choking}}{{footnote-food-feeding}}\n\n{{{image-food-cut-lengthwise}}}',
    ],
    warnings: [
      [
        'Whole grapes are among the most dangerous foods for young children. Cut every grape lengthwise into quarters until the age of 5, and teach the people who look after your child to do the same.',
        'Las uvas enteras están entre los alimentos más peligrosos en la primera infancia. Corta cada una en cuartos a lo largo hasta los 5 años y pide lo mismo a quienes cuidan de tu peque.',
      ],
      ['Take out the seeds as well.', 'Quita también las semillas.'],
    ],
    ages: {
      9: [
        'Seedless, in quarters cut lengthwise; peel thick skins.',
        'Sin semillas, en cuartos a lo largo; pela las de piel gruesa.',
      ],
      18: ['Quartered lengthwise.', 'En cuartos a lo largo.'],
      48: [
        'Still quartered lengthwise until 5, eaten sitting down.',
        'Aún en cuartos a lo largo hasta los 5 años, y sin levantarse de la mesa.',
      ],
    },
  },

  orange: {
    called: 'oranges',
    when: [
      "From 6 months, peeled and without pips. Choose the fruit, not the juice: babies don't need juice before their first birthday.",
      'Desde los 6 meses, pelada y sin semillas. Elige la fruta y no el jugo: antes del año no hace falta jugo.',
    ],
    healthy: [
      'The classic source of vitamin C, with folate as well.',
      'La fuente clásica de vitamina C, y también aporta folato.',
    ],
    hazard: [
      'The membrane is tough to chew. Cut it away, or open each segment.',
      'La telilla es difícil de masticar. Retírala o abre cada gajo.',
    ],
    allergy: [
      'Allergy is rare. The acid may redden the mouth or the diaper area for a day.',
      'La alergia es rara. El ácido puede enrojecer la boca o la zona del pañal un día.',
    ],
    ages: {
      6: [
        'A thick, peeled wheel to suck on, taken away once it tears.',
        'Una rueda gruesa pelada para chupar, que se retira cuando se rompe.',
      ],
      9: ['Segments without membrane, in small pieces.', 'Gajos sin telilla, en trocitos.'],
      18: ['Segments cut in half.', 'Gajos partidos por la mitad.'],
    },
  },

  mandarin: {
    called: 'mandarins',
    when: ['From 6 months, without skin, pips and membrane.', 'Desde los 6 meses, sin piel, semillas ni telilla.'],
    healthy: [
      "Sweet, easy to take along, and a good share of the day's vitamin C.",
      'Dulce, fácil de llevar y con buena parte de la vitamina C del día.',
    ],
    hazard: [
      'Whole segments are slippery little parcels. Open them and cut them small.',
      'Los gajos enteros resbalan. Ábrelos y córtalos pequeños.',
    ],
    ages: {
      6: ['Crushed in yogurt, or the opened pulp from a spoon.', 'Aplastada en yogur, o la pulpa abierta con cuchara.'],
      9: ['Opened segments in two or three pieces.', 'Gajos abiertos en dos o tres trozos.'],
      18: ['Whole opened segments.', 'Gajos abiertos enteros.'],
    },
  },

  cherry: {
    called: 'cherries',
    when: ['From about 9 months, pitted and cut up.', 'Desde los 9 meses aproximadamente, sin hueso y cortada.'],
    healthy: [
      'Cherries bring potassium, vitamin C and a deep red that stains everything but harms nothing.',
      'Aportan potasio, vitamina C y un rojo que lo mancha todo sin hacer daño.',
    ],
    hazard: [
      'High when whole: round, firm and with a pit inside. Pit them and cut them into quarters until 5 years.',
      'Alto si está entera: redonda, firme y con hueso. Quítalo y córtala en cuartos hasta los 5 años.',
    ],
    ages: {
      9: ['Pitted and finely chopped, or cooked into a sauce.', 'Sin hueso y muy picada, o cocida en salsa.'],
      12: ['Pitted and quartered.', 'Sin hueso y en cuartos.'],
      48: [
        'Still pitted and quartered until 5, at the table.',
        'Aún sin hueso y en cuartos hasta los 5 años, en la mesa.',
      ],
    },
  },

  lemon: {
    when: [
      'From 6 months as a seasoning. A few drops wake up fish, beans and avocado without salt.',
      'Desde los 6 meses como aliño. Unas gotas animan el pescado, las legumbres y el aguacate sin usar sal.',
    ],
    healthy: ['A little vitamin C in every squeeze.', 'Un poco de vitamina C en cada gota.'],
    hazard: [
      'Take out the pips. A wedge is for tasting, in your hand, not for biting off.',
      'Quita las semillas. Un gajo es para probar, en tu mano, no para arrancar trozos.',
    ],
    ages: {
      6: [
        'Juice or finely grated zest in other food. Or let your baby lick a wedge and enjoy the face.',
        'Jugo o ralladura fina en otros platos. O deja que lama un gajo y disfruta de la cara que pone.',
      ],
      12: ['In dressings and sauces.', 'En aliños y salsas.'],
    },
  },

  coconut: {
    when: [
      'From 6 months as unsweetened coconut milk, or as finely ground flakes. Not as a drink in place of milk.',
      'Desde los 6 meses como leche de coco sin azúcar o en copos molidos. No como bebida en lugar de la leche.',
    ],
    healthy: [
      'Rich in energy and saturated fat, with some iron and manganese. Good in a curry, not in every meal.',
      'Aporta mucha energía y grasa saturada, con algo de hierro y manganeso. Bien en un curry, no en cada comida.',
    ],
    hazard: [
      'Fresh pieces and large flakes are hard and chewy. Grind them until your child is 4.',
      'Los trozos frescos y las láminas grandes son duros. Muélelos hasta los 4 años.',
    ],
    allergy: [
      'Coconut allergy is rare. Coconut is a palm fruit, but some labels list it with tree nuts: if your baby has a nut allergy, ask your doctor first.',
      'La alergia al coco es rara. Es el fruto de una palmera, aunque algunas etiquetas lo agrupan con los frutos secos: si tu bebé es alérgico a ellos, habla antes con tu pediatra.',
    ],
    ages: {
      6: [
        'Coconut milk in porridge or stews; ground flakes as a coating for slippery fruit.',
        'Leche de coco en papillas o guisos; coco molido para rebozar fruta que resbala.',
      ],
      12: ['Finely shredded in pancakes and granola.', 'Rallado fino en panqueques y granola.'],
      48: ['Thin slices of fresh coconut.', 'Láminas finas de coco fresco.'],
    },
  },

  date: {
    called: 'dates',
    when: [
      'From about 12 months. Dates are natural, but nearly all sugar.',
      'Desde los 12 meses aproximadamente. Es natural, pero casi todo azúcar.',
    ],
    healthy: [
      'Fiber, potassium and a lot of sweetness: a teaspoon of date paste is plenty for a tray of muffins.',
      'Fibra, potasio y mucho dulzor: una cucharadita de pasta de dátil basta para una bandeja de muffins.',
    ],
    hazard: [
      'High when whole: sticky, chewy and with a long pit. Soak and mash them.',
      'Alto si está entero: pegajoso, correoso y con un hueso largo. Remójalo y machácalo.',
    ],
    ages: {
      12: [
        'Soaked, pitted and mashed to a paste, in baking or porridge.',
        'Remojado, sin hueso y hecho pasta, en repostería o papilla.',
      ],
      24: ['Finely chopped, and teeth brushed afterwards.', 'Muy picado, y después a lavarse los dientes.'],
    },
  },

  raisin: {
    called: 'raisins',
    when: [
      'From about 18 months, soaked until plump and chopped.',
      'Desde los 18 meses aproximadamente, remojada y picada.',
    ],
    healthy: [
      'A little iron and fiber in a lot of sugar that clings to teeth. Serve raisins with a meal, not all day long.',
      'Algo de hierro y fibra, y mucho azúcar que se pega a los dientes. Sírvelas con la comida, no a todas horas.',
    ],
    hazard: [
      'Dry raisins are chewy and clump together. Soak them in warm water for ten minutes and chop them.',
      'Secas son correosas y se apelmazan. Remójalas diez minutos en agua tibia y pícalas.',
    ],
    warnings: [
      [
        'Not before 18 months, and soaked and chopped until your child chews well.',
        'No antes de los 18 meses; remojadas y picadas hasta que mastique bien.',
      ],
    ],
    ages: {
      18: ['Soaked and chopped in oatmeal or rice.', 'Remojadas y picadas en avena o arroz.'],
      48: ['A few soaked raisins, whole, at the table.', 'Unas pocas, remojadas y enteras, en la mesa.'],
    },
  },

  tomato: {
    called: 'tomatoes',
    when: ['From 6 months, raw or cooked.', 'Desde los 6 meses, crudo o cocido.'],
    healthy: [
      'Vitamin C and lycopene, which the body takes up best from tomato cooked with a little oil.',
      'Vitamina C y licopeno, que se absorbe mejor cocido con un poco de aceite.',
    ],
    hazard: [
      'Cherry tomatoes are as risky as grapes: cut them lengthwise into quarters until 5.{{footnote-food-choking}}',
      'El tomate cherry es tan peligroso como la uva: córtalo en cuartos a lo largo hasta los 5 años.{{footnote-food-choking}}',
    ],
    allergy: [
      'Redness around the mouth is mostly the acid, not an allergy.',
      'El enrojecimiento alrededor de la boca suele ser por el ácido, no por alergia.',
    ],
    ages: {
      6: [
        'A quarter of a large, ripe tomato to hold, without loose skin, or sauce without salt.',
        'Un cuarto de tomate grande y maduro para sostener, sin piel suelta, o salsa sin sal.',
      ],
      9: ['Thin, small pieces; quartered cherry tomatoes.', 'Trozos pequeños y finos; cherry en cuartos.'],
      18: ['Slices and wedges.', 'Rodajas y gajos.'],
    },
  },
} satisfies Record<string, Page>
