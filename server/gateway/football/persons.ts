/*
 * Serves players as persons, rosters and depth charts. `personsAsked` first removes the entries
 * that aren't people, then applies the conditions of the request. The remaining functions shape
 * the result: some write one record for each player, and `rosters` groups the players by club. The
 * conditions and `personSummary` also serve the injury reports, so a change to them shows there as
 * well.
 */
import { nameOf } from '../../season/people'
import type { Player, Position } from '../../season/types'
import { found } from '../found'
import {
  type Conditions,
  type FootballCall,
  type FootballReplies,
  matching,
  pageOf,
  THIS_SEASON,
} from './call'
import { clubRecord, clubsAsked } from './clubs'

/**
 * Only injured reserve changes the status. A player who is questionable, doubtful or out is still
 * 'ACT'.
 */
const statusOf = ({ injury }: Player) => (injury === 'IR' ? 'RES' : 'ACT')

/**
 * Each condition compares with the value that the replies show, so a client can send back what it
 * received.
 */
export const PERSON_CONDITIONS: Conditions<Player> = {
  ...THIS_SEASON,
  // This is the id that the replies call `id` or `personId`, not the player's own `id`.
  personId: ({ qorGlobalEntityId }, asked) => qorGlobalEntityId === asked,
  teamId: ({ clubAbbreviation }, asked, { season }) => season.club(clubAbbreviation).id === asked,
  // Only the exact full name fits, capitals included.
  displayName: (player, asked) => nameOf(player) === asked,
  position: ({ position }, asked) => position === asked,
  // Takes 'RES' or 'ACT', not the letters of an injury.
  status: (player, asked) => statusOf(player) === asked,
}

/** In vuzazad a club's whole defence counts as a player, but the gateway lists only people. */
const isPerson = ({ position }: Player) => position !== 'DEF'

/**
 * A whole defence is removed before the conditions apply, so asking for the position 'DEF' finds
 * nobody.
 */
const personsAsked = (call: FootballCall) =>
  matching(call, call.season.players.filter(isPerson), PERSON_CONDITIONS)

/**
 * Two ids meet here: the person is known by `qorGlobalEntityId`, but the picture is named after
 * `player.id`.
 */
export const personSummary = ({ origin }: FootballCall, player: Player) => ({
  id: player.qorGlobalEntityId,
  firstName: player.firstName,
  commonFirstName: player.firstName,
  lastName: player.lastName,
  displayName: nameOf(player),
  headshot: `${origin}/pictures/players/${player.id}.png`,
})

const personRecord = (call: FootballCall, player: Player) => ({
  ...personSummary(call, player),
  birthDate: null,
  status: statusOf(player),
  role: 'PLY',
})

/**
 * `positionGroup` repeats the position, except for kickers, who are in 'SPEC'.
 */
const rosterPerson = (call: FootballCall, player: Player) => ({
  ...personSummary(call, player),
  birthDate: null,
  jerseyNumber: player.jerseyNumber,
  position: player.position,
  positionGroup: player.position === 'K' ? 'SPEC' : player.position,
  status: statusOf(player),
})

const rosters = (call: FootballCall) => {
  const persons = personsAsked(call)
  // Starts from the clubs, so rosters follow the order of the season's clubs and not that of the
  // players.
  const all = call.season.clubs.map((club) => ({
    season: Number(call.season.year),
    team: clubRecord(call, club),
    persons: persons
      .filter(({ clubAbbreviation }) => clubAbbreviation === club.abbreviation)
      .map((player) => rosterPerson(call, player)),
  }))
  // When one club is requested, the others have no persons left and are dropped. This comes before
  // paging, so that empty rosters don't take up places on a page.
  const filled = all.filter((roster) => roster.persons.length > 0)
  // The rosters are complete by now, so the last function returns them unchanged.
  return pageOf(call, 'rosters', filled, (_, roster) => roster)
}

/** A player in the replies of `/clubs/roster`. */
const clubPerson = ({ origin, season }: FootballCall, player: Player) => ({
  teamId: season.club(player.clubAbbreviation).id,
  personId: player.qorGlobalEntityId,
  headshot: `${origin}/pictures/players/${player.id}.png`,
  jerseyNumber: player.jerseyNumber,
  position: player.position,
  status: statusOf(player),
})

const OFFENSE: readonly Position[] = ['QB', 'RB', 'WR', 'TE']

/**
 * Kickers are picked out first, because any position missing from `OFFENSE` counts as defence, and
 * 'K' is missing there.
 */
const platoonOf = (position: Position) => {
  if (position === 'K') return 'SPECIAL_TEAMS'
  return OFFENSE.includes(position) ? 'OFFENSE' : 'DEFENSE'
}

/**
 * The club and its players are selected separately from the same request. They belong together
 * only if it names one club, as this path does.
 */
const depthChart = (call: FootballCall) => ({
  teamId: found(clubsAsked(call)).id,
  depthChart: personsAsked(call).map(({ qorGlobalEntityId, depth, position }) => ({
    personId: qorGlobalEntityId,
    depthNum: depth,
    platoon: platoonOf(position),
    positionLabel: position,
  })),
})

export const PERSONS: FootballReplies = {
  '/clubs/depthchart/team/{teamId}': depthChart,
  '/clubs/roster/person/{personId}': (call) => clubPerson(call, found(personsAsked(call))),
  '/clubs/roster/team/{teamId}': (call) => pageOf(call, 'roster', personsAsked(call), clubPerson),
  '/persons': (call) => pageOf(call, 'persons', personsAsked(call), personRecord),
  '/persons/{personId}': (call) => personRecord(call, found(personsAsked(call))),
  '/rosters': rosters,
}
