import type { Shaped } from '@/util/shapeRecord'
import type { GameState } from '../game/gameSlice'
import type { LeagueSettings } from '../league/types'
import type { DRAFT_INFO, DRAFT_TEAM, MOCK_LEAGUE } from './draftReplies'
import type { POOL_PLAYER } from './playerPool'

type ById<Value> = Readonly<Record<string, Value>>

export type RosterSlots = NonNullable<NonNullable<GameState['vuzazadConfig']>['rosterSlots']>
export type RosterSlotConfig = RosterSlots[string]

/** The draft's data from the backend, loaded before connecting to the draft server. */
export type LiveDraftInfo = Shaped<typeof DRAFT_INFO> & {
  readonly settings: LeagueSettings | undefined
}

export interface LiveDraftRosterSlot {
  readonly rosterSlotId: string
  /** "" if the slot is free. */
  readonly playerId: string
  readonly pickId: number | undefined
}

export interface LiveDraftTeam extends Partial<Shaped<typeof DRAFT_TEAM>> {
  readonly teamId: string
  /** Names of the manager and co-manager. */
  readonly displayName?: string
  /** First choice first. Only known for the user's team. */
  readonly draftQueuePlayerIds?: readonly string[]
  /** The team's picks, in order. */
  readonly draftResultsPickIds?: readonly number[]
  readonly rosterSlots?: readonly LiveDraftRosterSlot[]
  readonly autopick?: boolean
  readonly online?: boolean
  readonly auctionBudget?: number | undefined
  readonly budgetRemaining?: number | undefined
  /** The team's offer for the nominated player. */
  readonly currentOffer?: number | undefined
  readonly maxOfferAllowed?: number | undefined
}

export interface LiveDraftPick {
  readonly pickNumber: number
  readonly round: number
  /** The team that picks, or nominates in a salary-cap draft. */
  readonly teamId: string
  /** The team that got the player. This and the fields below are set when the pick is made. */
  readonly pickedTeamId?: string
  readonly playerId?: string
  /** "keeper" for a player kept from last season. */
  readonly type?: string
  /** Abbreviation of the player's roster slot. */
  readonly rosterSlotPosition?: string
  readonly salary?: number
}

export interface LiveDraftPlayer extends Shaped<typeof POOL_PLAYER> {
  readonly playerId: string
  readonly rank?: number
  readonly auctionValue?: number
  /** Number of the pick, if the player is drafted. */
  readonly pickId?: number | undefined
}

export interface LiveDraftChatMessage {
  readonly teamId: string
  readonly text: string
  /** Default: the time of arrival. */
  readonly timestamp: Date
}

/** A pick, nomination or offer of the user, until the draft shows what has become of it. */
export interface LiveDraftMove {
  readonly kind: 'nomination' | 'offer' | 'pick'
  readonly playerId: string
  /** The offer, in dollars. */
  readonly amount?: number
  /** The turn for which the user has picked or nominated the player. */
  readonly pickId?: string | undefined
}

export type MockDraftLeague = Shaped<typeof MOCK_LEAGUE>

/** The draft server's reply to a login: how the draft is set up. */
export interface LiveDraftSuccess {
  readonly commissioner: unknown
  readonly draftFormat: string
  readonly pickOrder: readonly Pick<LiveDraftPick, 'pickNumber' | 'round' | 'teamId'>[]
  /** "id,position,number;…": the number is a rank, or a value in a salary-cap draft. */
  readonly players: string
  readonly positionCounts: readonly { readonly abbr: string; readonly count: number }[]
  readonly reload: boolean
  readonly reloadTimeoutSecondsRemaining: number
  /** In ms since 1970, on the server's clock. */
  readonly startTime: number
  /** "started" while the draft runs. */
  readonly state: string
  readonly teams: readonly {
    readonly teamId: string
    readonly users: unknown
    readonly auctionBudget?: number
  }[]
  readonly version: unknown
}

export type DraftPhase = 'draft' | 'postdraft' | 'predraft'
export type Picks = ById<LiveDraftPick>
export type DraftTeams = ById<LiveDraftTeam>
export type DraftPlayers = ById<LiveDraftPlayer>

/** A live draft. Times are in ms since 1970, on the draft server's clock. */
export interface DraftState {
  readonly status: string
  readonly autopickPlayerId: string | undefined
  readonly chat: readonly LiveDraftChatMessage[]
  readonly currentPickId: string | undefined
  readonly currentPickStarted: boolean
  /**
   * When the current pick ends. Before the draft, when the draft starts. After the draft, when the
   * room closes.
   */
  readonly currentPickTime: number | undefined
  readonly currentTime: number | undefined
  /** The device's time when `currentTime` arrived. */
  readonly currentTimestamp: Date | undefined
  readonly details: LiveDraftSuccess | undefined
  /** Numbers of the picks made so far, in order. */
  readonly draftResultsPickIds: readonly number[]
  readonly draftStatus: DraftPhase | undefined
  readonly errors: ById<string>
  readonly info: LiveDraftInfo | undefined
  /** Whether all data of the room has loaded. */
  readonly initialized: boolean
  /** Whether the connection is lost, so that the room shows old data. */
  readonly isLineLost: boolean
  /** Whether the server has sent the whole history of the draft after the login. */
  readonly isPastTold: boolean
  readonly leagueId: string
  readonly mockDraft: boolean
  readonly mockDraftLeagues: readonly MockDraftLeague[] | undefined
  readonly move: LiveDraftMove | undefined
  readonly nominatedPlayerId: string | undefined
  readonly paused: boolean
  readonly picks: Picks
  readonly players: DraftPlayers
  /** One for each kind of slot. */
  readonly rosterSlotIds: readonly RosterSlotConfig[]
  /** One abbreviation for each place of a roster. */
  readonly rosterSlotPositions: readonly string[]
  readonly roundPickIds: Readonly<Record<number, readonly number[]>>
  readonly rounds: readonly number[]
  readonly teamId: string
  readonly teams: DraftTeams
  /** In seconds, as are the three below. */
  readonly timePerBidInitial: number | undefined
  readonly timePerBidReset: number | undefined
  readonly timePerNomination: number | undefined
  readonly timePerPick: number | undefined
  readonly userDraftPickEvaluatorDisplay: boolean
  readonly userPlayDraftSounds: boolean
  readonly userViewAdaptiveRankColumn: boolean
  readonly userViewDraftedPlayers: boolean
  readonly offerInputValue?: string
  readonly sortStatId?: string | undefined
}
