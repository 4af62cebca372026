/** Roster slot id → how many of it a lineup has. */
export type SlotCounts = Readonly<Record<string, number>>

/** How a lineup sets itself before the games: backups step in, or the best ones start. */
export type LineupMode = 'auto_swap_inactives' | 'auto_optimize_lineup'

export interface LeagueTeam {
  readonly id: string
  name: string
  /** Empty until the manager picks a picture. */
  imageUrl: string
  /** Empty while the team waits for somebody to take it over. */
  ownerUserId: string
  coManagerUserIds: string[]
  /** Its manager hears of the league by e-mail. */
  wantsMail?: boolean
  /** What its managers want to be told on their phones; until they choose, the usual. */
  alertIds?: readonly string[]
  watchedPlayerIds?: readonly string[]
  /** Week → player id → roster slot id. */
  rosters: Record<number, Record<string, string>>
  /** Without one its manager sets the lineup alone. */
  lineupMode?: LineupMode | null
  /** Who steps in first, as the manager has sorted them; they may have left the bench since. */
  backupPlayerIds?: readonly string[]
  /** When the best lineup was last set for the team, by its manager or by the service. */
  optimizedAt: number | null
  waiverPriority: number
  waiverBudget: number
  divisionId: string
}

export interface Division {
  readonly id: string
  readonly name: string
}

export interface Matchup {
  readonly id: string
  readonly week: number
  /** Whose points decide it together: two of them in some playoffs. */
  readonly weeks: readonly number[]
  /** Both are empty until the playoffs' round before is over. */
  readonly homeTeamId: string
  /** Empty alone where the other team has a bye. */
  readonly awayTeamId: string
  /** Both null outside the playoffs. */
  readonly bracketType: 'championship' | 'consolation' | null
  readonly bracketTitle: string | null
}

/** A turn in the next draft. */
export interface DraftPick {
  readonly id: string
  readonly season: string
  readonly round: number
  /** Whose turn it was before anybody traded it. */
  readonly teamId: string
}

/** What one team gives in a trade, and whom it drops to have room. */
export interface TradeSide {
  readonly teamId: string
  readonly playerIds: readonly string[]
  readonly draftPicks: readonly DraftPick[]
  readonly dropPlayerIds: readonly string[]
}

export interface AgreedTrade {
  readonly trader: TradeSide
  readonly tradee: TradeSide
  /** The league has stopped it, so nobody has changed teams. */
  readonly isVetoed: boolean
}

/** What somebody has changed in a league's settings, in the backend's own words. */
export interface SettingChange {
  readonly setting: string
  readonly from: string
  readonly to: string
}

export interface FeedItem {
  readonly id: string
  /** An "add" with a `dropPlayerId` is one move. */
  readonly kind: 'message' | 'add' | 'drop' | 'trade' | 'waiver' | 'setting' | 'notice'
  readonly at: number
  readonly week: number
  readonly userId: string | null
  /** Null when the game's operator has done it. */
  readonly teamId: string | null
  readonly body: string
  /** Every player whom the item names. */
  readonly playerIds: readonly string[]
  readonly addPlayerId: string | null
  readonly dropPlayerId: string | null
  /** What the winner of a claim has paid, in a league with budgets. */
  readonly waiverBudget: number | null
  readonly trade: AgreedTrade | null
  readonly change: SettingChange | null
  /** The message that this one answers. */
  readonly parentId: string | null
}

export type LeaguePhase = 'predraft' | 'draft' | 'inseason' | 'playoffs' | 'finished'

export interface LeagueCalendar {
  readonly startWeek: number
  readonly regularSeasonEndWeek: number
  /** Equal to `regularSeasonEndWeek` in a league without playoffs. */
  readonly endWeek: number
  readonly playoffTeams: number
}

/** How a league counts what players do. */
export interface ScoringRules {
  /** Stat id → points for one of it, or yards for a point (`scoringType` in the statistics table). */
  readonly values: Readonly<Record<string, number>>
  /** Yardage counts to the hundredth of a point. */
  readonly countsFractions: boolean
  /** Yardage can cost points. */
  readonly countsNegatives: boolean
}

export interface League {
  readonly id: string
  name: string
  /** Follows from the draft, the calendar and the clock. */
  readonly phase: LeaguePhase
  readonly type: 'private' | 'public'
  /** The commissioner; null in a league that the service runs. */
  readonly ownerUserId: string | null
  readonly managerUserIds: string[]
  maxTeams: number
  readonly teams: LeagueTeam[]
  /** One at least. */
  divisions: readonly Division[]
  /** Team id → division id, once the commissioner has dealt the teams out; free places too. */
  placeDivisions: Readonly<Record<string, string>>
  /** Their numbers aren't given out again. */
  removedTeamIds: readonly string[]
  /** The regular season's; `Leagues.matchups` adds the playoffs'. */
  readonly matchups: Matchup[]
  /** Oldest first. */
  readonly feed: FeedItem[]
  calendar: LeagueCalendar
  /** Version-2 setting name → value, as the backend sends them. */
  settings: Record<string, unknown>
  slots: SlotCounts
  scoring: ScoringRules
  /** What lets somebody join a private league. */
  password: string | null
  draftAt: number | null
  isDrafted: boolean
  /** The draft begins when somebody comes who plays. */
  readonly isAlwaysDrafting?: boolean | undefined
  /** It has played last season, too, so that its teams can keep players. */
  readonly isRenewed?: boolean | undefined
  /** In the order in which they were picked. */
  draftedPlayerIds: readonly string[]
  /** Player id → when he can be added without a claim. */
  readonly waivers: Record<string, number>
}

/** One player of a team's roster. */
export interface RosterEntry {
  readonly slotId: string
  readonly playerId: string
  /** False from the player's kickoff on. */
  readonly isEditable: boolean
  /** The player may sit in a reserve place. */
  readonly isReserveStatus: boolean
}

export interface Standing {
  readonly teamId: string
  readonly wins: number
  readonly losses: number
  readonly ties: number
  readonly points: number
  readonly pointsAgainst: number
  /** 1 for the leader, 0 before the first result. */
  readonly rank: number
  readonly divisionRank: number
  /** Places won (or lost, when negative) since the week before. */
  readonly rankChange: number
  /** "W3", "L1" or "" before the first result. */
  readonly streak: string
  /** The final place; 0 until the league has finished. */
  readonly place: number
  /** From the first result on; null in a league without playoffs. */
  readonly playoffSeed: number | null
  readonly playoffBracketType: 'championship' | 'consolation' | null
  readonly addCount: number
  readonly tradeCount: number
}

/** Who acts, and on which team. */
export interface TeamAct {
  readonly leagueId: string
  readonly teamId: string
  readonly userId: string
}
