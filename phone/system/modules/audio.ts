import { timerFunctions } from '../timers'
import { SharedObject } from './expoCore'
import { promises } from './members'

const LENGTH = 100

class AudioPlayer extends SharedObject<{ playbackStatusUpdate: (status: object) => void }> {
  play() {
    const end = () => this.emit('playbackStatusUpdate', { didJustFinish: true })
    timerFunctions.setTimeout(end, LENGTH)
  }
  remove() {
    this.removeAllListeners('playbackStatusUpdate')
  }
}

export const expoAudio = {
  ...promises({ setAudioModeAsync: null }),
  AudioPlayer,
  AudioRecorder: SharedObject,
}
