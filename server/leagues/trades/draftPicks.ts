import { range } from '@/util/values'
import type { Season } from '../../season/types'
import { rosterSize } from '../rosters/lineups'
import type { DraftPick, League } from '../types'

/** Only leagues whose teams keep players have picks in next season's draft. */
const keepsPlayers = ({ settings }: League) => Number(settings.numKeeperPlayers) > 0

export const tradesDraftPicks = (league: League) =>
  keepsPlayers(league) && league.settings.draftPickTrades === 'in-season'

/**
 * Picks that balance a trade: the first team gives the better one. Empty if the league doesn't
 * trade picks.
 */
export const swapPicks = (
  season: Pick<Season, 'year'>,
  league: League,
  [first, second]: readonly [teamId: string, teamId: string],
  round: number,
): Readonly<Record<string, readonly DraftPick[]>> => {
  if (!tradesDraftPicks(league)) return {}
  const held = draftPicksOf(season, league)
  const pickOf = (teamId: string, from: number) =>
    held[teamId]?.filter((pick) => pick.round >= from).slice(0, 1) ?? []
  return { [first]: pickOf(first, round), [second]: pickOf(second, round + 1) }
}

/** Team id → its picks in the next draft, after all trades. */
export const draftPicksOf = (
  season: Pick<Season, 'year'>,
  league: League,
): Readonly<Record<string, readonly DraftPick[]>> => {
  if (!keepsPlayers(league)) return {}
  const nextSeason = String(Number(season.year) + 1)
  const holders = new Map<string, string>()
  for (const { trade } of league.feed) {
    if (!trade || trade.isVetoed) continue
    const { tradee, trader } = trade
    for (const { id } of trader.draftPicks) holders.set(id, tradee.teamId)
    for (const { id } of tradee.draftPicks) holders.set(id, trader.teamId)
  }
  const picks = range(1, rosterSize(league)).flatMap((round) =>
    league.teams.map(({ id: teamId }): DraftPick => {
      const id = `${nextSeason}-${round}-${teamId}`
      return { id, season: nextSeason, round, teamId }
    }),
  )
  return Object.fromEntries(
    league.teams.map(({ id: teamId }) => [
      teamId,
      picks.filter((pick) => (holders.get(pick.id) ?? pick.teamId) === teamId),
    ]),
  )
}
