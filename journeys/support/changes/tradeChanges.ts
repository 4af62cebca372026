/*
 * Sets up trades in different states and lists the requests that cancel, propose, accept, reject,
 * approve, veto and vote. Teams are addressed by their place in a list that starts with the user's
 * team. Trades that need another manager's part are made directly on the league, acting for that
 * manager. Since players are picked by looking at the trade history, the order in which the offers
 * are made matters.
 */
import { proposeTrade } from '@/api/vuzazad/actions/playerMoves'
import {
  acceptTrade,
  approveTrade,
  cancelTrade,
  rejectTrade,
  vetoTrade,
  voteAgainstTrade,
} from '@/api/vuzazad/actions/trades'
import { BENCH } from '../../../server/leagues/rosters/slots'
import { idsIn } from '../../../server/leagues/trades/tradeRules'
import type { Change, World } from './world'

export const tradeChanges = ({ league, leagues, own, team, week }: World): readonly Change[] => {
  const { leagueId } = own
  // With this rule, all managers can vote on a trade.
  league.settings = { ...league.settings, tradeReviewType: 'league' }
  // The user's team is place 0, and the places used below go up to 9, so the league needs ten
  // teams.
  const teams = [team, ...league.teams.filter((one) => one !== team)]
  const history = () => leagues.tradeHistory(leagueId)
  const find = (tradeId: string) => history().find(({ id }) => id === tradeId)

  const managing = (place: number) => {
    const { id: teamId = '', ownerUserId: userId = '' } = teams[place] ?? {}
    return { leagueId, teamId, userId }
  }
  /** A side of a new trade: the team gives a bench player whom no other trade names. */
  const giving = (place: number) => {
    const { id: teamId = '', rosters = {} } = teams[place] ?? {}
    const named = history().flatMap(idsIn)
    const isFree = ([playerId, slotId]: readonly string[]) =>
      slotId === BENCH && !named.includes(playerId ?? '')
    // Takes the first bench player of the week who is in no trade of the history, whatever its
    // status. If the bench is x and y and an earlier trade names x, the team gives y.
    const [playerId = ''] = Object.entries(rosters[week] ?? {}).find(isFree) ?? []
    return { draftPicks: [], dropPlayerIds: [], playerIds: [playerId], teamId }
  }
  const offer = (from: number, to: number) => {
    // Both sides are picked before the trade is recorded, so each sees the history without it.
    const sides = { tradee: giving(to), trader: giving(from) }
    leagues.proposeTrade({ ...managing(from), ...sides, comments: '' })
    // Relies on the history ending with the newest trade.
    return history().at(-1)?.id ?? ''
  }
  // Makes an offer and accepts it for the other team, which leaves a trade for the league to
  // decide on.
  const agree = (from: number, to: number) => {
    const tradeId = offer(from, to)
    leagues.acceptTrade({ ...managing(to), dropPlayerIds: [], tradeId })
    return tradeId
  }
  // Two offers to the user, one to accept and one to reject. The second is made after the first is
  // in the history, so it asks for another of the user's players.
  const [accepted, rejected] = [offer(1, 0), offer(2, 0)]
  // These pairs leave out the user's team, so he acts on them as commissioner or as a voter. No
  // team is in two of them.
  const [approved, vetoed, opposed] = [agree(4, 5), agree(6, 7), agree(8, 9)]
  const isClosed = (tradeId: string) => () => find(tradeId)?.status === 'closed'
  const madeByUser = () => history().filter(({ trader }) => trader.teamId === team.id)
  // Picked after the five trades above, so the proposal names none of their players.
  const [gives, gets] = [giving(0), giving(1)]

  return [
    [
      'POST /v2/league/team/canceltrade',
      // The offer is made only now, because the other manager answers it within a minute.
      (dispatch) => dispatch(cancelTrade({ ...own, tradeId: offer(0, 3) })),
      () => madeByUser().filter(({ status }) => status === 'closed').length,
    ],
    [
      'POST /v2/league/team/proposetrade',
      proposeTrade({
        ...{ leagueId, traderTeamId: team.id, tradeeTeamId: gets.teamId },
        ...{ traderPlayerIds: gives.playerIds, tradeePlayerIds: gets.playerIds },
        ...{ traderDraftPicks: [], tradeeDraftPicks: [] },
      }),
      () => madeByUser().length,
    ],
    [
      'POST /v2/league/team/accepttrade',
      acceptTrade({ ...own, tradeId: accepted }),
      () => find(accepted)?.status === 'accepted',
    ],
    [
      'POST /v2/league/team/rejecttrade',
      rejectTrade({ ...own, tradeId: rejected }),
      isClosed(rejected),
    ],
    [
      'POST /v2/league/approvetrade',
      approveTrade({ leagueId, tradeId: approved }),
      isClosed(approved),
    ],
    ['POST /v2/league/vetotrade', vetoTrade({ leagueId, tradeId: vetoed }), isClosed(vetoed)],
    [
      'POST /v2/league/team/voteagainsttrade',
      voteAgainstTrade({ ...own, tradeId: opposed }),
      () => find(opposed)?.votedAgainstTeamIds.length ?? 0,
    ],
  ]
}
