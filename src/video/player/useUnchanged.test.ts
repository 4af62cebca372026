import { renderHook } from '@testing-library/react-native'
import { useUnchanged } from './useUnchanged'

/** A list as a screen creates it in each render, with a new function each time. */
const listOf = (title: string) => [{ renderThumbnailComponent: () => title, title }]

test('an equal list stays the same object, and a different one replaces it', () => {
  const { rerender, result } = renderHook(useUnchanged<object>, { initialProps: listOf('Kick') })
  const first = result.current
  rerender(listOf('Kick'))
  expect(result.current).toBe(first)
  rerender(listOf('Catch'))
  expect(result.current).toMatchObject([{ title: 'Catch' }])
})
