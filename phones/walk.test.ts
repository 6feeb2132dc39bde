/*
 * Walks through the app by the names a user sees, in English and then in Spanish, on each of the
 * two phones. It is one long test whose steps build on each other: what is logged, listed or saved
 * early is looked for later, so moving or removing a step can break a distant one. Most steps look
 * every 50 ms, up to 600 times, until their name appears, and so need no pauses between them. Only
 * what is stored on the phone or held by the services outlives a restart.
 */
import {
  isAndroid,
  press,
  pressBackKey,
  pressBesideSheet,
  pressInSheet,
  restart,
  see,
  start,
  type,
  withoutConnection,
  withoutRoom,
} from './phone'

const signIn = { email: 'demo@example.test', password: 'Morsella-1' }

test('a parent walks through the whole app', async () => {
  await start()
  await press('English')
  await press('Log In')
  await type('Email', signIn.email)
  await type('Password', signIn.password)
  // The message has to be awaited inside, because the connection returns as soon as these steps
  // end, and a late request would then succeed.
  await withoutConnection(async () => {
    await press('Log In')
    await see(/trouble logging you in/)
  })
  // Nothing is typed again: the form must have kept both fields through the failure.
  await press('Log In')

  for (const tab of ['Today', 'Guides', 'Meals', 'Search', 'Foods']) await press(tab)

  // Today
  await press('Today')
  await press('Baby had a reaction?')
  await press("Don't mark as allergic")
  await press(/^Complete 1 meal/)
  // Waits for the sheet to open. The next step doesn't wait, and would fail at once if there were
  // no backdrop yet.
  await see('Introduce Peanut')
  await pressBesideSheet()
  await press('Foods')

  // Foods
  await press('Close')
  await press(/^Banana/)
  await press('Done')
  await see(/As soon as your baby is ready/)
  for (const section of ['How to Serve', 'Choking', 'Allergens', 'FAQ', 'Tips']) await press(section)
  if (isAndroid) {
    await press('More actions')
    // The back key is sent without waiting, so the menu has to be seen first, or the key could
    // close the page instead.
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
  // The same name as two steps before. Of several matches that can be pressed, the last one
  // counts, which is the one on top.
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
  // The note's own text is the way back into the entry, so the text typed above and this name must
  // stay the same.
  await press('Two spoons')
  await type('How did baby respond?', 'Three spoons')
  await press('Save')
  await see('Three spoons')

  // The library and the search
  await press('Guides')
  await press(/^Starting solids from zero/)
  await press('Explore')
  await press('When to start')
  await see(/six months/)
  await press('Back')
  await press('Back')
  await press('Search')
  await type('Search anything', 'daycare')
  await press(/^Solids at daycare/)
  await see('By Morsella')
  await press('Back')
  await press('Foods')

  // The guided path, from a food to meals with the next allergen
  await press('Foods')
  // The pattern is closed at both ends, so that "Egg strips" doesn't match.
  await press(/^Egg$/)
  await press(/^Egg strips/)
  // A plain string must match whole and in case: "egg" finds neither "Egg" nor "Egg strips".
  await press('egg')
  await see('Common Allergen')
  await press('Back')
  await see('Directions')
  await press('Back')
  await press('Mark as tried')
  await type('How did baby respond?', 'Ate half')
  await press('Save')
  await see('Food added')
  await press('Food tracker')
  // Open at both ends, as the note may be only a part of a longer label.
  await press(/Ate half/)
  await type('How did baby respond?', 'Ate all')
  await press('Add allergic reactions')
  await press('Mild itching')
  await press('Add allergic reaction')
  await press('Save')
  await see('Changes saved')
  await press("Don't mark as allergic")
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
  await see('0 ingredient added to shopping list')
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

  // A note that could not be saved before the app was ended
  await press('Foods')
  await press('Tracker')
  await press('New Log')
  await press('Notes')
  await press('Choose day')
  await type('Write your note', 'Slept well')
  // The restart belongs inside: the note can't reach the services before the app ends, nor while
  // it starts again. What is seen afterwards can only come from the phone's own storage.
  await withoutConnection(async () => {
    await press('Add to tracker')
    await restart()
  })
  await see('Slept well, today, Mia')
  await press('See it')
  await press('Save')
  await see('Slept well is saved')

  // The older experience: the baby's allergens and a meal of the chapter
  await press(/^Mia/)
  await press('Switch Baby')
  await press(/^Leo/)
  await press('I would rather do this later')
  await press('View Baby')
  await press('Allergens')
  await see('Hazelnut')
  await press('Back')
  await press('Today')
  await see('Finger foods')
  await press(/^More actions/)
  await press('Mark as tried')
  await see(/Ingredients logged!/)

  // Its tracker: a note corrected on its day, and what the baby reacted to
  await press('Tracker')
  await press(/Half of it went to the cat/)
  await press('Edit note')
  // The key closes the editor and the next step opens it again, so both phones go on from the same
  // place.
  if (isAndroid) {
    await pressBackKey()
    await press('Edit note')
  }
  await type('Note', 'All of it went to the cat.')
  await press('Save')
  // This exact text is looked for once more among the notes of Banana, further down.
  await see('All of it went to the cat.')
  await press('Allergens')
  await press(/^Egg/)
  // Takes any count, such as "2x Tried", because the number depends on what was logged before.
  await see(/^\d+x Tried/)
  await press('Back: Egg')
  await press('Reactions')
  await see('Birthday punch')

  // Its meals: a list made, and a meal read and logged
  await press('Meals')
  await press('Close')
  await press('My Meals')
  await press('Lists')
  await press('New List')
  await type('List Name', 'Soups')
  await press('Add New List')
  await press('Soups')
  await see(/No recipe items/)
  await press('Ideas')
  await press('Avocado mash')
  await press('Directions')
  await see(/fork/)
  await press('Log Meal')
  await see(/Ingredients logged/)
  await press('Back')

  // Its foods: one is read and kept for later
  await press('Foods')
  await press('Done')
  await press('Banana')
  await press('How to Serve')
  await press('6 months +')
  await press('Allergens')
  await see(/react to latex/)
  await press('Try Later')
  await press('Your notes')
  await see('All of it went to the cat.')
  await press('Close')

  // A food of last month, found by its page and set right
  await press('Today')
  await press('New Log')
  // "Foods" is also the name of a tab on the page below. Here only the topmost sheet is searched,
  // and until there is one, nothing is found.
  await pressInSheet('Foods')
  await press('Previous month')
  // Every month has a 15th, and last month's is past on whatever day the walk runs. The space in
  // front and the year behind fit a label like "March 15, 2024".
  await press(/ 15, \d{4}$/)
  await press('Select Day')
  await press('Egg')
  await press(/^Confirm selection/)
  await press('Add Note')
  await type('Notes: Egg', 'Two spoons')
  await press('Save')
  await press('Foods')
  await press('Egg')
  await press(/^\d+x Tried$/)
  await press('Notes: Two spoons')
  await type('Add notes', 'Three spoons')
  await press('Update')
  await see('Notes: Three spoons')
  // Two layers are open, the entry and the food's page, and each takes a Close of its own.
  await press('Close')
  await press('Close')
  await press(/^Leo/)

  // Another language, another sign-in, another start
  await press('Language: en')
  await press('Español')
  // From here on the names are Spanish. The chosen language has to outlast signing out, signing in
  // and the restart below.
  await press('Cerrar sesión')
  await press('Iniciar sesión')
  await type('Correo electrónico', signIn.email)
  await type('Contraseña', signIn.password)
  await press('Iniciar sesión')
  await see('Hoy')
  // No sign-in follows, so seeing "Hoy" again shows that both the session and the language were
  // read back from the phone.
  await restart()
  await see('Hoy')

  // The first questions to a family that is new, whose phone is full
  await press(/^Mia/)
  await press('Cerrar sesión')
  await press('Iniciar sesión')
  // Another account, which has yet to answer the first questions; only the password is the same.
  await type('Correo electrónico', 'quiz@example.test')
  await type('Contraseña', signIn.password)
  // The sign-in is inside too, so even what it wants to store is refused. Texts stored earlier can
  // still be read, but the answers given here have to be carried on without the phone's storage.
  await withoutRoom(async () => {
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
    // The walk ends with this press. What the app complained of on the way, refused writes
    // included, is checked after the test and fails it unless expected.
    await press('Tengo dudas.')
  })
})
