/** The skills of the path that the seeds name. */
export const FIRST_SKILL = '4VlJDsj5kt1WIr88UMYGQX'
export const ALLERGENS_SKILL = '6qu0DvqRFfVXDzrx5ZKOwK'
export const THIRD_SKILL = 'gK9kOOzDr5zYJ16M2L6op'
export const FOURTH_SKILL = '5SmULeQ7gygnFwKKQMhg2G'
