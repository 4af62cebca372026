/*
 * Tells for each editable rule how a typed value becomes part of the rules, how the feed reads it,
 * and until when it may change. An editor gets the rules so far and returns only the parts that
 * change; it doesn't write to the league, and it throws if a value isn't allowed. Simple rules
 * share the editor from `kept`, which goes by the rule's range or options, while `EDITORS` holds
 * those that need more. Both kinds and the points for each statistic form one map, whose order is
 * the order in which edits take effect.
 */
import type { Season } from '../../season/types'
import { autoDraftTime, draftTimes } from '../drafts/draftTimes'
import { LeagueRuleError } from '../LeagueRuleError'
import { checkName } from '../names'
import { checkPassword } from '../publishing'
import { rosterSize } from '../rosters/lineups'
import { STATS } from '../stats'
import { managedTeams } from '../turnout'
import type { ChangeName, League } from '../types'
import type { Rule } from './rules/rule'
import { RULE_NAMES, RULES, type RuleName, type RuleWith } from './rules/ruleTable'
import type { SettingOptions } from './settingOptions'
import { type LeagueSettings, lastKeeperDay, playoffPlanOf, playoffSettingOf } from './settings'

/** The parts of a league that change when its commissioner edits the settings. */
export type Rules = Pick<
  League,
  'calendar' | 'draftAt' | 'maxTeams' | 'name' | 'password' | 'scoring' | 'settings'
>

/**
 * What an editor may look at besides the rules so far. `league` is still as it was before the
 * request, so comparing it with the rules shows what earlier edits did.
 */
export interface EditDesk {
  readonly season: Season
  readonly league: League
  readonly options: SettingOptions
  /** All edits of the request. */
  readonly edits: ReadonlyMap<ChangeName, string>
}

interface Editor {
  /** Returns what changes in the rules; throws if the value isn't allowed. */
  readonly edit: (rules: Rules, value: string, desk: EditDesk) => Partial<Rules>
  /** The value for the league's feed; if missing, the feed doesn't report changes. */
  readonly read?: (rules: Rules) => unknown
}
type Edit = Editor['edit']

interface Stage {
  readonly isOver: (league: League) => boolean
  readonly message: string
}

const STAGES: Readonly<Record<NonNullable<Rule['editable']>, Stage>> = {
  always: { isOver: () => false, message: '' },
  beforeDraft: {
    // Closes as soon as the draft begins, not when it is finished.
    isOver: ({ hasDraftBegun }) => hasDraftBegun,
    message: 'This can only be changed before the draft.',
  },
  beforePlayoffs: {
    isOver: ({ phase }) => phase === 'playoffs' || phase === 'finished',
    message: 'This can only be changed before the playoffs.',
  },
  beforeEnd: {
    isOver: ({ phase }) => phase === 'finished',
    message: 'This league’s season is over.',
  },
}

const LONGEST_NOTE = 2000
const HIGHEST_BUDGET = 1000

/**
 * `judge` keeps only the message of a refusal and files it under the id of the edit, so the id
 * given here needn't name the setting.
 */
const refuse = (message: string) => new LeagueRuleError('setting', message)

/**
 * Makes a new object instead of writing into `settings`, which may still be the league's own; a
 * refused request would otherwise leave its marks there.
 */
const set = ({ settings }: Rules, name: keyof LeagueSettings, value: boolean | string) => ({
  settings: { ...settings, [name]: value },
})

const toAmount = (value: string, [least, most]: readonly [number, number]) => {
  const typed = Number(value)
  // `Number` turns an empty string into 0, so blank input is ruled out first. What is kept is the
  // number's plain form: '050' becomes '50'.
  if (value.trim() && Number.isInteger(typed) && typed >= least && typed <= most) {
    return String(typed)
  }
  throw refuse(`Use a whole number from ${least} to ${most}.`)
}

/** The value, if the rule's `range` or its options allow it. */
const allowed = (name: RuleName, value: string, { options }: EditDesk) => {
  const { range } = RULES[name]
  if (range) return toAmount(value, range)
  // `hasOwn` keeps names that every object inherits, such as 'constructor', from passing as
  // options.
  if (Object.hasOwn(options[name]?.options ?? {}, value)) return value
  throw refuse(`"${value}" isn’t an option.`)
}

/** Rules that are kept in the league's `settings`. */
type KeptRule = RuleWith<'initial'>

const kept = (
  name: KeptRule,
  toValue = (value: string, desk: EditDesk) => allowed(name, value, desk),
): Editor => ({
  edit: (rules, value, desk) => set(rules, name, toValue(value, desk)),
  read: ({ settings }) => settings[name],
})

const isOn = (value: string) => value === '1' || value === 'true'
/**
 * Flags are kept either as booleans or as '1' and '0', so both forms of yes count.
 */
const yesOrNo = (value: unknown) => (value === true || value === '1' ? 'Yes' : 'No')

const flag = (
  setting: 'isAutoActivate' | 'isMembersInvite' | 'viewable',
  toValue: (isOn: boolean) => boolean | string = (on) => on,
): Editor => ({
  edit: (rules, value) => set(rules, setting, toValue(isOn(value))),
  read: ({ settings }) => yesOrNo(settings[setting]),
})

const pointType = (rule: 'countsFractions' | 'countsNegatives'): Editor => ({
  edit: ({ scoring }, value) => ({ scoring: { ...scoring, [rule]: isOn(value) } }),
  read: ({ scoring }) => yesOrNo(scoring[rule]),
})

const RANGES = { yards_per_point: [0, 1000], points: [-100, 100] } as const

const pointsFor = ({ id, name, scoringType }: (typeof STATS)[number]): Editor => ({
  edit: ({ scoring }, value) => {
    const typed = Number(value)
    const [least, most] = RANGES[scoringType]
    if (Number.isFinite(typed) && typed >= least && typed <= most) {
      // A value of 0 takes the statistic out of the rules, and `read` gives 0 for one that is
      // missing, so both ways of scoring nothing look the same in the feed.
      const { [id]: _held, ...others } = scoring.values
      const values = typed === 0 ? others : { ...others, [id]: typed }
      return { scoring: { ...scoring, values } }
    }
    throw refuse(`"${name}" must be a number from ${least} to ${most}.`)
  },
  read: ({ scoring }) => scoring.values[id] ?? 0,
})

const editMaxTeams: Edit = (_, value, desk) => {
  const maxTeams = Number(allowed('maxTeams', value, desk))
  const { length: managed } = managedTeams(desk.league)
  if (maxTeams >= managed) return { maxTeams }
  throw refuse(`${managed} managers have already joined. Choose at least that many teams.`)
}

const editStartWeek: Edit = ({ calendar }, value, desk) => {
  const { season } = desk
  const current = season.currentWeek()
  // The form may have been open since before the first game.
  if (value === String(current) && season.week(current).hasStarted) {
    throw refuse(`The games of Week ${current} have already begun.`)
  }
  return { calendar: { ...calendar, startWeek: Number(allowed('startWeek', value, desk)) } }
}

const editPlayoffs: Edit = ({ calendar, settings }, value, desk) => {
  // Goes by the length of matchups in the rules so far, so an edit of `playoffSegmentSize` has to
  // be applied earlier.
  const plan = allowed(playoffSettingOf(settings.playoffSegmentSize), value, desk)
  // '15-16-4' ends the regular season with week 14 and the season with week 16. An empty plan
  // starts the playoffs after the last week, so the regular season lasts until then and no team is
  // in the playoffs.
  const [first = calendar.endWeek + 1, endWeek = calendar.endWeek, playoffTeams = 0] = plan
    ? plan.split('-').map(Number)
    : []
  return { calendar: { ...calendar, regularSeasonEndWeek: first - 1, endWeek, playoffTeams } }
}

// An offline draft has no time in the app.
const editDraftType: Edit = (rules, value, desk) => ({
  ...set(rules, 'draftType', allowed('draftType', value, desk)),
  ...(value === 'offline' && { draftAt: null }),
})

const editDraftTime: Edit = ({ draftAt }, value, { edits, season }) => {
  // An automatic draft has a date but no time.
  if (value === '') return edits.get('draftDate') ? {} : { draftAt: null }
  // Compares moments, not strings, so another notation of an offered time fits, too. Text that
  // isn't a date becomes NaN, which equals nothing and is refused. The present time may stay even
  // when it is no longer offered.
  const time = Date.parse(value)
  const isOffered = draftTimes(season.now()).live.some((offered) => Date.parse(offered) === time)
  if (isOffered || time === draftAt) return { draftAt: time }
  throw refuse('Choose another time for the draft.')
}

/** The date of a live draft is part of its time. */
const editDraftDay: Edit = ({ draftAt, settings }, day, { edits, league, season }) => {
  // If the request has a time, the editor of the time sets the draft, and the day is ignored here.
  if (edits.get('draftDateAndTime') || edits.get('draftTime')) return {}
  if (day === '') return { draftAt: null }
  if (settings.draftType !== 'auto') throw refuse('Choose a draft time, too.')
  if (draftTimes(season.now()).auto.includes(day)) return { draftAt: autoDraftTime(day) }
  // A day that is no longer offered may stay if the draft was automatic before the request. After
  // a change from another type, `draftAt` could hold a time that was chosen for that type.
  const isHeld = draftAt !== null && new Date(draftAt).toISOString().startsWith(day)
  if (isHeld && league.settings.draftType === 'auto') return {}
  throw refuse('Choose another day for the draft.')
}

const draftTimeFormat = new Intl.DateTimeFormat('en-US', {
  day: 'numeric',
  hour: 'numeric',
  minute: '2-digit',
  month: 'short',
  timeZone: 'America/New_York',
  timeZoneName: 'short',
})

/**
 * Only `draftDate` reads the time. The two editors of the time have no `read`, so a new draft time
 * is one change in the feed, not three.
 */
const readDraftTime = ({ draftAt }: Rules) => (draftAt ? draftTimeFormat.format(draftAt) : '')

/** Editors of rules that aren't kept in `settings`, or whose row in `RULES` isn't enough. */
const EDITORS: Readonly<
  Record<Exclude<RuleWith<'editable'>, KeptRule>, Editor> & Partial<Record<RuleName, Editor>>
> = {
  leagueName: {
    // An existing name may be longer than is allowed now.
    edit: ({ name }, value) => (value === name ? {} : { name: checkName(value, 'league') }),
    read: ({ name }) => name,
  },
  leaguePassword: { edit: (_, value) => ({ password: checkPassword(value) }) },
  autoActivate: flag('isAutoActivate'),
  membersInvite: flag('isMembersInvite'),
  viewable: flag('viewable', (on) => (on ? '1' : '0')),
  maxTeams: { edit: editMaxTeams, read: ({ maxTeams }) => maxTeams },
  startWeek: { edit: editStartWeek, read: ({ calendar }) => calendar.startWeek },

  draftType: { edit: editDraftType, read: ({ settings }) => settings.draftType },
  draftDate: { edit: editDraftDay, read: readDraftTime },
  draftTime: { edit: editDraftTime },
  draftDateAndTime: { edit: editDraftTime },
  auctionBudget: kept('auctionBudget', (value, { league }) => {
    const least = rosterSize(league)
    // With 15 roster spots '12' is refused with this reason, while '2000' and blank input get the
    // message about the range.
    if (value.trim() && Number(value) < least) {
      throw refuse(`Each team needs at least $${least}: $1 for every roster spot.`)
    }
    return toAmount(value, [least, HIGHEST_BUDGET])
  }),
  keeperLockDate: {
    ...kept('keeperLockDate'),
    edit: (rules, day, { league: { isDrafted } }) => {
      const isDay = /^\d{4}-\d\d-\d\d$/.test(day) && Number.isFinite(Date.parse(day))
      // ISO dates can be compared as strings. Without a draft date the last day is empty, and the
      // day is compared with itself, so it passes.
      const isInTime = day <= (lastKeeperDay({ ...rules, isDrafted }) || day)
      if (day === '' || (isDay && isInTime)) return set(rules, 'keeperLockDate', day)
      throw refuse('Choose a keeper lock date before the next draft.')
    },
  },
  keeperLmNote: {
    edit: (rules, note) => {
      if (note.length <= LONGEST_NOTE) return set(rules, 'keeperLmNote', note)
      throw refuse(`Use up to ${LONGEST_NOTE} characters for your note.`)
    },
    // The feed shows only the beginning of the note.
    read: ({ settings }) => settings.keeperLmNote.slice(0, 80),
  },

  playoffWeeksAndNumTeams: { edit: editPlayoffs, read: (rules) => playoffPlanOf(rules).plan },
  fractionalPts: pointType('countsFractions'),
  negativePts: pointType('countsNegatives'),
}

const isKept = (name: RuleName): name is KeptRule => RULES[name].initial !== undefined

type Editable = Editor & { readonly until: Stage }

/**
 * An entry in `EDITORS` goes before the shared editor. A rule gets into the map only if its row
 * says until when it can be edited and one of the two editors exists.
 */
const editables = RULE_NAMES.flatMap((name): (readonly [ChangeName, Editable])[] => {
  const { editable } = RULES[name]
  const editor = EDITORS[name] ?? (isKept(name) ? kept(name) : undefined)
  return editable && editor ? [[name, { ...editor, until: STAGES[editable] }]] : []
})

/** Editable rules and the points for each statistic, in the order in which edits are applied. */
export const EDITABLE_SETTINGS: ReadonlyMap<ChangeName, Editable> = new Map([
  ...editables,
  ...STATS.map(
    (stat) => [`stat_${stat.id}`, { ...pointsFor(stat), until: STAGES.beforePlayoffs }] as const,
  ),
])

const names: ReadonlySet<string> = new Set(EDITABLE_SETTINGS.keys())

export const isEditable = (name: string): name is ChangeName => names.has(name)
