/**
 * React Native's accessibility role for a picture that works as a button.
 */
export const imageButtonRole = 'imagebutton'
