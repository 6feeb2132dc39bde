export const languageModal = {
  welcomeTo: 'Welcome to Morsella',
  bienvenido: 'Bienvenidos a Morsella',
  english: 'English',
  spanish: 'Español',
}
