import type { LeagueTeam } from '../season/types'
import { MAIN_USER } from './owners'
import type { TradeIdea } from './tradeCoach'
import type { Leagues } from './types'

const sideOf = ({ player, teamId }: TradeIdea['trader']) => ({
  teamId,
  playerIds: [player.id],
  dropPlayerIds: [],
})

/** Some managers are dealing already: one has an offer for the main user, others have agreed. */
export const openTrades = (leagues: Leagues) => {
  const league = leagues.all.find(({ phase }) => phase === 'inseason')
  const own = league && leagues.teamOf(league.id, MAIN_USER.userId)
  const other = league?.teams.find((team) => team !== own)
  if (!own || !other) return
  const { id: leagueId } = league

  const offerTo = (team: LeagueTeam, comments: string) => {
    const [idea] = leagues.tradeAdvice(leagueId, team.id).ideas
    if (!idea) return
    const [trader, tradee] = [sideOf(idea.tradee), sideOf(idea.trader)]
    const { teamId } = trader
    const { ownerUserId: userId } = leagues.team(leagueId, teamId)
    leagues.proposeTrade({ leagueId, teamId, userId, comments, trader, tradee })
  }
  offerTo(other, 'My bench, your lineup. Deal?')
  for (const { id: tradeId } of leagues.trades(leagueId)) {
    const act = { leagueId, teamId: other.id, userId: other.ownerUserId, tradeId }
    leagues.acceptTrade({ ...act, dropPlayerIds: [] })
  }
  offerTo(own, 'You are thin at that position. I am not.')
}
