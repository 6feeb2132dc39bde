/** Browsers know no button made of a picture. */
export const imageButtonRole = 'button'
