export const avatars = {
  beet: 'remolacha',
  tomato: 'tomate',
  carrot: 'zanahoria',
  strawberry: 'fresa',
  banana: 'banano',
}
