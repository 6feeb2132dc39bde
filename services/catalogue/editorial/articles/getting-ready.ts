import type { Article } from '../../types'
import { article } from './article'

export const gettingReadyArticles: Article[] = [
  article('signs-of-readiness', {
    title: {
      en: 'Four signs that baby is ready for solids',
      es: 'Cuatro señales de que tu bebé ya puede comer sólidos',
    },
    readTime: 3,
    targetAgeGroup: ['4-5 months', '6-8 months'],
    drawing: ['baby check-mark-button', '#DFF0E3', 'pair'],
    seoDescription: {
      en: 'Age is only half of the answer. Look for these four skills before the first bite.',
      es: 'La edad es solo la mitad de la respuesta. Busca estas cuatro habilidades antes del primer bocado.',
    },
    createdDaysAgo: 520,
    content: {
      en: `Most babies are ready at around six months.{{footnote-who}} Some need a few weeks more, and that is fine: milk still gives them nearly everything they need.

## What to look for

1. **A steady head.** Your baby holds it upright for minutes at a time and turns it without wobbling.
2. **Sitting with little help.** In the high chair they stay upright and don't slump to one side.
3. **Reaching and grabbing.** They pick up a toy and bring it to their mouth.
4. **Interest in food.** They watch your fork, lean in and open their mouth.

You want to see all four together. A baby who only stares at your plate is curious, not ready.

## What doesn't count

Waking at night, chewing on fists and being big for their age are normal at four months. None of them is a reason to start early.

{{{video-readiness-quiz}}}

**Born early, or slow to gain weight?** Ask your doctor for the right moment. They may count from the due date instead of the birthday.`,
      es: `Casi todos los bebés pueden empezar hacia los seis meses.{{footnote-who}} Algunos necesitan unas semanas más, y está bien: la leche todavía les da casi todo lo que necesitan.

## En qué fijarte

1. **Cabeza firme.** La mantiene erguida varios minutos y la gira sin que se le tambalee.
2. **Se sienta con poca ayuda.** En la silla alta no se encorva ni se cae hacia un lado.
3. **Alcanza y agarra.** Toma un juguete y se lo lleva a la boca.
4. **Interés por la comida.** Sigue tu tenedor con la mirada, se inclina y abre la boca.

Lo que buscas son las cuatro a la vez. Quien solo mira tu plato tiene curiosidad, pero todavía no es el momento.

## Lo que no cuenta

Despertarse de noche, morderse los puños o ser grande para su edad es normal a los cuatro meses. Nada de eso es motivo para empezar antes.

{{{video-readiness-quiz}}}

**¿Nació antes de tiempo o le cuesta ganar peso?** Pregunta a tu pediatra por el mejor momento. Quizá cuente desde la fecha prevista de parto y no desde el cumpleaños.`,
    },
  }),
  article('tummy-time', {
    title: { en: 'Tummy time for a strong neck', es: 'Boca abajo para un cuello fuerte' },
    readTime: 2,
    targetAgeGroup: ['0-3 months', '4-5 months'],
    drawing: ['baby flexed-biceps', '#FBE3E8', 'pair'],
    seoDescription: {
      en: 'A few minutes on the floor, several times a day, prepare your baby for the high chair.',
      es: 'Unos minutos en el suelo, varias veces al día, preparan a tu bebé para la silla alta.',
    },
    createdDaysAgo: 515,
    content: {
      en: `To swallow safely, a baby has to hold their head still. The muscles for it grow on the floor.

## How to do it

- Begin with one or two minutes after every diaper change, while your baby is awake and you are there.
- Work up to about half an hour a day, spread over many short turns.
- Lie down face to face. You are the best toy in the room.

## When baby complains

Roll up a towel and place it under their chest, arms in front. Or lie down on the floor yourself and put your baby on your chest: that counts too. Stop before the crying gets loud and try again later.

## Ready for the next step?

When your baby props up on straight arms and looks around easily, head control is nearly there. Then it is time to [practice sitting](morsella://articles/article-sitting-practice).

**Sleep is different:** for every nap and every night, lay your baby on their back.`,
      es: `Para tragar con seguridad, un bebé tiene que mantener la cabeza quieta. Esos músculos se entrenan en el suelo.

## Cómo hacerlo

- Empieza con uno o dos minutos después de cada cambio de pañal, sin sueño y contigo delante.
- Llega poco a poco a una media hora al día, repartida en muchos ratos cortos.
- Acuéstate cara a cara. Eres el mejor juguete de la habitación.

## Si se queja

Enrolla una toalla y ponla bajo su pecho, con los brazos por delante. O acuéstate boca arriba en el suelo y pon a tu bebé sobre tu pecho: también cuenta. Para antes de que llore con fuerza y vuelve a intentarlo más tarde.

## ¿Llega el siguiente paso?

Cuando se apoye en los brazos estirados y mire a su alrededor con facilidad, el control de la cabeza está casi conseguido. Entonces toca [practicar cómo sentarse](morsella://articles/article-sitting-practice).

**Dormir es otra cosa:** en cada siesta y cada noche, acuesta a tu bebé boca arriba.`,
    },
  }),
  article('sitting-practice', {
    title: { en: 'Learning to sit: games for every day', es: 'Aprender a sentarse: juegos para cada día' },
    readTime: 2,
    targetAgeGroup: ['4-5 months', '6-8 months'],
    drawing: ['teddy-bear chair', '#E6EEFB', 'pair'],
    seoDescription: {
      en: 'Sitting frees the hands and makes eating safer. Here is how to practice it in play.',
      es: 'Sentarse libera las manos y hace más seguro comer. Así se practica jugando.',
    },
    createdDaysAgo: 510,
    content: {
      en: `A baby who sits well can look at their food, reach for it and cough if something goes the wrong way. You don't need a special seat to get there.

## Three games

1. **Lap seat.** Sit your baby on your thighs facing away, hands around their hips. Let go of the chest first: the trunk should do the work.
2. **Tripod.** On a rug, your baby leans on their own hands. Put a toy in front and let them look.
3. **Reach around.** Once they are steady, hold a toy to the left, then to the right.

Stay within reach and put a cushion behind. Babies fall like trees.

## How much is enough for solids?

Your baby doesn't have to sit alone on the floor. They should stay upright in the high chair with only a little support at the hips, for as long as a meal lasts: ten to fifteen minutes.

Reclined seats and bouncers are not for eating. Food can slide back before your baby is ready to swallow it.`,
      es: `Un bebé que se sienta bien puede mirar la comida, alcanzarla y toser si algo se le va por el otro lado. No necesitas un asiento especial para lograrlo.

## Tres juegos

1. **En tus piernas.** Sienta a tu bebé sobre tus muslos, mirando hacia fuera, con tus manos en sus caderas. Suelta primero el pecho: el tronco tiene que trabajar.
2. **Trípode.** Sobre una alfombra, tu bebé se apoya en sus propias manos. Pon un juguete delante y deja que lo mire.
3. **A un lado y al otro.** Cuando esté más firme, enséñale un juguete a la izquierda y luego a la derecha.

Quédate al alcance de la mano y pon un cojín detrás. Los bebés se caen como árboles.

## ¿Cuánto basta para los sólidos?

No hace falta que se siente sin ayuda en el suelo. Tiene que mantener la espalda recta en la silla alta, con un pequeño apoyo en las caderas, lo que dura una comida: de diez a quince minutos.

Las mecedoras para bebé y los asientos reclinados no son para comer. La comida puede resbalar hacia atrás antes de que pueda tragarla.`,
    },
  }),
  article('reaching-and-grabbing', {
    title: { en: 'From fist to fork: reaching and grabbing', es: 'Del puño al tenedor: alcanzar y agarrar' },
    readTime: 2,
    targetAgeGroup: ['4-5 months', '6-8 months'],
    drawing: ['raised-hand yo-yo', '#FFF1D6', 'pair'],
    seoDescription: {
      en: 'Why everything goes into the mouth, and how that helps your baby eat later.',
      es: 'Por qué todo acaba en la boca y cómo eso ayuda a comer más adelante.',
    },
    createdDaysAgo: 505,
    content: {
      en: `At four months your baby swipes at things. At six they aim, grab and bring the prize straight to their mouth. This is exactly what eating with the hands needs.

## Let them practice

- Offer long, light things that are easy to hold: a silicone spoon, a rattle, a clean washcloth with a knot.
- Hold them out in front, not into the hand. Reaching is half of the exercise.
- Give one for each hand. Passing things over comes next.

## Why chewing on toys is good

Toys and teethers move the gag reflex further back on the tongue and teach the tongue to push things aside. Babies who have explored a lot often gag less on their first foods.{{footnote-therapist}}

## Keep it safe

Anything that fits through a paper roll is too small. Check toys for loose parts, and skip necklaces of any kind, also those sold for teething.`,
      es: `A los cuatro meses tu bebé da manotazos. A los seis apunta, agarra y se lleva el premio directo a la boca. Es justo lo que hace falta para comer con las manos.

## Deja que practique

- Ofrécele cosas largas y ligeras, fáciles de sujetar: una cuchara de silicona, un sonajero, un paño limpio con un nudo.
- Sostenlas delante, no se las pongas en la mano. Alcanzarlas es la mitad del ejercicio.
- Dale una para cada mano. Pasarlas de una a otra viene después.

## Por qué es bueno que muerda los juguetes

Los juguetes y mordedores llevan el reflejo de arcada más atrás en la lengua y enseñan a la lengua a apartar las cosas. Los bebés que han explorado mucho suelen tener menos arcadas con los primeros alimentos.{{footnote-therapist}}

## Con seguridad

Todo lo que pasa por un rollo de papel es demasiado pequeño. Revisa que no haya piezas sueltas y evita los collares, también los que se venden para la dentición.`,
    },
  }),
  article('interest-in-food', {
    title: {
      en: 'Bring baby to the table before the first bite',
      es: 'Lleva a tu bebé a la mesa antes del primer bocado',
    },
    readTime: 2,
    targetAgeGroup: ['4-5 months'],
    drawing: ['fork-and-knife-with-plate eyes', '#E9F3D8', 'pair'],
    seoDescription: {
      en: 'Babies learn to eat by watching you. Start weeks before they taste anything.',
      es: 'Los bebés aprenden a comer mirándote. Empieza semanas antes de que prueben nada.',
    },
    createdDaysAgo: 500,
    content: {
      en: `Your baby can join family meals long before eating. Watching is how they find out what food is for.

## What you can do today

- Pull the high chair or your lap up to the table for one meal a day.
- Eat slowly and let your baby see your mouth. Say what you taste: "Crunchy. Warm. Sour!"
- Give them an empty spoon and a small bowl of their own.
- Let them smell an orange, a herb, a slice of bread.

## No interest at all?

That is common at four and five months, and after a cold or while a tooth is coming. Keep the invitation open without pressure. If your baby is past seven months, has the other signs and still turns away from food every time, mention it at your next check-up.

Tastes can wait. Until the other [signs of readiness](morsella://articles/article-signs-of-readiness) are there, milk is all your baby needs.`,
      es: `Tu bebé puede estar en las comidas de la familia mucho antes de comer. Mirando descubre para qué sirve la comida.

## Lo que puedes hacer hoy

- Acerca la silla alta a la mesa, o sienta a tu bebé en tus piernas, en una comida al día.
- Come despacio y deja que te vea la boca. Cuéntale lo que notas: "Crujiente. Tibio. ¡Ácido!"
- Dale una cuchara vacía y un tazón pequeño.
- Deja que huela una naranja, una hierba, una rebanada de pan.

## ¿Ningún interés?

Es habitual a los cuatro y cinco meses, y también después de un resfriado o cuando sale un diente. Mantén la invitación abierta, sin presión. Si ya pasó los siete meses, tiene las demás señales y aun así rechaza siempre la comida, coméntalo en la próxima revisión.

Los sabores pueden esperar. Hasta que estén las demás [señales](morsella://articles/article-signs-of-readiness), la leche es todo lo que tu bebé necesita.`,
    },
  }),
  article('high-chair', {
    title: { en: 'How to set up the high chair', es: 'Cómo ajustar la silla alta' },
    readTime: 3,
    targetAgeGroup: ['4-5 months', '6-8 months'],
    drawing: ['chair straight-ruler', '#E4E9F2', 'pair'],
    seoDescription: {
      en: 'Feet on a rest, elbows over the tray: small changes that make eating easier.',
      es: 'Pies apoyados y codos sobre la bandeja: pequeños cambios que facilitan comer.',
    },
    createdDaysAgo: 470,
    content: {
      en: `Try to chew while your feet dangle and your shoulders are up at your ears. A good seat gives your baby a steady body, and a steady body leaves both hands free.

## Think 90 degrees

1. **Hips** all the way back in the seat. Fill a deep seat with a rolled towel.
2. **Knees** bent over the edge.
3. **Feet** flat on a rest. No footrest? A box or a thick book taped in place does the job.
4. **Tray** just below the elbows, so that your baby sees the food from above.

{{{video-high-chair}}}

## Every time

- Do up the straps, also for two minutes.
- Keep the chair an arm's length away from the table, the wall and the stove.
- Stay seated next to your baby until the last bite is swallowed.

Leaning back? Take your baby out and try again in a week. [Sitting practice](morsella://articles/article-sitting-practice) helps in the meantime.`,
      es: `Intenta masticar con los pies colgando y los hombros a la altura de las orejas. Un buen asiento le da a tu bebé un cuerpo firme, y un cuerpo firme deja libres las dos manos.

## Piensa en 90 grados

1. **Caderas** hasta el fondo del asiento. Si es muy hondo, rellénalo con una toalla enrollada.
2. **Rodillas** dobladas sobre el borde.
3. **Pies** planos sobre un apoyo. ¿No lo tiene? Sirve una caja o un libro grueso bien sujeto con cinta.
4. **Bandeja** justo por debajo de los codos, para que vea la comida desde arriba.

{{{video-high-chair}}}

## Siempre

- Abrocha el arnés, aunque sean dos minutos.
- Deja la silla a un brazo de distancia de la mesa, la pared y la cocina.
- Siéntate a su lado hasta que trague el último bocado.

¿Se va hacia atrás? Déjalo por hoy y prueba otra vez en una semana. Mientras tanto ayuda [practicar cómo sentarse](morsella://articles/article-sitting-practice).`,
    },
  }),
  article('what-you-need', {
    title: {
      en: 'What you really need to start solids',
      es: 'Lo que de verdad necesitas para empezar con los sólidos',
    },
    appTitle: { en: 'What you really need', es: 'Lo que de verdad necesitas' },
    readTime: 2,
    targetAgeGroup: ['4-5 months'],
    drawing: ['bowl-with-spoon spoon cup-with-straw', '#FDE7DA', 'plate'],
    seoDescription: {
      en: 'A chair, a spoon, a cup and a lot of washcloths. The rest can stay in the shop.',
      es: 'Una silla, una cuchara, un vaso y muchos paños. Lo demás puede quedarse en la tienda.',
    },
    createdDaysAgo: 465,
    content: {
      en: `The list is shorter than the shops would like.

## Worth having

- A high chair with straps and a footrest
- Two or three short spoons with a soft tip
- A small open cup that holds a few sips
- A long-sleeved bib and a mat, or an old sheet, for the floor
- Washcloths, more than you think

## You can do without

- A special blender: a fork mashes nearly everything
- Pouches: handy on the road, but your baby learns more from a spoon and from food they can hold
- Plates with a suction base: for the first months the tray itself is the plate

## Before the first meal

Learn what to do if your baby chokes. It takes an evening, and it is the one thing on this list that nobody should skip. [Start here](morsella://articles/article-choking-first-aid).`,
      es: `La lista es más corta de lo que a las tiendas les gustaría.

## Vale la pena

- Una silla alta con arnés y apoyo para los pies
- Dos o tres cucharas cortas con punta blanda
- Un vaso abierto pequeño, para unos pocos sorbos
- Un babero con mangas y un mantel, o una sábana vieja, para el suelo
- Paños, más de los que crees

## Puedes prescindir de

- Una batidora especial: un tenedor aplasta casi todo
- Las bolsitas de puré: prácticas fuera de casa, pero tu bebé aprende más con la cuchara y con comida que pueda sujetar
- Los platos con ventosa: los primeros meses el plato es la propia bandeja

## Antes de la primera comida

Aprende qué hacer si tu bebé se atraganta. Es cosa de una tarde, y lo único de esta lista que nadie debería saltarse. [Empieza aquí](morsella://articles/article-choking-first-aid).`,
    },
  }),
  article('choking-first-aid', {
    title: {
      en: 'Choking: first aid for babies under one',
      es: 'Atragantamiento: primeros auxilios para menores de un año',
    },
    readTime: 3,
    targetAgeGroup: ['4-5 months', '6-8 months', '9-12 months'],
    drawing: ['sos-button open-hands', '#FAD4D0', 'pair'],
    seoDescription: {
      en: 'Five back blows, five chest thrusts: learn it now and practice it in a course.',
      es: 'Cinco golpes en la espalda, cinco compresiones en el pecho: apréndelo ya y practícalo en un curso.',
    },
    createdDaysAgo: 460,
    content: {
      en: `**A baby who coughs loudly or cries is getting air.** Stay close, stay calm and let them cough. Don't slap their back and don't reach into their mouth.

**A baby who is silent, can't cry or turns blue is choking.** Shout for help, have someone call your local emergency number, and begin. If you are alone, begin and call with the speaker on.

## Under 12 months

1. Lay your baby face down along your forearm, head lower than the chest, jaw supported by your hand.
2. Give **five firm blows** between the shoulder blades with the heel of your hand.
3. Turn your baby face up, head still low. Give **five chest thrusts** on the breastbone, just below the nipple line, with two fingers or the heel of one hand.
4. Look into the mouth. Take out only what you can see.
5. Repeat until the food comes out or your baby cries.

If your baby goes limp, start CPR and keep going until help arrives.

## Take a course

Reading this isn't enough, and your hands need to have done it once. Hospitals and first-aid organizations teach it in an evening. Bring everyone who feeds your baby.

Loud, red and sputtering is usually [gagging](morsella://articles/article-gagging), which is a different thing.`,
      es: `**Un bebé que tose con fuerza o llora está respirando.** Quédate cerca, mantén la calma y deja que tosa. No le golpees la espalda ni le metas los dedos en la boca.

**Un bebé que no hace ruido, no puede llorar o se pone azul se está atragantando.** Pide ayuda a gritos, que alguien llame al número de emergencias, y empieza. Si no hay nadie más, empieza y llama con el altavoz puesto.

## Menores de 12 meses

1. Coloca a tu bebé boca abajo sobre tu antebrazo, con la cabeza más baja que el pecho y la mandíbula apoyada en tu mano.
2. Da **cinco golpes firmes** entre los omóplatos con el talón de la mano.
3. Pon a tu bebé boca arriba, con la cabeza todavía más baja que el pecho. Haz **cinco compresiones** sobre el esternón, justo debajo de la línea de los pezones, con dos dedos o con el talón de una mano.
4. Mira dentro de la boca. Saca solo lo que veas.
5. Repite hasta que salga la comida o tu bebé llore.

Si pierde el conocimiento, empieza la reanimación y no pares hasta que llegue la ayuda.

## Haz un curso

Leer esto no basta: tus manos tienen que haberlo hecho una vez. Los hospitales y las organizaciones de primeros auxilios lo enseñan en una tarde. Lleva a todas las personas que dan de comer a tu bebé.

Si hace ruido, tiene la cara roja y escupe, lo más probable es que sea [una arcada](morsella://articles/article-gagging), y eso es otra cosa.`,
    },
  }),
  article('milk-is-enough', {
    title: { en: 'Until six months, milk is enough', es: 'Hasta los seis meses, con la leche basta' },
    readTime: 2,
    targetAgeGroup: ['0-3 months', '4-5 months'],
    drawing: ['baby-bottle breast-feeding', '#F6E4F0', 'pair'],
    seoDescription: {
      en: 'Why there is no hurry, and how to know that your baby is getting what they need.',
      es: 'Por qué no hay prisa y cómo saber que tu bebé recibe lo que necesita.',
    },
    createdDaysAgo: 455,
    content: {
      en: `Breast milk or formula covers everything a baby needs for about the first six months.{{footnote-who}} Water, juice, tea and cereal in the bottle only take up space in a small stomach.

## Is my baby getting enough?

- Six or more wet diapers a day
- Alert and content between most feeds
- Growing along their own curve at the check-ups

## "But everybody says..."

**"Cereal makes babies sleep."** It doesn't. Night waking at four months is part of growing.

**"They are hungry all the time."** Growth spurts last a few days. Offer milk more often, and supply catches up.

**"They are big enough."** Size says nothing about whether the mouth and the belly are ready.

Breastfed babies need a daily vitamin D supplement. Ask your doctor about the dose, and about iron from four months on.{{footnote-iron}}`,
      es: `La leche materna o de fórmula cubre todo lo que un bebé necesita durante unos seis meses.{{footnote-who}} El agua, el jugo, las infusiones o el cereal en el biberón solo ocupan lugar en un estómago pequeño.

## ¿Toma lo suficiente?

- Seis o más pañales mojados al día
- Alerta y de buen humor entre la mayoría de las tomas
- Crece por su propia curva en las revisiones

## "Pero todo el mundo dice..."

**"El cereal los hace dormir."** No es así. Despertarse de noche a los cuatro meses es parte de crecer.

**"Siempre tiene hambre."** Los brotes de crecimiento duran unos días. Ofrece leche más a menudo y la producción se adapta.

**"Ya es bastante grande."** El tamaño no dice nada sobre si la boca y la barriga están listas.

Los bebés que toman pecho necesitan vitamina D a diario. Pregunta a tu pediatra por la dosis, y por el hierro a partir de los cuatro meses.{{footnote-iron}}`,
    },
  }),
  article('hunger-cues', {
    title: { en: 'Hungry or full? Reading the early cues', es: '¿Tiene hambre o ya no? Aprende a leer sus señales' },
    readTime: 2,
    targetAgeGroup: ['0-3 months'],
    drawing: ['baby speech-balloon', '#DCF0F2', 'pair'],
    seoDescription: {
      en: 'What your baby says without words, from the first weeks to the first spoon.',
      es: 'Lo que tu bebé dice sin palabras, desde las primeras semanas hasta la primera cuchara.',
    },
    createdDaysAgo: 450,
    content: {
      en: `Your baby is born knowing when to eat and when to stop. Answering these cues now makes mealtimes easier for years.{{footnote-responsive}}

| "I'm hungry" | "I'm full" |
|---|---|
| Stirs, opens the mouth | Slows down, lets go |
| Turns the head towards you | Turns the head away |
| Sucks on hands | Opens the fists, arms go soft |
| Cries, which is a late sign | Falls asleep |

## The same later, with food

At the table the words change but the message doesn't. Leaning in and reaching means more. Closed lips, a turned head and food flying from the tray mean enough.

You decide what is offered and when. Your baby decides how much, also when that is nothing at all.`,
      es: `Tu bebé nace sabiendo cuándo comer y cuándo parar. Responder a estas señales ahora facilita las comidas durante años.{{footnote-responsive}}

| "Tengo hambre" | "Ya no quiero" |
|---|---|
| Se mueve, abre la boca | Va más despacio, se suelta |
| Gira la cabeza hacia ti | Gira la cabeza hacia otro lado |
| Se chupa las manos | Abre los puños, relaja los brazos |
| Llora, que es una señal tardía | Se duerme |

## Igual más adelante, con la comida

En la mesa cambian las palabras, no el mensaje. Inclinarse y alargar la mano quiere decir más. Los labios cerrados, la cabeza girada y la comida que vuela de la bandeja quieren decir basta.

Tú decides qué se ofrece y cuándo. Tu bebé decide cuánto, también cuando es nada.`,
    },
  }),
]
