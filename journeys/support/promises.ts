/*
 * Compares two pictures of a league, one from before a step and one from after it, with a table of
 * named rules. `pictureOf` copies what the league holds, so that the earlier picture survives the
 * step. Each rule gets the later picture, the earlier one and some facts about the step, and
 * returns its breaches; an empty list means that the rule is kept. `brokenPromise` turns the first
 * breach into a sentence.
 */
import { isDeepStrictEqual } from 'node:util'
import { range } from '@/util/values'
import { countIn, roomIn } from '../../server/leagues/rosters/room'
import { BENCH, isStarterSlot } from '../../server/leagues/rosters/slots'
import { isManaged } from '../../server/leagues/turnout'
import { budgetLeft } from '../../server/leagues/waivers/waiverBudgets'
import { waiverPlace } from '../../server/leagues/waivers/waiverOrder'
import type { WaiverClaim } from '../../server/leagues/waivers/waivers'
import type { RandomLeague } from './randomLeague'

/** All that a league holds at this moment. Rosters and news are never changed, only replaced. */
export const pictureOf = (world: RandomLeague) => {
  const { league, leagues, season } = world
  const { calendar, feed, id, matchups, settings, teams, waivers } = league
  const week = season.currentWeek()
  const playoffs = range(calendar.regularSeasonEndWeek + 1, Math.min(week, calendar.endWeek))
  // The spread copies one level only. Feed, matchups, settings, waivers and teams get copies of
  // their own, or else a change in place would show in the earlier picture too and no check could
  // see it.
  return {
    ...league,
    claims: leagues.waiverClaims(id),
    feed: [...feed],
    matchups: [...matchups],
    playoffs: playoffs.flatMap((one) => leagues.matchups(id, one)),
    settings: { ...settings },
    teams: teams.map((team) => ({ ...team, rosters: { ...team.rosters } })),
    trades: leagues.trades(id),
    waivers: { ...waivers },
    week,
  }
}
type Picture = ReturnType<typeof pictureOf>

const weeksOf = ({ calendar }: Picture) => range(calendar.startWeek, calendar.endWeek)

const repeated = (ids: readonly string[]) => ids.filter((id, index) => ids.indexOf(id) !== index)

const sum = (numbers: readonly number[]) => numbers.reduce((total, one) => total + one, 0)

const acceptedIn = ({ trades }: Picture) => trades.filter(({ status }) => status === 'accepted')

/**
 * Counts on news being added at the end: with 5 items before and 7 now, the last 2 are new.
 */
const newsSince = ({ feed }: Picture, now: Picture) => now.feed.slice(feed.length)

/** The lineups that the team had before, by week. */
const lineupsBefore = ({ teams }: Picture, teamId: string) =>
  teams.find(({ id }) => id === teamId)?.rosters ?? {}

/** What the checks know about the step. */
interface Taken {
  readonly isRefused: boolean
  readonly isUndone: boolean
  /**
   * Undefined for steps other than a single request to move players. It is also set if the league
   * refuses that request.
   */
  readonly moved: readonly string[] | undefined
}

/**
 * Both pictures have the same type, so type checks don't notice if they are swapped: the later one
 * comes first.
 */
type Check = (now: Picture, before: Picture, step: Taken) => readonly unknown[]

/** What must always hold. Each function returns what is wrong. */
const PROMISES: Readonly<Record<string, Check>> = {
  'A refused request changes nothing': (now, before, { isRefused }) =>
    isRefused && !isDeepStrictEqual(now, before) ? [before.name] : [],
  'Changes of a lineup that are taken back change no week': (now, before, { isUndone }) =>
    (isUndone ? now.teams : []).flatMap(({ id, name, rosters }) =>
      Object.entries(lineupsBefore(before, id))
        .filter(([week, was]) => !isDeepStrictEqual(rosters[Number(week)], was))
        .map(([week, was]) => ({ name, now: rosters[Number(week)], was, week })),
    ),
  'A starter loses his place only to a player whom the manager has moved': (
    now,
    before,
    { moved },
  ) =>
    (moved ? now.teams : []).flatMap(({ id, name, rosters }) =>
      Object.entries(lineupsBefore(before, id)).flatMap(([week, was]) => {
        const lineup = rosters[Number(week)] ?? {}
        // A moved player who is new to the slot excuses the starters who lost it: if A goes from
        // the bench to slot X and B from X to the bench, only A needs to be in `moved`.
        const isTaken = (place: string) =>
          moved?.some((player) => lineup[player] === place && was[player] !== place)
        return Object.entries(was)
          .filter(([player, place]) => isStarterSlot(place) && lineup[player] === BENCH)
          .filter(([player, place]) => !moved?.includes(player) && !isTaken(place))
          .map(([player]) => ({ name, player, week }))
      }),
    ),
  'Offers, claims and plans end with the last manager of a team': (now) =>
    now.teams
      .filter((team) => !isManaged(team))
      .flatMap(({ id, weekNotes = {} }) => [
        ...now.trades.filter(({ tradee, trader }) => [tradee.teamId, trader.teamId].includes(id)),
        ...now.claims.filter(({ outcome, teamId }) => !outcome && teamId === id),
        ...Object.entries(weekNotes).filter(
          ([week, { plan }]) => plan && Number(week) > Math.max(now.week, now.calendar.startWeek),
        ),
      ]),
  'After the draft, a team without managers gets and loses no players': (now, before) =>
    now.teams
      .filter(({ id }) => before.teams.some((team) => team.id === id && !isManaged(team)))
      .flatMap(({ id, name, rosters }) => {
        // If the league wasn't drafted before the step, nothing is compared, since the draft
        // itself brings players.
        const was = Object.entries(before.isDrafted ? lineupsBefore(before, id) : {})
        return was
          .filter(([week]) => rosters[Number(week)])
          .filter(([week, roster]) => {
            const players = Object.keys(rosters[Number(week)] ?? {})
            return !isDeepStrictEqual(players, Object.keys(roster))
          })
          .map(([week]) => ({ name, week }))
      }),
  'Each player is on one team': (now) =>
    weeksOf(now).flatMap((week) =>
      repeated(now.teams.flatMap(({ rosters }) => Object.keys(rosters[week] ?? {}))),
    ),
  'No team has more players than places': (now) =>
    now.teams.flatMap(({ rosters }) =>
      weeksOf(now).filter((week) => {
        const roster = rosters[week] ?? {}
        // The bench is left out here and bounded only by `roomIn`. A slot may be exactly full:
        // with 2 places, 2 players pass and 3 don't.
        const isCrowded = ([slotId, places]: [string, number]) =>
          slotId !== BENCH && countIn(roster, slotId) > places
        return roomIn(now, roster) < 0 || Object.entries(now.slots).some(isCrowded)
      }),
    ),
  'Teams pay what they have offered': ({ feed, teams }) =>
    teams.flatMap(({ id, name, waiverSpending = {} }) => {
      // Sums up the whole feed, not only the step's news, and compares it with the whole spending.
      // Offers of 7 and 0 need a spending of 7.
      const won = feed.filter(({ teamId }) => teamId === id)
      const offers = sum(won.map(({ waiverBudget }) => waiverBudget ?? 0))
      const spent = sum(Object.values(waiverSpending))
      return spent === offers ? [] : [{ name, offers, spent }]
    }),
  'No team pays more than it has': (now, before) =>
    newsSince(before, now).filter(({ teamId, waiverBudget, week }) => {
      // Taken from the earlier picture, because in the later one the team has already paid.
      const team = before.teams.find(({ id }) => id === teamId)
      return team && (waiverBudget ?? 0) > budgetLeft(before, team, week)
    }),
  'Of claims with the same player to drop, a team wins one': (now, before) => {
    const won = now.claims.filter(({ outcome }) => outcome?.isWon)
    const dropOf = ({ dropPlayerId, endsAt, teamId }: WaiverClaim) =>
      [teamId, dropPlayerId, endsAt].join()
    // Claims that were open before and are won now. If two claims of a team name the same player
    // to drop and end at the same time, and both are won, their key occurs twice here and
    // `repeated` returns it once.
    const wanted = before.claims.filter(
      ({ dropPlayerId, id, outcome }) =>
        dropPlayerId && !outcome && won.some((one) => one.id === id),
    )
    // A player who has left the team in another way makes room for several claims.
    const dropped = won.map(dropOf)
    return repeated(wanted.map(dropOf)).filter((drop) => dropped.includes(drop))
  },
  'The waiver order has no gaps': (now) => {
    // Two teams in one place also show up as a gap: places 1, 2, 2, 4 lack the 3.
    const places = now.teams.map((team) => waiverPlace(now, team))
    return range(1, now.teams.length).filter((place) => !places.includes(place))
  },
  'Players in accepted trades stay on their teams': (now) =>
    acceptedIn(now)
      .flatMap(({ tradee, trader }) => [tradee, trader])
      .flatMap(({ playerIds, teamId }) => {
        // The roster of the last week decides. If the team is gone, all its traded players are
        // breaches.
        const team = now.teams.find(({ id }) => id === teamId)
        return playerIds.filter((id) => !team?.rosters[now.calendar.endWeek]?.[id])
      }),
  'The league hears how each accepted trade ends': (now, before) => {
    const open = acceptedIn(now).map(({ id }) => id)
    const told = newsSince(before, now).filter(({ kind }) => kind === 'trade' || kind === 'notice')
    // Matches by number, not by trade: if 2 trades have ended and there is 1 piece of news, the
    // second trade is returned.
    return acceptedIn(before)
      .filter(({ id }) => !open.includes(id))
      .slice(told.length)
  },
  'The playoffs have no more places than the league has teams': ({ calendar, maxTeams }) =>
    calendar.playoffTeams > maxTeams ? [calendar] : [],
  'Lineups of past weeks stay': (now, before) =>
    before.teams.flatMap(({ id, rosters }) => {
      const team = now.teams.find((one) => one.id === id)
      // Stops before the week of the earlier picture, whose lineups the step could still change.
      // If the step begins in Week 5, Weeks 1 to 4 must stay.
      return range(1, before.week - 1).filter(
        (week) => !isDeepStrictEqual(rosters[week], team?.rosters[week]),
      )
    }),
  'Matchups of the playoffs stay': (now, before) =>
    before.playoffs.filter((one) => !now.playoffs.some((other) => isDeepStrictEqual(one, other))),
}

/** The first promise that is broken, and how; undefined if the league keeps them all. */
export const brokenPromise = (...pictures: Parameters<Check>) => {
  for (const [promise, check] of Object.entries(PROMISES)) {
    const [breach] = check(...pictures)
    // Compared with undefined because a breach can be any value. The promises are checked in their
    // written order, so a broken one hides those below it.
    if (breach !== undefined) return `${promise}: not true for ${JSON.stringify(breach)}`
  }
  return undefined
}
