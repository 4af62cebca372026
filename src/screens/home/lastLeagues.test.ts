/*
 * Checks which parts of home's stored league cards are still shown at a later start, and when
 * nothing is shown. Each test fills a store from a fake backend at a fixed time, has the cards
 * stored, and then moves the mocked clock or changes the state before reading them back. The order
 * matters: the limits are computed from the clock and the loaded data when the cards are stored,
 * so both must be in place by then.
 */
import { getState as getGameState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_HOME_TEAM_REDIRECT } from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import { configActions } from '@/store/actionTypes/config'
import { homeActions } from '@/store/actionTypes/home'
import { userActions } from '@/store/actionTypes/user'
import type { AppAction, RootState } from '@/store/types'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { DAY, MINUTE, WEEK } from '@/util/durations'
import { getHome } from './getHome'
import { getLastLeagues, keepLeagues } from './lastLeagues'

/**
 * A whole minute, because reading the cards rounds the clock down to the minute. The cases that
 * test an exact limit rely on this.
 */
const NOW = Date.parse('2025-10-21T12:00:00Z')
const inMinutes = (minutes: number) => NOW + minutes * MINUTE
/**
 * The server's time equals the device's, so the next start is exactly two days away on both
 * clocks.
 */
const STATE = { nextGameStartTime: NOW + 2 * DAY, serverTime: NOW, week: 7 }
/**
 * League 7 keeps the sample's defaults, and league 8 drafts in a day. Only league 8 therefore gets
 * a limit for its footer.
 */
const LEAGUES = sampleReply(
  {
    [currentGameId]: [
      sampleLeague('7'),
      sampleLeague('8', {
        draftDateTime: new Date(NOW + DAY).toISOString(),
        draftStatus: 'predraft',
      }),
    ],
  },
  { leagueIds: ['7', '8'] },
)

// Undoes the spies on the clock and on the features, which would otherwise leak into the next
// test.
afterEach(() => jest.restoreAllMocks())

/** Loads the user's leagues, and has home store them for the next start. */
const keep = async (state: object = {}, before: readonly AppAction[] = []) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW)
  const season = { season: '2025', state: { ...STATE, ...state } }
  backend({
    'game/state': { systemConfig: { currentGameId }, games: { [currentGameId]: season } },
    'league/settings': LEAGUES,
    'user/leagues': LEAGUES,
  })
  const { dispatch, getState } = openStore()
  // Goes before the loads and the storing, because the check whether home may be stored reads this
  // configuration.
  for (const action of before) dispatch(action)
  await dispatch(getGameState())
  await dispatch(getUserLeaguesAndSettings({}))
  // Needs both loads to have ended, since the cards and their limits come from the store's state
  // at this moment.
  dispatch(keepLeagues(getHome(getState())))
  return { dispatch, getState }
}

/**
 * Sums up each card as its rank and its footer. A note becomes true or false, depending on whether
 * it has visible text; the placeholder, a no-break space, is trimmed to nothing and gives false.
 * The result is undefined if no cards may be shown.
 */
const startAt = (state: RootState, now: number) => {
  jest.spyOn(Date, 'now').mockReturnValue(now)
  return getLastLeagues(state)?.cards.leagues.map(({ footer, rank }) => [
    rank,
    footer.kind === 'note' ? footer.text.trim() !== '' : footer.kind,
  ])
}

const DRAFT_DATE = true
const NOTHING = false

// Ranks hold until the next kickoff, so at exactly 2 days, or 2880 minutes, they are already 0.
// During live games they hold for the shortest life of 10 minutes: 5 minutes later the rank is
// still 3, 60 minutes later it is 0. The draft date goes when the draft room opens, which at 23
// hours has happened for a draft at 24 hours.
test.each([
  ['a moment later', {}, 0, [3, 'leagueAndMatchup'], [3, DRAFT_DATE]],
  ['when the draft room has opened', {}, 23 * 60, [3, 'leagueAndMatchup'], [3, NOTHING]],
  ['after the next kickoff', {}, 2 * 24 * 60, [0, 'leagueAndMatchup'], [0, NOTHING]],
  ['soon after, on game day', { isLiveGames: true }, 5, [3, 'leagueAndMatchup'], [3, DRAFT_DATE]],
  ['later on game day', { isLiveGames: true }, 60, [0, 'leagueAndMatchup'], [0, DRAFT_DATE]],
])('%s, the stored cards show only what still holds', async (_name, state, minutes, ...cards) => {
  const { getState } = await keep(state)
  expect(startAt(getState(), inMinutes(minutes))).toEqual(cards)
})

test('stored leagues aren’t shown after a week, to another user or after a sign-out', async () => {
  const { dispatch, getState } = await keep()
  // The limit itself is excluded, so exactly one week later is too late.
  expect(startAt(getState(), NOW + WEEK)).toBeUndefined()
  // Any id other than the stored one will do, as the cards are shown only to the user they were
  // stored for.
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '2' } } }
  dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  expect(startAt(getState(), NOW)).toBeUndefined()
  dispatch({ type: userActions.LOGOUT_SUCCESS })
  // Looks at the state itself, because the selector would also return nothing if the cards were
  // merely hidden.
  expect(getState().homeState).not.toHaveProperty('lastLeagues')
})

const configured = (bootstrap: object) => ({
  type: configActions.GET_BOOTSTRAP_SUCCESS,
  payload: { bootstrap },
})

// Each row breaks one of the conditions for storing home, so null is stored in place of the cards.
test.each([
  ['the start shows a sponsor', { geo: { country: 'GB' } }, ''],
  ['home needs texts from the server', { 'en.homeScreen.league': 'Club' }, ''],
  ['the app opens with the user’s team', {}, FEATURE_HOME_TEAM_REDIRECT],
])('home isn’t stored if %s', async (_name, bootstrap, feature) => {
  // The check for server texts looks them up by the current language, so it must match the "en" in
  // the row's key.
  i18nService.speakMeanwhile({ lang: 'en', resources: {} })
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockImplementation((key) => key === feature)
  const { getState } = await keep({}, [configured(bootstrap)])
  expect(startAt(getState(), NOW)).toBeUndefined()
})

/** The paths of all values in the record. */
const pathsIn = (value: unknown, path: readonly string[] = []): (readonly string[])[] =>
  typeof value === 'object' && value !== null
    ? [path, ...Object.entries(value).flatMap(([name, one]) => pathsIn(one, [...path, name]))]
    : [path]

/**
 * Copies the record along the path and leaves the original as it is, since each round starts from
 * the same whole data. Arrays stay arrays, and indexes are compared as strings: the path cards,
 * leagues, 0, rank with the value 5 changes only the first card's rank.
 */
const withValue = (record: unknown, [name, ...path]: readonly string[], value: unknown): unknown =>
  name === undefined
    ? value
    : Array.isArray(record)
      ? record.map((one, index) => (String(index) === name ? withValue(one, path, value) : one))
      : { ...Object(record), [name]: withValue(Object(record)[name], path, value) }

test('damaged stored data is ignored', async () => {
  const { dispatch, getState } = await keep()
  const whole = getState().homeState.lastLeagues
  // Proves that the undamaged data is shown, as otherwise the loop below could pass without
  // checking a card.
  expect(startAt(getState(), NOW)).toHaveLength(2)
  // The first path is empty and replaces the whole payload; the others reach every nested record
  // and value.
  for (const path of pathsIn(whole)) {
    for (const value of [null, {}, [null], 5]) {
      const payload = withValue(whole, path, value)
      dispatch({ type: homeActions.KEEP_LEAGUES, payload })
      // Either outcome is fine here: the data is rejected and there are no cards, or the cards
      // that remain have texts that can be drawn.
      const cards = getLastLeagues(getState())?.cards
      for (const card of cards?.leagues ?? []) {
        const texts = [card.leagueName, card.teamName, ...Object.values(card.footer)]
        // The path stands on both sides only so that a failure names the damaged place.
        expect([path, texts.map((text) => typeof text)]).toEqual([path, texts.map(() => 'string')])
        expect(card.tag).toBeNull()
      }
    }
  }
})
