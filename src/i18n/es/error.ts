/*
 * Gives the Spanish error messages, from sign-in and password trouble to the tracker, allergens
 * and meal plans. Most are fixed strings, and failures without a specific explanation share one
 * general title. Messages that include a contact address are getters, so the address is read from
 * settings when the message is asked for and not when the module loads.
 */
import { settings } from '@/platform/settings'
import type { error as english } from '../en/error'

/** One title for the failures whose English title names what failed. */
const havingTrouble = 'Lo sentimos, estamos teniendo un problema.'
/**
 * A function, not a constant, so that the setting is read at each call. The address stands in
 * brackets with the full stop outside them, which keeps punctuation from running into the link.
 */
const contactUs = () => `Escríbenos y te ayudaremos (${settings.CONTACT_URL_ES}).`
/**
 * Puts the address last with no full stop after it, so that nothing sticks to the link when it is
 * copied or detected.
 */
const tryAgainOrContactUs = () => `Inténtalo de nuevo o escríbenos y te ayudaremos ${settings.CONTACT_URL_ES}`

/**
 * The English type demands the same keys here, so a message added there fails type checking until
 * it is translated. Copying this object with a spread would run the getters once and freeze their
 * texts.
 */
export const error: typeof english = {
  get somethingWrong() {
    return `Lo sentimos, algo salió mal. Cierra sesión desde tu perfil y vuelve a iniciarla con tu correo electrónico y tu contraseña. Si el problema continúa, escríbenos y te ayudaremos (${settings.CONTACT_URL_EN}).`
  },
  signedOut: 'Tuvimos que cerrar tu sesión. Iníciala de nuevo para seguir con tu diario.',
  readOtherSections: 'Aquí no hay nada todavía. Consulta las otras secciones',
  // Used like a plain string property, without parentheses; reading it builds the sentence anew.
  get pleaseEmailSupport() {
    return contactUs()
  },
  createBabyErrorText1: 'Lo sentimos, no pudimos guardar los datos de tu bebé',
  errorApplyingFilter: 'Error aplicando el filtro, por favor intenta de nuevo',
  troubleRetrievingRecipes: 'Lo sentimos, no pudimos cargar la información de las recetas',
  unableToLogin: 'Prueba con otro correo electrónico o restablece tu contraseña',
  noConnection: 'Revisa tu conexión a internet e inténtalo de nuevo.',
  invalidEmail: 'El correo electrónico no es válido',
  errorApplyingAllergenTitle: havingTrouble,
  // Belongs under errorApplyingAllergenTitle, which only says that there is a problem; this line
  // tells the user what to do.
  get errorApplyingAllergenSub() {
    return contactUs()
  },
  // Suggests a retry before contact, so it suits failures that may pass by themselves.
  get PleaseTryAgainOrEmailForSupport() {
    return tryAgainOrContactUs()
  },
  SorryHavingTroubleAddingThisToYourTracker: havingTrouble,
  SorryHavingTroubleUpdatingTrackerItem: havingTrouble,
  troubleDeletingTrackerItem: 'Lo sentimos, no pudimos borrar este alimento de tu diario',
  SorryHavingTroubleSigningYouUp: havingTrouble,
  SorryHavingTroubleLoggingYouIn: havingTrouble,
  SorryHavingTroubleUpdatingBabyDetails: havingTrouble,
  SorryHavingTroubleRemovingBabyDetails: havingTrouble,
  SorryHavingTroubleUpdatingPassword: havingTrouble,
  UnableToSetLanguage: havingTrouble,
  // Goes with the UnableToSetLanguage title and gives the same advice as
  // PleaseTryAgainOrEmailForSupport.
  get UnableToSetLanguageTryAgain() {
    return tryAgainOrContactUs()
  },
  AccountAlreadyExists: 'Ya existe una cuenta con este correo electrónico.',
  PasswordContainsSpaces: 'La contraseña no puede tener espacios. Quítalos e inténtalo de nuevo.',
  PasswordNonLatinCharacters:
    'La contraseña solo puede tener letras latinas (A-Z, a-z), números y caracteres especiales.',
  InvalidCredentials: 'El correo electrónico o la contraseña no son correctos. Inténtalo de nuevo.',
  HavingTroubleRetrievingAllergens: 'No pudimos cargar los alérgenos. Inténtalo de nuevo más tarde.',
  HavingTroubleSkippingSeries: 'No pudimos omitir esta serie. Inténtalo de nuevo más tarde.',
  HavingTroubleStartingSeries: 'No pudimos iniciar esta serie. Inténtalo de nuevo más tarde.',
  noMoreSeries: 'No quedan más series que puedas omitir.',
  errorDeletingNote: 'No pudimos borrar la nota',
  errorEditingNote: 'No pudimos editar la nota',
  unableToGenerateMeals: 'No pudimos generar tus comidas',
}
