/*
 * Checks that a quick second press can't decline the invitation that moves up into the place of
 * the first. News passes the store's invitations to JoiningNews, so that a decline really removes
 * a card.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider, useSelector } from 'react-redux'
import { keepInvitation } from '@/domain/invitation/invitationSlice'
import type { RootState } from '@/store/types'
import { openTeamWeek } from '@/testing/league/sampleTeamWeek'
import { speakEnglish } from '@/testing/speakEnglish'
import { pass, settle } from '@/testing/steps'
import { JoiningNews } from './JoiningNews'

beforeAll(speakEnglish)

const News = () => {
  const kept = useSelector(({ invitationState }: RootState) => invitationState.invitations)
  return <JoiningNews applications={[]} invitations={Object.values(kept)} />
}

test('a repeated press on "Decline" doesn’t decline the next invitation', async () => {
  const store = await openTeamWeek()
  for (const leagueId of ['8', '9']) store.dispatch(keepInvitation({ leagueId }))
  render(
    <Provider store={store}>
      <News />
    </Provider>,
  )
  await settle()
  // A function, because the buttons must be looked up anew after each change.
  const decline = () => screen.getAllByRole('button', { name: 'Decline' })
  expect(decline()).toHaveLength(2)
  // The fallback only satisfies the type; the check above has shown that there are two buttons.
  fireEvent.press(decline()[0] ?? screen.root)
  // After 1000 the declined card is gone and the remaining button is still blocked; after 300
  // more, 1300 in all, it can be pressed.
  await pass(1000)
  expect(decline()).toHaveLength(1)
  expect(decline()[0]).toBeDisabled()
  await pass(300)
  expect(decline()[0]).toBeEnabled()
})
