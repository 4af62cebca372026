/*
 * Runs single steps of a trade proposal against a fake backend to see what becomes of choices that
 * the server no longer confirms or can't confirm. Each case fills a store, sets the replies,
 * renders one step with params as a reload would leave them, and waits for the loads to settle.
 * The receive step is judged by its button or by where Continue leads, the summary by which button
 * it shows.
 */
import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { paramsOf } from '@/navigation/withRouteParams'
import { setLeagueId } from '@/store/selectedSlice'
import { openStore } from '@/testing/fakeBackend'
import { sampleTeam } from '@/testing/league/sampleReply'
import { entry } from '@/testing/league/sampleRoster'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { press, settle } from '@/testing/steps'
import { ProposeTradeConfirmScreen } from './ProposeTradeConfirmScreen'
import { ProposeTradeReceiveScreen } from './ProposeTradeReceiveScreen'

// Replaces just the navigation call, so a test can read the target and params of Continue without
// a navigator.
jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))

/**
 * The given trade is spread first, so player 10 and team 2 always win over it.
 */
const open = async (
  store: ReturnType<typeof openStore>,
  trade: object,
  Step = ProposeTradeReceiveScreen,
) => {
  render(
    <Provider store={store}>
      <Step
        {...paramsOf('propose-trade', { ...trade, tradeePlayerIds: ['10'], tradeeTeamId: '2' })}
      />
    </Provider>,
  )
  // The loads start on mounting; without this wait the checks would see the state before the
  // replies.
  await settle()
}

// Here the reply has no player 10 in team 2, unlike that of keeperLeague below.
test('a chosen player who has left the other team is no longer chosen', async () => {
  const store = await openTeamWeek()
  answerWith(sampleWeek())
  await open(store, {})
  expect(screen.getByRole('button', { name: /Continue/ })).toBeDisabled()
})

/** A league that trades draft picks. Its other team has player 10. */
const keeperLeague = (more: object = {}) => {
  const rosters = { 5: { O: [entry('1', '10')] } }
  const teams = { 1: sampleTeam('1', '1'), 2: sampleTeam('2', '2', { rosters }) }
  return {
    league: { teams, ...more },
    settings: { draftPickTrades: 'in-season', numKeeperPlayers: '2' },
  }
}
/**
 * All the picks belong to team 2, so picks('3') stands for a league in which pick 4 is no longer
 * that team's.
 */
const picks = (...ids: string[]) => {
  const draftPicks = { 2: ids.map((id) => ({ id, round: 3, teamId: '2' })) }
  return sampleWeek(keeperLeague({ draftPicks }))
}

test.each([
  ['stays chosen if the team still has it', picks('3', '4'), ['4']],
  ['is no longer chosen if another team has it now', picks('3'), []],
  ['stays chosen if the draft picks can’t be loaded', 503, ['4']],
])('after a reload, a chosen draft pick %s', async (_, answer, tradeeDraftPickIds) => {
  // Starts from an empty store, as a reload does. Pick 4 is in the params from the start, so it
  // has to survive the time before the settings and the picks arrive, and a 503 in place of the
  // picks.
  const store = openStore()
  answerWith(sampleWeek(keeperLeague()), {
    'league/draftpicks': answer,
    'user/leagues': sampleWeek(keeperLeague({ settings: null })),
  })
  // The settings, which allow trades of draft picks, come later.
  await store.dispatch(getState())
  await store.dispatch(getUserLeagues({}))
  store.dispatch(setLeagueId('7'))
  await open(store, { tradeeDraftPickIds: ['4'] })
  await press(/Continue/)
  expect(debouncedNavigate).toHaveBeenLastCalledWith(
    'propose-trade-send',
    expect.objectContaining({ tradeeDraftPickIds, tradeePlayerIds: ['10'] }),
  )
})

// The same failed request in both cases. With no picks in the trade the summary is complete
// without them, so it can be sent; with pick 4 it isn't, so the retry button appears instead.
test.each([
  ['a trade of players can still be sent', [], 'Propose trade'],
  ['a trade with draft picks first has to load them', ['4'], 'Try again'],
])('if the draft picks can’t be loaded, %s', async (_, tradeeDraftPickIds, name) => {
  const store = await openTeamWeek(keeperLeague())
  answerWith(sampleWeek(keeperLeague()), { 'league/draftpicks': 503 })
  await open(store, { tradeeDraftPickIds, traderPlayerIds: ['14'] }, ProposeTradeConfirmScreen)
  expect(screen.getByRole('button', { name })).toBeEnabled()
})
