/*
 * Presses the add button where nobody can add players and checks that the dialog's message follows
 * the league's draft status.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { showDialog } from '@/platform/views/dialog'
import { openTeamWeek } from '@/testing/league/sampleTeamWeek'
import { BarredAddition } from './BarredMove'

test.each([
  ['predraft', 'You can add players after your league’s draft.'],
  ['postdraft', 'You can’t add players in this league right now.'],
])(
  'if nobody can add players and the draft status is "%s", the add button says why',
  async (draftStatus, message) => {
    const store = await openTeamWeek({ league: { draftStatus } })
    render(
      <Provider store={store}>
        <BarredAddition />
      </Provider>,
    )
    // The title is also the button's accessible name, so one text finds the button and heads the
    // dialog.
    fireEvent.press(screen.getByRole('button', { name: 'Can’t Add' }))
    expect(showDialog).toHaveBeenCalledWith({ title: 'Can’t Add', message })
  },
)
