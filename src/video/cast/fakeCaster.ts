/*
 * Replaces the platform's caster in tests. Its commands are mocks that record their calls, while
 * its listeners hear what a test passes to `tellMedia` or `tellSession`.
 */
import {
  type Caster,
  type CastPlayerState,
  type CastStatus,
  type CastVolume,
  casting,
} from '@/platform/services/casting'
import { blankStatus } from './castEvents'

// For tests: a receiver that says what it is told to.

const createLine = <Told>() => {
  const listeners = new Set<(told: Told) => void>()
  return {
    subscribe: (listener: (told: Told) => void) => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
    // Calls the listeners at once, in the order in which they subscribed; what they do
    // asynchronously still has to be awaited.
    tell: (told: Told) => {
      for (const listener of listeners) listener(told)
    },
  }
}

/**
 * A later spread wins: the video lasts 60,000 instead of the blank status's 0, unless `status`
 * gives its own duration.
 */
export const statusOf = (
  playerState: CastPlayerState,
  status: Partial<CastStatus> = {},
): CastStatus => ({ ...blankStatus(playerState), streamDuration: 60_000, ...status })

/** Everybody who asks for a caster gets this one. */
export const connectFakeCaster = () => {
  const [media, session, volume] = [
    createLine<CastStatus>(),
    createLine<string>(),
    createLine<CastVolume>(),
  ]
  // `satisfies` checks the shape but keeps the mock types, so tests can still change an answer.
  const caster = {
    getConnectedDevice: jest.fn().mockResolvedValue('Living room'),
    getSessionState: jest.fn().mockResolvedValue('NOT_CONNECTED'),
    getVolume: jest.fn().mockResolvedValue({ isMute: false, volume: 0.4 }),
    mute: jest.fn(),
    onMediaStatus: media.subscribe,
    onSessionState: session.subscribe,
    onVolume: volume.subscribe,
    pause: jest.fn(),
    play: jest.fn(),
    resetActiveTrack: jest.fn(),
    seek: jest.fn(),
    setActiveTrack: jest.fn(),
    showSmartPrompt: jest.fn(),
    smartPlay: jest.fn().mockResolvedValue(undefined),
    unmute: jest.fn(),
  } satisfies Caster
  // Applies to calls of `casting.caster()` from now on, until the mock is restored.
  jest.spyOn(casting, 'caster').mockReturnValue(caster)
  return { caster, tellMedia: media.tell, tellSession: session.tell }
}
