import type { Article } from '../../types'
import { picture } from '../pictures'
import { article } from './article'

/**
 * Each entry has a fixed id, so a new slug would move its picture under `/articles/` but leave
 * links intact; a changed id breaks links in these texts and in `foods-to-wait-for`. Both
 * languages carry the same placeholders and link targets, so edit them in pairs. Some advice is
 * repeated and has to agree: two hours of watching stands in the mild, introducing and retry
 * articles, ten minutes after the first taste in the last two. Entries run from oldest to newest,
 * 410 down to 290 days. `introducing-allergens` alone adds an app title and app picture, whose
 * path ends in `-app`.
 */
export const allergenArticles: Article[] = [
  article('severe-allergic-reaction', {
    id: '30XdUWrYfOmahKLhMRELy0',
    title: { en: 'Severe allergic reaction: what to do', es: 'Reacción alérgica grave: qué hacer' },
    readTime: 2,
    targetAgeGroup: ['4-5 months', '6-8 months', '9-12 months', '12+ months'],
    drawing: ['ambulance telephone-receiver', '#FBD9D3', 'pair'],
    seoDescription: {
      en: 'The signs that need emergency help at once, and what to do while it is on its way.',
      es: 'Las señales que necesitan ayuda de urgencia y qué hacer mientras llega.',
    },
    createdDaysAgo: 410,
    content: {
      en: `**Call your local emergency number right away** if your baby has any one of these signs after eating:

- trouble breathing, wheezing, a hoarse cry or coughing that doesn't stop
- swelling of the tongue or throat, or sudden drooling
- skin that turns pale, gray or blue
- a body that goes limp, or a baby who is suddenly very sleepy and hard to wake
- hives all over the body together with vomiting

**If your doctor has prescribed epinephrine, give it first, then call.** Don't wait to see whether things get better.

These are signs of anaphylaxis. It usually begins within minutes, rarely later than two hours after the food.{{footnote-anaphylaxis}}

## While help is on its way

1. Keep a second dose of epinephrine at hand, if you have one. Give it when the signs haven't eased after 5 to 15 minutes, or as your doctor's plan says.
2. Lay your baby flat on their back, legs slightly raised, and don't hold them upright. If they are vomiting, turn them on their side.
3. Don't give food, drink or an antihistamine in place of epinephrine.
4. Stay with your baby and note the time and the food.

Go to the hospital even when the signs fade: they can return hours later.

## Afterwards

Mark the allergen in the app so that it leaves your plan, and don't offer it again until an allergist has seen your baby. If the signs were milder than these, read [Mild reaction: what to do](morsella://articles/4NAw98WuBENPiKxDsl3Gpt).`,
      es: `**Llama enseguida al número de emergencias** si tu bebé tiene cualquiera de estas señales después de comer:

- le cuesta respirar, le silba el pecho, llora con voz ronca o no deja de toser
- se le hincha la lengua o la garganta, o empieza a babear de golpe
- la piel se pone pálida, gris o azulada
- el cuerpo se queda flácido, o de pronto tiene mucho sueño y cuesta que despierte
- ronchas por todo el cuerpo junto con vómitos

**Si tu pediatra recetó epinefrina (adrenalina), aplícala primero y luego llama.** No esperes a ver si mejora.

Son señales de anafilaxia. Suele empezar a los pocos minutos y rara vez más de dos horas después de comer.{{footnote-anaphylaxis}}

## Mientras llega la ayuda

1. Ten a mano una segunda dosis de epinefrina, si la tienes. Aplícala si las señales no ceden después de 5 a 15 minutos, o según el plan de tu pediatra.
2. Acuesta a tu bebé boca arriba con las piernas un poco levantadas, nunca en posición vertical. Si está vomitando, de lado.
3. No le des comida, bebida ni un antihistamínico en lugar de la epinefrina.
4. Quédate a su lado y anota la hora y el alimento.

Ve al hospital aunque las señales desaparezcan: pueden volver horas después.

## Después

Marca el alérgeno en la app para que salga de tu plan y no lo vuelvas a ofrecer hasta después de una consulta de alergología. Si las señales fueron más leves, lee [Reacción leve: qué hacer](morsella://articles/4NAw98WuBENPiKxDsl3Gpt).`,
    },
  }),
  article('mild-allergic-reaction', {
    id: '4NAw98WuBENPiKxDsl3Gpt',
    title: { en: 'Mild reaction: what to do', es: 'Reacción leve: qué hacer' },
    readTime: 3,
    targetAgeGroup: ['4-5 months', '6-8 months', '9-12 months', '12+ months'],
    drawing: ['lotion-bottle stethoscope', '#FCE8C8', 'pair'],
    seoDescription: {
      en: 'A few hives or a red patch after a new food: how to act, and when to call your doctor.',
      es: 'Unas ronchas o una mancha roja tras un alimento nuevo: cómo actuar y cuándo llamar a tu pediatra.',
    },
    createdDaysAgo: 405,
    content: {
      en: `A mild reaction stays in one place. You may see a few hives, a little swelling around the lips, an itchy or runny nose, or one vomit, while your baby breathes easily and is alert.

## What to do

1. Stop the meal and gently wash your baby's face and hands.
2. Watch closely for at least two hours. Keep your baby awake at first, so that you can see a change.
3. Call your doctor the same day and ask before giving any medicine.
4. Take a photo of the skin. Hives are often gone by the time of the appointment.

**If a second sign appears, such as repeated vomiting, a cough or a limp body, treat it as [a severe reaction](morsella://articles/30XdUWrYfOmahKLhMRELy0) and call your local emergency number.**

## Is it an allergy at all?

Tomato, citrus and strawberries often leave a flat red patch where the juice touched the skin. It doesn't itch much, stays around the mouth and fades within an hour. That is irritation, not an allergy. Wipe the skin and try a little barrier cream before the next juicy meal.

## Before you serve the food again

Wait until you have talked to your doctor. In the app, report the reaction: the allergen and its meals leave your plan, and you can bring them back whenever your doctor agrees.`,
      es: `Una reacción leve se queda en un solo lugar. Puedes ver unas pocas ronchas, los labios algo hinchados, picazón en la nariz o mocos, o un solo vómito, mientras tu bebé respira bien y está alerta.

## Qué hacer

1. Termina la comida y lávale con suavidad la cara y las manos.
2. Observa a tu bebé de cerca durante al menos dos horas. Al principio, mejor que no duerma, para notar cualquier cambio.
3. Llama a tu pediatra ese mismo día y pregunta antes de darle un medicamento.
4. Saca una foto de la piel. Las ronchas suelen haberse ido cuando llega la cita.

**Si aparece una segunda señal, como vómitos repetidos, tos o el cuerpo flácido, trátalo como [una reacción grave](morsella://articles/30XdUWrYfOmahKLhMRELy0) y llama al número de emergencias.**

## ¿De verdad es una alergia?

El tomate, los cítricos y las fresas a menudo dejan una mancha roja y plana donde el jugo tocó la piel. Casi no pica, se queda alrededor de la boca y se va en menos de una hora. Es irritación, no alergia. Limpia la piel y ponle un poco de crema protectora antes de la próxima comida jugosa.

## Antes de volver a servir el alimento

Espera a hablar con tu pediatra. En la app, registra la reacción: el alérgeno y sus comidas salen de tu plan, y puedes recuperarlos cuando tu pediatra esté de acuerdo.`,
    },
  }),
  article('allergy-symptoms', {
    id: '2OhVSAAeF3g8MY00ibOiG9',
    title: { en: 'Allergy symptoms to watch for', es: 'Síntomas de alergia que debes conocer' },
    readTime: 3,
    targetAgeGroup: ['4-5 months', '6-8 months', '9-12 months', '12+ months'],
    drawing: ['eyes magnifying-glass-tilted-left', '#DDEBF7', 'pair'],
    seoDescription: {
      en: 'What a food allergy looks like on the skin, in the belly and in the breath, and how soon it shows.',
      es: 'Cómo se ve una alergia en la piel, la barriga y la respiración, y cuánto tarda en aparecer.',
    },
    createdDaysAgo: 400,
    content: {
      en: `Most babies meet the common allergens without any trouble. Knowing what to look for lets you enjoy the meal.

| Where | Mild | Call for help now |
|---|---|---|
| Skin | A few hives, redness, itching | Hives all over with another sign; pale, gray or blue skin |
| Mouth | Slightly swollen lips | Swollen tongue, drooling, hoarse cry |
| Belly | One vomit, loose stool | Vomiting again and again |
| Breath | Sneezing, runny nose | Wheezing, constant cough, hard work to breathe |
| Whole baby | Fussy | Limp or very sleepy |

## How soon do they show?

Usually within minutes and almost always within two hours. That is why we suggest a new allergen in the morning, at home, on a day without a cold or a vaccine.

{{{accordion-fpies}}}

{{{accordion-eczema}}}

## Tell everyone who feeds your baby

Grandparents, sitters and the daycare should know which allergen is new this week, and what to do. Share these two pages with them: [mild reaction](morsella://articles/4NAw98WuBENPiKxDsl3Gpt) and [severe reaction](morsella://articles/30XdUWrYfOmahKLhMRELy0).`,
      es: `La mayoría de los bebés conocen los alérgenos comunes sin ningún problema. Saber en qué fijarte te deja disfrutar de la comida.

| Dónde | Leve | Pide ayuda ya |
|---|---|---|
| Piel | Unas ronchas, enrojecimiento, picazón | Ronchas por todo el cuerpo con otra señal; piel pálida, gris o azulada |
| Boca | Labios algo hinchados | Lengua hinchada, babeo, llanto ronco |
| Barriga | Un vómito, heces blandas | Vómitos una y otra vez |
| Respiración | Estornudos, mocos | Silbidos, tos constante, mucho esfuerzo al respirar |
| Todo el cuerpo | Molestia, llanto | Flacidez o mucho sueño |

## ¿Cuánto tardan en aparecer?

Por lo general minutos, y casi siempre menos de dos horas. Por eso sugerimos los alérgenos nuevos por la mañana, en casa y un día sin resfriado ni vacuna.

{{{accordion-fpies}}}

{{{accordion-eczema}}}

## Cuéntaselo a quien dé de comer a tu bebé

Los abuelos, la persona que cuida de tu bebé y la guardería deben saber qué alérgeno es nuevo esta semana y qué hacer. Comparte con ellos estas dos páginas: [reacción leve](morsella://articles/4NAw98WuBENPiKxDsl3Gpt) y [reacción grave](morsella://articles/30XdUWrYfOmahKLhMRELy0).`,
    },
  }),
  article('introducing-allergens', {
    id: '4Bd16UIwRzthaB53Enh0H3',
    title: { en: 'How to introduce allergens, step by step', es: 'Cómo introducir los alérgenos, paso a paso' },
    appTitle: { en: 'Introducing allergens', es: 'Introducir los alérgenos' },
    readTime: 6,
    targetAgeGroup: ['4-5 months', '6-8 months'],
    drawing: ['egg peanuts glass-of-milk fish sheaf-of-rice', '#FFF0CC', 'plate'],
    appPicture: picture('/articles/introducing-allergens-app', 'peanuts egg fish', '#FFE7C2', 'scatter'),
    seoDescription: {
      en: 'Early, one at a time and often: how to serve egg, peanut and the other common allergens.',
      es: 'Pronto, de uno en uno y a menudo: cómo servir huevo, maní y los demás alérgenos comunes.',
    },
    createdDaysAgo: 395,
    content: {
      en: `Parents were once told to wait with peanut and egg. Research has turned this around: babies who eat the common allergens early and regularly are less likely to become allergic to them.{{footnote-peanut-trial}}{{footnote-allergen-trial}}

## When to begin

Around six months, once your baby sits with little help and has managed a few simple foods. Not before four months.

**Talk to your doctor first** if your baby has severe eczema, or has already reacted to a food. They may suggest a test, or a first taste at the clinic.

## The first taste

1. Choose a calm morning at home. Your baby is well, and you have two hours to watch.
2. Offer one new allergen only, in a safe form (see below).
3. Start with a little on the tip of a spoon and wait ten minutes.
4. No sign of a reaction? Let your baby eat as much as they like of the rest.

## Safe forms

| Allergen | Serve | Never |
|---|---|---|
| Peanut, tree nuts | Smooth butter thinned with water or yogurt | Whole nuts, spoonfuls of thick butter |
| Egg | Cooked until firm, in strips | Raw or runny |
| Dairy | Plain whole-milk yogurt | Cow's milk as a drink before 12 months |
| Fish, shellfish | Cooked, flaked, without bones or shell | Raw or smoked |
| Wheat | Strips of toast, soft pasta | Thick soft bread that clumps |
| Sesame, soy | Thinned tahini; soft tofu | Dry handfuls of seeds |

{{{image-row-allergens}}}

## Keep going

One good meal is only the beginning. In the path, every allergen comes in a short series of meals. After that, keep it on the menu at least once a week. Regular bites are what protects your baby.{{footnote-peanut-trial}}

Open [Introducing Allergens](morsella://skill/6qu0DvqRFfVXDzrx5ZKOwK) to choose the first one.`,
      es: `Antes se aconsejaba esperar con el maní y el huevo. La investigación demostró lo contrario: los bebés que comen pronto y con regularidad los alérgenos comunes tienen menos riesgo de desarrollar una alergia.{{footnote-peanut-trial}}{{footnote-allergen-trial}}

## Cuándo empezar

Hacia los seis meses, cuando tu bebé se siente con poca ayuda y ya conozca algunos alimentos sencillos. Nunca antes de los cuatro meses.

**Habla primero con tu pediatra** si tu bebé tiene eccema grave o ya reaccionó a un alimento. Quizá proponga una prueba, o dar el primer bocado en la consulta.

## El primer bocado

1. Elige una mañana tranquila en casa. Tu bebé está bien y tienes dos horas para observar.
2. Ofrece un solo alérgeno nuevo, en una forma segura (mira abajo).
3. Empieza con un poco en la punta de la cuchara y espera diez minutos.
4. ¿Ninguna señal de reacción? Deja que coma lo que quiera del resto.

## Formas seguras

| Alérgeno | Sirve | Nunca |
|---|---|---|
| Maní, frutos secos | Crema sin trozos, diluida con agua o yogur | Enteros, ni cucharadas de crema espesa |
| Huevo | Bien cuajado, en tiras | Crudo o líquido |
| Lácteos | Yogur natural entero | Leche de vaca como bebida antes de los 12 meses |
| Pescado, mariscos | Cocidos, desmenuzados, sin espinas ni cáscara | Crudos o ahumados |
| Trigo | Tiras de pan tostado, pasta blanda | Pan grueso y tierno que se apelmaza |
| Sésamo, soya | Tahini diluido; tofu blando | Puñados de semillas secas |

{{{image-row-allergens}}}

## Sigue ofreciéndolo

Una buena comida es solo el principio. En la ruta, cada alérgeno llega en una serie corta de comidas. Después, mantenlo en el menú al menos una vez por semana. Los bocados regulares son los que protegen.{{footnote-peanut-trial}}

Abre [Introducción de alérgenos](morsella://skill/6qu0DvqRFfVXDzrx5ZKOwK) para elegir el primero.`,
    },
  }),
  article('trying-an-allergen-again', {
    id: '3wpfkLaA7ERFoxHByOH95g',
    title: { en: 'Meal ideas for trying an allergen again', es: 'Ideas de comidas para volver a probar un alérgeno' },
    readTime: 4,
    targetAgeGroup: ['6-8 months', '9-12 months', '12+ months'],
    drawing: ['bowl-with-spoon counterclockwise-arrows-button', '#E3F1E1', 'pair'],
    seoDescription: {
      en: 'Your doctor says it is fine to try again? Begin with these small, familiar meals.',
      es: '¿Tu pediatra dice que puedes volver a probar? Empieza con estas comidas pequeñas y conocidas.',
    },
    createdDaysAgo: 300,
    content: {
      en: `**These ideas are for babies whose doctor has agreed to another try.** After a severe reaction, the next taste belongs in a clinic, not in your kitchen.

Did your doctor give you an amount? Then use theirs instead of ours. Mix it into something your baby already loves. If it goes well, offer a little more two or three days later.

| Allergen | First meal back |
|---|---|
| Egg | A well-baked muffin with one egg in the whole batch |
| Dairy | A teaspoon of yogurt stirred into mashed pear |
| Peanut | A quarter teaspoon of smooth peanut butter thinned into warm oatmeal |
| Wheat | Two soft pasta tubes with olive oil |
| Fish | A few flakes of cod in mashed potato |
| Soy | A small strip of soft tofu |
| Sesame | A thin line of tahini on a stick of sweet potato |
| Tree nuts | A quarter teaspoon of smooth nut butter thinned into yogurt |

## The same rules as the first time

- One allergen, in the morning, at home, on a healthy day
- A taste first, then ten minutes of waiting
- Two hours of watching afterwards

Log the meal, also when nothing happens. A clear record of good days is what your allergist wants to see.`,
      es: `**Estas ideas son para bebés cuyo pediatra está de acuerdo en volver a probar.** Después de una reacción grave, el siguiente bocado se da en una consulta, no en tu cocina.

¿Tu pediatra te indicó una cantidad? Usa esa y no la nuestra. Mézclala con algo que a tu bebé ya le encante. Si va bien, ofrece un poco más dos o tres días después.

| Alérgeno | Primera comida de vuelta |
|---|---|
| Huevo | Un muffin bien horneado, con un solo huevo en toda la masa |
| Lácteos | Una cucharadita de yogur en puré de pera |
| Maní | Un cuarto de cucharadita de crema de maní diluida en avena tibia |
| Trigo | Dos macarrones blandos con aceite de oliva |
| Pescado | Unas láminas de bacalao en puré de papa |
| Soya | Una tira pequeña de tofu blando |
| Sésamo | Un hilo de tahini sobre un bastón de batata |
| Frutos secos | Un cuarto de cucharadita de crema de frutos secos diluida en yogur |

## Las mismas reglas que la primera vez

- Un solo alérgeno, por la mañana, en casa y con buena salud
- Primero una pizca, luego diez minutos de espera
- Dos horas de observación después

Registra la comida también cuando no pasa nada. Un buen historial de días tranquilos es lo que querrán ver en la consulta de alergología.`,
    },
  }),
  article('allergen-substitutes', {
    id: '206Q5KxnPKeVLw4VcpO7LV',
    title: { en: 'Substitutes for every common allergen', es: 'Sustitutos para cada alérgeno común' },
    readTime: 5,
    targetAgeGroup: ['6-8 months', '9-12 months', '12+ months'],
    drawing: ['seedling egg', '#E8E2F5', 'pair'],
    seoDescription: {
      en: 'Simple swaps for egg, dairy, wheat, nuts and more, so that every recipe still works.',
      es: 'Cambios sencillos para huevo, lácteos, trigo, frutos secos y más, para que la receta siga saliendo bien.',
    },
    createdDaysAgo: 290,
    content: {
      en: `While an allergen is off the menu, your baby can still eat what the family eats. These swaps work in nearly all our recipes.

| Instead of | Use |
|---|---|
| 1 egg in baking | 1 tablespoon ground flaxseed and 3 tablespoons water, left for 5 minutes |
| Milk in a recipe | Unsweetened fortified oat drink, or soy drink once soy is introduced |
| Yogurt | Unsweetened soy or coconut yogurt |
| Peanut or nut butter | Smooth sunflower or pumpkin seed butter, thinned |
| Wheat flour | Oat flour, or a gluten-free blend |
| Pasta, couscous | Rice noodles, quinoa |
| Fish | Chicken, lentils or white beans |
| Tofu, edamame | Chickpeas or soft white beans |
| Tahini | Pumpkin seed butter |

## Mind the nutrients

Dairy brings calcium, fish brings omega-3 and egg brings protein and choline. If one of them stays away for more than a few weeks, ask your doctor or a dietitian how to make up for it.

## Read the label, every time

Recipes of packaged foods change. Look for the allergen in the ingredient list and in the line that begins with "contains" or "may contain", and ask your allergist whether traces matter for your baby.`,
      es: `Aunque un alérgeno esté fuera del menú, tu bebé puede comer lo mismo que la familia. Estos cambios funcionan en casi todas nuestras recetas.

| En lugar de | Usa |
|---|---|
| 1 huevo para hornear | 1 cucharada de linaza molida con 3 cucharadas de agua, tras 5 minutos de reposo |
| Leche en una receta | Bebida de avena fortificada sin azúcar, o de soya si ya la conoce |
| Yogur | Yogur de soya o de coco sin azúcar |
| Crema de maní o de frutos secos | Crema fina de semillas de girasol o calabaza, diluida |
| Harina de trigo | Harina de avena o una mezcla sin gluten |
| Pasta, cuscús | Fideos de arroz, quinoa |
| Pescado | Pollo, lentejas o frijoles blancos |
| Tofu, edamame | Garbanzos o frijoles blancos blandos |
| Tahini | Crema de semillas de calabaza |

## Cuida los nutrientes

Los lácteos aportan calcio, el pescado omega-3 y el huevo proteínas y colina. Si uno de ellos falta más de unas semanas, pregunta a tu pediatra o nutricionista cómo compensarlo.

## Lee la etiqueta, siempre

Las recetas de los productos envasados cambian. Busca el alérgeno en la lista de ingredientes y en la línea que empieza con "contiene" o "puede contener", y pregunta en la consulta de alergología si las trazas importan en el caso de tu bebé.`,
    },
  }),
]
