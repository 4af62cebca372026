/*
 * Joins a person id from the suggestions with what the store knows: the player, the game of a week
 * with its opponent, and the way to add or claim the player. `getSuggestedPlayer` resolves the
 * person id to a player id first, as the other lookups need that one, and `getGame` adds the game.
 * Everything is read from the slices that are passed in, so the result is only as fresh as they
 * are.
 */
import {
  getPlayer,
  getPlayerDetail,
  getPlayerTeamId,
  getVuzazadPlayerId,
  getWaiverEnd,
} from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import { getQorGameByTeamAbbr, getQorTeam } from '@/domain/qor/selectors'
import type { SelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { decimal } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { type Addition, getAddition } from '../openAddition'

interface PlayerSources extends Pick<RootState, 'playerState' | 'qorState'> {
  /** How the league's teams claim players who are on waivers. */
  readonly claimType: Exclude<Addition, 'ADD'>
  readonly id: SelectedId
}

/**
 * `week` is the week to show and can differ from the current one in `id`, from which only the
 * season is taken.
 */
const getGame = (player: VuzazadPlayer, { id, qorState }: PlayerSources, week: number) => {
  const { season } = id
  const { qorTeamAbbr } = player
  const game = getQorGameByTeamAbbr({ qorState, qorTeamAbbr, season, week })
  const abbrOf = (side: 'awayTeam' | 'homeTeam') =>
    getQorTeam({ qorState, qorTeamId: game?.[side]?.qorTeamId })?.abbr ?? ''
  // Without a game this is false, so it means "at home" only if `game` is set.
  const isAway = game !== null && abbrOf('awayTeam') === qorTeamAbbr
  const ofWeek = player.advanced?.week?.[season]?.[week]
  // The opponent is the side that the player isn't on: for a player of the away team, the home
  // team. It is `null` without a game, and its rank is `null` if the week has no figure.
  return {
    game,
    isAway,
    opponent: game && {
      rankAgainstPosition: decimal(recordAt(ofWeek, 'opponent').rankAgainstPosition) ?? null,
      teamAbbr: abbrOf(isAway ? 'homeTeam' : 'awayTeam'),
    },
  }
}

/**
 * A suggested player, with the game of the week and the way to add or claim the player. `undefined`
 * if the app doesn't know the player.
 */
export const getSuggestedPlayer = (personId: string, sources: PlayerSources, week: number) => {
  const { claimType, id, playerState } = sources
  const playerId = getVuzazadPlayerId({ playerState, qorGlobalEntityId: personId })
  const player = getPlayer({ playerId, playerState })
  const shown = getPlayerDetail({ playerId, playerState })
  // Both are needed: `player` for the game and the team, `shown` for the row.
  if (!player || !shown) return undefined
  // Waivers are checked first: a player with a waiver end doesn't count as the team's own,
  // whatever team id is found.
  const isOwn = !getWaiverEnd({ ...id, player }) && getPlayerTeamId({ ...id, player }) === id.teamId
  return {
    ...getGame(player, sources, week),
    player: shown,
    /** `undefined` for the team's own players. */
    vuzazadTeamAction: isOwn ? undefined : getAddition({ ...id, player }, claimType),
    week,
  }
}

/**
 * Without the `undefined` for unknown players, so callers have to drop those first.
 */
export type SuggestedPlayer = NonNullable<ReturnType<typeof getSuggestedPlayer>>
