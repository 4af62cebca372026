/*
 * Gives `readAd` small ad answers as text and checks what it picks from them, then lets `reportAd`
 * send one moment's reports to a mocked `httpRequest`.
 */
import { httpRequest } from '../network/http'
import { readAd, reportAd } from './adPlayer'

// Reports fail here, which `reportAd` must swallow.
jest.mocked(httpRequest).mockRejectedValue(new Error('Out of reach'))

/**
 * The first address has spaces around it and a bare "&" in CDATA, and the first creative has no
 * `Linear`, so `readAd` must trim the one and pass over the other.
 */
const answer = (linear: string) => `<?xml version="1.0"?><VAST version="3.0"><Ad><InLine>
  <Impression><![CDATA[ https://ads.test/shown?a=1&b=2 ]]></Impression>
  <Impression>https://partner.test/shown</Impression>
  <Creatives><Creative><CompanionAds/></Creative><Creative>${linear}</Creative></Creatives>
</InLine></Ad></VAST>`

const file = (name: string, bitrate: number, type = 'video/mp4') =>
  `<MediaFile type="${type}" bitrate="${bitrate}">https://ads.test/${name}</MediaFile>`

/**
 * Not in order of bitrate: with a limit of 1000, sorting gives 200, 900, 2000, and 900 is the last
 * that fits.
 */
const FILES = `<MediaFiles>${file('good', 900)}${file('small', 200)}${file('best', 2000)}</MediaFiles>`

test('an ad has a video, a time after which it can be skipped, and addresses for reports', () => {
  // "00:01:20.000" is 80 seconds, and 25% of that makes the ad skippable after 20.
  const ad = readAd(
    answer(`<Linear skipoffset="25%"><Duration>00:01:20.000</Duration>
      <TrackingEvents><Tracking event="midpoint">https://ads.test/half</Tracking></TrackingEvents>
      <VideoClicks><ClickThrough>https://brand.test</ClickThrough></VideoClicks>${FILES}</Linear>`),
    1000,
  )
  expect(ad).toMatchObject({
    address: 'https://ads.test/good',
    clickThroughUrl: 'https://brand.test',
    duration: 80,
    reports: { complete: [], midpoint: ['https://ads.test/half'] },
    skippableAfter: 20,
  })
  if (ad) reportAd(ad, 'impression')
  expect(jest.mocked(httpRequest).mock.calls).toEqual([
    ['https://ads.test/shown?a=1&b=2'],
    ['https://partner.test/shown'],
  ])
})

test('addresses of an ad can’t run scripts', () => {
  // The `data:` file claims to be "video/mp4", so only the check for http or https drops it.
  const ad = readAd(
    answer(`<Linear><VideoClicks><ClickThrough>javascript:alert(1)</ClickThrough></VideoClicks>
      <MediaFiles><MediaFile type="video/mp4">data:text/html,x</MediaFile>${file('a', 1)}
      </MediaFiles></Linear>`),
  )
  expect(ad).toMatchObject({ address: 'https://ads.test/a', clickThroughUrl: undefined })
})

test.each([
  ['an answer without ads', '<VAST version="3.0"/>'],
  [
    'an ad that is a program',
    answer(`<Linear><MediaFiles>${file('vpaid', 1, 'text/javascript')}</MediaFiles></Linear>`),
  ],
  ['JSON', '{"ads": []}'],
])('%s gives no ad', (_name, text) => {
  expect(readAd(text)).toBeUndefined()
})
