/** What the food database doesn't hold is logged under this one food: by its old number, and by its id today. */
export const OTHER_FOOD_ID = 1231280
export const OTHER_FOOD_ID_CONTENTFUL = '2Et6gS5K9ORlXDobnSSLbY'
