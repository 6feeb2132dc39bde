/*
 * Holds the fixed texts and selections for the app's general screens: terms and preparation notes,
 * the invitation page, the search tab and the articles for babies who are not ready yet. Other
 * content is named by id only, and ids are plain strings here, so a renamed article, guide or
 * footnote has to be followed up by hand. The types come from `Catalogue`, which ties the shape of
 * each constant to what the catalogue expects.
 */
import type { Catalogue } from '../types'
import { picture } from './pictures'

/**
 * A marker such as {{footnote-choking}} names a footnote id from references.ts, built there from
 * the key 'choking'. The marker stands in both languages and has to be kept in each when a text is
 * edited. These are template literals, so their line breaks belong to the text; indenting the
 * later paragraphs would put the blanks into it as well.
 */
export const siteSettings: Catalogue['siteSettings'] = {
  appTermOfUse: {
    en: `Morsella helps you plan and keep track of your baby's food. It does not replace the advice of a doctor, and it cannot know your baby.

Talk to your pediatrician before you start solids, and always if your baby was born early, has severe eczema, a food allergy or trouble swallowing.{{footnote-starting-solids}}

Stay with your baby at every meal. In an emergency, call your local emergency number.`,
    es: `Morsella te ayuda a planificar y registrar la comida de tu bebé. No sustituye el consejo médico ni puede conocer a tu bebé.

Habla con tu pediatra antes de empezar con los sólidos, y siempre que tu bebé haya nacido antes de tiempo o tenga eccema grave, una alergia alimentaria o dificultad para tragar.{{footnote-starting-solids}}

Quédate junto a tu bebé en cada comida. En una emergencia, llama al número de emergencias de tu país.`,
  },
  foodPreparationDisclaimer: {
    en: `These cuts are a guide for babies who develop typically.{{footnote-choking}} You know best how yours chews. If in doubt, cook it softer or cut it as for a younger baby.

Ages are those since birth. If your baby was born early, ask your doctor which age to go by. Sit with your baby during the whole meal, and learn first aid for choking before the first one.`,
    es: `Estos cortes son una guía para bebés con un desarrollo típico.{{footnote-choking}} Nadie sabe mejor que tú cómo mastica tu bebé. Si dudas, cocínalo más blando o córtalo como para un bebé más pequeño.

Las edades se cuentan desde el nacimiento. Si nació antes de tiempo, pregunta a tu pediatra por qué edad guiarte. Siéntate con tu bebé durante toda la comida y aprende primeros auxilios antes de la primera.`,
  },
}

/**
 * `labelToShare` ends in a colon or a question because it leads over to something that follows it.
 * The image's icons are one string parted by blanks, here three icons, and the path '/referral'
 * gives the id 'image-referral' and the file '/referral.png'.
 */
export const referralPage: Catalogue['referralPage'] = {
  title: { en: 'Share the first bites', es: 'Comparte los primeros bocados' },
  description: {
    en: 'Do you know someone with a baby and a lot of questions? Send them Morsella, and start solids together.',
    es: '¿Conoces a alguien con un bebé y muchas preguntas? Envíale Morsella y empiecen juntos con los sólidos.',
  },
  ctaShareLabel: { en: 'Invite a friend', es: 'Invitar a alguien' },
  ctaDismissLabel: { en: 'Maybe later', es: 'Quizá más tarde' },
  labelToShare: {
    en: 'We are starting solids with Morsella. Come along:',
    es: 'Estamos empezando con los sólidos con Morsella. ¿Te sumas?',
  },
  image: picture('/referral', 'wrapped-gift avocado strawberry', '#FBE1DC', 'scatter'),
}

/**
 * The keys of `ageImages` are the ages in months run together: '45' is 4 to 5, '912' is 9 to 12,
 * and '12' is 12 months. JavaScript lists such integer-like keys in rising order whatever the
 * order written, so going through the object gives 12, 45, 68, 912 and not the order of age. Look
 * the pictures up by key instead. `courses` takes ids with the same 'guide-' prefix as `guides`.
 */
export const searchTab: Catalogue['searchTab'] = {
  guides: ['guide-first-foods', 'guide-iron-rich-foods', 'guide-safer-bites', 'guide-calm-mealtimes'],
  courses: ['guide-starting-solids', 'guide-allergens-in-three-minutes'],
  mealCategories: ['category-first-bites', 'category-finger-foods', 'category-breakfasts', 'category-family-dinners'],
  articles: ['article-first-foods', 'article-how-to-cut-food', 'article-feeding-schedules', 'article-gagging'],
  ageImages: {
    '45': picture('/ages/4-5-months', 'baby baby-bottle', '#DCECF9', 'pair'),
    '68': picture('/ages/6-8-months', 'baby avocado', '#E3F1D7', 'pair'),
    '912': picture('/ages/9-12-months', 'baby blueberries', '#E4E3F8', 'pair'),
    '12': picture('/ages/12-months', 'child fork-and-knife-with-plate', '#FCE6CF', 'pair'),
  },
}

/** Articles for babies who are not ready yet, by the answer that calls for them. */
export const readinessArticles: Catalogue['readinessArticles'] = {
  head_and_neck_control: ['article-tummy-time', 'article-signs-of-readiness'],
  sitting_ability: ['article-sitting-practice', 'article-high-chair'],
  reaching_and_grabbing: ['article-reaching-and-grabbing'],
  interest_in_food: ['article-interest-in-food', 'article-hunger-cues'],
  general: [
    'article-signs-of-readiness',
    'article-what-you-need',
    'article-choking-first-aid',
    'article-gagging',
    'article-milk-is-enough',
    'article-high-chair',
    // Taken off the store since, and one that the app does not show.
    'article-withdrawn',
    'article-house-style',
    'article-interest-in-food',
    'article-tummy-time',
    'article-sitting-practice',
    '4Bd16UIwRzthaB53Enh0H3',
  ],
}
