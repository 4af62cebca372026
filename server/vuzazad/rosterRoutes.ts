/*
 * Shows a week of a league and changes the rosters in it. The handlers that edit read the week,
 * let the league store make the change, and then build the same reply as the plain requests, so
 * the app gets the whole league as it stands after the change. That reply joins the league's
 * record, all rosters, the week's matchups and the players on them. Who may see the league is
 * decided while the reply is built; the edits themselves are passed to the store with the user's
 * id.
 */
import { groupBy, isRecord } from '@/util/values'
import { readJson } from '../http/fields'
import { categoryOf } from '../leagues/rosters/slots'
import type { League, Matchup } from '../leagues/types'
import { type GameCall, type GameRoute, weekOf } from './call'
import { envelope } from './envelope'
import { projectedLeagueRecord, userRecords } from './leagueRecords'
import { createFigures, type Figures } from './playerFigures'
import { leaguePlayerRecord, playerRecords } from './playerRecords'
import { leagueOfMember, teamActOf } from './rights'
import { clubRecords } from './scheduleRecords'

/**
 * A side without a team is sent as null.
 */
const sideRecord = (teamId: string) => (teamId ? { teamId } : null)

const matchupRecord = ({ id, week, homeTeamId, awayTeamId, ...bracket }: Matchup) => ({
  matchupId: id,
  week: String(week),
  homeTeam: sideRecord(homeTeamId),
  awayTeam: sideRecord(awayTeamId),
  bracketType: bracket.bracketType,
  bracketTitle: bracket.bracketTitle,
  matchupRecap: null,
})

/** The roster, grouped by the players' position categories. */
const rosterGroups = (
  { leagues, season }: GameCall,
  league: League,
  teamId: string,
  week: number,
) => {
  // The app's name for the slot is `rosterSlotId`; the rest of the entry is passed on unchanged.
  const entries = leagues
    .roster(league.id, teamId, week)
    .map(({ slotId: rosterSlotId, ...entry }) => ({ rosterSlotId, ...entry }))
  // Players are grouped by the category of their position. An id that the season doesn't know is
  // kept, in a group with an empty name.
  const groups = groupBy(entries, ({ playerId }) => {
    const player = season.player(playerId)
    return player ? categoryOf(player.position) : ''
  })
  return Object.fromEntries(groups)
}

/** Extra statistics that a request can ask for. */
const FIGURES = new Map<unknown, (figures: Figures, playerId: string, week: number) => object>([
  ['advanced', (figures, id, week) => ({ advanced: figures.advancedRecord(id, [week]) })],
  ['ranks', (figures, id) => ({ ranks: figures.ranks(id) })],
])

/** Only the requested team's players get statistics: those of all teams would be 60 KB. */
const withFigures = (call: GameCall, league: League, ids: readonly string[], week: number) => {
  const records = playerRecords(call, ids)
  // The field holds JSON, such as [{"type":"ranks"}]. Anything but a list counts as empty, and
  // entries of an unknown type are skipped, so neither leads to a refusal.
  const asked = readJson(call.fields.maybe('stats') ?? '[]')
  const wanted = (Array.isArray(asked) ? asked : []).flatMap(
    (stats) => (isRecord(stats) && FIGURES.get(stats.type)) || [],
  )
  const figures = createFigures(call, league)
  // Without a `teamId`, or with one from another league, no team is found and all players keep
  // their plain records.
  const team = league.teams.find(({ id }) => id === call.fields.maybe('teamId'))
  // Copies each record into a new object before adding the figures, so the records from
  // `playerRecords` stay as they were.
  const own = Object.keys(team?.rosters[week] ?? {}).map((id) => [
    id,
    Object.assign({}, records[id], ...wanted.map((figureOf) => figureOf(figures, id, week))),
  ])
  return { ...records, ...Object.fromEntries(own) }
}

/**
 * A week of the whole league, with the rosters of all teams: the app takes a missing roster for an
 * empty one.
 */
const weekReply = (call: GameCall, week: number, playersToo: readonly string[] = []) => {
  const { leagues, season } = call
  const league = leagueOfMember(call)
  const record = projectedLeagueRecord(call, league, {}, week)
  const owned = league.teams.flatMap(({ rosters }) => Object.keys(rosters[week] ?? {}))
  // A player can be both on a roster and in `playersToo`, for example right after being added, and
  // should be listed once.
  const playerIds = [...new Set([...owned, ...playersToo])]
  const qorTeams = clubRecords(season, leagues.clubFigures, [week])

  // The spreads come first, so that rosters are added to each team's projected record without
  // losing its other fields.
  const withPlayers = {
    ...record,
    teams: {
      ...record.teams,
      ...Object.fromEntries(
        league.teams.map((team) => [
          team.id,
          {
            ...record.teams[team.id],
            rosters: { [week]: rosterGroups(call, league, team.id, week) },
          },
        ]),
      ),
    },
    matchups: Object.fromEntries(
      leagues
        .matchups(league.id, week, call.fields.flag('forcePlayoffs'))
        .map((matchup) => [matchup.id, matchupRecord(matchup)]),
    ),
    players: Object.fromEntries(
      playerIds.map((id) => [id, leaguePlayerRecord(call, league, id, week)]),
    ),
  }
  // The second argument holds the records of the current game; users and the status go beside it,
  // in the third.
  return envelope(
    season,
    {
      leagues: { [league.id]: withPlayers },
      players: withFigures(call, league, playerIds, week),
      qorTeams,
    },
    { users: userRecords(call, [league]), results: { status: 'success' } },
  )
}

/** Fields with a number as their name move the player with that id to another slot. */
const movePlayers = (call: GameCall) => {
  const week = weekOf(call)
  // For example, a field named 123 with the value 20 asks for player 123 to go to slot 20. Other
  // names, such as `teamId`, aren't made up of digits alone and are left out.
  const moved = call.fields.names().filter((name) => /^\d+$/.test(name))
  const moves = Object.fromEntries(moved.map((playerId) => [playerId, call.fields.text(playerId)]))
  call.leagues.movePlayers({ ...teamActOf(call), week, moves })
  return weekReply(call, week)
}

const optimizeLineup = (call: GameCall) => {
  // The week is read before the lineup changes, so if `weekOf` throws, nothing has been changed
  // yet.
  const week = weekOf(call)
  call.leagues.optimizeLineup({ ...teamActOf(call), week })
  return weekReply(call, week)
}

const addPlayer = (call: GameCall) => {
  const addPlayerId = call.fields.text('addPlayerId')
  // An add can drop several players. The request's `dropPlayerIds` only repeats them.
  const dropPlayerIds = call.fields.list('dropPlayerId')
  const week = weekOf(call, 'returnWeek')
  // A waiver request only files a claim. It takes one player to drop, the first in the list or
  // null, and a missing bid counts as 0.
  if (call.fields.flag('waiverRequest')) {
    const budget = Number(call.fields.maybe('waiverBid') ?? 0)
    const [dropPlayerId = null] = dropPlayerIds
    call.leagues.claimPlayer({ ...teamActOf(call), addPlayerId, budget, dropPlayerId })
  } else {
    call.leagues.addPlayer({ ...teamActOf(call), addPlayerId, dropPlayerIds })
  }
  // Players who were dropped, or only claimed, may be on no roster, so they are named here to have
  // records in the reply.
  return weekReply(call, week, [addPlayerId, ...dropPlayerIds])
}

const dropPlayer = (call: GameCall) => {
  const dropPlayerId = call.fields.text('dropPlayerId')
  const week = weekOf(call, 'returnWeek')
  // After this the player has left the team, so the reply has to be asked for him by id.
  call.leagues.dropPlayer({ ...teamActOf(call), dropPlayerId })
  return weekReply(call, week, [dropPlayerId])
}

/**
 * The first two paths give the same reply; the others change a roster first.
 */
export const ROSTER_ROUTES: readonly GameRoute[] = [
  ['GET', '/league/team/gamecenter', (call) => weekReply(call, weekOf(call))],
  ['GET', '/league/matchups', (call) => weekReply(call, weekOf(call))],
  ['POST', '/league/team/editroster', movePlayers],
  ['POST', '/league/team/optimizelineup', optimizeLineup],
  ['POST', '/league/team/addplayer', addPlayer],
  ['POST', '/league/team/dropplayer', dropPlayer],
]
