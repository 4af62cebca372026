import type { Crowd } from '../leagues/directory/crowd'
import { fillUp } from '../leagues/directory/strangers'
import { checkTeamCount } from '../leagues/joining'
import { addTeam, openLeague } from '../leagues/membership'
import { PUBLIC_SETTINGS } from '../leagues/settings/settings'
import type { League } from '../leagues/types'
import { createRandom } from '../season/random'
import type { Person, Season } from '../season/types'

const TEAMS = 10
const FIRST_LEAGUE_ID = 9001

/** In ms: how often an invented manager joins. */
const PER_STRANGER = 4000
/**
 * In ms: a user who hasn't sent a request for this long has left. The app repeats its request while
 * they wait.
 */
const LONGEST_SILENCE = 30_000
/** In ms, for users to find the draft room and look at the players. */
const TIME_TO_START = 45_000

interface Lobby {
  readonly draftFormat: string
  readonly openedAt: number
  /** User id → the user, and the time of their last request. */
  readonly waiting: Map<string, { readonly person: Person; readonly at: number }>
  /** Missing until the lobby is full. */
  league?: League
}

interface World {
  readonly countTeams: (userId: string) => number
  readonly crowd: Crowd
  readonly leagues: League[]
  readonly season: Season
  readonly seed: number
}

/** Leagues that fill up within a minute, and then draft. */
export const createInstantDrafts = (world: World, pace: () => number) => {
  const { countTeams, crowd, leagues, season, seed } = world
  let lobbies: Lobby[] = []
  let lastLeagueId = FIRST_LEAGUE_ID - 1

  const strangersIn = ({ openedAt }: Lobby) =>
    Math.floor(((season.now() - openedAt) * pace()) / PER_STRANGER)

  const createLeague = ({ draftFormat, waiting }: Lobby): League => {
    const id = String(++lastLeagueId)
    const league = openLeague(season, {
      id,
      name: `Public League ${id}`,
      type: 'public',
      maxTeams: TEAMS,
      settings: { ...PUBLIC_SETTINGS, draftFormat, draftPickTime: '60' },
      draftAt: Math.round(season.now() + TIME_TO_START / pace()),
    })
    for (const { person } of waiting.values()) addTeam(league, person)
    fillUp(league, crowd, createRandom(seed, 'instant draft', id))
    leagues.push(league)
    return league
  }

  const lobbyFor = (userId: string, draftFormat: string): Lobby => {
    const isFitting = (lobby: Lobby) =>
      lobby.draftFormat === draftFormat &&
      // Closing the app doesn't leave the lobby, so the user may still be in the lobby of a
      // finished draft.
      !lobby.league?.isDrafted &&
      (lobby.waiting.has(userId) || (!lobby.league && lobby.waiting.size < TEAMS))
    const held = lobbies.find(isFitting)
    if (held) return held
    const lobby: Lobby = { draftFormat, openedAt: season.now(), waiting: new Map() }
    lobbies.push(lobby)
    return lobby
  }

  const leave = (userId: string) => {
    for (const { waiting } of lobbies) waiting.delete(userId)
    lobbies = lobbies.filter(({ waiting }) => waiting.size > 0)
  }

  return {
    /** Adds the user to a lobby, or keeps them in theirs; a full lobby becomes a league. */
    wait: (person: Person, draftFormat: string) => {
      const { userId } = person
      const now = season.now()
      for (const { league, waiting } of lobbies) {
        for (const [id, { at }] of waiting) {
          if (!league && id !== userId && now - at > LONGEST_SILENCE) waiting.delete(id)
        }
      }
      const lobby = lobbyFor(userId, draftFormat)
      if (!lobby.waiting.has(userId)) checkTeamCount(countTeams(userId))
      lobby.waiting.set(userId, { at: now, person })
      const free = Math.max(0, TEAMS - lobby.waiting.size - strangersIn(lobby))
      if (free === 0) lobby.league ??= createLeague(lobby)
      const { league } = lobby
      const team = league?.teams.find(({ ownerUserId }) => ownerUserId === userId)
      return { free, leagueId: league?.id ?? null, teamId: team?.id ?? null }
    },
    leave,
  }
}
