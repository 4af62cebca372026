import { HOUR, SECOND } from '@/util/durations'
import { range } from '@/util/values'
import { zoneClock } from '@/util/zoneClock'
import { remember } from '../../season/collections'
import type { Season } from '../../season/types'
import { dayOf, momentOn } from '../newYorkTime'
import { rosterSize } from '../rosters/lineups'
import type { League } from '../types'

const DAYS_AHEAD = 14
/** How long before a live draft its room opens. */
export const ROOM_OPENS_BEFORE = HOUR

/** Hours in New York at which live drafts can begin. */
const HOURS = range(11, 22)

const pacific = zoneClock('America/Los_Angeles')

/** Possible times for live drafts on that day. */
export const liveTimesOn = remember((day: string): readonly string[] =>
  HOURS.map((hour) => new Date(momentOn(day, hour)).toISOString()),
)

/** Possible draft times: days for automatic drafts, hours for live ones. */
export const draftTimes = (now: number) => {
  const auto = range(1, DAYS_AHEAD).map((days) => dayOf(now, days))
  return { auto, live: auto.flatMap(liveTimesOn) }
}

/** The first possible time for a live draft at or after `moment`. */
export const nextDraftTime = (moment: number): number => {
  const times = [0, 1].flatMap((days) => liveTimesOn(dayOf(moment, days)).map(Date.parse))
  return times.find((time) => time >= moment) ?? moment
}

const inWords = new Intl.DateTimeFormat('en-US', {
  ...{ day: 'numeric', hour: 'numeric', minute: '2-digit', month: 'long', weekday: 'long' },
  timeZone: 'America/New_York',
  timeZoneName: 'short',
})

/** Such as "Sunday, October 25 at 7:00 PM EDT". */
export const momentInWords = (moment: number) => inWords.format(moment)

/** How and when a league will draft, as its managers would say it; without a full stop. */
export const draftPlan = ({ draftAt, settings }: Pick<League, 'draftAt' | 'settings'>) => {
  if (settings.draftType === 'offline') return 'We draft outside the app'
  if (draftAt === null) return 'We haven’t set a draft date yet'
  const moment = momentInWords(draftAt)
  return settings.draftType === 'auto'
    ? `Our teams will be drafted automatically on ${moment}`
    : `We draft on ${moment}`
}

/**
 * What e-mails to new managers say about the draft. It is written when an e-mail is sent, and stays the
 * same whenever it is read.
 */
export const draftLine = (league: League) =>
  league.isDrafted
    ? 'We’ve already drafted, so the team comes with its players.'
    : `${draftPlan(league)}.`

type DraftRules = Pick<League, 'calendar' | 'maxTeams' | 'settings' | 'slots'>

/** In ms: how long a draft can take, if every team uses all its time. An automatic one takes none. */
export const longestDraft = ({ maxTeams, settings, slots }: DraftRules) => {
  if (settings.draftType !== 'live') return 0
  const { auctionBidInitialTime, auctionBidResetTime, auctionNominationTime } = settings
  const clocks =
    settings.draftFormat === 'auction'
      ? [auctionNominationTime, auctionBidInitialTime, auctionBidResetTime]
      : [settings.draftPickTime]
  const turn = clocks.reduce((sum, clock) => sum + Number(clock) * SECOND, 0)
  return maxTeams * rosterSize({ slots }) * turn
}

/** The last moment at which the draft can begin and still end before the league's first games. */
export const latestDraft = (season: Season, rules: DraftRules) =>
  season.week(rules.calendar.startWeek).firstKickoff - longestDraft(rules)

const nextHour = (moment: number) => (Math.floor(moment / HOUR) + 1) * HOUR

/** The draft's time; null if the games of the league's first week begin before it. */
export const inTimeFor = (season: Season, startWeek: number, draftAt: number) =>
  draftAt < season.week(startWeek).firstKickoff ? draftAt : null

export const nextDemoDraft = (season: Season, startWeek: number) =>
  inTimeFor(season, startWeek, nextHour(season.now()))

/** When the automatic drafts of that day begin: at 3:00 in Los Angeles. */
export const autoDraftTime = (day: string) =>
  pacific.momentOf(new Date(`${day}T03:00:00Z`)).getTime()
