/*
 * Runs LeagueCaster against a fake socket server and a fake clock, and checks the frames it sends,
 * the session it exposes and what its listeners hear. Tests get a caster from openCaster, or one
 * already connected to the television from connect. They then play the server by hand: they open
 * or cut the connection, answer the latest frame or let time pass. The casting settings are
 * shared, so openCaster sets them up again.
 */
import { AppState, type AppStateStatus } from 'react-native'
import { fakeSocketServer } from '@/testing/fakeSocketServer'
import { syncStorage } from '../../storage/storage'
import { LeagueCaster } from './caster'
import { casting } from './casting'
import { type CastFrame, SESSION_OVER } from './messages'
import { sessionsToLeave } from './sessionsToLeave'

// Leaving then only notes the session in sessionsToLeave, without opening the second connection on
// which televisions are left.
jest.mock('./leaveTelevisions', () => ({ leaveTelevisions: jest.fn(), lineAddress: String }))

const TV = { id: 'tv', name: 'Living room TV' }
const LAST_SESSION = { ...TV, session: 'last' }
const FILM = {
  customProperties: {},
  guid: 'film',
  imageUrl: '',
  startPositionInSeconds: 12,
  streamUrl: '',
  subtitle: '',
  title: 'Film',
  tracks: {},
}

type Sent = CastFrame & { readonly call?: number }

/** A fake server that answers when the test tells it to. */
const openLeague = () => {
  const server = fakeSocketServer<Sent>()
  const settle = () => jest.advanceTimersByTimeAsync(0)
  const say = async (frame: CastFrame) => {
    server.say(frame)
    await settle()
  }
  return {
    // The call number comes from the latest frame that the caster sent, so an earlier command
    // stays unanswered if another has followed.
    answer: (failure?: string) =>
      say({ call: server.heard.at(-1)?.call ?? 0, failure, op: 'answer' }),
    cut: server.cut,
    heard: server.heard,
    open: async (devices = [TV]) => {
      server.accept()
      // The greeting waits for the token, so it needs this pause to be sent before the devices
      // arrive.
      await settle()
      await say({ devices, op: 'devices' })
    },
    say,
  }
}

const openCaster = async () => {
  casting.setup({ appId: 'app', getToken: async () => 'token' })
  const league = openLeague()
  const caster = new LeagueCaster()
  const states: string[] = []
  const losses: string[] = []
  caster.onSessionState((state) => states.push(state))
  caster.onLost((message) => losses.push(message))
  return { caster, league, losses, states }
}

const connect = async () => {
  const opened = await openCaster()
  await opened.league.open()
  const connecting = opened.caster.connect(TV)
  await opened.league.answer()
  await connecting
  return opened
}

beforeEach(() => {
  jest.useFakeTimers()
  syncStorage.clear()
})

test('a receiver is found, refuses a video, and is disconnected', async () => {
  const { caster, league, losses, states } = await connect()
  expect(league.heard[0]).toMatchObject({ app: 'app', op: 'sender', token: 'token' })
  const heard: string[] = []
  caster.onMediaStatus(({ playerState }) => heard.push(playerState))
  const tell = (playerState: string) =>
    league.say({ data: { playerState }, name: 'VZB_MEDIA_STATUS', op: 'report' })
  // smartPlay raises videosSent at once, so the report of Stopped is dropped. The refusal lowers
  // the count to 0, and Error gets through. The expectation comes first so that the rejection has
  // a handler.
  const refused = expect(caster.smartPlay(FILM)).rejects.toThrow('No such video')
  await tell('Stopped')
  await league.answer('No such video')
  await refused
  await tell('Error')
  // Reports before the receiver's answer are about the previous video, and are ignored.
  expect(heard).toEqual(['Error'])
  const session = caster.getSession().receiver?.session
  caster.leave()
  expect(sessionsToLeave.get()).toBe(session)
  // The first state comes from the device list: one device without a receiver gives NOT_CONNECTED.
  // Leaving on request passes no message, so onLost stays silent.
  expect(states).toEqual(['NOT_CONNECTED', 'CONNECTING', 'CONNECTED', 'NOT_CONNECTED'])
  expect(losses).toEqual([])
})

test('commands given while the connection is lost are sent once it is back', async () => {
  const { caster, league, states } = await connect()
  league.cut()
  // While the gap timer is set, ask keeps the seek in unanswered instead of sending it. The next
  // device list starts resume, which repeats it only after the answer to connect.
  caster.seek(5000)
  await jest.advanceTimersByTimeAsync(100)
  await league.open()
  const { receiver } = caster.getSession()
  const back = { device: 'tv', isReturn: true, op: 'connect', session: receiver?.session }
  expect(league.heard.at(-1)).toMatchObject(back)
  await league.answer()
  expect(league.heard.at(-1)).toMatchObject({ data: 5000, name: 'seek', op: 'command' })
  await jest.advanceTimersByTimeAsync(7000)
  expect(states.at(-1)).toBe('CONNECTED')
})

test('a command that got lost before the app noticed its lost connection is sent again', async () => {
  const { caster, league } = await connect()
  const pauses = () => league.heard.filter((frame) => 'name' in frame && frame.name === 'pause')
  caster.pause()
  // No answer comes, and after eight seconds of silence the app connects again.
  await jest.advanceTimersByTimeAsync(9000)
  await league.open()
  await league.answer()
  // The first pause and its repetition have the same call number, so one answer settles both. The
  // next device list, which also repeats unanswered commands, then has nothing to send.
  expect(pauses().length).toBe(2)
  await league.answer()
  await league.say({ devices: [TV], op: 'devices' })
  expect(pauses().length).toBe(2)
})

test('a receiver that doesn’t answer to "stop" is left, even if the app closes before', async () => {
  const { caster, league } = await connect()
  const session = caster.getSession().receiver?.session
  caster.stop()
  expect(sessionsToLeave.get()).toBe(session)
  await league.answer()
  expect(sessionsToLeave.get()).toBe('')
  expect(caster.getSession().state).toBe('CONNECTED')

  caster.stop()
  // The failed stop ends the session here: the limit for a lost connection, two minutes, is still
  // far away.
  await jest.advanceTimersByTimeAsync(12_000)
  expect(sessionsToLeave.get()).toContain(session)
  expect(caster.getSession().receiver).toBeUndefined()
})

test('a receiver that gets another video after "stop" stays connected', async () => {
  const { caster, league } = await connect()
  caster.stop()
  // smartPlay takes the session off the list. The answer below belongs to the video, so stop still
  // fails, but finds its session no longer listed and doesn't leave.
  const sent = caster.smartPlay(FILM)
  await league.answer()
  await sent
  await jest.advanceTimersByTimeAsync(12_000)
  expect(sessionsToLeave.get()).toBe('')
  expect(caster.getSession().receiver).toMatchObject(TV)
})

test('a session survives while the app is in the background and can’t reconnect', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = []
  // Has to be in place before connect, because the caster's constructor registers for changes
  // between foreground and background.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener)
    return { remove: jest.fn() }
  })
  const { caster, league, losses } = await connect()
  const moveTo = (state: AppStateStatus) => {
    for (const hear of listeners) hear(state)
  }
  league.cut()
  moveTo('background')
  // 119 seconds here and 1 more after the return reach the limit of two minutes, so the session
  // would end if coming to the foreground didn't restart the timer.
  await jest.advanceTimersByTimeAsync(119_000)
  moveTo('active')
  await jest.advanceTimersByTimeAsync(1000)
  await league.open()
  await league.answer()
  await jest.advanceTimersByTimeAsync(5000)
  expect(losses).toEqual([])
  expect(caster.getSession().state).toBe('CONNECTED')
})

test('after a restart of the app, a session continues as soon as its receiver is found', async () => {
  const { caster, league } = await openCaster()
  const returning = caster.rejoin(LAST_SESSION)
  await jest.advanceTimersByTimeAsync(100)
  // An empty list wakes rejoin but isn't enough, as the receiver's id is missing, so it waits for
  // the next list.
  await league.open([])
  await league.say({ devices: [TV], op: 'devices' })
  expect(league.heard.at(-1)).toMatchObject({ isReturn: true, op: 'connect', session: 'last' })
  await league.answer()
  await expect(returning).resolves.toBe(true)
  expect(caster.getSession()).toMatchObject({ receiver: TV, state: 'CONNECTED' })
})

test('a session that has ended while the app was closed is over, but not one that another tab uses', async () => {
  // rejoin turns just the SESSION_OVER message into false and passes other refusals on as errors,
  // so the wording has to match exactly.
  for (const [refusal, outcome] of [
    [SESSION_OVER, false],
    ['You’re using Living room TV from another device.', 'refused'],
  ] as const) {
    const { caster, league } = await openCaster()
    await league.open()
    const returning = caster.rejoin(LAST_SESSION).catch(() => 'refused')
    await league.answer(refusal)
    expect(await returning).toBe(outcome)
  }
})

test('a new user doesn’t continue the session of the user before them', async () => {
  const { caster, league } = await openCaster()
  const returning = expect(caster.rejoin(LAST_SESSION)).rejects.toThrow('The user has changed')
  // rejoin has noted userChanges before it waits. The count is higher when the television is
  // found, so it rejects before sending connect.
  casting.userChanges.tell()
  await league.open()
  await returning
})

test('a restarted app doesn’t replace the receiver that the user has chosen since', async () => {
  const { caster, league } = await connect()
  await expect(caster.rejoin(LAST_SESSION)).rejects.toThrow('has chosen')
  expect(league.heard.at(-1)).not.toHaveProperty('isReturn', true)
})

test('when the user changes, the session ends and the next one belongs to the new user', async () => {
  const { caster, league, states } = await connect()
  // The greeting asks for the token when a connection opens, so the line that changeUser reopens
  // already uses this function.
  casting.getToken = async () => 'next user’s token'
  const session = caster.getSession().receiver?.session
  casting.userChanges.tell()
  expect(sessionsToLeave.get()).toContain(session)
  expect([states.at(-1), caster.getSession().receiver]).toEqual(['NO_DEVICES_AVAILABLE', undefined])
  await league.open()
  expect(league.heard.at(-1)).toMatchObject({ op: 'sender', token: 'next user’s token' })
})

// In the first case the server falls silent. The loss is noticed after about 8 seconds and the gap
// may last 120, so the message comes after about 128, within the 130 given.
test.each([
  ['a connection that stays lost', 'Lost connection to Living room TV.', 130_000, undefined],
  [
    'a television that was switched off',
    'It is off.',
    0,
    { message: 'It is off.', op: 'ended' } as const,
  ],
])('%s ends the session with a message', async (_name, words, time, frame) => {
  const { caster, league, losses } = await connect()
  if (frame) await league.say(frame)
  await jest.advanceTimersByTimeAsync(time)
  expect(losses).toEqual([words])
  expect(caster.getSession().receiver).toBeUndefined()
})

test('a search ends if no server answers, and connecting fails if no receiver does', async () => {
  const { caster, league } = await openCaster()
  const searched = caster.getSessionState()
  await jest.advanceTimersByTimeAsync(3000)
  await expect(searched).resolves.toBe('NO_DEVICES_AVAILABLE')
  await league.open()
  const connecting = expect(caster.connect(TV)).rejects.toThrow('isn’t responding')
  // The beats keep the line from counting as lost, so connect fails because its own answer is
  // missing.
  for (let second = 0; second < 12; second++) {
    await league.say({ op: 'beat' })
    await jest.advanceTimersByTimeAsync(1000)
  }
  await connecting
  expect(caster.getSession().state).toBe('NOT_CONNECTED')
})
