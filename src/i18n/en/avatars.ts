/**
 * English names of the avatars, by the key of each.
 */
export const avatars = { beet: 'Beet', tomato: 'Tomato', carrot: 'Carrot', strawberry: 'Strawberry', banana: 'Banana' }
