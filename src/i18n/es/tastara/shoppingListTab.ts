/*
 * Spanish wording for the shopping list itself: its empty state, the section for ticked items,
 * sharing, editing and deleting. Deleting has one set of texts for a single item and another for a
 * selection, each with its own confirmation, success and error message.
 */
import type { shoppingListTab as english } from '../../en/tastara/shoppingListTab'

/**
 * Texts for a selection put {{count}} in brackets or after a colon, so the sentence holds for any
 * number: "Borrar alimentos (1)" and "Borrar alimentos (3)" need no separate singular. The
 * confirmation for a single item quotes {{itemTitle}} instead, which lets the parent see exactly
 * what is about to go.
 */
export const shoppingListTab: typeof english = {
  title: 'Lista de compras',
  addFoods: 'Añadir alimentos o comidas',
  emptyStateText: 'Tu lista de compras está vacía',
  checkedItemsSection: 'Marcados',
  shareMessage: 'Mi lista de compras',
  foodMovedToChecked: 'Alimento movido a Marcados',
  deleteButton: 'Borrar alimentos ({{count}})',
  deleteItemConfirmation: {
    title: 'Borrar de la lista',
    message: '¿Quieres quitar “{{itemTitle}}” de tu lista de compras?',
    deleteButton: 'Borrar',
    cancelButton: 'Cancelar',
  },
  deleteItemsConfirmation: {
    title: 'Borrar de la lista',
    message: '¿Quieres quitar lo seleccionado ({{count}}) de tu lista de compras?',
    deleteButton: 'Borrar',
    cancelButton: 'Cancelar',
  },
  bulkDeleteSuccess: 'Alimentos borrados de la lista: {{count}}',
  bulkDeleteError: 'No pudimos borrar los alimentos. Inténtalo de nuevo.',
  deleteItemSuccess: 'Alimento borrado de la lista',
  deleteItemError: 'No pudimos borrar el alimento. Inténtalo de nuevo.',
  itemDetails: { noMeal: 'Sin comida' },
  editItem: { saveSuccess: 'Cambios guardados', saveError: 'No pudimos guardar los cambios. Inténtalo de nuevo.' },
  selectAll: 'Seleccionar todo',
  deselectAll: 'Deseleccionar todo',
}
