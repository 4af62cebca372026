import * as measuring from '@/platform/services/playbackMeasuring'
import { PlaybackMeasurement } from './PlaybackMeasurement'

const connect = jest.spyOn(measuring, 'connectMeasuring')

const createConnector = () => ({
  destroy: jest.fn(),
  stopAndStartNewSession: jest.fn(),
  update: jest.fn(),
})

const connectors = {
  adobe: createConnector(),
  anvato: createConnector(),
  anvatoBeaconing: createConnector(),
  comscore: createConnector(),
  conviva: createConnector(),
  nativePlayer: createConnector(),
  nielsen: createConnector(),
}

const analytics = {
  comScore: { appName: 'Razedod', c3: 'league' },
  conviva: { applicationName: '', customerKey: 'key', gatewayUrl: '', platform: 'vuzazad' },
  nielsen: { appId: 'N1' },
  reportSuite: 'suite',
}

const heartbeat = { friendlyName: 'The game', isAudio: 'false', mid: '77', vodOrLive: 'Live' }

const request = {
  currentVideo: { durationSecs: 601, mcpID: 'game', networks: ['ESPN'], title: 'Game' },
  currentVideoIndex: 0,
  eventMetadata: { event: { nielsen: 'true' } },
  heartbeatAnalytics: { ...heartbeat, networks: ['espn', 'abc'] },
  playlist: [],
}

beforeEach(() => {
  connect.mockClear()
  connect.mockImplementation((name) => connectors[name])
})

test('each service learns in its own words what plays', () => {
  new PlaybackMeasurement({ analytics, deviceId: 'phone' }).begin(request)
  expect(connectors.adobe.update).toHaveBeenCalledWith({
    customMetadata: expect.objectContaining({ mcpID: 'game', show_id: 'game', visitorMID: '77' }),
    params: {
      'media.contentType': 'Live',
      'media.id': 'game',
      'media.name': 'The game',
      'visitor.marketingCloudUserId': '77',
    },
  })
  expect(connectors.comscore.update).toHaveBeenCalledWith(
    expect.objectContaining({
      c3: 'league',
      length: 601_000,
      mediaType: 'longFormOnDemand',
      programTitle: 'The game',
      uniqueId: 'game',
    }),
  )
  expect(connectors.conviva.update).toHaveBeenCalledWith({
    'Conviva.assetName': 'The game',
    'Conviva.viewerId': 'phone',
    connectionType: 'NA',
    friendlyName: 'The game',
    hostNetwork: 'NA',
    isAudio: 'false',
    isLive: 'true',
    mcpID: 'game',
    networks: 'ESPN,ABC',
    pavixContentID: 'NA',
    platform: 'vuzazad',
    playback_id: 'NA',
    retry: 'false',
    retryCount: 'false',
    show_name: 'NA',
  })
  expect(connect).toHaveBeenCalledWith('nielsen', { appId: 'N1', appName: 'QOR', optout: false })
})

test('a program within a stream is counted apart', () => {
  const measurement = new PlaybackMeasurement({ analytics, deviceId: 'phone' })
  measurement.begin(request)
  measurement.changeProgram({ videoid: 'show', videoname: 'After the game' })
  expect(connectors.adobe.stopAndStartNewSession).toHaveBeenCalledWith(
    expect.objectContaining({
      params: expect.objectContaining({ 'media.id': 'show', 'media.name': 'After the game' }),
    }),
  )
  expect(connectors.conviva.stopAndStartNewSession).toHaveBeenCalledWith(
    expect.objectContaining({ mcpID: 'show', show_name: 'After the game' }),
  )
})

test('who hasn’t agreed is measured by nobody', () => {
  new PlaybackMeasurement({ analytics: {} }).begin(request)
  // It only finds out which network brings the stream.
  expect(connect.mock.calls.map(([name]) => name)).toEqual(['anvato'])
})
