export const foodDetailsScreen = {
  foodLogs: {
    title: 'Food tracker',
    selectLogs: 'Select foods',
    editLog: {
      notes: 'How did baby respond?',
      addNotesExample: 'Write a note (e.g. they ate some, they spit out food, they gagged)',
    },
  },
  foodInfo: {
    title: "Food's general information",
    content: {
      firstTitle: 'Age',
      firstDescription: 'When this food can be introduced to baby. Refer to Introduction and How to Serve for details.',
      secondTitle: 'Common Allergen',
      secondDescription:
        'As recognized by the United Nations FAO and WHO or globally prevalent in infants and toddlers.',
      thirdTitle: 'Iron-Rich',
      thirdDescription:
        "Whether a food is a good source of iron. While iron-rich foods are important, keep in mind that offering a variety of foods is key for a child's overall health and well-being.",
    },
  },
  favoriteToast: 'Added to Favorites',
  favoriteToastAction: 'Go to Favorites',
}
