import type { GameState } from '@/domain/game/gameSlice'
import type { TextKey } from '@/i18n/TextKey'
import type { LeagueSettings } from '../types'

/** The parts of a request that changes a league's settings. */
export type SettingGroup =
  | 'basicSettings'
  | 'draftSettings'
  | 'rosterSettings'
  | 'scheduleSettings'
  | 'scoringSettings'
  | 'tradeSettings'

/** The topics by which the help groups the rules. */
export type HelpTopic =
  | 'ADDS_DROPS'
  | 'DRAFT'
  | 'KEEPERS'
  | 'LINEUPS'
  | 'PLAYOFFS'
  | 'TEAMS'
  | 'TIES'
  | 'TRADES'
  | 'WAIVERS'

/** Explains a rule, in English only. "(Default: …)" names a choice as the editors do. */
export interface RuleHelp {
  readonly topic: HelpTopic
  /** Paragraphs for commissioners, who can change the rule. */
  readonly commissioner: readonly string[]
  /** Paragraphs for other members. Empty if only commissioners get help on the rule. */
  readonly members: readonly string[]
}

/** Rules that decide whether others have an effect. Some have another type in editors. */
interface Deciding {
  readonly draftFormat: string
  readonly keeperLockType: string
  readonly numKeeperPlayers: number
  readonly numWaiverDays: number | string
  readonly tradeReviewType: string
  readonly waiverType: string
  readonly weeklyTiesAllowed: boolean | number
}

export type Having<Name extends keyof Deciding> = Pick<Deciding, Name>

type ListedTitle<Key = TextKey> = Key extends `leagueRules.leagueSettingsItems.${infer Name}`
  ? Name
  : never

/** A row of the table of rules. Its key is the rule's name in the game's catalogue. */
export interface Rule<Value = boolean | number | string> {
  readonly title: string
  /** Title in the commissioner's tools; default: `title`. */
  readonly titleInTools?: string
  /** Returns the league's value, or the default if it has none. */
  readonly read: (settings: Partial<LeagueSettings>, catalogue?: GameState['settings']) => Value
  readonly unset: Value
  /** Whether the rule can be off. If it is, requests send null. */
  readonly hasNone?: boolean
  /** Part of the request that has the rule. */
  readonly group: SettingGroup
  /** Name in requests; default: the rule's name. */
  readonly sentAs?: string
  /** Whether the rule has an effect; default: always. */
  readonly counts?: (rules: Deciding) => boolean
  /**
   * Title in the league's information, which all members can read: the name of a text in
   * `leagueSettingsItems` (`i18n/en/leagueRules.ts`). Null if the rule isn't listed there.
   */
  readonly listedAs: ListedTitle | null
  /** 'not needed' if the rule's title or the help on another rule explains it. */
  readonly help: RuleHelp | 'not needed'
}

export type RuleRows = Readonly<Record<string, Rule>>
