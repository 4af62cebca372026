/*
 * Answers questions about clubs, their stadiums and the standings from the season's list of clubs.
 * Most replies pass through `clubsAsked`, which filters the clubs, and then through a function
 * that shapes each one for its path. Standings take another route: they filter the current week
 * and list every club.
 */
import type { Club } from '../../season/types'
import { found } from '../found'
import {
  type Conditions,
  clubSummary,
  type FootballCall,
  type FootballReplies,
  matching,
  pageOf,
  REGULAR,
  THIS_SEASON,
} from './call'

const TYPE = 'TEAM'

const CONDITIONS: Conditions<Club> = {
  teamId: ({ id }, asked) => id === asked,
  // Stadiums have their club's id.
  venueId: ({ id }, asked) => id === asked,
  fullName: ({ location, nickName }, asked) => `${location} ${nickName}` === asked,
  teamType: (_, asked) => asked === TYPE,
}

/**
 * Values of one parameter are alternatives, while different parameters must all match. Two
 * `teamId` values give two clubs, but adding a `teamType` other than `TEAM` leaves none. Absent
 * parameters don't filter.
 */
export const clubsAsked = (call: FootballCall) => matching(call, call.season.clubs, CONDITIONS)

const venueOf = ({ id, stadium }: Club) => ({ id, name: stadium })

export const clubRecord = (call: FootballCall, club: Club) => ({
  ...clubSummary(call, club),
  abbreviation: club.abbreviation,
  conferenceFullName: `${club.conference} Conference`,
  divisionFullName: `${club.conference} ${club.division}`,
  location: club.location,
  nickName: club.nickName,
  venues: [venueOf(club)],
})

const clubOfSeason = (call: FootballCall, club: Club) => ({
  ...clubRecord(call, club),
  season: Number(call.fields.maybe('season') ?? call.season.year),
  teamType: TYPE,
})

const clubProfile = (call: FootballCall, club: Club) => ({
  ...clubSummary(call, club),
  primaryColor: club.colors.primary,
  secondaryColor: club.colors.secondary,
  teamType: TYPE,
  socials: [],
})

const venueRecord = (_: FootballCall, club: Club) => ({ ...venueOf(club), city: club.location })

const standingOf = (call: FootballCall, club: Club) => {
  const { wins, losses, ties } = call.season.clubRecord(club.abbreviation)
  const games = wins + losses + ties
  // A tie counts as half a win: 5 wins, 4 losses and 1 tie give 5.5 / 10 = 0.55. Before the first
  // game the result is 0, as dividing by zero would give NaN.
  const winPct = games > 0 ? (wins + ties / 2) / games : 0
  return { team: clubSummary(call, club), overall: { games, wins, losses, ties, winPct } }
}

const standings = (call: FootballCall) => {
  const { season } = call
  // The list holds one week, which stays or goes as a whole: another season or season type leaves
  // `weeks` empty.
  const weeks = matching(call, [season.currentWeek()], THIS_SEASON)
  return {
    season: Number(season.year),
    seasonType: REGULAR,
    weeks: weeks.map((week) => ({
      week,
      standings: season.clubs.map((club) => standingOf(call, club)),
    })),
    pagination: {},
  }
}

export const CLUBS: FootballReplies = {
  '/standings': standings,
  '/teams': (call) => pageOf(call, 'teams', clubsAsked(call), clubProfile),
  '/teams/history': (call) => pageOf(call, 'teams', clubsAsked(call), clubOfSeason),
  '/teams/{teamId}': (call) => clubProfile(call, found(clubsAsked(call))),
  '/venues': (call) => pageOf(call, 'venues', clubsAsked(call), venueRecord),
  '/venues/{venueId}': (call) => venueRecord(call, found(clubsAsked(call))),
}
