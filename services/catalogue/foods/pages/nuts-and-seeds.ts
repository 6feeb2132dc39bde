/*
 * Builds the pages for nuts and seeds, plus a small separate group with honey and dark chocolate.
 * The pairs and age steps shared by nuts are declared first, nut() merges them with what is
 * particular to one nut, and nutsAndSeeds collects the results. The order matters: nut() is a
 * const arrow function called while nutsAndSeeds is being built, so it and the constants it reads
 * must already be initialized. Mixed nuts and the seeds are written out as plain objects because
 * the defaults for a single nut don't fit them, though mixed nuts borrows the shared hazard text.
 */
import type { Pair } from '../facts'
import type { Page } from '../page'
import { served } from '../served'

/** No nut is served whole before 4 years; what differs is said by each of them. */
const nutHazard: Pair = [
  '**Very high when whole, chopped or in thick spoonfuls of butter.** Serve it ground to a fine powder, or as smooth butter thinned until it drips.{{footnote-food-choking}}',
  '**Muy alto entero, troceado o en cucharadas espesas de crema.** Sírvelo molido muy fino, o en crema suave diluida hasta que gotee.{{footnote-food-choking}}',
]
/**
 * Keys are ages in months, so 48 is the 4 years of the hazard text, and the two must change
 * together. Nothing stands between 12 and 48 on purpose of the wording: at 30 months the advice is
 * still a thin spread or fine powder, not pieces. Integer-like keys are enumerated in ascending
 * order by JavaScript, however they are written here. The same object is handed to each nut that
 * brings no ages of its own, peanut included, so changing it at run time for one nut would change
 * it for the others; to vary one, pass a full ages object to nut().
 */
const nutAges: Page['ages'] = {
  6: [
    'Stir a teaspoon of smooth butter into warm porridge, yogurt or fruit, or thin it with warm water, breast milk or formula.',
    'Mezcla una cucharadita de crema suave en papilla tibia, yogur o fruta, o dilúyela con agua tibia, leche materna o fórmula.',
  ],
  12: [
    'Spread very thinly on strips of toast, or finely ground in pancakes and muffins.',
    'En una capa muy fina sobre tiras de pan tostado, o molido fino en panqueques y muffins.',
  ],
  48: ['Whole, sitting at the table, for a child who chews well.', 'Entero, en la mesa, si ya mastica bien.'],
}
/**
 * Default timing for nuts without special advice, such as almond or hazelnut. Peanut replaces it
 * to add the reason for offering it early, and the Brazil nut replaces it because a weekly pinch
 * is its limit, where this text encourages regular servings. A new nut that has an upper limit
 * therefore needs its own when, or the page would invite more than its warning allows. The start
 * at 6 months has to match the first key of nutAges.
 */
const nutWhen: Pair = [
  'From 6 months, as smooth butter without salt or sugar, or finely ground. Once tolerated, offer it every week.',
  'Desde los 6 meses, en crema suave sin sal ni azúcar, o molido muy fino. Cuando lo tolere, ofrécelo cada semana.',
]
/**
 * One warning as a pair, not a list: nut() wraps it in an array, since a page can carry several.
 * It is kept under its own name so that an entry with an extra warning can list it again, as the
 * Brazil nut does. Peanut has a separate version that names peanuts, so a change to the advice on
 * thinning has to be made there too, and in the shared hazard text, which gives the same test of
 * butter that drips.
 */
const nutWarning: Pair = [
  'Never offer whole or chopped nuts or spoonfuls of thick nut butter: both can block a small airway. Thin the butter until it drips from the spoon.',
  'Nunca ofrezcas frutos secos enteros o troceados ni cucharadas de crema espesa: ambos pueden tapar una vía aérea pequeña. Dilúyela hasta que gotee de la cuchara.',
]
/**
 * Fills a page with the shared nut texts, then spreads more last so that its fields win. The merge
 * is shallow: a field in more replaces the default as a whole. Passing warnings with one new pair
 * would drop nutWarning, and passing ages with 6 and 12, as the Brazil nut does, leaves no step at
 * 48. With more omitted, the empty object changes nothing; a key present with the value undefined
 * would still overwrite its default. The outer object and the warnings array are new on each call,
 * while the pairs and nutAges inside them are shared references.
 */
const nut = (called: string, healthy: Pair, more: Partial<Page> = {}): Page => ({
  called,
  when: nutWhen,
  healthy,
  hazard: nutHazard,
  warnings: [nutWarning],
  ages: nutAges,
  ...more,
})

/**
 * Entries made by nut() have the type Page, so their optional fields may be undefined to the type
 * checker, while plain ones keep their literal shape. Some facts are stated twice: cashew and
 * pistachio carry the same allergy text, as do walnut and pecan, so edit them in pairs. Peanut's
 * first serving is 2 teaspoons of butter to 2 of water in both faq and recipe. For the Brazil nut,
 * a quarter a week holds for the first year, and the step at 12 months raises it to half. Spanish
 * texts also list regional names, which have no English counterpart to translate back.
 */
export const nutsAndSeeds = {
  peanut: nut(
    'peanuts',
    [
      'Protein, good fats, folate and vitamin E. Choose smooth butter made of peanuts alone.{{footnote-food-composition}}',
      'Proteína, grasas buenas, folato y vitamina E. Elige crema suave hecha solo de maní.{{footnote-food-composition}}',
    ],
    {
      when: [
        'From 6 months, as thinned smooth peanut butter or peanut powder. Offering peanut early and every week lowers the risk of a peanut allergy.{{footnote-food-early-allergens}}',
        'Desde los 6 meses, en crema suave diluida o en polvo. Ofrecerlo pronto y cada semana reduce el riesgo de alergia al maní.{{footnote-food-early-allergens}}',
      ],
      allergy: [
        'Peanut allergy is common and often lasts. **With severe eczema or an egg allergy, a test may have to come before the first taste.**',
        'La alergia al maní (cacahuate) es frecuente y suele durar. **Con eccema grave o alergia al huevo, quizá haga falta una prueba de alergia antes del primer bocado.**',
      ],
      warnings: [
        [
          'Never offer whole peanuts or spoonfuls of thick peanut butter: both can block a small airway. Thin the butter until it drips from the spoon.',
          'Nunca ofrezcas maní entero ni cucharadas de crema espesa: ambos pueden tapar una vía aérea pequeña. Dilúyela hasta que gotee de la cuchara.',
        ],
      ],
      faq: [
        {
          question: ['How much for the first time?', '¿Cuánto la primera vez?'],
          answer: [
            "Mix 2 teaspoons of smooth peanut butter with 2 teaspoons of warm water. Give the tip of a spoon, wait ten minutes and, if all is well, offer the rest at your baby's pace.",
            'Mezcla 2 cucharaditas de crema de maní con 2 de agua tibia. Da la punta de una cuchara, espera diez minutos y, si todo va bien, ofrece el resto a su ritmo.',
          ],
        },
        {
          question: ['And afterwards?', '¿Y después?'],
          answer: [
            'About 2 teaspoons, two or three times a week, help the body to go on tolerating it.',
            'Unas 2 cucharaditas, dos o tres veces por semana, ayudan a que su cuerpo lo siga tolerando.',
          ],
        },
      ],
      videos: ['video-food-allergens'],
      pictures: [
        {
          icons: [served.peanut],
          caption: ['Thinned and stirred into oatmeal', 'Diluida y mezclada con avena'],
        },
      ],
      recipe: {
        title: ['Thinned peanut butter', 'Crema de maní diluida'],
        icons: [served.peanut, 'jar'],
        yield: ['1 baby portion', '1 porción para bebé'],
        cookingTime: ['2 minutes', '2 minutos'],
        ageSuggestion: ['6 months +', '6 meses +'],
        ingredients: [
          '- 2 teaspoons smooth peanut butter\n- 2 teaspoons warm water, breast milk or formula',
          '- 2 cucharaditas de crema suave de maní\n- 2 cucharaditas de agua tibia, leche materna o fórmula',
        ],
        directions: [
          '1. Stir until smooth and runny.\n2. Let it cool, and mix with mashed fruit if you like.',
          '1. Remueve hasta que quede líquida y sin grumos.\n2. Deja entibiar y mezcla con fruta machacada si quieres.',
        ],
        flavorPairings: ['Banana, oats, sweet potato.', 'Plátano, avena, batata.'],
      },
      tips: [
        'Stir a new jar well and keep it in the refrigerator upside down: the oil stays mixed in.\n\n{{{accordion-food-first-allergen}}}',
        'Remueve bien el frasco nuevo y guárdalo boca abajo en el refrigerador: así el aceite no se separa.\n\n{{{accordion-food-first-allergen}}}',
      ],
      reviewed: true,
    },
  ),
  almond: nut('almonds', [
    "Vitamin E, calcium and good fats. Almond drinks hold few almonds and don't replace milk.",
    'Vitamina E, calcio y grasas buenas. Las bebidas de almendra llevan poca almendra y no reemplazan la leche.',
  ]),
  cashew: nut(
    'cashews',
    ['Creamy and mild, with iron, zinc and magnesium.', 'Cremoso y suave, con hierro, zinc y magnesio.'],
    {
      allergy: [
        'Babies who react to cashew nearly always react to pistachio too.',
        'Quien reacciona al anacardo (también llamado marañón, castaña de cajú o nuez de la India) casi siempre reacciona también al pistacho.',
      ],
    },
  ),
  walnut: nut(
    'walnuts',
    [
      'The nut with most plant omega-3. Its skin is bitter: grind it with something sweet, such as banana.',
      'La que más omega-3 vegetal tiene. Su piel amarga: muélela con algo dulce, como plátano.',
    ],
    {
      allergy: [
        'Babies who react to walnut often react to pecan too.',
        'Quien reacciona a la nuez de nogal (o de Castilla) suele reaccionar también a la nuez pecana. En las etiquetas, cualquiera de las dos puede llamarse solo “nuez”.',
      ],
    },
  ),
  pecan: nut(
    'pecans',
    ['Sweet and buttery, with good fats and zinc.', 'Dulce y mantecosa, con grasas buenas y zinc.'],
    {
      allergy: [
        'Babies who react to walnut often react to pecan too.',
        'Quien reacciona a la nuez de nogal (o de Castilla) suele reaccionar también a la nuez pecana. En las etiquetas, cualquiera de las dos puede llamarse solo “nuez”.',
      ],
    },
  ),
  hazelnut: nut('hazelnuts', [
    'Vitamin E and folate. Chocolate spreads are mostly sugar: choose pure hazelnut butter.',
    'Vitamina E y folato. Las cremas con chocolate son sobre todo azúcar: elige la de avellana pura.',
  ]),
  pistachio: nut(
    'pistachios',
    [
      'Protein, vitamin B6 and a lovely green. Buy them unsalted.',
      'Proteína, vitamina B6 y un verde precioso. Cómpralo sin sal.',
    ],
    {
      allergy: [
        'Babies who react to cashew nearly always react to pistachio too.',
        'Quien reacciona al anacardo (también llamado marañón, castaña de cajú o nuez de la India) casi siempre reacciona también al pistacho.',
      ],
    },
  ),
  'brazil-nut': nut(
    'Brazil nuts',
    [
      'By far the food with most selenium: for a baby a quarter of a nut, ground, is enough for a week.',
      'Es, con mucho, el alimento con más selenio: para un bebé basta un cuarto de nuez molida por semana.',
    ],
    {
      when: [
        'From 6 months, finely ground and only a pinch, once a week.',
        'Desde los 6 meses, molida muy fina y solo una pizca, una vez por semana.',
      ],
      warnings: [
        nutWarning,
        [
          'Too much selenium is harmful. Offer no more than a quarter of a nut a week in the first year.',
          'Demasiado selenio hace daño. Durante el primer año, no más de un cuarto de nuez por semana.',
        ],
      ],
      ages: {
        6: ['A pinch of finely ground nut in porridge.', 'Una pizca de nuez molida muy fina en la papilla.'],
        12: ['Half a nut a week, finely ground.', 'Media nuez por semana, molida muy fina.'],
      },
    },
  ),
  'mixed-nuts': {
    when: [
      'Not before 4 years, and only when every nut in the mix has been tried on its own.',
      'No antes de los 4 años, y solo cuando se haya probado cada uno por separado.',
    ],
    healthy: [
      'Good fats, protein and minerals. Buy them unsalted and without sugar coating.',
      'Grasas buenas, proteína y minerales. Cómpralos sin sal ni azúcar.',
    ],
    hazard: nutHazard,
    warnings: [
      [
        'Whole nuts are a choking hazard before 4 years. For a baby, use a smooth butter of a single nut.',
        'Los frutos secos enteros pueden causar atragantamiento antes de los 4 años. Para un bebé, usa crema suave de un solo fruto seco.',
      ],
    ],
    ages: { 48: ['A few at a time, sitting at the table.', 'Unos pocos cada vez, en la mesa.'] },
  },
  sesame: {
    when: ['From 6 months, as tahini or ground seeds.', 'Desde los 6 meses, en tahini o molido.'],
    healthy: [
      'Calcium, iron and good fats, which the body takes up far better from ground seeds.',
      'Calcio, hierro y grasas buenas, que se absorben mucho mejor si está molido. En muchos países se llama ajonjolí.',
    ],
    hazard: [
      'Tahini is as sticky as nut butter: thin it.',
      'El tahini es tan pegajoso como la crema de frutos secos: dilúyelo.',
    ],
    ages: {
      6: [
        'Half a teaspoon of tahini thinned into yogurt, vegetables or fruit.',
        'Media cucharadita de tahini diluido en yogur, verduras o fruta.',
      ],
      9: ['In hummus without salt.', 'En hummus sin sal.'],
      12: ['Ground seeds in pancakes and bread.', 'Semillas molidas en panqueques y pan.'],
    },
  },
  chia: {
    when: [
      'From 6 months, soaked, half a teaspoon at a time.',
      'Desde los 6 meses, remojada, media cucharadita cada vez.',
    ],
    healthy: [
      'Plant omega-3, calcium and so much fiber that a little does a lot.',
      'Omega-3 vegetal, calcio y tanta fibra que un poco hace mucho.',
    ],
    hazard: [
      'Dry seeds swell in the throat. Soak them for 15 minutes.',
      'Seca se hincha en la garganta. Remójala 15 minutos.',
    ],
    ages: {
      6: ['Soaked in porridge, yogurt or mashed berries.', 'Remojada en papilla, yogur o frutos rojos machacados.'],
      12: ['As a soft pudding with milk and fruit.', 'En un pudín suave con leche y fruta.'],
    },
  },
  flaxseed: {
    when: [
      'From 6 months, freshly ground, half a teaspoon a day.',
      'Desde los 6 meses, recién molida, media cucharadita al día.',
    ],
    healthy: [
      'Omega-3 and fiber that help with constipation. Whole seeds pass through unused.',
      'Omega-3 y fibra que ayudan contra el estreñimiento. Entera pasa sin aprovecharse.',
    ],
    hazard: ['None when ground and moist.', 'Ninguno si está molida y húmeda.'],
    ages: {
      6: ['Ground, stirred into porridge.', 'Molida, mezclada en la papilla.'],
      12: ['In pancakes, muffins and patties.', 'En panqueques, muffins y tortitas de verdura.'],
    },
  },
  'pumpkin-seed': {
    called: 'pumpkin seeds',
    when: ['From 6 months, ground or as butter.', 'Desde los 6 meses, molida o en crema.'],
    healthy: [
      'Iron, zinc and magnesium without the usual allergens.',
      'Hierro, zinc y magnesio sin los alérgenos habituales.',
    ],
    hazard: [
      'Whole seeds are a choking hazard until 4 years.',
      'Enteras pueden causar atragantamiento hasta los 4 años.',
    ],
    ages: {
      6: ['Ground, as a coating for slippery fruit.', 'Molida, para rebozar fruta que resbala.'],
      12: ['Thinly spread seed butter.', 'Crema de semillas en capa fina.'],
    },
  },
} satisfies Record<string, Page>

/**
 * Neither entry uses the nut defaults, so each states its own limits. Honey has no ages key below
 * 12, which keeps the list in line with the ban in when and warnings; adding a step at 6 or 9
 * would contradict both. Its step at 24 follows from the healthy text, which rules out a need for
 * added sugar until 2 years, so before that a trace in baking is the most it suggests. Dark
 * chocolate starts at 24 in grated form and reaches a thin piece at 48, because its hazard lies in
 * hard pieces.
 */
export const other = {
  honey: {
    when: [
      'From 12 months, never before: not raw, not cooked, not in baking.',
      'Desde los 12 meses, nunca antes: ni cruda, ni cocinada, ni en repostería.',
    ],
    healthy: [
      'Honey is sugar with a lovely taste. Until 2 years your child needs no added sugar at all.',
      'La miel es azúcar con un sabor precioso. Hasta los 2 años no hace falta azúcar añadido.',
    ],
    hazard: ['Thick honey is sticky: spread it thinly.', 'La miel espesa es pegajosa: úntala en capa fina.'],
    warnings: [
      [
        'Never offer honey before 12 months. It can carry spores that cause infant botulism, a rare but serious illness that weakens the muscles.{{footnote-food-botulism}}',
        'Nunca ofrezcas miel antes de los 12 meses. Puede llevar esporas que causan botulismo infantil, una enfermedad rara pero grave que debilita los músculos.{{footnote-food-botulism}}',
      ],
    ],
    ages: {
      12: ['A trace in baking, if at all.', 'Un toque en repostería, si acaso.'],
      24: ['A thin layer on toast, now and then.', 'Una capa fina en pan tostado, de vez en cuando.'],
    },
  },
  'dark-chocolate': {
    when: ['From about 2 years, as a treat.', 'Desde los 2 años aproximadamente, como gusto ocasional.'],
    healthy: [
      "Some iron, with added sugar and a little caffeine. Small children don't miss what they don't know.",
      'Algo de hierro, con azúcar añadido y un poco de cafeína. No se echa de menos lo que no se conoce.',
    ],
    hazard: [
      'Hard pieces are a choking hazard: melt or grate it.',
      'Los trozos duros pueden causar atragantamiento: fúndelo o rállalo.',
    ],
    allergy: [
      'Many bars hold soy and traces of milk and nuts. Read the label each time.',
      'Muchas tabletas llevan soya y trazas de leche y frutos secos. Lee siempre la etiqueta.',
    ],
    ages: {
      24: ['Grated over fruit or yogurt.', 'Rallado sobre fruta o yogur.'],
      48: ['A small, thin piece.', 'Un trozo pequeño y fino.'],
    },
  },
} satisfies Record<string, Page>
