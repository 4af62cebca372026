import { DAY } from '@/util/durations'
import {
  autoDraftTime,
  draftPlan,
  latestDraft,
  momentInWords,
  nextDemoDraft,
  nextDraftTime,
} from '../leagues/drafts/draftTimes'
import type { Due } from '../leagues/due'
import { addNotice } from '../leagues/feed'
import type { Invitations } from '../leagues/invitations'
import { drawFixtures } from '../leagues/matchups'
import { dayOf, sameTimeAfter } from '../leagues/newYorkTime'
import { lateCalendar } from '../leagues/plans'
import { LAST_WEEK_TO_START, weeksToStart } from '../leagues/settings/rules/options'
import { dropAbandoned, managedTeams } from '../leagues/turnout'
import type { League } from '../leagues/types'
import type { Season } from '../season/types'

const FEWEST_TEAMS = 4

/**
 * The teams that would draft now. One that has lost its manager takes part only if the number would
 * be odd without it.
 */
export const draftingTeams = (league: League) => {
  const managed = managedTeams(league)
  const abandoned = league.teams.filter((team) => !managed.includes(team))
  const added = abandoned.slice(0, managed.length % 2)
  return league.teams.filter((team) => managed.includes(team) || added.includes(team))
}

/** What the league lacks for a draft; undefined if it can draft with the teams it has. */
export const lackOf = (league: League) => {
  const fewest = Math.max(FEWEST_TEAMS, league.calendar.playoffTeams)
  const { length: size } = draftingTeams(league)
  if (size >= fewest && size % 2 === 0) return undefined
  return `We need an even number of teams, at least ${fewest}, and we have ${size}.`
}

/**
 * Called when a draft begins: open places close, and the league plays with the teams it has.
 * Returns what is missing if these are too few or an odd number. The league then stays open.
 */
export const closeLeague = (league: League): string | undefined => {
  const lack = lackOf(league)
  if (lack) return lack
  const { length: size } = draftingTeams(league)
  dropAbandoned(league, size)
  league.maxTeams = size
  league.fansSince = null
  drawFixtures(league)
  return undefined
}

/** The playoffs stay as they are, so the start can't move past the last week before them. */
const canStartLater = ({ calendar, isStartChosen }: League) =>
  !isStartChosen && calendar.startWeek < Math.min(LAST_WEEK_TO_START, calendar.regularSeasonEndWeek)

/** A league that can't draft before its first games starts a week later. */
const startLater = (league: League) => {
  if (!canStartLater(league)) return
  const { calendar } = league
  league.calendar = { ...calendar, startWeek: calendar.startWeek + 1 }
  drawFixtures(league)
}

/**
 * A league without a draft date, or with an offline draft, can miss its first games. Its start moves
 * when they begin.
 */
export const awaitDate = (season: Season, league: League): Due[] =>
  canStartLater(league)
    ? [
        {
          at: season.week(league.calendar.startWeek).firstKickoff,
          happen: () => startLater(league),
        },
      ]
    : []

/**
 * Moves the draft to the next day, and the league's start if needed. Once the start has to move again,
 * the draft moves by a week each time, so that the league isn't told every day. Without time before the
 * first games, the draft is off.
 */
export const postponeDraft = (season: Season, league: League, lack: string) => {
  const planned = league.draftAt ?? season.now()
  const isLive = league.settings.draftType === 'live'
  const timeAfter = (days: number) =>
    isLive ? nextDraftTime(sameTimeAfter(planned, days)) : autoDraftTime(dayOf(planned, days))
  const { startWeek: earlierStart } = league.calendar
  if (timeAfter(1) >= latestDraft(season, league)) startLater(league)
  const { startWeek } = league.calendar
  const hasMoved = startWeek > earlierStart
  const pauses = hasMoved && league.hasStartMoved ? [7, 1] : [1]
  if (hasMoved) league.hasStartMoved = true
  const next = pauses.map(timeAfter).find((time) => time < latestDraft(season, league))
  league.draftAt = next ?? null
  league.remindedOf = league.draftAt
  const start = hasMoved ? `, and our start to Week ${startWeek}` : ''
  const isLaterStartOnOffer = weeksToStart(season).some((week) => week > startWeek)
  const advice = isLaterStartOnOffer
    ? ' Our commissioner can choose a later start in League Info.'
    : ''
  const news = next
    ? `Our draft has moved to ${momentInWords(next)}${start}. ${lack}`
    : `Our draft is off for now: there’s no time left before the first games. ${lack}${advice}`
  addNotice(season, league, news, planned)
}

/**
 * A demo league is always about to draft: if nobody is there, the draft moves to the next hour, as
 * long as there is a week left to play.
 */
export const postponeDemoDraft = (season: Season, league: League) => {
  if (league.calendar.startWeek <= season.currentWeek()) {
    league.calendar = lateCalendar(season.currentWeek())
    drawFixtures(league)
  }
  league.draftAt = nextDemoDraft(season, league.calendar.startWeek)
}

type Places = Pick<Invitations, 'placesForOthers'>

/**
 * Says which places fans can still take; undefined if there are none. Fans only take those of invited
 * friends if the league couldn't draft without them.
 */
const fansSentence = (league: League, invitations: Places) => {
  if (!league.fansSince || league.settings.publishType !== 'open') return undefined
  const free = league.maxTeams - managedTeams(league).length
  const forFans = invitations.placesForOthers(league)
  if (forFans < 1) {
    return lackOf(league) && 'QOR fans can take the spots of friends who don’t come in time.'
  }
  const some = forFans === 1 ? 'one of the others' : `${forFans} of the others`
  return `QOR fans can still take ${forFans === free ? 'the others' : some}.`
}

/** The day before its draft, a league with free places is told how many managers are missing. */
export const remindOfPlaces = (season: Season, league: League, invitations: Places): Due[] => {
  const { draftAt, maxTeams, ownerUserId, remindedOf } = league
  const { length: managed } = managedTeams(league)
  const isComplete = managed === maxTeams || ownerUserId === null
  if (draftAt === null || remindedOf === draftAt || isComplete) return []
  // The reminder comes later if the commissioner sets the date, or a manager leaves, on the last day.
  const at = Math.max(draftAt - DAY, league.feed.at(-1)?.at ?? 0)
  const happen = () => {
    league.remindedOf = draftAt
    const count = `${managed} of ${maxTeams} spots are taken`
    const plan =
      fansSentence(league, invitations) ??
      lackOf(league) ??
      'Spots that are still free by then will close.'
    addNotice(season, league, `${draftPlan(league)}, and ${count}. ${plan}`, at)
  }
  return [{ at, happen }]
}
