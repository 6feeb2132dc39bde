/*
 * Defines the five skills that follow the two beginning ones, with all the texts the app shows on
 * the way from the intro card to the success message. Each entry goes through `skill`, with foods
 * and meals given as short names parted by blanks. Four skills are completed by eight foods and
 * one by five recipes. The texts carry the placeholder [[name]], which has to be kept letter for
 * letter in both languages. Unlike the allergen skill in beginning.ts, none of these sets
 * `isOnlyAllergen` or brings videos.
 */
import type { PathSkill } from '../../types'
import { skill } from './skill'

/**
 * The numbers in `internalName`, 03 to 07, carry on from 01 and 02 in beginning.ts and follow the
 * order of this list, so moving or inserting a skill means renumbering. Some texts repeat
 * `completionQuantity` in words: 'Cook five of them' in Scoop & Dip and 'Eight new flavors' in
 * Bold Flavors, each in two languages. Change them together with the number. The four skills
 * counted by foods list exactly the eight foods they ask for, so dropping one leaves fewer than
 * the goal. Scoop & Dip lists six foods but eight meals, since there five meals are the goal.
 */
export const firstLevelSkills: PathSkill[] = [
  skill({
    id: 'gK9kOOzDr5zYJ16M2L6op',
    title: { en: 'Big Bites 1.0', es: 'Bocados grandes 1.0' },
    shortDescription: {
      en: 'Long, soft pieces that [[name]] can hold in the whole hand and gnaw on.',
      es: 'Trozos largos y blandos que [[name]] puede sujetar con toda la mano y roer.',
    },
    completionType: 'foods',
    completionQuantity: 8,
    foods: 'turkey parsnip turnip strawberry plum sweet-potato oat pear',
    meals:
      'turkey-meatballs root-soup strawberry-oat-fingers plum-pear-puree sweet-potato-wedges zucchini-sticks beef-strips broccoli-trees',
    texts: {
      internalName: { en: '03 Big Bites 1.0', es: '03 Bocados grandes 1.0' },
      introSkillCardTitle: { en: 'Time for bigger bites', es: 'Hora de bocados más grandes' },
      introSkillCardDescription: {
        en: 'Big pieces teach [[name]] how much fits into the mouth.',
        es: 'Los trozos grandes le enseñan a [[name]] cuánto cabe en la boca.',
      },
      introSkillCtaCard: { en: 'Choose your foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Big Bites 1.0', es: 'Bocados grandes 1.0' },
      introSkillBottomSheetDescription: {
        en: 'It sounds surprising, but large soft pieces are easier than small ones. [[name]] grabs them with the fist, gnaws, and learns to move food around the mouth.',
        es: 'Parece raro, pero los trozos grandes y blandos son más fáciles que los pequeños. [[name]] los agarra con el puño, los roe y aprende a mover la comida en la boca.',
      },
      foodScreenTitle: { en: 'Big, soft pieces for [[name]]', es: 'Trozos grandes y blandos para [[name]]' },
      foodScreenDescription: {
        en: 'Every food page shows how to cut it for this age.',
        es: 'Cada página de alimento muestra cómo cortarlo a esta edad.',
      },
      mealScreenTitle: { en: 'Meals to hold and munch', es: 'Comidas para agarrar y roer' },
      mealScreenDescription: {
        en: 'Pick the ones you would like to eat too, and cook once.',
        es: 'Elige las que también te gusten a ti y cocina una sola vez.',
      },
      mealPlanInstructions: {
        en: 'One or two of these a day. Repeat the favorites.',
        es: 'Una o dos al día. Repite las favoritas.',
      },
      mealPlanTip: {
        en: 'Press a piece between two fingers. If it squashes easily, it is soft enough for [[name]].',
        es: 'Aprieta un trozo entre dos dedos. Si se aplasta con facilidad, está bastante blando para [[name]].',
      },
      successTitle: { en: '[[name]] takes big bites now!', es: '¡[[name]] ya da bocados grandes!' },
      successDescription: {
        en: 'Holding, gnawing and spitting out what is too much: all of it is real progress.',
        es: 'Agarrar, roer y escupir lo que sobra: todo eso es avanzar de verdad.',
      },
    },
  }),
  skill({
    id: '5SmULeQ7gygnFwKKQMhg2G',
    title: { en: 'Iron Boost 1.0', es: 'Más hierro 1.0' },
    shortDescription: {
      en: 'Foods rich in iron, which [[name]] needs every day from six months on.',
      es: 'Alimentos ricos en hierro, que [[name]] necesita cada día desde los seis meses.',
    },
    completionType: 'foods',
    completionQuantity: 8,
    foods: 'lentil black-bean white-bean kale chicken turkey oat beef',
    meals:
      'lentil-carrot-mash black-bean-avocado-mash white-bean-soup chicken-apple-puree turkey-meatballs liver-pate beef-strips pear-oatmeal',
    texts: {
      internalName: { en: '04 Iron Boost 1.0', es: '04 Más hierro 1.0' },
      introSkillCardTitle: { en: 'A boost of iron', es: 'Un impulso de hierro' },
      introSkillCardDescription: {
        en: 'The store from birth is running low. These foods fill it up for [[name]].',
        es: 'La reserva de nacimiento se va agotando. Estos alimentos la reponen para [[name]].',
      },
      introSkillCtaCard: { en: 'Choose your foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Iron Boost 1.0', es: 'Más hierro 1.0' },
      introSkillBottomSheetDescription: {
        en: 'Iron helps the brain and the body of [[name]] grow. Meat, beans and lentils bring a lot of it, and some fruit or vegetables beside them help it along.',
        es: 'El hierro ayuda a crecer al cerebro y al cuerpo de [[name]]. La carne, los frijoles y las lentejas aportan mucho, y un poco de fruta o verdura al lado ayuda a aprovecharlo.',
      },
      foodScreenTitle: { en: 'Iron-rich foods for [[name]]', es: 'Alimentos con hierro para [[name]]' },
      foodScreenDescription: {
        en: 'Mix plants and meat, or stay with plants: both work.',
        es: 'Combina plantas y carne, o quédate con las plantas: las dos opciones funcionan.',
      },
      mealScreenTitle: { en: 'Meals full of iron', es: 'Comidas llenas de hierro' },
      mealScreenDescription: {
        en: 'Add a little tomato, strawberry or broccoli. Vitamin C helps the body use the iron.',
        es: 'Añade un poco de tomate, fresa o brócoli. La vitamina C ayuda a aprovechar el hierro.',
      },
      mealPlanInstructions: { en: 'Aim for one of these every day.', es: 'Intenta que haya una cada día.' },
      mealPlanTip: {
        en: 'Cook a double batch and freeze it in an ice cube tray. [[name]] has dinner in five minutes.',
        es: 'Cocina el doble y congélalo en una cubitera. [[name]] tendrá la cena en cinco minutos.',
      },
      successTitle: { en: 'Strong work, [[name]]!', es: '¡Qué fuerza, [[name]]!' },
      successDescription: {
        en: 'Keep one iron-rich food on the tray at every meal, and the store stays full.',
        es: 'Pon un alimento con hierro en cada comida y la reserva seguirá llena.',
      },
    },
  }),
  skill({
    id: '6zlvdt5rxsup0tCkjfKz3l',
    title: { en: 'Scoop & Dip 1.0', es: 'Cuchara y dip 1.0' },
    shortDescription: {
      en: 'Thick, spoonable meals with which [[name]] practices the spoon and dipping.',
      es: 'Comidas espesas con las que [[name]] practica con la cuchara y moja.',
    },
    completionType: 'recipes',
    completionQuantity: 5,
    foods: 'plum white-bean turnip ginger avocado pumpkin',
    meals:
      'plum-pear-puree root-soup white-bean-soup avocado-mash black-bean-avocado-mash pumpkin-puree liver-pate lentil-carrot-mash',
    texts: {
      internalName: { en: '05 Scoop & Dip 1.0', es: '05 Cuchara y dip 1.0' },
      introSkillCardTitle: { en: 'Hand over the spoon', es: 'Pásale la cuchara' },
      introSkillCardDescription: {
        en: 'Load it, hold it out and let [[name]] do the rest.',
        es: 'Cárgala, acércasela y deja que [[name]] haga el resto.',
      },
      introSkillCtaCard: { en: 'Choose your foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Scoop & Dip 1.0', es: 'Cuchara y dip 1.0' },
      introSkillBottomSheetDescription: {
        en: 'Thick food stays on the spoon, also upside down. Give [[name]] two spoons: one to eat from, one for you to load.',
        es: 'La comida espesa se queda en la cuchara, incluso al revés. Dale a [[name]] dos cucharas: una para comer y otra para que tú la cargues.',
      },
      foodScreenTitle: { en: 'Foods to scoop and dip', es: 'Alimentos para la cuchara y para mojar' },
      foodScreenDescription: {
        en: 'Here the meals count, not the single foods. Cook five of them with [[name]].',
        es: 'Aquí cuentan las comidas, no los alimentos sueltos. Prepara cinco con [[name]].',
      },
      mealScreenTitle: { en: 'Thick, creamy and dippable', es: 'Espesas, cremosas y para mojar' },
      mealScreenDescription: {
        en: 'Serve them with a soft stick of vegetable or fruit as the dipper.',
        es: 'Sírvelas con un bastón blando de verdura o fruta para mojar.',
      },
      mealPlanInstructions: {
        en: 'Plan them for meals without a rush. There will be a mess.',
        es: 'Ponlas en comidas sin prisa. Habrá manchas.',
      },
      mealPlanTip: {
        en: 'Sit face to face and eat with a spoon yourself. [[name]] learns by watching.',
        es: 'Siéntate enfrente y come también con cuchara. [[name]] aprende mirando.',
      },
      successTitle: { en: '[[name]] can scoop!', es: '¡[[name]] ya usa la cuchara!' },
      successDescription: {
        en: 'Half of it still lands on the bib, and that is exactly right.',
        es: 'La mitad todavía acaba en el babero, y así tiene que ser.',
      },
    },
  }),
  skill({
    id: '0zETQoQrmbrv9ntzRBCS2',
    title: { en: 'Little Bites 1.0', es: 'Bocaditos 1.0' },
    shortDescription: {
      en: 'Small soft pieces for thumb and finger, as soon as [[name]] picks up crumbs.',
      es: 'Trocitos blandos para el pulgar y el índice, cuando [[name]] ya recoge migas.',
    },
    completionType: 'foods',
    completionQuantity: 8,
    foods: 'corn quinoa beet spinach black-bean cherry cauliflower rice',
    meals:
      'corn-fritters quinoa-beet-patties spinach-muffins bean-quesadilla cherry-bowl cauliflower-cheese mushroom-risotto banana-pancakes corn-zucchini-mash quinoa-apple-porridge beet-apple-sticks spinach-bean-dip cherry-pear-compote cauliflower-chickpea-mash mushroom-turkey-rice',
    texts: {
      internalName: { en: '06 Little Bites 1.0', es: '06 Bocaditos 1.0' },
      introSkillCardTitle: { en: 'Small pieces, busy fingers', es: 'Trocitos para dedos ocupados' },
      introSkillCardDescription: {
        en: 'Does [[name]] pick things up with thumb and finger? Then go smaller.',
        es: '¿[[name]] recoge cosas con el pulgar y el índice? Entonces, más pequeño.',
      },
      introSkillCtaCard: { en: 'Choose your foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Little Bites 1.0', es: 'Bocaditos 1.0' },
      introSkillBottomSheetDescription: {
        en: 'At around nine months the fingers learn to pinch. Soft pieces the size of a chickpea give [[name]] the best practice.',
        es: 'Hacia los nueve meses los dedos aprenden a pinzar. Los trocitos blandos del tamaño de un garbanzo son la mejor práctica para [[name]].',
      },
      foodScreenTitle: { en: 'Little pieces for [[name]]', es: 'Trocitos para [[name]]' },
      foodScreenDescription: {
        en: 'Squash round foods flat, and cut out pits and tough skins.',
        es: 'Aplasta los alimentos redondos y quita huesos y pieles duras.',
      },
      mealScreenTitle: { en: 'Meals for small fingers', es: 'Comidas para dedos pequeños' },
      mealScreenDescription: {
        en: 'Some of these hold allergens. The card tells you which ones.',
        es: 'Algunas llevan alérgenos. La tarjeta te dice cuáles.',
      },
      mealPlanInstructions: {
        en: 'Mix them with big pieces: both sizes in one meal are ideal.',
        es: 'Combínalas con trozos grandes: lo ideal son los dos tamaños en la misma comida.',
      },
      mealPlanTip: {
        en: 'Three or four pieces on the tray are enough. Refill when [[name]] has finished them.',
        es: 'Con tres o cuatro trocitos en la bandeja basta. Repón cuando [[name]] los termine.',
      },
      successTitle: { en: '[[name]] has the pinch!', es: '¡[[name]] domina la pinza!' },
      successDescription: {
        en: 'The same fingers will soon turn pages and close zippers.',
        es: 'Esos mismos dedos pronto pasarán páginas y subirán cremalleras.',
      },
    },
  }),
  skill({
    id: '7Dt20VF5nKioIAbNqAFcl',
    title: { en: 'Bold Flavors 1.0', es: 'Sabores intensos 1.0' },
    shortDescription: {
      en: 'Herbs, spices and other strong tastes, so that [[name]] enjoys what the family eats.',
      es: 'Hierbas, especias y otros sabores fuertes para que [[name]] disfrute lo que come la familia.',
    },
    completionType: 'foods',
    completionQuantity: 8,
    foods: 'ginger garlic onion cinnamon basil cilantro kale mushroom',
    meals:
      'root-soup beef-strips lentil-carrot-mash pear-oatmeal zucchini-sticks black-bean-avocado-mash white-bean-soup mushroom-risotto',
    texts: {
      internalName: { en: '07 Bold Flavors 1.0', es: '07 Sabores intensos 1.0' },
      introSkillCardTitle: { en: 'Turn up the flavor', es: 'Sube el sabor' },
      introSkillCardDescription: {
        en: 'Baby food may taste of something. Let [[name]] meet garlic, basil and cinnamon.',
        es: 'La comida de bebé puede saber a algo. Que [[name]] conozca el ajo, la albahaca y la canela.',
      },
      introSkillCtaCard: { en: 'Choose your flavors', es: 'Elegir sabores' },
      introSkillBottomSheetTitle: { en: 'Bold Flavors 1.0', es: 'Sabores intensos 1.0' },
      introSkillBottomSheetDescription: {
        en: 'There is a window in the first year when new tastes are welcome. Use it: no salt, but plenty of herbs and mild spices for [[name]].',
        es: 'En el primer año hay una ventana en la que los sabores nuevos son bienvenidos. Aprovéchala: sin sal, pero con muchas hierbas y especias suaves para [[name]].',
      },
      foodScreenTitle: { en: 'New flavors for [[name]]', es: 'Sabores nuevos para [[name]]' },
      foodScreenDescription: {
        en: 'A pinch is enough. Add one to a meal that is already a favorite.',
        es: 'Con una pizca basta. Añade uno a una comida que ya le guste.',
      },
      mealScreenTitle: { en: 'Meals with character', es: 'Comidas con carácter' },
      mealScreenDescription: {
        en: 'Season the family pot with herbs first and with salt last.',
        es: 'Sazona la olla familiar primero con hierbas y al final con sal.',
      },
      mealPlanInstructions: {
        en: 'One new flavor every two or three days is a good pace.',
        es: 'Un sabor nuevo cada dos o tres días es buen ritmo.',
      },
      mealPlanTip: {
        en: 'A funny face is not a no. Offer the same flavor to [[name]] again next week.',
        es: 'Una mueca no es un no. Vuelve a ofrecerle el mismo sabor a [[name]] la semana que viene.',
      },
      successTitle: { en: 'What a palate, [[name]]!', es: '¡Qué paladar, [[name]]!' },
      successDescription: {
        en: 'Eight new flavors open the door to nearly every dish on your table.',
        es: 'Ocho sabores nuevos abren la puerta a casi todos los platos de tu mesa.',
      },
    },
  }),
]
