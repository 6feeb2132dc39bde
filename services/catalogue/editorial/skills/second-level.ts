/*
 * Builds six feeding skills as the module loads, each from a hand-written record passed through
 * `skill`. The records hold the bilingual copy, the completion goal and short food and meal names;
 * `skill` turns the names into ids and derives the rest. A name becomes an id by prefix, so `pork`
 * gives `food-pork` and `lamb-couscous` gives `recipe-lamb-couscous`. Similar foods are then
 * collected from the recipes behind those meals, so editing `meals` also changes which foods are
 * offered. The copy passes through unchanged, with `[[name]]` still in it for whoever displays it.
 */
import type { PathSkill } from '../../types'
import { skill } from './skill'

/**
 * Order matters: the last skill's success text says the whole path is done, and the numbers in
 * `internalName` rise with position. In the `foods` skills the quantity equals the number of names
 * listed, such as 8 for 8, while the `mixed` one asks for 10 from 6 foods and 9 meals. Some texts
 * repeat the quantity in words ("ten", "twelve"), so change both languages along with it. Part
 * names by exactly one blank, since a second one would yield the bare id `food-`. No record sets
 * `isOnlyAllergen` or `series`, so each requires at least 3 foods and gets the default series.
 */
export const secondLevelSkills: PathSkill[] = [
  skill({
    id: '4Yqio8OWxL7LChOBt7SHH2',
    title: { en: 'Big Bites 2.0', es: 'Bocados grandes 2.0' },
    shortDescription: {
      en: 'Firmer pieces with more to chew, for a baby who bites off and munches well.',
      es: 'Trozos más firmes que piden masticar, para quien ya muerde y mastica bien.',
    },
    completionType: 'foods',
    completionQuantity: 8,
    foods: 'pork eggplant green-bean melon pineapple mango bell-pepper cabbage',
    meals:
      'pork-apple-parsnip lamb-couscous lunch-box-10 melon-salad tropical-ice-pops noodle-stir-fry cauliflower-cheese beef-cabbage-pot lamb-eggplant-stew',
    texts: {
      internalName: { en: '08 Big Bites 2.0', es: '08 Bocados grandes 2.0' },
      introSkillCardTitle: { en: 'More to chew', es: 'Más para masticar' },
      introSkillCardDescription: {
        en: 'Can [[name]] bite off a mouthful? Then the food may push back a little.',
        es: '¿[[name]] ya muerde un bocado? Entonces la comida puede ofrecer algo de resistencia.',
      },
      introSkillCtaCard: { en: 'Choose your foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Big Bites 2.0', es: 'Bocados grandes 2.0' },
      introSkillBottomSheetDescription: {
        en: 'Fibers, skins and juice are new jobs for the jaw. They make [[name]] ready for the meals that you eat.',
        es: 'Las fibras, las pieles y el jugo son tareas nuevas para la mandíbula. Preparan a [[name]] para las comidas que comes tú.',
      },
      foodScreenTitle: { en: 'Chewy choices for [[name]]', es: 'Para que [[name]] mastique' },
      foodScreenDescription: {
        en: 'Still soft enough to squash between two fingers, but with more texture.',
        es: 'Aún blandos para aplastarlos entre dos dedos, pero con más textura.',
      },
      mealScreenTitle: { en: 'Meals with more to chew', es: 'Comidas para masticar más' },
      mealScreenDescription: {
        en: 'Cut against the grain of meat, and peel tough skins away.',
        es: 'Corta la carne contra la fibra y quita las pieles duras.',
      },
      mealPlanInstructions: {
        en: 'Plan these for meals when you can sit down together.',
        es: 'Ponlas en las comidas en que puedan sentarse en familia.',
      },
      mealPlanTip: {
        en: 'Show [[name]] how you chew, mouth a little open. It looks silly and works.',
        es: 'Enséñale a [[name]] cómo masticas, con la boca un poco abierta. Parece una tontería y funciona.',
      },
      successTitle: { en: '[[name]] chews like a pro!', es: '¡[[name]] mastica de maravilla!' },
      successDescription: {
        en: 'Nearly everything on the family table is within reach now.',
        es: 'Casi todo lo que hay en la mesa familiar está ya a su alcance.',
      },
    },
  }),
  skill({
    id: '1gLfLjsebmK0IymO03IxdP',
    title: { en: 'Iron Boost 2.0', es: 'Más hierro 2.0' },
    shortDescription: {
      en: 'Iron-rich family dishes for [[name]]. Foods and meals both count.',
      es: 'Platos familiares ricos en hierro para [[name]]. Cuentan los alimentos y las comidas.',
    },
    completionType: 'mixed',
    completionQuantity: 10,
    foods: 'lamb chickpea beef spinach quinoa pumpkin-seed',
    meals:
      'lamb-couscous bolognese spinach-muffins quinoa-beet-patties coconut-granola bean-quesadilla white-bean-soup lamb-eggplant-stew spinach-bean-dip',
    texts: {
      internalName: { en: '09 Iron Boost 2.0', es: '09 Más hierro 2.0' },
      introSkillCardTitle: { en: 'Iron for the whole family', es: 'Hierro para toda la familia' },
      introSkillCardDescription: {
        en: 'Cook one pot and take out a share for [[name]].',
        es: 'Cocina una sola olla y aparta la parte de [[name]].',
      },
      introSkillCtaCard: { en: 'Choose your foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Iron Boost 2.0', es: 'Más hierro 2.0' },
      introSkillBottomSheetDescription: {
        en: 'Once milk takes up less of the day, food has to bring even more iron. These dishes do it for [[name]] and for everybody else.',
        es: 'Cuando la leche ocupa menos el día, la comida tiene que aportar aún más hierro. Estos platos lo hacen para [[name]] y para todos.',
      },
      foodScreenTitle: { en: 'More iron for [[name]]', es: 'Más hierro para [[name]]' },
      foodScreenDescription: {
        en: 'Every food you serve and every meal you cook brings you closer to ten.',
        es: 'Cada alimento que sirves y cada comida que preparas te acerca a diez.',
      },
      mealScreenTitle: { en: 'Family dishes with iron', es: 'Platos familiares con hierro' },
      mealScreenDescription: {
        en: 'All of them freeze well.',
        es: 'Todos se congelan bien.',
      },
      mealPlanInstructions: {
        en: 'Two or three a week fit in easily.',
        es: 'Dos o tres por semana caben sin problema.',
      },
      mealPlanTip: {
        en: 'After the first birthday, keep cow’s milk to two cups a day. More of it gets in the way of iron.',
        es: 'Después del primer cumpleaños, no pases de dos tazas de leche de vaca al día. Más cantidad dificulta aprovechar el hierro.',
      },
      successTitle: { en: 'Full power, [[name]]!', es: '¡A toda potencia, [[name]]!' },
      successDescription: {
        en: 'You have a handful of dinners now that feed everyone.',
        es: 'Ya tienes un puñado de cenas que alimentan a todos.',
      },
    },
  }),
  skill({
    id: '2rnM6A03m3tndobbYyOP9O',
    title: { en: 'Scoop & Dip 2.0', es: 'Cuchara y dip 2.0' },
    shortDescription: {
      en: 'Thinner and lumpier meals for a surer hand. All the ingredients that [[name]] eats count.',
      es: 'Comidas más líquidas y con trocitos para una mano más segura. Cuentan todos los ingredientes que come [[name]].',
    },
    completionType: 'ingredients',
    completionQuantity: 12,
    foods: 'raspberry chia date fig mandarin oat',
    meals: 'raspberry-chia-jam coconut-granola fig-ricotta-toast rice-pudding cherry-bowl white-bean-soup root-soup',
    texts: {
      internalName: { en: '10 Scoop & Dip 2.0', es: '10 Cuchara y dip 2.0' },
      introSkillCardTitle: { en: 'Soup, and no fear of it', es: 'Sopa, sin miedo' },
      introSkillCardDescription: {
        en: '[[name]] loads the spoon now. Yogurt first, soup later.',
        es: 'Ahora es [[name]] quien carga la cuchara. Primero yogur, después sopa.',
      },
      introSkillCtaCard: { en: 'Choose your foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Scoop & Dip 2.0', es: 'Cuchara y dip 2.0' },
      introSkillBottomSheetDescription: {
        en: 'Scooping, turning the wrist and finding the mouth take months. A bowl with a high edge and a short spoon make it easier for [[name]].',
        es: 'Cargar, girar la muñeca y encontrar la boca lleva meses. Un tazón de borde alto y una cuchara corta ayudan a [[name]].',
      },
      foodScreenTitle: { en: 'What goes into the bowl?', es: '¿Qué va en el tazón?' },
      foodScreenDescription: {
        en: 'Twelve different ingredients finish this skill, and a single bowl can hold five.',
        es: 'Doce ingredientes distintos completan esta habilidad, y un solo tazón puede llevar cinco.',
      },
      mealScreenTitle: { en: 'For the spoon and for dipping', es: 'Para la cuchara y para mojar' },
      mealScreenDescription: {
        en: 'Let hot soup cool down until it feels barely warm on your wrist.',
        es: 'Deja enfriar la sopa hasta que la notes apenas tibia en la muñeca.',
      },
      mealPlanInstructions: { en: 'One spoon meal a day is plenty.', es: 'Con una comida de cuchara al día basta.' },
      mealPlanTip: {
        en: 'Put a damp cloth under the bowl of [[name]], and it stays where it is.',
        es: 'Pon un paño húmedo debajo del tazón de [[name]] y no se moverá.',
      },
      successTitle: { en: '[[name]] eats soup!', es: '¡[[name]] come sopa!' },
      successDescription: {
        en: 'There are grown-ups who spill more.',
        es: 'Hay adultos que derraman más.',
      },
    },
  }),
  skill({
    id: 'HfXyALJpnVVqKAuGwEhLR',
    title: { en: 'Little Bites 2.0', es: 'Bocaditos 2.0' },
    shortDescription: {
      en: 'Mixed plates with small pieces of every kind, and a first fork for [[name]].',
      es: 'Platos variados con trocitos de todo tipo y un primer tenedor para [[name]].',
    },
    completionType: 'foods',
    completionQuantity: 8,
    foods: 'tomato cucumber green-bean kiwi orange mandarin bell-pepper corn',
    meals: 'lunch-box-10 lunch-box-2 citrus-beet-salad pizza-toasts noodle-stir-fry tuna-pasta-bake sunny-fruit-plate',
    texts: {
      internalName: { en: '11 Little Bites 2.0', es: '11 Bocaditos 2.0' },
      introSkillCardTitle: { en: 'The first fork', es: 'El primer tenedor' },
      introSkillCardDescription: {
        en: 'Spear a soft piece, hand over the fork and clap for [[name]].',
        es: 'Pincha un trozo blando, dale el tenedor y aplaude a [[name]].',
      },
      introSkillCtaCard: { en: 'Choose your foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Little Bites 2.0', es: 'Bocaditos 2.0' },
      introSkillBottomSheetDescription: {
        en: 'Many small things on one plate: [[name]] decides what comes first. A short metal fork works better than a plastic one.',
        es: 'Muchas cosas pequeñas en un plato: [[name]] decide qué va primero. Un tenedor corto de metal funciona mejor que uno de plástico.',
      },
      foodScreenTitle: { en: 'A colorful plate for [[name]]', es: 'Un plato de colores para [[name]]' },
      foodScreenDescription: {
        en: 'Choose three colors or more.',
        es: 'Elige tres colores o más.',
      },
      mealScreenTitle: { en: 'Meals made of small things', es: 'Comidas de cosas pequeñas' },
      mealScreenDescription: {
        en: 'Good for daycare, picnics and days without a plan.',
        es: 'Buenas para la guardería, los pícnics y los días sin plan.',
      },
      mealPlanInstructions: {
        en: 'Put the lunch boxes on the days you are out.',
        es: 'Pon las loncheras en los días en que estén fuera.',
      },
      mealPlanTip: {
        en: 'Round foods still need care: cut them lengthwise into quarters for [[name]].',
        es: 'Lo redondo sigue pidiendo cuidado: córtalo en cuartos a lo largo para [[name]].',
      },
      successTitle: { en: '[[name]] and the fork are friends!', es: '¡[[name]] y el tenedor ya son amigos!' },
      successDescription: {
        en: 'Keep offering both fork and fingers. They belong together for years.',
        es: 'Sigue ofreciendo tenedor y dedos. Van juntos durante años.',
      },
    },
  }),
  // The screens fall back on texts of their own where a skill brings none.
  skill({
    id: '3949O2KUWOxDlmE9ARC1Br',
    title: { en: 'Bold Flavors 2.0', es: 'Sabores intensos 2.0' },
    shortDescription: {
      en: 'Sour, earthy and a little bitter: flavors that need more than one try.',
      es: 'Ácidos, terrosos y algo amargos: sabores que piden más de un intento.',
    },
    completionType: 'foods',
    completionQuantity: 6,
    foods: 'asparagus lemon orange fig date beet',
    meals:
      'barley-asparagus citrus-beet-salad fig-ricotta-toast raspberry-chia-jam asparagus-potato-mash sunny-fruit-plate',
    texts: {
      foodScreenTitle: { en: 'Flavors for the curious', es: 'Sabores para gente curiosa' },
    },
  }),
  skill({
    id: '3c6ymSEI731tRQvoi1nuM',
    title: { en: 'Family Table', es: 'Mesa familiar' },
    shortDescription: {
      en: 'One meal for everybody. [[name]] eats what you eat.',
      es: 'Una sola comida para todos. [[name]] come lo que comes tú.',
    },
    completionType: 'foods',
    completionQuantity: 10,
    foods: 'tomato onion beef chicken rice mushroom bell-pepper cabbage carrot corn',
    meals:
      'bolognese noodle-stir-fry stuffed-peppers mushroom-risotto tuna-pasta-bake pizza-toasts banana-pancakes egg-toast beef-cabbage-pot mushroom-turkey-rice',
    texts: {
      internalName: { en: '13 Family Table', es: '13 Mesa familiar' },
      introSkillCardTitle: { en: 'One table, one meal', es: 'Una mesa, una comida' },
      introSkillCardDescription: {
        en: 'You made it: [[name]] joins the family dinner.',
        es: 'Lo lograron: [[name]] se une a la cena familiar.',
      },
      introSkillCtaCard: { en: 'Choose your foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Family Table', es: 'Mesa familiar' },
      introSkillBottomSheetDescription: {
        en: 'No more cooking twice. Take out a share for [[name]] before the salt goes in, cut it to size and sit down together.',
        es: 'Se acabó cocinar dos veces. Aparta la parte de [[name]] antes de la sal, córtala a su medida y siéntense a la mesa.',
      },
      foodScreenTitle: { en: 'What is for dinner?', es: '¿Qué hay de cena?' },
      foodScreenDescription: {
        en: 'These ten are the base of most family dishes.',
        es: 'Estos diez son la base de casi todos los platos familiares.',
      },
      mealScreenTitle: { en: 'Dinner for everybody', es: 'Cena para todos' },
      mealScreenDescription: {
        en: 'Every recipe tells you how to serve it to [[name]].',
        es: 'Cada receta te dice cómo servírsela a [[name]].',
      },
      mealPlanInstructions: {
        en: 'Choose the evenings when most of you are at home.',
        es: 'Elige las noches en que casi todos estén en casa.',
      },
      mealPlanTip: {
        en: 'Put the bowls in the middle and let [[name]] point. Choosing makes everyone hungry.',
        es: 'Pon las fuentes en el centro y deja que [[name]] señale. Elegir abre el apetito.',
      },
      successTitle: { en: 'A seat at the table for [[name]]', es: 'Un lugar en la mesa para [[name]]' },
      successDescription: {
        en: 'You walked the whole path together. From here on, dinner is simply dinner.',
        es: 'Recorrieron toda la ruta en familia. Desde aquí, cenar es simplemente cenar.',
      },
    },
  }),
]
