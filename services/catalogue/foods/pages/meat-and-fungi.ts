/*
 * Holds feeding advice for meats and mushrooms as one constant object that maps a food's key to
 * its page. Nothing is computed here, and the single import is a type that disappears at compile
 * time, so loading the module does no more than build the object. Reader-facing text comes in
 * pairs, English first and Spanish second, and position alone tells the languages apart. An entry
 * moves from general advice on timing, benefit and hazard to ages, where the keys are months and
 * the values say how to serve the food from then on.
 */
import type { Page } from '../page'

/**
 * Using satisfies checks each entry against Page yet keeps the exact keys in the type; a
 * misspelled food key still passes, since any string is allowed. The lowest ages key has to agree
 * with the start named in when: shiitake says about 9 months and begins at 9, cured-ham says about
 * 3 years and begins at 36. Steps may be skipped, as beef goes from 9 to 18. Limits are repeated
 * in prose, so a new weekly amount for beef-liver means editing when and warnings together, in
 * both languages. A single warning still needs double brackets, because warnings is a list of
 * pairs.
 */
export const meatAndFungi = {
  chicken: {
    when: [
      'From 6 months. Dark meat from the thigh is juicier and richer in iron than breast.',
      'Desde los 6 meses. El muslo es más jugoso y tiene más hierro que la pechuga.',
    ],
    healthy: [
      'Protein, zinc, B vitamins and iron in a form that babies take up well. It also helps them use the iron of the beans and vegetables beside it.{{footnote-food-iron}}',
      'Proteína, zinc, vitaminas B y un hierro que se absorbe bien. Ayuda además a aprovechar el hierro de las legumbres y verduras que lo acompañan.{{footnote-food-iron}}',
    ],
    hazard: [
      'Dry, stringy pieces are hard to chew. Keep the meat moist, cut across the grain, and take off skin, gristle and small bones.{{footnote-food-choking}}',
      'Los trozos secos y fibrosos son difíciles de masticar. Mantén la carne jugosa, corta a través de la fibra y quita piel, cartílago y huesos pequeños.{{footnote-food-choking}}',
    ],
    faq: [
      {
        question: ['How do I know that it is cooked through?', '¿Cómo sé que está bien hecho?'],
        answer: [
          'At 74 °C (165 °F) in the thickest part, with clear juices and no pink.',
          'Cuando llega a 74 °C en la parte más gruesa, el jugo sale claro y no queda nada rosado.',
        ],
      },
      {
        question: ['My baby sucks the meat and spits it out.', 'Mi bebé chupa la carne y la escupe.'],
        answer: [
          'That counts: the juices already carry some iron. Chewing comes with practice.',
          'También cuenta: los jugos ya llevan algo de hierro. Masticar llega con la práctica.',
        ],
      },
    ],
    videos: ['video-food-chicken'],
    ages: {
      6: [
        'A cooked drumstick without skin, loose gristle and the thin bone, to hold and suck; or finely minced in mash.',
        'Un muslito cocido sin piel, cartílago suelto ni el hueso fino, para sostener y chupar; o muy picado en puré.',
      ],
      9: [
        'Shredded and moistened with broth, or soft meatballs cut up.',
        'Desmenuzado y humedecido con caldo, o albóndigas blandas en trozos.',
      ],
      12: ['Small pieces with a fork.', 'Trozos pequeños con tenedor.'],
      18: ['Thin strips to bite from.', 'Tiras finas para morder.'],
    },
    pictures: [
      {
        icons: ['poultry-leg', 'carrot'],
        caption: ['With soft carrot and its broth', 'Con zanahoria blanda y su caldo'],
      },
    ],
    recipe: {
      title: ['Chicken and apple meatballs', 'Albóndigas de pollo y manzana'],
      icons: ['poultry-leg', 'red-apple'],
      yield: ['16 small meatballs', '16 albóndigas pequeñas'],
      cookingTime: ['25 minutes', '25 minutos'],
      ageSuggestion: ['9 months +', '9 meses +'],
      ingredients: [
        '- 300 g minced chicken thigh\n- 1 apple, finely grated\n- 2 tablespoons ground oats',
        '- 300 g de muslo de pollo picado\n- 1 manzana rallada fina\n- 2 cucharadas de avena molida',
      ],
      directions: [
        '1. Mix everything and shape small ovals.\n2. Bake at 200 °C (400 °F) for 15 minutes, until no pink is left.\n3. Cut into quarters to serve.',
        '1. Mezcla todo y forma óvalos pequeños.\n2. Hornea 15 minutos a 200 °C, hasta que no quede nada rosado.\n3. Sirve en cuartos.',
      ],
      flavorPairings: ['Coconut milk, lemon, pumpkin, rice.', 'Leche de coco, limón, calabaza, arroz.'],
    },
    tips: [
      'Poach two thighs at once: shredded chicken keeps for two days in its broth.',
      'Cuece dos muslos a la vez: desmenuzado se conserva dos días en su caldo.',
    ],
    reviewed: true,
  },
  beef: {
    when: [
      'From 6 months, as one of the first sources of iron.',
      'Desde los 6 meses, entre las primeras fuentes de hierro.',
    ],
    healthy: [
      "Iron, zinc and vitamin B12, just when a baby's own stores run low.{{footnote-food-iron}}",
      'Hierro, zinc y vitamina B12, justo cuando las reservas del bebé se agotan.{{footnote-food-iron}}',
    ],
    hazard: [
      'Cubes of steak are hard to chew. Mince it, braise it soft, or offer a strip too big to bite through.',
      'Los cubos de filete son difíciles de masticar. Pícala, guísala hasta que esté tierna u ofrece una tira que no pueda partir.',
    ],
    ages: {
      6: [
        'A thick strip of tender beef to suck on, or minced in mash.',
        'Una tira gruesa y tierna para chupar, o picada en puré.',
      ],
      9: ['Minced in sauce, or soft meatballs cut up.', 'Picada en salsa, o albóndigas blandas en trozos.'],
      18: ['Thin slices cut across the grain.', 'Láminas finas cortadas a través de la fibra.'],
    },
  },
  pork: {
    when: [
      'From 6 months, fresh and cooked through. Sausages, bacon and ham are too salty.',
      'Desde los 6 meses, fresco y bien hecho. Las salchichas, el tocino y el jamón tienen demasiada sal.',
    ],
    healthy: ['Protein, vitamin B1, zinc and some iron.', 'Proteína, vitamina B1, zinc y algo de hierro.'],
    hazard: ['Lean pork dries out quickly: braise it and shred it.', 'El magro se seca pronto: guísalo y desmenúzalo.'],
    ages: {
      6: [
        'Slow-cooked and shredded into mash, or a meaty rib bone without loose bits.',
        'Guisado y deshilachado en puré, o una costilla carnosa sin trozos sueltos.',
      ],
      9: ['Moist shreds.', 'Hebras jugosas.'],
      12: ['Small, tender pieces.', 'Trozos pequeños y tiernos.'],
    },
  },
  turkey: {
    when: ['From 6 months. Fresh turkey, not cold cuts.', 'Desde los 6 meses. Fresco, no en fiambre.'],
    healthy: [
      'Lean protein with iron and zinc, above all in the dark meat.',
      'Proteína magra con hierro y zinc, sobre todo en la carne oscura.',
    ],
    hazard: ['Keep it moist and shred it finely.', 'Mantenlo jugoso y desmenúzalo bien.'],
    ages: {
      6: ['Minced in vegetables, or soft patties in strips.', 'Picado con verduras, o en tiras de tortita blanda.'],
      9: ['Moist shreds or small meatballs, cut up.', 'Hebras jugosas o albóndigas en trozos.'],
      12: ['Small pieces with a fork.', 'Trozos pequeños con tenedor.'],
    },
  },
  lamb: {
    when: ['From 6 months, cooked until tender.', 'Desde los 6 meses, cocinado hasta que esté tierno.'],
    healthy: [
      'Among the meats richest in iron, zinc and vitamin B12.',
      'Entre las carnes con más hierro, zinc y vitamina B12.',
    ],
    hazard: [
      'Remove fat and gristle; mince or shred the rest.',
      'Quita la grasa y los nervios; pica o deshilacha el resto.',
    ],
    ages: {
      6: [
        'A chop bone with a little tender meat to gnaw on, or minced.',
        'Una chuleta con algo de carne tierna para roer, o picado.',
      ],
      9: ['Small, soft pieces from a stew.', 'Trozos pequeños y blandos de un guiso.'],
      12: ['Meatballs with mild spices.', 'Albóndigas con especias suaves.'],
    },
  },
  'beef-liver': {
    when: [
      'From 6 months, a spoonful at most once a week.',
      'Desde los 6 meses, una cucharada como máximo una vez por semana.',
    ],
    healthy: [
      'Few foods hold more iron. It holds so much vitamin A as well that more than a little each week is too much.',
      'Pocos alimentos tienen más hierro. Tiene también tanta vitamina A que más de un poco por semana es demasiado.',
    ],
    hazard: ['Low when soft; it turns rubbery if overcooked.', 'Bajo si está blando; demasiado hecho queda gomoso.'],
    warnings: [
      [
        'Liver is very high in vitamin A. Offer no more than a tablespoon, and only once a week.',
        'El hígado tiene muchísima vitamina A. Ofrece como máximo una cucharada, y solo una vez por semana.',
      ],
    ],
    ages: {
      6: [
        'Cooked through and mashed into vegetables, or thinly spread.',
        'Bien hecho y machacado con verduras, o untado en capa fina.',
      ],
      12: ['Finely chopped in meat sauce.', 'Muy picado en salsa de carne.'],
    },
  },
  'cured-ham': {
    when: [
      'From about 3 years, now and then and finely chopped.',
      'Desde los 3 años aproximadamente, de vez en cuando y muy picado.',
    ],
    healthy: [
      "Tasty but very salty: a thin slice can hold a small child's salt for the day. Fresh meat does more good.",
      'Sabroso pero muy salado: una rebanada fina puede tener la sal de todo el día. La carne fresca aporta más.',
    ],
    hazard: [
      'High in thin slices: they are tough and ball up in the throat.',
      'Alto en rebanadas finas: son correosas y se hacen bola en la garganta.',
    ],
    allergy: [
      'It can be: some hams are cured with milk, soy or wheat. Read the label.',
      'Puede serlo: algunos jamones se curan con leche, soya o trigo. Lee la etiqueta.',
    ],
    warnings: [['Too salty and too tough before 3 years.', 'Demasiado salado y correoso antes de los 3 años.']],
    ages: {
      36: ['Finely chopped, a teaspoon in an omelet or peas.', 'Muy picado, una cucharadita en omelette o guisantes.'],
    },
  },
  mushroom: {
    called: 'mushrooms',
    when: ['From 6 months, always cooked.', 'Desde los 6 meses, siempre cocinado.'],
    healthy: [
      'B vitamins, selenium and a savory taste that replaces salt.',
      'Vitaminas B, selenio y un sabor que reemplaza la sal.',
    ],
    hazard: ['Whole caps are rubbery: chop or slice them thinly.', 'Entero es gomoso: pícalo o córtalo fino.'],
    ages: {
      6: ['Finely chopped in sauce or egg.', 'Muy picado en salsa o huevo.'],
      9: ['Thin, soft slices, cut small.', 'Láminas finas y blandas, en trocitos.'],
      18: ['Sliced, in pasta and stews.', 'En láminas, con pasta o guisos.'],
    },
  },
  shiitake: {
    withoutPicture: true,
    when: [
      'From about 9 months, cooked well: raw shiitake can cause a rash.',
      'Desde los 9 meses aproximadamente, bien cocinado: crudo puede causar sarpullido.',
    ],
    healthy: [
      'A deep flavor for broths, with B vitamins and, when dried in the sun, vitamin D.',
      'Sabor profundo para caldos, con vitaminas B y, si se seca al sol, vitamina D.',
    ],
    hazard: [
      'The stems are too tough to chew. Use the caps, finely chopped.',
      'Los tallos son demasiado duros. Usa los sombreros, muy picados.',
    ],
    ages: {
      9: ['Finely chopped in soup or rice.', 'Muy picado en sopa o arroz.'],
      18: ['Thin, soft slices.', 'Láminas finas y blandas.'],
    },
  },
} satisfies Record<string, Page>
