/*
 * Builds a store, gives it the draft's details, starts the draft connection and then opens the
 * fake socket from the server's side.
 */
import { startDraft } from '@/api/draft/startDraft'
import { draftActions } from '@/store/actionTypes/draft'
import { createVuzazadStore } from '@/store/getStore'
import { answer, draftInfo, rosterSlots } from '@/testing/draft/fakeDraft'

/** A store whose user has just connected to the fake draft. Needs fake timers. */
export const enterFakeDraft = async (draftFormat = 'standard', adaptiveRankEnabled = false) => {
  const store = createVuzazadStore()
  store.dispatch({
    type: draftActions.GET_DRAFT_INFO_SUCCESS,
    payload: { draftInfoResponse: draftInfo(draftFormat), leagueId: '7', mockDraft: false },
  })
  store.dispatch(
    startDraft({
      adaptiveRankEnabled,
      draftAuthToken: 'key',
      draftClientHost: async () => 'ws://draft.test',
      leagueId: '7',
      rosterSlots,
      season: '2026',
      teamId: '1',
      userId: '10',
    }),
  )
  // Lets the promise for the host settle, so that a socket exists by the time `answer` looks for
  // the newest one.
  await jest.advanceTimersByTimeAsync(0)
  answer()
  return store
}
