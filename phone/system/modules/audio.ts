/*
 * Plays no sound: `play` only reports, 100 ms later, that the sound has finished. `release`
 * removes the listeners of that event, so a timer that is still running then reports to nobody.
 */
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
    // On Android, this doesn't stop the sound.
  }
  override release() {
    this.removeAllListeners('playbackStatusUpdate')
  }
}

export const expoAudio = {
  ...promises({ setAudioModeAsync: null }),
  AudioPlayer,
  AudioRecorder: SharedObject,
}
