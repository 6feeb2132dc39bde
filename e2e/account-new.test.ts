/*
 * Follows one new parent in Spanish from the language choice through registration, the first
 * questions about the baby and an offline sign-out to a second sign-in. The steps share one page
 * and one account, so they work only in this order. Lab rules lose requests on purpose, and the
 * requests and events it recorded are checked for what was written and what must not leak.
 */
import { expect, test } from './support/test.ts'

const account = { name: 'Ana', email: 'ana@example.test', password: 'Bebe-1234' }

test('a new parent creates an account in Spanish, names the baby, leaves without a connection and comes back', async ({
  page,
  worker: { lab },
  problems,
}) => {
  // The match is exact, so a label that merely contains the wanted words isn't picked.
  const field = (label: string) => page.getByLabel(label, { exact: true })
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click()

  await test.step('the language comes first', async () => {
    await page.goto('/')
    await press('Español')
    await expect(page.getByText('Te damos la bienvenida a Morsella')).toBeVisible()
    await press('Empezar')
  })

  await test.step('the form says what is wrong and keeps what was typed', async () => {
    await press('Siguiente')
    for (const message of ['First Name is required', 'Email is required', 'Too Short!']) {
      await expect(page.getByText(message)).toBeVisible()
    }
    // The spaces around the name are deliberate: after the failed tries the field must still hold
    // them.
    await field('¿Cuál es tu nombre?').fill(` ${account.name} `)
    await field('Correo electrónico').fill('demo@example.test')
    // The ñ makes the password break the form's rule on letters, so the message must appear before
    // anything is sent.
    await field('Contraseña').fill('niño-1234')
    await expect(page.getByText('La contraseña solo puede tener letras latinas')).toBeVisible()
    await field('Contraseña').fill(account.password)
    await press('Siguiente')
    await expect(page.getByText('Ya existe una cuenta con este correo electrónico.')).toBeVisible()

    // The account is there, but nobody hears of it: the next try says so.
    await lab.rule({ match: { operation: 'SignUp' }, execute: true, drop: true })
    await field('Correo electrónico').fill('lost@example.test')
    // Editing the address takes the old message away, so the same text seen further down belongs
    // to a later try.
    await expect(page.getByText('Ya existe una cuenta')).toBeHidden()
    await press('Siguiente')
    await expect(page.getByText('Escríbenos y te ayudaremos')).toBeVisible()
    await expect(field('¿Cuál es tu nombre?')).toHaveValue(` ${account.name} `)
    await expect(field('Contraseña')).toHaveValue(account.password)
    // The rule has no limit on its uses; left in place, it would lose the next registration as
    // well.
    await lab.clearRules()
    await press('Siguiente')
    await expect(page.getByText('Ya existe una cuenta con este correo electrónico.')).toBeVisible()
    await field('Correo electrónico').fill(account.email)
    // Empties the fixture's own array; assigning a new one would only change the local name.
    problems.length = 0
  })

  await test.step('the account starts with one baby, about whom the app asks', async () => {
    await press('Siguiente')
    await page.getByRole('radio', { name: 'Niño' }).click()
    await field('Escribe el nombre').fill('Leo')
    await press('Siguiente')
    await press(/¿Cuándo nació/)
    await page.getByTestId('date-picker').fill('2026-03-05')
    await press('Confirmar')
    await expect(page.getByText('5 de marzo de 2026')).toBeVisible()
    await press('Siguiente')
    await expect(page.getByText('¿Tu bebé nació antes de las 37 semanas?').first()).toBeVisible()
    // The bodies of the PUT requests, in the order sent. The comparison also fixes their number:
    // one write for the name, then one for the birth date, which must begin at midnight of the
    // chosen day.
    const writes = (await lab.requests()).filter(({ method }) => method === 'PUT').map(({ body }) => body)
    expect(writes).toMatchObject([{ name: 'Leo' }, { dob: expect.stringMatching(/^2026-03-05T00:00:00/) }])
  })

  await test.step('signing out without a connection leaves the device clean, and Spanish', async () => {
    // The app's own address travels as a query value, so its colon and slashes have to be encoded.
    await page.goto(`/?link=${encodeURIComponent('morsella://profile')}`)
    await lab.rule({ match: { path: '/.*/' }, drop: true })
    await press('Cerrar sesión')
    await expect(page.getByText('Te damos la bienvenida a Morsella')).toBeVisible()
    // A fresh start shows that the sign-out and the language were kept on the device, not just on
    // the screen.
    await page.goto('/')
    await expect(page.getByText('Te damos la bienvenida a Morsella')).toBeVisible()
    // The browser complains of lost requests a while after the screen is there.
    await page.waitForLoadState('networkidle')
    // Rules and collected problems are cleared after the network has gone quiet; earlier, late
    // complaints could still land in the emptied list.
    await lab.clearRules()
    problems.length = 0
  })

  await test.step('back on the login form, the unfinished questionnaire begins again', async () => {
    await page.getByRole('link', { name: 'Iniciar sesión' }).click()
    // The address is typed with a leading space and one before the @, and has to work all the
    // same.
    await field('Correo electrónico').fill(' ana @example.test')
    await field('Contraseña').fill(account.password)
    await press('Iniciar sesión')
    await expect(page.getByRole('heading', { name: 'Cuéntanos sobre tu bebé' })).toBeVisible()
  })

  await test.step('no token and no password stands in anything that was reported', async () => {
    const requests = await lab.requests()
    const token = requests.map(({ headers }) => headers.authorization?.slice('Bearer '.length)).find(Boolean)
    const events = JSON.stringify(await lab.events())
    // Without a token in the requests and the address in the events, the two checks for absence
    // below could pass on empty records.
    expect(token).toBeTruthy()
    expect(events).toContain(account.email)
    // Looks for the opening of any JSON Web Token up to its first dot, which also catches tokens
    // other than the one found above.
    expect(events).not.toMatch(/eyJ[\w-]+\./)
    expect(events).not.toContain(account.password)
  })
})
