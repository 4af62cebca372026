/*
 * Describes the screens for accepting, proposing and reviewing trades, all of which need a league.
 * Parameter sets are built up from one base and shared between the steps of a flow, so that the
 * steps agree on names and types. There are two proposal flows with different navigators: one
 * allows partly filled choices, the other requires both player lists once players are exchanged.
 */
import { page } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'
import { NAVIGATORS } from '../navigators'
import { optional, text, texts } from '../params'
import type { ScreenTable } from '../screenTable'

/**
 * `PROPOSE_TRADE` and `TRADE` are separate navigators, each with its own proposal steps and
 * parameter sets.
 */
const { ACCEPT_TRADE, PROPOSE_TRADE, TRADE } = NAVIGATORS
/**
 * Used by the rows in `TRADE`; the steps in `PROPOSE_TRADE` build their page views with `page`.
 */
const { view } = trackingValues

// Parameters of the trade's steps. The trader is the user's team, the tradee the other one. Players
// are in the order in which they were chosen.

const partner = { tradeeTeamId: text }
/**
 * Both lists are required here, so `{ tradeeTeamId: '4' }` is enough for `partner` but not for
 * this set.
 */
const exchange = { ...partner, tradeePlayerIds: texts, traderPlayerIds: texts }

/**
 * Only the other team is required, so a flow can begin with `{ tradeeTeamId: '4' }` and gain
 * players, draft picks and drops later. All four `PROPOSE_TRADE` steps share this object, so a
 * field added here is accepted by each of them, and a required one would have to be sent to each.
 */
const proposal = {
  ...partner,
  tradeeDraftPickIds: optional(texts),
  tradeePlayerIds: optional(texts),
  traderDraftPickIds: optional(texts),
  traderDropPlayerIds: optional(texts),
  traderPlayerIds: optional(texts),
}

/**
 * `TRADE_REVIEW` extends `exchange` with drops that stay optional, since a trade may need none.
 */
export const TRADE_SCREENS = {
  ACCEPT_TRADE_WITH_DROP: {
    KEY: 'accept-trade-with-drop',
    TITLE: 'Drop Player',
    in: [ACCEPT_TRADE],
    needsLeague: true,
    params: { tradeId: text },
    restarts: true,
  },

  PROPOSE_TRADE: {
    KEY: 'propose-trade',
    TITLE: 'Propose Trade',
    in: [PROPOSE_TRADE],
    needsLeague: true,
    params: proposal,
    restarts: true,
    view: page('team', 'propose trade', 'select player(s) to receive'),
  },
  PROPOSE_TRADE_SEND: {
    KEY: 'propose-trade-send',
    TITLE: 'Propose Trade',
    in: [PROPOSE_TRADE],
    needsLeague: true,
    params: proposal,
    restarts: true,
    view: page('team', 'propose trade', 'select player(s) to offer'),
  },
  PROPOSE_TRADE_DROP: {
    KEY: 'propose-trade-drop',
    TITLE: 'Propose Trade',
    in: [PROPOSE_TRADE],
    needsLeague: true,
    params: proposal,
    restarts: true,
    view: page('team', 'propose trade', 'select player(s) to drop'),
  },
  PROPOSE_TRADE_CONFIRM: {
    KEY: 'propose-trade-confirm',
    TITLE: 'Propose Trade',
    in: [PROPOSE_TRADE],
    needsLeague: true,
    params: proposal,
    restarts: true,
    view: page('team', 'propose trade', 'finalize trade'),
  },

  TRADE: { KEY: 'trade', TITLE: 'Trades', in: [TRADE], needsLeague: true, view: view.trade },
  TRADE_PROPOSE: {
    KEY: 'trade-propose',
    TITLE: 'Propose a Trade',
    in: [TRADE],
    needsLeague: true,
    params: partner,
    restarts: true,
    view: view.tradePropose,
  },
  TRADE_DROP: {
    KEY: 'trade-drop',
    TITLE: 'Propose a Trade',
    in: [TRADE],
    needsLeague: true,
    params: exchange,
    restarts: true,
    view: view.tradeDrop,
  },
  TRADE_REVIEW: {
    KEY: 'trade-review',
    TITLE: 'Review Your Trade',
    in: [TRADE],
    needsLeague: true,
    params: { ...exchange, traderDropPlayerIds: optional(texts) },
    restarts: true,
    view: view.tradeReview,
  },
} as const satisfies ScreenTable
