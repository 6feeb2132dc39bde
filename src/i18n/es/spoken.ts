/** What a screen reader says for controls that show an icon only. */
export const spoken = {
  back: 'Atrás',
  close: 'Cerrar',
  next: 'Siguiente',
  previous: 'Anterior',
  position: '{{position}} de {{count}}',
  clear: 'Borrar',
  search: 'Buscar',
  remove: 'Quitar {{name}}',
  babies: 'Tus bebés',
  profile: 'Perfil',
  help: 'Ayuda',
  select: 'Elegir {{name}}',
  playVideo: 'Reproducir video',
  actions: 'Más acciones',
  showPassword: 'Mostrar contraseña',
  hidePassword: 'Ocultar contraseña',
}
