import { MAIN_USER } from './owners'
import type { TradeIdea } from './tradeCoach'
import type { Leagues, LeagueTeam } from './types'

const sideOf = ({ player, teamId }: TradeIdea['trader']) => ({
  teamId,
  playerIds: [player.id],
  dropPlayerIds: [],
})

/** Some managers are dealing already: one has an offer for the main user, two others have agreed. */
export const openTrades = (leagues: Leagues) => {
  const league = leagues.all.find(({ phase }) => phase === 'inseason')
  const own = league && leagues.teamOf(league.id, MAIN_USER.userId)
  if (!own) return
  const { id: leagueId } = league

  /** The offer comes from whoever the trade is good for too, but never from the main user. */
  const offerTo = ({ id }: LeagueTeam, comments: string): boolean => {
    const { ideas } = leagues.tradeAdvice(leagueId, id)
    const idea = ideas.find(({ tradee }) => tradee.teamId !== own.id)
    if (!idea) return false
    const [trader, tradee] = [sideOf(idea.tradee), sideOf(idea.trader)]
    const { teamId } = trader
    const { ownerUserId: userId } = leagues.team(leagueId, teamId)
    leagues.proposeTrade({ leagueId, teamId, userId, comments, trader, tradee })
    return true
  }
  const other = league.teams.find((team) => team !== own && offerTo(team, 'My bench, your lineup?'))
  for (const { id: tradeId, status } of leagues.trades(leagueId)) {
    if (!other || status !== 'proposed') continue
    const act = { leagueId, teamId: other.id, userId: other.ownerUserId, tradeId }
    leagues.acceptTrade({ ...act, dropPlayerIds: [] })
  }
  offerTo(own, 'You are thin at that position. I am not.')
}
