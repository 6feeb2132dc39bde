/*
 * Holds the bilingual reading material for four guides, first grouped by guide and then as one
 * flat list built from the same objects. Each body is Markdown in a template literal, so line
 * breaks and leading blanks are part of the text: lines start at the left margin because deep
 * indentation would turn them into code blocks, and blank lines part the paragraphs. Double braces
 * mark footnotes inside a sentence, and triple braces stand alone where a video, image row or
 * accordion belongs. These markers are plain text here, and both languages of a topic carry the
 * same ones, so add, rename or move them in pairs.
 */
import type { Topic } from '../types'

/** Topics by guide. */
export const topicsOf = {
  startingSolids: [
    {
      id: 'topic-when-to-start',
      title: { en: 'When to start', es: 'Cuándo empezar' },
      content: {
        en: `Around six months, and not by the calendar alone.{{footnote-starting-solids}} Your baby holds the head steady, sits with little help, brings things to the mouth and watches your plate.

Missing one of them? Wait a week and look again. Nothing is lost: milk still covers what your baby needs.

{{{video-readiness-quiz}}}`,
        es: `Hacia los seis meses, y no solo según el calendario.{{footnote-starting-solids}} Tu bebé mantiene la cabeza firme, se sienta con poca ayuda, se lleva cosas a la boca y observa tu plato.

¿Falta una señal? Espera una semana y vuelve a mirar. No se pierde nada: la leche todavía cubre lo que necesita.

{{{video-readiness-quiz}}}`,
      },
    },
    {
      id: 'topic-the-first-week',
      title: { en: 'The first week, day by day', es: 'La primera semana, día a día' },
      content: {
        en: `One small meal a day, about an hour after milk.

1. **Avocado** in a wedge
2. **Avocado** again, a little mashed on a spoon
3. **Sweet potato** in a soft stick
4. **Banana** with half of its peel
5. **Beef** in a tender strip to suck on
6. **Broccoli**, steamed, with a handle
7. Your baby's favorite of the week

If a day goes wrong, skip it. Nobody is counting.`,
        es: `Una comida pequeña al día, más o menos una hora después de la leche.

1. **Aguacate** en un gajo
2. **Aguacate** otra vez, un poco aplastado en la cuchara
3. **Batata** en un bastón blando
4. **Plátano** con la mitad de su cáscara
5. **Carne de res** en una tira tierna para chupar
6. **Brócoli** al vapor, con su mango
7. Lo que más le gustó de la semana

Si un día sale mal, sáltatelo. Nadie lleva la cuenta.`,
      },
    },
    {
      id: 'topic-textures',
      title: { en: 'From smooth to lumpy', es: 'De lo liso a los grumos' },
      content: {
        en: `You can begin with mash, with finger foods or with both. What matters is that the texture changes soon.

- **First weeks:** mashed, or soft enough to squash between two fingers
- **From 7 months:** lumps, shreds and thick porridge
- **From 9 months:** small soft pieces, most of the family's food

Babies who meet lumps before nine or ten months usually accept more foods later. Smooth food from a pouch is fine now and then, but it doesn't teach chewing.`,
        es: `Puedes empezar con purés, con trozos para agarrar o con las dos cosas. Lo importante es que la textura cambie pronto.

- **Primeras semanas:** aplastado, o tan blando que se deshaga entre dos dedos
- **Desde los 7 meses:** grumos, hebras y papillas espesas
- **Desde los 9 meses:** trocitos blandos, casi toda la comida de la familia

Los bebés que conocen los grumos antes de los nueve o diez meses suelen aceptar más alimentos después. El puré liso de bolsita está bien de vez en cuando, pero no enseña a masticar.`,
      },
    },
    {
      id: 'topic-how-much',
      title: { en: 'How much should baby eat?', es: '¿Cuánto tiene que comer?' },
      content: {
        en: `As much as they want, which may be nothing. Serve one or two tablespoons and refill when your baby leans in.{{footnote-responsive}}

| Age | Meals a day |
|---|---|
| 6 months | 1 to 2 |
| 7 to 8 months | 2 to 3 |
| 9 months and up | 3, and a snack or two |

A turned head, closed lips or flying food mean "I'm done". Trust it.`,
        es: `Lo que quiera, y puede que sea nada. Sirve una o dos cucharadas y repón cuando se incline hacia ti.{{footnote-responsive}}

| Edad | Comidas al día |
|---|---|
| 6 meses | 1 o 2 |
| 7 a 8 meses | 2 o 3 |
| Desde los 9 meses | 3, y una o dos meriendas |

La cabeza girada, los labios cerrados o la comida que vuela quieren decir "ya está". Confía en eso.`,
      },
    },
  ],
  allergens: [
    {
      id: 'topic-why-early',
      title: { en: 'Why early?', es: '¿Por qué pronto?' },
      content: {
        en: `The immune system learns what is harmless by meeting it. Babies at high risk who ate peanut regularly from their first year developed far fewer peanut allergies than those who avoided it.{{footnote-peanut-trial}}

{{{video-allergen-why}}}

Severe eczema or an earlier reaction? Ask your doctor before the first taste.`,
        es: `El sistema inmunitario aprende qué es inofensivo cuando lo conoce. Los bebés con alto riesgo que comieron maní con regularidad desde el primer año desarrollaron muchas menos alergias al maní que quienes lo evitaron.{{footnote-peanut-trial}}

{{{video-allergen-why}}}

¿Eccema grave o una reacción anterior? Pregunta a tu pediatra antes del primer bocado.`,
      },
    },
    {
      id: 'topic-one-at-a-time',
      title: { en: 'One at a time', es: 'De uno en uno' },
      content: {
        en: `A little on the tip of a spoon, ten minutes of waiting, then the rest of the meal. After that, two hours of normal play with an eye on your baby.

{{{video-allergen-how}}}

Leave a day or two before the next new allergen. If something happens, you'll know which food it was.`,
        es: `Un poco en la punta de la cuchara, diez minutos de espera y luego el resto de la comida. Después, dos horas de juego normal sin perder de vista a tu bebé.

{{{video-allergen-how}}}

Deja pasar uno o dos días antes del siguiente alérgeno nuevo. Si ocurre algo, sabrás qué alimento fue.`,
      },
    },
    {
      id: 'topic-keep-serving',
      title: { en: 'Keep it on the menu', es: 'Que siga en el menú' },
      content: {
        en: `An allergen that went well belongs on the table at least once a week.{{footnote-allergen-trial}} A teaspoon or two of peanut butter in oatmeal or a third of an egg will do.

{{{video-allergen-after}}}

{{{accordion-weekly-rotation}}}`,
        es: `Un alérgeno que fue bien debe estar en la mesa al menos una vez por semana.{{footnote-allergen-trial}} Basta con una o dos cucharaditas de crema de maní en la avena o un tercio de huevo.

{{{video-allergen-after}}}

{{{accordion-weekly-rotation}}}`,
      },
    },
  ],
  saferBites: [
    {
      id: 'topic-risky-shapes',
      title: { en: 'Round, hard, sticky', es: 'Redondo, duro, pegajoso' },
      content: {
        en: `These three words describe nearly every food that babies choke on.{{footnote-choking}}

- **Round:** quarter it lengthwise or squash it flat
- **Hard:** steam it, grate it or leave it for later
- **Sticky:** thin it, or spread it so that you can see the bread

{{{image-row-shapes}}}`,
        es: `Estas tres palabras describen casi todos los alimentos con los que se atragantan los bebés.{{footnote-choking}}

- **Redondo:** en cuartos a lo largo o aplastado
- **Duro:** al vapor, rallado o más adelante
- **Pegajoso:** diluido, o en una capa tan fina que se vea el pan

{{{image-row-shapes}}}`,
      },
    },
    {
      id: 'topic-table-rules',
      title: { en: 'Four rules at the table', es: 'Cuatro reglas en la mesa' },
      content: {
        en: `1. Your baby sits upright, strapped in, feet on a rest.
2. Someone sits next to them and watches, without a phone.
3. Food goes into the mouth by your baby's own hand, or after they lean in for the spoon.
4. Nobody eats while walking, crying, laughing hard or riding in the car.

Older brothers and sisters love to share. Tell them which foods are only for big kids.`,
        es: `1. Tu bebé se sienta con la espalda recta, el arnés puesto y los pies apoyados.
2. Alguien se sienta a su lado y no aparta la vista, sin teléfono.
3. La comida entra en la boca por su propia mano, o cuando se inclina hacia la cuchara.
4. Nadie come mientras camina, llora, ríe a carcajadas o va en el auto.

A los hermanos les encanta compartir. Explícales qué alimentos todavía no son para bebés.`,
      },
    },
    {
      id: 'topic-gagging-again',
      title: { en: 'If baby gags', es: 'Si tiene una arcada' },
      content: {
        en: `Loud and red is gagging. Keep your hands still, lean in and wait. Silent and pale is choking. Act at once.

{{{video-gagging}}}

Read [first aid for choking](morsella://articles/article-choking-first-aid) today, and book a course this month.`,
        es: `Con ruido y la cara roja es una arcada. Manos quietas, acércate y espera. En silencio y sin color es atragantamiento. Actúa enseguida.

{{{video-gagging}}}

Lee hoy [primeros auxilios si se atraganta](morsella://articles/article-choking-first-aid) y reserva un curso este mes.`,
      },
    },
  ],
  calmMealtimes: [
    {
      id: 'topic-who-decides',
      title: { en: 'Who decides what', es: 'Quién decide qué' },
      content: {
        en: `You choose what is served, when and where. Your baby chooses whether to eat and how much.{{footnote-responsive}}

It feels strange to clear away a full tray without a word. It also ends most of the fights before they begin.`,
        es: `Tú eliges qué se sirve, cuándo y dónde. Tu bebé elige si come y cuánto.{{footnote-responsive}}

Al principio resulta extraño retirar una bandeja llena sin decir nada. Pero así la mayoría de las peleas terminan antes de empezar.`,
      },
    },
    {
      id: 'topic-a-rhythm',
      title: { en: 'A rhythm for the day', es: 'Un ritmo para el día' },
      content: {
        en: `Babies like to know what comes next. Meals at about the same times, two to three hours apart, make hunger predictable.

Begin each one the same way: wash hands, sit down, say the same three words. End it the same way too. Fifteen minutes are long enough.`,
        es: `A los bebés les gusta saber qué viene después. Con comidas a horas parecidas, cada dos o tres horas, el hambre se vuelve previsible.

Empieza siempre igual: lavarse las manos, sentarse, las mismas tres palabras. Y termina también igual. Con quince minutos basta.`,
      },
    },
    {
      id: 'topic-kind-words',
      title: { en: 'Words that help', es: 'Palabras que ayudan' },
      content: {
        en: `| Instead of | Say |
|---|---|
| "Just one more bite" | "You can stop when you're full" |
| "Well done, all gone!" | "You tried the pea" |
| "You won't like this" | "This one is crunchy" |
| "No dessert, then" | Nothing at all |

Describe the food, not your child.`,
        es: `| En lugar de | Di |
|---|---|
| "Solo un bocado más" | "Puedes parar cuando quieras" |
| "¡Muy bien, todo comido!" | "Probaste el guisante" |
| "Esto no te va a gustar" | "Este cruje" |
| "Entonces no hay postre" | Nada en absoluto |

Describe la comida, no a tu peque.`,
      },
    },
  ],
} satisfies Record<string, Topic[]>

/**
 * `Object.values` follows the order in which the guide keys are written, and `flat` removes one
 * level of nesting, so the list runs from the 4 topics of `startingSolids` through 3 each for
 * `allergens`, `saferBites` and `calmMealtimes`, 13 in total. An empty guide would simply add
 * nothing. The guide key is lost on the way, so code that needs to know the guide must read
 * `topicsOf`, where `satisfies` checks the topics yet keeps the exact keys, making a misspelt
 * guide a type error. Both exports share the same topic objects, so a change made to one through
 * either is visible in the other.
 */
export const topics: Topic[] = Object.values(topicsOf).flat()
