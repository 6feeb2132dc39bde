/*
 * Describes the guides, which come in two kinds: a list of foods or a set of topics. Both hold ids
 * instead of the entries themselves. Food lists are either picked by hand or filtered from the
 * foods by a property, while topic guides take a ready group from topicsOf. The helpers run once,
 * while the module loads, and their results are spread into the guide objects beside the texts.
 */
import { foods } from '../foods'
import type { Food, Guide, Picture, Topic } from '../types'
import { picture } from './pictures'
import { topicsOf } from './topics'

/**
 * Draws the same icons on the same ground twice: 'first-foods' gives '/guides/first-foods-cover',
 * scattered, and '/guides/first-foods' in the chosen layout. The suffix keeps the two paths apart.
 * The result is spread into a guide, so its keys must stay cover and feature. The layout applies
 * to the feature alone and is a plate unless the caller asks for a pair.
 */
const pictures = (
  name: string,
  icons: string,
  ground: string,
  layout: 'plate' | 'pair' = 'plate',
): { cover: Picture; feature: Picture } => ({
  cover: picture(`/guides/${name}-cover`, icons, ground, 'scatter'),
  feature: picture(`/guides/${name}`, icons, ground, layout),
})

const idsOf = (entries: { id: string }[]) => entries.map(({ id }) => id)
/**
 * Adds the rule that no food of high risk gets in, whatever the property asked for: a food that is
 * ironRich and highRisk is left out. The ids keep the order of foods. A food that gains the
 * property there joins the guide without a change here.
 */
const suitable = (is: (food: Food) => boolean) => idsOf(foods.filter((food) => is(food) && !food.highRisk))
/**
 * 'green-bean pea' becomes ['food-green-bean', 'food-pea']. Names are separated by exactly one
 * space. Unlike suitable(), this looks nothing up, so neither the existence of a food nor its
 * highRisk flag is checked at this point, and whoever edits a list has to mind both.
 */
const byName = (names: string) => names.split(' ').map((name) => `food-${name}`)
/**
 * Sets the type and the topics together, so a topic guide can't end up with the type of a food
 * list. It expects the topics themselves and reduces them to ids.
 */
const ofTopics = (topics: Topic[]) => ({ type: 'AppGuidesTypeTopics' as const, topics: idsOf(topics) })

/**
 * Some texts state a number that the data has to bear out. "Thirty first foods" names exactly 30,
 * so adding one means changing the title in both languages, and the lessons, videos and ideas
 * counted in the introductions depend on the topic groups in the same way. Footnotes stand in two
 * braces and larger entries in three, and both languages need the same ones in the same order.
 * readTime may be missing, as in the guide on constipation.
 */
export const guides: Guide[] = [
  {
    id: 'guide-first-foods',
    type: 'AppGuidesTypeFoodList',
    title: { en: 'Thirty first foods', es: 'Treinta primeros alimentos' },
    ...pictures('first-foods', 'avocado banana broccoli pear roasted-sweet-potato', '#E4F1D8'),
    readTime: 2,
    createdDaysAgo: 200,
    introduction: {
      en: `All of these are fine from the first day, in any order. None of them is a common allergen.{{footnote-guide-who}}

Tap a food to see how to cut and cook it for your baby's age.

{{{image-row-first-foods}}}`,
      es: `Todos van bien desde el primer día y en cualquier orden. Ninguno es un alérgeno común.{{footnote-guide-who}}

Toca un alimento para ver cómo cortarlo y cocinarlo según la edad de tu bebé.

{{{image-row-first-foods}}}`,
    },
    foods: byName(
      'avocado banana sweet-potato broccoli pear carrot pumpkin zucchini mango apple peach plum papaya melon strawberry cauliflower potato green-bean parsnip beet spinach pea beef chicken turkey lentil black-bean chickpea oat quinoa',
    ),
  },
  {
    id: 'guide-iron-rich-foods',
    type: 'AppGuidesTypeFoodList',
    title: { en: 'Iron-rich foods', es: 'Alimentos ricos en hierro' },
    ...pictures('iron-rich-foods', 'cut-of-meat beans leafy-green poultry-leg', '#F8DDD5'),
    readTime: 5,
    createdDaysAgo: 190,
    introduction: {
      en: `From six months on, food has to bring the iron that milk can't.{{footnote-guide-iron}} Put one of these on the tray at every meal, with a little fruit or vegetable beside it.`,
      es: `Desde los seis meses, la comida tiene que aportar el hierro que la leche no da.{{footnote-guide-iron}} Pon uno de estos en cada comida, con un poco de fruta o verdura al lado.`,
    },
    foods: suitable(({ ironRich }) => ironRich),
  },
  {
    id: 'guide-poop-friendly-foods',
    type: 'AppGuidesTypeFoodList',
    title: { en: 'Foods that keep things moving', es: 'Alimentos que ayudan a ir al baño' },
    ...pictures('poop-friendly-foods', 'pear peach kiwi-fruit beans', '#E9F2CF'),
    createdDaysAgo: 180,
    introduction: {
      en: `Fiber and water are a team. Offer a few sips from a cup with each of these, and give your baby time to kick on the floor.

Read more in [When new foods cause constipation](morsella://articles/article-constipation).`,
      es: `La fibra y el agua van juntas. Ofrece unos sorbos de agua con cada uno de estos y dale a tu bebé tiempo para patalear en el suelo.

Lee más en [Cuando los alimentos nuevos causan estreñimiento](morsella://articles/article-constipation).`,
    },
    foods: suitable(({ poopFriendly }) => poopFriendly),
  },
  {
    id: 'guide-little-fingers',
    type: 'AppGuidesTypeFoodList',
    title: { en: 'Foods for little fingers', es: 'Alimentos para dedos pequeños' },
    ...pictures('little-fingers', 'pea-pod blueberries ear-of-corn strawberry', '#E2E6F8'),
    readTime: 3,
    createdDaysAgo: 100,
    introduction: {
      en: `For babies who pick up crumbs with thumb and finger, usually from nine months on. Squash what is round, and keep the pieces as small as a chickpea.{{footnote-guide-choking}}`,
      es: `Para bebés que ya recogen migas con el pulgar y el índice, casi siempre desde los nueve meses. Aplasta lo redondo y corta trozos del tamaño de un garbanzo.{{footnote-guide-choking}}`,
    },
    foods: byName(
      'pea blueberry corn black-bean chickpea kiwi raspberry mandarin rice beet cauliflower pasta tofu egg',
    ),
  },
  {
    id: 'guide-starting-solids',
    ...ofTopics(topicsOf.startingSolids),
    title: { en: 'Starting solids from zero', es: 'Empezar con los sólidos desde cero' },
    isCourse: true,
    ...pictures('starting-solids', 'baby avocado spoon', '#FCE8CC', 'pair'),
    readTime: 8,
    createdDaysAgo: 210,
    introduction: {
      en: `Four short lessons take you from the first sign of interest to three meals a day. Read one a day, or all of them during a nap.{{footnote-guide-who}}

{{{video-first-meal}}}`,
      es: `Cuatro lecciones cortas te llevan de la primera señal de interés a tres comidas al día. Lee una al día, o todas en una siesta.{{footnote-guide-who}}

{{{video-first-meal}}}`,
    },
  },
  {
    id: 'guide-allergens-in-three-minutes',
    ...ofTopics(topicsOf.allergens),
    title: { en: 'Allergens in three minutes', es: 'Los alérgenos en tres minutos' },
    isCourse: true,
    isVideo: true,
    ...pictures('allergens-in-three-minutes', 'peanuts egg glass-of-milk shrimp', '#FFEFC6'),
    readTime: 3,
    createdDaysAgo: 90,
    introduction: {
      en: `Three short videos: why to start early, how the first taste goes, and what comes after it.{{footnote-guide-allergen-trial}}

**After a reaction, stop and read [what to do](morsella://articles/4NAw98WuBENPiKxDsl3Gpt).**`,
      es: `Tres videos cortos: por qué empezar pronto, cómo es el primer bocado y qué viene después.{{footnote-guide-allergen-trial}}

**Si hay una reacción, para y lee [qué hacer](morsella://articles/4NAw98WuBENPiKxDsl3Gpt).**`,
    },
  },
  {
    id: 'guide-safer-bites',
    ...ofTopics(topicsOf.saferBites),
    title: { en: 'Safer bites', es: 'Bocados más seguros' },
    isCourse: false,
    ...pictures('safer-bites', 'grapes shield kitchen-knife', '#E6E1F6', 'pair'),
    readTime: 6,
    createdDaysAgo: 150,
    introduction: {
      en: `Choking is rare, and most of it can be prevented in the kitchen.{{footnote-guide-choking}}

{{{accordion-choking-list}}}`,
      es: `Atragantarse es raro, y casi siempre se puede prevenir en la cocina.{{footnote-guide-choking}}

{{{accordion-choking-list}}}`,
    },
  },
  {
    id: 'guide-calm-mealtimes',
    ...ofTopics(topicsOf.calmMealtimes),
    title: { en: 'Calm mealtimes', es: 'Comidas tranquilas' },
    isCourse: false,
    ...pictures('calm-mealtimes', 'hugging-face fork-and-knife-with-plate hot-beverage', '#DDF0EE', 'pair'),
    readTime: 5,
    createdDaysAgo: 60,
    introduction: {
      en: 'Less coaxing, fewer tears, more food in the right place. Three ideas that you can try at the next meal.',
      es: 'Menos insistir, menos lágrimas y más comida en su sitio. Tres ideas que puedes probar en la próxima comida.',
    },
  },
]
