/** Two skills of the path are told from the others by their ids. */
export const FIRST_SKILL = '4VlJDsj5kt1WIr88UMYGQX'
export const ALLERGEN_SKILL = '6qu0DvqRFfVXDzrx5ZKOwK'
