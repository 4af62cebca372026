/*
 * Writes the chat of invented managers into a league's feed. An opening message is posted at once,
 * while replies are returned as due events, each with its own later time, for the caller to run.
 * Placeholders in a sentence are filled when it is posted, so a late reply uses the lineup of that
 * moment. The number of conversations per league lives in the closure and decides the next topic.
 */
import { DAY, MINUTE } from '@/util/durations'
import { createRandom } from '../../season/random'
import type { Season } from '../../season/types'
import type { Due, Turn } from '../due'
import { addNews } from '../feed'
import { isStarterSlot } from '../rosters/slots'
import type { Scorebook } from '../scorebook'
import type { FeedItem, League, LeagueTeam } from '../types'
import { ANSWERS, BEFORE_DRAFT, CONVERSATIONS } from './sentences'

/** In ms: managers start to talk about a draft this long before it. */
const WAITING_TIME = 12 * DAY

type Moment = Pick<Turn, 'at' | 'league' | 'week'>

export const createTalk = (season: Season, scorebook: Scorebook, seed: number) => {
  /** League id → number of conversations so far. */
  const counts = new Map<string, number>()

  const rivalOf = ({ matchups, teams }: League, { id }: LeagueTeam, week: number) => {
    const matchup = matchups.find(
      (one) => one.week === week && [one.awayTeamId, one.homeTeamId].includes(id),
    )
    // Without a matchup that week both sides are undefined, no team matches, and the sentence
    // falls back to "everybody else".
    const rivalId = matchup?.awayTeamId === id ? matchup.homeTeamId : matchup?.awayTeamId
    return teams.find((team) => team.id === rivalId)?.name
  }
  const starOf = (league: League, { rosters }: LeagueTeam, week: number) => {
    const worth = scorebook.worth(league, week)
    const [star] = Object.entries(rosters[week] ?? {})
      .filter(([, slotId]) => isStarterSlot(slotId))
      .flatMap(([playerId]) => season.player(playerId) ?? [])
      .sort((one, other) => worth(other) - worth(one))
    return star?.lastName
  }

  const say = (
    { at, league, week }: Moment,
    team: LeagueTeam,
    sentence: string,
    parentId: string | null,
  ) => {
    // Functions as replacements run only if the placeholder occurs, and their result goes in
    // literally, so a "$&" in a team name stays as it is.
    const body = sentence
      .replace('{star}', () => starOf(league, team, week) ?? 'My best player')
      .replace('{rival}', () => rivalOf(league, team, week) ?? 'everybody else')
    const writer = { userId: team.ownerUserId, teamId: team.id }
    return addNews(league, { kind: 'message', at, week, ...writer, body, parentId })
  }

  /** Nobody replies for a manager who has left by then. */
  const planReply = (moment: Moment, team: LeagueTeam, sentence: string, parentId: string): Due => {
    const { ownerUserId } = team
    const happen = () => {
      if (team.ownerUserId === ownerUserId) say(moment, team, sentence, parentId)
    }
    return { at: moment.at, happen }
  }

  /** Topics repeat only after all others have been used; before the draft they don't repeat. */
  const nextTopic = ({ at, league }: Moment) => {
    const { draftAt, id, isDrafted } = league
    // A league without a draft time counts as infinitely far from its draft, so it stays silent
    // and its counter doesn't move.
    if (!isDrafted && at < (draftAt ?? Infinity) - WAITING_TIME) return undefined
    const topics = createRandom(seed, id, 'topics').shuffle(
      isDrafted ? CONVERSATIONS : BEFORE_DRAFT,
    )
    const count = counts.get(id) ?? 0
    counts.set(id, count + 1)
    // The counter runs on through the draft. With 5 conversations, a count of 7 picks index 2;
    // before the draft, a count past the end gives undefined and nobody speaks.
    return isDrafted ? topics[count % topics.length] : topics[count]
  }

  return {
    /** One manager starts a conversation, and others reply within about an hour. */
    converse: (turn: Turn): Due[] => {
      const speakers = turn.random.shuffle(turn.teams)
      const [opener] = speakers
      const [opening, ...answers] = (opener && nextTopic(turn)) ?? []
      if (!opener || !opening) return []
      const { id } = say(turn, opener, opening, null)
      if (speakers.length === 1) return []
      let { at } = turn
      return answers.flatMap((answer, index) => {
        at += turn.random.integer(3, 25) * MINUTE
        const moment = { ...turn, at }
        // With three speakers, the answers go to the second, the third and then the opener again.
        const speaker = speakers[(index + 1) % speakers.length]
        return speaker ? [planReply(moment, speaker, answer, id)] : []
      })
    },

    /** Replies of invented managers to a user's message. */
    answer: (turn: Turn, { body, id, parentId }: FeedItem): Due[] => {
      // Replies to a reply join the same discussion, as parent ids point to its first message.
      const discussionId = parentId ?? id
      const said = turn.league.feed.flatMap((item) =>
        item.parentId === discussionId ? item.body : [],
      )
      const fitting = ANSWERS[body.includes('?') ? 'question' : 'remark']
      const answers = turn.random.shuffle(fitting.filter((answer) => !said.includes(answer)))
      // A new discussion sometimes gets two replies.
      const count = !parentId && turn.random.chance(0.5) ? 2 : 1
      let { at } = turn
      return turn.random
        .shuffle(turn.teams)
        .slice(0, count)
        .flatMap((team, index) => {
          at += turn.random.integer(2, 8) * MINUTE
          const moment = { ...turn, at }
          // If fewer unused answers remain than chosen teams, the extra team stays silent.
          const answer = answers[index]
          return answer ? [planReply(moment, team, answer, discussionId)] : []
        })
    },
  }
}
