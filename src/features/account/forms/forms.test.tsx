/*
 * Pins down how `parseTranslation` cuts a marked sentence and how `useForm` times its messages and
 * submissions. The hook is driven through one story: leave a field, send too early, fill in, send
 * twice, finish.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { isValidElement } from 'react'
import { parseTranslation } from './parseTranslation'
import { useForm } from './useForm'

const Link = ({ children }: { children: ReactNode }) => children

/**
 * Wraps a span's text in an array, so that `['Terms']` for a span differs from 'Terms' for plain
 * text.
 */
const pieces = (text: string) =>
  parseTranslation({ text, tag: 'tos', Component: Link }).map((piece) =>
    isValidElement<{ children: string }>(piece) ? [piece.props.children] : piece,
  )

it.each([
  ['no span', ['no span']],
  ['By the <tos>Terms</tos> and ', ['By the ', ['Terms'], ' and ']],
  ['<tos>A</tos><tos></tos>', ['', ['A'], '', [''], '']],
  ['<tos>never closed, <policy>another</policy>', ['<tos>never closed, <policy>another</policy>']],
  ['<tos>two\nlines</tos>', ['<tos>two\nlines</tos>']],
])('cuts "%s" into its spans and the text between them', (text, expected) => {
  expect(pieces(text)).toEqual(expected)
})

it('speaks of a field once it was left or sent, and sends only what is right, once at a time', async () => {
  // The message of a field that was left waits for a timer, which `runAllTimers` can then bring
  // forward.
  jest.useFakeTimers()
  // Takes over the promise's `resolve`, so a submission stays under way until the test ends it.
  let finish = () => {}
  const onSubmit = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)))
  const check = ({ name, age }: { name: string; age: string }) => ({ name: !name && 'Name?', age: !age && 'Age?' })
  const { result } = renderHook(() => useForm({ initial: { name: '', age: '' }, check, onSubmit }))
  const shown = () => [result.current.error('name'), result.current.error('age')]

  expect(shown()).toEqual([undefined, undefined])
  act(() => {
    result.current.input('name').onBlur()
    jest.runAllTimers()
  })
  expect(shown()).toEqual(['Name?', undefined])
  await act(() => result.current.submit())
  expect(shown()).toEqual(['Name?', 'Age?'])
  expect(onSubmit).not.toHaveBeenCalled()

  act(() => {
    result.current.input('name').onChangeText('Leo')
    result.current.input('age').onChangeText('1')
  })
  // Both calls come from the same render, where `isSubmitting` is still false, so it is the ref in
  // `useForm` that turns the second away.
  act(() => {
    void result.current.submit()
    void result.current.submit()
  })
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(result.current.isSubmitting).toBe(true)
  await act(async () => finish())
  expect(result.current.isSubmitting).toBe(false)
})
