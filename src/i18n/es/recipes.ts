/*
 * Holds the Spanish texts for browsing recipes, sorting them into lists and asking for a rating.
 * The strings are independent of each other, except that review pairs a first question with a
 * follow-up that asks for comments.
 */
import type { recipes as english } from '../en/recipes'

/**
 * Both steps of review use the keys yes and no with different wording: "Sí" and "No" answer the
 * rating question, while "Enviar comentarios" and "Ahora no" answer the request for feedback.
 */
export const recipes: typeof english = {
  ideas: 'Ideas',
  recipesAll: 'Todas',
  myRecipes: 'Mis recetas',
  favorites: 'Favoritos',
  lists: 'Listas',
  newList: 'Lista nueva',
  // In English to everybody.
  editList: 'Edit List',
  saveList: 'Save List',
  addNewList: 'Añadir nueva lista',
  addToNewList: 'Añadir a una nueva lista',
  addToListInstructions: 'Toca una lista para añadir esta receta',
  addToNewListInstructions: 'Crea una nueva lista y añade esta receta',
  listName: 'Nombre de la lista',
  deleteList: 'Borrar lista',
  deleteListPrompt: '¿Quieres borrar esta lista? No podrás recuperarla.',
  createNewListDescription:
    'Organiza tu recetario con listas como Desayunos fáciles, Cenas rápidas entre semana, Favoritas de mi bebé o recetas que te gustaría probar.',
  foodsInTheRecipe: 'Alimentos en esta receta',
  story: 'Historia',
  modifications: 'Adaptaciones',
  mealIdeas: 'Ideas de comidas',
  step: 'Paso',
  review: {
    asking: { title: '¿Le darías 5 estrellas a Morsella?', yes: 'Sí', no: 'No' },
    feedback: { title: 'Cuéntanos qué podemos mejorar para ti', yes: 'Enviar comentarios', no: 'Ahora no' },
  },
  addToList: 'Agregar a la lista',
}
