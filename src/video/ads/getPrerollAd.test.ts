import type { PrerollSettings } from './adConfig'
import { getPrerollAd } from './getPrerollAd'

const video = {
  category: 'Week 1: Highlights!',
  id: '5',
  mcpPlaybackId: 'x1',
  tags: [{ personId: '7', slug: 's' }],
}

const tagOf = (settings: PrerollSettings, of: object = {}) =>
  getPrerollAd({ adConfig: { preroll: settings }, video, ...of }).config.adTagUrl ?? ''

test('asks for an ad in the words of the ad service', () => {
  const tag = tagOf({
    descriptionUrl: 'https://qor.test',
    iu: '/1/app/home',
    msid: 'app',
    url: 'a',
  })
  expect(tag.slice(tag.indexOf('/gampad'))).toBe(
    '/gampad/ads?sz=640x360&iu=/1/app/home&gdfp_req=1&env=vp&output=xml_vast3' +
      '&unviewed_position_start=1&url=a&msid=app&description_url=https://qor.test' +
      '&pp=league_in-app_vod&cust_params=slot%3Dvideo%26videoChannelTitle%3DWeek_1_Highlights' +
      '%26videoID%3D5%26tag%3Ds%26test%3Doff&nofb=1&cmsid=1000001&vid=ANV_QOR_x1&ad_rule=1',
  )
})

test.each([
  ['a club’s ads have rules of their own', { club: 'KC' }, {}, '&ad_rule=0'],
  ['the league’s have not', { club: 'Our League' }, {}, '&ad_rule=1'],
  ['stories are tall', {}, { analytics: { displayMode: 'vertical' } }, 'sz=360x640'],
  [
    'an entry’s own settings win',
    { serveNonPersonalizedAds: false },
    { video: { ...video, preroll: { serveNonPersonalizedAds: true } } },
    '&npa=1',
  ],
  [
    'a campaign without a name is its advertiser’s',
    { partner: 'ours' },
    { video: { ...video, advertiserId: 'theirs', campaignId: '' } },
    'partner%3Dtheirs',
  ],
])('%s', (_name, settings, of, piece) => {
  expect(tagOf(settings, of)).toContain(piece)
})

test.each([
  ['live', { live: true }],
  ['to be heard only', { audio: true }],
  ['of the league abroad', { video: { tivora: true } }],
  ['of a page without ads', { adConfig: {} }],
])('no ad comes before a video that is %s', (_name, of) => {
  const preroll = getPrerollAd({ adConfig: { preroll: {} }, video, ...of })
  expect(preroll).toEqual({ config: { isActive: false } })
})

test('the ad of the link that has opened the app always comes', () => {
  const adConfig = { preroll: { deeplinkAdTagUrl: 'https://ad.test' } }
  expect(getPrerollAd({ adConfig, live: true, video: {} })).toEqual({
    config: { adTagUrl: 'https://ad.test' },
    overrideWithSenderFrequency: true,
  })
})
