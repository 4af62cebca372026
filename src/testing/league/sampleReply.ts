import { shapeLeagueSettings } from '@/domain/league/settings'

// Replies about leagues, as the backend sends them.

type Members = Readonly<Record<string, unknown>>

/** A game’s ID is “10” followed by its season. */
type GameId = `10${number}`
export const currentGameId = '102025'

export const sampleTeam = (teamId: string, ownerUserId: string, more: Members = {}) => ({
  teamId,
  name: `Team ${teamId}`,
  ownerUserId,
  isActive: true,
  stats: { season: { '2025': { rank: '3', place: '0', record: '4-2-0', wins: 4 } } },
  ...more,
})

export const sampleLeague = (leagueId: string, more: Members = {}) => ({
  leagueId: Number(leagueId),
  name: `League ${leagueId}`,
  draftStatus: 'postdraft',
  draftType: 'live',
  gameId: currentGameId,
  leagueManagerUserIds: ['1'],
  leagueType: 'private',
  maxTeams: '10',
  numTeams: '10',
  ownerUserId: '1',
  teams: { '1': sampleTeam('1', '1') },
  ...more,
})

/** A reply with the leagues of each game. `leagueIds` has them in the order that user 1 chose. */
export const sampleReply = (
  leaguesOfGames: Partial<Record<GameId, readonly Members[]>>,
  { leagueIds, ...more }: Members = {},
) => ({
  systemConfig: { currentGameId },
  games: Object.fromEntries(
    Object.entries(leaguesOfGames).map(([gameId, leagues = []]) => [
      gameId,
      {
        gameId,
        season: gameId.slice(2),
        leagues: Object.fromEntries(leagues.map((league) => [String(league.leagueId), league])),
        ...more,
      },
    ]),
  ),
  users: { 1: { userId: '1', name: 'Ann', games: { [currentGameId]: { leagueIds } } } },
})

/** A league's settings as the store holds them. */
export const sampleSettings = (settings: object, league: object = {}) => {
  const settingsResponse = sampleReply({
    [currentGameId]: [sampleLeague('7', { ...league, settings })],
  })
  const shaped = shapeLeagueSettings({ leagueId: '7', settingsResponse })
  if (!shaped) throw new Error('The sample has no settings')
  return shaped
}
