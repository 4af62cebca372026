/*
 * Runs the connected screen against a fake directory that filters by the requested format, and
 * checks both the order of the rows and the requests sent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { CustomLeaguesScreen } from './CustomLeaguesScreen'

/**
 * Deliberately not in draft order, so that the expected order has to come from sorting. Noon and
 * Night share a UTC date, so sorting by day alone wouldn't be enough.
 */
const LEAGUES = [
  { leagueId: '3', name: 'Late', draftDateTime: '2026-09-02T17:00:00Z', draftFormat: 'standard' },
  { leagueId: '1', name: 'Noon', draftDateTime: '2026-09-01T17:00:00Z', draftFormat: 'auction' },
  { leagueId: '2', name: 'Night', draftDateTime: '2026-09-01T23:00:00Z', draftFormat: 'standard' },
]

/**
 * Repeats the requested format in `params`, with an empty one if the query has none, and lists the
 * ids apart from the leagues themselves.
 */
const directory = (query: URLSearchParams) => {
  const format = query.get('filterDraftFormat') ?? ''
  const found = LEAGUES.filter(({ draftFormat }) => !format || draftFormat === format)
  return {
    systemConfig: { currentGameId },
    games: {
      [currentGameId]: {
        publishedLeagues: Object.fromEntries(found.map((league) => [league.leagueId, league])),
        searchResults: {
          registrationLeagueDirectory: {
            params: { filterDraftDate: '', filterDraftFormat: format, offset: 0, count: 20 },
            publishedLeagueIds: found.map(({ leagueId }) => leagueId),
          },
        },
      },
    },
  }
}

const names = () =>
  screen.queryAllByTestId('listItemTitle').map(({ props }) => String(props.children))
/**
 * The 0 takes the place of the option's index; the screen's handler uses only the format.
 */
const chooseFormat = async (format: string) => {
  fireEvent(screen.getByLabelText('Draft type dropdown'), 'valueChange', format, 0)
  await settle()
}

test('leagues are sorted by draft time, and load only once for each filter', async () => {
  backend({ 'registration/leaguedirectory': directory })
  render(
    <Provider store={openStore()}>
      <CustomLeaguesScreen />
    </Provider>,
  )
  await settle()
  expect(names()).toEqual(['Noon', 'Night', 'Late'])
  await chooseFormat('auction')
  expect(names()).toEqual(['Noon'])
  await chooseFormat('')
  expect(names()).toEqual(['Noon', 'Night', 'Late'])
  // Three filters were shown but two requests sent: going back to all formats uses the leagues
  // that are already held.
  expect(requests()).toEqual([
    'registration/leaguedirectory?leagueType=private&publishType=open',
    'registration/leaguedirectory?leagueType=private&publishType=open&filterDraftFormat=auction',
  ])
})
