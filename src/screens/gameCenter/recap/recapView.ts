/*
 * Gathers from the store what the recap of one matchup shows. `createRecapView` returns a selector
 * that settles which team and week are meant and hands them, with the needed slices of the state,
 * to `viewOf`. That shapes the recap, puts its teams in away and home order and looks up the games
 * of their difference makers. A missing matchup or recap gives null or empty lists rather than an
 * error.
 */
import { flexPositionIds, rosterSlotPositionIds } from '@/domain/constants'
import { getCurrentWeek } from '@/domain/game/selectors'
import { getLeagueSettings } from '@/domain/league/selectors'
import { getCardSides } from '@/domain/matchup/cardSides'
import { getTeamWeekMatchup } from '@/domain/matchup/selectors'
import { getPlayer } from '@/domain/player/selectors'
import { getDisplayPlayerQorGame } from '@/domain/qor/playerGame'
import { getQorGameByTeamId } from '@/domain/qor/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { doesExist } from '@/util/values'
import { type BothTeams, type RecapTeam, shapeRecap } from './matchupRecap'

const slicesOf = sliceReader(...FIGURES, 'matchupState', 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

/** The league's positions without flex, since flex players count for their own position. */
const chartPositions = (positionIds: readonly string[] = []) =>
  positionIds
    .filter((id) => !flexPositionIds.has(id))
    .map((id) => rosterSlotPositionIds[id])
    .filter(doesExist)

/** The team's most important player of the week, with the result of their game. */
const differenceMakerOf = (
  { name, players }: RecapTeam,
  { playerState, qorState }: Slices,
  { season, week }: SelectedId,
) => {
  // If several players are flagged, the first counts.
  const player = players.find(({ isDifferenceMaker }) => isDifferenceMaker)
  if (!player) return null
  // The recap names the player's club by abbreviation; the id needed to find the club's game comes
  // from the player's record in the store.
  const qorTeamId = getPlayer({ playerId: player.id, playerState })?.qorTeamId
  const qorGame = getQorGameByTeamId({ qorState, qorTeamId, season, week })
  const club = { position: player.position, qorTeamAbbr: player.clubAbbr, qorTeamId }
  const game = getDisplayPlayerQorGame({ player: club, qorGame })
  return game && { game, player, teamName: name }
}

export type DifferenceMaker = NonNullable<ReturnType<typeof differenceMakerOf>>

/**
 * Orders the teams by the given ids, away first, and not by their order in the reply. If either id
 * has no match the result is null, so later code has both teams or neither.
 */
const sidesOf = (teams: readonly RecapTeam[], ids: readonly (string | undefined)[]) => {
  const [away, home] = ids.map((id) => teams.find((team) => team.id === id))
  return away && home ? ([away, home] satisfies BothTeams) : null
}

const viewOf = (id: SelectedId, slices: Slices) => {
  const { gameState, leagueState, matchupState } = slices
  const { leagueId } = id
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const matchup = getTeamWeekMatchup({ id, matchupState })
  const recap = matchup?.matchupRecap ? shapeRecap(matchup.matchupRecap) : null
  const teams = sidesOf(recap?.teams ?? [], [matchup?.awayTeamId, matchup?.homeTeamId])
  // Without both teams the list is empty, which `every` below accepts.
  const differenceMakers = teams?.map((team) => differenceMakerOf(team, slices, id)) ?? []
  return {
    currentWeek: getCurrentWeek(gameState),
    /** One player of each team; empty if either is missing. */
    differenceMakers: differenceMakers.every(doesExist) ? differenceMakers : [],
    hasLeagueSettings: Boolean(leagueSettings),
    positions: chartPositions(leagueSettings?.positionIds),
    recap,
    selectedId: id,
    sides: getCardSides({ ...slices, id, matchup }),
    teams,
  }
}

interface Opened {
  readonly teamId?: string
  /** Needed after a page reload, which resets the selected week. */
  readonly week?: number
}

/** Shapes the recap of a team's matchup. */
export const createRecapView = () => {
  // Made once per `createRecapView` call, outside the selector, so that what it keeps lasts
  // between calls and isn't shared with other selectors.
  const update = keptView(viewOf)
  return (state: RootState, { teamId, week }: Opened) => {
    const selected = getSelectedId({ ...state, useSelectedWeek: true })
    // `||` makes an empty team id or week 0 fall back to the selection too. The season and league
    // come from the selection in either case.
    const id = { ...selected, teamId: teamId || selected.teamId, week: week || selected.week }
    return update(id, slicesOf(state))
  }
}
