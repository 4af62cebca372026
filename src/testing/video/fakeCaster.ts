/*
 * Builds a fake casting service from Jest mocks and in-memory signals, so that a test decides when
 * the device reports something. Code under test subscribes through the caster's `on…` members, and
 * the test then fires media statuses and session states with the two `tell…` functions returned
 * beside the caster.
 */
import type { Caster, CastSession } from '@/platform/services/casting/caster'
import type { CastPlayerState, CastStatus, CastVolume } from '@/platform/services/casting/messages'
import { signal } from '@/platform/services/casting/signal'
import { observed } from '@/util/observed'
import { blankStatus } from '@/video/cast/castEvents'

/**
 * The later spread wins, so `status` can replace the stream duration of 60,000 as well as the
 * blank values.
 */
export const statusOf = (
  playerState: CastPlayerState,
  status: Partial<CastStatus> = {},
): CastStatus => ({ ...blankStatus(playerState), streamDuration: 60_000, ...status })

const LIVING_ROOM = { id: 'living-room', name: 'Living room' }

export const createFakeCaster = () => {
  // Each signal is split in two: its `subscribe` goes into the caster, its `tell` to the test.
  const [losses, media] = [signal<string>(), signal<CastStatus>()]
  const [states, volume] = [signal<string>(), signal<CastVolume>()]
  const session = observed<CastSession>({ devices: [LIVING_ROOM], state: 'NOT_CONNECTED' })
  const caster = {
    connect: jest.fn().mockResolvedValue(undefined),
    getConnectedDevice: jest.fn().mockResolvedValue(LIVING_ROOM.name),
    getSession: session.get,
    getSessionState: jest.fn().mockResolvedValue('NOT_CONNECTED'),
    getVolume: jest.fn().mockResolvedValue({ isMute: false, volume: 0.4 }),
    leave: jest.fn(),
    mute: jest.fn(),
    onLost: losses.subscribe,
    onMediaStatus: media.subscribe,
    onSession: session.subscribe,
    onSessionState: states.subscribe,
    onVolume: volume.subscribe,
    pause: jest.fn(),
    play: jest.fn(),
    rejoin: jest.fn().mockResolvedValue(true),
    resetActiveTrack: jest.fn(),
    seek: jest.fn(),
    setActiveTrack: jest.fn(),
    smartPlay: jest.fn().mockResolvedValue(undefined),
    stop: jest.fn(),
    unmute: jest.fn(),
  } satisfies Caster
  return { caster, tellMedia: media.tell, tellSession: states.tell }
}
