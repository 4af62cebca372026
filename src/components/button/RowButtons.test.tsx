/*
 * Tests that buttons in list rows are disabled for a while after the rows have moved, and that
 * other buttons aren't. Each test renders a list, renders it again with another order, and
 * compares which buttons are enabled before and after a wait.
 */
import { render, screen } from '@testing-library/react-native'
import { pass } from '@/testing/steps'
import { Button } from './Button'
import { ConcernedContext } from './concernedButtons'
import { RowButtons } from './RowButtons'

/**
 * "Propose" stands inside `RowButtons` but outside any `ConcernedContext`, so it has to stay
 * enabled throughout.
 */
const list = (order: readonly string[], areFinal = false) => (
  <RowButtons areFinal={areFinal} order={order}>
    <Button accessibilityLabel="Propose" onPress={() => undefined} />
    {order.map((name) => (
      <ConcernedContext key={name} value={name}>
        <Button accessibilityLabel={name} onPress={() => undefined} />
      </ConcernedContext>
    ))}
  </RowButtons>
)

const enabled = () =>
  screen.getAllByRole('button', { disabled: false }).map((one) => one.props.accessibilityLabel)

// `undefined` in the last column means that every button is enabled at once. Adding "d" turns "a b
// c " into "a b c d ", which still starts with the old rows; "b c " doesn't.
test.each([
  ['when a row has left the list', ['b', 'c'], ['Propose']],
  ['when a row has joined it at the top', ['d', 'a', 'b', 'c'], ['Propose']],
  ['but not when one has joined it at the end', ['a', 'b', 'c', 'd'], undefined],
])('the buttons in rows are disabled for a moment, %s', async (_name, order, atFirst) => {
  render(list(['a', 'b', 'c']))
  screen.rerender(list(order))
  const all = ['Propose', ...order]
  expect(enabled()).toEqual(atFirst ?? all)
  await pass(400)
  expect(enabled()).toEqual(all)
})

// The two checks enclose the longer wait: still disabled after 1100, enabled after 1200.
test('buttons that can’t be undone are disabled until a repeated press is no longer likely', async () => {
  render(list(['a', 'b'], true))
  screen.rerender(list(['b'], true))
  await pass(1100)
  expect(enabled()).toEqual(['Propose'])
  await pass(100)
  expect(enabled()).toEqual(['Propose', 'b'])
})
