/*
 * Checks the titles, players and order of the roster sections for trades across positions, within
 * one position, and without loaded players.
 */
import type { VuzazadPlayer } from '@/domain/player/types'
import { getRosterSections } from './rosterSections'

/**
 * The cast allows a player with just the two fields that these tests use.
 */
const player = (name: string, position: string) => ({ name, position }) as VuzazadPlayer

const back = player('Back', 'RB')
const receiver = player('Receiver', 'WR')
const spare = player('Spare', 'WR')
const best = player('Best', 'WR')
/**
 * The quarterback plays at neither traded position, so he must not turn up in any section.
 */
const roster = [back, player('Thrower', 'QB'), spare]

test.each([
  [
    'a trade between two positions lists the team’s players at both',
    'ours',
    { best, gets: receiver, gives: back, roster },
    {
      'You improve at WR': 'Receiver',
      'Your WR Depth': 'Spare',
      'Compared to the #1 WR': 'Best',
      'The RB you trade away': 'Back',
      'Your RB depth': 'Back',
    },
  ],
  [
    'a trade within one position lists the team’s players there once',
    'theirs',
    { best: undefined, gets: receiver, gives: spare, roster },
    {
      'They improve at WR': 'Receiver',
      'Their WR Depth': 'Spare',
      'The WR they trade away': 'Spare',
    },
  ],
  [
    'there are no sections before the players have loaded',
    'ours',
    { best: undefined, gets: undefined, gives: undefined, roster: [] },
    {},
  ],
] as const)('%s', (_name, side, exchange, shown) => {
  const sections = getRosterSections(side, exchange)
  const names = sections.map(({ players, title }) => [
    title,
    players.map(({ name }) => name).join(),
  ])
  // `Object.entries` keeps the order in which the titles are written above, so this also checks
  // the order of the sections, and that no empty section is left over.
  expect(names).toEqual(Object.entries(shown))
})
