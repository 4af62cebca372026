import type { CastStatus, CastVolume } from '@/platform/services/casting/messages'
import { clockTime } from '@/util/clockTime'

interface View {
  /** Whose app is connected, if he is signed in here. */
  readonly guest: string
  readonly isOn: boolean
  readonly isPaused: boolean
  /** Missing while the league can't be reached. */
  readonly name: string
  readonly status: CastStatus
  readonly title: string
  readonly volume: CastVolume
}

const BUTTONS = [
  'back',
  'captions',
  'forward',
  'louder',
  'mute',
  'play',
  'power',
  'quieter',
  'stop',
] as const

type Button = (typeof BUTTONS)[number]

const KEYS = new Map<string, Button>([
  ['ArrowDown', 'quieter'],
  ['ArrowLeft', 'back'],
  ['ArrowRight', 'forward'],
  ['ArrowUp', 'louder'],
  ['Escape', 'stop'],
  ['c', 'captions'],
  ['m', 'mute'],
])

const find = (selector: string): HTMLElement => {
  const element = document.querySelector(selector)
  if (element instanceof HTMLElement) return element
  throw new Error(`The page lacks ${selector}`)
}

/** A second that has begun counts, as it does in the app. */
const toClock = (milliseconds: number) => clockTime(Math.ceil(milliseconds / 1000))

const FILM_IS_SHOWN = ['Buffering', 'Loading', 'Paused', 'Playing']

const timeOf = ({ adDuration, adPosition, isAdPlaying, ...film }: CastStatus) => {
  if (isAdPlaying) return `Ad · ${toClock(Math.max(0, adDuration - adPosition))}`
  if (film.isStreamLive) return 'LIVE'
  return `${toClock(film.streamPosition)} / ${toClock(film.streamDuration)}`
}

const hintOf = ({ guest, name, status }: View) => {
  if (!name) return 'Looking for the league …'
  if (status.playerState === 'Error') return 'This video can’t be played here.'
  const way = `Open a video in the app, press “Cast” and choose “${name}”.`
  return guest ? `Hello, ${guest}! ${way}` : way
}

/** The television's picture, its words and its remote control. */
export const createScreen = (picture: HTMLElement) => {
  find('#picture').append(picture)
  const write = (selector: string, text: string) => {
    const element = find(selector)
    if (element.textContent !== text) element.textContent = text
  }
  const button = (name: Button) => find(`[data-key=${name}]`)

  return {
    draw: (view: View) => {
      const { isOn, isPaused, name, status, title, volume } = view
      const isShown = isOn && FILM_IS_SHOWN.includes(status.playerState)
      document.body.classList.toggle('plays', isShown)
      document.body.classList.toggle('off', !isOn)
      find('#head').hidden = !isShown
      write('#name', name || 'Television')
      write('#hint', hintOf(view))
      write('#title', title)
      write('#note', volume.isMute ? 'The sound is off. Press “Mute” to hear it.' : '')
      write('#time', isShown ? timeOf(status) : '')
      write('[data-key=play]', isPaused ? 'Play' : 'Pause')
      write('[data-key=power]', isOn ? 'Switch off' : 'Switch on')
      button('captions').ariaPressed = String(status.currentTrack !== undefined)
      button('mute').ariaPressed = String(volume.isMute)
    },

    listen: (press: Readonly<Record<Button, () => void>>) => {
      for (const name of BUTTONS) button(name).onclick = press[name]
      document.onkeydown = ({ key }) => {
        const name = KEYS.get(key)
        if (name) press[name]()
      }
    },
  }
}
