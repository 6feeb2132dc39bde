/*
 * Holds the food pages for six kinds of seafood as plain data, keyed by the food's name, with
 * nothing computed here. Reader-facing text is a pair, English first and Spanish second, so a
 * sentence changed on one side needs its twin changed too. Under "ages" the keys are months, and
 * each entry describes how to serve the food from that age on. Longer texts are Markdown inside a
 * string, where "\n" separates table rows, ingredients and steps.
 */
import type { Page } from '../page'

/**
 * "satisfies" at the end checks each entry against Page yet keeps the exact keys, so
 * seafood.salmon is known to the compiler and a name that is not listed is an error. The lowest
 * key under "ages" agrees with the age in "when" and has to move with it: tuna says 12 months and
 * starts at 12, shrimp says 9 and starts at 9. "hazard" is one pair, while "warnings" is a list of
 * pairs, hence the extra brackets at tuna. A marker such as {{footnote-food-fish}} stands in both
 * languages; dropping it from one would make the two texts differ.
 */
export const seafood = {
  salmon: {
    when: [
      'From 6 months, cooked through and free of bones. Fresh, frozen or canned without salt are all good.',
      'Desde los 6 meses, bien cocinado y sin espinas. Sirve fresco, congelado o en lata sin sal.',
    ],
    healthy: [
      'Omega-3 fats (DHA) for brain and eyes, vitamin D, protein and vitamin B12. Salmon is low in mercury, so it can be on the menu once or twice a week.{{footnote-food-fish}}',
      'Grasas omega-3 (DHA) para el cerebro y la vista, vitamina D, proteína y vitamina B12. Tiene poco mercurio: puede aparecer en el menú una o dos veces por semana.{{footnote-food-fish}}',
    ],
    hazard: [
      'Low when it flakes. Run your fingers through the cooked fish to find every bone, also in fillets sold as boneless.',
      'Bajo si se deshace en láminas. Pasa los dedos por el pescado cocinado para encontrar todas las espinas, también en los filetes que se venden limpios.',
    ],
    faq: [
      {
        question: ['Which fish are low in mercury?', '¿Qué pescados tienen poco mercurio?'],
        answer: [
          '| Often | Now and then | Not for babies |\n|---|---|---|\n| Salmon | Canned light tuna | Shark, swordfish |\n| Cod | Halibut | King mackerel |\n| Sardine | Snapper | Bigeye and bluefin tuna |\n\nThe full list: [advice about eating fish](https://www.fda.gov/food/consumers/advice-about-eating-fish).',
          '| A menudo | De vez en cuando | No para bebés |\n|---|---|---|\n| Salmón | Atún claro en lata | Tiburón, pez espada |\n| Bacalao | Halibut | Caballa gigante |\n| Sardina | Pargo | Atún rojo y patudo |\n\nLa lista completa: [consejos sobre el pescado](https://www.fda.gov/food/consumers/advice-about-eating-fish).',
        ],
      },
      {
        question: ['Can babies eat smoked salmon or sushi?', '¿Puede comer salmón ahumado o sushi?'],
        answer: [
          'No. Raw and cold-smoked fish can carry germs and a lot of salt.',
          'No. El pescado crudo y el ahumado en frío pueden llevar gérmenes y mucha sal.',
        ],
      },
    ],
    videos: ['video-food-salmon'],
    ages: {
      6: [
        'Large, moist flakes or a thick strip to hold; or mashed with potato.',
        'Láminas grandes y jugosas o una tira gruesa para sostener; o machacado con papa.',
      ],
      9: ['Small flakes to pinch, or soft patties.', 'Láminas pequeñas para pellizcar, o tortitas blandas.'],
      12: ['Bite-sized pieces with a fork.', 'Trozos de un bocado con tenedor.'],
      18: ['In pasta, tacos and rice bowls.', 'En pasta, tacos y arroces.'],
    },
    pictures: [
      { icons: ['salmon-fillet', 'potato'], caption: ['Salmon and potato patties', 'Tortitas de salmón y papa'] },
    ],
    recipe: {
      title: ['Salmon and sweet potato patties', 'Tortitas de salmón y batata'],
      icons: ['salmon-fillet', 'roasted-sweet-potato'],
      yield: ['8 patties', '8 tortitas'],
      cookingTime: ['20 minutes', '20 minutos'],
      ageSuggestion: ['6 months +', '6 meses +'],
      ingredients: [
        '- 150 g cooked salmon, without bones\n- 1 cup mashed sweet potato\n- 2 tablespoons ground oats\n- 1 tablespoon olive oil',
        '- 150 g de salmón cocinado, sin espinas\n- 1 taza de puré de batata\n- 2 cucharadas de avena molida\n- 1 cucharada de aceite de oliva',
      ],
      directions: [
        '1. Flake the fish, check again for bones and mix with the rest.\n2. Shape small patties.\n3. Brown in the oil for 3 minutes on each side.',
        '1. Desmenuza el pescado, busca otra vez espinas y mezcla con lo demás.\n2. Forma tortitas pequeñas.\n3. Dora en el aceite 3 minutos por cada lado.',
      ],
      flavorPairings: ['Avocado, dill, lemon, peas.', 'Aguacate, eneldo, limón, guisantes.'],
    },
    tips: [
      'Freeze single portions flat: they thaw in the refrigerator overnight.',
      'Congela porciones individuales y planas: se descongelan en el refrigerador durante la noche.',
    ],
    reviewed: true,
  },
  cod: {
    when: [
      'From 6 months, fresh or frozen. Salted cod is not for babies.',
      'Desde los 6 meses, fresco o congelado. El salado no es para bebés.',
    ],
    healthy: [
      'Mild, lean protein with iodine and vitamin B12, and little mercury.',
      'Proteína magra y suave, con yodo y vitamina B12, y poco mercurio.',
    ],
    hazard: [
      'Low when it flakes. Search for bones with your fingers.',
      'Bajo si se deshace en láminas. Busca las espinas con los dedos.',
    ],
    ages: {
      6: ['Large, moist flakes, or mashed with vegetables.', 'Láminas grandes y jugosas, o machacado con verduras.'],
      9: ['Small flakes.', 'Láminas pequeñas.'],
      12: ['Homemade fish fingers.', 'Palitos de pescado caseros.'],
    },
  },
  sardine: {
    called: 'sardines',
    when: [
      'From 6 months. From a can, choose sardines in water or olive oil without added salt.',
      'Desde los 6 meses. De lata, elige en agua o aceite de oliva y sin sal añadida.',
    ],
    healthy: [
      'Small fish, big gain: omega-3, iron, vitamin D, and calcium from the soft bones.',
      'Pescado pequeño, gran provecho: omega-3, hierro, vitamina D y el calcio de sus espinas blandas.',
    ],
    hazard: [
      'Canned bones are soft enough to mash. Fresh sardines need careful boning.',
      'Las espinas de lata se pueden aplastar. La fresca hay que limpiarla con cuidado.',
    ],
    ages: {
      6: [
        'Mashed with avocado or tomato on strips of toast.',
        'Machacada con aguacate o tomate en tiras de pan tostado.',
      ],
      9: ['Small flakes.', 'Trocitos desmenuzados.'],
      12: ['In pasta or patties.', 'En pasta o tortitas.'],
    },
  },
  tuna: {
    when: [
      'From about 12 months, once a week: canned light tuna in water, without salt.',
      'Desde los 12 meses aproximadamente, una vez por semana: atún claro en agua y sin sal.',
    ],
    healthy: [
      'Protein and omega-3, but more mercury than small fish. Salmon and sardines are the better regulars.{{footnote-food-fish}}',
      'Proteína y omega-3, pero más mercurio que los peces pequeños. El salmón y la sardina son mejores para cada semana.{{footnote-food-fish}}',
    ],
    hazard: [
      'Dry tuna crumbles and sticks: mix it with yogurt or avocado.',
      'Seco se desmenuza y se pega: mézclalo con yogur o aguacate.',
    ],
    warnings: [
      [
        'Tuna holds more mercury than most fish. Offer canned light tuna once a week at most, and no bigeye or bluefin.',
        'El atún tiene más mercurio que la mayoría de los pescados. Ofrece atún claro en lata una vez por semana como máximo, y nada de atún rojo o patudo.',
      ],
    ],
    ages: {
      12: ['Flaked into mashed potato or pasta.', 'Desmenuzado en puré de papa o pasta.'],
      18: ['In sandwiches, with yogurt instead of mayonnaise.', 'En sándwiches, con yogur en lugar de mayonesa.'],
    },
  },
  shrimp: {
    when: [
      'From about 9 months, fully cooked and finely chopped.',
      'Desde los 9 meses aproximadamente, bien cocinado y muy picado.',
    ],
    healthy: ['Lean protein, iodine, zinc and vitamin B12.', 'Proteína magra, yodo, zinc y vitamina B12.'],
    hazard: [
      'High when whole: springy, round and slippery. Mince it, and halve it lengthwise for toddlers.',
      'Alto si está entero: elástico, redondo y resbaladizo. Pícalo y, más adelante, pártelo a lo largo.',
    ],
    ages: {
      9: ['Minced in rice, egg or patties.', 'Picado en arroz, huevo o tortitas.'],
      12: ['Finely chopped.', 'En trocitos.'],
      24: ['Halved lengthwise, without shell and tail.', 'Partido a lo largo, sin cáscara ni cola.'],
    },
  },
  crab: {
    when: [
      'From about 9 months, cooked and checked for bits of shell. Surimi sticks are not crab.',
      'Desde los 9 meses aproximadamente, cocinado y sin restos de caparazón. El surimi no es cangrejo.',
    ],
    healthy: [
      'Protein, zinc and vitamin B12 in sweet, tender strands.',
      'Proteína, zinc y vitamina B12 en hebras dulces y tiernas.',
    ],
    hazard: [
      'Low when shredded. Splinters of shell are the danger.',
      'Bajo si está desmenuzado. El peligro son las astillas del caparazón.',
    ],
    ages: {
      9: ['Finely shredded with avocado or potato.', 'Desmenuzado fino con aguacate o papa.'],
      12: ['In soft crab cakes.', 'En tortitas blandas de cangrejo.'],
    },
  },
} satisfies Record<string, Page>
