import { CastLine } from '@/platform/services/casting/CastLine'
import {
  CASTING_LINE,
  type CastCommands,
  type CastReports,
  COMMANDS,
} from '@/platform/services/casting/messages'
import { textOrEmpty } from '@/util/conversions'
import { sayGoodbye, welcome } from './guest'
import { Receiver } from './Receiver'
import { createScreen } from './screen'

/** The league keeps a television's place by it, through a reload or a lost line. */
const KEY = 'television'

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
/** Who has left before he was known stays a stranger. */
let visits = 0

const draw = () => {
  const { isPaused, status, title, volume } = receiver
  screen.draw({ guest, isOn, isPaused, name, status, title, volume })
}

const report = <Name extends keyof CastReports>(report: Name, data: CastReports[Name]) =>
  line.send({ data, name: report, op: 'report' })

const tellAll = () => {
  report('VZB_VOLUME_STATUS', receiver.volume)
  report('VZB_MEDIA_STATUS', receiver.status)
}

const seeOff = () => {
  visits += 1
  guest = ''
  // A session that the league doesn't end now runs out by itself.
  sayGoodbye().catch(() => undefined)
  draw()
}

const READ: { readonly [Name in keyof CastCommands]: (sent: unknown) => CastCommands[Name] } =
  COMMANDS

/** A command with what came along, as the table of commands reads it. */
const on =
  <Name extends keyof CastCommands>(
    command: Name,
    obey: (data: CastCommands[Name]) => Promise<void> | void,
  ) =>
  (sent: unknown) =>
    obey(READ[command](sent))

const obey: Readonly<Record<keyof CastCommands, (sent: unknown) => Promise<void> | void>> = {
  mute: on('mute', receiver.mute),
  pause: on('pause', receiver.pause),
  play: on('play', receiver.play),
  resetActiveTrack: on('resetActiveTrack', receiver.resetActiveTrack),
  seek: on('seek', receiver.seek),
  setActiveTrack: on('setActiveTrack', receiver.setActiveTrack),
  signIn: on('signIn', async (signIn) => {
    const visit = visits
    const firstName = await welcome(signIn)
    if (visit !== visits) return seeOff()
    guest = firstName
    draw()
  }),
  smartPlay: on('smartPlay', (video) => receiver.smartPlay(video)),
  unmute: on('unmute', receiver.unmute),
}

const isCommand = (command: string): command is keyof typeof obey => Object.hasOwn(obey, command)

const follow = async (command: string, data: unknown, call: unknown) => {
  if (!isCommand(command)) return
  const failure = await Promise.resolve(obey[command](data)).then(
    () => undefined,
    ({ message }: Error) => message,
  )
  if (typeof call === 'number') line.send({ call, failure, op: 'answer' })
}

const hearers: Readonly<Record<string, (frame: Readonly<Record<string, unknown>>) => void>> = {
  command: (frame) => follow(textOrEmpty(frame.name), frame.data, frame.call),
  alone: seeOff,
  connected: tellAll,
  left: () => {
    receiver.stop()
    seeOff()
  },
  on: (frame) => {
    const key = textOrEmpty(frame.key)
    // It was away for too long, and whoever had sent the film watches on elsewhere.
    if (key !== sessionStorage.getItem(KEY)) {
      receiver.stop()
      seeOff()
    }
    name = textOrEmpty(frame.name)
    sessionStorage.setItem(KEY, key)
    tellAll()
    draw()
  },
}

const line = new CastLine({
  address: () => `${location.origin.replace(/^http/, 'ws')}${CASTING_LINE}`,
  greet: async () => ({ key: sessionStorage.getItem(KEY) ?? undefined, op: 'television' }),
  onFrame: (frame) => {
    const op = textOrEmpty(frame.op)
    if (Object.hasOwn(hearers, op)) hearers[op]?.(frame)
  },
  onLost: () => {
    name = ''
    draw()
  },
})

const switchPower = () => {
  isOn = !isOn
  if (isOn) line.open()
  else {
    // Whoever has sent the film watches on; he doesn't want to hear that it has stopped.
    line.send({ op: 'off' })
    line.close()
    receiver.stop()
    seeOff()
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
