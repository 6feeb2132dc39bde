/*
 * Lists ten short tips, each with a title and a text in two languages, a picture and, for six of
 * them, an article to read next. The entries pass through one helper, which builds the picture
 * while the module loads and picks its layout. Tips have no id of their own, and the array holds
 * them in the order written here.
 */
import type { Catalogue, Localized } from '../types'
import { picture } from './pictures'

/**
 * Takes its arguments by position. The name ends up only in the picture's path, so 'peel-handle'
 * gives '/tips/peel-handle', and two tips should not share one. The layout follows from the icons:
 * 'banana' has no space and is drawn as 'single', while 'carrot kitchen-knife' has one and becomes
 * a 'pair'. The hyphen inside an icon's name doesn't count. Without a last argument,
 * relatedArticle is present but undefined.
 */
const tip = (
  name: string,
  icons: string,
  ground: string,
  title: Localized,
  text: Localized,
  relatedArticle?: string,
) => ({
  title,
  text,
  image: picture(`/tips/${name}`, icons, ground, icons.includes(' ') ? 'pair' : 'single'),
  relatedArticle,
})

/**
 * The last argument of a tip is the full id of an article, with its 'article-' prefix or as a
 * 22-character id, because the helper adds nothing to it. The compiler sees a plain string there,
 * so a misspelt id shows up in a test that follows references, not in the types.
 */
export const dailyTips: Catalogue['dailyTips'] = [
  tip(
    'peel-handle',
    'banana',
    '#FFF2BF',
    { en: 'A banana with a handle', es: 'Un plátano con mango' },
    {
      en: 'Wash it, cut it in half and leave part of the peel on. Your baby holds the peel and nothing slips.',
      es: 'Lávalo, córtalo por la mitad y deja parte de la cáscara. Tu bebé la sujeta y nada resbala.',
    },
    'article-how-to-cut-food',
  ),
  tip(
    'crinkle',
    'carrot kitchen-knife',
    '#FCE3CC',
    { en: 'Cut it wavy', es: 'Córtalo ondulado' },
    {
      en: 'A crinkle cutter gives soft vegetables and fruit a grip for small hands.',
      es: 'Un cortador ondulado da agarre a las verduras y frutas blandas para manos pequeñas.',
    },
  ),
  tip(
    'two-spoons',
    'spoon',
    '#DDEBF8',
    { en: 'Two spoons, no fight', es: 'Dos cucharas, ninguna pelea' },
    {
      en: 'While your baby explores one, load the other. Then trade.',
      es: 'Mientras tu bebé explora una, carga la otra. Luego, intercámbienlas.',
    },
  ),
  tip(
    'ice-cubes',
    'ice bowl-with-spoon',
    '#D6EEF5',
    { en: 'Freeze the leftovers', es: 'Congela lo que sobra' },
    {
      en: 'An ice cube tray holds perfect baby portions. Use them within three months.',
      es: 'Una cubitera guarda porciones perfectas para bebés. Úsalas antes de tres meses.',
    },
  ),
  tip(
    'iron-and-c',
    'beans strawberry',
    '#FADDE0',
    { en: 'Beans love strawberries', es: 'Los frijoles y las fresas se llevan bien' },
    {
      en: 'Vitamin C helps the body take up the iron in beans and lentils. Serve them together.',
      es: 'La vitamina C ayuda a aprovechar el hierro de los frijoles y las lentejas. Sírvelos juntos.',
    },
    'article-iron',
  ),
  tip(
    'squash-blueberries',
    'blueberries',
    '#E0E3F9',
    { en: 'Flat blueberries', es: 'Arándanos planos' },
    {
      en: 'Press each one between two fingers before it goes on the tray.',
      es: 'Aplasta cada uno entre dos dedos antes de ponerlo en la bandeja.',
    },
    'article-how-to-cut-food',
  ),
  tip(
    'allergen-morning',
    'sunrise egg',
    '#FFEAC2',
    { en: 'New allergens like mornings', es: 'Los alérgenos nuevos, por la mañana' },
    {
      en: 'You have the whole day to keep an eye on your baby, and your doctor picks up the phone.',
      es: 'Tienes todo el día para observar a tu bebé, y en la consulta contestan el teléfono.',
    },
    '4Bd16UIwRzthaB53Enh0H3',
  ),
  tip(
    'feet',
    'chair',
    '#E8E6F4',
    { en: 'Check the feet', es: 'Mira los pies' },
    {
      en: 'Dangling feet make a wobbly eater. A footrest changes more than a new recipe.',
      es: 'Con los pies colgando cuesta comer. Un apoyo cambia más que una receta nueva.',
    },
    'article-high-chair',
  ),
  tip(
    'herbs',
    'herb garlic',
    '#E4F1D9',
    { en: 'Skip the salt, not the taste', es: 'Sin sal, pero con sabor' },
    {
      en: 'Garlic, basil, cumin and lemon are all welcome from the first weeks of solids.',
      es: 'El ajo, la albahaca, el comino y el limón son bienvenidos desde las primeras semanas con sólidos.',
    },
  ),
  tip(
    'all-done',
    'waving-hand',
    '#FBE2D8',
    { en: 'Teach "all done"', es: 'Enséñale "ya está"' },
    {
      en: 'Turn both hands in the air at the end of every meal. In a few weeks your baby tells you first.',
      es: 'Gira las dos manos en el aire al final de cada comida. En unas semanas te lo dirá tu bebé.',
    },
    'article-throwing-food',
  ),
]
