import type { Drafts } from '../draft/drafts'
import type { Person } from '../season/types'
import type { Autopicks } from './autopicks'
import type { ClubFigures } from './clubFigures'
import type { Applications } from './directory/applications'
import type { Listed } from './directory/directory'
import type { WantedDivision } from './divisionEdits'
import type { Invitation, Invitations } from './invitations'
import type { Listing } from './publishing'
import type { TeamReview } from './recaps'
import type { TradeCoach } from './tradeCoach'
import type { Trade, TradeOffer } from './trades'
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
import type { WaiverIdea, WaiverQuestion } from './waiverIdeas'
import type { WaiverClaim } from './waivers'

interface TradeAct extends TeamAct {
  readonly tradeId: string
}

/** An unknown league or team throws a LeagueRuleError. */
export interface LeagueReads {
  readonly people: readonly Person[]
  readonly all: readonly League[]
  readonly person: (userId: string) => Person | undefined
  readonly league: (leagueId: string) => League
  readonly team: (leagueId: string, teamId: string) => LeagueTeam
  /** All version-2 settings, those that follow from the league's other fields too. */
  readonly settings: (leagueId: string) => Record<string, unknown>
  /** In the user's own order. */
  readonly leaguesOf: (userId: string) => League[]
  readonly teamOf: (leagueId: string, userId: string) => LeagueTeam | undefined
  readonly roster: (leagueId: string, teamId: string, week: number) => RosterEntry[]
  readonly ownerOf: (leagueId: string, playerId: string, week?: number) => string | null
  readonly playerPoints: (leagueId: string, playerId: string, week: number) => number
  readonly projectedPlayerPoints: (leagueId: string, playerId: string, week: number) => number
  /** Player id → his points of the season so far, and what the whole season should bring him. */
  readonly seasonPoints: (leagueId: string) => ReadonlyMap<string, number>
  readonly projectedSeasonPoints: (leagueId: string) => ReadonlyMap<string, number>
  /** The starters' points so far. */
  readonly points: (leagueId: string, teamId: string, week: number) => number
  readonly projectedPoints: (leagueId: string, teamId: string, week: number) => number
  /** What the best lineup would add to them; null where the league doesn't set lineups. */
  readonly lineupGain: (leagueId: string, teamId: string, week: number) => number | null
  /** A team's bench, in the order in which it steps in. */
  readonly backups: (leagueId: string, teamId: string, week: number) => string[]
  /** What the real clubs gain and allow. */
  readonly clubFigures: ClubFigures
  readonly teamReview: (leagueId: string, teamId: string, week: number) => TeamReview
  /**
   * Those of the playoffs are known once their teams are. `isForced` guesses them before the
   * playoffs, and during them also gives those that still wait for their teams.
   */
  readonly matchups: (leagueId: string, week: number, isForced?: boolean) => Matchup[]
  readonly standings: (leagueId: string) => Standing[]
  /** Player ids, best first, that the league's positions allow and no team owns. */
  readonly freeAgents: (leagueId: string, week: number) => string[]
  /** The pending ones of a team stand in the order in which they will be tried. */
  readonly waiverClaims: (leagueId: string) => readonly WaiverClaim[]
  /** Offers that wait for an answer, and accepted trades under review. */
  readonly trades: (leagueId: string) => readonly Trade[]
  /** Team id → the picks of the next draft that it holds; empty where teams keep no players. */
  readonly draftPicks: (leagueId: string) => Readonly<Record<string, readonly DraftPick[]>>
  /** Trades that would help a team and its partner, the best first. */
  readonly tradeAdvice: (leagueId: string, teamId: string) => ReturnType<TradeCoach>
  /** What a team would gain with players whom it could add. */
  readonly waiverAdvice: (
    leagueId: string,
    teamId: string,
    question: WaiverQuestion,
  ) => readonly WaiverIdea[]
}

export interface TeamChoices {
  readonly chooseAlerts: (act: TeamAct & { alertIds: readonly string[] }) => void
  /** Takes the place of the players watched before. */
  readonly watchPlayers: (act: TeamAct & { playerIds: readonly string[] }) => void
  /** Null leaves the lineup to the manager. */
  readonly chooseLineupMode: (act: TeamAct & { mode: LineupMode | null }) => void
  /** Whoever isn't named stays behind the others. */
  readonly orderBackups: (act: TeamAct & { week: number; playerIds: readonly string[] }) => void
}

/** Each throws a LeagueRuleError when a rule forbids it, and then changes nothing. */
export interface LeagueChanges extends TeamChoices {
  /** Makes somebody with a new account known to the game. */
  readonly enrol: (newcomer: Pick<Person, 'gigyaUID' | 'name' | 'email'>) => Person
  readonly renameTeam: (act: TeamAct & { name?: string; imageUrl?: string }) => LeagueTeam
  /** Player id → roster slot id; the moves count together, so a swap is two of them. */
  readonly movePlayers: (
    act: TeamAct & { week: number; moves: Readonly<Record<string, string>> },
  ) => LeagueTeam
  readonly optimizeLineup: (act: TeamAct & { week: number }) => LeagueTeam
  readonly addPlayer: (
    act: TeamAct & { addPlayerId: string; dropPlayerIds?: readonly string[] },
  ) => LeagueTeam
  readonly dropPlayer: (act: TeamAct & { dropPlayerId: string }) => LeagueTeam
  /** For a player on waivers; the claim is decided when his waiver period ends. */
  readonly claimPlayer: (
    act: TeamAct & Pick<WaiverClaim, 'addPlayerId' | 'budget' | 'dropPlayerId'>,
  ) => void
  readonly withdrawClaim: (act: TeamAct & { claimId: string }) => void
  readonly changeOffer: (act: TeamAct & { claimId: string; budget: number }) => void
  readonly orderClaims: (act: TeamAct & { claimIds: readonly string[] }) => void
  /** Only the commissioner and his helpers approve and veto. */
  readonly proposeTrade: (act: TeamAct & TradeOffer) => void
  readonly acceptTrade: (act: TradeAct & { dropPlayerIds: readonly string[] }) => void
  readonly rejectTrade: (act: TradeAct) => void
  readonly cancelTrade: (act: TradeAct) => void
  readonly voteAgainstTrade: (act: TradeAct) => void
  readonly approveTrade: (act: Omit<TradeAct, 'teamId'>) => void
  readonly vetoTrade: (act: Omit<TradeAct, 'teamId'>) => void
  /** Decides the claims and trades whose time has come. */
  readonly settle: () => void
  readonly postMessage: (act: {
    leagueId: string
    userId: string
    body: string
    parentId?: string
  }) => FeedItem
  readonly orderLeagues: (userId: string, leagueIds: readonly string[]) => void
}

/** How somebody comes by a team. */
export interface Registration {
  readonly createLeague: (act: {
    userId: string
    name: string
    /** The league continues from last season. Its name may break today's rules for names. */
    isRenewed?: boolean
    password?: string
    teamName?: string
    maxTeams?: number
    wantsMail?: boolean
  }) => League
  /** A private league asks for its password, or for the code of an invitation to a team. */
  readonly joinLeague: (act: {
    leagueId: string
    userId: string
    inviteCode?: string | undefined
    password?: string | undefined
    /** A team without a manager, which then is his. */
    teamId?: string | undefined
    teamName?: string | undefined
    wantsMail?: boolean
  }) => League
  /** A place in the next automatic draft. */
  readonly createAutopick: (userId: string) => { readonly id: string }
  /** Asks the commissioner of a league for a place in it. */
  readonly applyToLeague: (act: { leagueId: string; userId: string; note: string }) => void
}

/** What only the commissioner and his helpers decide. */
export interface CommissionerChanges {
  /** By the names that requests use. All of them count, or none when one is refused. */
  readonly editSettings: (
    act: Omit<TeamAct, 'teamId'> & { edits: ReadonlyMap<string, string> },
  ) => League
  readonly publishLeague: (act: Omit<TeamAct, 'teamId'> & Listing) => League
  readonly deleteLeague: (act: Omit<TeamAct, 'teamId'>) => void
  /** All of them anew; every team and every free place has to be in one. */
  readonly editDivisions: (
    act: Omit<TeamAct, 'teamId'> & { divisions: readonly WantedDivision[] },
  ) => void
  readonly removeTeams: (act: Omit<TeamAct, 'teamId'> & { teamIds: readonly string[] }) => void
  readonly removeManager: (act: TeamAct & { managerUserId: string }) => void
  readonly inviteManager: (act: TeamAct & Pick<Invitation, 'email' | 'role'>) => void
}

export interface Leagues extends LeagueReads, LeagueChanges, CommissionerChanges, Registration {
  readonly drafts: Drafts
  readonly applications: Pick<Applications, 'all'>
  readonly autopicks: Omit<Autopicks, 'next'>
  readonly invitations: Invitations
  /** What strangers can find and join. */
  readonly listed: () => readonly Listed[]
}
