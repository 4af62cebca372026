/*
 * Describes a fixed set of leagues with hand-picked situations, such as a full one or one whose
 * commissioner accepts nobody. `rulesOfNamed` turns a plan into league rules, with draft times
 * relative to the start of the server. `publishedLeagues.ts` adds the managers and drops a league
 * from the directory once its draft time has come.
 */
import { DAY, MINUTE } from '@/util/durations'
import { uuidOf } from '../../season/random'
import { autoDraftTime, nextDraftTime } from '../drafts/draftTimes'
import { dayOf } from '../newYorkTime'
import { DEFAULT_SETTINGS, type LeagueSettings } from '../settings/settings'
import type { League } from '../types'

/** A league that is in the directory when the server starts, except late in the season. */
export interface NamedLeague {
  /**
   * Also the seed for the league's managers and password, so renaming a league changes both, and
   * two leagues need different names.
   */
  readonly name: string
  readonly note: string
  readonly publishType: 'open' | 'private'
  /**
   * Has to leave room for `teams`, which includes the commissioner's own, and for one more if
   * `nextAfter` is set.
   */
  readonly maxTeams: number
  /** Number of teams when the server starts. */
  readonly teams: number
  /** Time in ms until another team joins; if missing, none does. */
  readonly nextAfter?: number
  /**
   * Replaces single defaults. A note or publish type given here has no effect, since the plan's
   * own fields are applied last.
   */
  readonly settings?: Readonly<Partial<LeagueSettings>>
  /** The applicants that the commissioner accepts; default: most. */
  readonly welcomes?: 'everybody' | 'nobody'
}

export const NAMED_LEAGUES: readonly NamedLeague[] = [
  {
    name: 'Open Road Football',
    note: 'Everyone’s welcome. We draft together and keep it relaxed from there.',
    publishType: 'open',
    maxTeams: 12,
    teams: 7,
  },
  {
    name: 'Knock First',
    note: 'Tell me a bit about yourself, and I’ll let you in.',
    publishType: 'private',
    maxTeams: 10,
    teams: 6,
    welcomes: 'everybody',
  },
  {
    name: 'The Hard Cases',
    note: 'We’re picky. Try your luck.',
    publishType: 'private',
    maxTeams: 10,
    teams: 8,
    welcomes: 'nobody',
  },
  {
    name: 'Standing Room Only',
    note: 'Full for now, but someone always drops out.',
    publishType: 'open',
    maxTeams: 10,
    teams: 10,
  },
  {
    name: 'One Seat Left',
    note: 'First come, first served.',
    publishType: 'open',
    maxTeams: 10,
    teams: 9,
    nextAfter: 10 * MINUTE,
  },
  {
    name: 'Champions Table',
    note: 'Bring your trophy.',
    publishType: 'open',
    maxTeams: 10,
    teams: 5,
    settings: { winnersLeague: '1' },
  },
  {
    name: 'Set and Forget',
    note: 'It’s an autodraft. We just need one more manager.',
    publishType: 'open',
    maxTeams: 8,
    teams: 7,
    settings: { draftType: 'auto' },
  },
]

export const rulesOfNamed = (plan: NamedLeague, openedAt: number, ownerUserId: string) => {
  const { maxTeams, name, note, publishType, settings } = plan
  // An autodraft is set for the day two days after the start; for other drafts, the search for a
  // time begins four days after it.
  const draftAt =
    settings?.draftType === 'auto'
      ? autoDraftTime(dayOf(openedAt + 2 * DAY))
      : nextDraftTime(openedAt + 4 * DAY)
  return {
    ...{ draftAt, maxTeams, name, ownerUserId },
    managerUserIds: [ownerUserId],
    password: uuidOf(`password ${name}`).slice(0, 8),
    settings: { ...DEFAULT_SETTINGS, ...settings, publishNote: note, publishType },
  } satisfies Partial<League>
}
