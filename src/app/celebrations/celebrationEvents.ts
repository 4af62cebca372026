/*
 * Maps the service's event names to the few kinds of celebration that the app tells apart. Weekly
 * events are generated for each week, and the list of known events is taken from the same map, so
 * the two can't drift apart.
 */
import { selfNamed } from '@/config/constants/selfNamed'
import { range } from '@/util/values'

/** Kinds of celebrations. The wins of all weeks are one kind. */
export const groupedCelebration = selfNamed([
  'ALL',
  'LEAGUE_CHAMPION',
  'LEAGUE_REG',
  'WEEK_INACTIVE_LOSS',
  'WEEK_LOSS',
  'MADE_PLAYOFFS',
  'TEAM_REG',
  'WEEK_WIN',
])

export type CelebrationGroup = keyof typeof groupedCelebration

const LAST_WEEK = 17

/**
 * With "WIN" and "WEEK_WIN", this gives pairs from WIN_WEEK_1 to WIN_WEEK_17, all with the group
 * WEEK_WIN.
 */
const inEveryWeek = (event: string, group: CelebrationGroup) =>
  range(1, LAST_WEEK).map((week): [string, CelebrationGroup] => [`${event}_WEEK_${week}`, group])

const GROUPS: ReadonlyMap<string, CelebrationGroup> = new Map([
  ['ALL', 'ALL'],
  ['LEAGUE_CHAMPION', 'LEAGUE_CHAMPION'],
  ['LEAGUE_REG', 'LEAGUE_REG'],
  ['MADE_PLAYOFFS', 'MADE_PLAYOFFS'],
  ['TEAM_REG', 'TEAM_REG'],
  ...inEveryWeek('WIN', 'WEEK_WIN'),
  ...inEveryWeek('LOSS', 'WEEK_LOSS'),
  ...inEveryWeek('LOSS_INACTIVE', 'WEEK_INACTIVE_LOSS'),
])

/** The celebration service's names of events. */
export const celebrationEvents = selfNamed([...GROUPS.keys()])

/**
 * Unknown events fall back to "ALL", for instance WIN_WEEK_18, which is past the last week.
 */
export const getGroupedCelebrationType = ({
  celebrationEventType,
}: {
  readonly celebrationEventType: string
}): CelebrationGroup => GROUPS.get(celebrationEventType) ?? 'ALL'
