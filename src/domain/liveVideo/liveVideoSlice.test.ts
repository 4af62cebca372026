/*
 * Checks what remains of the live video state after a failed load and after a purge.
 */
import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { getInitialLiveVideoState, liveVideoReducer } from './liveVideoSlice'

test('a failed load keeps all lists; a purge keeps only the one for the provider picker', () => {
  const lists = {
    identityProviderGroups: [{ id: 'g', name: 'Cable' }],
    identityProviders: [{ id: 'p' }],
    liveStreams: [{ title: 'Kickoff' }],
    synacorProviders: { featured: {} },
  }
  const errors = [{ id: 'region', message: 'Not here' }]
  const failed = [
    { type: liveVideoActions.GET_LIVE_STREAM_DATA_SUCCESS, payload: lists },
    { type: liveVideoActions.GET_LIVE_STREAM_DATA_FAILURE, payload: { data: { errors } } },
  ].reduce(liveVideoReducer, getInitialLiveVideoState())
  // The errors arrive as a list and are stored as id → message, next to the untouched lists.
  expect(failed).toMatchObject({ ...lists, errors: { region: 'Not here' } })
  // `toEqual` fails on extra fields with a value, so this also shows that streams and errors are
  // gone.
  expect(liveVideoReducer(failed, { type: liveVideoActions.PURGE_ALL })).toEqual({
    status: liveVideoActions.PURGE_ALL,
    synacorProviders: lists.synacorProviders,
  })
})
