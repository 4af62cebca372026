// Fixed values in league records, settings and rosters.
import type { TextKey } from '@/i18n/TextKey'

/** The smallest size of a league. */
export const FEWEST_TEAMS = 4

/** Shown instead of a club for players without one. */
export const FREE_AGENT = 'FA'

/**
 * Positions of players, not slots: combined slots such as W/R are missing here.
 */
export const rosterSlotOffensivePositions = ['QB', 'RB', 'WR', 'TE', 'K'] as const
export const rosterSlotDefensivePositions = ['DB', 'DEF', 'DL', 'LB'] as const

/**
 * The ids don't follow the order of the entries: K is '7' but comes after '10'.
 * `rosterSlotIdTypeNum` and `flexPositionIds` repeat some of them, so an id must be changed there
 * as well.
 */
export const rosterSlotAbbrNameList = {
  QB: { id: '1', abbr: 'QB', name: 'Quarterback' },
  RB: { id: '2', abbr: 'RB', name: 'Running Back' },
  WR: { id: '3', abbr: 'WR', name: 'Wide Receiver' },
  TE: { id: '4', abbr: 'TE', name: 'Tight End' },
  WR_RB: { id: '5', abbr: 'W/R', name: 'WR / RB' },
  WR_TE: { id: '6', abbr: 'W/T', name: 'WR / TE' },
  QB_RB_WR_TE: { id: '9', abbr: 'Q/R/W/T', name: 'QB / RB / WR / TE' },
  RB_WR_TE: { id: '10', abbr: 'R/W/T', name: 'RB / WR / TE' },
  K: { id: '7', abbr: 'K', name: 'Kicker' },
  DEF: { id: '8', abbr: 'DEF', name: 'Defensive Team' },
  DL: { id: '11', abbr: 'DL', name: 'Defensive Line' },
  LB: { id: '12', abbr: 'LB', name: 'Linebacker' },
  DB: { id: '13', abbr: 'DB', name: 'Defensive Back' },
  DP: { id: '14', abbr: 'DP', name: 'Flex IDP' },
  BN: { id: '20', abbr: 'BN', name: 'Bench' },
  RES: { id: '21', abbr: 'RES', name: 'Reserve' },
} as const

/**
 * These must equal the ids of `BN` and `RES` above, because the filter below compares ids. It
 * leaves 14 of the 16 slots, for example '5' → 'W/R'.
 */
export const rosterSlotIdTypeNum = { bench: '20', reserve: '21' } as const

/** Slot id → abbreviation, without bench and reserve. */
export const rosterSlotPositionIds: Readonly<Record<string, string>> = Object.fromEntries(
  Object.values(rosterSlotAbbrNameList)
    .filter(({ id }) => !Object.values<string>(rosterSlotIdTypeNum).includes(id))
    .map(({ id, abbr }) => [id, abbr]),
)

/** Ids of the offensive slots that take several positions. */
export const flexPositionIds: ReadonlySet<string> = new Set(['5', '6', '9', '10'])

/**
 * The spread makes a new array, so sorting in place leaves the two lists above as they are. The
 * result is DB, DEF, DL, K, LB, QB, RB, TE, WR.
 */
const everyPosition = [...rosterSlotOffensivePositions, ...rosterSlotDefensivePositions].sort()

/**
 * Builds a slot that takes a player of any position. Both slots made with it share one
 * `playerPositions` array, so a change to it would show in both.
 */
const catchAllSlot = ({ id, abbr, name }: { id: string; abbr: string; name: string }) => ({
  rosterSlotId: id,
  abbr,
  name,
  playerPositions: everyPosition,
  pluralDisplayName: '',
  positionCategory: '',
})

/** Defaults when the game's slots have no bench or reserve. */
export const benchRosterSlotConfig = catchAllSlot(rosterSlotAbbrNameList.BN)
export const reserveRosterSlotConfig = catchAllSlot(rosterSlotAbbrNameList.RES)

export const draft = { auto: 'auto', live: 'live', offline: 'offline' } as const
/**
 * The key and the value differ here: a salary cap draft has the value 'auction'. Compare with the
 * constants, not with their keys.
 */
export const draftFormat = { salaryCap: 'auction', standard: 'standard' } as const
export const draftOrder = { custom: 'custom', linear: 'linear', snake: 'snake' } as const
/**
 * The values aren't the key names: `allowed` is 'in-season' and `none` is 'no'.
 */
export const draftPickTrades = { allowed: 'in-season', none: 'no' } as const
export const draftStatus = { draft: 'draft', postdraft: 'postdraft', predraft: 'predraft' } as const
export const leagueView = { private: 'private', public: 'public' } as const
export const rosterLock = { firstgame: 'first_game', gametime: 'game_time' } as const
export const tradeReview = { commish: 'commish', league: 'league', qor: 'qor' } as const

/**
 * The budget values contain a space, unlike their keys.
 */
export const waiver = {
  rolling: 'rolling',
  seasonbudget: 'season budget',
  standings: 'standings',
  weekbudget: 'week budget',
} as const

/**
 * Start of the translation keys below: `points_for` leads to
 * 'leagueStandingsScreen.standingsTable.tiebreakers.points_for'. A setting that isn't listed there
 * gives undefined.
 */
const TIEBREAKERS = 'leagueStandingsScreen.standingsTable.tiebreakers'

/** Value of the league setting → name. */
export const standingsTiebreaker: Readonly<Record<string, TextKey>> = {
  points_for: `${TIEBREAKERS}.points_for`,
  head_to_head: `${TIEBREAKERS}.head_to_head`,
  division_record: `${TIEBREAKERS}.division_record`,
  points_against: `${TIEBREAKERS}.points_against`,
}

/**
 * The values can't be derived from the keys, since `closed` is 'game_closed' while the others end
 * in '_game'.
 */
export const qorGameStatus = {
  pre: 'pre_game',
  active: 'active_game',
  closed: 'game_closed',
  post: 'post_game',
} as const

export const playoffBracket = {
  championship: 'championship',
  consolation: 'consolation',
} as const
