/*
 * Spanish tips for a guided tour of the app. They are grouped by the place they describe: the main
 * navigation, the diary, food search, a food's details and the meals area. The next and done
 * labels move the tour along and close it.
 */
import type { walkthrough as english } from '../en/walkthrough'

/**
 * Several tips name a gesture, an icon or a filter, such as the heart for favourite meals or the
 * list icon for sorting them into lists. They need updating whenever those controls change, or the
 * tour will point to something that is no longer there. The two fav tips differ on purpose: the
 * one for foods also mentions logging in the diary, while the one for meals covers favourites and
 * lists.
 */
export const walkthrough: typeof english = {
  next: 'Siguiente',
  done: 'Listo',
  navigation: {
    today: 'Descubre qué le toca hoy a tu bebé.',
    foods: 'Aprende a servir cualquier alimento según la edad.',
    guides: 'Lee guías y mira videos de nuestros especialistas.',
    explore: 'Busca en un solo lugar todos los alimentos, comidas, guías y artículos.',
    recipes: 'Encuentra ideas de comidas y guarda tus favoritas.',
    tracker: 'Anota los alimentos, las reacciones y las notas de cada día.',
  },
  tracker: {
    button: 'Toca aquí para añadir alimentos o notas en cualquier día.',
    calendar: '¿Necesitas corregir algo? Toca el día para cambiar lo que registraste.',
    header: 'Filtra aquí tu diario para ver favoritos, alérgenos, reacciones y lo que quieres probar después.',
  },
  foods: { search: 'Busca lo que quieras o explora por categoría nuestros alimentos, comidas, guías y artículos.' },
  food_details: {
    how: 'Descubre cómo servir este alimento a cada edad, con información de nutrición y seguridad.',
    fav: 'Toca para guardar alimentos como favoritos y registrarlos en tu diario.',
    log: 'Registra reacciones y alimentos favoritos. En tu diario puedes ver, editar o añadir varios alimentos.',
  },
  meals: {
    all: 'Busca, ordena y filtra comidas por edad, nivel de habilidad, dieta, alérgenos y más.',
    fav: 'Toca el corazón para guardar tus comidas favoritas o el icono de lista para organizarlas.',
    my: 'Aquí se guardan tus listas y favoritos.',
  },
}
