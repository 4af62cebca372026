/*
 * Tests the league info editor on a fake league with the id 7, from the loaded values to the
 * attributes that are sent. The tests cover what a save contains, which start weeks are offered
 * before and after the draft, and what happens to changes after the server refuses them. `open`
 * prepares the answers, catalogue and settings that the tests share, and a test overrides just
 * what it needs.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { openEditor, pressSave, sentSettings } from '@/testing/league/openEditor'
import { settle } from '@/testing/steps'
import { MINUTE } from '@/util/durations'

const dialog = jest.mocked(showDialog)
/**
 * A spy records the calls, so a test can search everything that was tracked for the password.
 */
const trackAction = jest.spyOn(Analytics.shared, 'trackAction')
const PASSWORD = { data: { attributes: { password: 'blue42' } } }

/**
 * The overrides are spread last, so they win over the defaults. One test replaces the password's
 * answer with a 500 this way.
 */
const open = (answers = {}, draftStatus = 'predraft', settings = {}) =>
  openEditor(SCREENS.COMMISSIONER_TOOLS_LEAGUE_INFO.KEY, {
    answers: { 'leagues/7/password': PASSWORD, ...answers },
    catalogue: { startWeek: { options: { 1: 'Week 1', 2: 'Week 2' } } },
    league: { draftStatus },
    settings: { isAutoActivate: '0', startWeek: '2', viewable: '1', ...settings },
  })
const field = (name: string) => screen.getByLabelText(`${name} text field`)

test('only changes are sent, and analytics don’t get the password', async () => {
  await open({ 'leagues/7/settings': {} })
  expect(field('League name')).toHaveProp('value', 'League 7')
  expect(field('League password')).toHaveProp('value', 'blue42')
  expect(screen.getByRole('button', { name: 'Week 2' })).toBeSelected()
  // A save without changes still sends both groups, but they are empty.
  await pressSave()
  fireEvent.changeText(field('League password'), 'red43')
  fireEvent(screen.getByLabelText('Viewable by public toggle on'), 'valueChange', false)
  fireEvent(screen.getByLabelText('Auto-Activate next year toggle off'), 'valueChange', true)
  await pressSave()
  // The switches change a string and a boolean, but both are sent as booleans. `toAttributes`
  // leaves `name` undefined when it wasn't edited, and `toEqual` treats that like a missing key.
  expect(sentSettings()).toEqual([
    { basicSettings: {}, scheduleSettings: {} },
    {
      basicSettings: { isAutoActivate: true, isViewable: false, password: 'red43' },
      scheduleSettings: {},
    },
  ])
  // The calls are searched as one string, so the password would be found at any depth.
  expect(JSON.stringify(trackAction.mock.calls)).not.toContain('red43')
})

test('after the draft, the first week can’t be changed', async () => {
  await open({}, 'postdraft')
  expect(screen.getByText('Week 2')).toBeOnTheScreen()
  // The week is still shown as text, but no pill is left to press.
  expect(screen.queryByRole('button', { name: /^Week/ })).toBeNull()
})

test('a week whose games have begun since the league sent its options isn’t offered', async () => {
  // The latest time for the draft passed a minute ago, while the catalogue still lists weeks 1 and
  // 2.
  const maxDraftDateTime = new Date(Date.now() - MINUTE).toISOString()
  await open({}, 'predraft', { draftType: 'offline', maxDraftDateTime, startWeek: '1' })
  const weeks = screen.getAllByRole('button', { name: /^Week/ })
  // Week 1 is left out even though it is the league's saved start week.
  expect(weeks.map(({ props }) => props.accessibilityLabel)).toEqual(['Week 2'])
})

test('after a refused save, a dialog asks before the changes are lost', async () => {
  // The second error has no detail, so its title is shown instead. The dialog puts the two
  // messages on separate lines.
  const refusal = { errors: [{ title: 'Name', detail: 'Letters only.' }, { title: 'Sorry' }] }
  // The password fails to load as well, which shows that the name can be edited without it.
  await open({ 'leagues/7/password': 500, 'leagues/7/settings': { status: 400, body: refusal } })
  fireEvent.changeText(field('League name'), 'R2-D2')
  await pressSave()
  expect(dialog).toHaveBeenLastCalledWith({ title: 'Error', message: 'Letters only.\nSorry' })

  // Going back must not close the editor yet: the dialog comes first, and the typed name is still
  // in its field.
  const leave = () => act(() => NavigationService.goBack())
  leave()
  await settle()
  expect(dialog).toHaveBeenLastCalledWith(expect.objectContaining({ title: 'Discard Changes?' }))
  expect(field('League name')).toHaveProp('value', 'R2-D2')
  // The second button of the dialog is the one that discards the changes.
  const [, discard] = dialog.mock.lastCall?.[0].buttons ?? []
  act(() => discard?.onPress?.())
  await settle()
  expect(screen.queryByLabelText('League name text field')).toBeNull()
})
