import { LiveStreamContentTypes } from '@/api/gateway/live/streamConstants'
import { recordAt } from '@/util/shapeRecord'
import { PROGRAM_BOUNDARY_OPTIONS } from '../broadcast'
import type { Data } from '../engines/engine'
import type { Beacon } from '../framework/eventData'

/** A program of a live stream, from the play service's data. */
export interface Program {
  readonly broadcastAiringType: string
  readonly callSign?: string | undefined
  readonly contentType: string
  readonly episodeId?: string | undefined
  readonly episodeTitle: string | undefined
  readonly gameCategory: string
  readonly gameId: string | undefined
  readonly longTitle: string | undefined
  readonly streamTitle: string | undefined
}

const textAt = (record: Data, key: string) => {
  const value = record[key]
  return typeof value === 'string' ? value : undefined
}

export const readProgram = (event: Data): Program => {
  const map = recordAt(event, 'custom_metadata_map')
  return {
    broadcastAiringType: textAt(map, 'broadcastAiringType') ?? '',
    callSign: textAt(map, 'callSign'),
    contentType: textAt(map, 'contentType') ?? '',
    episodeId: textAt(map, 'episode_id'),
    episodeTitle: textAt(map, 'episode_title'),
    gameCategory: textAt(map, 'gameCategory') ?? '',
    gameId: textAt(recordAt(event, 'derived_metadata'), 'gameid'),
    longTitle: textAt(map, 'long_title'),
    streamTitle: textAt(event, 'def_title'),
  }
}

/** Whether the title is that of the program after a game. */
export const isEndOfGame = (title: unknown): boolean =>
  title === PROGRAM_BOUNDARY_OPTIONS.ENDGAME_MEDIA_OBJECT.TITLE

const isGame = (program: Program | undefined) =>
  program?.contentType === LiveStreamContentTypes.GAME

/** Games and the shows around them have different streams. */
export const isOtherStream = (before: Program | undefined, now: Program): boolean =>
  isGame(before) !== isGame(now)

/** Tells which beacons report a new program. The first one reports the program already on air. */
export class BeaconFollower {
  private last: Beacon | undefined

  isNewProgram(beacon: Beacon): boolean {
    const { last } = this
    if (!beacon.externalId || beacon.externalId === last?.externalId) return false
    const isLate = Number(beacon.startTime) < Number(last?.startTime)
    if (isLate) return false
    this.last = beacon
    return last !== undefined
  }
}
