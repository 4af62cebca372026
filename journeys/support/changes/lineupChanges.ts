/*
 * Loads the user's roster into the app's store, picks players and a possible move from what the
 * screens would show, and lists the requests that change the lineup, the roster and the team's
 * settings. The picks are made once, while the list is built, and the checks compare the live team
 * and the league's feed with them.
 */
import { editTeamAutoSwapPlayers } from '@/api/vuzazad/actions/league'
import { addPlayer, dropPlayer } from '@/api/vuzazad/actions/playerMoves'
import { editTeamWatchlist } from '@/api/vuzazad/actions/playerWatchlist'
import { editTeamSettingsV3 } from '@/api/vuzazad/actions/team'
import { editTeamRoster, getTeamRoster, optimizeLineup } from '@/api/vuzazad/actions/teamRoster'
import { shownTeam } from '../shown'
import type { Change, World } from './world'

/** Changes to a team's players and to its lineup. */
export const lineupChanges = async (world: World): Promise<readonly Change[]> => {
  const { dispatch, getState, league, leagues, own, realLeague, team, week } = world
  const ofWeek = { ...own, week }
  // The roster has to be in the store before `shownTeam` reads the state.
  await dispatch(getTeamRoster({ ...ofWeek, season: realLeague.year }))
  const { editsFor, movesFrom, players } = shownTeam(getState(), ofWeek)
  // Gathers the edits for each move of each player and keeps those of the first move. One move can
  // need several edits, so the check looks at all of them.
  const [edits = []] = players.flatMap((source) =>
    movesFrom(source).map((target) => editsFor(source, target)),
  )
  // Of players p1, p2 and p3, p1 is dropped by a request of his own, while p2 and p3 leave when
  // the new player is added. No player is dropped twice.
  const [dropped = '', ...replaced] = players.slice(0, 3).map(({ slot }) => slot.playerId)
  // Free agents on waivers are passed over. The first one left is added and the second is watched,
  // so the two changes don't touch the same player.
  const [added = '', watched = ''] = leagues
    .freeAgents(league.id, week)
    .filter((playerId) => !league.waivers[playerId])
  const backups = () => leagues.backups(league.id, team.id, week)
  // Fixed before any request is sent: backups a, b, c become c, b, a. The check joins both lists
  // to compare their contents, since they are different arrays.
  const newOrder = backups().toReversed()
  // The old value is kept because `team` itself changes, and the check needs something to compare
  // it with.
  const { optimizedAt } = team

  return [
    [
      'PUT /v3/leagues/:leagueId/teams/:teamId/autoswapplayers',
      editTeamAutoSwapPlayers({ ...own, playerIds: newOrder }),
      () => backups().join() === newOrder.join(),
    ],
    [
      'POST /v2/league/team/editroster',
      editTeamRoster({ ...ofWeek, edits }),
      () => edits.every((edit) => team.rosters[week]?.[edit.playerId] === edit.rosterSlotId),
    ],
    [
      'POST /v2/league/team/addplayer',
      addPlayer({ ...own, addPlayerId: added, dropPlayerIds: replaced, returnWeek: week }),
      () => league.feed.filter(({ addPlayerId }) => addPlayerId === added).length,
    ],
    [
      'POST /v2/league/team/dropplayer',
      dropPlayer({ ...own, dropPlayerId: dropped, returnWeek: week }),
      () => league.feed.filter(({ dropPlayerId }) => dropPlayerId === dropped).length,
    ],
    [
      'POST /v2/league/team/optimizelineup',
      optimizeLineup(ofWeek),
      () => team.optimizedAt !== optimizedAt,
    ],
    [
      'PATCH /v3/leagues/:leagueId/teams/:teamId/settings',
      editTeamSettingsV3({ ...own, attributes: { lynrix: 'auto_swap_inactives' } }),
      () => team.lineupMode === 'auto_swap_inactives',
    ],
    [
      'GET /v2/league/team/editwatchlist',
      editTeamWatchlist({ ...own, add: true, playerId: watched }),
      () => (team.watchedPlayerIds ?? []).filter((id) => id === watched).length,
    ],
  ]
}
