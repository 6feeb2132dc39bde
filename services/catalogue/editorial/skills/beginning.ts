import type { PathSkill } from '../../types'
import { skill } from './skill'

/**
 * The two skills that every baby begins with. The app fills in an allergen by its English name, so the Spanish
 * texts do without it.
 */
export const beginningSkills: PathSkill[] = [
  skill({
    id: '4VlJDsj5kt1WIr88UMYGQX',
    title: { en: 'Tastara', es: 'Tastara' },
    shortDescription: {
      en: 'Ten soft first foods, so that [[name]] gets to know new tastes and learns to bring food to the mouth.',
      es: 'Diez primeros alimentos blandos para que [[name]] conozca sabores nuevos y aprenda a llevarse la comida a la boca.',
    },
    completionType: 'foods',
    completionQuantity: 10,
    series: [],
    foods: 'avocado sweet-potato banana broccoli pear beef carrot pumpkin apple zucchini',
    meals:
      'avocado-mash banana-spears sweet-potato-wedges pumpkin-puree broccoli-trees pear-oatmeal lentil-carrot-mash beef-strips chicken-apple-puree zucchini-sticks',
    texts: {
      internalName: { en: '01 Tastara', es: '01 Tastara' },
      introSkillCardTitle: { en: "Let's start with first tastes", es: 'Empecemos con los primeros sabores' },
      introSkillCardDescription: {
        en: 'Choose ten soft foods for [[name]]. We turn them into simple meals.',
        es: 'Elige diez alimentos blandos para [[name]]. Los convertimos en comidas sencillas.',
      },
      introSkillCtaCard: { en: 'Choose first foods', es: 'Elegir alimentos' },
      introSkillBottomSheetTitle: { en: 'Tastara', es: 'Tastara' },
      introSkillBottomSheetDescription: {
        en: 'The first weeks are for exploring. [[name]] touches, smells and tastes, and most of it may land on the floor. One small meal a day is enough.',
        es: 'Las primeras semanas son para explorar. [[name]] toca, huele y prueba, y casi todo puede acabar en el suelo. Con una comida pequeña al día basta.',
      },
      foodScreenTitle: { en: 'First foods for [[name]]', es: 'Primeros alimentos para [[name]]' },
      foodScreenDescription: {
        en: 'These are soft, easy to hold and gentle on the belly. Keep them, or swap in what you have at home.',
        es: 'Son blandos, fáciles de sujetar y suaves para la barriga. Quédate con ellos o cámbialos por lo que tengas en casa.',
      },
      mealScreenTitle: { en: 'Simple meals for [[name]]', es: 'Comidas sencillas para [[name]]' },
      mealScreenDescription: {
        en: 'Each one needs only a few minutes and holds foods that you chose.',
        es: 'Cada una se hace en pocos minutos y lleva alimentos que elegiste.',
      },
      mealPlanInstructions: {
        en: 'One meal a day, whenever everyone is awake and calm.',
        es: 'Una comida al día, cuando en casa haya calma y nadie tenga sueño.',
      },
      mealPlanTip: {
        en: 'Offer the meal about an hour after milk. [[name]] is curious then, and not too hungry.',
        es: 'Ofrece la comida más o menos una hora después de la leche. Así [[name]] tiene curiosidad y no demasiada hambre.',
      },
      successTitle: { en: '[[name]] tried ten foods!', es: '¡[[name]] probó diez alimentos!' },
      successDescription: {
        en: 'That is a wonderful start. Next come the common allergens, one small step at a time.',
        es: 'Es un comienzo estupendo. Ahora llegan los alérgenos comunes, paso a paso.',
      },
    },
  }),
  skill({
    id: '6qu0DvqRFfVXDzrx5ZKOwK',
    title: { en: 'Introducing Allergens', es: 'Introducción de alérgenos' },
    shortDescription: {
      en: 'Introduce a common allergen to [[name]] with a short series of meals.',
      es: 'Introduce un alérgeno común en el menú de [[name]] con una serie corta de comidas.',
    },
    completionType: 'series',
    completionQuantity: 1,
    isOnlyAllergen: true,
    foods: '',
    meals: '',
    videos: ['video-allergen-why', 'video-allergen-how', 'video-allergen-after'],
    texts: {
      internalName: { en: '02 Allergens', es: '02 Alérgenos' },
      introSkillCardTitle: { en: 'Ready for the first allergen', es: 'Llega el primer alérgeno' },
      introSkillCardDescription: {
        en: 'Early and regular bites help to prevent food allergies. Choose where [[name]] begins.',
        es: 'Los bocados tempranos y regulares ayudan a prevenir alergias. Elige por dónde empieza [[name]].',
      },
      introSkillCtaCard: { en: 'Choose an allergen', es: 'Elegir un alérgeno' },
      introSkillBottomSheetTitle: { en: 'Introducing Allergens', es: 'Introducción de alérgenos' },
      introSkillBottomSheetDescription: {
        en: 'One allergen at a time, in a few small meals. You always know what is new for [[name]] and what to watch for.',
        es: 'Un alérgeno a la vez, en unas pocas comidas pequeñas. Siempre sabes qué es nuevo para [[name]] y en qué fijarte.',
      },
      foodScreenTitle: { en: 'Which allergen is next for [[name]]?', es: '¿Qué alérgeno le toca a [[name]]?' },
      foodScreenDescription: {
        en: 'Start with the one we suggest, or choose another. Serve only one new allergen at a time.',
        es: 'Empieza con el que sugerimos o elige otro. Sirve un solo alérgeno nuevo a la vez.',
      },
      mealScreenTitle: { en: 'Meals to introduce [[allergen]]', es: 'Comidas para introducir el alérgeno' },
      mealScreenDescription: {
        en: 'Serve them on different days, at home and early in the day. Watch [[name]] for two hours after each one.',
        es: 'Sírvelas en días distintos, en casa y temprano. Observa a [[name]] durante dos horas después de cada una.',
      },
      mealPlanInstructions: {
        en: 'Spread the [[allergen]] meals over this week, with a day or two between them.',
        es: 'Reparte estas comidas en la semana, con uno o dos días entre ellas.',
      },
      mealPlanTip: {
        en: 'Choose mornings at home when [[name]] is well. Skip days with a fever or a vaccine.',
        es: 'Elige mañanas en casa en las que [[name]] esté bien. Evita los días con fiebre o vacuna.',
      },
      successTitle: { en: '[[name]] knows [[allergen]]', es: '¡[[name]] ya conoce un alérgeno más!' },
      successDescription: {
        en: 'Keep it on the menu at least once a week. Regular bites are what helps [[name]] stay used to it.',
        es: 'Mantenlo en el menú al menos una vez por semana. Repetirlo ayuda a que [[name]] siga tolerándolo.',
      },
    },
  }),
]
