import { shallowEqual } from 'react-redux'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import type { Data, ProgramMetadata } from '../engines/engine'
import type { Beacon } from '../framework/eventData'
import { PlayToken } from '../services/PlayToken'
import { BeaconFollower, isEndOfGame, isOtherStream, type Program, readProgram } from './programs'

interface Listener {
  readonly onGameOver: () => void
  /** The play service's data about the new program. */
  readonly onMetadata: (metadata: ProgramMetadata, derived: Data) => void
  /** Called when the new program has another stream, as a game has after its pregame show. */
  readonly onOtherStream: () => void
  /**
   * Called for a stream's first program and for those that beacons report, so that the ads match
   * them.
   */
  readonly onProgram: (program: Program) => void
  readonly onTitle: (title: string) => void
}

const findProgram = async (assetId: string): Promise<ProgramMetadata> => {
  try {
    return await PlayToken.getMeta({ assetId, authToken: await QORAPIConfig.getAuthToken() })
  } catch {
    // If this fails, the stream keeps playing under the last program's name.
    return {}
  }
}

/** Follows the programs of a live stream, as reported by its beacons and by the engine. */
export class LivePrograms {
  /** The current program, if it is known. */
  program: Program | undefined
  private beacons = new BeaconFollower()

  constructor(private readonly listener: Listener) {}

  /** Called for a new stream. Its current program doesn't count as a change. */
  begin({ event }: ProgramMetadata = {}): void {
    this.beacons = new BeaconFollower()
    this.program = event && readProgram(event)
    if (this.program) this.listener.onProgram(this.program)
  }

  async followBeacon(beacon: Beacon): Promise<void> {
    const { beacons } = this
    if (!beacon.eventId || !beacons.isNewProgram(beacon)) return
    const metadata = await findProgram(beacon.eventId)
    if (beacons !== this.beacons) return
    const derived = recordAt(metadata, 'event', 'derived_metadata')
    const title = textOrEmpty(derived.videoname)
    if (!title) return
    this.listener.onTitle(title)
    if (isEndOfGame(title)) {
      this.listener.onGameOver()
      return
    }
    this.listener.onProgram(readProgram(metadata.event ?? {}))
    this.listener.onMetadata(metadata, derived)
  }

  followProgram(event: Data): void {
    const before = this.program
    const program = readProgram(event)
    if (shallowEqual(before, program)) return
    this.program = program
    this.listener.onTitle(program.streamTitle ?? '')
    if (isEndOfGame(program.streamTitle) || isEndOfGame(event.title)) this.listener.onGameOver()
    else if (isOtherStream(before, program)) this.listener.onOtherStream()
  }
}
