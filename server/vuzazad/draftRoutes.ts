/*
 * Tells the app how to reach a draft and what a team can do there. Each handler first resolves the
 * league and the user's own team through `draftOf`. Those that need the live room then call
 * `admit`, but only in the draft phase; it yields the room and a pass, whose token `draftInfo`
 * sends on. Budgets and player values are worked out from the room's plan and its picks so far.
 */
import { lackOf } from '../draft/missingManagers'
import { moneyLeft, mostOffer } from '../draft/picks'
import type { DraftPlan } from '../draft/plan'
import { valuesFor } from '../draft/wishes'
import { RequestError } from '../http/RequestError'
import { draftPlan } from '../leagues/drafts/draftTimes'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import { manages } from '../leagues/membership'
import { settingsOf } from '../leagues/settings/settings'
import type { League } from '../leagues/types'
import type { Position } from '../season/types'
import type { GameCall, GameRoute } from './call'
import { related, resource } from './documents'
import { envelope } from './envelope'
import { draftStatusOf, teamRecord, userRecords } from './leagueRecords'

/** The league or mock draft in the request, and the user's team there. */
const draftOf = (call: GameCall) => {
  const league = call.leagues.drafts.find(call.fields.text('leagueId'))
  if (!league) throw new LeagueRuleError('leagueId', 'We couldn’t find this draft.')
  const { userId } = call.user()
  const team = league.teams.find((one) => manages(one, userId))
  if (!team) throw new LeagueRuleError('notAMember', 'You don’t have a team in this draft.')
  return { league, team, userId }
}

/** This server is the draft server too. */
const serverOf = ({ origin }: GameCall) => {
  // `port` is an empty string if the origin uses the default port of its scheme, such as 443 for
  // https.
  const { hostname, port } = new URL(origin)
  return {
    draftServerHost: hostname,
    draftServerWebSocketPort: port,
    draftServerWebSocketSSLPort: port,
  }
}

/**
 * Sets the order of `playerPositions` in the reply, whatever the order of the pool.
 */
const POSITIONS: readonly Position[] = ['QB', 'RB', 'WR', 'TE', 'K', 'DEF', 'DL', 'LB', 'DB']

const infoOf = (call: GameCall, league: League, { pool, teamIds }: DraftPlan, token: string) => {
  const settings = settingsOf(league)
  // Only positions that occur in the pool are sent: without a kicker in it, 'K' is left out.
  const drafted = new Set(pool.map(({ player }) => player.position))
  return {
    ...serverOf(call),
    draftAuthToken: token,
    draftFormat: settings.draftFormat,
    draftOrderType: settings.draftOrderType,
    nominationOrder: teamIds,
    playerIds: pool.map(({ player }) => player.id),
    playerPositions: POSITIONS.filter((position) => drafted.has(position)),
    positionCategories: settings.positionCategories,
    previousSeason: Number(call.season.previousYear),
    projectedStatSeason: Number(call.season.year),
  }
}

/** Refuses users who come before the room opens, or were there when the draft was postponed. */
const checkDate = (league: League) => {
  const { draftAt, ownerUserId, phase } = league
  // Later phases pass, and so does a league that has no draft date yet.
  if (phase !== 'predraft' || draftAt === null) return
  // `lackOf` is asked only if the league has an owner. Otherwise the message consists of the plan
  // alone.
  const lack = ownerUserId === null ? undefined : lackOf(league)
  const news = `${draftPlan(league)}.`
  throw new LeagueRuleError('notDrafting', lack ? `${news} ${lack}` : news)
}

/** What the app needs before it connects to the draft server. */
const draftInfo = (call: GameCall) => {
  const { league, team: own, userId } = draftOf(call)
  checkDate(league)
  const record = { leagueId: league.id, name: league.name, draftStatus: draftStatusOf(league) }
  // Both outcomes share this frame; `more` adds to the short record or overrides its keys.
  const reply = (more: object) =>
    envelope(
      call.season,
      { leagues: { [league.id]: { ...record, ...more } } },
      { users: userRecords(call, [league]) },
    )
  // Outside the draft phase nobody is admitted, so the reply has no token, settings or teams. The
  // check has to stay ahead of `admit`.
  if (league.phase !== 'draft') return reply({})

  const { pass, room } = call.leagues.drafts.admit(league, own.id, userId, call.signIn())
  // The picks are read once, so all teams' budgets are counted from the same state of the draft.
  const [plan, picks] = [room.plan, room.picks()]
  // Only an auction has budgets. In other formats `isAuction` is false, and spreading false adds
  // no keys.
  const teams = league.teams.map((team) => [
    team.id,
    {
      ...teamRecord(call, team),
      managerUserId: team.ownerUserId,
      ...(plan.isAuction && {
        auctionBudgetRemaining: moneyLeft(plan, picks, team.id),
        maxBidAllowed: mostOffer(plan, picks, team.id),
      }),
    },
  ])
  return reply({
    draftInfo: infoOf(call, league, plan, pass.token),
    settings: settingsOf(league),
    teams: Object.fromEntries(teams),
  })
}

/**
 * Gives just the server's address. The user needs a team in the draft, but the phase doesn't
 * matter and no token is issued.
 */
const draftConnection = (call: GameCall) => {
  const { league } = draftOf(call)
  return { data: resource('league-draft-connections', league.id, serverOf(call)) }
}

/** How many of the most useful players the app highlights. */
const HIGHLIGHTED = 3

/** Each available player's value for the team, depending on its players so far. */
const extraStats = (call: GameCall) => {
  const { league, team, userId } = draftOf(call)
  // The values are worked out for one team, so the requested team has to be the one that `draftOf`
  // found for this user.
  if (team.id !== call.fields.text('teamId')) {
    throw new LeagueRuleError('notYourTeam', 'Only the team’s managers can see this.')
  }
  // `draftInfo` answers with a short record in this case, but here there would be no values to
  // send, so the request is refused.
  if (league.phase !== 'draft') {
    throw new RequestError(409, 'notDrafting', 'This league isn’t drafting right now.')
  }
  const { room } = call.leagues.drafts.admit(league, team.id, userId, call.signIn())
  const values = valuesFor(room.plan, room.picks(), team.id)
  const type = 'league-team-draft-extra-player-stats'
  // The highest value comes first, and equal values go by the candidate's rank, lower number
  // first. Scores are rounded to one decimal after sorting: 12.34 becomes 123.4, then 123, then
  // 12.3. Two players can therefore show the same score at different ranks.
  return {
    data: values
      .sort((one, other) => other.value - one.value || one.candidate.rank - other.candidate.rank)
      .map(({ candidate: { player }, value }, index) =>
        resource(
          type,
          `${team.id}-${player.id}`,
          {
            valueBasedHighlight: index < HIGHLIGHTED,
            valueBasedRank: index + 1,
            valueBasedScore: Math.round(value * 10) / 10,
          },
          { relationships: { player: related('players', player.qorGlobalEntityId) } },
        ),
      ),
  }
}

export const DRAFT_ROUTES: readonly GameRoute[] = [['GET', '/league/draftinfo', draftInfo]]

/**
 * These reply with `data` documents instead of the envelope that `draftInfo` uses.
 */
export const DRAFT_V3_ROUTES: readonly GameRoute[] = [
  ['GET', '/leagues/:leagueId/draftconnection', draftConnection],
  ['GET', '/leagues/:leagueId/teams/:teamId/draftextraplayerstats', extraStats],
]
