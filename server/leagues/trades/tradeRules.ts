import { dayEndsAt } from '@/util/dates'
import { nameOf } from '../../season/people'
import type { Season } from '../../season/types'
import { LeagueRuleError } from '../LeagueRuleError'
import { isManaged } from '../turnout'
import type { AgreedTrade, League } from '../types'
import { draftPicksOf, tradesDraftPicks } from './draftPicks'
import type { Trade, TradeOffer } from './trades'

/** An offer lapses when one of its players leaves the team, even if only from next week on. */
export const hasLapsed = ({ calendar, teams }: League, { status, tradee, trader }: Trade) =>
  status === 'proposed' &&
  [trader, tradee].some(({ playerIds, teamId }) => {
    const roster = teams.find(({ id }) => id === teamId)?.rosters[calendar.endWeek] ?? {}
    return playerIds.some((playerId) => !roster[playerId])
  })

export const isTradeOf = ({ isVetoed, tradee, trader }: AgreedTrade, teamId: string) =>
  !isVetoed && [trader.teamId, tradee.teamId].includes(teamId)

/** Days during which an accepted trade can be vetoed. */
export const reviewDaysOf = ({ settings }: League) =>
  settings.tradeReviewType === 'commish' || settings.tradeReviewType === 'league'
    ? Number(settings.numTradeReviewDays) || 0
    : 0

/** Trades are still possible on the day of the deadline. */
export const isPastTradeDeadline = ({ settings }: League, at: number) =>
  at >= dayEndsAt(settings.tradeDeadlineDate)

const refuseFurtherTrades = (
  { feed, settings, teams }: League,
  { tradee, trader }: TradeOffer,
  underReview: readonly Trade[],
) => {
  const limit = settings.maxPlayerTradesSeason
  if (limit === '') return
  if (Number(limit) === 0) {
    throw new LeagueRuleError('maxPlayerTradesSeason', 'This league doesn’t allow trades.')
  }
  for (const { teamId } of [trader, tradee]) {
    const made = feed.filter(({ trade }) => trade && isTradeOf(trade, teamId))
    const agreed = underReview.filter((trade) => isTradeOf({ ...trade, isVetoed: false }, teamId))
    if (made.length + agreed.length < Number(limit)) continue
    const name = teams.find(({ id }) => id === teamId)?.name
    throw new LeagueRuleError(
      'maxPlayerTradesSeason',
      `${name} has reached its trade limit for this season (${limit}).`,
    )
  }
}

/** Refuses picks that can't be traded. Another trade may have moved them since the offer. */
export const refusePicks = (season: Season, league: League, { tradee, trader }: TradeOffer) => {
  if (trader.draftPicks.length + tradee.draftPicks.length === 0) return
  if (!tradesDraftPicks(league)) {
    throw new LeagueRuleError('draftPickTrades', 'This league doesn’t allow draft pick trades.')
  }
  if (trader.draftPicks.length !== tradee.draftPicks.length) {
    throw new LeagueRuleError(
      'draftPicksUnbalanced',
      'Both teams need to trade the same number of draft picks.',
    )
  }
  const held = draftPicksOf(season, league)
  for (const { draftPicks, teamId } of [trader, tradee]) {
    for (const { id, round } of draftPicks) {
      if (held[teamId]?.some((pick) => pick.id === id)) continue
      throw new LeagueRuleError(
        'draftPickNotOwned',
        `A round ${round} pick in this trade now belongs to another team.`,
      )
    }
  }
}

/** Players who make room for a trade have to stay until then, too. */
const withDropsIn = (offer: TradeOffer) => [
  ...idsIn(offer),
  ...offer.trader.dropPlayerIds,
  ...offer.tradee.dropPlayerIds,
]

/** Ids of the players and picks in accepted trades, who can't leave their teams in another way. */
export const promisedIn = (trades: readonly Trade[]) =>
  trades.filter(({ status }) => status === 'accepted').flatMap(withDropsIn)

/** Ids of all players and picks in the trade. */
export const idsIn = ({ tradee, trader }: TradeOffer) =>
  [trader, tradee].flatMap((side) => [...side.playerIds, ...side.draftPicks.map(({ id }) => id)])

const contentOf = (offer: TradeOffer) =>
  [offer.trader.teamId, offer.tradee.teamId, ...idsIn(offer).toSorted()].join()

/** Refuses an offer that waits for an answer already. */
export const refuseRepeated = (offer: TradeOffer, open: readonly Trade[]) => {
  if (!open.some((trade) => contentOf(trade) === contentOf(offer))) return
  throw new LeagueRuleError('alreadyOffered', 'You’ve already offered this trade.')
}

/** Refuses players and picks that are in another trade under review. */
export const refusePromised = (
  season: Season,
  ids: readonly string[],
  trades: readonly Trade[],
) => {
  const promised = promisedIn(trades)
  const id = ids.find((one) => promised.includes(one))
  if (!id) return
  const player = season.player(id)
  const what = player ? nameOf(player) : 'A draft pick'
  throw new LeagueRuleError('promised', `${what} is already in a trade under review.`)
}

/** Refuses a trade that the league doesn't allow, for example after the trade deadline. */
export const refuseAgreement = (
  season: Season,
  league: League,
  offer: TradeOffer,
  underReview: readonly Trade[],
  at: number,
) => {
  if (isPastTradeDeadline(league, at)) {
    throw new LeagueRuleError('tradeDeadlineDate', 'The trade deadline has passed.')
  }
  const partner = league.teams.find(({ id }) => id === offer.tradee.teamId)
  if (partner && !isManaged(partner)) {
    throw new LeagueRuleError(
      'managerMissing',
      `${partner.name} has no manager who could answer an offer.`,
    )
  }
  refuseFurtherTrades(league, offer, underReview)
  refusePromised(season, withDropsIn(offer), underReview)
  refusePicks(season, league, offer)
}
