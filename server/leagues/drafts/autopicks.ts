import { createRandom } from '../../season/random'
import type { Person, Season } from '../../season/types'
import type { Crowd } from '../directory/crowd'
import { fillUp } from '../directory/strangers'
import { earliest } from '../due'
import { LeagueRuleError } from '../LeagueRuleError'
import { addTeam, openLeague } from '../membership'
import { firstTeamName } from '../names'
import { dayOf } from '../newYorkTime'
import { MAIN_USER } from '../owners'
import type { Scorebook } from '../scorebook'
import { LAST_WEEK_TO_START } from '../settings/rules/options'
import { PUBLIC_SETTINGS } from '../settings/settings'
import type { League } from '../types'
import { draftPlayers, putRestOnWaivers } from './draft'
import { autoDraftTime } from './draftTimes'

/** A user's place in an automatic draft. Its league is created when the draft begins. */
interface Autopick {
  /** Also the id of the league that the user gets. */
  readonly id: string
  readonly name: string
  readonly owner: Person
  /** When the user became ready for the draft; null if they aren't. */
  readySince: number | null
}

const TEAMS = 10

interface World {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly leagues: League[]
  readonly crowd: Crowd
  readonly seed: number
}

/** Users who are ready get a new league at night, with an automatic draft. */
export const createAutopicks = ({ crowd, leagues, scorebook, season, seed }: World) => {
  const waiting: Autopick[] = [
    { id: '8001', name: 'Leave It to Chance', owner: MAIN_USER, readySince: null },
  ]
  let lastId = 8001

  const of = (userId: string) => waiting.filter(({ owner }) => owner.userId === userId)

  const nightAfter = (moment: number) => {
    const today = autoDraftTime(dayOf(moment))
    return today > moment ? today : autoDraftTime(dayOf(moment, 1))
  }

  const draft = (autopick: Autopick, at: number) => {
    const { id, name, owner } = autopick
    waiting.splice(waiting.indexOf(autopick), 1)
    const league = openLeague(season, {
      id,
      name: `Public League ${id}`,
      type: 'public',
      maxTeams: TEAMS,
      settings: { ...PUBLIC_SETTINGS, draftType: 'auto' },
      draftAt: at,
    })
    addTeam(league, owner, name)
    fillUp(league, crowd, createRandom(seed, 'autopick', id))
    draftPlayers(league, season, scorebook)
    putRestOnWaivers(league, season, at)
    leagues.push(league)
  }

  return {
    of,
    /** A user who has just asked for a team is ready. */
    open: (owner: Person): Autopick => {
      if (season.currentWeek() > LAST_WEEK_TO_START) {
        throw new LeagueRuleError('registrationClosed', 'This season’s automatic drafts are over.')
      }
      const id = String(++lastId)
      const name = firstTeamName(owner.name, of(owner.userId).length + 1)
      const autopick = { id, name, owner, readySince: season.now() }
      waiting.push(autopick)
      return autopick
    },
    /** Gives up the user's places. */
    withdraw: (userId: string) => {
      for (const autopick of of(userId)) waiting.splice(waiting.indexOf(autopick), 1)
    },
    makeReady: (autopick: Autopick, isReady: boolean) => {
      autopick.readySince = isReady ? (autopick.readySince ?? season.now()) : null
    },
    next: () =>
      earliest(
        waiting.flatMap((autopick) => {
          const { readySince } = autopick
          if (readySince === null || season.weekAt(readySince) > LAST_WEEK_TO_START) return []
          const at = nightAfter(readySince)
          return [{ at, happen: () => draft(autopick, at) }]
        }),
      ),
  }
}

export type Autopicks = ReturnType<typeof createAutopicks>
