/*
 * Checks how drafted players are put into a team's places, by calling getDraftRoster with a small
 * handmade draft. A row of the table lists the places that the picks name, in order, and then the
 * expected starters and bench. Players appear as short strings, so that a row can be read without
 * looking at the objects.
 */
import { getDraftRoster } from './rosterView'

const PLACES = ['QB', 'RB', 'RB', 'W/R', 'BN', 'BN']

/** A team's roster in a league of twelve, after a pick for each place in `drafted`. */
const rosterOf = (...drafted: readonly string[]) => {
  // Pick numbers run 7, 19, 31 and so on, the seventh pick in each round of twelve. That is why
  // the expected strings end in .7.
  const picks = drafted.map((rosterSlotPosition, index) => ({
    pickNumber: 12 * index + 7,
    playerId: `p${index + 1}`,
    rosterSlotPosition,
    round: index + 1,
    teamId: '1',
  }))
  const players = picks.map(({ playerId }) => [playerId, { playerId }])
  const { bench, starters } = getDraftRoster(
    { draftResultsPickIds: picks.map(({ pickNumber }) => pickNumber) },
    {
      info: undefined,
      mockDraft: false,
      picks: Object.fromEntries(picks.map((pick) => [pick.pickNumber, pick])),
      players: Object.fromEntries(players),
      rosterSlotPositions: PLACES,
      teams: Object.fromEntries(Array.from({ length: 12 }, (_, id) => [id, { teamId: `${id}` }])),
    },
  )
  // A filled place reads like RB p1.7, with the position, the player and the pick within the
  // round. An open place is just its position.
  return [starters, bench].map((entries) =>
    entries.map(({ player, position, roundPickNumber }) =>
      player ? `${position} ${player.playerId}.${roundPickNumber}` : position,
    ),
  )
}

test.each([
  [
    'a roster has empty places before the first pick',
    [],
    [
      ['QB', 'RB', 'RB', 'W/R'],
      ['BN', 'BN'],
    ],
  ],
  [
    'players get the places that the server names, but a third running back gets none',
    ['RB', 'W/R', 'RB', 'RB'],
    [
      ['QB', 'RB p1.7', 'RB p3.7', 'W/R p2.7'],
      ['BN', 'BN'],
    ],
  ],
  [
    'the bench grows if more players are drafted for it',
    ['BN', 'BN', 'BN'],
    [
      ['QB', 'RB', 'RB', 'W/R'],
      ['BN p1.7', 'BN p2.7', 'BN p3.7'],
    ],
  ],
])('%s', (_name, drafted, shown) => expect(rosterOf(...drafted)).toEqual(shown))
