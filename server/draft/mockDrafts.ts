/*
 * Keeps a rolling timetable of practice drafts in memory and lets users take over teams from
 * invented managers. There is no timer: each call of `listed` has `current` remove drafts that
 * started without users and open those that are missing. `join` and `joined` only look at drafts
 * that exist already, so a draft has to be listed before anyone can join it. A draft with a user
 * stays until `forget` is called.
 */
import { MINUTE } from '@/util/durations'
import { range } from '@/util/values'
import type { Crowd } from '../leagues/directory/crowd'
import { fillUp } from '../leagues/directory/strangers'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import { openLeague } from '../leagues/membership'
import { firstTeamName } from '../leagues/names'
import { STANDARD_SLOTS } from '../leagues/plans'
import { SCORINGS } from '../leagues/scoring'
import { DEFAULT_SETTINGS } from '../leagues/settings/settings'
import type { League, LeagueTeam } from '../leagues/types'
import { createRandom } from '../season/random'
import type { Person, Season } from '../season/types'

/** Kinds of mock drafts, in the backend's words. */
const KINDS = [
  { draftFormat: 'standard', maxTeams: 10, roster: 'default', scoring: 'default' },
  { draftFormat: 'auction', maxTeams: 10, roster: 'default', scoring: 'default' },
  { draftFormat: 'standard', maxTeams: 12, roster: 'default', scoring: 'non-ppr' },
  { draftFormat: 'auction', maxTeams: 8, roster: 'default', scoring: 'non-ppr' },
  { draftFormat: 'standard', maxTeams: 8, roster: 'idp', scoring: 'default' },
] as const

const ROSTERS = {
  default: STANDARD_SLOTS,
  idp: { 1: 1, 2: 2, 3: 2, 4: 1, 10: 1, 7: 1, 8: 1, 14: 2, 20: 6 },
}
/**
 * Looked up by scoring and then by roster, so each pair needs an entry, even one that no kind
 * uses.
 */
const SCORES = {
  default: { default: SCORINGS.reception, idp: SCORINGS.defenders },
  'non-ppr': { default: SCORINGS.standard, idp: SCORINGS.standard },
}
const SETTINGS = { auctionBidInitialTime: '20', auctionNominationTime: '30', draftPickTime: '60' }

/**
 * Far above the 9001 from which instant drafts count, which keeps the ids of the two apart.
 */
const FIRST_ID = 900_001
/** How often a draft of each kind begins. Users can join it during the two periods before. */
const PERIOD = 6 * MINUTE
/** Users need this long to read the list and join, even if drafts run faster. */
const SHORTEST_PERIOD = MINUTE / 2

interface MockDraft {
  readonly kind: (typeof KINDS)[number]
  /**
   * The league has all its teams from the start; a team can be taken until its invented manager
   * arrives.
   */
  readonly league: League
  readonly startsAt: number
  /** Team id → when its invented manager arrives. */
  readonly arrivals: ReadonlyMap<string, number>
  /**
   * Users who have taken a team. `current` removes a started draft only while this is empty.
   */
  readonly userIds: Set<string>
}

interface World {
  readonly crowd: Crowd
  readonly season: Season
  readonly seed: number
}

const refuse = (id: string, message: string) => new LeagueRuleError(id, message)

/** Drafts for practice. Their leagues are deleted afterwards. */
export const createMockDrafts = ({ crowd, season, seed }: World, pace: () => number) => {
  // The key joins the kind's place in `KINDS` with the start time, so repeated calls of `current`
  // find the same draft instead of opening another.
  const drafts = new Map<string, MockDraft>()
  let lastId = FIRST_ID - 1

  const openDraft = (kind: MockDraft['kind'], startsAt: number, period: number): MockDraft => {
    const id = String(++lastId)
    const random = createRandom(seed, 'mock draft', id)
    const league = openLeague(season, {
      id,
      name: `Mock Draft ${id}`,
      type: 'public',
      maxTeams: kind.maxTeams,
      scoring: SCORES[kind.scoring][kind.roster],
      slots: ROSTERS[kind.roster],
      settings: { ...DEFAULT_SETTINGS, ...SETTINGS, draftFormat: kind.draftFormat },
      draftAt: startsAt,
    })
    fillUp(league, crowd, random)
    // Shuffling decides who comes first, and the index spreads the arrivals evenly. With ten
    // teams, a period of 6 minutes and a random 0.5, the first share is 0.05 and the last 0.95, so
    // these managers arrive about 11.5 and 1.7 minutes before the start. The factor 0.9 leaves the
    // last tenth of the two periods without arrivals.
    const arrivals = random.shuffle(league.teams).map(({ id: teamId }, index): [string, number] => {
      const share = (index + random.next()) / league.teams.length
      return [teamId, startsAt - 2 * period * (1 - 0.9 * share)]
    })
    return { arrivals: new Map(arrivals), kind, league, startsAt, userIds: new Set() }
  }

  /** Drafts that can be joined, and those that a user has joined. */
  const current = () => {
    const now = season.now()
    // At a pace of 20, six minutes would shrink to 18 seconds, so the lower limit of 30 seconds
    // applies.
    const period = Math.max(PERIOD / pace(), SHORTEST_PERIOD)
    for (const [key, { startsAt, userIds }] of drafts) {
      if (startsAt <= now && userIds.size === 0) drafts.delete(key)
    }
    for (const [place, kind] of KINDS.entries()) {
      // Staggers the kinds: with five of them and a period of 6 minutes, a draft starts every 72
      // seconds.
      const offset = (place / KINDS.length) * period
      // The first start that isn't before now. With an offset of 72 seconds, a period of 360 and
      // now at 500, this is 2, so drafts start at 792 and 1152. A start at exactly this moment is
      // left out below.
      const next = Math.ceil((now - offset) / period)
      for (const number of range(next, next + 1)) {
        const startsAt = Math.round(offset + number * period)
        const key = `${place} ${startsAt}`
        if (startsAt > now && !drafts.has(key)) drafts.set(key, openDraft(kind, startsAt, period))
      }
    }
    return [...drafts.values()].sort((one, other) => one.startsAt - other.startsAt)
  }

  const isOpen = ({ arrivals, startsAt, userIds }: MockDraft, { id, ownerUserId }: LeagueTeam) => {
    const now = season.now()
    // A team counts as taken by a user only if its owner is in `userIds`; until then it belongs to
    // an invented manager. A team without an arrival time is closed.
    return now < startsAt && now < (arrivals.get(id) ?? 0) && !userIds.has(ownerUserId)
  }

  return {
    /** Drafts that the user can join or has joined, until they are over. */
    listed: (userId: string) =>
      current()
        .filter(({ startsAt, userIds }) => startsAt > season.now() || userIds.has(userId))
        .filter(({ league }) => !league.isDrafted)
        .map((draft) => ({
          ...draft,
          // Works out the answer at each call, so it can change after the list was made.
          isOpen: (team: LeagueTeam) => isOpen(draft, team),
        })),
    joined: () =>
      [...drafts.values()].flatMap(({ league, userIds }) => (userIds.size > 0 ? [league] : [])),
    join: (leagueId: string, teamId: string, { name, userId }: Person) => {
      const draft = [...drafts.values()].find(({ league }) => league.id === leagueId)
      const team = draft?.league.teams.find(({ id }) => id === teamId)
      if (!draft || !team || season.now() >= draft.startsAt) {
        throw refuse('mockDraftClosed', 'This mock draft has already started. Join another one.')
      }
      // Comes before the check of the place: users who choose their own team again would otherwise
      // read that someone else took it.
      if (draft.userIds.has(userId)) {
        throw refuse('alreadyJoined', 'You already have a team in this mock draft.')
      }
      if (!isOpen(draft, team)) {
        throw refuse('placeTaken', 'Someone else just took this team. Choose another one.')
      }
      // Nothing changes until all checks have passed. The user has to be entered both here and as
      // the team's owner, because `isOpen` compares the two.
      draft.userIds.add(userId)
      team.ownerUserId = userId
      team.name = firstTeamName(name, Number(teamId))
    },
    forget: (leagueId: string) => {
      // The map isn't keyed by league id, so the draft has to be searched for.
      for (const [key, { league }] of drafts) if (league.id === leagueId) drafts.delete(key)
    },
  }
}
