import { fireEvent, screen } from '@testing-library/react-native'
import { currentGameId, sampleReply } from '@/domain/league/sampleReply'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { openEditor, pressSave, sentSettings } from '../frame/openEditor'

jest.mock('@/platform/network/http')
jest.mock('@/platform/views/dialog')

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const times = sampleReply({ [currentGameId]: [] }, { draftTimes: { auto: [], live: [] } })
const open = (draftStatus: string, answers = {}, draftType = 'live') =>
  openEditor(SCREENS.COMMISSIONER_TOOLS_DRAFT_SETTINGS.KEY, {
    answers: { 'game/state': times, 'registration/drafttimes': times, ...answers },
    catalogue: { draftType: { options: { auto: 'Automatic', live: 'Live' } } },
    league: { draftStatus },
    settings: { auctionBudget: '200', draftFormat: 'auction', draftType },
  })
const budget = () => screen.getByLabelText('Budget text field')

test('a refusal stands at the field that it is about', async () => {
  const source = { pointer: '/data/attributes/draftSettings/auctionBudget' }
  const errors = [{ detail: 'At most 1000.', source }]
  await open('predraft', { 'leagues/7/settings': { status: 400, body: { errors } } })
  fireEvent.changeText(budget(), '5000')
  await pressSave()
  expect(sentSettings()).toEqual([{ draftSettings: { auctionBudget: '5000' } }])
  expect(screen.getByRole('alert')).toHaveTextContent('At most 1000.')
  expect(showDialog).toHaveBeenCalledWith({
    title: 'Error',
    message: 'Failed to save league settings.',
  })
})

test('nothing changes once the league has drafted', async () => {
  await open('postdraft')
  expect(budget()).toHaveProp('editable', false)
  fireEvent.press(screen.getByLabelText('Automatic'))
  expect(screen.getByLabelText('Draft time dropdown')).toBeOnTheScreen()
})

test.each([
  ['live', 2],
  ['auto', 1],
  ['offline', 0],
  // Nothing would be sent of a moment that is chosen for it.
  ['live auction', 0],
])('a draft of type "%s" has as much to choose as is saved', async (draftType, count) => {
  await open('predraft', {}, draftType)
  expect(screen.queryAllByLabelText(/^Draft (date|time) dropdown$/)).toHaveLength(count)
})
