/**
 * Holds the English badge and celebration text for foods tried, food types tried and first foods
 * of a type. The v3 counts are keyed by threshold: 1, 10, 25, 50, 75 and 100 for foods, and 1, 5
 * and 10 for types. A count in between has no entry, so looking up 12 foods yields undefined and
 * must be handled before reading a title. The number is written into each title and text, so
 * changing a threshold means changing its key and its wording together. foodTypeIntroduced and
 * foodType use the same seven keys, and a new food type needs an entry in both.
 */
export const milestones = {
  modalIntroducedTypeDescription: '{{name}} has reached {{foodType}} badge!',
  pathBadges: 'Skill Badges',
  pathBadgesTried: 'skill badges earned',
  pathBadgeTried: 'skill badge earned',
  pathBadgeCompleted: '{{name}} has completed {{skillTitle}}!',
  v3: {
    foodsTried: {
      1: {
        title: '1 Food Tried',
        text: "{{name}} tried their first food\nYou're off to a great start.",
        cta: 'Keep going',
      },
      10: { title: '10 Foods Tried', text: "{{name}} has tried 10 foods!\nYou're on a roll.", cta: 'Keep going' },
      25: {
        title: '25 Foods Tried',
        text: "{{name}} has tried 25 foods!\nWow! You're in the groove.",
        cta: 'Keep going',
      },
      50: {
        title: '50 Foods Tried',
        text: "{{name}} has tried 50 foods!\nStick with it: you're halfway there.",
        cta: 'Keep going',
      },
      75: { title: '75 Foods Tried', text: "{{name}} has tried 75 foods!\nYou've got this!", cta: 'Keep going' },
      100: {
        title: '100 Foods Tried',
        text: '{{name}} has tried 100 foods!\nParty time! Treat yourself to your favorite meal and invite {{name}} to dig in with you.',
        cta: 'Explore more foods',
      },
    },
    foodTypesTried: {
      1: {
        title: '1 Food Type Tried',
        text: '{{name}} tried their first food type!\nKeep going! Variety builds taste, skills, and nutrition with every new bite.',
        cta: 'Got it',
      },
      5: {
        title: '5 Food Types Tried',
        text: 'Keep going! Sharing a variety of food builds taste and skill with every bite.',
        cta: 'Got it',
      },
      10: {
        title: '10 Food Types Tried',
        text: "You're on the right track: keep offering new flavors and textures to build taste and skill.",
        cta: 'Got it',
      },
    },
    foodTypeIntroduced: {
      legume: {
        title: 'Introduced Legumes',
        text: "{{name}}'s first legume!\nStick with it: beans and lentils are rich in iron and protein.",
        cta: 'Got it',
      },
      fruit: {
        title: 'Introduced Fruit',
        text: "{{name}}'s first fruit!\nKeep at it: fruits are nutrient-dense and quick to prepare.",
        cta: 'Got it',
      },
      grain: {
        title: 'Introduced Grains',
        text: "{{name}}'s first grain!\nKeep it up! Grains are a fantastic source of energy and nutrition.",
        cta: 'Got it',
      },
      meat: {
        title: 'Introduced Meat',
        text: '{{name}} tried meat!\nNice work! Meats are a fantastic food for chewing practice.',
        cta: 'Got it',
      },
      spices: {
        title: 'Introduced Spices',
        text: '{{name}} tried spice!\nGreat job! Trying herbs and spices brings them closer to sharing your meals.',
        cta: 'Got it',
      },
      vegetable: {
        title: 'Introduced Vegetables',
        text: "{{name}}'s first vegetable!\nKeep going: vegetables are colorful, flavorful, and packed with nutrition.",
        cta: 'Got it',
      },
      fungi: {
        title: 'Introduced Fungi',
        text: "{{name}}'s first mushroom!\nWay to go! Mushrooms are flavorful, nutritious, and great for chewing practice.",
        cta: 'Got it',
      },
    },
  },
  foodType: {
    legume: 'Introduced Beans',
    fruit: 'Introduced Fruit',
    grain: 'Introduced Grain',
    meat: 'Introduced Meat',
    spices: 'Introduced Spices',
    vegetable: 'Introduced Vegetable',
    fungi: 'Introduced Fungi',
  },
}
