import type { Shaped } from '@/util/shapeRecord'
import type { GameState } from '../game/gameSlice'
import type { LeagueSettings } from '../league/types'
import type { DRAFT_INFO, DRAFT_TEAM, MOCK_LEAGUE } from './draftReplies'
import type { POOL_PLAYER } from './playerPool'

type ById<Value> = Readonly<Record<string, Value>>

export type RosterSlots = NonNullable<NonNullable<GameState['vuzazadConfig']>['rosterSlots']>
export type RosterSlotConfig = RosterSlots[string]

/** What the backend says of a draft before the draft server speaks. */
export type LiveDraftInfo = Shaped<typeof DRAFT_INFO> & {
  readonly settings: LeagueSettings | undefined
}

export interface LiveDraftRosterSlot {
  readonly rosterSlotId: string
  /** "" while the place is free. */
  readonly playerId: string
  readonly pickId: number | undefined
}

export interface LiveDraftTeam extends Partial<Shaped<typeof DRAFT_TEAM>> {
  readonly teamId: string
  /** Its manager and co-manager. */
  readonly displayName?: string
  /** Best first. Only the user's own is known. */
  readonly draftQueuePlayerIds?: readonly string[]
  /** The picks that it has made, in their order. */
  readonly draftResultsPickIds?: readonly number[]
  readonly rosterSlots?: readonly LiveDraftRosterSlot[]
  /** The server picks for it. */
  readonly autopick?: boolean
  readonly online?: boolean
  readonly auctionBudget?: number | undefined
  readonly budgetRemaining?: number | undefined
  /** For the nominated player. */
  readonly currentOffer?: number | undefined
  readonly maxOfferAllowed?: number | undefined
}

export interface LiveDraftPick {
  readonly pickNumber: number
  readonly round: number
  /** Whose turn it is; in a salary-cap draft, to nominate. */
  readonly teamId: string
  /** These are there once the pick is made. */
  readonly pickedTeamId?: string
  readonly playerId?: string
  /** "keeper" for somebody kept from last season. */
  readonly type?: string
  /** The place of the roster that he fills. */
  readonly rosterSlotPosition?: string
  readonly salary?: number
}

export interface LiveDraftPlayer extends Shaped<typeof POOL_PLAYER> {
  readonly playerId: string
  readonly rank?: number
  readonly auctionValue?: number
  /** The pick that took him. */
  readonly pickId?: number | undefined
}

export interface LiveDraftChatMessage {
  readonly teamId: string
  readonly text: string
  /** When it was written; when it arrived, if the server doesn't say. */
  readonly timestamp: Date
}

export type MockDraftLeague = Shaped<typeof MOCK_LEAGUE>

/** What the draft server answers to a login: the draft as it is set up. */
export interface LiveDraftSuccess {
  readonly commissioner: unknown
  readonly draftFormat: string
  readonly pickOrder: readonly Pick<LiveDraftPick, 'pickNumber' | 'round' | 'teamId'>[]
  /** "id,position,number;…": the number is a rank, or a value in a salary-cap draft. */
  readonly players: string
  readonly positionCounts: readonly { readonly abbr: string; readonly count: number }[]
  readonly reload: boolean
  readonly reloadTimeoutSecondsRemaining: number
  /** Milliseconds on the server's clock. */
  readonly startTime: number
  /** "started" once the draft runs. */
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

/** One live draft, as its room shows it. Times are milliseconds on the draft server's clock. */
export interface DraftState {
  readonly status: string
  /** Whom autopick would take for the user now. */
  readonly autopickPlayerId: string | undefined
  readonly chat: readonly LiveDraftChatMessage[]
  /** The number of the pick whose turn it is. */
  readonly currentPickId: string | undefined
  readonly currentPickStarted: boolean
  /** When its time is up; before the draft, when it begins. */
  readonly currentPickTime: number | undefined
  readonly currentTime: number | undefined
  /** When `currentTime` arrived, on the device's clock. */
  readonly currentTimestamp: Date | undefined
  readonly details: LiveDraftSuccess | undefined
  /** The picks made so far, in their order. */
  readonly draftResultsPickIds: readonly number[]
  readonly draftStatus: DraftPhase | undefined
  readonly errors: ById<string>
  readonly info: LiveDraftInfo | undefined
  /** Everything has come that the room shows. */
  readonly initialized: boolean
  /** The draft server can't be reached, and what the room shows is old. */
  readonly isLineLost: boolean
  /** The server has told all that had happened before the login. */
  readonly isPastTold: boolean
  readonly leagueId: string
  readonly mockDraft: boolean
  readonly mockDraftLeagues: readonly MockDraftLeague[] | undefined
  readonly nominatedPlayerId: string | undefined
  readonly paused: boolean
  readonly picks: Picks
  readonly players: DraftPlayers
  /** One for each kind of place. */
  readonly rosterSlotIds: readonly RosterSlotConfig[]
  /** One for each place of a roster. */
  readonly rosterSlotPositions: readonly string[]
  readonly roundPickIds: Readonly<Record<number, readonly number[]>>
  readonly rounds: readonly number[]
  readonly teamId: string
  readonly teams: DraftTeams
  /** Seconds. */
  readonly timePerBidInitial: number | undefined
  readonly timePerBidReset: number | undefined
  readonly timePerNomination: number | undefined
  readonly timePerPick: number | undefined
  readonly userDraftPickEvaluatorDisplay: boolean
  readonly userPlayDraftSounds: boolean
  readonly userViewAdaptiveRankColumn: boolean
  readonly userViewDraftedPlayers: boolean
  /** The offer that the user is typing. */
  readonly offerInputValue?: string
  readonly sortStatId?: string | undefined
}
