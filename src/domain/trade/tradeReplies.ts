import { getCurrentSeasonOrFirstGame } from '@/api/vuzazad/gamesEnvelope'
import { decimal, orElse, text, textOrEmpty, textsOrNone } from '@/util/conversions'
import { keepUnchanged } from '@/util/deepMerge'
import {
  always,
  type ReplyRecord,
  recordAt,
  recordsOf,
  type Shaped,
  shapeMap,
  shapeRecord,
  valueAt,
} from '@/util/shapeRecord'
import { draftPicks } from './draftPicks'

const numberOrZero = orElse(decimal, 0)

const TRADE = {
  tradeId: always(textOrEmpty),
  /** "proposed" while it is open, "accepted" after that. */
  status: always(text),
  /** The team that proposed it. */
  traderTeamId: always(textOrEmpty),
  tradeeTeamId: always(textOrEmpty),
  traderPlayerIds: always(textsOrNone),
  tradeePlayerIds: always(textsOrNone),
  traderDraftPicks: always(draftPicks),
  tradeeDraftPicks: always(draftPicks),
  traderComments: always(text),
  proposedTimestamp: always(text),
  reviewEndDate: always(text),
  votedAgainstTeamIds: always(textsOrNone),
}

export type LeagueTrade = Shaped<typeof TRADE>
type Trades = Readonly<Record<string, LeagueTrade>>

/** A trade that the coach suggests, seen from the user's team. */
export type SuggestedTrade = ReturnType<typeof toSuggestedTrade>

/** How many trades the coach has looked at, in the whole game and for the team. */
const COACH_COUNTERS = {
  gameEvaluatedTrades: ['gameTradeStatistics', 'numEvaluatedTrades'],
  gameRecommendedTrades: ['gameTradeStatistics', 'numRecommendedTrades'],
  numEvaluatedTrades: ['numEvaluatedTrades'],
  numRecommendedTrades: ['numRecommendedTrades'],
  maxRating: ['leagueTradeStatistics', 'maxRating'],
  minRating: ['leagueTradeStatistics', 'minRating'],
} as const

type SuggestedTradesStats = {
  readonly [Counter in keyof typeof COACH_COUNTERS]?: number | undefined
}

export interface LeagueTrades {
  readonly acceptedTrades?: Trades
  /** Offers of both directions that wait for an answer. */
  readonly proposedTrades?: Trades
  readonly suggestedTrades?: Readonly<Record<string, SuggestedTrade>>
  readonly suggestedTradesStats?: SuggestedTradesStats
}

export type TradesByLeague = Readonly<Record<string, LeagueTrades>>

/** Puts what a reply says of each league's trades in the place of the lists that it is about. */
const reduceTrades =
  (split: (trades: Trades) => LeagueTrades) =>
  (leagues: TradesByLeague = {}, reply: unknown): TradesByLeague => {
    const sent = valueAt(getCurrentSeasonOrFirstGame(reply), 'leagues')
    const lists = shapeMap(sent, (league, leagueId) => ({
      ...leagues[leagueId],
      ...split(shapeMap(league.trades, (trade) => shapeRecord(TRADE, trade))),
    }))
    return keepUnchanged(leagues, { ...leagues, ...lists })
  }

const isAccepted = ([, { status }]: [string, LeagueTrade]) => status === 'accepted'

export const reduceAcceptedProposedTrades = reduceTrades((trades) => {
  const entries = Object.entries(trades)
  return {
    acceptedTrades: Object.fromEntries(entries.filter(isAccepted)),
    proposedTrades: Object.fromEntries(entries.filter((entry) => !isAccepted(entry))),
  }
})

export const reduceAcceptedTrades = reduceTrades((acceptedTrades) => ({ acceptedTrades }))

export const reduceProposedTrades = reduceTrades((proposedTrades) => ({ proposedTrades }))

const SIDES = { trader: 'tradee', tradee: 'trader' } as const

const toSuggestedTrade = (suggestion: ReplyRecord, teamId: string) => {
  const { attributes, relationships } = suggestion
  const teamOf = (side: keyof typeof SIDES) =>
    textOrEmpty(valueAt(relationships, `${side}Team`, 'data', 'id'))
  const our = teamOf('tradee') === teamId ? 'tradee' : 'trader'
  const their = SIDES[our]
  const figure = (name: string) => numberOrZero(valueAt(attributes, name))
  const playerOf = (side: keyof typeof SIDES) => {
    const players = valueAt(relationships, `${side}Players`)
    // A list under one `data`, or one in which each player has his own.
    const [first] = recordsOf(valueAt(players, 'data') ?? players)
    return textOrEmpty(valueAt(first?.[1], 'id') ?? valueAt(first?.[1], 'data', 'id'))
  }
  // The backend counts fairness in per cent, and from the side of who proposes.
  const perCent = our === 'trader' ? 100 : -100
  return {
    tradeId: textOrEmpty(suggestion.id),
    fairness: figure('fairness') / perCent,
    rating: figure('rating'),
    theirTeamId: teamOf(their),
    ourPlayerId: playerOf(our),
    theirPlayerId: playerOf(their),
    ourDeltaStartingPoints: figure(`${our}DeltaStartingPts`),
    theirDeltaStartingPoints: figure(`${their}DeltaStartingPts`),
    ourDeltaBenchPoints: figure(`${our}DeltaBenchPts`),
    theirDeltaBenchPoints: figure(`${their}DeltaBenchPts`),
    ourTradeValue: figure(`${our}Value`),
    theirTradeValue: figure(`${their}Value`),
  }
}

/** What the trade coach suggests to a team; it replaces the earlier suggestions. */
export const reduceSuggestedTrades = (document: unknown, teamId: string): LeagueTrades => {
  const suggestions = recordsOf(valueAt(document, 'data'))
    .filter(([, { type }]) => type === 'league-recommended-trades')
    .map(([, suggestion]) => toSuggestedTrade(suggestion, teamId))
  const meta = recordAt(document, 'meta')
  const counters = Object.entries(COACH_COUNTERS).map(([counter, path]) => [
    counter,
    decimal(valueAt(meta, ...path)),
  ])
  return {
    suggestedTrades: Object.fromEntries(suggestions.map((trade) => [trade.tradeId, trade])),
    suggestedTradesStats: Object.fromEntries(counters),
  }
}
