export const recipesTab = {
  tabTitle: 'Comidas',
  searchPlaceholder: 'Buscar comidas',
  tabs: { ideas: 'Ideas', favorites: 'Favoritos', lists: 'Listas' },
  favoritesTab: {
    toast: 'Desmarcada como favorita',
    toastUndo: 'Deshacer',
    emptyStateText: 'Añade recetas a tus favoritas para acceder a ellas más fácilmente más tarde.',
  },
  listsTab: {
    description: "You haven't created any lists yet—why not start today?",
    cta: 'Nueva lista',
    createNewList: 'Create new list',
    addToListButton: 'Add to list',
    noLists: 'There are no meals on this list yet.',
    selectListBottomSheet: {
      title: 'Add to list',
      descriptionEmpty: "You haven't created any lists yet—why not start today?",
      descriptionNotEmpty: 'Which lists should include this recipe?',
    },
    createListBottomSheet: {
      title: 'Create new list',
      description:
        "Organize your recipe box with dedicated lists like Easy Breakfasts, Quick Workday Dinners, Baby's Favorites, or Recipes You'd Like to Try.",
      inputLabel: 'Add list name',
      inputPlaceholder: 'List name',
      cta: 'Add new list',
    },
    deleteListBottomSheet: {
      title: 'Are you sure?',
      description:
        'This will permanently remove your list.\n You can still access the recipes, but you will need to search for each one in the Meals tab.',
      acceptCta: 'Delete',
      cancelCta: 'Cancel',
    },
    recipeRemovedToast: '{{recipeTitle}} was removed',
    recipeRemovedToastUndo: 'Undo',
    recipeAddedToast: 'Added to {{listTitle}}',
    recipeAddedToastAction: 'Go to list',
    listCreatedToast: '{{listTitle}} created with {{recipeTitle}}',
    recipeAddedToastMultiple: 'Added to {{count}} lists',
  },
  allMeals: {
    emptyStateText:
      "No results for {{searchTerm}}.\n\nCheck for typos or enter a different keyword. If that doesn't work, let us know. All suggestions are welcome!",
    placeholder: "You can enter a food, meal, or idea you'd like added.",
    suggestionTitle: 'Add suggestion',
    suggestionToastTitle: 'Suggestion sent',
    suggestionToastMessage: "Thank you! We'll review your idea and try to add it in the app.",
  },
}
