/*
 * Runs `PlaybackMeasurement` against a fake player and compares the notes that reach each
 * measuring service's outbox. Each test starts with `measure`, which clears the shared spies,
 * loads the same video and connects the services after playback has begun. The tests then emit
 * player events or call the measurement directly, and read the notes back through `told` or
 * `whatHappened`. Since a connection opens with a session and a start, several tests skip the
 * first two notes.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { httpRequest } from '@/platform/network/http'
import { outboxes } from '@/platform/services/measurements'
import { openFakePlayer } from '@/testing/video/fakePlayer'
import { EVENTS } from '../framework/events'
import { PlaybackMeasurement } from './PlaybackMeasurement'

const { CONTROLS, PLAYER } = EVENTS

/**
 * These spies last for the whole file, so their calls pile up until `measure` clears them.
 */
const tell = {
  adBeacons: jest.spyOn(outboxes.adBeacons, 'tell'),
  adobe: jest.spyOn(outboxes.media, 'tell'),
  comscore: jest.spyOn(outboxes.comscore, 'tell'),
  conviva: jest.spyOn(outboxes.conviva, 'tell'),
  nielsen: jest.spyOn(outboxes.nielsen, 'tell'),
}

const analytics = {
  comScore: { appName: 'Razedod', c3: 'league' },
  conviva: { applicationName: '', customerKey: 'key', gatewayUrl: '', platform: 'vuzazad' },
  nielsen: { appId: 'N1' },
  reportSuite: 'suite',
}

const heartbeat = { friendlyName: 'The game', isAudio: 'false', mid: '77', vodOrLive: 'Live' }

/**
 * The title and networks here differ from those in `heartbeatAnalytics`, which shows which source
 * a service's details come from: "The game" and "ESPN,ABC" are expected, not "Game" and "ESPN".
 */
const request = {
  currentVideo: {
    durationSecs: 601,
    mcpID: 'game',
    networks: ['ESPN'],
    title: 'Game',
    url: '/g.m3u8',
  },
  currentVideoIndex: 0,
  eventMetadata: { event: { nielsen: 'true' } },
  heartbeatAnalytics: { ...heartbeat, networks: ['espn', 'abc'] },
  playlist: [],
}

/** A player that has just started a video, and the services that measure it. */
const measure = async (props: ConstructorParameters<typeof PlaybackMeasurement>[0]['props']) => {
  for (const spy of Object.values(tell)) spy.mockClear()
  const { playback } = await openFakePlayer()
  playback.load(request)
  // Emitted before the measurement exists, so the services can't hear this event and must learn
  // from the playback's state that the video has started.
  playback.eventEmitter.emit({ data: { isAd: false }, type: PLAYER.STARTED })
  const measurement = new PlaybackMeasurement({ props })
  measurement.begin(request, playback)
  return { measurement, playback }
}

const told = (service: keyof typeof tell) => tell[service].mock.calls.map(([note]) => note)
/**
 * Shortens each note to its event and position, such as "pause 10", so that a whole course of
 * playback can be compared in order.
 */
const whatHappened = (service: keyof typeof tell) =>
  told(service).map(({ event, position }) => `${event} ${position}`)

test('Adobe and Comscore learn what was watched, even if they join after the start', async () => {
  const { measurement, playback } = await measure({ analytics, enableTheoPlayer: true })
  const { eventEmitter } = playback
  // Emits one playhead event per second, with both ends included.
  const watch = (from: number, to: number) => {
    for (let second = from; second <= to; second += 1) {
      eventEmitter.emit({ data: { currentTime: second }, type: PLAYER.PLAYHEAD })
    }
  }
  watch(1, 10)
  eventEmitter.emit({ data: {}, type: PLAYER.BUFFERING })
  eventEmitter.emit({ type: PLAYER.BUFFERING_COMPLETED })
  eventEmitter.emit({ type: CONTROLS.PAUSE })
  eventEmitter.emit({ data: { destination: 300, target: 'scrubber' }, type: CONTROLS.SEEK })
  // Lets promise callbacks that are already waiting run before playback resumes.
  await undefined
  eventEmitter.emit({ type: CONTROLS.RESUME })
  watch(301, 302)
  measurement.leave()
  // These 28 seconds come after `leave`, so they must add neither a heartbeat nor a new position;
  // the last note stays at 302.
  watch(303, 330)

  const seen = ['pause 10', 'seek 300', 'resume 300', 'leave 302']
  // The whole list is compared, so this also proves that Comscore gets no heartbeat or buffering
  // notes, unlike Adobe.
  expect(whatHappened('comscore')).toEqual(['session 0', 'start 0', ...seen])
  expect(whatHappened('adobe')).toEqual([
    ...['session 0', 'start 0', 'heartbeat 10', 'buffering 10', 'buffered 10'],
    ...seen,
  ])
})

test('Conviva learns of the end of a video, and of a failure with its code', async () => {
  const { playback } = await measure({ analytics })
  playback.eventEmitter.emit({
    data: { errorMessage: { errorCode: '6000' }, toRetry: true },
    type: PLAYER.ERROR,
  })
  playback.eventEmitter.emit({ type: PLAYER.ENDED })
  // The video has already ended by itself. Array lengths must match here, so a second "end" note
  // would fail the test.
  playback.end()
  expect(told('conviva').slice(2)).toMatchObject([
    { event: 'failure', why: '6000' },
    { event: 'end' },
  ])
})

test('each service gets the video’s details in its own format', async () => {
  await measure({ analytics, deviceId: 'phone', enableTheoPlayer: true })
  expect(told('adobe')[0]).toMatchObject({
    about: {
      customMetadata: { mcpID: 'game', show_id: 'game', visitorMID: '77' },
      params: {
        'media.contentType': 'Live',
        'media.id': 'game',
        'media.name': 'The game',
        'visitor.marketingCloudUserId': '77',
      },
    },
  })
  expect(told('comscore')[0]).toMatchObject({
    about: {
      c3: 'league',
      length: '601000',
      mediaType: 'longFormOnDemand',
      programTitle: 'The game',
      uniqueId: 'game',
    },
  })
  // Compared in full, unlike the others, so that the "NA" placeholders for unknown details are
  // checked too. Yes and no are sent as text.
  expect(told('conviva')[0]?.about).toEqual({
    'Conviva.assetName': 'The game',
    'Conviva.viewerId': 'phone',
    connectionType: 'NA',
    encoding_type: 'HLS',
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
  expect(told('nielsen')[0]?.account).toEqual({ appId: 'N1', appName: 'QOR', optout: 'false' })
})

test('with `debug`, the services learn that they measure a test', async () => {
  await measure({ analytics, debug: true, enableTheoPlayer: true })
  // Each service has its own way to mark a test, and the values are strings, not booleans.
  expect(told('comscore')[0]?.account).toMatchObject({ debug: 'true' })
  expect(told('conviva')[0]?.account).toMatchObject({ customerKey: 'key', debug: 'true' })
  expect(told('nielsen')[0]?.account).toMatchObject({ nol_sdkDebug: 'debug' })
})

// Both ways of describing a program must give the same order of events, though only the first
// nests the show's id in `customMetadata`.
test.each([
  ['`TheoEngine`', true, { customMetadata: { show_id: 'show' } }],
  ['`AnvatoEngine`', false, { show_id: 'show' }],
])('with %s, each program within a stream is counted separately', async (_name, isTheo, about) => {
  const { measurement } = await measure({ analytics, enableTheoPlayer: isTheo })
  measurement.changeProgram({ videoid: 'show', videoname: 'After the game' })
  // The old session has to be closed before the new one opens, or the new program's time would
  // count towards the old one.
  const apart = [{ event: 'leave' }, { about, event: 'session' }, { event: 'start' }]
  expect(told('adobe').slice(2)).toMatchObject(apart)
  // The last note is the new session's start, so the one before it carries the description.
  // Searching its text finds the name under whatever key it stands.
  expect(JSON.stringify(told('conviva').at(-2))).toContain('After the game')
})

test('`adBeacons` counts the ads within a video, but only with its feature flag on', async () => {
  // Each run calls `measure` anew, so the second run's list holds none of the first run's notes.
  const watchAd = async () => {
    const { playback } = await measure({ analytics, enableTheoPlayer: true })
    playback.eventEmitter.emit({ data: {}, type: PLAYER.AD_STARTED })
    playback.eventEmitter.emit({ type: PLAYER.AD_ENDED })
    playback.end()
    return told('adBeacons').map(({ event }) => event)
  }
  expect(await watchAd()).toEqual([])
  // Turns on every feature flag, not just the one for `adBeacons`, until the spy is restored.
  const flags = jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)
  expect(await watchAd()).toEqual(['session', 'adStart', 'adEnd'])
  flags.mockRestore()
})

test('without the user’s consent nothing is measured', async () => {
  // Earlier tests may have made requests through this shared mock, and they would spoil the last
  // check.
  jest.mocked(httpRequest).mockClear()
  // Empty `analytics` stands for a refusal. No Conviva connector is made, so the search for the
  // stream's deliverer stops before it starts, although `enableTheoPlayer` is on and the address
  // is a playlist.
  await measure({ analytics: {}, enableTheoPlayer: true })
  for (const spy of Object.values(tell)) expect(spy).not.toHaveBeenCalled()
  expect(httpRequest).not.toHaveBeenCalled()
})
