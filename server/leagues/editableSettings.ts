/*
 * Tells for each setting until when it can be changed, how a value is checked and put into the
 * rules, and how it reads to the league. An `edit` returns just the changed part of the rules or
 * throws; it doesn't write to the league. Its caller has to merge each result before the next
 * entry runs, because later entries read what earlier ones set, such as the draft's type. `rules`
 * is thus the state being edited, while `desk.league` is the league as it is held. The edits don't
 * check `until` themselves.
 */
import type { Season } from '../season/types'
import { autoDraftTime, draftTimes } from './draftTimes'
import { LeagueRuleError } from './LeagueRuleError'
import { rosterSize } from './lineups'
import { checkName } from './names'
import { checkPassword } from './publishing'
import type { SettingOption } from './settingOptions'
import { lastKeeperDay, playoffPlanOf, playoffSettingOf } from './settings'
import { STATS } from './stats'
import type { League } from './types'

/** What the settings tell of a league. */
export type Rules = Pick<
  League,
  'calendar' | 'draftAt' | 'maxTeams' | 'name' | 'password' | 'scoring' | 'settings'
>

export interface EditDesk {
  readonly season: Season
  readonly league: League
  readonly options: Readonly<Record<string, SettingOption>>
  /** Everything that is edited together, by name. */
  readonly edits: ReadonlyMap<string, string>
}

interface Editable {
  readonly until: Stage
  /** Puts a value into the rules, or throws what is wrong with it. */
  readonly edit: (rules: Rules, value: string, desk: EditDesk) => Partial<Rules>
  /** How the value reads to the league; null where another setting speaks for it. */
  readonly read: ((rules: Rules) => unknown) | null
}
type Edit = Editable['edit']

/**
 * A stretch of the season in which a setting is open. The message is for those who come too late.
 */
interface Stage {
  readonly isOver: (league: League) => boolean
  readonly message: string
}

const ALWAYS: Stage = { isOver: () => false, message: '' }
const BEFORE_DRAFT: Stage = {
  isOver: ({ phase }) => phase !== 'predraft',
  message: 'This can only be changed before the draft.',
}
const IN_SEASON: Stage = {
  isOver: ({ phase }) => phase === 'finished',
  message: "This league's season is over.",
}
const BEFORE_PLAYOFFS: Stage = {
  isOver: ({ phase }) => phase === 'playoffs' || phase === 'finished',
  message: 'This can only be changed before the playoffs.',
}

const LONGEST_NOTE = 2000

const refuse = (message: string) => new LeagueRuleError('setting', message)

/**
 * Copies the settings instead of changing them, so that an edit refused later leaves no trace. The
 * copy is complete because merging replaces `settings` as a whole.
 */
const set = ({ settings }: Rules, name: string, value: unknown) => ({
  settings: { ...settings, [name]: value },
})

const checkChoice = (name: string, value: string, { options }: EditDesk) => {
  // Looks at own keys alone; otherwise inherited names such as "constructor" would pass as
  // choices. A setting without options refuses any value.
  if (Object.hasOwn(options[name]?.options ?? {}, value)) return
  throw refuse(`"${value}" is no choice.`)
}

type Entry = readonly [name: string, editable: Editable]

/** Settings of which the league holds nothing but the value. */
const plain =
  (until: Stage, toValue: (name: string, value: string, desk: EditDesk) => string) =>
  (name: string): Entry => [
    name,
    {
      until,
      edit: (rules, value, desk) => set(rules, name, toValue(name, value, desk)),
      read: ({ settings }) => settings[name],
    },
  ]

const choices = (until: Stage, ...names: string[]) =>
  names.map(
    plain(until, (name, value, desk) => {
      checkChoice(name, value, desk)
      return value
    }),
  )

/**
 * Returns the number in its plain form, so "015" is held as "15". Both limits are allowed. Blank
 * text needs its own test because `Number` turns it into 0.
 */
const toAmount = (value: string, [least, most]: readonly [number, number]) => {
  const typed = Number(value)
  if (value.trim() && Number.isInteger(typed) && typed >= least && typed <= most) {
    return String(typed)
  }
  throw refuse(`Use a whole number from ${least} to ${most}.`)
}

const amount = (until: Stage, name: string, range: readonly [number, number]) =>
  plain(until, (_, value) => toAmount(value, range))(name)

/**
 * Anything but these two values switches a flag off.
 */
const isOn = (value: string) => value === '1' || value === 'true'
/**
 * Flags are held as booleans or, like `viewable`, as "1" and "0"; both have to read the same.
 */
const yesOrNo = (value: unknown) => (value === true || value === '1' ? 'Yes' : 'No')

const flag = (
  name: string,
  setting: string,
  toValue: (isOn: boolean) => unknown = (on) => on,
): Entry => [
  name,
  {
    until: ALWAYS,
    edit: (rules, value) => set(rules, setting, toValue(isOn(value))),
    read: ({ settings }) => yesOrNo(settings[setting]),
  },
]

const pointType = (name: string, rule: 'countsFractions' | 'countsNegatives'): Entry => [
  name,
  {
    until: BEFORE_PLAYOFFS,
    edit: ({ scoring }, value) => ({ scoring: { ...scoring, [rule]: isOn(value) } }),
    read: ({ scoring }) => yesOrNo(scoring[rule]),
  },
]

/**
 * By a stat's `scoringType`. Points can be negative, as a penalty; yards per point can't.
 */
const RANGES = { yards_per_point: [0, 1000], points: [-100, 100] } as const

const worth = ({ id, name, scoringType }: (typeof STATS)[number]): Entry => [
  `stat_${id}`,
  {
    until: BEFORE_PLAYOFFS,
    edit: ({ scoring }, value) => {
      const typed = Number(value)
      const [least, most] = RANGES[scoringType]
      if (Number.isFinite(typed) && typed >= least && typed <= most) {
        const { [id]: _held, ...others } = scoring.values
        // A stat worth nothing has no entry at all: "0" removes the one it had, and `read` gives 0
        // for it again. Fractions such as "0.5" are fine here, unlike in `toAmount`.
        const values = typed === 0 ? others : { ...others, [id]: typed }
        return { scoring: { ...scoring, values } }
      }
      throw refuse(`"${name}" must be a number from ${least} to ${most}.`)
    },
    read: ({ scoring }) => scoring.values[id] ?? 0,
  },
]

const editMaxTeams: Edit = (_, value, desk) => {
  checkChoice('maxTeams', value, desk)
  const { teams } = desk.league
  // Open places can go, but teams can't: with 8 teams, 8 is accepted and 6 is refused.
  if (Number(value) >= teams.length) return { maxTeams: Number(value) }
  throw refuse(`${teams.length} managers have joined already.`)
}

const editStartWeek: Edit = ({ calendar }, value, desk) => {
  checkChoice('startWeek', value, desk)
  return { calendar: { ...calendar, startWeek: Number(value) } }
}

const editPlayoffs: Edit = ({ calendar, settings }, plan, desk) => {
  // The choices depend on the length of a playoff round, so `playoffSegmentSize` has to be edited
  // first.
  checkChoice(playoffSettingOf(settings.playoffSegmentSize), plan, desk)
  // A plan reads first week, last week, teams: "15-17-6" ends the regular season in week 14 and
  // the playoffs of 6 teams in week 17. An empty plan keeps `endWeek` and makes the regular season
  // last until then, with 0 playoff teams.
  const [first = calendar.endWeek + 1, endWeek = calendar.endWeek, playoffTeams = 0] = plan
    ? plan.split('-').map(Number)
    : []
  return { calendar: { ...calendar, regularSeasonEndWeek: first - 1, endWeek, playoffTeams } }
}

/** An offline draft is held wherever the managers meet, at a time of their own. */
const editDraftType: Edit = (rules, value, desk) => {
  checkChoice('draftType', value, desk)
  // The old time has to go too, or the league would still have a draft date in the app.
  return { ...set(rules, 'draftType', value), ...(value === 'offline' && { draftAt: null }) }
}

const editDraftTime: Edit = ({ draftAt }, value, { edits, season }) => {
  // An automatic draft has a day alone.
  if (value === '') return edits.get('draftDate') ? {} : { draftAt: null }
  const time = Date.parse(value)
  // Times are compared as moments, so another way to write the same one passes. Unreadable text
  // becomes NaN, which equals nothing and is refused.
  const isOffered = draftTimes(season.now()).live.some((offered) => Date.parse(offered) === time)
  // The offer starts with tomorrow. A league whose draft is nearer can still send its present time
  // along with other edits.
  if (isOffered || time === draftAt) return { draftAt: time }
  throw refuse('Choose another time for the draft.')
}

/** The day of a live draft comes with its time, which tells both. */
const editDraftDay: Edit = ({ draftAt, settings }, day, { edits, league, season }) => {
  if (edits.get('draftDateAndTime') || edits.get('draftTime')) return {}
  if (day === '') return { draftAt: null }
  // This is the type after the edit, as `draftType` stands earlier in the map.
  if (settings.draftType !== 'auto') throw refuse('Choose a time for the draft, too.')
  if (draftTimes(season.now()).auto.includes(day)) return { draftAt: autoDraftTime(day) }
  // Days are compared in UTC. 3:00 in Los Angeles is 10:00 or 11:00 there, so an automatic draft
  // keeps its day.
  const isHeld = draftAt !== null && new Date(draftAt).toISOString().startsWith(day)
  // The held league must have been automatic before, too. One that has just switched from a live
  // draft would otherwise keep the hour of that draft.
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
 * Speaks for all three draft entries, so a new time is told once.
 */
const readDraftTime = ({ draftAt }: Rules) => (draftAt ? draftTimeFormat.format(draftAt) : '')

/** By the names that requests use; whatever others depend on stands before them. */
export const EDITABLE_SETTINGS: ReadonlyMap<string, Editable> = new Map([
  [
    'leagueName',
    {
      until: ALWAYS,
      // An older league may keep a name that is too long today.
      edit: ({ name }, value) => (value === name ? {} : { name: checkName(value, 'league') }),
      read: ({ name }) => name,
    },
  ],
  // Nobody reads it in the league's feed.
  [
    'leaguePassword',
    { until: ALWAYS, edit: (_, value) => ({ password: checkPassword(value) }), read: null },
  ],
  flag('autoActivate', 'isAutoActivate'),
  flag('membersInvite', 'isMembersInvite'),
  flag('viewable', 'viewable', (on) => (on ? '1' : '0')),

  ['maxTeams', { until: BEFORE_DRAFT, edit: editMaxTeams, read: ({ maxTeams }) => maxTeams }],
  [
    'startWeek',
    { until: BEFORE_DRAFT, edit: editStartWeek, read: ({ calendar }) => calendar.startWeek },
  ],
  [
    'draftType',
    { until: BEFORE_DRAFT, edit: editDraftType, read: ({ settings }) => settings.draftType },
  ],
  ['draftDate', { until: BEFORE_DRAFT, edit: editDraftDay, read: readDraftTime }],
  ['draftTime', { until: BEFORE_DRAFT, edit: editDraftTime, read: null }],
  ['draftDateAndTime', { until: BEFORE_DRAFT, edit: editDraftTime, read: null }],
  ...choices(BEFORE_DRAFT, 'draftFormat', 'draftOrderType', 'draftPickTime'),
  plain(BEFORE_DRAFT, (_, value, { league }) => {
    const budget = toAmount(value, [1, 1000])
    const least = rosterSize(league)
    // With 15 players to a team, "15" is accepted and "14" is refused, even though the range
    // starts at 1.
    if (Number(budget) >= least) return budget
    throw refuse(`Each team needs at least $${least}, a dollar for every player.`)
  })('auctionBudget'),
  amount(BEFORE_DRAFT, 'auctionNominationTime', [5, 300]),
  amount(BEFORE_DRAFT, 'auctionBidInitialTime', [5, 300]),
  amount(BEFORE_DRAFT, 'auctionBidResetTime', [5, 300]),

  ...choices(ALWAYS, 'keeperLockType', 'numKeeperPlayers'),
  plain(ALWAYS, (_, day, { league }) => {
    // Days written year first, with leading zeros, sort as text in the order of time. If there is
    // no last day, the day is compared with itself and passes.
    const isInTime = day <= (lastKeeperDay(league) || day)
    // An empty day is accepted and clears the date.
    if (day === '' || (/^\d{4}-\d\d-\d\d$/.test(day) && isInTime)) return day
    throw refuse('Keepers lock on a day before the next draft.')
  })('keeperLockDate'),
  [
    'keeperLmNote',
    {
      until: ALWAYS,
      edit: (rules, note) => {
        if (note.length <= LONGEST_NOTE) return set(rules, 'keeperLmNote', note)
        throw refuse(`Use at most ${LONGEST_NOTE} characters for the note.`)
      },
      // The feed tells how it begins.
      read: ({ settings }) => String(settings.keeperLmNote).slice(0, 80),
    },
  ],
  ...choices(
    IN_SEASON,
    'draftPickTrades',
    'maxPlayerAddsSeason',
    'maxPlayerAddsWeek',
    'maxPlayerTradesSeason',
    'numTradeReviewDays',
    'numWaiverDays',
    'postDraftWaivers',
    'rosterLockType',
    'standingsTiebreaker',
    'tradeDeadlineDate',
    'tradeReviewType',
    'undroppableList',
    'waiverLock',
    'waiverType',
    'weeklyTiebreaker',
    'weeklyTiesAllowed',
  ),
  amount(IN_SEASON, 'waiverBudget', [0, 1000]),

  ...choices(BEFORE_PLAYOFFS, 'playoffSegmentSize'),
  [
    'playoffWeeksAndNumTeams',
    { until: BEFORE_PLAYOFFS, edit: editPlayoffs, read: (rules) => playoffPlanOf(rules).plan },
  ],
  pointType('fractionalPts', 'countsFractions'),
  pointType('negativePts', 'countsNegatives'),
  ...STATS.map(worth),
])
