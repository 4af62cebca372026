import { connectMeasuring, type MeasuringConnector } from '@/platform/services/playbackMeasuring'
import type { Data, LoadRequest } from '../engines/engine'
import type { Viewer } from './connectServices'
import { getNativeMeasurement } from './nativeMeasurement'
import { PlaybackMeasurement } from './PlaybackMeasurement'

interface Player extends Viewer {
  readonly enableTheoPlayer?: boolean | undefined
}

/** Measures what a player plays; may begin again after it has ended. */
interface Measurement {
  readonly begin: (request: LoadRequest) => void
  readonly changeProgram: (program: Data) => void
  readonly end: () => void
}

/** The native player measures each video by itself, from what it is given at the beginning. */
const measureNatively = ({ analytics }: Viewer): Measurement => {
  let connector: MeasuringConnector | undefined
  return {
    begin(request) {
      connector?.destroy()
      const measurement = getNativeMeasurement(request, { analytics, live: request.live })
      connector = connectMeasuring('nativePlayer', measurement)
    },
    changeProgram: (program) => connector?.stopAndStartNewSession(program),
    end: () => connector?.destroy(),
  }
}

/** Each engine is measured in its own way. */
export const openMeasurement = ({ enableTheoPlayer, ...viewer }: Player): Measurement =>
  enableTheoPlayer ? new PlaybackMeasurement(viewer) : measureNatively(viewer)
