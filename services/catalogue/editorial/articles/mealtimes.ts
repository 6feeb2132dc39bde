import type { Article } from '../../types'
import { article } from './article'

/**
 * A slug is also part of link targets: 'spitting-food-out' links to
 * `article-vomiting-after-eating`, which is the slug 'vomiting-after-eating' with `article-` in
 * front, so rename both together, in both languages. The `en` and `es` bodies carry the same
 * placeholders and link targets; add or remove one in both. Body lines start at column zero
 * because template literals keep indentation, and Markdown would read four spaces as a code block.
 * The last word of `drawing` goes with the number of names before it: two for 'pair', three for
 * 'scatter' and 'plate'. `readTime` may be absent, as in 'daycare', or 0, as in 'eating-out'.
 */
export const mealtimeArticles: Article[] = [
  article('gagging', {
    title: { en: 'Gagging is not choking', es: 'Las arcadas no son atragantamiento' },
    readTime: 3,
    targetAgeGroup: ['4-5 months', '6-8 months', '9-12 months'],
    drawing: ['face-with-open-eyes-and-hand-over-mouth speech-balloon', '#FFEFD0', 'pair'],
    seoDescription: {
      en: 'Loud and red, or silent and blue? How to tell them apart and stay calm.',
      es: '¿Ruido y rojo, o silencio y azul? Cómo distinguirlos y mantener la calma.',
    },
    createdDaysAgo: 345,
    content: {
      en: `Gagging protects your baby. The reflex sits far forward on the tongue at six months and pushes food out long before it gets near the airway. Babies who feed themselves soft finger foods don't choke more often than babies fed with a spoon.{{footnote-finger-foods}}

| Gagging | Choking |
|---|---|
| Loud: coughing, retching | Silent, or a faint squeak |
| Red face, watery eyes | Pale or blue lips |
| Tongue out, food comes forward | Can't cry, can't breathe |
| Keep calm and wait | **Act at once** |

{{{video-gagging}}}

## What to do when your baby gags

1. Keep your hands away from their mouth: a finger can push the food back.
2. Lean in, look calm and say "cough it out".
3. Smile when it's over. Most babies reach for the next bite.

It happens a lot in the first weeks and fades by nine months or so. If your baby gags at nearly every meal after that, or gags on smooth food, ask for a feeding therapist.

Know what to do in a real emergency: [first aid for choking](morsella://articles/article-choking-first-aid).`,
      es: `Las arcadas protegen a tu bebé. A los seis meses el reflejo está muy adelante en la lengua y expulsa la comida mucho antes de que se acerque a la vía respiratoria. Los bebés que comen alimentos blandos con las manos no se atragantan más que los que comen con cuchara.{{footnote-finger-foods}}

| Arcada | Atragantamiento |
|---|---|
| Hace ruido: tos, náuseas | Silencio, o un sonido muy débil |
| Cara roja, ojos llorosos | Labios pálidos o azules |
| Saca la lengua y la comida sale | No puede llorar ni respirar |
| Calma y espera | **Actúa enseguida** |

{{{video-gagging}}}

## Qué hacer cuando tiene una arcada

1. No le metas los dedos en la boca: podrías empujar la comida hacia atrás.
2. Acércate, pon cara tranquila y dile "tose, tose".
3. Sonríe cuando pase. Casi todos los bebés van por el siguiente bocado.

Ocurre mucho las primeras semanas y disminuye hacia los nueve meses. Si después sigue pasando en casi todas las comidas, o con purés lisos, pide una consulta de terapia de alimentación.

Aprende qué hacer en una emergencia de verdad: [primeros auxilios si se atraganta](morsella://articles/article-choking-first-aid).`,
    },
  }),
  article('wont-touch-food', {
    title: { en: "When baby won't touch food", es: 'Cuando el bebé no quiere comer' },
    readTime: 4,
    targetAgeGroup: ['6-8 months', '9-12 months'],
    drawing: ['zipper-mouth-face bowl-with-spoon', '#F3E3EC', 'pair'],
    seoDescription: {
      en: 'Hands in the air and lips closed? Small steps that make food interesting again.',
      es: '¿Manos arriba y labios cerrados? Pasos pequeños para que la comida vuelva a interesarle.',
    },
    createdDaysAgo: 340,
    content: {
      en: `Some babies dive in. Others need to look at a food for days before they touch it. That is a temperament, not a problem you caused.

## Check the simple things first

- **Too full or too hungry?** Aim for about an hour after milk.
- **Too tired?** Move the meal to the start of the waking time.
- **Wobbly?** Feet on a rest and hips back change more than a new recipe.

## Make touching easy

1. Offer food on a preloaded spoon and let your baby take the handle.
2. Use dry, clean foods first: toast strips, a steamed carrot, a chilled slice of melon.
3. Eat the same thing, next to them, and enjoy it.
4. Play with food away from meals: wash strawberries together, squash peas.

Taste takes time. Babies often need eight tries or more before they like a vegetable.{{footnote-repetition}}

## What makes it harder

Coaxing, "just one more bite", distracting with a screen, sneaking the spoon in. Your baby learns that food comes with pressure.

## Ask for help

when your baby takes no solids at all by eight months, loses weight, or cries as soon as they see the chair.`,
      es: `Hay bebés que se lanzan. Otros necesitan mirar un alimento durante días antes de tocarlo. Es su temperamento, no algo que hayas hecho mal.

## Primero, lo sencillo

- **¿Demasiada hambre, o ninguna?** Prueba más o menos una hora después de la leche.
- **¿Con sueño?** Ofrece la comida poco después de que despierte.
- **¿Inestable?** Apoyar los pies y llevar las caderas atrás cambia más que una receta nueva.

## Haz que tocar sea fácil

1. Ofrécele la cuchara ya cargada y deja que tome el mango.
2. Empieza con alimentos secos y limpios: tiras de pan tostado, una zanahoria al vapor, una rodaja fría de melón.
3. Come lo mismo a su lado y disfrútalo.
4. Jueguen con la comida fuera de la mesa: laven fresas, aplasten guisantes.

El gusto necesita tiempo. A menudo hacen falta ocho intentos o más para que una verdura les guste.{{footnote-repetition}}

## Lo que lo hace más difícil

Insistir, el "solo un bocado más", distraer con una pantalla, colar la cuchara. Tu bebé aprende que la comida viene con presión.

## Pide ayuda

si a los ocho meses no toma nada de sólidos, si pierde peso, o si llora en cuanto ve la silla.`,
    },
  }),
  article('spitting-food-out', {
    title: { en: 'Why is baby spitting food out?', es: '¿Por qué el bebé escupe la comida?' },
    readTime: 2,
    targetAgeGroup: ['6-8 months'],
    drawing: ['tongue sweat-droplets', '#E2EBF9', 'pair'],
    seoDescription: {
      en: 'It looks like a no, but mostly it is a tongue that is still learning its job.',
      es: 'Parece un no, pero casi siempre es una lengua que todavía está aprendiendo.',
    },
    createdDaysAgo: 335,
    content: {
      en: `In goes the spoon, out comes the pear. For months the tongue had one job: pushing forward to drink. Now it has to learn to move food back. Until it does, half of every bite lands on the bib.

## What helps

- Smaller amounts, on the front third of the spoon
- Waiting until your baby leans in and closes their lips
- Long soft sticks: pushed into the cheek, they teach the tongue to move sideways
- A few days off, if food comes out every single time at under six months

## It is also a skill

Babies who spit out a piece that is too big are keeping themselves safe. Stay calm and say "out it comes".

## Spitting or vomiting?

Spitting is food from the mouth. If food comes back up from the stomach, read [When baby vomits after eating](morsella://articles/article-vomiting-after-eating).`,
      es: `Entra la cuchara y sale la pera. Durante meses la lengua tuvo un solo trabajo: empujar hacia delante para beber. Ahora tiene que aprender a llevar la comida hacia atrás. Hasta entonces, la mitad de cada bocado acaba en el babero.

## Qué ayuda

- Menos cantidad, en la punta de la cuchara
- Esperar a que se incline y cierre los labios
- Bastones largos y blandos: al tocar la mejilla enseñan a la lengua a moverse hacia los lados
- Unos días de descanso, si tiene menos de seis meses y la comida sale siempre

## También es una habilidad

El bebé que escupe un trozo demasiado grande se está cuidando. Mantén la calma y dile "muy bien, fuera".

## ¿Escupe o vomita?

Escupe lo que tiene en la boca. Si la comida vuelve desde el estómago, lee [Si el bebé vomita después de comer](morsella://articles/article-vomiting-after-eating).`,
    },
  }),
  article('vomiting-after-eating', {
    title: { en: 'When baby vomits after eating', es: 'Si el bebé vomita después de comer' },
    readTime: 3,
    targetAgeGroup: ['6-8 months', '9-12 months'],
    drawing: ['face-vomiting thermometer', '#E4F0DE', 'pair'],
    seoDescription: {
      en: 'One small vomit is rarely a worry. These signs tell you when it is.',
      es: 'Un vómito pequeño casi nunca preocupa. Estas señales te dicen cuándo sí.',
    },
    createdDaysAgo: 330,
    content: {
      en: `**Call your local emergency number** if the vomiting comes with hives, swelling or trouble breathing, or if your baby turns pale and limp.

## Usually harmless

- A strong gag that brings up a little milk
- A full stomach and a bouncy game right after
- A new texture, once

Wipe, wait and offer milk when your baby asks for it.

## Call your doctor the same day

- Vomiting again and again, **one to four hours after the same food**. This can be FPIES, a delayed food reaction. Don't serve that food again until you have talked.
- Fewer than four wet diapers in a day, a dry mouth, crying without tears
- Fever, diarrhea or green or bloody vomit. Green or bloody means now, not tomorrow.

## Afterwards

Offer small amounts of breast milk or formula often. Solids can return as soon as your baby wants them, beginning with familiar foods.

Note the food and the time in the tracker. If it happens twice, the pattern tells your doctor a lot.`,
      es: `**Llama al número de emergencias** si el vómito viene con ronchas, hinchazón o dificultad para respirar, o si tu bebé tiene la piel pálida y el cuerpo flácido.

## Casi siempre sin importancia

- Una arcada fuerte que trae un poco de leche
- El estómago lleno y un juego movido justo después
- Una textura nueva, una sola vez

Limpia, espera y ofrece leche cuando la pida.

## Llama a tu pediatra ese mismo día

- Vómitos una y otra vez, **de una a cuatro horas después del mismo alimento**. Puede ser FPIES, una reacción tardía a un alimento. No lo sirvas de nuevo hasta haber hablado.
- Menos de cuatro pañales mojados en un día, boca seca, llanto sin lágrimas
- Fiebre, diarrea, o vómito verde o con sangre. Si es verde o con sangre, ahora mismo, no mañana.

## Después

Ofrece a menudo pequeñas cantidades de leche materna o de fórmula. Los sólidos pueden volver en cuanto tu bebé quiera, empezando por alimentos conocidos.

Anota el alimento y la hora en el diario. Si pasa dos veces, ese patrón le dice mucho a tu pediatra.`,
    },
  }),
  article('pincer-grasp', {
    title: { en: 'The pincer grasp: small pieces, big step', es: 'La pinza: trocitos pequeños, un gran paso' },
    readTime: 2,
    targetAgeGroup: ['9-12 months'],
    drawing: ['pinching-hand pea-pod', '#E3E6F8', 'pair'],
    seoDescription: {
      en: 'Thumb and finger meet at around nine months. These foods are the best practice.',
      es: 'El pulgar y el índice se encuentran hacia los nueve meses. Estos alimentos son la mejor práctica.',
    },
    createdDaysAgo: 250,
    content: {
      en: `One day your baby picks a crumb off the rug. That is the moment for smaller pieces.

## Good for practice

- Peas, squashed a little
- Blueberries, flattened
- Soft beans and chickpeas, skins off
- Pieces of ripe kiwi, rolled in ground flaxseed so that they don't slip
- Shreds of chicken

Put down three or four at a time. A full tray invites both hands at once.

## Keep the long pieces too

Biting off a mouthful from a stick or a slice teaches your baby how much fits. Offer both sizes in one meal.

## If it takes longer

Some babies rake food with the whole hand until their first birthday. Picking stickers off the table or putting clothes pegs into a jar is good training. Mention it at the 12-month check-up if one hand is always left out.`,
      es: `Un día tu bebé recoge una miga de la alfombra. Es el momento de los trozos más pequeños.

## Buenos para practicar

- Guisantes un poco aplastados
- Arándanos aplanados
- Frijoles y garbanzos blandos, sin piel
- Trocitos de kiwi maduro rebozados en linaza molida para que no resbalen
- Hebras de pollo

Pon tres o cuatro cada vez. Una bandeja llena invita a usar las dos manos a la vez.

## Conserva también los trozos largos

Morder un bocado de un bastón o de una rebanada le enseña cuánto cabe en la boca. Ofrece los dos tamaños en la misma comida.

## Si tarda más

Algunos bebés barren la comida con toda la mano hasta el primer cumpleaños. Despegar calcomanías de la mesa o meter pinzas de ropa en un frasco es un buen entrenamiento. Coméntalo en la revisión de los 12 meses si siempre deja una mano sin usar.`,
    },
  }),
  article('throwing-food', {
    title: { en: 'Food on the floor: why babies throw', es: 'Comida al suelo: por qué la tiran' },
    readTime: 2,
    targetAgeGroup: ['9-12 months', '12+ months'],
    drawing: ['tomato dashing-away', '#FBE0D5', 'pair'],
    seoDescription: {
      en: 'Gravity is fascinating. How to keep more of dinner on the tray without a fight.',
      es: 'La gravedad es fascinante. Cómo conseguir que más cena se quede en la bandeja, sin peleas.',
    },
    createdDaysAgo: 245,
    content: {
      en: `Your baby lets go, it falls, you pick it up. What a game! Between nine and eighteen months nearly every child plays it.

## What they are telling you

- **At the start:** "I'm not hungry yet", or "that's too much food"
- **In the middle:** "What happens if...?"
- **At the end:** "I'm done"

## What to do

1. Serve two or three pieces and refill.
2. Keep a small bowl at the edge: "What you don't want goes here."
3. Say it once, without drama: "Food stays on the table."
4. Two more throws mean the meal is over. Clean up and move on, kindly.

Teach the sign for "all done" and answer it at once. When the sign works, throwing is less useful.

{{{platform-floor-tip}}}`,
      es: `Tu bebé suelta, cae, tú lo recoges. ¡Qué gran juego! Entre los nueve y los dieciocho meses casi todos lo juegan.

## Lo que te está diciendo

- **Al principio:** "aún no tengo hambre" o "es demasiada comida"
- **A la mitad:** "¿qué pasa si...?"
- **Al final:** "ya terminé"

## Qué hacer

1. Sirve dos o tres trozos y ve reponiendo.
2. Deja un tazón pequeño en el borde: "lo que no quieras va aquí".
3. Dilo una vez, sin drama: "la comida se queda en la mesa".
4. Si la tira dos veces más, se acabó la comida. Recoge y a otra cosa, con cariño.

Enséñale el gesto de "ya está" y respóndele enseguida. Cuando el gesto funciona, tirar la comida sirve de menos.

{{{platform-floor-tip}}}`,
    },
  }),
  article('picky-eating', {
    title: {
      en: 'Picky eating after the first birthday',
      es: 'Si rechaza muchos alimentos después del primer cumpleaños',
    },
    readTime: 6,
    targetAgeGroup: ['12+ months'],
    drawing: ['confused-face broccoli french-fries', '#E7F0D6', 'scatter'],
    seoDescription: {
      en: 'Yesterday broccoli was great, today it is poison. What is behind it and what helps.',
      es: 'Ayer el brócoli era genial y hoy es veneno. Qué hay detrás y qué ayuda.',
    },
    createdDaysAgo: 240,
    content: {
      en: `Growth slows down after twelve months, and with it the appetite. At the same time your child discovers the word "no". Refusing food they used to love is a normal phase.

## Share the work

- **You** decide what, when and where.
- **Your child** decides whether and how much.{{footnote-responsive}}

Then both of you can sit down without a plan to win.

## A plate that works

1. One thing you know they eat
2. One thing they sometimes eat
3. One new thing, tiny: two peas are enough

No comment on any of the three. When your child asks for more bread, they get more bread.

## Keep a rhythm

Three meals and one or two snacks, with only water in between. A child who nibbles all day is never hungry enough to be brave.

{{{accordion-dessert}}}

{{{accordion-second-meal}}}

## See your doctor

if your child eats fewer than twenty foods and the list gets shorter, gags at the sight of food, or isn't growing.`,
      es: `Después de los doce meses el crecimiento se frena, y con él el apetito. Al mismo tiempo, tu peque descubre la palabra "no". Rechazar una comida que le encantaba es una etapa normal.

## Repártanse el trabajo

- **Tú** decides qué, cuándo y dónde.
- **Tu peque** decide si come y cuánto.{{footnote-responsive}}

Así pueden sentarse a la mesa sin que nadie tenga que ganar.

## Un plato que funciona

1. Algo que sabes que come
2. Algo que come a veces
3. Algo nuevo, diminuto: con dos guisantes basta

Sin comentarios sobre ninguno de los tres. Si pide más pan, hay más pan.

## Mantén un ritmo

Tres comidas y una o dos meriendas, y entre medias solo agua. Quien picotea todo el día nunca tiene el hambre suficiente para ser valiente.

{{{accordion-dessert}}}

{{{accordion-second-meal}}}

## Consulta a tu pediatra

si come menos de veinte alimentos y la lista se acorta, si tiene arcadas con solo ver la comida, o si no crece.`,
    },
  }),
  article('daycare', {
    title: { en: 'Solids at daycare: what to agree on', es: 'Sólidos en la guardería: qué conviene acordar' },
    targetAgeGroup: ['9-12 months', '12+ months'],
    drawing: ['backpack bento-box', '#DDEFF0', 'pair'],
    seoDescription: {
      en: 'Five things to write down before the first lunch away from home.',
      es: 'Cinco cosas que dejar por escrito antes del primer almuerzo fuera de casa.',
    },
    createdDaysAgo: 235,
    content: {
      en: `The people at daycare feed your baby as often as you do. A short note makes it easy for them.

## Write down

1. **Allergens:** which ones went well, which are still new. New allergens happen at home only.
2. **Shapes:** how you cut grapes, apple and carrot right now
3. **Milk:** how much, when, and who decides when the bottle is finished
4. **Signs:** how your baby says "more" and "enough"
5. **Emergency:** your numbers, and any medicine with its plan

## Pack it well

- A cool pack for anything with dairy, egg, meat or fish
- Food cut and ready, so that nobody needs a knife
- Your baby's name on everything, lids included

Ask for a message when your baby has eaten something for the first time. You can add it to the tracker in the evening, on the right day.`,
      es: `En la guardería dan de comer a tu bebé tantas veces como tú. Una nota corta les facilita el trabajo.

## Deja por escrito

1. **Alérgenos:** cuáles fueron bien y cuáles son todavía nuevos. Los nuevos se prueban solo en casa.
2. **Formas:** cómo cortas ahora mismo la uva, la manzana y la zanahoria
3. **Leche:** cuánta, cuándo, y quién decide que el biberón se acabó
4. **Señales:** cómo dice tu bebé "más" y "basta"
5. **Emergencias:** tus teléfonos, y cualquier medicina con su plan

## Prepáralo bien

- Una placa de frío para todo lo que lleve lácteos, huevo, carne o pescado
- La comida ya cortada, para que nadie necesite un cuchillo
- El nombre de tu bebé en todo, también en las tapas

Pide que te avisen cuando haya comido algo por primera vez. Por la noche puedes añadirlo al diario, en el día correcto.`,
    },
  }),
  article('family-meals', {
    title: { en: 'One meal for the whole family', es: 'Una sola comida para toda la familia' },
    readTime: 5,
    targetAgeGroup: ['9-12 months', '12+ months'],
    drawing: ['shallow-pan-of-food house-with-garden', '#FCE9CF', 'pair'],
    seoDescription: {
      en: 'Take out baby’s share before the salt goes in, and stop cooking twice.',
      es: 'Aparta la parte del bebé antes de la sal y deja de cocinar dos veces.',
    },
    createdDaysAgo: 230,
    content: {
      en: `By nine months your baby can eat most of what is on your table. Cooking once saves you an hour and teaches them your family's food.

## The rule

Cook without salt, take out your baby's share, then season the rest.

## Four dinners that work

| Family | Baby |
|---|---|
| Roast chicken with potatoes | Shredded dark meat, soft potato wedges |
| Lentil stew | Drained and mashed, on a spoon |
| Pasta with tomato sauce | Tubes with sauce, a little olive oil |
| Tacos | Soft beans, avocado, a strip of tortilla |

Spices are welcome. Cumin, cinnamon, garlic and herbs are fine from the first month of solids; only hot chili should wait.

## Sit down together

Even ten minutes count. Put the phones away, tell each other about the day and let your baby reach for what you have. Children who eat with others try more.

You'll find more ideas with the filter "dinner" in the [meals tab](morsella://meals).`,
      es: `A los nueve meses tu bebé puede comer casi todo lo que hay en tu mesa. Cocinar una sola vez te ahorra una hora y le enseña la comida de su familia.

## La regla

Cocina sin sal, aparta la parte de tu bebé y luego sazona el resto.

## Cuatro cenas que funcionan

| Familia | Bebé |
|---|---|
| Pollo asado con papas | Carne oscura en hebras, gajos de papa blanda |
| Guiso de lentejas | Escurridas y aplastadas, en la cuchara |
| Pasta con salsa de tomate | Macarrones con salsa y un poco de aceite de oliva |
| Tacos | Frijoles blandos, aguacate, una tira de tortilla |

Las especias son bienvenidas. El comino, la canela, el ajo y las hierbas van bien desde el primer mes con sólidos; solo el picante debe esperar.

## Siéntense a la mesa en familia

Diez minutos también cuentan. Guarden los teléfonos, cuéntense el día y deja que tu bebé alcance lo que tienes tú. Quien come en compañía prueba más cosas.

Encontrarás más ideas con el filtro "cena" en la [pestaña Recetas](morsella://meals).`,
    },
  }),
  article('eating-out', {
    title: { en: 'Eating out and on the road', es: 'Comer fuera y de viaje' },
    readTime: 0,
    targetAgeGroup: ['12+ months'],
    drawing: ['automobile sandwich banana', '#DAE8F9', 'scatter'],
    seoDescription: {
      en: 'Snacks that travel well, and how to find something for baby on any menu.',
      es: 'Meriendas que viajan bien y cómo encontrar algo para tu bebé en cualquier menú.',
    },
    createdDaysAgo: 225,
    content: {
      en: `## In the bag

- A banana and a butter knife
- Soft muffins or oat fingers, cut in half
- A lidded box with cooked pasta or beans, and a cool pack
- A bib, a cloth and a bag for all that follows

**Not in the moving car.** You can't see your baby choke in the back seat, and you can't reach them. Stop for ten minutes instead.

## At the restaurant

1. Ask for the food plain, sauce on the side.
2. Look at the side dishes: beans, rice, steamed vegetables, avocado, an omelet cooked through.
3. Bring one safe thing from home, so that nobody waits hungry.
4. Introduce no new allergen today.

Then order something you like yourself. This is your dinner too.`,
      es: `## En la bolsa

- Un plátano y un cuchillo sin filo
- Muffins blandos o barritas de avena, partidos por la mitad
- Un recipiente con tapa con pasta o frijoles cocidos, y una placa de frío
- Un babero, un paño y una bolsa para todo lo que viene después

**No con el auto en marcha.** En el asiento de atrás no puedes ver si se atraganta ni llegar hasta tu bebé. Mejor haz una pausa de diez minutos.

## En el restaurante

1. Pide la comida sin aderezo, con la salsa aparte.
2. Mira las guarniciones: frijoles, arroz, verduras al vapor, aguacate, una omelette bien cuajada.
3. Lleva de casa algo seguro, para que nadie espere con hambre.
4. Hoy no se estrena ningún alérgeno.

Y pide algo que te guste a ti. También es tu cena.`,
    },
  }),
  article('vegetarian-baby', {
    title: { en: 'Raising a vegetarian baby', es: 'Bebé vegetariano: lo que hay que saber' },
    readTime: 6,
    targetAgeGroup: ['6-8 months', '9-12 months', '12+ months'],
    drawing: ['seedling beans egg', '#DFF1DC', 'plate'],
    seoDescription: {
      en: 'It works well with a little planning. The five nutrients to keep an eye on.',
      es: 'Funciona bien con un poco de planificación. Los cinco nutrientes que hay que vigilar.',
    },
    createdDaysAgo: 220,
    content: {
      en: `Babies grow well without meat when their food is varied and a few nutrients are planned.{{footnote-espghan}}

| Nutrient | Good sources |
|---|---|
| Iron | Lentils, beans, tofu, fortified cereal, with some fruit beside them |
| Zinc | Oats, ground nuts and seeds, cheese |
| Protein | Egg, yogurt, legumes, smooth nut butter |
| Omega-3 | Ground flaxseed and chia, a little walnut oil once walnut is introduced |
| Vitamin B12 | Egg and dairy |

## Mind the fiber

Plants fill a small stomach fast. Add energy with avocado, olive oil, whole-milk yogurt and thinned nut butters.

## No egg or dairy either?

A vegan baby **needs a vitamin B12 supplement**, and usually iodine and vitamin D. Plan this with your doctor or a dietitian before you begin, not afterwards. A lack of B12 can harm a baby's brain.

Set "vegetarian" or "vegan" in your baby's profile and the recipe filters do the rest.`,
      es: `Los bebés crecen bien sin carne cuando su comida es variada y se planifican algunos nutrientes.{{footnote-espghan}}

| Nutriente | Buenas fuentes |
|---|---|
| Hierro | Lentejas, frijoles, tofu, cereal fortificado, con algo de fruta al lado |
| Zinc | Avena, frutos secos y semillas molidos, queso |
| Proteína | Huevo, yogur, legumbres, crema fina de frutos secos |
| Omega-3 | Linaza y chía molidas, un poco de aceite de nuez de nogal si ya la conoce |
| Vitamina B12 | Huevo y lácteos |

## Cuidado con la fibra

Las plantas llenan enseguida un estómago pequeño. Añade energía con aguacate, aceite de oliva, yogur entero y cremas de frutos secos diluidas.

## ¿Tampoco huevo ni lácteos?

Un bebé vegano **necesita un suplemento de vitamina B12**, y casi siempre yodo y vitamina D. Planifícalo con tu pediatra o nutricionista antes de empezar, no después. La falta de B12 puede dañar el cerebro de un bebé.

Marca "vegetariano" o "vegano" en el perfil de tu bebé y los filtros de recetas hacen el resto.`,
    },
  }),
]
