/*
 * Checks which positions the user can still draft as the roster fills up. Each case puts the
 * user's places and the undrafted players into a fresh draft state, then filters their positions
 * with `hasPlaceFor`.
 */
import { getInitialDraftState } from './draftSlice'
import { getOpenPositions, hasPlaceFor } from './places'

const slot = (rosterSlotId: string, ...playerPositions: string[]) => ({
  abbr: rosterSlotId,
  name: '',
  playerPositions,
  pluralDisplayName: '',
  positionCategory: '',
  rosterSlotId,
})
const place = (rosterSlotId: string, pickId?: number) => ({ pickId, playerId: '', rosterSlotId })

const QB = place('1')
const FLEX = place('5')
const BENCH = place('20')
const TAKEN = place('20', 3)

const POOL = ['QB', 'RB', 'K']

test.each([
  ['with room on the bench', [QB, BENCH], POOL, POOL],
  ['once the bench is full', [QB, TAKEN], POOL, ['QB']],
  ['with a flex place left', [FLEX, TAKEN], POOL, ['RB']],
  ['if no free player fits the open place', [QB, TAKEN], ['RB', 'K'], ['RB', 'K']],
])('players that the user can draft %s', (_name, rosterSlots, left, takes) => {
  // `gone` is drafted already and matters in the last case: if it counted as free, the QB place
  // could still be filled and RB and K would be refused.
  const open = getOpenPositions({
    ...getInitialDraftState(),
    players: {
      gone: { pickId: 1, playerId: 'gone', position: 'QB' },
      ...Object.fromEntries(left.map((position) => [position, { playerId: position, position }])),
    },
    rosterSlotIds: [slot('1', 'QB'), slot('5', 'RB', 'WR'), slot('20')],
    teamId: '1',
    teams: { 1: { rosterSlots, teamId: '1' } },
  })
  expect(left.filter((position) => hasPlaceFor(open, { position }))).toEqual(takes)
})
