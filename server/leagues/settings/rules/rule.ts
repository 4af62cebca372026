import type { Season } from '../../../season/types'
import type { Options } from './options'

/** A row of the table of rules. Its key is the rule's name in requests. */
export interface Rule {
  /** Shown in the league's feed and in refusals. */
  readonly title?: string
  /** The value in a new league. Rules that have one are fields of the league's `settings`. */
  readonly initial?: string
  /** The values that commissioners can choose, with their labels. */
  readonly options?: Options | ((season: Season) => Options)
  /** The default option; if missing, `initial`. */
  readonly suggested?: string | ((season: Season) => string)
  /** The lowest and the highest number that can be typed. `options` are then only suggestions. */
  readonly range?: readonly [number, number]
  /** When a commissioner can change the rule; missing if another rule or request changes it. */
  readonly editable?: 'always' | 'beforeDraft' | 'beforePlayoffs' | 'beforeEnd'

  /** The rule's group in requests of the commissioner's tools; missing if it isn't in any. */
  readonly group?:
    | 'basicSettings'
    | 'draftSettings'
    | 'rosterSettings'
    | 'scheduleSettings'
    | 'scoringSettings'
    | 'tradeSettings'
  /** The name in the group, if it differs. */
  readonly sentAs?: string
  /** Whether the tools have a text field for the rule, which also shows why a value is refused. */
  readonly isTyped?: boolean
  /** The title in refusals in the tools. Default: `title`, or none for a text field. */
  readonly titleInTools?: string
}

export type RuleRows = Readonly<Record<string, Rule>>
