/*
 * Tests how route parameters reach a screen: whether new ones keep or reset its state, and how
 * missing or mistyped ones are read.
 */
import { render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { paramsOf, withRouteParams } from './withRouteParams'

const Trade = ({ tradeId }: { readonly tradeId: string }) => {
  // useState keeps the first id for as long as the component stays mounted, so the text tells a
  // kept screen ('first, now second') from one mounted afresh ('second, now second').
  const [opened] = useState(tradeId)
  return <Text>{`${opened}, now ${tradeId}`}</Text>
}
/**
 * Passes its gameId on as tradeId, so both routes print the same kind of text.
 */
const Game = ({ gameId }: { readonly gameId: string }) => <Trade tradeId={gameId} />

const screens = withRouteParams<'reminder-to-activate' | 'trade-analyzer'>({
  'reminder-to-activate': Game,
  'trade-analyzer': Trade,
})

test.each([
  ['keeps its state', 'reminder-to-activate', 'gameId', 'first, now second'],
  ['starts again if it has `restarts`', 'trade-analyzer', 'tradeId', 'second, now second'],
] as const)('a screen that gets other parameters %s', (_name, name, param, shown) => {
  const Opened = screens[name]
  const routeTo = (id: string) => (
    <Opened
      navigation={{ goBack: jest.fn() }}
      route={{ key: '1', name, params: { [param]: id } }}
    />
  )
  render(routeTo('first'))
  // Only the params differ from the first route, so a remount can only come from the key made of
  // them.
  screen.rerender(routeTo('second'))
  expect(screen.getByText(shown)).toBeOnTheScreen()
})

test.each([
  [
    'missing parameters',
    undefined,
    { rosterSlot: { slot: { playerId: '', rosterSlotId: '' } }, week: 0 },
  ],
  [
    'parameters of the wrong type, and unknown ones',
    { rosterSlot: { slot: { playerId: 7, rosterSlotId: [] } }, week: '3', x: 1 },
    { rosterSlot: { slot: { playerId: '7', rosterSlotId: '' } }, week: 3 },
  ],
])('a screen is safe from %s', (_name, sent, read) => {
  expect(paramsOf('edit-roster-lineup', sent)).toEqual(read)
})
