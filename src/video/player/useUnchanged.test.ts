import { renderHook } from '@testing-library/react-native'
import { useUnchanged } from './useUnchanged'

/** As a screen writes it in its render, with a function of its own each time. */
const listOf = (title: string) => [{ renderThumbnailComponent: () => title, title }]

test('a screen that is drawn again says the same, and another film is another one', () => {
  const { rerender, result } = renderHook(useUnchanged<object>, { initialProps: listOf('Kick') })
  const first = result.current
  rerender(listOf('Kick'))
  expect(result.current).toBe(first)
  rerender(listOf('Catch'))
  expect(result.current).toMatchObject([{ title: 'Catch' }])
})
