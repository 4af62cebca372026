/*
 * Opens the draft settings editor with prepared server replies and checks what it shows, locks and
 * sends. `open` hands each test's draft status, replies, draft type and date to `openEditor`.
 * Dates are counted from one fixed noon, so the results don't depend on when the tests run.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { openEditor, pressSave, sentSettings } from '@/testing/league/openEditor'
import { currentGameId, sampleReply } from '@/testing/league/sampleReply'
import { DAY, HOUR } from '@/util/durations'

/** At noon, half an hour later is still the same day. */
const NOON = new Date(2026, 9, 20, 12).getTime()
// This needs Jest's fake timers to be on already. Without the fixed clock, "half an hour ago" and
// "today" would drift away from `fromNow`.
beforeEach(() => jest.setSystemTime(NOON))

/**
 * `fromNow(HOUR / 2)` is 12:30 on the fixed day and `fromNow(-HOUR / 2)` is 11:30, both as ISO
 * strings.
 */
const fromNow = (time: number) => new Date(NOON + time).toISOString()
const timesWith = (...live: string[]) =>
  sampleReply({ [currentGameId]: [] }, { draftTimes: { auto: [], live } })
const times = timesWith()
/**
 * `answers` is spread last, so a test can replace the default reply, which offers no draft times.
 */
const open = (draftStatus: string, answers = {}, draftType = 'live', draftDateTime = '') =>
  openEditor(SCREENS.COMMISSIONER_TOOLS_DRAFT_SETTINGS.KEY, {
    answers: { 'game/state': times, 'registration/drafttimes': times, ...answers },
    catalogue: { draftType: { options: { auto: 'Automatic', live: 'Live' } } },
    league: { draftDateTime, draftStatus },
    settings: {
      ...{ auctionBudget: '200', draftFormat: 'auction', draftType },
      maxDraftDateTime: fromNow(HOUR),
    },
  })
const budget = () => screen.getByLabelText('Budget text field')

test('the server’s reason is shown in the dialog and at the refused field', async () => {
  const source = { pointer: '/data/attributes/draftSettings/auctionBudget' }
  const errors = [{ detail: 'At most 1000.', source }]
  await open('predraft', { 'leagues/7/settings': { status: 400, body: { errors } } })
  fireEvent.changeText(budget(), '5000')
  await pressSave()
  // The untouched rules aren't sent, and the budget goes out as the text that was typed.
  expect(sentSettings()).toEqual([{ draftSettings: { auctionBudget: '5000' } }])
  expect(screen.getByRole('alert')).toHaveTextContent('At most 1000.')
  expect(showDialog).toHaveBeenCalledWith({ title: 'Error', message: 'At most 1000.' })
})

test.each([
  ['the draft hasn’t begun', HOUR / 2, true],
  ['the draft has begun', -HOUR / 2, false],
])(
  'while the draft room is open and %s, changes are possible: %s',
  async (_name, ahead, canEdit) => {
    // The status is the same in both rows, so the draft's start time alone decides whether the
    // field is editable.
    await open('draft', {}, 'live', fromNow(ahead))
    expect(budget()).toHaveProp('editable', canEdit)
  },
)

test('after the draft, nothing can be changed', async () => {
  await open('postdraft')
  expect(budget()).toHaveProp('editable', false)
  // An automatic draft has no time dropdown. That it is still there shows that the press changed
  // nothing.
  fireEvent.press(screen.getByLabelText('Automatic'))
  expect(screen.getByLabelText('Draft time dropdown')).toBeOnTheScreen()
})

test.each([
  ['a league without a draft date', 'predraft', '', ['No day is left']],
  ['a league that drafts today', 'predraft', fromNow(HOUR / 2), ['Your draft has to end']],
  ['a league that has drafted', 'postdraft', '', []],
])('shortly before its first games, %s reads why days are missing', async (...row) => {
  const [, status, date, reasons] = row
  // The one live time offered is 24 hours ahead, but `maxDraftDateTime` is one hour ahead. A
  // league that drafts today still has its own day in the list, hence the other wording.
  await open(status, { 'registration/drafttimes': timesWith(fromNow(DAY)) }, 'live', date)
  // `queryAllByText` returns an empty list where `getAllByText` would throw, which the row without
  // reasons needs.
  const shown = screen.queryAllByText(/before .*Week/).map(({ props }) => String(props.children))
  expect(shown).toEqual(reasons.map((reason) => expect.stringContaining(reason)))
})

test.each([
  ['live', 2],
  ['auto', 1],
  ['offline', 0],
  // The app sends no date or time for this type.
  ['live auction', 0],
])('a draft of type "%s" has %i fields for its date and time', async (draftType, count) => {
  await open('predraft', {}, draftType)
  expect(screen.queryAllByLabelText(/^Draft (date|time) dropdown$/)).toHaveLength(count)
})
