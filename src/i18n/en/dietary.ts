/**
 * English names of the diets; keys with a hyphen need their quotes.
 */
export const dietary = {
  none: 'None',
  'gluten-free': 'Gluten-Free',
  'grain-free': 'Grain-Free',
  'dairy-free': 'Dairy-Free',
  vegan: 'Vegan',
  vegetarian: 'Vegetarian',
  pescatarian: 'Pescatarian',
  kosher: 'Kosher',
  halal: 'Halal',
}
