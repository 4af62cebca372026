import { getNativeMeasurement } from './nativeMeasurement'

const request = {
  currentVideo: {
    episodeTitle: 'Week 1',
    id: '5',
    mcpID: 'game',
    networks: ['PRIMEALT2'],
    title: 'Game',
    url: '/game.m3u8',
  },
  currentVideoIndex: 0,
  deviceId: 'phone',
  // An empty field says that there is nothing to tell.
  heartbeatAnalytics: { isAudio: 'false', pavixContentID: '' },
  playlist: [],
  retry: true,
}

test('the native player is given all that measures a live game', () => {
  const conviva = {
    applicationName: 'app',
    customerKey: 'key',
    gatewayUrl: '',
    platform: 'vuzazad',
  }
  const comScore = { appName: 'Razedod', c3: 'league' }
  const analytics = { comScore, conviva, nielsen: { appId: 'N1' }, showName: 'Thursday Night' }
  expect(getNativeMeasurement(request, { analytics, live: true })).toEqual({
    comscore: {
      appname: 'Razedod',
      c3: 'league',
      c4: '*null',
      c6: '*null',
      isActive: true,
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
    conviva: {
      ...conviva,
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
      isActive: true,
      isLive: true,
      streamUrl: '/game.m3u8',
      viewerId: 'phone',
    },
    heartbeat: request.heartbeatAnalytics,
    nielsenTVR: {
      appId: 'N1',
      isActive: true,
      mapping: {
        adModel: '1',
        channelName: 'PRIMEALT1',
        clientid: '',
        subbrand: 'c01',
        type: 'content',
      },
    },
  })
})
