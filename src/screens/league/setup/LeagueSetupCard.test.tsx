/*
 * Tests the connected setup card against a real store whose requests are answered by a fake
 * backend. `open` loads league 7, selects it and renders the card, so a test passes through the
 * reducers, the setup view and the child blocks together. The tables vary the league and its
 * settings to cover roles, team counts and draft types. The later tests press controls and check
 * what reaches the share sheet, the server or the calendar.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { addToCalendar } from '@/platform/system/calendar'
import { share } from '@/platform/system/share'
import { showDialog } from '@/platform/views/dialog'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { LeagueSetupCard } from './LeagueSetupCard'

// Replaced by a mock so that no real calendar opens and the entry passed to it can be inspected.
jest.mock('@/platform/system/calendar')
jest.mock('@/platform/system/share')

// The assertions look for English words, so the language has to be in place before the first
// render.
beforeAll(speakEnglish)

type Members = Readonly<Record<string, unknown>>

const DRAFT_TIME = '2025-09-01T23:00:00.000Z'

/**
 * `league` is spread last and so can replace any default, even `settings` as a whole. `settings`
 * is merged member by member, so changing the draft type keeps the other settings. Of the three
 * places in division 1, team 1 has a manager, team 2 has none and id 3 has no team at all, which
 * gives one team row and two open ones.
 */
const replyWith = (league: Members = {}, settings: Members = {}) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', {
        divisions: { 1: { divisionId: '1', name: '', teamIds: ['1', '2', '3'] } },
        draftDateTime: DRAFT_TIME,
        draftStatus: 'predraft',
        numTeams: '4',
        settings: {
          draftFormat: 'standard',
          draftType: 'live',
          isMembersInvite: false,
          numPlayoffTeams: '4',
          ...settings,
        },
        teams: { 1: sampleTeam('1', '1'), 2: sampleTeam('2', '') },
        ...league,
      }),
    ],
  })

/**
 * The order matters: the backend must have its replies before the standings are requested, and the
 * league must be loaded and selected before the render, or the card would have no league to show.
 */
const open = async (league?: Members, settings?: Members) => {
  const reply = replyWith(league, settings)
  backend({ 'league/settings': reply, 'league/standings': reply })
  const store = openStore()
  await store.dispatch(getLeagueStandings({ leagueId: '7' }))
  store.dispatch(setLeagueId('7'))
  render(
    <Provider store={store}>
      <LeagueSetupCard onTeamRowPress={() => undefined} />
    </Provider>,
  )
  return reply
}

/**
 * `queryByText` throws if several elements match, so this suits texts that occur at most once. A
 * string must match the whole text, a pattern just part of it.
 */
const canSee = (text: RegExp | string) => screen.queryByText(text) !== null
/**
 * The async `act` lets state updates that follow the press's promises be applied before the test
 * goes on.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })))

/**
 * Hands the league to another user, which makes the signed-in user a plain member.
 */
const MEMBER = { leagueManagerUserIds: ['9'] }
/**
 * The tests compare with this very object, so a table row must pass the constant and not a copy of
 * it.
 */
const OFFICE = { leagueManagerUserIds: [], leagueType: 'public' }

test.each([
  ['a commissioner', {}, false, ['Fill your league', 'Allow managers to invite', 'Open']],
  ['a member who can’t invite', MEMBER, false, ['Open']],
  ['a member who can invite', MEMBER, true, ['Help fill your league', 'ENOUGH TO DRAFT', 'Open']],
  ['a member of a league run by QOR', OFFICE, true, ['Help fill your league', 'Open']],
  ['the commissioner of a full league', { numTeams: '10' }, false, ['League is full', 'Open']],
])(
  '%s sees the right controls for inviting managers',
  async (_name, league, isMembersInvite, seen) => {
    // For example, a member with `isMembersInvite` false gets neither the fill block nor the
    // switch, and "Open" is the one text left from the list.
    await open(league, { isMembersInvite })
    const texts = [
      'Fill your league',
      'Help fill your league',
      'Allow managers to invite',
      'League is full',
      'Open',
    ]
    const label = 'ENOUGH TO DRAFT'
    // The label is checked apart because it is not among `texts`; left in, it would make the
    // comparison fail.
    const expected = seen.filter((text) => text !== label)
    // "Open" appears twice here, so this counts matches with `queryAllByText`, where `canSee`
    // would throw. Filtering `texts` also fixes the order in which a row must list what is seen.
    expect(texts.filter((text) => screen.queryAllByText(text).length > 0)).toEqual(expected)
    if (seen.includes(label)) expect(canSee(label)).toBe(true)
    if (league === OFFICE) expect(canSee(label)).toBe(false)
  },
)

test.each([
  ['four teams', '4', {}, true],
  ['an odd number of teams', '5', {}, false],
  ['fewer teams than its playoffs need', '4', { numPlayoffTeams: '6' }, false],
])(
  'the card says whether a league with %s has enough teams to draft',
  async (_name, numTeams, settings, can) => {
    // Four teams pass with the default four playoff teams. Five fail because 5 % 2 is 1. Four fail
    // again once six playoff teams raise the minimum.
    await open({ numTeams }, settings)
    // The label and the explanation exclude each other, so both are compared at once.
    expect([canSee('ENOUGH TO DRAFT'), canSee(/need an even number of teams/)]).toEqual([can, !can])
  },
)

test.each([
  ['the commissioner of a live draft', 'live', {}, /Set draft time/],
  ['a member of a league with a live draft', 'live', MEMBER, /has not set a draft time/],
  ['the commissioner of an automatic draft', 'auto', {}, /Set draft date/],
  ['a member of a league with an automatic draft', 'auto', MEMBER, /has not set a draft date/],
  ['the commissioner of an offline draft', 'offline', {}, /^After you draft, enter the teams/],
  ['a member of a league with an offline draft', 'offline', MEMBER, /the commissioner enters/],
])('without a draft date, %s reads so', async (_name, draftType, league, hint) => {
  await open({ ...league, draftDateTime: '' }, { draftType })
  expect(canSee(hint)).toBe(true)
  // The advice to have fewer teams is for a commissioner whose draft takes place in the app; the
  // four default teams already meet the minimum.
  expect(canSee(/Reduce the number of teams/)).toBe(draftType !== 'offline' && league !== MEMBER)
  expect(canSee('ADD TO CALENDAR')).toBe(false)
})

// `open` gives the backend no reply for the link, so the first press fails. The second press also
// proves that the button was enabled again after the failure.
test('a failed load of the invitation link shows an error and can be tried again', async () => {
  await open()
  await press('Invite friends')
  expect(showDialog).toHaveBeenCalledWith(expect.objectContaining({ title: 'Error' }))
  expect(share).not.toHaveBeenCalled()

  const attributes = { url: 'https://league.test/join' }
  backend({ 'leagues/7/joinleagueurl': { data: { attributes } } })
  jest.mocked(share).mockResolvedValue({ action: 'sharedAction' })
  await press('Invite friends')
  expect(share).toHaveBeenCalledTimes(1)
})

test('the switch for invitations changes at once, and back if the server refuses', async () => {
  await open()
  // The label ends in the switch's position, so finding the element is itself the check of its
  // value.
  const toggle = (position: string) =>
    screen.getByLabelText(`Allow managers to invite toggle ${position}`)
  // Fired without waiting, so that the next line sees the new position before the refused save
  // puts it back.
  fireEvent(toggle('off'), 'valueChange', true)
  expect(toggle('on')).toBeOnTheScreen()
  await waitFor(() => expect(toggle('off')).toBeOnTheScreen())
  expect(requests()).toContain('league/editsettings?leagueId=7&membersInvite=1')
})

test('the draft can be added to the calendar, where it lasts 90 minutes', async () => {
  await open()
  await press('Add to calendar')
  // 23:00 plus 90 minutes is 00:30 on the next day, so the end also crosses a date boundary.
  expect(addToCalendar).toHaveBeenCalledWith({
    title: 'League 7 Razedod Draft: Standard',
    start: new Date(DRAFT_TIME),
    end: new Date('2025-09-02T00:30:00.000Z'),
    notes: '',
  })
})
