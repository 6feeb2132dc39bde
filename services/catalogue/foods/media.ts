/*
 * Builds the videos, footnotes, images, image row and accordions that food pages refer to by id.
 * Small helpers turn a short name into a full record and put a fixed prefix before it, so 'iron'
 * among the footnotes becomes footnote-food-iron. Page texts carry those ids inside plain strings,
 * which the compiler doesn't compare with the names here. Renaming an entry therefore means
 * searching the pages for its old id. The pictures of vegetables are built once and used twice, as
 * images and as members of a row.
 */
import type { Embedded, Footnote, Localized, Picture, Video } from '../types'

/**
 * `name` ends up in the id and `number` in the address, so the number can change without touching
 * a page, while a new name breaks references to the old id. For example, 'egg' gives
 * video-food-egg, the id that the egg page lists. Title and caption are the same object, so an
 * edit in place to one shows in the other. Names must be unique among the videos, or two records
 * would share an id.
 */
const video = (name: string, number: number, alignment: 'portrait' | 'landscape', title: Localized): Video => ({
  id: `video-food-${name}`,
  title,
  caption: title,
  alignment,
  vimeoUrl: `https://vimeo.com/${number}`,
  duration: '1',
})

/** The video service knows a video by the last part of its address; its shape is told by `alignment`. */
export const foodVideos: Video[] = [
  video('banana', 740000801, 'portrait', { en: 'Three ways to serve banana', es: 'Tres formas de servir plátano' }),
  video('carrot', 740000802, 'portrait', {
    en: 'When is a carrot soft enough?',
    es: '¿Cuándo está blanda la zanahoria?',
  }),
  video('chicken', 740000803, 'portrait', { en: 'Preparing a drumstick', es: 'Cómo preparar un muslito' }),
  video('yogurt', 740000804, 'portrait', { en: 'Loading the first spoon', es: 'Cómo cargar la primera cuchara' }),
  video('egg', 740000805, 'landscape', {
    en: 'Omelet strips in five minutes',
    es: 'Tiras de omelette en cinco minutos',
  }),
  video('salmon', 740000806, 'portrait', { en: 'Finding every bone', es: 'Cómo encontrar todas las espinas' }),
  video('allergens', 740000807, 'landscape', {
    en: 'A first taste of an allergen',
    es: 'La primera vez con un alérgeno',
  }),
]

/** In reading order; the content store publishes them in this order. */
const footnotes: [name: string, en: string, es?: string][] = [
  [
    'feeding',
    'World Health Organization (2023). [Guideline for complementary feeding of infants and young children 6–23 months of age](https://www.who.int/publications/i/item/9789240081864).',
    'Organización Mundial de la Salud (2023). [Guideline for complementary feeding of infants and young children 6–23 months of age](https://www.who.int/publications/i/item/9789240081864).',
  ],
  [
    'choking',
    'Centers for Disease Control and Prevention. [Choking Hazards](https://www.cdc.gov/infant-toddler-nutrition/foods-and-drinks/choking-hazards.html).',
  ],
  ['composition', 'U.S. Department of Agriculture. [FoodData Central](https://fdc.nal.usda.gov/).'],
  [
    'iron',
    'National Institutes of Health, Office of Dietary Supplements. [Iron: fact sheet for health professionals](https://ods.od.nih.gov/factsheets/Iron-HealthProfessional/).',
  ],
  [
    'early-allergens',
    'Du Toit G, et al (2015). [Randomized trial of peanut consumption in infants at risk for peanut allergy](https://doi.org/10.1056/NEJMoa1414850). New England Journal of Medicine, 372(9), 803–813.',
  ],
  [
    'early-egg',
    'Perkin MR, et al (2016). [Randomized trial of introduction of allergenic foods in breast-fed infants](https://doi.org/10.1056/NEJMoa1514210). New England Journal of Medicine, 374(18), 1733–1743.',
  ],
  [
    'fish',
    'U.S. Food and Drug Administration. [Advice about Eating Fish](https://www.fda.gov/food/consumers/advice-about-eating-fish).',
  ],
  [
    'nitrates',
    'European Food Safety Authority (2010). Statement on possible public health risks for infants and young children from the presence of nitrates in leafy vegetables. EFSA Journal, 8(12), 1935.',
    'Autoridad Europea de Seguridad Alimentaria (2010). Statement on possible public health risks for infants and young children from the presence of nitrates in leafy vegetables. EFSA Journal, 8(12), 1935.',
  ],
  [
    'botulism',
    'Centers for Disease Control and Prevention. [Botulism prevention](https://www.cdc.gov/botulism/prevention/index.html).',
  ],
]

/**
 * A tuple without a third element uses its English text for Spanish too, because the default `es =
 * en` applies when the element is undefined. So 'choking' gets the same sentence twice, while
 * 'feeding' keeps its own Spanish one. An empty string would not trigger the default and would
 * stay empty. The short name also appears in `name`, as in "Foods: choking", so renaming a
 * footnote changes both its id and that label.
 */
const footnote = ([name, en, es = en]: (typeof footnotes)[number]): Footnote => ({
  id: `footnote-food-${name}`,
  name: `Foods: ${name}`,
  entry: { en, es },
})

/**
 * The layout follows from the number of icons: two or more give 'plate', one gives 'single', and
 * so would an empty list. ['broccoli', 'carrot'] is thus a plate and ['turnip'] a single drawing.
 * The default for `path` is worked out from `name` on each call, so 'steamed-turnip' leads to
 * /foods/steamed-turnip.png and the image file has to carry the same name as the id.
 */
const picture = (
  name: string,
  icons: string[],
  ground: string,
  title: Localized,
  path = `/foods/${name}.png`,
): Picture => ({
  id: `image-food-${name}`,
  path,
  title,
  drawing: { icons, ground, layout: icons.length > 1 ? 'plate' : 'single' },
})

/**
 * Kept as a constant because foodEmbedded reads it twice: once to publish the images themselves
 * and once to collect their ids for the row. A picture added here joins both, in the same order,
 * so the row can't point to an image that isn't published.
 */
const vegetables = [
  picture('steamed-broccoli', ['broccoli', 'carrot'], '#E0F1E4', { en: 'Steamed vegetables', es: 'Verduras al vapor' }),
  picture('steamed-turnip', ['turnip'], '#EFE6F2', { en: 'Steamed turnip', es: 'Nabo al vapor' }),
]

/**
 * The records of different shapes are told apart by `type`; `as const` keeps it a literal in the
 * mapped ones instead of widening to string. Footnotes come first and keep the order of their
 * table, then the images, then the row, which holds ids rather than pictures:
 * image-food-steamed-broccoli and image-food-steamed-turnip. The helpers return no `type` of their
 * own, so spreading their result after it doesn't overwrite it. The accordions write their ids out
 * in full, and a page that embeds one must repeat that id exactly.
 */
export const foodEmbedded: Embedded[] = [
  ...footnotes.map((one) => ({ type: 'Footnote' as const, ...footnote(one) })),
  ...vegetables.map((one) => ({ type: 'Image' as const, ...one })),
  {
    type: 'Image',
    ...picture('cut-lengthwise', ['grapes', 'kitchen-knife'], '#E9E4F4', {
      en: 'Cut round food lengthwise, into quarters',
      es: 'Corta los alimentos redondos a lo largo, en cuartos',
    }),
  },
  { type: 'ImageRow', id: 'image-row-food-vegetables', pictures: vegetables.map(({ id }) => id) },
  {
    type: 'Accordion',
    id: 'accordion-food-slippery',
    headline: { en: 'Three tricks for slippery fruit', es: 'Tres trucos para la fruta que resbala' },
    content: {
      en: '- Roll it in ground oats, seeds or fine coconut.\n- Leave a strip of clean peel as a handle.\n- Cut it with a crinkle cutter.',
      es: '- Rebózala en avena, semillas molidas o coco fino.\n- Deja una tira de cáscara limpia como mango.\n- Córtala con un cuchillo ondulado.',
    },
  },
  {
    type: 'Accordion',
    id: 'accordion-food-first-allergen',
    headline: { en: 'Checklist for the first taste', es: 'Qué comprobar antes de la primera vez' },
    content: {
      en: '- Your baby is well, with no fever or new rash.\n- It is early in the day, and you are at home.\n- You have time to watch for two hours.\n- It is the only new food of the day.',
      es: '- Tu bebé está bien, sin fiebre ni sarpullido nuevo.\n- Es temprano y están en casa.\n- Tienes tiempo para observar durante dos horas.\n- Es el único alimento nuevo del día.',
    },
  },
]
