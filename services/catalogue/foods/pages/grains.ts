/*
 * Holds the same kind of bilingual feeding guidance for grains and foods made from them, from
 * porridge to noodles, as one constant with no logic of its own. Entries range from a full page
 * with questions, pictures and a recipe, as for oats, to a few short notes and serving ages. The
 * earliest age key carries the starting age that the opening text states in words, so the two have
 * to change together. Where a food needs a stronger message, the entry adds a gluten statement or
 * a separate warning beside the usual hazard text. The page type is used only for checking and is
 * erased when compiled.
 */
import type { Page } from '../page'

/**
 * Starting ages differ here, so code can't count on a 6 key: tortilla and the noodles begin at 9,
 * and popcorn has only 48, which is 4 years times 12 months and matches its "Not before 4 years".
 * Barley goes from 6 straight to 12. Popcorn's warnings is a list of pairs, one level deeper than
 * hazard: warnings[0][1] is the Spanish text, while hazard[1] is already Spanish. The key
 * 'soy-egg-noodles' needs quotes and bracket access because of its hyphens. Optional fields such
 * as allergy, faq and recipe are left out rather than set empty, so test for them before reading.
 */
export const grains = {
  oat: {
    called: 'oats',
    when: [
      'From 6 months. A warm bowl of oatmeal is a calm start into solids and into the day.',
      'Desde los 6 meses. Un tazón tibio de avena es un comienzo tranquilo, de los sólidos y del día.',
    ],
    healthy: [
      'Oats give iron, zinc and a soluble fiber that keeps stools soft.{{footnote-food-iron}} Stir in fruit with vitamin C, such as strawberry, to make the most of the iron.{{footnote-food-composition}}',
      'Aporta hierro, zinc y una fibra soluble que mantiene blandas las heces.{{footnote-food-iron}} Añade fruta con vitamina C, como fresa, para aprovechar mejor el hierro.{{footnote-food-composition}}',
    ],
    hazard: [
      'Low when cooked soft. Thick, sticky oatmeal is hard to swallow: thin it with milk or water.',
      'Bajo si está bien cocida. La papilla muy espesa es difícil de tragar: aclárala con leche o agua.',
    ],
    allergy: [
      'Allergy to oats is rare, but oats are often milled beside wheat. If your baby has celiac disease or a wheat allergy, buy certified gluten-free oats and ask your doctor. Oats can also, seldom, cause FPIES.',
      'La alergia a la avena es rara, pero a menudo se muele junto al trigo. Si hay enfermedad celíaca o alergia al trigo, compra avena certificada sin gluten y habla con tu pediatra. En pocos casos puede causar FPIES.',
    ],
    faq: [
      {
        question: ['Rolled, quick or steel-cut?', '¿En copos, instantánea o cortada?'],
        answer: [
          'Quick and rolled oats cook soft in minutes. Steel-cut oats need longer and stay chewy; keep them for after 12 months. Skip sweetened sachets.',
          'La instantánea y los copos se ablandan en minutos. La cortada tarda más y queda firme: mejor después de los 12 meses. Evita los sobres azucarados.',
        ],
      },
      {
        question: ['With which milk?', '¿Con qué leche?'],
        answer: [
          "Breast milk, formula or water. A little cow's milk in cooking is fine from 6 months, as a drink only from 12.",
          'Materna, fórmula o agua. Un poco de leche de vaca para cocinar está bien desde los 6 meses; como bebida, solo desde los 12.',
        ],
      },
    ],
    ages: {
      6: [
        'Ground to a fine flour and cooked to a smooth porridge, on a preloaded spoon or for scooping by hand.',
        'Molida fina y cocida en papilla suave, en cuchara ya cargada o para comer con las manos.',
      ],
      9: [
        'Thicker oatmeal with mashed fruit, or baked into soft fingers.',
        'Papilla más espesa con fruta machacada, o en deditos horneados y blandos.',
      ],
      12: ['Overnight oats, pancakes, muffins without sugar.', 'Avena remojada, panqueques, muffins sin azúcar.'],
      18: ['Soft granola, without whole nuts.', 'Granola blanda, sin frutos secos enteros.'],
    },
    pictures: [{ icons: ['oat', 'strawberry'], caption: ['Oatmeal with strawberry', 'Avena con fresa'] }],
    recipe: {
      title: ['First oatmeal', 'Primera papilla de avena'],
      icons: ['oat', 'pear'],
      yield: ['1 baby portion', '1 porción para bebé'],
      cookingTime: ['6 minutes', '6 minutos'],
      ageSuggestion: ['6 months +', '6 meses +'],
      ingredients: [
        '- 2 tablespoons rolled oats, ground\n- 1/2 cup water\n- 1/4 ripe pear',
        '- 2 cucharadas de copos de avena molidos\n- 1/2 taza de agua\n- 1/4 de pera madura',
      ],
      directions: [
        '1. Simmer the oats in the water for 4 minutes, stirring.\n2. Mash in the pear. Let it cool and thin it with breast milk or formula.',
        '1. Cuece la avena en el agua 4 minutos, sin dejar de remover.\n2. Machaca la pera dentro. Deja entibiar y aclara con leche materna o fórmula.',
      ],
      flavorPairings: ['Apple, banana, cinnamon, peanut.', 'Manzana, plátano, canela, maní.'],
    },
    tips: [
      'Keep a jar of ground oats by the stove: it thickens soups and gives slippery fruit some grip.',
      'Ten a mano un frasco de avena molida: espesa sopas y evita que la fruta resbale.',
    ],
    reviewed: true,
  },
  rice: {
    when: [
      'From 6 months, soft and moist. Not the only grain: take turns with oats, quinoa and barley.',
      'Desde los 6 meses, blando y jugoso. Que no sea el único cereal: altérnalo con avena, quinoa y cebada.',
    ],
    healthy: [
      'Easy energy. Rice takes up arsenic from the soil, so vary grains, cook it in plenty of water that you pour away, and leave out rice drinks.',
      'Energía fácil. El arroz absorbe arsénico del suelo: varía los cereales, cuécelo en abundante agua y escúrrelo, y evita las bebidas de arroz.',
    ],
    hazard: [
      'Low. Loose grains may cause some coughing; sticky rice holds together better.',
      'Bajo. Los granos sueltos pueden hacer toser; el arroz meloso se maneja mejor.',
    ],
    allergy: [
      'Allergy is rare. Rice is, though, one of the foods behind FPIES, a delayed reaction with repeated vomiting two to four hours later.',
      'La alergia es rara. Sí es uno de los alimentos que causan FPIES, una reacción tardía con vómitos repetidos dos a cuatro horas después.',
    ],
    ages: {
      6: [
        'Very soft, mashed with vegetables, or rolled into little balls and flattened.',
        'Muy blando, machacado con verduras, o en bolitas aplastadas.',
      ],
      9: ['Sticky rice for scooping by hand.', 'Meloso, para comer con las manos.'],
      12: ['Loose rice with a spoon.', 'Suelto, con cuchara.'],
    },
  },
  quinoa: {
    when: [
      'From 6 months. Rinse it well: its natural coating is bitter.',
      'Desde los 6 meses. Enjuágala bien: su capa natural amarga.',
    ],
    healthy: [
      'A seed that we cook as a grain, with iron and complete protein.',
      'Una semilla que cocinamos como cereal, con hierro y proteína completa.',
    ],
    hazard: ['Low when cooked soft.', 'Bajo si está bien cocida.'],
    ages: {
      6: ['Cooked extra soft, in mash or porridge.', 'Muy cocida, en puré o papilla.'],
      9: ['In soft patties.', 'En tortitas blandas.'],
      12: ['In salads and soups.', 'En ensaladas y sopas.'],
    },
  },
  bread: {
    when: [
      'From 6 months, toasted, low in salt and without honey or seeds on top.',
      'Desde los 6 meses, tostado, con poca sal y sin miel ni semillas enteras.',
    ],
    healthy: [
      'Energy, and with whole grain also fiber and some iron. Read the label: bread is a hidden source of salt.',
      'Energía y, si es integral, fibra y algo de hierro. Lee la etiqueta: el pan esconde mucha sal.',
    ],
    hazard: [
      'Soft white bread turns into a sticky lump. Toast it lightly and cut strips.',
      'El pan blanco tierno forma una bola pegajosa. Tuéstalo un poco y córtalo en tiras.',
    ],
    ages: {
      6: [
        'Strips of toast, two fingers wide, thinly spread with avocado or hummus.',
        'Tiras de pan tostado, de dos dedos de ancho, con una capa fina de aguacate o hummus.',
      ],
      9: ['Small squares of toast.', 'Cuadraditos de pan tostado.'],
      12: ['Sandwiches with thin fillings, in quarters.', 'Sándwiches con poco relleno, en cuartos.'],
    },
  },
  pasta: {
    when: [
      'From 6 months, cooked a little longer than the packet says.',
      'Desde los 6 meses, cocida algo más de lo que dice el paquete.',
    ],
    healthy: [
      'Energy to play. Lentil or chickpea pasta adds iron and protein.',
      'Energía para jugar. La de lentejas o garbanzos suma hierro y proteína.',
    ],
    hazard: [
      'Low when soft. Sauce keeps pieces from sticking together.',
      'Bajo si está blanda. La salsa evita que se pegue.',
    ],
    ages: {
      6: [
        'Large shapes to hold, such as rigatoni or spirals.',
        'Formas grandes para sostener, como rigatoni o espirales.',
      ],
      9: ['Small shapes, or spaghetti cut short.', 'Formas pequeñas, o espaguetis cortados.'],
      12: ['Any shape, with a fork.', 'Cualquier forma, con tenedor.'],
    },
  },
  couscous: {
    when: ['From 6 months, soaked until soft.', 'Desde los 6 meses, hidratado hasta que esté blando.'],
    healthy: [
      'Quick energy from wheat; add lentils or fish for iron and protein.',
      'Energía rápida de trigo; añade lentejas o pescado para sumar hierro y proteína.',
    ],
    hazard: [
      'Dry grains scatter and make babies cough: bind them with mash or yogurt.',
      'Los granos secos se esparcen y hacen toser: lígalo con puré o yogur.',
    ],
    ages: {
      6: ['Stirred into vegetable mash.', 'Mezclado en puré de verduras.'],
      9: ['Pressed into soft little balls.', 'En bolitas blandas.'],
      12: ['With stew, on a spoon.', 'Con guiso, en cuchara.'],
    },
  },
  tortilla: {
    called: 'flour tortillas',
    when: [
      'From about 9 months, warm and soft. Corn tortillas are lower in salt and free of wheat.',
      'Desde los 9 meses aproximadamente, tibia y blanda. La de maíz tiene menos sal y no lleva trigo.',
    ],
    healthy: [
      'A wrap for better things: beans, egg, avocado. Choose one with little salt.',
      'Un envoltorio para cosas mejores: frijoles, huevo, aguacate. Elige una con poca sal.',
    ],
    hazard: [
      'Cold tortilla is chewy. Warm it and cut strips; leave out hard chips until 4 years.',
      'Fría es correosa. Caliéntala y córtala en tiras; los totopos o nachos duros, después de los 4 años.',
    ],
    ages: {
      9: ['Soft strips with mashed beans.', 'Tiras blandas con frijoles machacados.'],
      12: ['A thin quesadilla in small triangles.', 'Quesadilla fina en triángulos pequeños.'],
      18: ['A small rolled taco.', 'Un taco pequeño enrollado.'],
    },
  },
  barley: {
    when: ['From 6 months, cooked very soft.', 'Desde los 6 meses, muy cocida.'],
    healthy: [
      'A chewy grain with iron and much soluble fiber. How much fiber a portion holds is listed in the [tables of the FAO](http://www.fao.org/infoods).',
      'Un cereal con hierro y mucha fibra soluble. Cuánta fibra tiene una porción se ve en las [tablas de la FAO](http://www.fao.org/infoods).',
    ],
    hazard: [
      'Undercooked grains are rubbery: cook it until it squashes easily.',
      'A medio cocer es gomosa: cuécela hasta que se aplaste con facilidad.',
    ],
    contains: [
      '**Yes: it contains gluten, as wheat does.** Babies who are allergic to wheat may react to barley too.',
      '**Sí: contiene gluten, como el trigo.** Quien es alérgico al trigo puede reaccionar también a la cebada.',
    ],
    ages: {
      6: ['Blended into porridge or soup.', 'Triturada en papilla o sopa.'],
      12: ['Whole and soft, in stews.', 'Entera y blanda, en guisos.'],
    },
  },
  popcorn: {
    when: ['Not before 4 years.', 'No antes de los 4 años.'],
    healthy: [
      'A whole grain with fiber, when popped with little oil and salt. For younger children, soft corn does the same job.',
      'Un cereal integral con fibra, si se hace con poco aceite y sal. Antes de esa edad, el maíz blando cumple igual.',
    ],
    hazard: [
      '**Very high.** Light flakes and hard hulls are easily breathed in.{{footnote-food-choking}}',
      '**Muy alto.** Es fácil aspirar los copos ligeros y las cáscaras duras.{{footnote-food-choking}}',
    ],
    warnings: [
      [
        "Popcorn is a choking hazard. Don't offer it before 4 years, and then only to a child who sits at the table.",
        'Las palomitas pueden causar atragantamiento. No las ofrezcas antes de los 4 años y, después, solo en la mesa.',
      ],
    ],
    ages: { 48: ['Plain, without hard kernels, sitting down.', 'Sin granos duros ni aderezos, y en la mesa.'] },
  },
  'soy-egg-noodles': {
    when: [
      'From about 9 months, when soy, egg and wheat have each been tried on their own.',
      'Desde los 9 meses aproximadamente, cuando ya se hayan probado por separado la soya, el huevo y el trigo.',
    ],
    healthy: [
      'More protein than plain pasta. Rinse cooked noodles to lower the salt, and leave the flavor sachet out.',
      'Más proteína que la pasta común. Enjuágalos ya cocidos para reducir la sal y no uses el sobre de sabor.',
    ],
    hazard: ['Low when soft and cut short.', 'Bajo si están blandos y cortados.'],
    ages: {
      9: ['Soft noodles cut to the length of a thumb.', 'Blandos y cortados al largo de un pulgar.'],
      12: ['With finely chopped vegetables and a fork.', 'Con verduras picadas y tenedor.'],
    },
  },
} satisfies Record<string, Page>
