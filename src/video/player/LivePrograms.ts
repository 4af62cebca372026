import { shallowEqual } from 'react-redux'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import type { Data, ProgramMetadata } from '../engines/engine'
import type { Beacon } from '../framework/eventData'
import { PlayToken } from '../services/PlayToken'
import { BeaconFollower, isEndOfGame, isOtherStream, type Program, readProgram } from './programs'

interface Listener {
  readonly onGameOver: () => void
  /** What the play service says of the program that has begun. */
  readonly onMetadata: (metadata: ProgramMetadata, derived: Data) => void
  /** The game and what is shown around it have streams of their own. */
  readonly onOtherStream: () => void
  /** Whatever surrounds a stream, such as its ads, may follow it. */
  readonly onProgram: (program: Program) => void
  readonly onTitle: (title: string) => void
}

const findProgram = async (assetId: string): Promise<ProgramMetadata> => {
  try {
    return await PlayToken.getMeta({ assetId, authToken: await QORAPIConfig.getAuthToken() })
  } catch {
    // The stream plays on under the name of its last program.
    return {}
  }
}

/** Follows a live stream from program to program, as its beacons and its engine tell them. */
export class LivePrograms {
  /** What is on air, as far as anybody has told it. */
  program: Program | undefined
  private beacons = new BeaconFollower()

  constructor(private readonly listener: Listener) {}

  /** Another stream has been found. What it shows now is no change. */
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
