export const recipesSearch = {
  results: ' Buscando los resultados...',
  searchPlaceholder: 'Buscar recetas',
  networkError: 'No se puede realizar la búsqueda, verifique su conexión de red',
}
