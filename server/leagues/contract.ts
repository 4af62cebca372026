import type { Drafts } from '../draft/drafts'
import type { OfflineDraft } from '../draft/offlineDraft'
import type { Person } from '../season/types'
import type { ClubFigures } from './clubFigures'
import type { Applications } from './directory/applications'
import type { Listed } from './directory/directory'
import type { WantedDivision } from './divisionEdits'
import type { Autopicks } from './drafts/autopicks'
import type { Invitation, Invitations } from './invitations'
import type { Keepers } from './keepers'
import type { Listing } from './publishing'
import type { TeamReview } from './recaps'
import type { TradeCoach } from './trades/tradeCoach'
import type { Trade, TradeOffer } from './trades/trades'
import type {
  DraftPick,
  FeedItem,
  League,
  LeagueTeam,
  LineupMode,
  Matchup,
  RosterEntry,
  Standing,
  TeamAct,
} from './types'
import type { WaiverIdea, WaiverQuestion } from './waivers/waiverIdeas'
import type { WaiverClaim } from './waivers/waivers'
import type { Winners } from './winners'

interface TradeAct extends TeamAct {
  readonly tradeId: string
}

/** Most functions throw a `LeagueRuleError` if the league or team is unknown. */
export interface LeagueReads {
  readonly people: readonly Person[]
  readonly all: readonly League[]
  readonly person: (userId: string) => Person | undefined
  readonly league: (leagueId: string) => League
  readonly team: (leagueId: string, teamId: string) => LeagueTeam
  /** All settings in the game backend's format, including those computed from other fields. */
  readonly settings: (leagueId: string) => Record<string, unknown>
  /** In the order that the user has chosen. */
  readonly leaguesOf: (userId: string) => League[]
  readonly teamOf: (leagueId: string, userId: string) => LeagueTeam | undefined
  readonly roster: (leagueId: string, teamId: string, week: number) => RosterEntry[]
  /** Id of the player's team in the league. */
  readonly ownerOf: (leagueId: string, playerId: string, week?: number) => string | null
  readonly playerPoints: (leagueId: string, playerId: string, week: number) => number
  readonly projectedPlayerPoints: (leagueId: string, playerId: string, week: number) => number
  /** Player id → points so far. */
  readonly seasonPoints: (leagueId: string) => ReadonlyMap<string, number>
  /** Player id → projected points for the whole season. */
  readonly projectedSeasonPoints: (leagueId: string) => ReadonlyMap<string, number>
  /** Points of the team's starters so far. */
  readonly points: (leagueId: string, teamId: string, week: number) => number
  readonly projectedPoints: (leagueId: string, teamId: string, week: number) => number
  /**
   * Points that the best lineup would add; null if the team has no lineup in this week, or if the
   * league doesn't allow lineup help.
   */
  readonly lineupGain: (leagueId: string, teamId: string, week: number) => number | null
  /** The players on the bench, in the order in which they replace starters. */
  readonly backups: (leagueId: string, teamId: string, week: number) => string[]
  /** Statistics of the real clubs and their opponents. */
  readonly clubFigures: ClubFigures
  readonly teamReview: (leagueId: string, teamId: string, week: number) => TeamReview
  /**
   * Playoff matchups are left out until their teams are known. With `isForced` all are included:
   * before the playoffs with projected teams, during them with empty ids for unknown teams.
   */
  readonly matchups: (leagueId: string, week: number, isForced?: boolean) => Matchup[]
  readonly standings: (leagueId: string) => Standing[]
  /** Ids of players without a team who fit the league's positions, the best first. */
  readonly freeAgents: (leagueId: string, week: number) => string[]
  /** A team's pending claims with equal offers are in the order in which they are tried. */
  readonly waiverClaims: (leagueId: string) => readonly WaiverClaim[]
  /** Proposed trades, and accepted ones under review. */
  readonly trades: (leagueId: string) => readonly Trade[]
  /** All trades that were ever proposed, also closed ones. */
  readonly tradeHistory: (leagueId: string) => readonly Trade[]
  /** Team id → its picks in the next draft; empty in leagues where teams keep no players. */
  readonly draftPicks: (leagueId: string) => Readonly<Record<string, readonly DraftPick[]>>
  /** Trades that would help both teams. Those already suggested come first. */
  readonly tradeAdvice: (leagueId: string, teamId: string) => ReturnType<TradeCoach>
  /** What the team would gain by adding each player. */
  readonly waiverAdvice: (
    leagueId: string,
    teamId: string,
    question: WaiverQuestion,
  ) => readonly WaiverIdea[]
}

export interface TeamChoices {
  readonly chooseAlerts: (act: TeamAct & { alertIds: readonly string[] }) => void
  /** Replaces the previous list. */
  readonly watchPlayers: (act: TeamAct & { playerIds: readonly string[] }) => void
  /** If `mode` is null, the manager sets the lineup. */
  readonly chooseLineupMode: (act: TeamAct & { mode: LineupMode | null }) => void
  /** Bench players missing from `playerIds` come last. */
  readonly orderBackups: (act: TeamAct & { week: number; playerIds: readonly string[] }) => void
}

/** If a rule forbids a change, these throw a `LeagueRuleError` and change nothing. */
export interface LeagueChanges extends TeamChoices {
  /** Adds the user of a new account to the game. */
  readonly enrol: (newcomer: Pick<Person, 'gigyaUID' | 'name' | 'email'>) => Person
  /** Takes the user of a deleted account out of their leagues. */
  readonly leaveLeagues: (userId: string) => void
  readonly renameTeam: (act: TeamAct & { name?: string; imageUrl?: string }) => LeagueTeam
  /** `moves`: player id → roster slot id. All are made at once, so two players can swap slots. */
  readonly movePlayers: (
    act: TeamAct & { week: number; moves: Readonly<Record<string, string>> },
  ) => LeagueTeam
  readonly optimizeLineup: (act: TeamAct & { week: number }) => LeagueTeam
  readonly addPlayer: (
    act: TeamAct & { addPlayerId: string; dropPlayerIds?: readonly string[] },
  ) => LeagueTeam
  readonly dropPlayer: (act: TeamAct & { dropPlayerId: string }) => LeagueTeam
  /** Claims a player on waivers. The claim is decided when the waiver period ends. */
  readonly claimPlayer: (
    act: TeamAct & Pick<WaiverClaim, 'addPlayerId' | 'budget' | 'dropPlayerId'>,
  ) => void
  readonly withdrawClaim: (act: TeamAct & { claimId: string }) => void
  readonly changeOffer: (act: TeamAct & { claimId: string; budget: number }) => void
  readonly orderClaims: (act: TeamAct & { claimIds: readonly string[] }) => void
  /** Managers propose and answer trades. Commissioners use `approveTrade` and `vetoTrade`. */
  readonly proposeTrade: (act: TeamAct & TradeOffer) => void
  readonly acceptTrade: (act: TradeAct & { dropPlayerIds: readonly string[] }) => void
  readonly rejectTrade: (act: TradeAct) => void
  readonly cancelTrade: (act: TradeAct) => void
  readonly voteAgainstTrade: (act: TradeAct) => void
  readonly approveTrade: (act: Omit<TradeAct, 'teamId'>) => void
  readonly vetoTrade: (act: Omit<TradeAct, 'teamId'>) => void
  /** For commissioners: starts the season with the teams of a draft outside the app. */
  readonly enterDraft: (act: Omit<TeamAct, 'teamId'> & OfflineDraft) => void
  /** Makes everything happen that is due by now, such as waiver claims and trades. */
  readonly settle: () => void
  readonly postMessage: (act: {
    leagueId: string
    userId: string
    body: string
    parentId?: string
  }) => FeedItem
  readonly orderLeagues: (userId: string, leagueIds: readonly string[]) => void
}

/** Ways to get a team. */
export interface Registration {
  readonly createLeague: (act: {
    userId: string
    name: string
    /**
     * The league continues from last season. Its name isn't checked, since the rules for names may
     * have changed.
     */
    isRenewed?: boolean
    /** The picture of a renewed league. */
    imageUrl?: string
    password?: string
    teamName?: string
    maxTeams?: number
    wantsMail?: boolean
  }) => League
  /** Unless the league is open to all, the user needs its password or an invitation's code. */
  readonly joinLeague: (act: {
    leagueId: string
    userId: string
    inviteCode?: string | undefined
    password?: string | undefined
    /** Id of the team without a manager, or of the open place, that the user takes. */
    teamId?: string | undefined
    teamName?: string | undefined
    wantsMail?: boolean
  }) => League
  readonly createAutopick: (userId: string) => { readonly id: string }
  readonly applyToLeague: (act: { leagueId: string; userId: string; note: string }) => void
}

/** Changes that only the league's commissioner can make. */
export interface CommissionerChanges {
  /** Setting → value; the names are those in requests. If one is refused, none is saved. */
  readonly editSettings: (
    act: Omit<TeamAct, 'teamId'> & { edits: ReadonlyMap<string, string> },
  ) => League
  readonly publishLeague: (act: Omit<TeamAct, 'teamId'> & Listing) => League
  readonly deleteLeague: (act: Omit<TeamAct, 'teamId'>) => void
  /** Replaces all divisions; every team and open place has to be in one of them. */
  readonly editDivisions: (
    act: Omit<TeamAct, 'teamId'> & { divisions: readonly WantedDivision[] },
  ) => void
  readonly removeTeams: (act: Omit<TeamAct, 'teamId'> & { teamIds: readonly string[] }) => void
  readonly removeManager: (act: TeamAct & { managerUserId: string }) => void
  readonly inviteManager: (act: TeamAct & Pick<Invitation, 'email' | 'role'>) => void
}

export interface Leagues extends LeagueReads, LeagueChanges, CommissionerChanges, Registration {
  readonly drafts: Drafts
  readonly applications: Pick<Applications, 'all' | 'pendingOf'>
  readonly autopicks: Omit<Autopicks, 'next' | 'withdraw'>
  readonly invitations: Invitations
  readonly keepers: Keepers
  readonly winners: Winners
  /** Leagues in the directory, which anybody can find. */
  readonly listed: () => readonly Listed[]
}
