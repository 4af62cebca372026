/*
 * Pins down the ad tags that `getPrerollAd` builds, as exact strings, since the order and encoding
 * of parameters are part of the format. Complete tags are compared for a phone, a stream and an
 * Android television; later tables check single pieces, such as device ids, consent and partners.
 * The last tests cover the videos that get no ad and the one ad that comes regardless.
 */
import type { PrerollSettings } from './adConfig'
import { getPrerollAd } from './getPrerollAd'

/**
 * The category has a colon and an exclamation mark to show that they are removed: it is sent as
 * "Week_1_Highlights". The tag has a `personId`, so its slug counts as a player.
 */
const video = {
  category: 'Week 1: Highlights!',
  id: '5',
  mcpPlaybackId: 'x1',
  tags: [{ personId: '7', slug: 's' }],
}

/**
 * `of` is spread last, so a test can replace the video or add options. A missing tag becomes an
 * empty string, which fails the comparison instead of throwing in `slice`.
 */
const tagOf = (settings: PrerollSettings, of: object = {}) =>
  getPrerollAd({ adConfig: { preroll: settings }, video, ...of }).config.adTagUrl ?? ''

test('a phone’s request for an ad has the parameters that the ad service expects', () => {
  const tag = tagOf({
    descriptionUrl: 'https://qor.test',
    iu: '/1/app/home',
    msid: 'app',
    url: 'a',
  })
  // The value of `cust_params` is itself a list of pairs, so its separators are encoded: %3D
  // stands for "=" and %26 for "&". That keeps them apart from the separators of the outer
  // request.
  expect(tag.slice(tag.indexOf('/gampad'))).toBe(
    '/gampad/ads?sz=640x360&iu=/1/app/home&gdfp_req=1&env=vp&output=xml_vast3' +
      '&unviewed_position_start=1&url=a&msid=app&description_url=https://qor.test' +
      '&pp=league_in-app_vod&cust_params=slot%3Dvideo%26videoChannelTitle%3DWeek_1_Highlights' +
      '%26videoID%3D5%26tag%3Ds%26test%3Doff&nofb=1&cmsid=1000001&vid=ANV_QOR_x1&ad_rule=1',
  )
})

/**
 * Has the form of the result of `getMidrollAd`. `getPrerollAd` reads five of these fields:
 * `adCoppa`, `advertisingId`, `autoplay`, `defaultMuted` and `isLimitAdTrackingEnabled`.
 */
const serverSideMidrollParams = {
  adCcpa: false,
  adCoppa: false,
  advertisingId: 'who',
  advertisingIdType: 'google_advertising_id',
  autoplay: true,
  defaultMuted: true,
  device: 'Phone',
  encoder: null,
  idfv: 'app',
  isLimitAdTrackingEnabled: false,
  mvpdProvider: '',
  screenHeight: 800,
  screenWidth: 400,
  showName: '',
  trackingAuthStatus: 3,
  userAgent: 'Phone',
}

const inStream = {
  enableServersidePreroll: true,
  paln: 'nonce',
  serverSideMidrollParams,
  userIPAddress: '10.0.0.1',
}

/** The request's parameters, with the time of the request replaced. */
const partsOf = (tag: string) =>
  tag.slice(tag.indexOf('?')).replace(/correlator=\d+/, 'correlator=now')

test('the request for a stream’s ads asks for all ad breaks and tells more about the video', () => {
  const settings = { club: 'KC', gameIds: ['7', '8'], iu: '/1', s2: 'a b!', test: 'blue', url: 'a' }
  // The output is VMAP, which can describe several ad breaks, where the phone's request above asks
  // for VAST. The nonce and the address from `inStream` are absent, because `deviceIds` adds them
  // just for the televisions that it lists.
  expect(partsOf(tagOf(settings, inStream))).toBe(
    '?sz=640x360&iu=/1&gdfp_req=1&env=vp&output=xml_vmap1&unviewed_position_start=1&url=a' +
      '&description_url=&pp=league_in-app_vod&correlator=now&cust_params=slot%3Dvideo' +
      '%26videoChannelTitle%3DWeek_1_Highlights%26videoID%3D5%26tag%3Ds%26club%3DKC' +
      '%26gameid%3D7%2C8%26plyr%3Ds%26s2%3Da_b%26test%3Dblue%26test%3Dblue' +
      '&scor=3100391651873749&nofb=1&cmsid=1000001&vid=ANV_QOR_x1&ad_rule=1',
  )
})

test('an Android television’s request has its own format', () => {
  // This device has no entry in `ID_TYPES`, so no device ids are expected. Unlike the phone's
  // request, this one encodes the slash in `url`.
  const settings = { ciuSzs: '300x250', device: 'androidtv', iu: '/1', teams: ['kc'], url: 'a/b' }
  expect(partsOf(tagOf(settings))).toBe(
    '?iu=/1&pp=league_in-app_vod&sz=640x360&ciu_szs=300x250&impl=s&gdfp_req=1&env=vp' +
      '&output=xml_vast3&unviewed_position_start=1&cust_params=slot%3Dvideo' +
      '%26videoChannelTitle%3DWeek_1_Highlights%26videoID%3D5%26tag%3Ds%26plyr%3Ds' +
      '%26device%3Dandroidtv%26team%3Dkc&url=a%2Fb&description_url=&correlator=now' +
      '&cmsid=1000001&vid=ANV_QOR_x1&ad_rule=1',
  )
})

/**
 * The device ids are the last parameters, so everything from `idtype` on belongs to them. If they
 * are missing, `indexOf` gives -1 and just the last character is left, which fails the comparison.
 */
const idsOf = (settings: PrerollSettings, of: object = {}) => {
  const tag = tagOf(settings, of)
  return tag.slice(tag.indexOf('&idtype'))
}

// The first case has autoplay, muted sound and no `audio` option, hence `vpa=auto`, `vpmute=1` and
// `wta=1`. The second isn't in a stream, so those parameters disappear, and `NO_ID` replaces the
// known id "who".
test.each([
  [
    'for ads inside a stream',
    'LG',
    inStream,
    '&idtype=lgudid&is_lat=0&rdid=who&vad_type=linear&ss_req=1&ip=10.0.0.1&tfcd=0&vpa=auto' +
      '&vpmute=1&wta=1&paln=nonce&npa=0&rdp=0',
  ],
  [
    'if the user has limited ad tracking',
    'appletv',
    { serverSideMidrollParams: { ...serverSideMidrollParams, isLimitAdTrackingEnabled: true } },
    '&idtype=tvOS&is_lat=1&rdid=00000000-0000-0000-0000-000000000000&vad_type=linear&tfcd=0',
  ],
])('the device ids that a television sends %s', (_name, device, of, ids) => {
  expect(idsOf({ device }, of)).toBe(ids)
})

// In the partner case the empty campaign id still counts as existing. It therefore displaces
// "ours", and being empty it then gives way to the advertiser.
test.each([
  ['a club’s ads have rules of their own', { club: 'KC' }, {}, '&ad_rule=0'],
  ['the league’s ads have no rules of their own', { club: 'Our League' }, {}, '&ad_rule=1'],
  ['vertical videos get upright ads', {}, { analytics: { displayMode: 'vertical' } }, 'sz=360x640'],
  [
    'a video’s own settings override the player’s',
    { serveNonPersonalizedAds: false },
    { video: { ...video, preroll: { serveNonPersonalizedAds: true } } },
    '&npa=1',
  ],
  [
    'a video’s own settings can’t allow personalised ads that the user refuses',
    { serveNonPersonalizedAds: true },
    { video: { ...video, preroll: { serveNonPersonalizedAds: false } } },
    '&npa=1',
  ],
  [
    'if the campaign id is empty, the advertiser is sent as the partner',
    { partner: 'ours' },
    { video: { ...video, advertiserId: 'theirs', campaignId: '' } },
    'partner%3Dtheirs',
  ],
])('%s', (_name, settings, of, piece) => {
  expect(tagOf(settings, of)).toContain(piece)
})

test.each([
  ['live', { live: true }],
  ['audio only', { audio: true }],
  ['from the league’s service abroad', { video: { tivora: true } }],
  ['on a page without ads', { adConfig: {} }],
])('no ad comes before a video that is %s', (_name, of) => {
  // `of` replaces whole entries: the case with `tivora` has no other video data, and the page
  // without ads has no preroll settings on either the player or the video.
  const preroll = getPrerollAd({ adConfig: { preroll: {} }, video, ...of })
  expect(preroll).toEqual({ config: { isActive: false } })
})

test('the ad of the link that opened the app also comes before a live video', () => {
  const adConfig = { preroll: { deeplinkAdTagUrl: 'https://ad.test' } }
  // An empty video is enough, because the link's ad is returned before the video is looked at.
  expect(getPrerollAd({ adConfig, live: true, video: {} })).toEqual({
    config: { adTagUrl: 'https://ad.test' },
    overrideWithSenderFrequency: true,
  })
})
