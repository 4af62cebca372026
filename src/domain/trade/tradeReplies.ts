/*
 * Turns replies about trades into the lists that the trade state holds for each league. The
 * reducers made by `reduceTrades` take a whole reply and replace only the lists that their `split`
 * function returns, so the other lists of a league survive. Suggestions from the trade coach take
 * another path: `toSuggestedTrade` turns each from trader and tradee into "our" and "their" side,
 * and the caller merges the result into the league.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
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
  /** "proposed", then "accepted". */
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

/** A trade that the trade coach suggests. "our" means the user's team. */
export type SuggestedTrade = ReturnType<typeof toSuggestedTrade>

/** The trade coach's statistics: name → path in the reply's `meta`. */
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

/**
 * Each part is loaded by its own request, so a missing one means that no reply has brought it yet,
 * while an empty one means that there are no such trades.
 */
export interface LeagueTrades {
  readonly acceptedTrades?: Trades
  /** Open trades that the user's team has proposed or received. */
  readonly proposedTrades?: Trades
  readonly suggestedTrades?: Readonly<Record<string, SuggestedTrade>>
  readonly suggestedTradesStats?: SuggestedTradesStats
}

export type TradesByLeague = Readonly<Record<string, LeagueTrades>>

/** Replaces the lists that `split` returns, for each league in the reply. */
const reduceTrades =
  (split: (trades: Trades) => LeagueTrades) =>
  (leagues: TradesByLeague = {}, reply: unknown): TradesByLeague => {
    // The leagues are nested in the reply's game, as in {games: {9: {leagues: {7: {trades}}}}}.
    const sent = valueAt(getCurrentSeasonOrFirstGame(reply), 'leagues')
    // The league's earlier entries come first, so that `split` overwrites only its own lists. A
    // league that comes without trades gets empty lists, which is how the last trade disappears
    // after a veto or a cancellation.
    const lists = shapeMap(sent, (league, leagueId) => ({
      ...leagues[leagueId],
      ...split(shapeMap(league.trades, (trade) => shapeRecord(TRADE, trade))),
    }))
    // Leagues that the reply doesn't mention keep what they had.
    return keepUnchanged(leagues, { ...leagues, ...lists })
  }

/**
 * Any other status, even a missing one, puts the trade among the proposed ones.
 */
const isAccepted = ([, { status }]: [string, LeagueTrade]) => status === 'accepted'

/**
 * For replies that mix both kinds. With p accepted and q proposed, p goes to `acceptedTrades` and
 * q to `proposedTrades`; both lists are replaced, so a trade that the reply leaves out is gone
 * from both.
 */
export const reduceAcceptedProposedTrades = reduceTrades((trades) => {
  const entries = Object.entries(trades)
  return {
    acceptedTrades: Object.fromEntries(entries.filter(isAccepted)),
    proposedTrades: Object.fromEntries(entries.filter((entry) => !isAccepted(entry))),
  }
})

/**
 * The status isn't checked here: whatever the reply has is stored as accepted, so this only suits
 * requests that answer with accepted trades.
 */
export const reduceAcceptedTrades = reduceTrades((acceptedTrades) => ({ acceptedTrades }))

export const reduceProposedTrades = reduceTrades((proposedTrades) => ({ proposedTrades }))

const SIDES = { trader: 'tradee', tradee: 'trader' } as const

const toSuggestedTrade = (suggestion: ReplyRecord, teamId: string) => {
  const { attributes, relationships } = suggestion
  const teamOf = (side: keyof typeof SIDES) =>
    textOrEmpty(valueAt(relationships, `${side}Team`, 'data', 'id'))
  // If neither side has this team's id, the team is taken for the trader.
  const our = teamOf('tradee') === teamId ? 'tradee' : 'trader'
  const their = SIDES[our]
  const figure = (name: string) => numberOrZero(valueAt(attributes, name))
  const playerOf = (side: keyof typeof SIDES) => {
    const players = valueAt(relationships, `${side}Players`)
    // Either {data: players}, or a list with {data: player} for each player.
    const [first] = recordsOf(valueAt(players, 'data') ?? players)
    // Only the first player of a side is read; without one the id is that of a missing text. The
    // two lookups match the two forms above: the id is on the player itself, or one level down in
    // `data`.
    return textOrEmpty(valueAt(first?.[1], 'id') ?? valueAt(first?.[1], 'data', 'id'))
  }
  // The backend's fairness is in percent, and from the proposing team's view.
  const perCent = our === 'trader' ? 100 : -100
  // A fairness of 25 becomes 0.25 if our team is the trader, and −0.25 if it is the tradee, so a
  // positive figure has the same meaning for our team in both cases.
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

/** Reads the trade coach's suggestions for a team. They replace the earlier ones. */
export const reduceSuggestedTrades = (document: unknown, teamId: string): LeagueTrades => {
  // The document can hold records of other types, which would otherwise become suggestions full of
  // zeros.
  const suggestions = recordsOf(valueAt(document, 'data'))
    .filter(([, { type }]) => type === 'league-recommended-trades')
    .map(([, suggestion]) => toSuggestedTrade(suggestion, teamId))
  const meta = recordAt(document, 'meta')
  const counters = Object.entries(COACH_COUNTERS).map(([counter, path]) => [
    counter,
    decimal(valueAt(meta, ...path)),
  ])
  // Keyed by trade id, so if two suggestions share an id, the later one wins.
  return {
    suggestedTrades: Object.fromEntries(suggestions.map((trade) => [trade.tradeId, trade])),
    suggestedTradesStats: Object.fromEntries(counters),
  }
}
