import { backend, openStore } from '@/api/vuzazad/actions/fakeBackend'
import { getLeagueStandings, getUserLeagues } from '@/api/vuzazad/actions/league'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { NavigationService } from '@/navigation/NavigationService'
import { setLeagueId } from '@/store/selectedSlice'
import { loadInLeague } from './leaveLeague'

jest.mock('@/platform/network/http')

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()

const leagues = (...ids: string[]) =>
  sampleReply({ [currentGameId]: ids.map((id) => sampleLeague(id)) }, { leagueIds: ids })

test.each([
  ['a deleted league takes its member home', leagues('8'), [['home']]],
  ['a load that merely failed doesn’t', leagues('7', '8'), []],
  ['a load without a connection doesn’t', new Error('Network request failed'), []],
])('%s', async (_name, present, jumps) => {
  const { dispatch } = openStore()
  backend({ 'user/leagues': leagues('7', '8') })
  await dispatch(getUserLeagues({}))
  dispatch(setLeagueId('7'))
  backend({ 'league/standings': 400, 'league/settings': 400, 'user/leagues': present })
  navigate.mockClear()
  expect(await dispatch(loadInLeague('7', getLeagueStandings({ leagueId: '7' })))).toBe(false)
  expect(navigate.mock.calls).toEqual(jumps)
})
