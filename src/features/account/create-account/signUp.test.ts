/*
 * Checks with a mocked identity service that two failing sign-ups return the right outcome and
 * never reach the sign-in step.
 */
import { startTestStore } from '@/app/store/startTestStore'
import { identity } from '@/platform'
import { signUp } from './signUp'

startTestStore()

it('signs nobody in whose account isn’t new, or was created without an id', async () => {
  const signIn = jest.spyOn(identity, 'signIn').mockResolvedValue('signed-in')
  const create = jest.spyOn(identity, 'signUp')
  const account = { username: 'Ana', email: 'ana@example.test', password: 'Bebe-1234' }
  create.mockRejectedValueOnce(new Error('An account with the given email already exists.'))
  expect(await signUp(account)).toBe('account-exists')
  // An answer without an id has to count as a refusal, although the call itself succeeded.
  create.mockResolvedValueOnce({} as never)
  expect(await signUp(account)).toBe('refused')
  expect(signIn).not.toHaveBeenCalled()
})
