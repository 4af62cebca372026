import { CastLine } from '@/platform/services/casting/CastLine'
import {
  CASTING_LINE,
  type CastCommands,
  type CastReports,
  COMMANDS,
} from '@/platform/services/casting/messages'
import { textOrEmpty } from '@/util/conversions'
import { signInUser, signOutUser } from './guest'
import { Receiver } from './Receiver'
import { createScreen } from './screen'

/**
 * Session storage key. The server recognises the television by its value after a lost connection.
 */
const KEY = 'television'

/**
 * In ms. Without a connection, the television plays no longer than this. Soon afterwards, the app
 * continues the video itself.
 */
const LONGEST_GAP = 20_000

const receiver = new Receiver({
  onStatus: (status) => {
    report('VZB_MEDIA_STATUS', status)
    draw()
  },
  onVolume: (volume) => {
    report('VZB_VOLUME_STATUS', volume)
    draw()
  },
})
const screen = createScreen(receiver.picture)
let [name, guest] = ['', '']
let isOn = true
/** Set while the connection is lost. */
let gap: ReturnType<typeof setTimeout> | undefined
/** Counts the users who have left. A user who leaves during their sign-in is signed out again. */
let visits = 0

const draw = () => {
  const { isPaused, status, title, volume } = receiver
  screen.draw({ guest, isOn, isPaused, name, status, title, volume })
}

const report = <Name extends keyof CastReports>(report: Name, data: CastReports[Name]) =>
  line.send({ data, name: report, op: 'report' })

const reportStatus = () => {
  report('VZB_VOLUME_STATUS', receiver.volume)
  report('VZB_MEDIA_STATUS', receiver.status)
}

const disconnectUser = () => {
  visits += 1
  guest = ''
  // If the sign-out fails, the session expires by itself.
  signOutUser().catch(() => undefined)
  draw()
}

const READ: { readonly [Name in keyof CastCommands]: (sent: unknown) => CastCommands[Name] } =
  COMMANDS

/** Handler of a command: `COMMANDS` checks the data that comes with it. */
const on =
  <Name extends keyof CastCommands>(
    command: Name,
    run: (data: CastCommands[Name]) => Promise<void> | void,
  ) =>
  (sent: unknown) =>
    run(READ[command](sent))

const commandHandlers: Readonly<
  Record<keyof CastCommands, (sent: unknown) => Promise<void> | void>
> = {
  mute: on('mute', receiver.mute),
  pause: on('pause', receiver.pause),
  play: on('play', receiver.play),
  resetActiveTrack: on('resetActiveTrack', receiver.resetActiveTrack),
  seek: on('seek', receiver.seek),
  setActiveTrack: on('setActiveTrack', receiver.setActiveTrack),
  signIn: on('signIn', async (signIn) => {
    const visit = visits
    const firstName = await signInUser(signIn)
    if (visit !== visits) return disconnectUser()
    guest = firstName
    draw()
  }),
  smartPlay: on('smartPlay', (video) => receiver.smartPlay(video)),
  stop: on('stop', receiver.stop),
  unmute: on('unmute', receiver.unmute),
}

const isCommand = (command: string): command is keyof typeof commandHandlers =>
  Object.hasOwn(commandHandlers, command)

const follow = async (command: string, data: unknown, call: unknown) => {
  if (!isCommand(command)) return
  const failure = await Promise.resolve(commandHandlers[command](data)).then(
    () => undefined,
    ({ message }: Error) => message,
  )
  if (typeof call === 'number') line.send({ call, failure, op: 'answer' })
}

const frameHandlers: Readonly<Record<string, (frame: Readonly<Record<string, unknown>>) => void>> =
  {
    command: (frame) => follow(textOrEmpty(frame.name), frame.data, frame.call),
    alone: disconnectUser,
    connected: reportStatus,
    left: () => {
      receiver.stop()
      disconnectUser()
    },
    on: (frame) => {
      clearTimeout(gap)
      gap = undefined
      const key = textOrEmpty(frame.key)
      // The key is new if the connection was lost for too long: the app now plays the video itself.
      if (key !== sessionStorage.getItem(KEY)) {
        receiver.stop()
        disconnectUser()
      }
      name = textOrEmpty(frame.name)
      sessionStorage.setItem(KEY, key)
      reportStatus()
      draw()
    },
  }

const line = new CastLine({
  address: () => `${location.origin.replace(/^http/, 'ws')}${CASTING_LINE}`,
  greet: async () => ({ key: sessionStorage.getItem(KEY) ?? undefined, op: 'television' }),
  onFrame: (frame) => {
    const op = textOrEmpty(frame.op)
    if (Object.hasOwn(frameHandlers, op)) frameHandlers[op]?.(frame)
  },
  onLost: () => {
    gap ??= setTimeout(receiver.pause, LONGEST_GAP)
    name = ''
    draw()
  },
})

const switchPower = () => {
  isOn = !isOn
  if (isOn) line.open()
  else {
    // "off" goes first, so that the app continues the video itself instead of stopping it.
    line.send({ op: 'off' })
    line.close()
    receiver.stop()
    disconnectUser()
  }
  draw()
}

screen.listen({
  back: () => receiver.seekBy(-10),
  captions: receiver.toggleCaptions,
  forward: () => receiver.seekBy(10),
  louder: () => receiver.turnVolume(0.1),
  mute: () => (receiver.volume.isMute ? receiver.unmute() : receiver.mute()),
  play: receiver.togglePlaying,
  power: switchPower,
  quieter: () => receiver.turnVolume(-0.1),
  stop: receiver.stop,
})
setInterval(() => {
  report('VZB_MEDIA_STATUS', receiver.status)
  draw()
}, 500)
line.open()
