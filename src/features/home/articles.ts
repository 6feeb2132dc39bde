/** The article on the symptoms of an allergic reaction. */
export const ALLERGY_SYMPTOMS = '2OhVSAAeF3g8MY00ibOiG9'
