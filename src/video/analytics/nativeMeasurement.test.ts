/*
 * Checks what the native player is told about a video. The first test compares the complete data
 * of four services for a live game, the second moves on to another program in the same stream, and
 * the third checks the description of a recorded video that the others build on. The first two
 * share one request, which works because describing it doesn't change it.
 */
import { describeForNative, describeProgramForNative } from './nativeMeasurement'
import { toExternalStream } from './toExternalStream'

/**
 * Has no `hostNetwork`, `networkName` or length, so the tests also show the fallbacks for these:
 * the first of `networks` serves as host network, and Comscore gets its placeholder.
 */
const request = {
  currentVideo: {
    episodeTitle: 'Week 1',
    id: '5',
    mcpID: 'game',
    networks: ['PRIMEALT2'],
    pavixContentId: 'c5',
    title: 'Game',
    url: '/game.m3u8',
  },
  currentVideoIndex: 0,
  deviceId: 'phone',
  eventMetadata: {
    event: { custom_metadata_map: { gameCategory: 'TNF', videoid: 'v1' }, def_title: 'Game' },
  },
  // The empty `pavixContentID` isn't replaced by the `pavixContentId` of `currentVideo`.
  heartbeatAnalytics: { isAudio: 'false', pavixContentID: '' },
  live: true,
  playlist: [],
  retry: true,
}

test('each service gets all its fields for a live game in `AnvatoEngine`', () => {
  // Has no `friendlyName` beside it in `analytics`, so Conviva's `assetName` is the title of the
  // video.
  const conviva = {
    applicationName: 'app',
    customerKey: 'key',
    gatewayUrl: '',
    platform: 'vuzazad',
  }
  const comScore = { appName: 'Razedod', c3: 'league' }
  const analytics = {
    comScore,
    conviva,
    nielsen: { appId: 'N1' },
    reportSuite: 'suite',
    showName: 'Thursday Night',
  }
  // Undefined fields such as Conviva's `contentLength` are ignored by `toEqual` and so aren't
  // listed. `videoid` is removed from `videoJson` but still arrives as `upload_id`. The show's
  // name 'Thursday Night' goes before the episode title 'Week 1' in Conviva's `show_name`.
  expect(describeForNative(request, { analytics })).toEqual({
    adobe: {
      about: {
        ...request.heartbeatAnalytics,
        def_title: 'Game',
        episode_id: '5',
        isVod: false,
        upload_id: 'v1',
        url: '/game.m3u8',
        video_format: 'hls',
        // Fields that are sent elsewhere are left out here.
        videoJson: { custom_metadata_map: { gameCategory: 'TNF' }, def_title: 'Game' },
        videoStreamType: 'Live',
      },
      account: { reportSuite: 'suite' },
    },
    comscore: {
      about: {
        c3: 'league',
        c4: '*null',
        c6: '*null',
        ns_st_ce: '*null',
        ns_st_ci: '5',
        ns_st_cl: '{{COMSCORE_CLIP_LENGTH}}',
        ns_st_ddt: '*null',
        ns_st_en: '*null',
        ns_st_ep: 'Thursday Night',
        ns_st_ge: 'Sports',
        ns_st_ia: '*null',
        ns_st_pr: 'Game',
        ns_st_pu: 'QOR',
        ns_st_sn: '*null',
        ns_st_st: 'QOR',
        ns_st_tdt: '*null',
      },
      account: { appname: 'Razedod' },
    },
    conviva: {
      about: {
        assetName: 'Game',
        context: {
          hostNetwork: 'PRIMEALT2',
          isAudio: 'false',
          live: 'true',
          mcpID: 'game',
          network: 'PRIMEALT2',
          networks: ['PRIMEALT2'],
          retry: 'true',
          show_name: 'Thursday Night',
        },
        isLive: true,
        streamUrl: '/game.m3u8',
        viewerId: 'phone',
      },
      account: conviva,
    },
    nielsen: {
      about: {
        adModel: '1',
        channelName: 'PRIMEALT1',
        clientid: '',
        subbrand: 'c01',
        type: 'content',
      },
      account: { appId: 'N1' },
    },
  })
})

test('the next program of a stream is reported without data of the previous one', () => {
  const program = { videoid: 'v2', videoname: 'After the game' }
  const analytics = { reportSuite: 'suite' }
  // The empty object only satisfies the types; if Adobe's data were missing, the next check would
  // fail.
  const { about } = describeProgramForNative(request, { analytics }, program).adobe ?? {}
  expect(about).toMatchObject({ def_title: 'After the game', show_id: 'v2' })
  // Searches the whole data as text, so an old id or category is found however deep it is nested.
  expect(JSON.stringify(about)).not.toMatch(/v1|TNF/)
})

test('a recorded video is described with its length and the format in its address', () => {
  // The length 0 must survive as a number and not turn into undefined. The address says 'mpd' and
  // the field says 'hls', and the address has to win. With no `live`, the film counts as recorded.
  const film = { durationSecs: 0, format: 'hls', url: 'https://films.test/kick.mpd?token=1' }
  expect(toExternalStream(film)).toMatchObject({
    duration: 0,
    isClip: true,
    isVod: true,
    video_format: 'mpd',
  })
})
