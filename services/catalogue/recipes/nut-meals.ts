import { recipe } from './build'
import { FIRST_TASTE } from './first-taste'

/** Meals with one tree nut as their only allergen, always as a smooth butter or finely ground. */
export const nutMeals = [
  recipe('almond-pear-mash', {
    title: ['Almond and pear mash', 'Puré de pera y almendra'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['snack', 'breakfast'],
    categories: ['allergens', 'purees', 'tummy-friendly'],
    icons: 'pear almond',
    ingredients: [
      ['pear', 1, 'piece', 'ripe [pear], peeled', '[pera] madura, pelada'],
      ['almond', 1, 'tsp', 'smooth [almond butter]', '[crema de almendra] suave'],
    ],
    steps: [
      ['Steam the pear for 5 minutes and mash it.', 'Cocina la pera al vapor 5 minutos y aplástala.'],
      [
        'Thin the almond butter with a spoonful of the warm water and stir it in.',
        'Diluye la crema de almendra con una cucharada del agua tibia e incorpórala.',
      ],
      FIRST_TASTE,
    ],
    modifications: [
      [
        'Whole and chopped nuts are a choking hazard until the age of four. A smooth butter, thinned, is safe from the start.',
        'Los frutos secos enteros o picados pueden causar atragantamiento hasta los cuatro años. Una crema suave y diluida es segura desde el principio.',
      ],
    ],
  }),
  recipe('almond-apple-oatmeal', {
    title: ['Almond and apple oatmeal', 'Avena con manzana y almendra'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast'],
    categories: ['allergens', 'breakfasts'],
    icons: 'oat red-apple almond',
    ingredients: [
      ['oat', 0.25, 'cup', '[rolled oats], finely ground', '[copos de avena], molidos finos'],
      ['apple', 0.5, 'piece', '[apple], peeled and finely grated', '[manzana] pelada y rallada fina'],
      ['almond', 1, 'tbsp', '[ground almonds]', '[almendra molida]'],
    ],
    steps: [
      [
        'Simmer everything in 3/4 cup of water for 6 to 8 minutes, stirring, until creamy.',
        'Cocina todo en 3/4 de taza de agua de 6 a 8 minutos, removiendo, hasta que quede cremoso.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('almond-banana-bites', {
    title: ['Almond banana bites', 'Bocaditos de plátano y almendra'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['10 bites', '10 bocaditos'],
    meals: ['snack', 'daycare', 'breakfast'],
    categories: ['allergens', 'finger-foods'],
    icons: 'banana almond',
    ingredients: [
      ['banana', 2, 'piece', 'ripe [bananas]', '[plátanos] maduros'],
      ['oat', 1, 'cup', '[rolled oats], ground', '[copos de avena] molidos'],
      ['almond', 2, 'tbsp', 'smooth [almond butter]', '[crema de almendra] suave'],
    ],
    steps: [
      [
        'Mash the bananas with the almond butter and stir in the oats.',
        'Aplasta los plátanos con la crema de almendra e incorpora la avena.',
      ],
      [
        'Shape small flat ovals and bake at 350 °F (180 °C) for 12 minutes. They should stay soft.',
        'Forma óvalos pequeños y planos y hornea a 180 °C (350 °F) durante 12 minutos. Deben quedar blandos.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('cashew-mango-cream', {
    title: ['Cashew and mango cream', 'Crema de mango y anacardo'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['snack', 'breakfast'],
    categories: ['allergens', 'purees'],
    icons: 'mango cashew',
    ingredients: [
      ['mango', 0.5, 'piece', 'ripe [mango]', '[mango] maduro'],
      ['cashew', 1, 'tsp', 'smooth [cashew butter]', '[crema de anacardo] suave'],
    ],
    steps: [
      [
        'Blend the mango with the cashew butter and a spoonful of water.',
        'Tritura el mango con la crema de anacardo y una cucharada de agua.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('cashew-carrot-soup', {
    title: ['Creamy cashew carrot soup', 'Crema de zanahoria y anacardo'],
    age: '6 months +',
    time: '30 minutes',
    yields: ['2 adults and 1 baby', '2 adultos y 1 bebé'],
    meals: ['lunch', 'dinner'],
    categories: ['allergens', 'one-pot-ideas', 'family-dinners'],
    icons: 'pot-of-food carrot cashew',
    ingredients: [
      ['carrot', 6, 'piece', '[carrots], sliced', '[zanahorias] en rodajas'],
      ['cashew', 2, 'tbsp', 'smooth [cashew butter]', '[crema de anacardo] suave'],
      ['ginger', 0.25, 'tsp', '[ginger], grated', '[jengibre] rallado'],
    ],
    steps: [
      [
        'Simmer the carrots and the ginger in 4 cups of water for 20 minutes.',
        'Cocina las zanahorias y el jengibre en 4 tazas de agua durante 20 minutos.',
      ],
      [
        'Blend with the cashew butter until silky. Salt the pot only after baby’s share is out.',
        'Tritura con la crema de anacardo hasta que quede sedosa. Sala la olla solo después de apartar la porción del bebé.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('cashew-peach-oatmeal', {
    title: ['Cashew and peach oatmeal', 'Avena con durazno y anacardo'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast'],
    categories: ['allergens', 'breakfasts'],
    icons: 'oat peach cashew',
    ingredients: [
      ['oat', 0.25, 'cup', '[rolled oats], finely ground', '[copos de avena], molidos finos'],
      ['peach', 1, 'piece', 'ripe [peach], peeled and diced', '[durazno] maduro, pelado y en cubos'],
      ['cashew', 1, 'tsp', 'smooth [cashew butter]', '[crema de anacardo] suave'],
    ],
    steps: [
      [
        'Simmer the oats and the peach in 3/4 cup of water for 7 minutes.',
        'Cocina la avena y el durazno en 3/4 de taza de agua durante 7 minutos.',
      ],
      ['Stir in the cashew butter.', 'Incorpora la crema de anacardo.'],
      FIRST_TASTE,
    ],
  }),
  recipe('walnut-apple-mash', {
    title: ['Walnut and apple mash', 'Puré de manzana y nuez de nogal'],
    age: '6 months +',
    time: '15 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['snack', 'breakfast'],
    categories: ['allergens', 'purees'],
    icons: 'red-apple walnut cinnamon',
    ingredients: [
      ['apple', 2, 'piece', '[apples], peeled and diced', '[manzanas] peladas y en cubos'],
      ['walnut', 1, 'tbsp', '[walnuts], ground to a fine powder', '[nueces de nogal] molidas hasta hacerlas polvo'],
      ['cinnamon', 0.25, 'tsp', '[cinnamon]', '[canela]'],
    ],
    steps: [
      [
        'Cook the apples with a splash of water and the cinnamon for 10 minutes.',
        'Cocina las manzanas con un chorrito de agua y la canela durante 10 minutos.',
      ],
      ['Mash and stir in the ground walnuts.', 'Aplasta e incorpora las nueces molidas.'],
      FIRST_TASTE,
    ],
  }),
  recipe('walnut-beet-dip', {
    title: ['Walnut beet dip', 'Crema de remolacha y nuez de nogal'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['4 baby portions', '4 porciones para bebé'],
    meals: ['lunch', 'side', 'snack'],
    categories: ['allergens', 'purees'],
    icons: 'beet walnut',
    ingredients: [
      ['beet', 1, 'piece', 'cooked [beet]', '[remolacha] cocida'],
      ['walnut', 1, 'tbsp', '[walnuts], ground to a fine powder', '[nueces de nogal] molidas hasta hacerlas polvo'],
    ],
    steps: [
      [
        'Blend the beet with the walnuts and a spoonful of water.',
        'Tritura la remolacha con las nueces y una cucharada de agua.',
      ],
      ['Serve the same day.', 'Sirve el mismo día.'],
      FIRST_TASTE,
    ],
  }),
  recipe('walnut-banana-oatmeal', {
    title: ['Walnut banana oatmeal', 'Avena con plátano y nuez de nogal'],
    age: '6 months +',
    time: '8 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast'],
    categories: ['allergens', 'breakfasts'],
    icons: 'oat banana walnut',
    ingredients: [
      ['oat', 0.25, 'cup', '[rolled oats], finely ground', '[copos de avena], molidos finos'],
      ['banana', 0.5, 'piece', 'ripe [banana], mashed', '[plátano] maduro, aplastado'],
      ['walnut', 1, 'tbsp', '[walnuts], ground to a fine powder', '[nueces de nogal] molidas hasta hacerlas polvo'],
    ],
    steps: [
      [
        'Simmer the oats with the walnuts in 3/4 cup of water for 5 minutes.',
        'Cocina la avena con las nueces en 3/4 de taza de agua durante 5 minutos.',
      ],
      ['Stir in the banana.', 'Incorpora el plátano.'],
      FIRST_TASTE,
    ],
  }),
  recipe('pecan-pumpkin-mash', {
    title: ['Pecan and pumpkin mash', 'Puré de calabaza y nuez pecana'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['lunch', 'side'],
    categories: ['allergens', 'purees'],
    icons: 'pumpkin pecan',
    ingredients: [
      ['pumpkin', 1, 'cup', '[pumpkin], diced', '[calabaza] en cubos'],
      ['pecan', 1, 'tbsp', '[pecans], ground to a fine powder', '[nueces pecanas] molidas hasta hacerlas polvo'],
    ],
    steps: [
      ['Steam the pumpkin for 15 to 20 minutes.', 'Cocina la calabaza al vapor de 15 a 20 minutos.'],
      ['Mash it with the ground pecans.', 'Aplástala con las nueces pecanas molidas.'],
      FIRST_TASTE,
    ],
  }),
  recipe('pecan-pear-oatmeal', {
    title: ['Pecan and pear oatmeal', 'Avena con pera y nuez pecana'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['breakfast'],
    categories: ['allergens', 'breakfasts', 'tummy-friendly'],
    icons: 'oat pear pecan',
    ingredients: [
      ['oat', 0.25, 'cup', '[rolled oats], finely ground', '[copos de avena], molidos finos'],
      ['pear', 0.5, 'piece', 'ripe [pear], grated', '[pera] madura, rallada'],
      ['pecan', 1, 'tbsp', '[pecans], ground to a fine powder', '[nueces pecanas] molidas hasta hacerlas polvo'],
    ],
    steps: [
      [
        'Simmer everything in 3/4 cup of water for 6 minutes, stirring.',
        'Cocina todo en 3/4 de taza de agua durante 6 minutos, removiendo.',
      ],
      FIRST_TASTE,
    ],
    rest: { allergens: ['Tree nut- pecan', 'FPIES'] },
  }),
  recipe('pecan-sweet-potato', {
    title: ['Pecan sweet potato boats', 'Barquitos de batata y nuez pecana'],
    age: '6 months +',
    time: '1 hour',
    yields: ['2 boats', '2 barquitos'],
    meals: ['dinner', 'side'],
    categories: ['allergens', 'family-dinners'],
    icons: 'roasted-sweet-potato pecan',
    ingredients: [
      ['sweet-potato', 1, 'piece', 'large [sweet potato]', '[batata] grande'],
      ['pecan', 2, 'tbsp', '[pecans], ground to a fine powder', '[nueces pecanas] molidas hasta hacerlas polvo'],
    ],
    steps: [
      [
        'Bake the sweet potato whole at 400 °F (200 °C) for 50 minutes, until soft.',
        'Hornea la batata entera a 200 °C (400 °F) durante 50 minutos, hasta que esté blanda.',
      ],
      [
        'Halve it, mash the flesh in its skin with the pecans, and scoop baby’s share out of the boat.',
        'Córtala por la mitad, aplasta la pulpa dentro de la piel con las nueces y saca la porción del bebé del barquito.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('hazelnut-pear-cream', {
    title: ['Hazelnut and pear cream', 'Crema de pera y avellana'],
    age: '6 months +',
    time: '10 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['snack', 'breakfast'],
    categories: ['allergens', 'purees', 'tummy-friendly'],
    icons: 'pear hazelnut yogurt',
    ingredients: [
      ['pear', 1, 'piece', 'ripe [pear], peeled', '[pera] madura, pelada'],
      ['hazelnut', 1, 'tsp', 'smooth unsweetened [hazelnut butter]', '[crema de avellana] suave, sin azúcar'],
    ],
    steps: [
      ['Steam the pear for 5 minutes.', 'Cocina la pera al vapor 5 minutos.'],
      [
        'Blend it with the hazelnut butter until creamy.',
        'Tritúrala con la crema de avellana hasta que quede cremosa.',
      ],
      FIRST_TASTE,
    ],
  }),
  recipe('hazelnut-plum-quinoa', {
    title: ['Hazelnut plum quinoa', 'Quinoa con ciruela y avellana'],
    age: '6 months +',
    time: '25 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['breakfast', 'snack'],
    categories: ['allergens', 'breakfasts', 'tummy-friendly'],
    icons: 'quinoa plum hazelnut',
    ingredients: [
      ['quinoa', 0.25, 'cup', '[quinoa], well rinsed', '[quinoa] bien enjuagada'],
      ['plum', 2, 'piece', 'ripe [plums], chopped', '[ciruelas] maduras, picadas'],
      ['hazelnut', 1, 'tbsp', '[hazelnuts], ground to a fine powder', '[avellanas] molidas hasta hacerlas polvo'],
    ],
    steps: [
      [
        'Simmer the quinoa and the plums in 1 cup of water for 20 minutes.',
        'Cocina la quinoa y las ciruelas en 1 taza de agua durante 20 minutos.',
      ],
      ['Stir in the ground hazelnuts.', 'Incorpora las avellanas molidas.'],
      FIRST_TASTE,
    ],
  }),
  recipe('hazelnut-banana-spread', {
    title: ['Hazelnut banana spread', 'Crema de plátano y avellana'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['snack', 'breakfast'],
    categories: ['allergens', 'purees', 'treats'],
    icons: 'banana hazelnut',
    ingredients: [
      ['banana', 1, 'piece', 'ripe [banana]', '[plátano] maduro'],
      ['hazelnut', 1, 'tsp', 'smooth unsweetened [hazelnut butter]', '[crema de avellana] suave, sin azúcar'],
    ],
    steps: [
      [
        'Mash the banana with the hazelnut butter until no streaks are left.',
        'Aplasta el plátano con la crema de avellana hasta que quede uniforme.',
      ],
      FIRST_TASTE,
    ],
    modifications: [
      [
        'Chocolate hazelnut spreads are mostly sugar and contain milk and soy: they are not a way to introduce hazelnut.',
        'Las cremas de chocolate con avellana son sobre todo azúcar y llevan leche y soya: no sirven para introducir la avellana.',
      ],
    ],
  }),
  recipe('pistachio-peach-mash', {
    title: ['Pistachio and peach mash', 'Puré de durazno y pistacho'],
    age: '6 months +',
    time: '8 minutes',
    yields: ['2 baby portions', '2 porciones para bebé'],
    meals: ['snack', 'breakfast'],
    categories: ['allergens', 'purees', 'summer'],
    icons: 'peach pistachio',
    ingredients: [
      ['peach', 2, 'piece', 'ripe [peaches], peeled', '[duraznos] maduros, pelados'],
      [
        'pistachio',
        1,
        'tbsp',
        'unsalted [pistachios], ground to a fine powder',
        '[pistachos] sin sal, molidos hasta hacerlos polvo',
      ],
    ],
    steps: [
      [
        'Mash the peaches. If they are firm, steam them for 5 minutes first.',
        'Aplasta los duraznos. Si están firmes, cocínalos antes 5 minutos al vapor.',
      ],
      ['Stir in the ground pistachios.', 'Incorpora los pistachos molidos.'],
      FIRST_TASTE,
    ],
  }),
  recipe('brazil-nut-papaya', {
    title: ['Papaya and Brazil nut cream', 'Crema de papaya y nuez de Brasil'],
    age: '6 months +',
    time: '5 minutes',
    yields: ['3 baby portions', '3 porciones para bebé'],
    meals: ['breakfast', 'snack'],
    categories: ['allergens', 'purees', 'tummy-friendly'],
    icons: 'papaya brazil-nut',
    ingredients: [
      ['papaya', 1, 'cup', 'ripe [papaya], diced', '[papaya] madura, en cubos'],
      [
        'brazil-nut',
        0.25,
        'tsp',
        '[Brazil nuts], ground to a fine powder',
        '[nuez de Brasil] molida hasta hacerla polvo',
      ],
    ],
    steps: [
      ['Mash the papaya and stir in the ground nut.', 'Aplasta la papaya e incorpora la nuez molida.'],
      FIRST_TASTE,
    ],
    modifications: [
      [
        'Brazil nuts hold a great deal of selenium. A pinch, once a week, is all that a baby should have.',
        'La nuez de Brasil tiene muchísimo selenio. Una pizca, una vez por semana, es todo lo que debe comer un bebé.',
      ],
    ],
  }),
]
