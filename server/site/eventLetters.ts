/*
 * Turns what has happened in leagues into e-mails, worked out from their current state at each
 * call, with no record here of what has been sent. For each team with subscriptions, offers,
 * trades and decided claims become events with a time; each subscribed manager then gets a welcome
 * and the events since they subscribed. The ids are built from those of the league, team, event
 * and user, so the same event has the same id at the next call.
 */
import { groupBy } from '@/util/values'
import type { Leagues } from '../leagues/contract'
import { manages } from '../leagues/membership'
import type { League, LeagueTeam, Subscription, TradeSide } from '../leagues/types'
import { nameOf } from '../season/people'
import type { Season } from '../season/types'
import { firstNameOf, type Letter, linksFor } from './letters'

type News = Pick<Letter, 'id' | 'links' | 'paragraphs' | 'subject'>

/** News for one team. */
interface TeamEvent extends News {
  readonly at: number
}

const list = new Intl.ListFormat('en')

/**
 * The sentence about the draft comes from the subscription and not from the league, so the welcome
 * doesn't change when the league gets another draft date later.
 */
const welcome = (
  leagues: Leagues,
  league: League,
  team: LeagueTeam,
  { draftLine }: Subscription,
): News => ({
  id: `welcome-${league.id}-${team.id}`,
  subject: `Welcome to ${league.name}`,
  paragraphs: [
    `${team.name} is ready to go. ${draftLine}`,
    'We’ll email you when something happens in your league.',
  ],
  ...linksFor(leagues, league, [team]),
})

/** E-mails about trades and waivers, for managers who have subscribed to their league's e-mails. */
export const eventLettersOf = (season: Season, leagues: Leagues): Letter[] => {
  // Ids that the season doesn't know drop out, so the result can be shorter than the input.
  const namesOf = (playerIds: readonly string[]) =>
    playerIds.flatMap((id) => season.player(id) ?? []).map(nameOf)
  // Players come before picks: two players and a third-round pick read "A, B, and a round 3 pick".
  const givenBy = ({ draftPicks, playerIds }: TradeSide) =>
    list.format([...namesOf(playerIds), ...draftPicks.map(({ round }) => `a round ${round} pick`)])
  const droppedFor = (playerIds: readonly string[]) =>
    playerIds.length > 0 ? ` You dropped ${list.format(namesOf(playerIds))}.` : ''

  // Offers are matched by the team that received them, so the one that proposed gets no letter.
  const offersTo = (league: League, team: LeagueTeam): TeamEvent[] =>
    leagues
      .tradeHistory(league.id)
      .filter(({ tradee }) => tradee.teamId === team.id)
      .map(({ comments, id, proposedAt, tradee, trader }) => {
        const { name } = leagues.team(league.id, trader.teamId)
        return {
          at: proposedAt,
          id: `offer-${id}`,
          subject: `${name} offers you a trade`,
          paragraphs: [
            `You would get ${givenBy(trader)} for ${givenBy(tradee)}.`,
            ...(comments ? [`“${comments}”`] : []),
            'You can answer the offer in the app.',
          ],
        }
      })

  // Feed items without a trade and trades between two other teams give nothing. Both sides of a
  // trade hear about the same feed item, each from its own view, which is why the id names the
  // team too.
  const tradesOf = (league: League, team: LeagueTeam): TeamEvent[] =>
    league.feed.flatMap(({ at, id, trade }) => {
      const sides = trade ? [trade.trader, trade.tradee] : []
      const own = sides.find(({ teamId }) => teamId === team.id)
      const other = sides.find(({ teamId }) => teamId !== team.id)
      if (!trade || !own || !other) return []
      const { name } = leagues.team(league.id, other.teamId)
      const exchange = `${givenBy(other)} for ${givenBy(own)}`
      return {
        at,
        id: `trade-${id}-${team.id}`,
        subject: `Your trade with ${name} ${trade.isVetoed ? 'was vetoed' : 'went through'}`,
        paragraphs: [
          trade.isVetoed
            ? `You won’t get ${exchange}.`
            : `You got ${exchange}.${droppedFor(own.dropPlayerIds)}`,
        ],
      }
    })

  /** The claims of a team that were decided together are one event. */
  const claimsOf = (league: League, team: LeagueTeam): TeamEvent[] => {
    // A claim without an outcome is still open and would read as a lost one below.
    const decided = leagues
      .waiverClaims(league.id)
      .filter(({ outcome, teamId }) => outcome && teamId === team.id)
    // Three claims that end at the same time give one letter with three paragraphs. That time also
    // closes the id, so the next round of claims gets a letter of its own.
    return [...groupBy(decided, ({ endsAt }) => endsAt)].map(([at, claims]) => ({
      at,
      id: `waivers-${league.id}-${team.id}-${at}`,
      subject: `Waiver results in ${league.name}`,
      paragraphs: claims.map(({ addPlayerId, dropPlayerId, outcome }) => {
        const [name] = namesOf([addPlayerId])
        return outcome?.isWon
          ? `You got ${name}.${droppedFor(dropPlayerId ? [dropPlayerId] : [])}`
          : `You didn’t get ${name}. ${outcome?.reason}`
      }),
    }))
  }

  const lettersTo = (league: League, team: LeagueTeam): Letter[] => {
    // Gathered once for the team and filtered for each manager below, as managers of one team may
    // have subscribed at different times.
    const events = [offersTo, tradesOf, claimsOf].flatMap((of) => of(league, team))
    return Object.entries(team.subscriptions ?? {}).flatMap(([userId, subscription]) => {
      // An entry alone isn't enough: somebody who no longer manages the team gets nothing, not
      // even the welcome.
      const manager = leagues.person(userId)
      if (!manager || !manages(team, userId) || !subscription) return []
      // The welcome has no time and is part of the news at each call. With a subscription since
      // 1000, an event at 1000 is included and one at 999 isn't.
      const news = [
        welcome(leagues, league, team, subscription),
        ...events.filter(({ at }) => at >= subscription.since),
      ]
      // The user id keeps the letters of a team's managers apart. Links are added only if there
      // are some, so that other letters lack the property altogether.
      return news.map(({ id, links, paragraphs, subject }) => ({
        id: `${id}-${userId}`,
        from: 'QOR Razedod',
        to: manager.email,
        subject,
        paragraphs: [`Hi ${firstNameOf(manager.name)},`, ...paragraphs],
        ...(links && { links }),
      }))
    })
  }

  return leagues.all.flatMap((league) =>
    league.teams
      .filter(({ subscriptions }) => subscriptions)
      .flatMap((team) => lettersTo(league, team)),
  )
}
