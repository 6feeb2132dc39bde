import type { Article } from '../../types'
import { article } from './article'

/**
 * No entry sets an id, so `iron` becomes `article-iron` with its picture at `/articles/iron`;
 * renaming a slug changes both. Some limits stand in several articles and both languages: whole
 * nuts from four years in the cutting and waiting articles, cow's milk as a drink from 12 months
 * and two cups a day in the schedules, the latter again under iron. Translations follow the sense,
 * not the words: "Fruit that begins with P" fits pear, peach, plum and papaya, but "ciruela" and
 * "durazno" don't, so the Spanish line speaks of juicy fruit. Entries run from 380 down to 350
 * days, five apart.
 */
export const firstFoodsArticles: Article[] = [
  article('first-foods', {
    title: { en: 'First foods: where to begin', es: 'Primeros alimentos: por dónde empezar' },
    readTime: 4,
    targetAgeGroup: ['6-8 months'],
    drawing: ['avocado roasted-sweet-potato banana broccoli', '#E5F2D9', 'plate'],
    seoDescription: {
      en: 'There is no fixed order. Choose soft, iron-rich and varied, and keep portions tiny.',
      es: 'No hay un orden fijo. Elige alimentos blandos, variados y con hierro, en porciones muy pequeñas.',
    },
    createdDaysAgo: 380,
    content: {
      en: `You don't have to begin with rice cereal, and vegetables don't have to come before fruit. What matters is that food is soft, safe and soon varied.{{footnote-who}}

## A good first week

- **Something soft to hold:** a wedge of ripe avocado, a stick of steamed sweet potato
- **Something with iron:** a strip of tender beef, mashed lentils on a spoon
- **Something fruity:** ripe pear, mango, banana with part of the peel left on as a handle

One meal a day is plenty. Offer it about an hour after milk, when your baby is awake and not starving.

## How soft is soft?

Press the piece between your thumb and finger. It should squash without effort. If it doesn't, steam it longer.

## How much?

Two or three pieces on the tray, or a tablespoon of mash. Some babies eat it, some paint with it. Both are learning.

{{{video-first-meal}}}

Choose your baby's first ten foods in [Tastara](morsella://skill/4VlJDsj5kt1WIr88UMYGQX) and we plan the meals around them.`,
      es: `No hace falta empezar con cereal de arroz, ni las verduras tienen que ir antes que la fruta. Lo importante es que la comida sea blanda, segura y pronto variada.{{footnote-who}}

## Una buena primera semana

- **Algo blando para agarrar:** un gajo de aguacate maduro, un bastón de batata al vapor
- **Algo con hierro:** una tira de carne de res tierna, puré de lentejas en la cuchara
- **Algo de fruta:** pera madura, mango, plátano con parte de la cáscara como mango

Con una comida al día es suficiente. Ofrécela más o menos una hora después de la leche, cuando tu bebé no tenga sueño ni mucha hambre.

## ¿Qué tan blando?

Aprieta el trozo entre el pulgar y el índice. Tiene que aplastarse sin esfuerzo. Si no, déjalo más tiempo al vapor.

## ¿Qué cantidad?

Dos o tres trozos en la bandeja, o una cucharada de puré. Hay bebés que se lo comen y bebés que pintan con él. En los dos casos están aprendiendo.

{{{video-first-meal}}}

Elige los primeros diez alimentos de tu bebé en [Tastara](morsella://skill/4VlJDsj5kt1WIr88UMYGQX) y planificamos las comidas a su alrededor.`,
    },
  }),
  article('how-to-cut-food', {
    title: { en: 'How to cut food for every age', es: 'Cómo cortar la comida para cada edad' },
    readTime: 4,
    targetAgeGroup: ['6-8 months', '9-12 months', '12+ months'],
    drawing: ['kitchen-knife carrot strawberry', '#FCEBD3', 'plate'],
    seoDescription: {
      en: 'Big and soft first, small later: the shapes that match how your baby grabs.',
      es: 'Primero grande y blando, después pequeño: las formas que encajan con cómo agarra tu bebé.',
    },
    createdDaysAgo: 375,
    content: {
      en: `It sounds backwards, but the youngest babies need the biggest pieces.

| Age | Baby grabs with | Cut |
|---|---|---|
| 6 months | The whole fist | Soft sticks, as long and wide as two adult fingers |
| 9 months | Thumb and finger | Soft pieces the size of a chickpea, and still some sticks |
| 12 months | A good pinch, soon a fork | Bite-sized pieces, thin slices |

{{{image-row-cuts}}}

## Round, hard and sticky need extra care

These foods block an airway most easily.{{footnote-choking}} Change their shape before you serve them:

- **Grapes, cherry tomatoes, cherries:** pits out, quartered lengthwise until five years
- **Blueberries:** squashed flat
- **Raw apple, raw carrot:** grated or steamed soft
- **Sausages:** better not; if you do, lengthwise in thin strips, never in coins
- **Nut butter:** thinned or spread thin, never from the spoon
- **Whole nuts, popcorn, hard candy:** not before four years

{{{video-row-cutting}}}

Every [food page](morsella://foods/food-apple) in the app shows the cut for each age.`,
      es: `Parece al revés, pero los bebés más pequeños necesitan los trozos más grandes.

| Edad | Agarra con | Corte |
|---|---|---|
| 6 meses | Todo el puño | Bastones blandos, largos y anchos como dos dedos de adulto |
| 9 meses | Pulgar e índice | Trocitos blandos como un garbanzo, y todavía algún bastón |
| 12 meses | Una buena pinza, pronto un tenedor | Trozos de un bocado, láminas finas |

{{{image-row-cuts}}}

## Lo redondo, duro o pegajoso pide más cuidado

Son los alimentos que más fácilmente tapan la vía respiratoria.{{footnote-choking}} Cámbiales la forma antes de servirlos:

- **Uvas, tomates cherry, cerezas:** sin hueso y en cuartos a lo largo hasta los cinco años
- **Arándanos:** aplastados
- **Manzana y zanahoria crudas:** ralladas o cocidas al vapor
- **Salchichas:** mejor no; si las das, en tiras finas a lo largo, nunca en rodajas
- **Crema de frutos secos:** diluida o en una capa fina, nunca a cucharadas
- **Frutos secos enteros, palomitas, caramelos duros:** no antes de los cuatro años

{{{video-row-cutting}}}

Cada [página de alimento](morsella://foods/food-apple) de la app muestra el corte para cada edad.`,
    },
  }),
  article('feeding-schedules', {
    title: {
      en: 'Baby feeding schedules from 6 to 12 months',
      es: 'Horarios de alimentación del bebé de 6 a 12 meses',
    },
    appTitle: { en: 'Baby feeding schedules', es: 'Horarios de alimentación' },
    readTime: 5,
    targetAgeGroup: ['6-8 months', '9-12 months'],
    drawing: ['alarm-clock baby-bottle bowl-with-spoon', '#DDE9F8', 'scatter'],
    seoDescription: {
      en: 'Sample days for 6, 9 and 12 months, and how milk and meals share the day.',
      es: 'Ejemplos de un día a los 6, 9 y 12 meses, y cómo se reparten la leche y las comidas.',
    },
    createdDaysAgo: 370,
    content: {
      en: `Use these days as a starting point and move the times to suit your baby's naps.

## Around 6 months: 1 to 2 small meals

| Time | |
|---|---|
| 7:00 | Milk |
| 10:00 | Milk |
| 11:00 | First meal |
| 13:00, 16:00 | Milk |
| 19:00 | Milk, bedtime |

## Around 9 months: 3 meals

| Time | |
|---|---|
| 7:00 | Milk |
| 8:30 | Breakfast |
| 11:30 | Milk |
| 12:30 | Lunch |
| 15:30 | Milk |
| 17:30 | Dinner |
| 19:00 | Milk, bedtime |

## Around 12 months: 3 meals and 1 to 2 snacks

Meals come first now, and milk moves to the edges of the day. Whole cow's milk may replace formula, in a cup, up to about 2 cups (500 ml) a day. Breastfeed for as long as you both like.

## When the day falls apart

Teeth, colds and travel do that. Offer milk as often as your baby asks and pick up the meals when things settle. No single day decides how your baby grows.`,
      es: `Toma estos días como punto de partida y mueve las horas según las siestas de tu bebé.

## Hacia los 6 meses: 1 o 2 comidas pequeñas

| Hora | |
|---|---|
| 7:00 | Leche |
| 10:00 | Leche |
| 11:00 | Primera comida |
| 13:00, 16:00 | Leche |
| 19:00 | Leche y a dormir |

## Hacia los 9 meses: 3 comidas

| Hora | |
|---|---|
| 7:00 | Leche |
| 8:30 | Desayuno |
| 11:30 | Leche |
| 12:30 | Almuerzo |
| 15:30 | Leche |
| 17:30 | Cena |
| 19:00 | Leche y a dormir |

## Hacia los 12 meses: 3 comidas y 1 o 2 meriendas

Ahora las comidas van primero y la leche pasa a los extremos del día. La leche entera de vaca puede sustituir a la fórmula, en vaso, hasta unas 2 tazas (500 ml) al día. El pecho, mientras les guste a ti y a tu bebé.

## Cuando el día se desordena

Pasa con los dientes, los resfriados y los viajes. Ofrece leche siempre que la pida y retoma las comidas cuando vuelva la calma. Ningún día suelto decide cómo crece tu bebé.`,
    },
  }),
  article('iron', {
    title: { en: 'Iron-rich foods', es: 'Alimentos ricos en hierro' },
    readTime: 3,
    targetAgeGroup: ['6-8 months', '9-12 months'],
    drawing: ['cut-of-meat beans leafy-green', '#F7DDD6', 'plate'],
    seoDescription: {
      en: 'Why iron is the nutrient to plan for from six months on, and the easiest ways to serve it.',
      es: 'Por qué el hierro es el nutriente que hay que planificar desde los seis meses, y cómo servirlo sin complicarte.',
    },
    createdDaysAgo: 365,
    content: {
      en: `Babies are born with a store of iron that runs low at around six months. Milk alone can't refill it, so food has to.{{footnote-iron}}

## Serve one at every meal

- Beef, lamb, dark chicken or turkey meat, in tender strips
- Lentils, beans and chickpeas, mashed or squashed
- Egg, tofu, sardines
- Oatmeal and other cereals fortified with iron

## Add a friend

Vitamin C helps the body take up iron from plants. Put a little strawberry, bell pepper, tomato, orange or broccoli on the same tray.

## What gets in the way

Too much cow's milk after the first birthday is the most common reason for low iron. Two cups a day are enough.

**Ask for a blood test** if your baby is pale, tires easily or hardly eats any of these foods by nine months. Don't start drops on your own: too much iron is dangerous.

See them all in the guide [Iron-rich foods](morsella://guides/foods/guide-iron-rich-foods).`,
      es: `Los bebés nacen con una reserva de hierro que se agota hacia los seis meses. La leche sola no puede reponerla, así que le toca a la comida.{{footnote-iron}}

## Sirve uno en cada comida

- Carne de res, cordero o carne oscura de pollo o pavo, en tiras tiernas
- Lentejas, frijoles y garbanzos, en puré o aplastados
- Huevo, tofu, sardinas
- Avena y otros cereales fortificados con hierro

## Ponle un aliado

La vitamina C ayuda a aprovechar el hierro de las plantas. Pon en la misma bandeja un poco de fresa, pimiento, tomate, naranja o brócoli.

## Lo que estorba

Demasiada leche de vaca después del primer cumpleaños es la causa más común de falta de hierro. Con dos tazas al día basta.

**Pide un análisis de sangre** si tu bebé tiene la piel pálida, se cansa enseguida o a los nueve meses apenas come estos alimentos. No le des gotas por tu cuenta: demasiado hierro es peligroso.

Encuéntralos todos en la guía [Alimentos ricos en hierro](morsella://guides/foods/guide-iron-rich-foods).`,
    },
  }),
  article('foods-to-wait-for', {
    title: { en: 'Foods that can wait', es: 'Alimentos que pueden esperar' },
    readTime: 3,
    targetAgeGroup: ['6-8 months', '9-12 months'],
    drawing: ['honey-pot salt hourglass-not-done', '#FFF2C9', 'scatter'],
    seoDescription: {
      en: 'Honey, salt, juice and a few others: what to leave out, and until when.',
      es: 'Miel, sal, jugo y algunos más: qué dejar fuera y hasta cuándo.',
    },
    createdDaysAgo: 360,
    content: {
      en: `The list is short. Nearly everything else is fine in a safe shape.

| Food | Wait until | Why |
|---|---|---|
| Honey, also baked | 12 months | It can carry the germ that causes infant botulism{{footnote-avoid}} |
| Cow's milk as a drink | 12 months | Low in iron; yogurt and cheese are fine earlier |
| Juice | 12 months, and rarely then | Sugar without the fiber |
| Added sugar | 24 months | Takes the place of real food |
| Salt | As little as possible | Small kidneys; season your own plate at the table |
| Raw or runny egg, raw fish, unpasteurized milk or cheese | 5 years | Germs that hit young children hard |
| Whole nuts, popcorn, hard candy | 4 years | Choking |

## Fish with a lot of mercury

Skip shark, swordfish, king mackerel and bigeye tuna. Salmon, cod and sardines are good choices, twice a week.

## And allergens?

They are not on this list. Egg, peanut and the others should come [early, in a safe form](morsella://articles/4Bd16UIwRzthaB53Enh0H3).`,
      es: `La lista es corta. Casi todo lo demás está bien si tiene una forma segura.

| Alimento | Espera hasta | Por qué |
|---|---|---|
| Miel, también horneada | 12 meses | Puede llevar el germen que causa el botulismo infantil{{footnote-avoid}} |
| Leche de vaca como bebida | 12 meses | Tiene poco hierro; el yogur y el queso pueden ir antes |
| Jugo | 12 meses, y después pocas veces | Azúcar sin la fibra |
| Azúcar añadido | 24 meses | Ocupa el lugar de la comida de verdad |
| Sal | La menos posible | Los riñones son pequeños; sazona tu plato en la mesa |
| Huevo o pescado crudos, leche o queso sin pasteurizar | 5 años | Gérmenes que afectan mucho a los niños pequeños |
| Frutos secos enteros, palomitas, caramelos duros | 4 años | Atragantamiento |

## Pescado con mucho mercurio

Evita el tiburón, el pez espada, la caballa gigante y el patudo. El salmón, el bacalao y las sardinas son buenas opciones, dos veces por semana.

## ¿Y los alérgenos?

No están en esta lista. El huevo, el maní y los demás deben llegar [pronto y en una forma segura](morsella://articles/4Bd16UIwRzthaB53Enh0H3).`,
    },
  }),
  article('water-and-cups', {
    title: { en: 'Water and the first cup', es: 'El agua y el primer vaso' },
    readTime: 2,
    targetAgeGroup: ['6-8 months'],
    drawing: ['cup-with-straw droplet', '#D6ECF6', 'pair'],
    seoDescription: {
      en: 'A few sips with meals, from an open cup. Wet shirts are part of the plan.',
      es: 'Unos sorbos con las comidas, en vaso abierto. Las camisetas mojadas son parte del plan.',
    },
    createdDaysAgo: 355,
    content: {
      en: `When solids begin, water joins the meal. A few sips are enough: up to about half a cup (120 ml) over the day until the first birthday. Milk stays the main drink.

## Start with an open cup

1. Choose a small one and pour in two sips, no more.
2. Bring it to your baby's lower lip and tip it slowly. Wait for the lips to close.
3. Let your baby hold on too. In a few weeks they do it alone.

{{{video-open-cup}}}

A straw cup is a good second one for the road. Cups with a hard spout and a valve teach sucking, not sipping.

## Is it enough?

Pale urine and six wet diapers a day say yes. On hot days offer the breast, the bottle and the cup more often.`,
      es: `Cuando empiezan los sólidos, el agua se suma a la comida. Con unos sorbos basta: hasta media taza (120 ml) repartida en el día hasta el primer cumpleaños. La leche sigue siendo la bebida principal.

## Empieza con un vaso abierto

1. Elige uno pequeño y pon dos sorbos, no más.
2. Acércalo al labio inferior de tu bebé e inclínalo despacio. Espera a que cierre los labios.
3. Deja que también lo sujete. En unas semanas lo hará sin ti.

{{{video-open-cup}}}

Un vaso con pajita es un buen segundo vaso para salir. Los de boquilla dura con válvula enseñan a succionar, no a beber.

## ¿Bebe lo suficiente?

La orina clara y seis pañales mojados al día dicen que sí. Los días de calor, ofrece más a menudo el pecho, el biberón y el vaso.`,
    },
  }),
  article('constipation', {
    title: { en: 'When new foods cause constipation', es: 'Cuando los alimentos nuevos causan estreñimiento' },
    readTime: 3,
    targetAgeGroup: ['6-8 months', '9-12 months'],
    drawing: ['pear peach pile-of-poo', '#E8F1DA', 'scatter'],
    seoDescription: {
      en: 'Diapers change with solids. What is normal, what helps, and when to call.',
      es: 'Los pañales cambian con los sólidos. Qué es normal, qué ayuda y cuándo llamar.',
    },
    createdDaysAgo: 350,
    content: {
      en: `Firmer, darker and smellier is what solids do. A red face and a grunt are normal too. Constipation means hard, dry pellets that hurt.

## What helps

- **Fruit that begins with P:** pear, peach, plum, papaya
- Beans, oats and vegetables every day
- A few sips of water with each meal
- Bicycling the legs, a warm bath, time on the floor

Go easy on rice, unripe banana and large amounts of cheese until things move again. All our [poop-friendly foods](morsella://guides/foods/guide-poop-friendly-foods) are in one guide.

## Call your doctor

- when there is blood in the diaper
- when the belly is hard and swollen, or your baby vomits
- when nothing has come for five days, or every time hurts

Don't give laxatives, mineral oil or enemas unless your doctor tells you to.`,
      es: `Más firmes, más oscuras y con más olor: así cambian las heces con los sólidos. La cara roja y el esfuerzo también son normales. Hay estreñimiento cuando son bolitas duras y secas que duelen.

## Qué ayuda

- **Las frutas más jugosas:** pera, ciruela, durazno, papaya
- Frijoles, avena y verduras todos los días
- Unos sorbos de agua en cada comida
- Mover sus piernas como en bicicleta, un baño tibio, ratos en el suelo

Ve con calma con el arroz, el plátano verde y mucho queso hasta que todo vuelva a moverse. Los [alimentos que ayudan a ir al baño](morsella://guides/foods/guide-poop-friendly-foods) están juntos en una guía.

## Llama a tu pediatra

- si hay sangre en el pañal
- si tiene la barriga dura e hinchada, o vomita
- si lleva cinco días sin evacuar, o le duele cada vez

No le des laxantes, aceite mineral ni enemas sin que tu pediatra lo indique.`,
    },
  }),
]
