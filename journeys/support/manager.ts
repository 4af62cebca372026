/*
 * Picks weighted random actions and dispatches them to the app's store as a user pressing buttons
 * would, without waiting for the answers. `act` works out from the state whether somebody is
 * signed in and has a team selected, and chooses among the steps allowed there. Steps read the
 * selection and the shown team when they run, since answers to earlier ones may have arrived in
 * between. Changes to a team are counted when they are requested and again when they succeed, so a
 * caller can see how many the app has confirmed.
 */
import * as gameLoads from '@/api/vuzazad/actions/game'
import { getTopFreeAgents, getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { addPlayer, dropPlayer } from '@/api/vuzazad/actions/playerMoves'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { editTeamRoster, getTeamRoster, optimizeLineup } from '@/api/vuzazad/actions/teamRoster'
import { logout } from '@/auth/session'
import { getLeagueTeamsByUserId, getTopFreeAgentPlayerIds } from '@/domain/league/selectors'
import { getLeagueViewableWeeks } from '@/domain/league/weekSelectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { appStateActions } from '@/store/actionTypes/appState'
import { setLeagueId, setWeek } from '@/store/selectedSlice'
import { getUserId, isLoggedIn } from '@/store/userSelectors'
import { range } from '@/util/values'
import type { Random } from '../../server/season/random'
import type { Person } from '../../server/season/types'
import type { OpenLeague } from './openLeague'
import { shownTeam } from './shown'

type Situation = 'signed out' | 'at home' | 'in a league'

interface Step {
  readonly name: string
  /**
   * A weight relative to the other steps that are possible in the same situation, not a
   * percentage.
   */
  readonly share: number
  readonly in: readonly Situation[]
  readonly act: () => void
}

const EVERYWHERE: readonly Situation[] = ['signed out', 'at home', 'in a league']

const ignore = () => undefined

/**
 * Simulates two users who share a device. They do random things with the app, without waiting for
 * answers.
 */
export const createManager = (
  { dispatch, getState, leagues, signIn }: OpenLeague,
  random: Random,
) => {
  const hasLeagues = ({ userId }: Person) => leagues.leaguesOf(userId).length > 0
  const emails = leagues.people
    .filter(hasLeagues)
    .slice(0, 2)
    .map(({ email }) => email)
  /** Numbers of changes that were requested, and that the app has reported as done. */
  const changes = { asked: 0, done: 0 }
  let isBusy = false

  const change = (work: Promise<unknown>) => {
    // Counted before the answer, so `asked` minus `done` covers changes under way and failed ones
    // alike. A rejection is swallowed, because a failed change is a normal event here and mustn't
    // surface as an unhandled one.
    changes.asked += 1
    work.then(() => {
      changes.done += 1
    }, ignore)
  }
  /** Nothing else can be pressed during a sign-in or sign-out. */
  const withDoorsShut = (work: Promise<unknown>) => {
    // Set at once, so that the next `act` already does nothing. `finally` comes after `catch`, so
    // a failed sign-in opens the doors again as well.
    isBusy = true
    work.catch(ignore).finally(() => {
      isBusy = false
    })
  }
  const oneOf = <T>(list: readonly T[]) => (list.length > 0 ? random.pick(list) : undefined)

  const selected = () => getSelectedId({ ...getState(), useSelectedWeek: true })
  const shown = () => shownTeam(getState(), selected())
  const own = () =>
    getLeagueTeamsByUserId({ ...getState(), userId: getUserId(getState().userState) })
  const onePlayer = () => oneOf(shown().players)

  const openHome = () => {
    const { leagueState, userState } = getState()
    dispatch(gameLoads.getState())
    if (isLoggedIn(userState)) dispatch(getUserLeaguesAndSettings(leagueState))
  }
  const openTeam = () => {
    // Steps call this right after `setLeagueId` or `setWeek`, so the state is read anew here. This
    // week replaces the one that `selected()` returns.
    const { week } = getState().selectedState
    dispatch(getTeamRoster({ ...selected(), week }, { fresh: true }))
  }

  const steps: readonly Step[] = [
    {
      name: 'signs in',
      share: 20,
      in: ['signed out'],
      // The doors open only after `openHome` has run, so no other step comes between the sign-in
      // and the first requests.
      act: () => withDoorsShut(signIn(random.pick(emails)).then(openHome)),
    },
    { name: 'signs out', share: 5, in: ['at home'], act: () => withDoorsShut(dispatch(logout())) },
    { name: 'looks at home', share: 5, in: EVERYWHERE, act: openHome },
    {
      name: 'chooses a league',
      share: 8,
      in: ['at home', 'in a league'],
      act: () => {
        const chosen = oneOf(own())
        if (!chosen) return
        dispatch(setLeagueId(chosen.league.id))
        openTeam()
      },
    },
    {
      name: 'goes home',
      share: 3,
      in: ['in a league'],
      act: () => dispatch(setLeagueId('')),
    },
    {
      name: 'changes the week',
      share: 6,
      in: ['in a league'],
      act: () => {
        const weeks = getLeagueViewableWeeks({ ...getState(), leagueId: selected().leagueId })
        dispatch(setWeek(oneOf(range(weeks.startWeek, weeks.endWeek))))
        openTeam()
      },
    },
    {
      name: 'moves a player',
      share: 20,
      in: ['in a league'],
      act: () => {
        const { editsFor, movesFrom } = shown()
        const source = onePlayer()
        const target = source && oneOf(movesFrom(source))
        // Without a player or a possible move the list is empty, and then nothing is requested or
        // counted.
        const edits = source && target ? editsFor(source, target) : []
        if (edits.length > 0) change(dispatch(editTeamRoster({ ...selected(), edits })))
      },
    },
    {
      name: 'lets the lineup set itself',
      share: 2,
      in: ['in a league'],
      act: () => {
        // This action resolves even after a failure, so it is never counted as done.
        changes.asked += 1
        dispatch(optimizeLineup(selected()))
      },
    },
    {
      name: 'looks for free agents',
      share: 6,
      in: ['in a league'],
      act: () => dispatch(getTopFreeAgents(selected())),
    },
    {
      name: 'adds a player',
      share: 10,
      in: ['in a league'],
      act: () => {
        const { leagueId, teamId, week: returnWeek } = selected()
        const addPlayerId = oneOf(getTopFreeAgentPlayerIds({ ...getState(), leagueId }))
        const dropped = onePlayer()?.slot.playerId
        // The free agents come from the state, so there may be none until a request has filled it.
        // Each addition also drops somebody, so the step gives up if the team shows no player.
        if (!addPlayerId || !dropped) return
        const dropPlayerIds = [dropped]
        change(dispatch(addPlayer({ addPlayerId, dropPlayerIds, leagueId, returnWeek, teamId })))
      },
    },
    {
      name: 'drops a player',
      share: 2,
      in: ['in a league'],
      act: () => {
        const { leagueId, teamId, week: returnWeek } = selected()
        const dropPlayerId = onePlayer()?.slot.playerId
        if (dropPlayerId)
          change(dispatch(dropPlayer({ dropPlayerId, leagueId, returnWeek, teamId })))
      },
    },
    {
      name: 'follows the games',
      share: 8,
      in: ['in a league'],
      act: () => {
        const { season, week } = selected()
        const { statUpdateId } = getState().playerStatsState
        dispatch(getPlayerWeekStats({ positionCategories: [], season, statUpdateId, week }))
      },
    },
    {
      name: 'comes back to the app',
      share: 4,
      in: EVERYWHERE,
      act: () => dispatch({ type: appStateActions.FOREGROUND }),
    },
  ]

  const situation = (): Situation => {
    // Tested first, so that a team still selected in the state doesn't count as 'in a league' when
    // nobody is signed in.
    if (!getUserId(getState().userState)) return 'signed out'
    return selected().teamId ? 'in a league' : 'at home'
  }

  return {
    changes,
    /** Does a random step. Returns its name, or "" during a sign-in or sign-out. */
    act: () => {
      // Leaves `random` untouched, so a caller can go on asking until the doors open without using
      // up draws.
      if (isBusy) return ''
      // When signed out, signing in has 20 of 29 shares, about 69%. At home, choosing a league has
      // 8 of 22, about 36%.
      const possible = steps.filter((step) => step.in.includes(situation()))
      const { act, name } = random.pickWeighted(possible, ({ share }) => share)
      act()
      return name
    },
  }
}
