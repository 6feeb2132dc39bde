/*
 * Spanish wording for the meals tab, which is divided into ideas, favourites and the parent's own
 * lists. Most of the text follows the life of a list: creating it, adding and removing recipes,
 * and deleting it, with short messages that confirm the result and sometimes offer an undo or a
 * link. A search that finds nothing leads to a form for suggesting a meal.
 */
import type { recipesTab as english } from '../../en/tastara/recipesTab'

/**
 * "Añadida" and "Desmarcada" are feminine because they agree with "receta", so they would be wrong
 * for a masculine noun such as "plato". recipeAddedToast names a single list, while
 * recipeAddedToastMultiple gives a number: 3 reads "Añadida a 3 listas", but 1 would read "1
 * listas". Deleting a list is described as permanent for the list but not for its recipes, and the
 * text has to keep that difference clear.
 */
export const recipesTab: typeof english = {
  tabTitle: 'Comidas',
  searchPlaceholder: 'Buscar comidas',
  tabs: { ideas: 'Ideas', favorites: 'Favoritos', lists: 'Listas' },
  favoritesTab: {
    toast: 'Desmarcada como favorita',
    toastUndo: 'Deshacer',
    emptyStateText: 'Añade recetas a tus favoritas para acceder a ellas más fácilmente más tarde.',
  },
  listsTab: {
    description: 'Todavía no tienes listas. ¿Por qué no empezar hoy?',
    cta: 'Nueva lista',
    createNewList: 'Crear nueva lista',
    addToListButton: 'Añadir a la lista',
    noLists: 'Aún no hay comidas en esta lista.',
    selectListBottomSheet: {
      title: 'Añadir a la lista',
      descriptionEmpty: 'Todavía no tienes listas. ¿Por qué no empezar hoy?',
      descriptionNotEmpty: '¿En qué listas quieres incluir esta receta?',
    },
    createListBottomSheet: {
      title: 'Crear nueva lista',
      description:
        'Organiza tus recetas en listas como Desayunos fáciles, Cenas rápidas entre semana, Favoritas de mi bebé o Recetas por probar.',
      inputLabel: 'Ponle un nombre',
      inputPlaceholder: 'Nombre de la lista',
      cta: 'Añadir nueva lista',
    },
    deleteListBottomSheet: {
      title: '¿Borrar esta lista?',
      description:
        'Tu lista se borrará para siempre.\n Las recetas seguirán disponibles, pero tendrás que buscar cada una en la pestaña Recetas.',
      acceptCta: 'Borrar',
      cancelCta: 'Cancelar',
    },
    recipeRemovedToast: 'Quitamos {{recipeTitle}}',
    recipeRemovedToastUndo: 'Deshacer',
    recipeAddedToast: 'Añadida a {{listTitle}}',
    recipeAddedToastAction: 'Ir a la lista',
    listCreatedToast: 'Lista {{listTitle}} creada con {{recipeTitle}}',
    recipeAddedToastMultiple: 'Añadida a {{count}} listas',
  },
  allMeals: {
    emptyStateText:
      'No hay resultados para {{searchTerm}}.\n\nRevisa la ortografía o prueba con otra palabra. Si no funciona, cuéntanos. ¡Todas las sugerencias son bienvenidas!',
    placeholder: 'Escribe un alimento, una comida o una idea que te gustaría ver.',
    suggestionTitle: 'Añadir sugerencia',
    suggestionToastTitle: 'Sugerencia enviada',
    suggestionToastMessage: '¡Gracias! Revisaremos tu idea e intentaremos añadirla a la app.',
  },
}
