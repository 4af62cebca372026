/*
 * Checks that `followStreamMetadata` passes on cues by their type, turns bytes into text and
 * doesn't repeat cues that are still active.
 */
import { followStreamMetadata } from './streamMetadata'

const IN_STREAM = 'https://aomedia.org/emsg/ID3'
const BEACON = 'type=beacon&payload=x'

test('metadata inside a stream is reported once, metadata in its playlist never', () => {
  const track = Object.assign(new EventTarget(), { activeCues: [{}], kind: 'metadata' })
  const textTracks = new EventTarget()
  const heard: object[] = []
  const { signal } = new AbortController()
  followStreamMetadata({ textTracks } as HTMLVideoElement, (said) => heard.push(said), signal)
  textTracks.dispatchEvent(Object.assign(new Event('addtrack'), { track }))

  const bytes = new TextEncoder().encode(BEACON)
  // The first two cues carry the same payload as text and as bytes, and both must arrive as text.
  // The third differs by its type.
  track.activeCues = [
    { type: IN_STREAM, value: { data: BEACON, key: 'TXXX' } },
    { type: IN_STREAM, value: { data: bytes, key: 'PRIV' } },
    { type: 'com.apple.quicktime.HLS', value: { data: BEACON, key: 'X-METADATA' } },
  ]
  track.dispatchEvent(new Event('cuechange'))
  // The active cues are unchanged, so `heard` must stay at two entries.
  track.dispatchEvent(new Event('cuechange'))
  expect(heard).toEqual([{ TXXX: BEACON }, { PRIV: BEACON }])
})
