/*
 * Builds the entries that longer texts pull in by id, such as pictures, rows, accordions and notes
 * for one platform. A text names an entry in braces, as guides.ts does with
 * {{{accordion-choking-list}}}, so an id is the contract between the two and renaming one means
 * changing the texts in both languages. Two helpers derive ids from short names, other entries
 * spell theirs out, and the groups meet in one exported array together with the footnotes, quotes
 * and videos of neighbouring modules.
 */
import type { Embedded, Localized, Markup } from '../types'
import { picture } from './pictures'
import { quotes } from './quotes'
import { footnotes } from './references'
import { editorialVideos } from './videos'

type Layout = 'single' | 'pair' | 'scatter' | 'plate'
/**
 * The order matters, because five of the six places are plain strings: the compiler notices a
 * misplaced layout, but not a name swapped with a colour or English swapped with Spanish. Several
 * icons go into one string with spaces between them, as in 'raised-fist carrot'.
 */
type Drawing = [name: string, icons: string, ground: string, layout: Layout, en: string, es: string]

/** A row of pictures and the pictures in it. */
const imageRow = (id: string, ...drawings: Drawing[]): Embedded[] => {
  // The row's id is part of the path, so 'fist' in the row 'cuts' is drawn as
  // '/articles/cuts/fist'. A short name such as 'egg' therefore has to be unique only within its
  // row.
  const pictures = drawings.map(([name, icons, ground, layout, en, es]) =>
    picture(`/articles/${id}/${name}`, icons, ground, layout, { en, es }),
  )
  // Returns the images first and then the row, so callers spread the result into their list. The
  // row 'cuts' gives three entries: two images and 'image-row-cuts'. The row takes its ids from
  // the pictures just built, so adding or renaming a drawing can't leave it pointing at an old
  // one. The images stay entries in their own right, because the row holds nothing but their ids.
  return [
    ...pictures.map((one) => ({ type: 'Image' as const, ...one })),
    { type: 'ImageRow', id: `image-row-${id}`, pictures: pictures.map((one) => one.id) },
  ]
}

/**
 * Puts 'accordion-' before the id, so callers pass 'choking-list' and texts embed
 * 'accordion-choking-list'. Passing the full id would double the prefix. The headline goes through
 * unchanged: the '###' that some of them begin with is part of the string, and the entries whose
 * id starts with 'help-' leave it out.
 */
const accordion = (id: string, headline: Localized, content: Localized<Markup>): Embedded => ({
  type: 'Accordion',
  id: `accordion-${id}`,
  headline,
  content,
})

/**
 * In the banner the id stands after the spread on purpose: the later key wins, so
 * 'image-tastara-path' replaces the id that picture() supplies, and moving it above the spread
 * would undo that. The images of the rows keep the id they get from picture(), since they are
 * reached through their row. The images in samples set their own id in the same way, and the row
 * there names two of them by hand.
 */
const pictures: Embedded[] = [
  {
    type: 'Image',
    ...picture('/articles/tastara-path-banner', 'avocado carrot egg party-popper', '#E6E2F8', 'scatter', {
      en: 'Foods along a path',
      es: 'Alimentos a lo largo de una ruta',
    }),
    id: 'image-tastara-path',
    link: 'morsella://progress',
  },
  ...imageRow(
    'allergens',
    ['egg', 'egg', '#FFF0C4', 'plate', 'Egg', 'Huevo'],
    ['peanut', 'peanuts', '#F6E1C9', 'plate', 'Peanut', 'Maní'],
    ['dairy', 'glass-of-milk', '#DDEBFA', 'plate', 'Dairy', 'Lácteos'],
    ['fish', 'fish', '#D8F0EC', 'plate', 'Fish', 'Pescado'],
  ),
  ...imageRow(
    'cuts',
    [
      'fist',
      'raised-fist carrot',
      '#FCE3D2',
      'pair',
      'Soft sticks for the whole hand',
      'Bastones blandos para toda la mano',
    ],
    [
      'pinch',
      'pinching-hand blueberries',
      '#E1E6F9',
      'pair',
      'Small pieces for two fingers',
      'Trocitos para dos dedos',
    ],
  ),
  ...imageRow(
    'shapes',
    ['round', 'grapes cherries', '#E9DFF3', 'pair', 'Round: quarter or squash', 'Redondo: en cuartos o aplastado'],
    ['hard', 'red-apple carrot', '#FADCD6', 'pair', 'Hard: steam or grate', 'Duro: al vapor o rallado'],
  ),
  ...imageRow(
    'first-foods',
    ['green', 'avocado broccoli', '#E2F0D6', 'pair', 'Avocado and broccoli', 'Aguacate y brócoli'],
    ['sweet', 'banana pear', '#FFF3C9', 'pair', 'Banana and pear', 'Plátano y pera'],
  ),
]

const accordions: Embedded[] = [
  accordion(
    'fpies',
    { en: '### What about reactions hours later?', es: '### ¿Y las reacciones que llegan horas después?' },
    {
      en: 'Some babies vomit again and again one to four hours after a certain food and turn pale and limp. This is called FPIES. It is rare and shows no hives. Call your local emergency number if it happens, and tell them what your baby ate.',
      es: 'Algunos bebés vomitan una y otra vez entre una y cuatro horas después de cierto alimento, y se quedan con la piel pálida y sin fuerza. Se llama FPIES. Es poco frecuente y no produce ronchas. Si ocurre, llama al número de emergencias y di qué comió.',
    },
  ),
  accordion(
    'eczema',
    { en: '### My baby has eczema', es: '### Mi bebé tiene eccema' },
    {
      en: 'Dry, itchy patches that come and go are usually not caused by food. Severe eczema does raise the risk of food allergy, so ask your doctor **before** the first egg or peanut, and treat the skin well.',
      es: 'Las zonas secas que dan picazón y van y vienen casi nunca se deben a la comida. El eccema grave sí aumenta el riesgo de alergia: pregunta a tu pediatra **antes** del primer huevo o maní y cuida bien la piel.',
    },
  ),
  accordion(
    'weekly-rotation',
    { en: '### A week that covers them all', es: '### Una semana que los incluye todos' },
    {
      en: `- **Monday:** yogurt with thinned almond butter
- **Tuesday:** egg strips on toast
- **Wednesday:** oatmeal with peanut butter
- **Thursday:** salmon with potato
- **Friday:** tofu sticks with a little tahini`,
      es: `- **Lunes:** yogur con crema de almendra diluida
- **Martes:** tiras de huevo con pan tostado
- **Miércoles:** avena con crema de maní
- **Jueves:** salmón con papa
- **Viernes:** bastones de tofu con un poco de tahini`,
    },
  ),
  accordion(
    'dessert',
    { en: '### Should dessert be a reward?', es: '### ¿El postre como premio?' },
    {
      en: 'It makes dessert shine and the broccoli look worse. If there is something sweet, put a small portion next to the meal and let your child eat in any order.',
      es: 'Así el postre brilla más y el brócoli parece peor. Si hay algo dulce, pon una porción pequeña junto a la comida y deja que coma en el orden que quiera.',
    },
  ),
  accordion(
    'second-meal',
    { en: '### Should I cook something else?', es: '### ¿Preparo otra cosa?' },
    {
      en: 'No need to. One familiar food on the table is enough for a child to fill up on. A second dinner teaches them to wait for it.',
      es: 'No hace falta. Con un alimento conocido en la mesa puede llenarse. Una segunda cena enseña a esperarla.',
    },
  ),
  accordion(
    'choking-list',
    { en: '### Not before four years', es: '### No antes de los cuatro años' },
    {
      en: `- Whole nuts and popcorn
- Hard and chewy candy, chewing gum
- Marshmallows
- Whole grapes and cherry tomatoes, better not before five
- Sausages cut into coins
- Raw carrot and hard raw apple in pieces`,
      es: `- Frutos secos enteros y palomitas
- Caramelos duros o masticables, chicle
- Malvaviscos
- Uvas y tomates cherry enteros, mejor no antes de los cinco
- Salchichas en rodajas
- Zanahoria cruda y manzana cruda dura en trozos`,
    },
  ),
  accordion(
    'help-baby',
    { en: 'How do I add another baby?', es: '¿Cómo añado otro bebé?' },
    {
      en: 'Open your [profile](morsella://profile) and choose to add a baby. You can have up to four, and switch between them from the picture at the top of the screen.',
      es: 'Abre tu [perfil](morsella://profile) y elige añadir un bebé. Puedes tener hasta cuatro y cambiar de uno a otro desde el dibujo en la parte superior de la pantalla.',
    },
  ),
  accordion(
    'help-language',
    { en: 'How do I change the language?', es: '¿Cómo cambio el idioma?' },
    {
      en: 'In the profile, under "Language", or [right here](morsella://change-language).',
      es: 'En el perfil, en "Idioma", o [aquí mismo](morsella://change-language).',
    },
  ),
  accordion(
    'help-reaction',
    { en: 'My baby reacted to a food. What now?', es: 'Mi bebé reaccionó a un alimento. ¿Y ahora?' },
    {
      en: 'First look after your baby: [severe reaction](morsella://articles/30XdUWrYfOmahKLhMRELy0), [mild reaction](morsella://articles/4NAw98WuBENPiKxDsl3Gpt). Then report the reaction in the app. The allergen and its meals leave your plan until you bring them back.',
      es: 'Primero atiende a tu bebé: [reacción grave](morsella://articles/30XdUWrYfOmahKLhMRELy0), [reacción leve](morsella://articles/4NAw98WuBENPiKxDsl3Gpt). Después registra la reacción en la app. El alérgeno y sus comidas salen de tu plan hasta que los recuperes.',
    },
  ),
  accordion(
    'help-export',
    { en: 'Can I show the logs to our doctor?', es: '¿Puedo mostrarle los registros a mi pediatra?' },
    {
      en: 'Yes. Open the [tracker](morsella://tracker) and export all logs. You get a table with every food, meal, note and reaction.',
      es: 'Sí. Abre el [diario](morsella://tracker) y exporta todos los registros. Obtienes una tabla con cada alimento, comida, nota y reacción.',
    },
  ),
  accordion(
    'help-account',
    { en: 'How do I delete my account?', es: '¿Cómo elimino mi cuenta?' },
    {
      en: 'Choose "Delete account" in the [profile](morsella://profile). Export your logs first if you want to keep them.',
      es: 'Elige "Eliminar cuenta" en el [perfil](morsella://profile). Si quieres conservar tus registros, expórtalos antes.',
    },
  ),
]

/**
 * The field is called platform here, while images and rows use platforms, so take care when
 * copying from one kind to the other. It takes a list even for a single platform, as in ['App'].
 * The content is localized like any other text, so its references have to agree in both languages
 * too.
 */
const platformEntries: Embedded[] = [
  {
    type: 'PlatformSpecificEntry',
    id: 'platform-floor-tip',
    platform: ['App', 'Web'],
    content: {
      en: '**Tonight:** take a photo of the floor and add it to your memories. One day you will miss it.',
      es: '**Esta noche:** saca una foto del suelo y guárdala de recuerdo. Algún día lo vas a extrañar.',
    },
  },
  {
    type: 'PlatformSpecificEntry',
    id: 'platform-get-the-app',
    platform: ['Web', 'App'],
    content: {
      en: 'Get the app to start the path with your baby.',
      es: 'Descarga la app para empezar la ruta con tu bebé.',
    },
  },
  {
    type: 'PlatformSpecificEntry',
    id: 'platform-start-here',
    platform: ['App'],
    content: {
      en: '**Ready?** Your next skill is waiting on the [home screen](morsella://).',
      es: '**¿Empezamos?** Tu próxima habilidad te espera en la [pantalla de inicio](morsella://).',
    },
  },
  {
    type: 'PlatformSpecificEntry',
    id: 'platform-inline',
    platform: ['App'],
    content: { en: 'Only in the app.', es: 'Solo en la app.' },
  },
]

/** What only the house style shows. */
const samples: Embedded[] = [
  {
    type: 'Image',
    ...picture('/articles/house-style/everywhere', 'globe-with-meridians', '#E3EEF7', 'single'),
    id: 'image-everywhere',
    platforms: ['App', 'Web'],
    link: 'https://www.who.int',
  },
  {
    type: 'Image',
    ...picture('/articles/house-style/web-only', 'laptop', '#F3E7D9', 'single'),
    id: 'image-web-only',
    platforms: ['Web'],
  },
  {
    type: 'Image',
    ...picture('/articles/house-style/app-only', 'mobile-phone', '#E6F2E0', 'single'),
    id: 'image-app-only',
    platforms: ['App'],
  },
  { type: 'ImageRow', id: 'image-row-web-only', platforms: ['Web'], pictures: ['image-everywhere', 'image-web-only'] },
]

/**
 * The single export of this module: a new group of entries reaches the catalogue only once it is
 * spread in here. Nothing removes duplicates, so an id must be unique across the groups, including
 * the imported ones. Footnotes and quotes go in as they are, while the videos get their type added
 * on the way. The video row refers to two videos by id, so renaming either means changing it here
 * as well.
 */
export const editorialEmbedded: Embedded[] = [
  ...footnotes,
  ...pictures,
  ...accordions,
  ...platformEntries,
  ...samples,
  ...quotes,
  { type: 'VideoRow', id: 'video-row-cutting', videos: ['video-cutting-fruit', 'video-gagging'] },
  ...editorialVideos.map((video) => ({ type: 'Video' as const, ...video })),
]
