/*
 * Checks the draft rows for a draft with an exact time and for one with only a day.
 */
import { sampleSettings } from '@/testing/league/sampleReply'
import { speakEnglish } from '@/testing/speakEnglish'
import { reduceDraftInfoForDisplay } from './draftInfo'

beforeAll(speakEnglish)

// 18:00 UTC is already 7 September in zones six or more hours ahead, so the pattern accepts both
// days and leaves the hour and the zone open.
test.each([
  ['a time', '2026-09-06T18:00:00Z', /^Sep 0[67], \d+:\d\d [AP]M \S+$/, 'Draft Date & Time'],
  ['only a day', undefined, /^Sep 06$/, 'Draft Date'],
])('the rules show the type and date of a draft with %s', (_name, draftDateTime, text, title) => {
  const settings = sampleSettings({ draftDate: '2026-09-06', draftType: 'live' }, { draftDateTime })
  const rules = reduceDraftInfoForDisplay(settings).map(({ title, value }) => [title, value])
  expect(rules).toEqual([
    ['Draft Type', 'live'],
    [title, expect.stringMatching(text)],
  ])
})
