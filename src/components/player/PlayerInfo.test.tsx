/*
 * Checks the texts, the logo and the disabled state of `PlayerInfo`, and the game line of
 * `TablePlayer`. The tests render with a new store and mostly vary one sample player.
 */
import { render, screen, within } from '@testing-library/react-native'
import type { ComponentProps, ReactElement } from 'react'
import { Provider } from 'react-redux'
import { createVuzazadStore } from '@/store/getStore'
import { Text } from '../text/Text'
import { PlayerInfo } from './PlayerInfo'
import { BaseQORTeamLogo } from './QORTeamLogo'
import { TablePlayer } from './TablePlayer'

const show = (summary: ReactElement) =>
  render(<Provider store={createVuzazadStore()}>{summary}</Provider>)

const reed = { firstName: 'Abel', lastName: 'Reed', position: 'WR', qorTeamAbbr: 'XYZ' }

test.each<[string, ComponentProps<typeof PlayerInfo>, readonly string[]]>([
  ['a player', reed, ['A. Reed', 'XYZ - WR']],
  ['a free agent', { ...reed, qorTeamAbbr: '' }, ['A. Reed', 'FA - WR']],
  [
    'a defence',
    { lastName: 'Puffins', position: 'def', qorTeamAbbr: 'MRB' },
    ['Puffins', 'MRB - def'],
  ],
  ['a player without a first name', { lastName: 'Reed' }, ['FA - ']],
  [
    'a player with an extra text and a team',
    { ...reed, extraText: ' - Owls', vuzazadTeamName: 'Puffins' },
    ['A. Reed', 'XYZ - WR - Owls', 'Puffins'],
  ],
  [
    'a player with `renderPlayerName`',
    { ...reed, renderPlayerName: ({ props }) => <Text>{`${props.lastName} ($7)`}</Text> },
    ['Reed ($7)', 'XYZ - WR'],
  ],
])('the lines of %s', (_name, player, lines) => {
  show(<PlayerInfo {...player} />)
  // Searches only the block of texts, which leaves out anything drawn on the headshot. The pattern
  // stops after "for" because the player without a first name has no short name.
  const texts = within(screen.getByRole('button', { name: /^Player info for/ })).getAllByText(/./)
  // Each line must be a single string, as from one template. Several JSX expressions in a `Text`
  // would make `children` an array and fail here.
  expect(texts.map(({ props }) => props.children)).toEqual(lines)
})

// `noTeamAvatar` follows `compact` unless it is set, so `compact` alone gives 0 logos and an
// explicit false brings the logo back.
test.each([
  [{}, 1],
  [{ compact: true }, 0],
  [{ compact: true, noTeamAvatar: false }, 1],
  [{ noTeamAvatar: true }, 0],
])('`PlayerInfo` with %j has %i logos', (look, count) => {
  show(<PlayerInfo {...reed} {...look} />)
  expect(screen.UNSAFE_queryAllByType(BaseQORTeamLogo)).toHaveLength(count)
})

test('`PlayerInfo` without `onPress` is disabled', () => {
  show(<PlayerInfo {...reed} />)
  expect(screen.getByRole('button', { name: 'Player info for A. Reed' })).toBeDisabled()
})

const game = { gameClock: 'Q3 10:00' }
const advanced = { opponent: { rankAgainstPosition: 12, teamAbbr: 'ABC' } }

test.each([
  ['during the game', { advanced, game }, ['Q3 10:00', 'vs. ABC (12)']],
  ['whose club has a bye', { advanced: { opponent: {} }, bye: true, game: null }, ['BYE']],
  ['without a schedule', { game: null }, []],
  ['without a club', { game, player: { position: 'WR' } }, []],
])('the game line of a player %s', (_name, more, texts) => {
  // `more` comes last, so the case without a club replaces the whole player, and its game clock
  // isn't shown.
  show(<TablePlayer player={{ ...reed, name: 'Abel Reed' }} {...more} />)
  // `queryAllByText` gives an empty list where `getAllByText` would throw, which the cases without
  // a line need.
  const line = screen.queryAllByText(/Q3|vs\.|BYE/).map(({ props }) => props.children)
  expect(line).toEqual(texts)
})
