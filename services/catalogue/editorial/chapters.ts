/*
 * Holds the five chapters of a path as plain data, with every text in English and Spanish. A
 * chapter points to its meals and series by id, and the two helpers turn lists of short names into
 * those ids while the module loads. The array runs from first bites to family meals. The optional
 * parts differ: "More texture" has no introductory article, and neither it nor "Finger foods" has
 * a completion text, so a reader of this data has to cope with their absence.
 */
import type { Chapter } from '../types'

/**
 * 'avocado-mash banana-spears' becomes ['recipe-avocado-mash', 'recipe-banana-spears']. The split
 * is at single spaces, so a doubled space would add a bare 'recipe-'. A list broken over two
 * literals needs the space at the end of the first one: without it 'sweet-potato-wedges' and
 * 'broccoli-trees' would fuse into one unknown id. A meal may be in more than one chapter, as
 * 'root-soup' is in the second and the fifth.
 */
const recipes = (names: string) => names.split(' ').map((name) => `recipe-${name}`)
/**
 * The prefix is 'serie-', without the final s of the helper's name. An empty argument would still
 * give one element, because splitting an empty string at a space returns an array of one, so a
 * chapter without series writes [] directly, as the last one does.
 */
const series = (names: string) => names.split(' ').map((name) => `serie-${name}`)

/**
 * The older path: made of the same meals and series as the skills. In each chapter enough meals hold no allergen, so that
 * a baby who is allergic to several gets through it too.
 */
export const chapters: Chapter[] = [
  {
    id: 'chapter-first-bites',
    title: { en: 'First bites', es: 'Primeros bocados' },
    shortDescription: {
      en: 'Soft, simple meals for the first weeks. Cook five of them to finish the path.',
      es: 'Comidas blandas y sencillas para las primeras semanas. Prepara cinco para terminar la ruta.',
    },
    completionQuantity: 5,
    introductoryContent: 'article-first-foods',
    completedTitle: { en: 'The first path is done!', es: '¡Primera ruta terminada!' },
    completedDescription: {
      en: 'Your baby knows what food is for. Now the menu grows.',
      es: 'Tu bebé ya sabe para qué sirve la comida. Ahora crece el menú.',
    },
    recipes: recipes(
      'avocado-mash banana-spears sweet-potato-wedges pumpkin-puree broccoli-trees pear-oatmeal lentil-carrot-mash',
    ),
    series: series('egg-classic dairy'),
  },
  {
    id: 'chapter-meeting-allergens',
    title: { en: 'Meeting the allergens', es: 'Conocer los alérgenos' },
    shortDescription: {
      en: 'One common allergen at a time, between meals your baby already likes.',
      es: 'Un alérgeno común a la vez, entre comidas que a tu bebé ya le gustan.',
    },
    completionQuantity: 5,
    introductoryContent: '4Bd16UIwRzthaB53Enh0H3',
    completedTitle: { en: 'A big step, well done!', es: '¡Un gran paso, bien hecho!' },
    completedDescription: {
      en: 'Serve the allergens that went well at least once a week from now on.',
      es: 'Desde ahora, sirve al menos una vez por semana los alérgenos que fueron bien.',
    },
    recipes: recipes('beef-strips chicken-apple-puree zucchini-sticks black-bean-avocado-mash root-soup'),
    series: series('peanut egg dairy wheat'),
  },
  {
    id: 'chapter-more-texture',
    title: { en: 'More texture', es: 'Más textura' },
    shortDescription: {
      en: 'Lumps, shreds and soft pieces teach your baby to chew.',
      es: 'Los grumos, las hebras y los trozos blandos enseñan a masticar.',
    },
    completionQuantity: 5,
    recipes: recipes('turkey-meatballs pork-apple-parsnip white-bean-soup plum-pear-puree liver-pate'),
    series: series('fish sesame soy'),
  },
  {
    id: 'chapter-finger-foods',
    title: { en: 'Finger foods', es: 'Comer con las manos' },
    shortDescription: {
      en: 'Smaller pieces for fingers that have learned to pinch.',
      es: 'Trozos más pequeños para dedos que ya saben pinzar.',
    },
    completionQuantity: 5,
    introductoryContent: 'article-how-to-cut-food',
    recipes: recipes(
      'strawberry-oat-fingers corn-fritters quinoa-beet-patties spinach-muffins banana-pancakes sweet-potato-wedges ' +
        'broccoli-trees zucchini-sticks beef-strips',
    ),
    series: series('almond cashew walnut shellfish'),
  },
  {
    id: 'chapter-family-meals',
    title: { en: 'Family meals', es: 'Comidas en familia' },
    shortDescription: {
      en: 'One pot for everybody. Take out the share for your baby before you add salt.',
      es: 'Una sola olla para todos. Aparta la parte de tu bebé antes de poner sal.',
    },
    completionQuantity: 5,
    introductoryContent: 'article-family-meals',
    completedTitle: { en: 'Welcome to the family table!', es: '¡La mesa familiar les espera!' },
    completedDescription: {
      en: 'That was the last path. The recipes stay, and there are many more to try.',
      es: 'Esta era la última ruta. Las recetas se quedan, y hay muchas más por probar.',
    },
    recipes: recipes(
      'bolognese stuffed-peppers mushroom-risotto bean-quesadilla lamb-couscous tuna-pasta-bake turkey-meatballs ' +
        'white-bean-soup pork-apple-parsnip root-soup',
    ),
    series: [],
  },
]
