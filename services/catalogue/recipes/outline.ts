/*
 * Turns a compact text table into full recipe objects, once, when the module loads. Each row
 * supplies only a slug, two titles and a list of foods; the rest of the object is either computed
 * from the row's place in the table or filled with the same fixed values for every row. Row order
 * therefore carries meaning: moving a row changes its order number and its age in days. The table
 * is a template literal, so a backtick or a dollar sign followed by an opening brace inside a
 * title would need escaping, while plain apostrophes and accents can be typed as they are.
 */
import type { Recipe } from '../types'

/** Recipes whose full text is still being written: id, English title, Spanish title, foods. */
const OUTLINE = `
avocado-mash|Avocado mash|Puré de aguacate|avocado
banana-spears|Banana spears|Bastones de plátano|banana
sweet-potato-wedges|Soft sweet potato wedges|Gajos suaves de camote|sweet-potato olive-oil cinnamon
pumpkin-puree|Silky pumpkin purée|Puré sedoso de calabaza|pumpkin olive-oil
broccoli-trees|Steamed broccoli trees|Arbolitos de brócoli al vapor|broccoli olive-oil
pear-oatmeal|Pear oatmeal|Avena con pera|pear oat cinnamon
lentil-carrot-mash|Lentil and carrot mash|Puré de lentejas y zanahoria|lentil carrot onion olive-oil
beef-strips|Tender beef strips|Tiras tiernas de res|beef olive-oil garlic
chicken-apple-puree|Chicken and apple purée|Puré de pollo y manzana|chicken apple
zucchini-sticks|Roasted zucchini sticks|Bastones de calabacín al horno|zucchini olive-oil basil
milk-ice-pops|Milk ice pops|Paletas de leche del bebé|
liver-pate|Liver and apple pâté|Paté de hígado y manzana|beef-liver apple onion olive-oil
black-bean-avocado-mash|Black bean and avocado mash|Puré de frijoles negros y aguacate|black-bean avocado cilantro
plum-date-puree|Plum and date purée|Puré de ciruela y dátil|plum date
root-soup|Root vegetable soup|Sopa de raíces|turnip parsnip carrot ginger olive-oil
strawberry-oat-fingers|Strawberry oat fingers|Barritas de avena y fresa|strawberry oat banana
coconut-granola|Coconut granola|Granola de coco|coconut oat coconut-oil apple pumpkin-seed cinnamon
raspberry-chia-jam|Raspberry chia jam|Mermelada de frambuesa y chía|raspberry chia date
turkey-meatballs|Turkey and zucchini meatballs|Albóndigas de pavo y calabacín|turkey zucchini oat onion
pork-apple-parsnip|Slow-cooked pork with apple|Cerdo a fuego lento con manzana|pork apple parsnip onion
white-bean-soup|White bean and kale soup|Sopa de alubias y kale|white-bean kale carrot garlic olive-oil
melon-salad|Summer melon salad|Ensalada de melón de verano|watermelon melon cucumber basil
tropical-ice-pops|Tropical ice pops|Paletas tropicales|mango pineapple coconut
stuffed-peppers|Little stuffed peppers|Pimientos rellenos pequeños|bell-pepper rice beef tomato onion
popcorn-night|Movie night popcorn|Palomitas para noche de cine|popcorn olive-oil
egg-strips|Egg strips|Tiras de huevo|egg olive-oil
egg-sweet-potato-mash|Egg and sweet potato mash|Puré de huevo y camote|egg sweet-potato
spinach-omelette|Little spinach omelette|Omelette pequeño de espinaca|egg spinach olive-oil
egg-avocado-mash|Egg and avocado mash|Puré de huevo y aguacate|egg avocado
quail-egg-nests|Quail eggs in a potato nest|Huevos de codorniz en nido de papa|quail-egg potato olive-oil
corn-fritters|Corn fritters|Tortitas de maíz|corn egg oat
quinoa-beet-patties|Quinoa and beet patties|Tortitas de quinoa y remolacha|quinoa beet egg onion
pear-yogurt|Yogurt with pear|Yogur con pera|yogurt pear
blueberry-ricotta|Blueberry ricotta|Ricota con arándanos|ricotta blueberry
cheesy-potato-mash|Cheesy potato mash|Puré de papa con queso|cheddar potato
mango-kefir|Mango kefir|Kéfir de mango|kefir mango
mozzarella-tomato|Tomato and mozzarella bites|Bocaditos de tomate y mozzarella|mozzarella tomato basil
cherry-bowl|Cherry breakfast bowl|Bol de cerezas para el desayuno|cherry banana kefir
cauliflower-cheese|Cauliflower cheese|Coliflor con queso|cauliflower cheddar butter
honey-carrots|Honey-glazed carrots|Zanahorias glaseadas con miel|carrot honey butter
mushroom-risotto|Mushroom risotto|Risotto de champiñones|rice mushroom onion butter
rice-pudding|Rice pudding with mandarin|Arroz con leche y mandarina|rice mandarin yogurt cinnamon
peanut-banana-mash|Peanut butter banana mash|Puré de plátano con maní|peanut banana
peanut-oatmeal|Peanut butter oatmeal|Avena con crema de maní|peanut oat apple
peanut-sweet-potato-stew|Peanut and sweet potato stew|Guiso de camote y maní|peanut sweet-potato tomato
salmon-sweet-potato-mash|Salmon and sweet potato mash|Puré de salmón y camote|salmon sweet-potato
cod-pea-mash|Cod and pea mash|Puré de bacalao y guisantes|cod pea olive-oil
sardine-avocado-spread|Sardine and avocado spread|Crema de sardina y aguacate|sardine avocado lemon
avocado-toast-fingers|Avocado toast fingers|Tiras de pan con aguacate|bread avocado
tomato-pasta|Tomato and basil pasta|Pasta con tomate y albahaca|pasta tomato basil olive-oil
zucchini-couscous|Zucchini couscous|Cuscús con calabacín|couscous zucchini olive-oil
almond-pear-mash|Almond and pear mash|Puré de pera y almendra|almond pear
almond-apple-oatmeal|Almond and apple oatmeal|Avena con manzana y almendra|almond apple oat
almond-banana-bites|Almond banana bites|Bocaditos de plátano y almendra|almond banana oat
tahini-carrot-mash|Tahini carrot mash|Puré de zanahoria con tahini|sesame carrot
smooth-hummus|Smooth hummus|Hummus suave|chickpea sesame lemon olive-oil
tahini-banana-porridge|Tahini banana porridge|Papilla de plátano con tahini|sesame banana oat
tofu-mango-puree|Silken tofu and mango purée|Puré de tofu suave y mango|tofu mango
tofu-sticks|Soft tofu sticks|Bastones suaves de tofu|tofu olive-oil ginger
edamame-mash|Edamame mash|Puré de edamame|edamame olive-oil lemon
cashew-mango-cream|Cashew and mango cream|Crema de mango y anacardo|cashew mango
cashew-carrot-soup|Creamy cashew carrot soup|Crema de zanahoria y anacardo|cashew carrot ginger
cashew-peach-oatmeal|Cashew and peach oatmeal|Avena con durazno y anacardo|cashew peach oat
walnut-apple-mash|Walnut and apple mash|Puré de manzana y nuez|walnut apple cinnamon
walnut-beet-dip|Walnut beet dip|Crema de remolacha y nuez|walnut beet
walnut-banana-oatmeal|Walnut banana oatmeal|Avena con plátano y nuez|walnut banana oat
pecan-pumpkin-mash|Pecan and pumpkin mash|Puré de calabaza y nuez pecana|pecan pumpkin
pecan-pear-oatmeal|Pecan and pear oatmeal|Avena con pera y nuez pecana|pecan pear oat
pecan-sweet-potato|Pecan sweet potato boats|Barquitos de camote y nuez pecana|pecan sweet-potato
hazelnut-pear-cream|Hazelnut and pear cream|Crema de pera y avellana|hazelnut pear
hazelnut-plum-quinoa|Hazelnut plum quinoa|Quinoa con ciruela y avellana|hazelnut plum quinoa
hazelnut-banana-spread|Hazelnut banana spread|Crema de plátano y avellana|hazelnut banana date
pistachio-peach-mash|Pistachio and peach mash|Puré de durazno y pistacho|pistachio peach
shrimp-potato-mash|Shrimp and potato mash|Puré de papa y camarón|shrimp potato olive-oil
shrimp-rice-porridge|Shrimp rice porridge|Arroz caldoso con camarón|shrimp rice carrot ginger
crab-avocado|Crab and avocado mash|Puré de cangrejo y aguacate|crab avocado lemon
brazil-nut-papaya|Papaya and Brazil nut cream|Crema de papaya y nuez de Brasil|brazil-nut papaya
egg-toast|Egg toast|Tostadas de huevo|egg bread olive-oil
banana-pancakes|Banana oat pancakes|Panqueques de plátano y avena|banana egg oat
spinach-muffins|Spinach and cheese muffins|Muffins de espinaca y queso|spinach egg cheddar oat
bean-quesadilla|Black bean quesadilla|Quesadilla de frijoles negros|black-bean tortilla cheddar corn
bolognese|Baby bolognese|Boloñesa para toda la familia|pasta beef tomato carrot onion garlic olive-oil
noodle-stir-fry|Chicken noodle stir-fry|Salteado de fideos con pollo|soy-egg-noodles chicken bell-pepper cabbage sesame
lamb-couscous|Lamb and eggplant couscous|Cuscús con cordero y berenjena|lamb eggplant chickpea couscous cinnamon
lunch-box-2|Lunch box 2|Lonchera 2|tortilla turkey cucumber grape cheddar
lunch-box-10|Lunch box 10|Lonchera 10|pasta green-bean mozzarella tomato mandarin
birthday-cake|First birthday cake|Pastel de primer cumpleaños|oat banana egg yogurt strawberry
trail-mix|Hikers' trail mix|Mezcla para excursiones|almond cashew pumpkin-seed fig popcorn
barley-asparagus|Lemony barley with asparagus|Cebada al limón con espárragos|barley asparagus lemon olive-oil
pizza-toasts|Pizza toasts|Tostadas de pizza|bread tomato mozzarella basil
shiitake-broth|Shiitake noodle broth|Caldo de fideos con shiitake|shiitake soy-egg-noodles tofu ginger
fig-ricotta-toast|Fig and ricotta toast|Tostada de higo y ricota|fig ricotta bread
tuna-pasta-bake|Tuna pasta bake|Pasta con atún al horno|tuna pasta corn cheddar
citrus-beet-salad|Orange and beet salad|Ensalada de naranja y remolacha|orange beet kiwi walnut
`

/**
 * One object stands in for the yield, the ingredients text and the directions of every outline
 * recipe. Both languages are present as empty strings, so code that reads either one gets a string
 * and not undefined. Because all rows hold a reference to this same object, writing to it through
 * one recipe would show up in three fields of all of them; give a recipe a new object instead of
 * changing this one. The array literals below differ in this respect, since the callback creates
 * them anew for each row. It has to be declared above the outline, whose map runs immediately and
 * reads it.
 */
const blank = { en: '', es: '' }

/**
 * The trim removes the line breaks just inside the backticks; without it the split would give an
 * empty first row, which would become a recipe with the id "recipe-" and push all others down by
 * one. A blank line in the middle of the table is not filtered out and would have that same effect
 * from there on. Order counts from 1 and the age in days grows by 5 per row from 0: avocado-mash
 * gets order 1 and 0 days, banana-spears 2 and 5, pear-oatmeal, the sixth row, 6 and 25. Higher
 * rows thus count as newer, and adding one ages everything below it.
 */
export const outline: Recipe[] = OUTLINE.trim()
  .split('\n')
  .map((row, index) => {
    // Columns are matched by position, so a stray bar inside a title would shift the later
    // columns, and anything past the fourth is dropped. The defaults apply when a row has too few
    // bars, which keeps every variable a string. Foods are separated by single spaces and gain a
    // prefix: "pear oat cinnamon" becomes food-pear, food-oat and food-cinnamon. The milk-ice-pops
    // row ends with a bar, so its foods are an empty string; splitting that gives one empty item,
    // which the Boolean filter removes, leaving an empty list instead of a bare "food-". The
    // filter also absorbs doubled spaces. Slugs are not trimmed, so an indented row would carry
    // its spaces into the id.
    const [slug = '', en = '', es = '', foods = ''] = row.split('|')
    return {
      id: `recipe-${slug}`,
      title: { en, es },
      slug,
      order: index + 1,
      createdDaysAgo: index * 5,
      categories: [],
      allergens: ['None'],
      dietary: [],
      picture: null,
      yield: blank,
      cookTime: '20 minutes',
      age: '6 months +',
      skillLevel: 'Easy',
      meal: 'lunch',
      mealFilters: ['lunch'],
      ingredients: [],
      ingredientsText: blank,
      directions: blank,
      foods: foods
        .split(' ')
        .filter(Boolean)
        .map((food) => `food-${food}`),
    }
  })
