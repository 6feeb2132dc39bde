import { isAndroid, press, pressBackKey, restart, see, start, type, withoutConnection } from './phone'

const signIn = { email: 'demo@example.test', password: 'Morsella-1' }

test('a parent walks through the whole app', async () => {
  await start()
  await press('English')
  await press('Log In')
  await type('Email', signIn.email)
  await type('Password', signIn.password)
  await withoutConnection(async () => {
    await press('Log In')
    await see(/trouble logging you in/)
  })
  await press('Log In')

  for (const tab of ['Today', 'Guides', 'Meals', 'Search', 'Foods']) await press(tab)

  // Foods
  await press('Close')
  await press(/^Banana/)
  await press('Done')
  await see(/As soon as your baby is ready/)
  for (const section of ['How to Serve', 'Choking', 'Allergens', 'FAQ', 'Tips']) await press(section)
  if (isAndroid) {
    await press('More actions')
    await see('Try later')
    await pressBackKey()
  }
  await press('Back')
  await press('Filters')
  await press('9 mo+')
  await press('Apply filters')

  // Recipes: a meal read and put on a list
  await press('Meals')
  await press(/^Avocado mash/)
  await press('Directions')
  await see(/fork/)
  await press('More actions')
  await press('Add to list')
  await press('For the freezer')
  await press('Add to list')
  await see('Added to For the freezer')
  await press('Back')
  await press('Lists')
  await see('Quick breakfasts')
  await press('Foods')

  // Tracker
  await press('Tracker')
  await press('Close')
  await press('New Log')
  await press('Food')
  await press('Choose day')
  await press('You can write in any food.')
  await type('You can write in any food.', 'Rice cake')
  await press('Add food')
  await press('Add to Tracker')
  await type('How did baby respond?', 'Two spoons')
  await press('Add to tracker')
  await press('Two spoons')
  await type('How did baby respond?', 'Three spoons')
  await press('Save')
  await see('Three spoons')

  // The guided path, from a food to meals with the next allergen
  await press('Foods')
  await press(/^Egg$/)
  await press('Allergens')
  await press('allergen path')
  await see('Which allergen is next for Mia?')
  await press('Review my meals')
  await press('Yes, include it')
  await press('Continue to meal plan')

  // The week's meals, and what has to be bought for them
  await press('Create meal plan')
  await press('Confirm meal plan')
  await press('Add to List')
  await press(/^Add to shopping list/)
  await see(/added to shopping list/)
  await press('Carrot')
  await see('Checked Items')
  await press('Add foods or meals')
  await press(/^Peanut/)
  await press(/^Confirm selection/)
  await see(/ingredients? added to shopping list/)
  await press('Back')

  // Profile
  await press(/^Mia/)
  await press('View Baby')
  await see('What is your baby’s name?')
  await press('Allergens')
  await see('Pistachio')
  await press('Back')
  await press('Back')

  // Progress
  await press('My Progress')
  await press(/Foods Tried/)
  await see('Banana')
  await press('Back')
  await press('Back')

  // Another language, another sign-in, another start
  await press('Language: en')
  await press('Español')
  await press('Cerrar sesión')
  await press('Iniciar sesión')
  await type('Correo electrónico', signIn.email)
  await type('Contraseña', signIn.password)
  await press('Iniciar sesión')
  await see('Hoy')
  await restart()
  await see('Hoy')

  // The first questions to a family that is new
  await press(/^Mia/)
  await press('Cerrar sesión')
  await press('Iniciar sesión')
  await type('Correo electrónico', 'quiz@example.test')
  await type('Contraseña', signIn.password)
  await press('Iniciar sesión')
  await press('Niña')
  await type('Escribe el nombre', 'Zoe')
  await press('Siguiente')
  await see('¿Cuándo nació o cuándo nacerá tu bebé?')
  await press('Siguiente')
  await see('¿Tu bebé nació antes de las 37 semanas?')
  await press('No')
  await see(/No sustituye el consejo médico/)
  await press('Entendido')
  await press('Tengo dudas.')
})
