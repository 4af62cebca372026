/*
 * Checks that a draft's date row shows the time when there is one, and otherwise only the day,
 * with a matching title.
 */
import { sampleSettings } from '@/domain/league/sampleReply'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { reduceDraftInfoForDisplay } from './draftInfo'

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)

// 18:00 UTC is already September 7 in zones six or more hours ahead, so the pattern accepts both
// days.
test.each([
  ['a time', '2026-09-06T18:00:00Z', /^Sep 0[67], \d+:\d\d [AP]M \S+$/, 'Draft Date & Time'],
  ['a day alone', undefined, /^Sep 06$/, 'Draft Date'],
])('a draft with %s', (_name, draftDateTime, text, title) => {
  const settings = sampleSettings({ draftDate: '2026-09-06', draftType: 'live' }, { draftDateTime })
  const rules = reduceDraftInfoForDisplay(settings).map(({ title, value }) => [title, value])
  expect(rules).toEqual([
    ['Draft Type', 'live'],
    [title, expect.stringMatching(text)],
  ])
})
