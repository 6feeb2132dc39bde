/*
 * Holds the Spanish texts of the home screen: counters, progress towards a goal, dialogs for
 * removing meals and foods, banners, and the names of the allergens. The removal dialogs look
 * alike but announce different consequences, so their texts aren't interchangeable. Many strings
 * carry placeholders in one of three notations, {{name}}, {name} and [[name]]. Each is ordinary
 * text until something replaces it, so a translation has to keep both the name and the brackets
 * exactly as they stand.
 */
import type { homeScreen as english } from '../../en/tastara/homeScreen'

/**
 * Singular and plural are separate strings because more than the noun changes: 1 gives "Solo falta
 * 1 alimento" and 3 gives "Solo faltan 3 alimentos". Quitting a non-allergen food warns that the
 * meals containing it disappear too, while deleteAllergenFoodFromMyFoodsBottomSheet warns that the
 * allergen's whole series goes. The two allergen dialogs offer markAsAllergicCta where the other
 * three have cancelCta. In allergensSlider.allergens the English keys identify the allergen and
 * just the values are translated. The 24 hours in the banners are fixed text, not a placeholder.
 */
export const homeScreen: typeof english = {
  homeHeaderTitle: 'Tastara',
  foodsCounterLabel: 'alimentos',
  foodCounterLabel: 'alimento',
  emptyFoodsTabText: 'Aún no hay alimentos que mostrar',
  emptyMealsTabText: 'Aún no hay comidas que mostrar',
  viewAll: 'Ver todas',
  forYou: 'Para ti',
  myMeals: 'Mis próximas comidas',
  myFoods: 'Mis próximos alimentos',
  progressSlider: {
    meals: 'comida(s)',
    food: 'alimento',
    foods: 'alimentos',
    toFinishText: 'para terminar',
    finishedText: 'Terminaste',
    bottomSheetCta: 'Añadir más alimentos',
    allergenText: 'Introducir {{allergenName}}',
    introduceToGetStartedSingular: '¡Solo falta {{count}} alimento! Tú puedes.',
    introduceToGetStartedPlural: '¡Solo faltan {{count}} alimentos! Tú puedes.',
    completeMealToIntroduce: 'Completa {{count}} comida para introducir {{allergen}}.',
    completeMealsToIntroduce: 'Completa {{count}} comidas para introducir {{allergen}}.',
  },
  deleteMealBottomSheet: {
    title: '¿Quitar esta comida?',
    description:
      'Esta comida forma parte de nuestro plan guiado hacia los primeros 100 alimentos. Puedes quitarla y elegir otra parecida para seguir con el plan.',
    acceptCta: 'Quitar de mis comidas por ahora',
    cancelCta: 'Cancelar',
    successMessage: 'Comida quitada',
  },
  deleteMealPlanMealBottomSheet: {
    title: '¿Quitar esta comida?',
    description: 'Puedes volver a añadirla cuando quieras.',
    acceptCta: 'Quitar de mis comidas',
    cancelCta: 'Cancelar',
    dontShowAgain: 'No volver a mostrar este mensaje',
  },
  deleteNonAllergenFoodBottomSheet: {
    title: '¿Quieres quitar este alimento?',
    description:
      'Ten en cuenta que, si quitas este alimento, todas las comidas que lo contienen desaparecerán de Mis comidas y de tu plan de comidas, si tienes uno.',
    acceptCta: 'Quitar alimento',
    cancelCta: 'Cancelar',
  },
  deleteAllergenFoodBottomSheet: {
    title: '¿Quieres dejar de introducir {{allergen}}?',
    description:
      'Si quitas esta comida, dejarás de seguir nuestra guía para introducir este alérgeno. Si {{babyName}} no tuvo una reacción alérgica a este alimento, te animamos a introducir {{allergen}} pronto.',
    acceptCta: 'Quitar {{allergen}} de mis comidas',
    markAsAllergicCta: '¿Tu bebé tuvo una reacción alérgica?',
  },
  deleteAllergenFoodFromMyFoodsBottomSheet: {
    title: '¿Quieres dejar de introducir este alérgeno?',
    description:
      'Si quitas este alimento, se quitará toda la serie de este alérgeno. ¡Puedes introducirlo más adelante!',
    acceptCta: 'Quitar e introducir más adelante',
    markAsAllergicCta: '¿Tu bebé tuvo una reacción?',
    dontShowAgain: 'No volver a mostrar este mensaje',
    successMessage: 'Alérgeno quitado de tus alimentos',
  },
  mealPlanBanner: {
    title: 'Plan de comidas de la semana',
    description: 'Elige en qué días introducir alimentos esta semana.',
    ctaLabel: 'Crear mi plan',
  },
  noFoodsBanner: {
    title: '¿Qué viene ahora?',
    description: 'Elige los próximos alimentos de [[name]] y los convertiremos en comidas.',
    ctaLabel: 'Elegir alimentos',
    imageAlt: 'Foto de un bebé comiendo',
  },
  freeUserBanner: { imageAlt: 'Foto de un bebé comiendo' },
  allergensSlider: {
    title: 'Alérgenos introducidos',
    allergens: {
      dairy: 'Lácteos',
      egg: 'Huevo',
      fish: 'Pescado',
      peanut: 'Maní',
      sesame: 'Sésamo',
      shellfish: 'Mariscos',
      soy: 'Soya',
      almond: 'Almendra',
      cashew: 'Anacardo',
      walnut: 'Nuez de nogal',
      pecan: 'Nuez pecana',
      hazelnut: 'Avellana',
      wheat: 'Trigo',
      pistachio: 'Pistacho',
    },
  },
  allergenIntroduction: 'Introducción de alérgenos',
  alertBanners: {
    reaction: {
      title: 'Reacción a: {{allergens}}',
      description: 'Por ahora, deja de ofrecerlo y habla con tu pediatra. ¿Podría ser una alergia?',
      cta: 'Decidir cómo seguir',
    },
    selectNewAllergen: {
      title: 'Elige un nuevo alérgeno',
      description: 'Es momento de introducir otro alérgeno común. Elige cuál te gustaría ofrecer ahora.',
      cta: 'Añadir un alérgeno',
    },
    oneMoreToGo: {
      title: '¡Ya solo falta una!',
      description:
        'Ofrece {allergenMealTitle} en las próximas 24 horas para mantener la exposición y terminar de introducir el alérgeno.',
    },
    firstStepDone: {
      title: '¡Primer paso completado!',
      description:
        'Ofrece {allergenMealTitle} en las próximas 24 horas para mantener la exposición. ¿Tu bebé va a la guardería? Avisa a todas las personas a cargo para que estén atentas a los síntomas.',
      cta: 'Síntomas de alergia',
    },
    introducingAllergens: {
      title: 'Introducción de alérgenos',
      description:
        'Ofrece la primera comida un día en que tu bebé se sienta bien y tengas tiempo para observar si aparecen síntomas.',
    },
    almostThere: {
      title: '¡Ya casi está!',
      descriptionSingular:
        'Completa {skillTitle} introduciendo {totalFoods} alimento más. Elige uno de los que recomendamos o uno parecido.',
      descriptionPlural:
        'Completa {skillTitle} introduciendo {totalFoods} alimentos más. Elige entre los que recomendamos u otros parecidos.',
      cta: 'Elegir más alimentos',
    },
  },
  myFoodsAndMealsScreen: {
    pageTitle: { myFoods: 'Mis próximos alimentos', myMeals: 'Mis próximas comidas' },
    tabs: { foods: 'Alimentos', meals: 'Comidas' },
    foodTypeDefault: 'Alimento',
    toastMessages: {
      errorRemovingFood: 'No pudimos quitar este alimento. Inténtalo de nuevo.',
      errorDeletingMeal: 'No pudimos quitar la comida',
      errorDiscardingAllergenFood: 'No pudimos quitar el alérgeno de tus alimentos',
      errorDiscardingAllergenMeal: 'No pudimos quitar la comida con alérgeno',
      allergenReportedSuccessfully: 'Alérgeno marcado como posible alergia',
      allergenMealDiscardedSuccessfully: 'Comida con alérgeno quitada',
    },
  },
}
