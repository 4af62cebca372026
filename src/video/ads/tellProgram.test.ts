/*
 * Checks which name the ad service gets for a program, and that `ProgramTeller` sends it once per
 * session and name. The request fails throughout, so the second part also shows that a failure
 * neither reaches the caller nor leads to another attempt.
 */
import { httpRequest } from '@/platform/network/http'
import type { Program } from '../player/programs'
import { getStreamName, ProgramTeller } from './tellProgram'

const request = jest.mocked(httpRequest).mockRejectedValue(new Error('Out of reach'))

/**
 * By default a live game with neither category nor id, so each case states just what decides its
 * name.
 */
const programOf = (changes: Partial<Program>): Program => ({
  broadcastAiringType: 'LIVE',
  contentType: 'GAME',
  episodeTitle: undefined,
  gameCategory: '',
  gameId: undefined,
  longTitle: undefined,
  streamTitle: undefined,
  ...changes,
})

/**
 * The "&" in the session's id shows that the id is encoded before it goes into the address.
 */
const network = { callSign: 'QORN-HD', sessionId: 'a&b' }
const TNF = programOf({ gameCategory: 'TNF' })

test.each([
  ['a live Thursday game', network, TNF, '/qorn'],
  ['a repeated Thursday game', network, { ...TNF, broadcastAiringType: 'REAIR' }, '/qorn247'],
  ['a game on another channel', {}, programOf({ gameId: '9' }), '/qorn'],
  ['a program without a game’s id on another channel', {}, programOf({}), undefined],
])('the ad service’s name for %s', (_name, video, program, name) => {
  expect(getStreamName({ program, video })).toBe(name)
})

test('the program of a stream with ads in it is reported once, even if that fails', async () => {
  const teller = new ProgramTeller()
  // Without a `sessionId` there is no session to update, so nothing may be sent.
  await teller.tell({ program: TNF, video: { callSign: 'QORN' } })
  expect(request).not.toHaveBeenCalled()
  await teller.tell({ program: TNF, video: network })
  // The same session and name were noted before the first request was sent, so its failure doesn't
  // clear the way for this call.
  await teller.tell({ program: TNF, video: network })
  expect(request).toHaveBeenCalledTimes(1)
  expect(request).toHaveBeenCalledWith(
    expect.stringMatching(/\/server\/session\/update\?anvsid=a%26b$/),
    expect.objectContaining({ body: encodeURIComponent('{"dfp":{"dfp_ad_video":"/qorn"}}') }),
  )
})
