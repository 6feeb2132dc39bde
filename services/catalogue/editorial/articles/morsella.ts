/*
 * Builds the articles about the product itself: an introduction to the new experience, help, the
 * privacy policy and a sample page for editors. They go through the same `article` helper as the
 * topic articles, but use optional fields that set them apart, such as a fixed `id`, a separate
 * title and picture for the app, or a flag that hides the entry there. The help body is little
 * more than a list of accordion placeholders, so its questions and answers live in the entries
 * those names point to. Both language bodies name the same entries in the same order.
 */
import type { Article } from '../../types'
import { picture } from '../pictures'
import { article } from './article'

/**
 * An empty `targetAgeGroup` ties an entry to no age, so code that filters by age must expect an
 * empty list. The entries with an explicit `id` depend on that exact string wherever it is stored
 * or linked; 'house-style' passes none. Its body cites `footnote-who`, then `footnote-avoid`, then
 * `footnote-who` again, so a renderer that numbers notes meets a repeat: 1, 2, 1 if it reuses
 * numbers. It also needs more than standard Markdown, where `__text__` means bold rather than
 * underlined and `^2^` has no meaning. `createdDaysAgo` runs 120, 600, 700, 650, so array order is
 * not date order.
 */
export const morsellaArticles: Article[] = [
  article('the-new-tastara', {
    id: '4ARu45vEjGovqxaR7pelJH',
    title: { en: 'Get to know the new Tastara experience', es: 'Conoce la nueva experiencia Tastara' },
    appTitle: { en: 'The new Tastara experience', es: 'La nueva experiencia Tastara' },
    readTime: 3,
    targetAgeGroup: [],
    drawing: ['rocket carrot party-popper', '#E2E0F7', 'scatter'],
    appPicture: picture('/articles/the-new-tastara-app', 'party-popper avocado', '#E9E3F9', 'pair'),
    seoDescription: {
      en: 'Skills, allergens, a weekly plan and a tracker: how the parts fit together.',
      es: 'Habilidades, alérgenos, un plan semanal y un diario: cómo encajan las piezas.',
    },
    createdDaysAgo: 120,
    content: {
      en: `Starting solids is a hundred small decisions. The new experience puts them in order, one skill at a time.

{{{image-tastara-path}}}

## A path of skills

You begin with **Tastara**, ten soft first foods. Then come the allergens, and after them you choose: bigger bites, more iron, dips, tiny pieces. Every skill tells you which foods to pick, and we find the meals.

## Allergens in small steps

Each common allergen has its own short series of meals. You always see which ones went well, which one is under way and which are still to come.

## Your week, planned

Put the meals on the days that suit you. The shopping list fills itself.

## Everything in one place

Foods, meals, notes and reactions land in the tracker, on the day you choose. All that you logged before comes with you.

{{{platform-get-the-app}}}

{{{platform-start-here}}}`,
      es: `Empezar con los sólidos son cien decisiones pequeñas. La nueva experiencia las pone en orden, una habilidad a la vez.

{{{image-tastara-path}}}

## Una ruta de habilidades

Empiezas con **Tastara**, diez primeros alimentos blandos. Luego vienen los alérgenos, y después eliges tú: bocados más grandes, más hierro, dips, trocitos. Cada habilidad te dice qué alimentos escoger, y nosotros buscamos las comidas.

## Alérgenos en pasos pequeños

Cada alérgeno común tiene su propia serie corta de comidas. Siempre ves cuáles fueron bien, cuál está en marcha y cuáles faltan.

## Tu semana, planificada

Pon las comidas en los días que te vengan bien. La lista de compras se llena sola.

## Todo en un solo lugar

Alimentos, comidas, notas y reacciones quedan en el diario, en el día que elijas. Todo lo que registraste antes viene contigo.

{{{platform-get-the-app}}}

{{{platform-start-here}}}`,
    },
  }),
  article('help', {
    id: '3CF1bo29pO3A2LkJ6hqpiA',
    title: { en: 'Help', es: 'Ayuda' },
    targetAgeGroup: [],
    drawing: ['red-question-mark light-bulb', '#FFF4CF', 'pair'],
    seoDescription: {
      en: 'Answers to the questions parents ask us most.',
      es: 'Respuestas a las preguntas que más nos hacen.',
    },
    createdDaysAgo: 600,
    content: {
      en: `Tap a question to see its answer.

{{{accordion-help-baby}}}

{{{accordion-help-language}}}

{{{accordion-help-reaction}}}

{{{accordion-help-export}}}

{{{accordion-help-account}}}`,
      es: `Toca una pregunta para ver la respuesta.

{{{accordion-help-baby}}}

{{{accordion-help-language}}}

{{{accordion-help-reaction}}}

{{{accordion-help-export}}}

{{{accordion-help-account}}}`,
    },
  }),
  article('privacy-policy', {
    id: '42NnVL8FWtSk6mZdQ2J6Xq',
    title: { en: 'Privacy Policy', es: 'Política de privacidad' },
    targetAgeGroup: [],
    drawing: ['locked-with-key baby', '#DFE7EE', 'pair'],
    seoDescription: {
      en: 'What we keep about you and your baby, why, and how to have it deleted.',
      es: 'Qué guardamos sobre ti y tu bebé, por qué, y cómo borrarlo.',
    },
    createdDaysAgo: 700,
    content: {
      en: `_This text is part of the demo data. In the published app the policy in force stands here._

## What we keep

- Your name and e-mail address, to sign you in
- Your baby's name, date of birth, allergens and diet, to choose suitable foods
- The foods, meals, notes and reactions that you log
- How the app is used, to find mistakes and improve it

## Who sees it

You, and the services that store and send data for us. What you log about your baby's health is never used for advertising.

## Your choices

- **See it:** export all logs from the tracker.
- **Change it:** edit your details and your baby's in the profile.
- **Delete it:** choose "Delete account" in the profile.`,
      es: `_Este texto forma parte de los datos de demostración. En la app publicada, aquí está la política vigente._

## Qué guardamos

- Tu nombre y tu correo electrónico, para que puedas entrar
- El nombre, la fecha de nacimiento, los alérgenos y la dieta de tu bebé, para elegir alimentos adecuados
- Los alimentos, comidas, notas y reacciones que registras
- Cómo se usa la app, para encontrar errores y mejorarla

## Quién lo ve

Tú, y los servicios que guardan y envían datos por nosotros. Lo que registras sobre la salud de tu bebé nunca se usa para publicidad.

## Tus opciones

- **Verlo:** exporta todos los registros desde el diario.
- **Cambiarlo:** edita tus datos y los de tu bebé en el perfil.
- **Borrarlo:** elige "Eliminar cuenta" en el perfil.`,
    },
  }),
  // Shown nowhere in the app's lists: every kind of entry that a page can hold, also the broken ones.
  article('house-style', {
    title: { en: 'House style: what a page can hold', es: 'Libro de estilo: lo que cabe en una página' },
    readTime: 1,
    targetAgeGroup: ['4-5 months'],
    showInApp: false,
    drawing: ['paintbrush', '#EEEEEE', 'single'],
    seoDescription: { en: 'For editors only.', es: 'Solo para la redacción.' },
    createdDaysAgo: 650,
    content: {
      en: `###### For editors

**Bold**, _italic_, __underlined__ and a raised^2^ letter. A note{{footnote-who}}, another one{{footnote-avoid}} and the first again{{footnote-who}}. {{platform-inline}}

> A quotation stands by itself.

---

{{{image-everywhere}}}

{{{image-web-only}}}

{{{image-app-only}}}

{{{image-row-web-only}}}

{{{video-without-files}}}

{{{video-unknown}}}

{{{entry-that-does-not-exist}}}

Links lead to a [food](morsella://foods/food-banana), a [meal](morsella://meals/recipe-egg-strips), an [article](morsella://articles/article-iron), a [skill](morsella://skill/4VlJDsj5kt1WIr88UMYGQX) or the [web](https://www.who.int).`,
      es: `###### Para la redacción

**Negrita**, _cursiva_, __subrayado__ y un signo elevado^2^. Una nota{{footnote-who}}, otra{{footnote-avoid}} y de nuevo la primera{{footnote-who}}. {{platform-inline}}

> Una cita va sola.

---

{{{image-everywhere}}}

{{{image-web-only}}}

{{{image-app-only}}}

{{{image-row-web-only}}}

{{{video-without-files}}}

{{{video-unknown}}}

{{{entry-that-does-not-exist}}}

Los enlaces llevan a un [alimento](morsella://foods/food-banana), una [comida](morsella://meals/recipe-egg-strips), un [artículo](morsella://articles/article-iron), una [habilidad](morsella://skill/4VlJDsj5kt1WIr88UMYGQX) o la [web](https://www.who.int).`,
    },
  }),
]
