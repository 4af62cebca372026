/*
 * Turns a complete `View` into the page's texts, classes and button states, and passes clicks and
 * keys on as button names. `draw` derives everything from its argument and keeps nothing between
 * calls, so it can be repeated at any time. `listen` connects the remote control to the caller's
 * actions.
 */
import type { CastStatus, CastVolume } from '@/platform/services/casting/messages'
import { clockTime } from '@/util/clockTime'

interface View {
  /** First name of the user who is signed in; "" if there is none. */
  readonly guest: string
  readonly isOn: boolean
  readonly isPaused: boolean
  /** The television's name; "" while the server can't be reached. */
  readonly name: string
  readonly status: CastStatus
  readonly title: string
  readonly volume: CastVolume
}

/**
 * Each name needs an element with the same `data-key` on the page, or `find` throws.
 */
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

/** Rounds up to full seconds, as the app's `CastEngine` does. */
const toClock = (milliseconds: number) => clockTime(Math.ceil(milliseconds / 1000))

const STATES_WITH_PICTURE = ['Buffering', 'Loading', 'Paused', 'Playing']

/**
 * The order matters: buffering hides the clock even during an ad, and an ad comes before "LIVE".
 * An ad of 15000 ms at 3200 ms has 11800 ms left, shown as 12 seconds. `Math.max` keeps a position
 * beyond the duration from giving a negative time.
 */
const timeOf = ({ adDuration, adPosition, isAdPlaying, ...film }: CastStatus) => {
  if (film.playerState === 'Buffering') return 'Loading…'
  if (isAdPlaying) return `Ad · ${toClock(Math.max(0, adDuration - adPosition))}`
  if (film.isStreamLive) return 'LIVE'
  return `${toClock(film.streamPosition)} / ${toClock(film.streamDuration)}`
}

const hintOf = ({ guest, name, status }: View) => {
  if (!name) return 'Connecting…'
  if (status.playerState === 'Error') return 'This video can’t play on your TV.'
  const way = `Open a video in the app, press “Cast” and choose “${name}”.`
  return guest ? `Hello, ${guest}! ${way}` : way
}

/** Draws the television's picture, texts and remote control. */
export const createScreen = (picture: HTMLElement) => {
  find('#picture').append(picture)
  // Drawing recurs every half second, so unchanged text is left alone instead of replacing its
  // node.
  const write = (selector: string, text: string) => {
    const element = find(selector)
    if (element.textContent !== text) element.textContent = text
  }
  const button = (name: Button) => find(`[data-key=${name}]`)

  return {
    draw: (view: View) => {
      const { isOn, isPaused, name, status, title, volume } = view
      const isShown = isOn && STATES_WITH_PICTURE.includes(status.playerState)
      document.body.classList.toggle('plays', isShown)
      document.body.classList.toggle('off', !isOn)
      find('#head').hidden = !isShown
      write('#name', name || 'Television')
      write('#hint', hintOf(view))
      write('#title', title)
      write('#note', volume.isMute ? 'Muted. Press “Mute” in the app to turn the sound on.' : '')
      write('#time', isShown ? timeOf(status) : '')
      // Uses `isPaused`, because the status also says "Paused" while an ad is playing.
      write('[data-key=play]', isPaused ? 'Play' : 'Pause')
      write('[data-key=power]', isOn ? 'Switch off' : 'Switch on')
      // Stays unpressed if captions are switched on but the video has no tracks.
      button('captions').ariaPressed = String(status.currentTrack !== undefined)
      button('mute').ariaPressed = String(volume.isMute)
    },

    // Assigning the handlers replaces earlier ones, so a second call doesn't make a press count
    // twice.
    listen: (press: Readonly<Record<Button, () => void>>) => {
      for (const name of BUTTONS) button(name).onclick = press[name]
      document.onkeydown = ({ key }) => {
        const name = KEYS.get(key)
        if (name) press[name]()
      }
    },
  }
}
