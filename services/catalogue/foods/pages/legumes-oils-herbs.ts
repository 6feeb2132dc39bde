/*
 * Supplies the feeding advice for two food groups, pulses with soy foods and cooking fats with
 * seasonings, as separate constant objects. Both use the same page shape and the same convention:
 * prose comes as an English and Spanish pair, in that order, and ages is keyed by months. Neither
 * object refers to the other; they meet only when the index module spreads them one after the
 * other into the full table. Their keys therefore share one namespace, and a name used in both
 * would keep the page from the second.
 */
import type { Page } from '../page'

/**
 * The satisfies check tests each entry against Page yet keeps the exact keys in the inferred type.
 * Annotating the constant as Record<string, Page> instead would widen the keys to string, and the
 * index could no longer prove that a given food is present. Hyphenated names such as 'black-bean'
 * need quotes and bracket access. The last ages step can lie far from the one before: edamame goes
 * from 9 to 48, so whole beans wait until 4 years, and a child of 20 months still falls under the
 * flattened form of step 9. Chickpea adds an allergy pair, which the other entries here leave out.
 */
export const legumes = {
  lentil: {
    called: 'lentils',
    when: [
      'From 6 months. Split red lentils cook to a soft mash in 15 minutes.',
      'Desde los 6 meses. La roja partida se deshace en 15 minutos.',
    ],
    healthy: [
      'One of the best plant sources of iron, zinc and protein. Add tomato or lemon: vitamin C helps your baby take up the iron.{{footnote-food-iron}}',
      'Una de las mejores fuentes vegetales de hierro, zinc y proteína. Añade tomate o limón: la vitamina C ayuda a absorber el hierro.{{footnote-food-iron}}',
    ],
    hazard: ['Low when soft.', 'Bajo si está blanda.'],
    ages: {
      6: [
        'As a thick mash that sticks to the spoon, or in soft patties.',
        'En puré espeso que se quede en la cuchara, o en tortitas blandas.',
      ],
      9: ['Soft whole lentils, lightly squashed.', 'Enteras y blandas, algo aplastadas.'],
      12: ['In soups, with rice or pasta.', 'En sopas, con arroz o pasta.'],
    },
  },
  chickpea: {
    called: 'chickpeas',
    when: ['From 6 months, as hummus or flattened.', 'Desde los 6 meses, en hummus o aplastado.'],
    healthy: [
      'Protein, fiber, folate and iron. Canned ones are fine: rinse them to wash off most of the salt.',
      'Proteína, fibra, folato y hierro. Los de lata también sirven: enjuágalos para quitar gran parte de la sal.',
    ],
    hazard: [
      'Whole chickpeas are round and firm. Flatten each one until your child chews well, and never serve them roasted and crunchy before 4 years.',
      'Enteros son redondos y firmes. Aplasta cada uno hasta que mastique bien, y nada de tostados y crujientes antes de los 4 años.',
    ],
    allergy: [
      'Chickpea allergy is uncommon, but can occur together with an allergy to other legumes. Hummus also holds sesame, a common allergen: introduce that on its own first.',
      'La alergia al garbanzo es poco común, pero puede darse junto con la de otras legumbres. El hummus lleva además sésamo, un alérgeno común: introdúcelo antes por separado.',
    ],
    ages: {
      6: [
        'Smooth hummus without salt on soft vegetables or toast.',
        'Hummus fino sin sal sobre verduras blandas o pan tostado.',
      ],
      9: ['Cooked, peeled and flattened, to pinch.', 'Cocidos, pelados y aplastados, para pellizcar.'],
      18: ['Whole and soft in stews.', 'Enteros y blandos en guisos.'],
    },
  },
  'black-bean': {
    called: 'black beans',
    when: ['From 6 months, well cooked.', 'Desde los 6 meses, bien cocido.'],
    healthy: [
      'Iron, protein and fiber; with rice they make a complete protein.',
      'Hierro, proteína y fibra; con arroz forma una proteína completa.',
    ],
    hazard: ['Low when mashed or flattened.', 'Bajo si está machacado o aplastado.'],
    ages: {
      6: [
        'Refried without salt, on a spoon or a strip of toast.',
        'Refrito sin sal, en cuchara o en una tira de pan tostado.',
      ],
      9: ['Flattened beans to pick up.', 'Aplastados, para tomar con los dedos.'],
      12: ['Whole and soft, with rice and avocado.', 'Enteros y blandos, con arroz y aguacate.'],
    },
  },
  'white-bean': {
    called: 'white beans',
    when: ['From 6 months, well cooked.', 'Desde los 6 meses, bien cocido.'],
    healthy: [
      'Creamy and mild, with iron, potassium and calcium. A spoonful thickens soup without flour.',
      'Cremoso y suave, con hierro, potasio y calcio. Una cucharada espesa la sopa sin harina.',
    ],
    hazard: [
      'Low when mashed or flattened. Beans that are raw or half cooked upset the stomach: boil them fully.',
      'Bajo si está machacado o aplastado. Crudo o a medio cocer cae mal: hiérvelo del todo.',
    ],
    ages: {
      6: ['Mashed with olive oil and a little garlic.', 'En puré con aceite de oliva y un poco de ajo.'],
      9: ['Flattened beans.', 'Aplastados.'],
      12: ['Whole and soft, in soups and stews.', 'Enteros y blandos, en sopas y guisos.'],
    },
  },
  tofu: {
    when: [
      'From 6 months. Choose firm tofu made with calcium.',
      'Desde los 6 meses. Elige el firme, cuajado con calcio.',
    ],
    healthy: [
      'Protein, iron and calcium in a soft block that takes on any flavor.',
      'Proteína, hierro y calcio en un bloque blando que toma cualquier sabor.',
    ],
    hazard: [
      'Low. Press out the water, so that it holds together without becoming rubbery.',
      'Bajo. Escúrrelo para que no se rompa ni quede gomoso.',
    ],
    ages: {
      6: [
        'Warm, finger-long slabs, or silken tofu blended into fruit.',
        'Tiras tibias del largo de un dedo, o tofu sedoso triturado con fruta.',
      ],
      9: ['Small cubes, or crumbled.', 'Cubos pequeños o desmenuzado.'],
      12: ['Baked or pan-fried cubes with a fork.', 'Cubos al horno o a la plancha, con tenedor.'],
    },
  },
  edamame: {
    when: ['From 6 months, shelled and mashed.', 'Desde los 6 meses, sin vaina y machacado.'],
    healthy: ['Young soybeans with protein, iron and folate.', 'Soya tierna con proteína, hierro y folato.'],
    hazard: [
      "Firm and slippery when whole, and the pod can't be chewed. Mash or split the beans.",
      'Entero es firme y resbala, y la vaina no se puede masticar. Machácalo o pártelo.',
    ],
    ages: {
      6: ['Mashed with avocado or olive oil.', 'Machacado con aguacate o aceite de oliva.'],
      9: ['Skinned, split and flattened.', 'Sin piel, partido y aplastado.'],
      48: ['Whole beans out of the pod.', 'Granos enteros fuera de la vaina.'],
    },
  },
} satisfies Record<string, Page>

/**
 * Fields may be absent, and a reader has to allow for it: 'coconut-oil' has no when and a single
 * ages step, so its only age information is the key 6, and oilsAndHerbs['coconut-oil'] offers no
 * starting sentence to show. The two languages are matched in meaning, not word for word, so
 * change them together: in cilantro the English speaks of tasting soap from birth, the Spanish of
 * having always done so. Preparation limits recur across fields as well; basil asks for chopping
 * in when, in hazard and at step 6, and loosening one alone would make the page contradict itself.
 */
export const oilsAndHerbs = {
  'olive-oil': {
    when: [
      'From 6 months, a teaspoon a day over warm food.',
      'Desde los 6 meses, una cucharadita al día sobre la comida tibia.',
    ],
    healthy: [
      'Good fat for the brain, and a help to take up vitamins A, E and K from vegetables.',
      'Grasa buena para el cerebro, que ayuda a absorber las vitaminas A, E y K de las verduras.',
    ],
    hazard: ['None of its own.', 'Ninguno por sí solo.'],
    ages: {
      6: ['Stirred into purées or brushed over vegetables.', 'Mezclado en purés o pincelado sobre verduras.'],
      12: ['For cooking and in dressings.', 'Para cocinar y en aliños.'],
    },
  },
  'coconut-oil': {
    healthy: [
      'Mostly saturated fat. Fine for a pancake now and then; olive oil is the better everyday choice.',
      'Casi todo grasa saturada. Está bien para un panqueque de vez en cuando; a diario es mejor el de oliva.',
    ],
    hazard: ['None of its own.', 'Ninguno por sí solo.'],
    ages: { 6: ['A little, for cooking or baking.', 'Un poco, para cocinar u hornear.'] },
  },
  basil: {
    when: ['From 6 months, finely chopped.', 'Desde los 6 meses, muy picada.'],
    healthy: [
      'Herbs make plain food lively without salt or sugar.',
      'Las hierbas dan vida a la comida sin sal ni azúcar.',
    ],
    hazard: [
      'Whole leaves can stick to the palate. Chop them.',
      'Las hojas enteras pueden pegarse al paladar. Pícalas.',
    ],
    ages: {
      6: ['Chopped into tomato sauce, ricotta or egg.', 'Picada en salsa de tomate, requesón o huevo.'],
      12: ['As pesto, once nuts and cheese are tolerated.', 'En pesto, cuando ya tolere frutos secos y queso.'],
    },
  },
  cinnamon: {
    when: ['From 6 months, a pinch at a time.', 'Desde los 6 meses, una pizca cada vez.'],
    healthy: [
      'It makes fruit and oats taste sweeter without sugar. Prefer Ceylon cinnamon: the common cassia kind holds more coumarin, which strains the liver in large amounts.',
      'Hace que la fruta y la avena sepan más dulces sin azúcar. Mejor la de Ceilán: la cassia, la más común, tiene más cumarina, que en exceso daña el hígado.',
    ],
    hazard: [
      'Loose powder makes babies cough when they breathe it in. Stir it into moist food.',
      'El polvo suelto hace toser si se inhala. Mézclalo con alimentos húmedos.',
    ],
    ages: {
      6: ['A pinch in porridge, fruit or sweet potato.', 'Una pizca en papilla, fruta o batata.'],
      12: ['In baking and yogurt.', 'En repostería y yogur.'],
    },
  },
  cilantro: {
    when: ['From 6 months, finely chopped.', 'Desde los 6 meses, muy picado.'],
    healthy: [
      'Fresh and green, with a little vitamin K. Some people taste soap in it from birth: your baby may be one.',
      'Fresco y verde, con algo de vitamina K. A algunas personas les sabe a jabón desde siempre: quizá a tu bebé también.',
    ],
    hazard: ['None when chopped.', 'Ninguno si va picado.'],
    ages: {
      6: ['In guacamole, beans or soup.', 'En guacamole, frijoles o sopa.'],
      12: ['Sprinkled on any savory dish.', 'Espolvoreado en cualquier plato salado.'],
    },
  },
  ginger: {
    when: ['From 6 months, a trace in cooked food.', 'Desde los 6 meses, una pizca en platos cocinados.'],
    healthy: ['A warm note for carrot, pumpkin and chicken.', 'Un toque cálido para zanahoria, calabaza y pollo.'],
    hazard: [
      'Its fibers are tough: grate it finely and take out slices.',
      'Sus fibras son duras: rállalo fino y retira las rodajas.',
    ],
    ages: {
      6: ['A little, grated and cooked.', 'Un poco, rallado y cocinado.'],
      12: ['In soups, curries and baking.', 'En sopas, curris y repostería.'],
    },
  },
} satisfies Record<string, Page>
